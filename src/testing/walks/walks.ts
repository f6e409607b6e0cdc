import { startApp } from '../startApp';
import { MOVES } from './moves';
import { giveItAPhone } from './phone';
import { createRandom } from './random';
import { shorten } from './shorten';
import { shortenList } from './shortList';
import { type Break, type Note, type Step, walk } from './walk';
import { World } from './world';

const MOST_STEPS = 30;

export interface Failure extends Break {
  readonly seed: number;
  readonly steps: readonly Step[];
  /** Each move, the page to which it led, and what the app said. */
  readonly story: readonly string[];
}

/** Somebody has just found the takeaways around him. */
async function enter() {
  giveItAPhone();
  const app = await startApp();
  shortenList(app);
  const world = await World.enter(app);
  await world.wait(3000);
  await world.tap(/^Enter postcode manually$/);
  await world.type(/postcode/i, 'YO1 7HH');
  await world.wait(1000);
  await world.tap(/^YO1 7HH/);
  await world.wait(2000);
  world.app.banners.length = 0;
  return world;
}

async function take(nextStep: Parameters<typeof walk>[1], note: Note) {
  const world = await enter();
  try {
    return await walk(world, nextStep, note);
  } finally {
    world.screen.leave();
    world.app.takeFailures();
  }
}

/** The walk of this seed; one that breaks a rule comes back with the moves that matter. */
export async function walkOf(seed: number, isShortened = true): Promise<Failure | undefined> {
  const random = createRandom(seed);
  const steps: Step[] = [];
  const story: string[] = [];
  const broken = await take(
    (possible, made) => {
      const isFirst = made === 0 && random.happens(0.6);
      const name = isFirst ? 'signs in' : random.draw(possible, (one) => MOVES[one].weight);
      if (!name || made === MOST_STEPS) return;
      steps.push({ name, seed: random.seed() });
      return steps.at(-1);
    },
    (text) => story.push(text),
  );
  if (!broken) return;
  let failure: Failure = { ...broken, seed, steps, story };
  if (!isShortened) return failure;
  await shorten(steps, async (fewer) => {
    const told: string[] = [];
    const next = await take(
      (_, made) => fewer[made],
      (text) => told.push(text),
    );
    if (next?.rule !== broken.rule || next.about !== broken.about) return false;
    failure = { ...next, seed, steps: fewer, story: told };
    return true;
  });
  return failure;
}
