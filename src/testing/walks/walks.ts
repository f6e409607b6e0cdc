import { type App, startApp } from '../startApp';
import { type Dialect, drawDialect, speak } from './dialect';
import { lookAround } from './lookAround';
import { MOVES } from './moves';
import { giveItAPhone } from './phone';
import { createRandom } from './random';
import { shorten } from './shorten';
import { shortenList } from './shortList';
import { type Visit, visitOf } from './visits';
import { type Break, type Note, type Step, walk } from './walk';
import { World } from './world';

/** 20 to 30: some have less time than others. */
const lengthOf = (seed: number) => 20 + (seed % 11);

const ANSWER_MS = 60;

/** What its customers answer stands behind their notes. */
const SETTINGS = { 'takeaways.night-owl-pizza.CUSTOM_CHECKOUT': 'ENABLED' };

export interface Failure extends Break {
  readonly seed: number;
  readonly steps: readonly Step[];
  /** The service's habits; then each move, the page to which it led, and what the app said. */
  readonly story: readonly string[];
}

function takeTime({ service }: App) {
  const { fetch } = service;
  service.fetch = async (request: Request) => {
    // A bank's page isn't the app's.
    if (request.url.includes('/consumer/'))
      await new Promise((resolve) => setTimeout(resolve, ANSWER_MS));
    return fetch(request);
  };
}

async function enter(visit: Visit, dialect: Dialect) {
  giveItAPhone();
  const { flavour, kind } = visit;
  const app = await startApp({ flavour, kind, settings: SETTINGS });
  // A chain's is short.
  if (flavour === 'market') shortenList(app);
  speak(app, dialect);
  if (visit.answersTakeTime) takeTime(app);
  const world = await World.enter(app, visit);
  await lookAround(world);
  return world;
}

async function take(
  visit: Visit,
  dialect: Dialect,
  nextStep: Parameters<typeof walk>[1],
  note: Note,
) {
  for (const habit of dialect) note(`The service ${habit}`);
  const world = await enter(visit, dialect);
  try {
    return await walk(world, nextStep, note);
  } finally {
    world.screen.leave();
    await world.app.pass(100);
    world.app.takeFailures();
    // They keep what they were called with, and through that the whole app.
    jest.clearAllMocks();
  }
}

/** The walk of this seed; one that breaks a rule comes back with the moves and habits that matter. */
export async function walkOf(seed: number, isShortened = true): Promise<Failure | undefined> {
  const visit = visitOf(seed);
  const random = createRandom(seed);
  const dialect = drawDialect(random);
  const steps: Step[] = [];
  const story: string[] = [];
  const broken = await take(
    visit,
    dialect,
    (possible, made) => {
      const isFirst = made === 0 && random.happens(0.6);
      const name = isFirst ? 'signs in' : random.draw(possible, (one) => MOVES[one].weight);
      if (!name || made === lengthOf(seed)) return;
      steps.push({ name, seed: random.seed() });
      return steps.at(-1);
    },
    (text) => story.push(text),
  );
  if (!broken) return;
  let failure: Failure = { ...broken, seed, steps, story };
  if (!isShortened) return failure;
  async function endsAlike(habits: Dialect, fewer: readonly Step[]) {
    const told: string[] = [];
    const next = await take(
      visit,
      habits,
      (_, made) => fewer[made],
      (text) => told.push(text),
    );
    if (next?.rule !== failure.rule || next.about !== failure.about) return false;
    failure = { ...next, seed, steps: fewer, story: told };
    return true;
  }
  const left = await shorten(steps, (fewer) => endsAlike(dialect, fewer));
  await shorten(dialect, (fewer) => endsAlike(fewer, left));
  return failure;
}
