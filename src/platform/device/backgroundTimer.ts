let timer: ReturnType<typeof setInterval> | undefined;

/**
 * One for the whole app. It is an ordinary timer, since no phone's background tasks come this
 * often: it ticks for as long as the system lets the app run behind others.
 */
export const backgroundTimer = {
  start(tick: () => void, milliseconds: number) {
    clearInterval(timer);
    timer = setInterval(tick, milliseconds);
  },
  stop: () => clearInterval(timer),
};
