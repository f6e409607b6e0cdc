/** The server writes a number now as a number, now as a text. */
export type LooseNumber = number | string;

export type Missing = null | undefined;

/** A text that may be left out. */
export type Text = string | Missing;

/** Every answer holds more than the app reads; what no type names is unknown until a guard accepts it. */
export interface ServerRecord {
  readonly [field: string]: unknown;
}
