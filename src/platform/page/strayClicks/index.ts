import type { DropStrayClicks } from './types';

/** Phones take no touches while a page opens. */
export const dropStrayClicks: DropStrayClicks = () => () => {};
