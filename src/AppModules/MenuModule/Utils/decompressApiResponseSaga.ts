import { strFromU8, unzlibSync } from 'fflate';

const bytesOf = (base64: string) =>
  Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));

/** What a packed text of the service or of a link holds; null when it is none. */
export function decompressApiResponseSaga(text: string | null | undefined): unknown {
  if (!text) return null;
  try {
    return JSON.parse(strFromU8(unzlibSync(bytesOf(text))));
  } catch {
    return null;
  }
}
