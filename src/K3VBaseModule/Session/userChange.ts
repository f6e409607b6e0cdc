import { CANCEL } from 'redux-saga';

/** Whose session has ended by itself is still there. */
type Departure = 'signedOut' | 'sessionEnded';

let departures = 0;
const waiting = new Set<(departure: Departure) => void>();

/** The user goes, and somebody else may sign in before all that he asked for has been answered. */
export function noteDeparture(departure: Departure = 'signedOut') {
  departures += 1;
  for (const tell of waiting) tell(departure);
  waiting.clear();
}

/** Tells later whether whoever is signed in now has gone meanwhile. */
export function watchDeparture() {
  const before = departures;
  return () => departures !== before;
}

/** For a workflow that waits for something else beside it. */
export function untilDeparture() {
  let tell = (_: Departure) => {};
  const departure = new Promise<Departure>((resolve) => {
    tell = resolve;
  });
  waiting.add(tell);
  return Object.assign(departure, { [CANCEL]: () => waiting.delete(tell) });
}
