import type { QuickStorage } from './types';

const held = new Map<string, string>();

/** For tests. */
export const mmkvStorage: QuickStorage = {
  getString: (key) => held.get(key),
  setString: (key, text) => void held.set(key, text),
};
