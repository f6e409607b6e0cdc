const LOOK_MS = 100;
/** On a slow line somebody may go on before everything has come. */
const LONGEST_MS = 3000;

/**
 * Runs what nobody waits for yet, once what the page itself fetches has come and `restMs` more have
 * passed, in which that is drawn. Gives back the way to call it off.
 */
export function whenAtRest(isLoading: () => boolean, restMs: number, work: () => void) {
  let waitedMs = 0;
  let restedMs = 0;
  const timer = setInterval(() => {
    waitedMs += LOOK_MS;
    restedMs = isLoading() ? 0 : restedMs + LOOK_MS;
    if (restedMs < restMs && waitedMs < restMs + LONGEST_MS) return;
    clearInterval(timer);
    work();
  }, LOOK_MS);
  return () => clearInterval(timer);
}
