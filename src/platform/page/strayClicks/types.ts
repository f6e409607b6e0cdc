/**
 * Drops the second click of a double one where `pageInFront` has changed since the first: it was
 * meant for the page before. Answers how to stop.
 */
export type DropStrayClicks = (pageInFront: () => unknown) => () => void;
