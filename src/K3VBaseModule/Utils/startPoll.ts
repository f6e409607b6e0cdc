import { isInBackground, onAppStateChange } from '#/platform/device/appState';
import { isWeb } from './Platform';

/**
 * Asks every `period` milliseconds, and at once when the user is back: a device that slept has held the
 * timer, too. Out of sight a site waits, or its forgotten tab would ask all night. Returns how to stop.
 */
export function startPoll(ask: () => void, period: number): () => void {
  let timer: ReturnType<typeof setInterval> | undefined;
  function wait() {
    clearInterval(timer);
    if (!isWeb() || !isInBackground()) timer = setInterval(ask, period);
  }
  wait();
  const stopListening = onAppStateChange((state) => {
    if (state === 'active') ask();
    wait();
  });
  return () => {
    clearInterval(timer);
    stopListening();
  };
}
