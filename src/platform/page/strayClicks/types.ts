/**
 * Drops the later clicks of a double or triple one where the page or the dialog in front has changed
 * since the first: they were meant for what was there before. Answers how to stop.
 */
export type DropStrayClicks = (pageInFront: () => unknown) => () => void;
