import type { PassDeadEntries } from './types';

/** Phones have no such history. */
export const passDeadEntries: PassDeadEntries = () => () => {};
