/** Milliseconds for which a check stays open at least. */
export const SHORTEST_CHECK = 5000;

/** Whether a check has been open for so long that a failure may end it. */
export const getReCaptchaInterval = (startTime: number | null) =>
  startTime === null || Math.abs(Date.now() - startTime) > SHORTEST_CHECK;
