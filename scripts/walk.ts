import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { run, tool } from './tools/command.ts';
import { main } from './tools/serve.ts';

const USAGE = `npm run walk -- [OPTION]…
  --count   how many customers; 1000 without it
  --seed    the first one's; 1 without it
  --cores   all without it`;

const TEST = 'src/App/road/walks.test.ts';
/** For one process, whose start takes as long as several walks. */
const AT_ONCE = 125;
/** Most of what a launch of the app makes is soon forgotten; Node would clear away the rest too late. */
const MEMORY = ['--max-semi-space-size=64', '--max-old-space-size=1000'];

interface Walked {
  readonly seed: number;
  readonly rule?: string;
  readonly about?: string;
  readonly message?: string;
  readonly steps?: readonly { readonly name: string }[];
  readonly story?: readonly string[];
}

/** What the walks of these seeds came to; one that ended its process is missing. */
async function walk(seeds: readonly number[], env: Readonly<Record<string, string>> = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'walks-'));
  const WALK_REPORT = join(folder, 'report.jsonl');
  const command = [...MEMORY, tool('jest'), '--ci', '--runInBand', TEST];
  const { output } = await run(process.execPath, command, {
    WALKS: seeds.join(' '),
    WALK_REPORT,
    ...env,
  });
  if (!existsSync(WALK_REPORT)) throw new Error(output);
  const lines = readFileSync(WALK_REPORT, 'utf8').split('\n').filter(Boolean);
  rmSync(folder, { recursive: true });
  return lines.map((line): Walked => JSON.parse(line));
}

/** Alike for walks that seem to have ended in the same way. */
const endOf = ({ rule, about, steps = [] }: Walked) => [rule, about, steps.at(-1)?.name].join();

function print(alike: readonly Walked[], { rule, story = [], message = '' }: Walked) {
  const seeds = alike.map(({ seed }) => seed);
  console.log(`\n${alike.length} × ${rule}\n  seeds ${seeds.slice(0, 8).join(' ')}`);
  for (const line of [...story, ...message.split('\n')]) console.log(`    ${line}`);
}

/** Does the same work for each of them, on so many cores. */
async function inParallel<Item>(
  cores: number,
  items: readonly Item[],
  work: (item: Item) => Promise<void>,
) {
  const left = items.values();
  const goOn = async () => {
    for (const item of left) await work(item);
  };
  await Promise.all(Array.from({ length: cores }, goOn));
}

/** Sends customers through the app, each as chance has it, and tells which rules broke on the way. */
await main(async () => {
  const text = { type: 'string' } as const;
  const { values } = parseArgs({
    options: { count: text, seed: text, cores: text, help: { type: 'boolean' } },
  });
  if (values.help) {
    console.log(USAGE);
    return;
  }
  const { count = '1000', seed = '1', cores = String(availableParallelism()) } = values;
  const seeds = Array.from({ length: Number(count) }, (_, at) => Number(seed) + at);
  const parts = seeds.flatMap((_, at) => (at % AT_ONCE ? [] : [seeds.slice(at, at + AT_ONCE)]));

  const walked: Walked[] = [];
  await inParallel(Number(cores), parts, async (part) => {
    walked.push(...(await walk(part, { WALK_WHOLE: 'yes' })));
    const failed = walked.filter(({ rule }) => rule).length;
    console.error(`${walked.length} of ${count} walks, of which ${failed} broke a rule`);
  });

  const failed = walked.filter(({ rule }) => rule);
  const groups = [...Map.groupBy(failed, endOf).values()];
  await inParallel(Number(cores), groups, async (alike) => {
    const [first] = alike.toSorted(
      (one, other) => (one.steps?.length ?? 0) - (other.steps?.length ?? 0),
    );
    if (!first) return;
    const [shortened = first] = await walk([first.seed]);
    print(alike, shortened);
  });
  const answered = new Set(walked.map(({ seed }) => seed));
  const lost = seeds.filter((seed) => !answered.has(seed));
  // Such a seed by itself prints what ended it.
  if (lost.length > 0)
    console.log(`\n${lost.length} × no answer\n  seeds ${lost.slice(0, 8).join(' ')}`);
  console.log(
    `\n${walked.length - failed.length} walks hold, ${failed.length + lost.length} don't`,
  );
  process.exit(failed.length + lost.length > 0 ? 1 : 0);
});
