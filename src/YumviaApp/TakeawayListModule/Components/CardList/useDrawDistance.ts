import { useDeferredValue } from 'react';

/** Points beyond the window; every further card slows each change of the list. */
const DRAWN_AHEAD = 200;

/** A new list is painted before more cards are mounted beyond the window. */
export const useDrawDistance = (shown: unknown): number =>
  useDeferredValue(shown) === shown ? DRAWN_AHEAD : 0;
