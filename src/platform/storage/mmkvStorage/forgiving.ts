import type { QuickStorage } from './types';

/** A device or browser may refuse its storage; the app starts all the same and remembers nothing. */
export const forgiving = (storage: QuickStorage): QuickStorage => ({
  getString(key) {
    try {
      return storage.getString(key);
    } catch {
      return undefined;
    }
  },
  setString(key, text) {
    try {
      storage.setString(key, text);
    } catch {
      // See above.
    }
  },
});
