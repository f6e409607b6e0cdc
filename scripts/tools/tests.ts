import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Environment, ROOT, run, tool } from './command.ts';
import type { StepResult } from './steps.ts';

interface JestReport {
  readonly numPassedTests: number;
  readonly numFailedTests: number;
  readonly numRuntimeErrorTestSuites: number;
  readonly testResults: readonly { readonly status: string; readonly message: string }[];
}

/** One test that loads most of what the others do: the app's start, and a page that is drawn. */
const FIRST = ['src/App/road/following.test.tsx', '--testNamePattern=sends these requests'];

/** In megabytes. Most of what a launch of the app makes is soon forgotten; jest hands this on to its workers. */
const MORE_YOUNG_MEMORY = '--max-semi-space-size=64';

/** Rules and workflows, on every core that other steps leave idle. */
export async function runJest(): Promise<StepResult> {
  const folder = mkdtempSync(join(tmpdir(), 'jest-'));
  const report = join(folder, 'report.json');
  try {
    // It fills the cache; else every worker translates the whole app for itself.
    await run(tool('jest'), ['--ci', ...FIRST]);
    const options = ['--ci', '--maxWorkers=100%', '--json', `--outputFile=${report}`];
    const command = [process.execPath, MORE_YOUNG_MEMORY, tool('jest'), ...options];
    const { output } = await run('nice', command);
    let result: JestReport;
    try {
      result = JSON.parse(readFileSync(report, 'utf8'));
    } catch {
      return { passed: 0, failed: 1, output };
    }
    const failures = result.testResults.filter(({ status }) => status === 'failed');
    return {
      passed: result.numPassedTests,
      // A file that can't even be loaded has no failed test, and must not pass for it.
      failed: result.numFailedTests + result.numRuntimeErrorTestSuites,
      output: failures.map(({ message }) => message).join('\n'),
    };
  } finally {
    rmSync(folder, { recursive: true });
  }
}

const count = (output: string, word: string) =>
  Number(new RegExp(`^ℹ ${word} (\\d+)$`, 'm').exec(output)?.[1] ?? 0);

/** For one test. Each of its steps has a limit of its own, so only what hangs between them waits so long. */
const BROWSER_PATIENCE_MS = 600_000;

/** Each keeps about two cores busy: a page, the browser around it and a back end. */
const BROWSER_TESTS_AT_ONCE = Math.ceil(availableParallelism() / 2);

/** The pages of tests are left before it would pay to optimise their code. */
const CHROME_FLAGS = '--js-flags=--no-turbofan --no-maglev';

/** Each test file is a process, and would compile the driver and the whole back end for itself. */
const NODE_COMPILE_CACHE = join(ROOT, 'node_modules/.cache/node');

/** Screens, in Chromium. */
export async function runBrowserTests(files: readonly string[], env: Environment) {
  const flags = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', '--test'];
  const options = [
    '--test-reporter=spec',
    `--test-concurrency=${BROWSER_TESTS_AT_ONCE}`,
    `--test-timeout=${BROWSER_PATIENCE_MS}`,
  ];
  const all = { CHROME_FLAGS, NODE_COMPILE_CACHE, ...env };
  const { code, output } = await run(process.execPath, [...flags, ...options, ...files], all);
  const failed = count(output, 'fail') + count(output, 'cancelled');
  const passed = count(output, 'pass');
  const details = output.split('failing tests:')[1] ?? output;
  const hasFailed = code !== 0 || passed + failed === 0;
  return { passed, failed: hasFailed ? Math.max(1, failed) : 0, output: details };
}
