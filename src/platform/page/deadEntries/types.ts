/** What there is to know of the app's navigator. */
interface Navigator {
  /** The same record for as long as nothing has changed. */
  getState(): { readonly routes: readonly unknown[] } | undefined;
  getCurrentRoute(): { readonly name: string } | undefined;
}

/**
 * A sheet has the address of the page below it. Loaded anew, or closed together with others, it leaves
 * an entry in the browser's history that shows what the next one shows: "back" passes it. Answers how
 * to stop.
 */
export type PassDeadEntries = (navigator: Navigator) => () => void;
