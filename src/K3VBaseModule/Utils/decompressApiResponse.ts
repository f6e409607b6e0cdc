import { strFromU8, unzlibSync } from 'fflate';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { parseAnswer } from '#/platform/network/parseAnswer';

export function bytesOfBase64(base64: string): Uint8Array<ArrayBuffer> {
  const characters = atob(base64);
  // `Uint8Array.from` takes many times as long for a menu.
  const bytes = new Uint8Array(characters.length);
  for (let at = 0; at < bytes.length; at++) bytes[at] = characters.charCodeAt(at);
  return bytes;
}

/** What a short packed text, as of a link, holds; null when it is none. */
export function decompressApiResponse(text: Text): unknown {
  if (!text) return null;
  try {
    return parseAnswer(strFromU8(unzlibSync(bytesOfBase64(text))));
  } catch {
    return null;
  }
}
