/** By which test tools find an element; every kit component takes them. */
export interface TestIdProps {
  readonly screenName?: string;
  readonly id?: string | number;
  /** A class name of its own for the web element. */
  readonly webID?: string;
}
