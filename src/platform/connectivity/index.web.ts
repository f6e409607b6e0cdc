/*
 * Reports the browser's own online flag, on request and at each event that changes it.
 */
import type { Connectivity } from './types';

export const connectivity: Connectivity = {
  isConnected: async () => navigator.onLine,
  follow(listener) {
    // Kept in a constant, since the listeners are removed only if given the same function.
    const tell = () => listener(navigator.onLine);
    addEventListener('online', tell);
    addEventListener('offline', tell);
    return () => {
      removeEventListener('online', tell);
      removeEventListener('offline', tell);
    };
  },
};
