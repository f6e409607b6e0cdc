import { type ChildProcess, spawn } from 'node:child_process';
import { delimiter, join } from 'node:path';

export const ROOT = join(import.meta.dirname, '../..');
export type Environment = Readonly<Record<string, string | undefined>>;
export const tool = (name: string) => join(ROOT, 'node_modules/.bin', name);

export interface Outcome {
  readonly code: number;
  readonly output: string;
}

// Tools that are scripts find the project's own Node there.
const PATH = [join(ROOT, 'node_modules/.bin'), process.env.PATH].join(delimiter);

const running = new Set<ChildProcess>();

/** A child that ends with this process. */
export function begin(command: string, args: readonly string[], env: Environment = {}) {
  const child = spawn(command, args, {
    cwd: ROOT,
    env: { ...process.env, PATH, ...env } as NodeJS.ProcessEnv,
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  running.add(child);
  child.on('exit', () => running.delete(child));
  return child;
}

process.on('exit', () => {
  for (const child of running) child.kill();
});

/** Runs a command to its end and keeps what it said. */
export function run(command: string, args: readonly string[], env?: Environment) {
  return new Promise<Outcome>((resolve) => {
    const child = begin(command, args, env);
    const said: string[] = [];
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8').on('data', (text: string) => said.push(text));
    }
    child.on('error', (error) => resolve({ code: 1, output: error.message }));
    child.on('close', (code) => resolve({ code: code ?? 1, output: said.join('') }));
  });
}

/** Expo asks the network for advice unless it is told not to. */
export const EXPO_ENV = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
export const WEB_ENV = {
  ...EXPO_ENV,
  EXPO_NO_DOTENV: '1',
  KEYS_COME_WITH_PAGE: '1',
  // Exports as plain values, not thousands of getters: a tenth less time to the first screen. It holds
  // while nothing in the bundle has an import cycle or assigns to an export later.
  EXPO_UNSTABLE_LIVE_BINDINGS: 'false',
};
