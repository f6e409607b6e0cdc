/** Safari can't tell. */
const PROBABLY_IDLE_MS = 1000;
const LONGEST_MS = 3000;

/** Resolves once the device has nothing to draw or to work out, and soon in any case. */
export const untilIdle = () =>
  new Promise<void>((resolve) => {
    if (typeof requestIdleCallback === 'undefined') setTimeout(resolve, PROBABLY_IDLE_MS);
    else requestIdleCallback(() => resolve(), { timeout: LONGEST_MS });
  });
