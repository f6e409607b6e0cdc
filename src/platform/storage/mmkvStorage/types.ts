/** For the few texts that must be there before the first picture is drawn. */
export interface QuickStorage {
  getString(key: string): string | undefined;
  setString(key: string, text: string): void;
}
