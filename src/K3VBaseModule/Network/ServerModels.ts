/** Every answer holds more than the app reads; what no type names is unknown until a guard accepts it. */
export interface ServerRecord {
  readonly [field: string]: unknown;
}
