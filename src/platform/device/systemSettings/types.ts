/** The system's settings. Opening a page rejects where that can't be done. */
export interface SystemSettings {
  /** On Android the API level. */
  readonly version: number;
  openAppPage(): Promise<void>;
  /** Android only. */
  openLocationPage(): Promise<void>;
}
