export interface Device {
  /** The name under the app's icon. */
  readonly applicationName: string | undefined;
  /** As "11.21.0". */
  readonly version: string;
  readonly buildNumber: string;
  readonly model: string;
  /** What its owner calls it, or the browser's name. */
  readonly name: string;
  readonly osName: string;
  readonly osVersion: string;
  readonly isTablet: boolean;
  /** The same text for as long as the app stays installed. */
  uniqueId(): Promise<string>;
}
