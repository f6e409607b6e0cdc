import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  // Missing on pages without TLS; then the promise fails.
  write: async (text) => navigator.clipboard.writeText(text),
};
