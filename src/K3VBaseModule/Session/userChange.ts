import { CANCEL } from 'redux-saga';

let departures = 0;
const waiting = new Set<() => void>();

/** The user goes, and somebody else may sign in before all that he asked for has been answered. */
export function noteDeparture() {
  departures += 1;
  for (const tell of waiting) tell();
  waiting.clear();
}

/** Tells later whether whoever is signed in now has gone meanwhile. */
export function watchDeparture() {
  const before = departures;
  return () => departures !== before;
}

/** For a workflow that waits for something else beside it. */
export function untilDeparture() {
  let tell = () => {};
  const departure = new Promise<true>((resolve) => {
    tell = () => resolve(true);
  });
  waiting.add(tell);
  return Object.assign(departure, { [CANCEL]: () => waiting.delete(tell) });
}
