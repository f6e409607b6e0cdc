/**
 * A sheet has the address of the page below it. Loaded anew, or closed together with others, it leaves
 * an entry in the browser's history that shows what the next one shows: "back" passes it. Told how to
 * read what is open and which page is in front; answers how to stop.
 */
export type PassDeadEntries = (
  open: () => readonly unknown[],
  pageInFront: () => unknown,
) => () => void;
