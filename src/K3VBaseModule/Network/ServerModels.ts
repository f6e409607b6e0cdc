/** The server writes a number now as a number, now as a text. */
export type LooseNumber = number | string;

export type Missing = null | undefined;

/** A switch, as true, 1, "1" or "YES": the text "0" is truthy, so `boolValue` reads it. */
export type LooseFlag = boolean | LooseNumber | null;

/** A text that may be left out. */
export type Text = string | Missing;

export interface Outcome {
  /** "success" when the server did what was asked. */
  readonly outcome?: string;
}

export interface ListAnswer<Row> extends Outcome {
  readonly data?: readonly Row[];
}

/**
 * For what the app only hands on, or reads through guards. It takes any name, a misspelt one too:
 * a record whose fields are read gets an interface of its own, which doesn't extend this.
 */
export interface ServerRecord {
  readonly [field: string]: unknown;
}
