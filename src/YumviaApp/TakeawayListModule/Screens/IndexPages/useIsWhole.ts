import { useDeferredValue } from 'react';

/** Enough to fill the window. */
export const FIRST_ENTRIES = 40;

/** Whether all of a long list may be drawn. Its start comes first, and holds up nothing. */
export const useIsWhole = (list: unknown) => useDeferredValue(list, undefined) === list;
