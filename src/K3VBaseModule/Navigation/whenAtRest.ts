const LOOK_MS = 100;
/** On a slow line somebody may go on before everything has come. */
const LONGEST_MS = 3000;

/**
 * Runs what nobody waits for yet, once what the page itself fetches has come and `restMs` more have
 * passed, in which that is drawn. Gives back the way to call it off.
 */
export function whenAtRest(isLoading: () => boolean, restMs: number, work: () => void) {
  const begunAt = Date.now();
  let restedMs = 0;
  const timer = setInterval(() => {
    restedMs = isLoading() ? 0 : restedMs + LOOK_MS;
    // By the clock: a tab in the background looks once a second at most.
    if (restedMs < restMs && Date.now() - begunAt < restMs + LONGEST_MS) return;
    clearInterval(timer);
    work();
  }, LOOK_MS);
  return () => clearInterval(timer);
}
