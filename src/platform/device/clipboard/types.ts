/**
 * What the phone and the browser both offer: text can be written, not read back.
 */
export interface Clipboard {
  write(text: string): Promise<void>;
}
