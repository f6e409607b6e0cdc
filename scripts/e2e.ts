import { spawn } from 'node:child_process';
import { globSync } from 'node:fs';
import { buildWeb } from './tools/buildWeb.ts';
import { ROOT } from './tools/command.ts';
import { main } from './tools/serve.ts';

/** The browser tests, or those named: `npm run e2e -- e2e/start.test.ts`. */
await main(async () => {
  const wanted = process.argv.slice(2);
  const files = wanted.length > 0 ? wanted : globSync('e2e/**/*.test.ts', { cwd: ROOT });
  const { BUNDLER, OUT = 'dist' } = process.env;
  const env = BUNDLER ? {} : { BUILT_APP: await buildWeb(OUT) };
  const flags = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', '--test'];
  const tests = spawn(process.execPath, [...flags, ...files], {
    cwd: ROOT,
    env: { ...process.env, ...env },
    stdio: 'inherit',
  });
  tests.on('exit', (code) => process.exit(code ?? 1));
});
