import { type App, startApp } from '../startApp';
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

export interface Failure extends Break {
  readonly seed: number;
  readonly steps: readonly Step[];
  /** Each move, the page to which it led, and what the app said. */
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

async function enter(visit: Visit) {
  giveItAPhone();
  const { flavour, kind } = visit;
  const app = await startApp({ flavour, kind });
  // A chain's is short.
  if (flavour === 'market') shortenList(app);
  if (visit.answersTakeTime) takeTime(app);
  const world = await World.enter(app, visit);
  await lookAround(world);
  return world;
}

async function take(visit: Visit, nextStep: Parameters<typeof walk>[1], note: Note) {
  const world = await enter(visit);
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

/** The walk of this seed; one that breaks a rule comes back with the moves that matter. */
export async function walkOf(seed: number, isShortened = true): Promise<Failure | undefined> {
  const visit = visitOf(seed);
  const random = createRandom(seed);
  const steps: Step[] = [];
  const story: string[] = [];
  const broken = await take(
    visit,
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
  await shorten(steps, async (fewer) => {
    const told: string[] = [];
    const next = await take(
      visit,
      (_, made) => fewer[made],
      (text) => told.push(text),
    );
    if (next?.rule !== broken.rule || next.about !== broken.about) return false;
    failure = { ...next, seed, steps: fewer, story: told };
    return true;
  });
  return failure;
}
