const LOOK_AGAIN_MS = 100;
/** On a slow line somebody may go on before everything has come. */
const LONGEST_MS = 3000;

/**
 * Runs what nobody waits for yet after `restMs`, or once what the page itself fetches has come. Gives
 * back the way to call it off.
 */
export function whenAtRest(isLoading: () => boolean, restMs: number, work: () => void) {
  let timer = setTimeout(() => look(0), restMs);
  function look(waitedMs: number) {
    if (waitedMs >= LONGEST_MS || !isLoading()) work();
    else timer = setTimeout(() => look(waitedMs + LOOK_AGAIN_MS), LOOK_AGAIN_MS);
  }
  return () => clearTimeout(timer);
}
