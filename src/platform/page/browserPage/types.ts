/** The web page that the app runs in. A phone has none: nothing is read and nothing happens. */
export interface BrowserPage {
  /** Path of the page's address, as "/basket"; empty on a phone. */
  path(): string;
  /** The whole address; empty on a phone. */
  address(): string;
  /** The address with which this load of the page began; empty on a phone. */
  addressAtLoad(): string;
  /** Host and port; empty on a phone. */
  host(): string;
  /** Host name of the document's base address; a page served from a cache keeps it. */
  baseHost(): string;
  /** The part from "?" on, or the empty text. */
  query(): string;
  /** The part from "#" on, or the empty text. */
  fragment(): string;
  /** Takes what `fragment` gives; the history gets no entry. */
  setFragment(fragment: string): void;
  /** Tells of each step back or forward, until the answer is called. */
  onHistoryMove(listener: () => void): () => void;
  /**
   * Loads the page anew as soon as a step back or forward leads to such an address. Scripts that come
   * later hear nothing of that step.
   */
  loadAnewAt(isSuch: (address: string) => boolean): void;
  /** Tells when the browser shows the page again that it had kept as it was left. */
  onShownAgain(listener: () => void): () => void;
  /** Empty while the page has only the title that the build gives every page. */
  title(): string;
  setTitle(title: string): void;
  userAgent(): string;
  /** The one that the browser asks sites for, as "en-GB"; empty on a phone. */
  language(): string;
  /** In bits. */
  colorDepth(): number;
  /** Whether a person has pressed something within the last seconds. */
  isBeingUsed(): boolean;
  /** Loads another address in place of this one; the history gets no entry. */
  replace(address: string): void;
  /** Loads another address. */
  load(address: string): void;
  /** Whether another page was open before. */
  hasHistory(): boolean;
  goBack(): void;
  /** Where the browser opens no tabs, the address takes the place of this page. */
  openTab(address: string): void;
  scrollToTop(): void;
  /** Brings the element with that id to the middle of the window. */
  scrollToElement(id: string): void;
  /** Before the control that has the focus goes away: hands it to the screen around it. */
  keepFocus(): void;
  /** Runs before the page is left or loaded again; null takes the last handler away. */
  setBeforeUnload(handler: (() => void) | null): void;
  /** Ends the tabs' screens so far above the tabs. */
  leaveRoomAboveTabs(height: number): void;
  removeElements(id: string): void;
  readLocal(key: string): string | null;
  writeLocal(key: string, text: string): void;
}
