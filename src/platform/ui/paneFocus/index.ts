import type { UsePaneFocus } from './types';

/** Phones have no keys whose place could be lost. */
export const usePaneFocus: UsePaneFocus = () => null;
