import { IN_OLDER_SCHEME } from '../data/loyalty.ts';

/** Whose points have moved to the newer scheme. */
export function createLoyalty() {
  const waiting = new Set(IN_OLDER_SCHEME.map(String));
  return {
    hasMoved: (customerId: string) => !waiting.has(customerId),
    move: (customerId: string) => void waiting.delete(customerId),
  };
}
