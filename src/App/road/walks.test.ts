import { appendFileSync } from 'node:fs';
import { type Failure, walkOf } from '#/testing/walks/walks';

/** `npm run walk` asks for other seeds, and for a report, in which it shortens the walks of its choice. */
const { WALKS = '1 2 3 4 5 6', WALK_REPORT, WALK_WHOLE } = process.env;

const SEEDS: readonly number[] = WALKS.split(' ').map(Number);

// A broken walk is made again and again, until only the moves that matter are left.
jest.setTimeout(600_000);

function describeFailure({ seed, rule, story, message }: Failure): string {
  return [`Seed ${seed} breaks "${rule}":`, ...story, message].join('\n');
}

beforeEach(() => {
  for (const level of ['log', 'info', 'warn', 'error'] as const)
    jest.spyOn(console, level).mockImplementation();
});

it.each(SEEDS)('all that must hold does, in the walk of seed %i', async (seed) => {
  const failure = await walkOf(seed, !WALK_WHOLE);
  if (WALK_REPORT) appendFileSync(WALK_REPORT, `${JSON.stringify(failure ?? { seed })}\n`);
  else if (failure) throw new Error(describeFailure(failure));
});
