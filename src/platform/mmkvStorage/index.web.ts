import type { QuickStorage } from './types';

// A browser may refuse local storage altogether; then nothing is remembered.
export const mmkvStorage: QuickStorage = {
  getString(key) {
    try {
      return localStorage.getItem(key) ?? undefined;
    } catch {
      return undefined;
    }
  },
  setString(key, text) {
    try {
      localStorage.setItem(key, text);
    } catch {
      // See above.
    }
  },
};
