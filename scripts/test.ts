import { globSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { buildWeb } from './tools/buildWeb.ts';
import { ROOT, tool } from './tools/command.ts';
import { bundleForPhone, PHONES, tryNativeProjects } from './tools/phones.ts';
import { main } from './tools/serve.ts';
import { asCheck, check, runSteps, type Step } from './tools/steps.ts';
import { runBrowserTests, runJest } from './tools/tests.ts';

const { OUT = 'dist' } = process.env;

const STEPS: readonly Step[] = [
  { name: 'types', work: () => check(tool('tsc'), ['--noEmit']) },
  { name: 'lint', work: () => check(tool('biome'), ['ci', '--colors=off']) },
  {
    name: 'web',
    work: async () => asCheck({ code: 0, output: await buildWeb(OUT) }),
  },
  ...PHONES.map((phone) => ({
    name: phone,
    work: async () => asCheck(await bundleForPhone(phone, `${OUT}-${phone}`)),
  })),
  { name: 'native', work: async () => asCheck(await tryNativeProjects()) },
  { name: 'unit', work: runJest },
  {
    name: 'browser',
    after: ['web'],
    work: async () =>
      runBrowserTests(globSync('e2e/**/*.test.ts', { cwd: ROOT }), {
        BUILT_APP: await buildWeb(OUT),
      }),
  },
];

/** All steps, or those named and what they need: `npm test -- types unit`. */
await main(async () => {
  const { positionals } = parseArgs({ allowPositionals: true });
  const unknown = positionals.find((name) => STEPS.every((step) => step.name !== name));
  if (unknown) {
    const names = STEPS.map(({ name }) => name).join(', ');
    throw new Error(`There is no step "${unknown}"; allowed: ${names}`);
  }
  const wanted = STEPS.filter(
    ({ name }) =>
      positionals.length === 0 ||
      positionals.includes(name) ||
      STEPS.some(({ name: other, after }) => positionals.includes(other) && after?.includes(name)),
  );
  const { passed, failed } = await runSteps(wanted);
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed > 0 ? 1 : 0);
});
