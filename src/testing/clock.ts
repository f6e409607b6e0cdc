import { setImmediate } from 'node:timers/promises';

const STEP_MS = 10;
const PATIENCE_MS = 20_000;

/** From now on time stands still, for the app and its back end, until a test lets it pass. */
export function holdClock(time: string) {
  jest.useFakeTimers({ now: Date.parse(time), doNotFake: ['nextTick', 'queueMicrotask'] });
}

/** What ends with an app's process. The time stays. */
export function dropTimers() {
  const now = Date.now();
  jest.clearAllTimers();
  jest.setSystemTime(now);
}

/** Moves the clocks on; `pass(0)` only lets everything end that waits for no timer. */
export async function pass(milliseconds: number) {
  await setImmediate();
  await jest.advanceTimersByTimeAsync(milliseconds);
  await setImmediate();
}

let step: Promise<void> | undefined;

/** Shared, so that ten who wait don't make the time run ten times as fast. */
function nextStep() {
  step ??= (async () => {
    jest.advanceTimersByTime(STEP_MS);
    await setImmediate();
    step = undefined;
  })();
  return step;
}

/** Lets time pass until something is so, and answers it. */
export async function waitFor<Value>(read: () => Value, what: unknown = read) {
  await setImmediate();
  for (let waited = 0; waited <= PATIENCE_MS; waited += STEP_MS) {
    const value = read();
    if (value) return value;
    await nextStep();
  }
  throw new Error(`Never came true: ${what}`);
}

/** Lets time pass until a promise of the app is settled. */
export async function finish<Value>(promise: Promise<Value>) {
  let isSettled = false;
  const note = () => {
    isSettled = true;
  };
  promise.then(note, note);
  await waitFor(() => isSettled, 'the end of what was begun');
  return promise;
}
