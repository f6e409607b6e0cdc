import { availableParallelism } from 'node:os';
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
  /** `cores`: how many processes it may keep busy. */
  work(cores: number): Promise<StepResult>;
}

/** A step that counts as one check. */
export const asCheck = ({ code, output }: Outcome): StepResult => ({
  passed: code === 0 ? 1 : 0,
  failed: code === 0 ? 0 : 1,
  output,
});

export const check = async (...command: Parameters<typeof run>) => asCheck(await run(...command));

const seconds = (since: number) => `${((performance.now() - since) / 1000).toFixed(0)} s`;

async function runStep({ name, work }: Step, cores: number): Promise<StepResult> {
  const start = performance.now();
  const result = await work(cores).catch((error: Error) =>
    asCheck({ code: 1, output: `${error}` }),
  );
  const isFine = result.failed === 0;
  console.log(`${isFine ? '✓' : '✗'} ${name} (${seconds(start)})`);
  if (!isFine) console.log(`${stripVTControlCharacters(result.output).trim()}\n✗ ${name} failed\n`);
  return result;
}

/** Lanes run side by side, each on its share of the cores; the steps of one lane run in turn. */
export async function runLanes(lanes: readonly (readonly Step[])[]) {
  const total = { passed: 0, failed: 0 };
  let busyLanes = lanes.length;

  async function runLane(steps: readonly Step[]) {
    for (const step of steps) {
      const cores = Math.ceil(availableParallelism() / busyLanes);
      const { passed, failed } = await runStep(step, cores);
      total.passed += passed;
      total.failed += failed;
    }
    busyLanes -= 1;
  }

  await Promise.all(lanes.map(runLane));
  return total;
}
