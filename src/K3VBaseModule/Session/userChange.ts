let departures = 0;

/** The user goes, and somebody else may sign in before all that he asked for has been answered. */
export function noteDeparture() {
  departures += 1;
}

/** Tells later whether whoever is signed in now has gone meanwhile. */
export function watchDeparture() {
  const before = departures;
  return () => departures !== before;
}
