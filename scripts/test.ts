import { globSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { buildWeb, copyForBusyMachine } from './tools/buildWeb.ts';
import { ROOT, tool, WEB_ENV } from './tools/command.ts';
import { type PHONES, tryNativeProjects, tryPhoneBundle } from './tools/phones.ts';
import { main } from './tools/serve.ts';
import { asCheck, check, runLanes, type Step } from './tools/steps.ts';
import { runBrowserTests, runJest } from './tools/tests.ts';

const { OUT = 'dist' } = process.env;

let web: Promise<string> | undefined;
/** Both lanes need it. */
const builtWeb = () => (web ??= buildWeb(OUT));

const bundle = (phone: (typeof PHONES)[number]): Step => ({
  name: phone,
  work: async (cores) => asCheck(await tryPhoneBundle(phone, `${OUT}-${phone}`, cores)),
});

/**
 * A browser test that gets too little of the processor fails, where other work only takes longer.
 * So the browser comes last, when the other lane has ended: that runs beside the unit tests, which
 * give way.
 */
const LANES: readonly (readonly Step[])[] = [
  [
    { name: 'unit', work: runJest },
    {
      name: 'browser',
      work: async () =>
        runBrowserTests(globSync('e2e/**/*.test.ts', { cwd: ROOT }), {
          BUILT_APP: copyForBusyMachine(await builtWeb()),
        }),
    },
  ],
  [
    { name: 'web', work: async () => asCheck({ code: 0, output: await builtWeb() }) },
    { name: 'types', work: () => check(tool('tsc'), ['--noEmit']) },
    // The functions that the oldest browsers and phones have.
    {
      name: 'older',
      work: () => check(tool('tsc'), ['--noEmit', '--project', 'tsconfig.app.json']),
    },
    { name: 'lint', work: () => check(tool('biome'), ['ci', '--colors=off']) },
    // Files and dependencies that nothing uses.
    {
      name: 'unused',
      work: () => check(tool('knip'), ['--include', 'files,dependencies'], WEB_ENV),
    },
    { name: 'native', work: async () => asCheck(await tryNativeProjects()) },
    bundle('android'),
    bundle('ios'),
  ],
];

/** All steps, or those named: `npm test -- types unit`. */
await main(async () => {
  const { positionals } = parseArgs({ allowPositionals: true });
  const names = LANES.flat().map(({ name }) => name);
  const unknown = positionals.find((name) => !names.includes(name));
  if (unknown) throw new Error(`There is no step "${unknown}"; allowed: ${names.join(', ')}`);

  const isWanted = ({ name }: Step) => positionals.length === 0 || positionals.includes(name);
  const lanes = LANES.map((steps) => steps.filter(isWanted)).filter((steps) => steps.length > 0);
  const { passed, failed } = await runLanes(lanes);
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed > 0 ? 1 : 0);
});
