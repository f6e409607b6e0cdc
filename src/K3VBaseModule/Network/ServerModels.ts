/** Every answer holds more than the app reads; what no type names is unknown until a guard accepts it. */
export interface ServerRecord {
  readonly [field: string]: unknown;
}

/** An amount of money with its label, as the service prices it. */
export interface AmountRow extends ServerRecord {
  readonly label?: string;
  readonly value?: number | string;
}
