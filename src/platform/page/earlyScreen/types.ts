/**
 * What a page shows while the app is on its way. It looks as the app's screen will, and what is typed
 * and pressed there counts.
 */
export interface EarlyScreen {
  /** The app's screen takes its place, and what was done there. */
  readonly handOver: () => void;
  /** What it says at the next visit: texts by the test ids of the app's elements, or "null" for no such screen. */
  readonly keep: (words: string) => void;
}
