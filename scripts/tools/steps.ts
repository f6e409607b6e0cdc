import { stripVTControlCharacters } from 'node:util';
import { type Outcome, run } from './command.ts';

export interface StepResult {
  readonly passed: number;
  readonly failed: number;
  /** Shown only when something failed. */
  readonly output: string;
}

export interface Step {
  readonly name: string;
  /** Names of steps that must have passed before. */
  readonly after?: readonly string[];
  work(): Promise<StepResult>;
}

/** A step that counts as one check. */
export const asCheck = ({ code, output }: Outcome): StepResult => ({
  passed: code === 0 ? 1 : 0,
  failed: code === 0 ? 0 : 1,
  output,
});

export const check = async (...command: Parameters<typeof run>) => asCheck(await run(...command));

const seconds = (since: number) => `${((performance.now() - since) / 1000).toFixed(0)} s`;

/** Runs steps side by side, each as soon as those before it are done. */
export async function runSteps(steps: readonly Step[]): Promise<StepResult> {
  const results = new Map<string, Promise<StepResult>>();

  async function runOne({ name, after = [], work }: Step): Promise<StepResult> {
    const before = await Promise.all(after.map((other) => results.get(other)));
    if (before.some((result) => !result || result.failed > 0)) {
      const output = `needs ${after.join(', ')}`;
      console.log(`✗ ${name}: not run, ${output}`);
      return { passed: 0, failed: 1, output: '' };
    }
    const start = performance.now();
    const result = await work().catch((error: Error) => asCheck({ code: 1, output: `${error}` }));
    const isFine = result.failed === 0;
    console.log(`${isFine ? '✓' : '✗'} ${name} (${seconds(start)})`);
    if (!isFine) {
      const output = stripVTControlCharacters(result.output).trim();
      console.log(`${output}\n✗ ${name} failed\n`);
    }
    return result;
  }

  for (const step of steps) results.set(step.name, runOne(step));
  const all = await Promise.all(results.values());
  return {
    passed: all.reduce((sum, { passed }) => sum + passed, 0),
    failed: all.reduce((sum, { failed }) => sum + failed, 0),
    output: '',
  };
}
