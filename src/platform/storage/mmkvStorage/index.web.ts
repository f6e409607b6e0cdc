import { forgiving } from './forgiving';

export const mmkvStorage = forgiving({
  getString: (key) => localStorage.getItem(key) ?? undefined,
  setString: (key, text) => localStorage.setItem(key, text),
});
