/** Unpacks a text in zlib's format; rejects what is damaged. The screen stays alive meanwhile. */
export type InflateText = (bytes: Uint8Array<ArrayBuffer>) => Promise<string>;
