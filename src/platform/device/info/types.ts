export interface Device {
  /** The name under the app's icon. */
  readonly applicationName: string | undefined;
  /** As "com.yumvia.app"; a browser has none. */
  readonly bundleId: string;
  /** As "11.21.0". */
  readonly version: string;
  readonly buildNumber: string;
  readonly model: string;
  /** What its owner calls it, or the browser's name. */
  readonly name: string;
  readonly osName: string;
  readonly osVersion: string;
  readonly isTablet: boolean;
  readonly isEmulator: boolean;
  /** The language that its owner likes best, as "en-GB"; empty when nobody can say. */
  readonly locale: string;
  /** The same text for as long as the app stays installed. */
  uniqueId(): Promise<string>;
}
