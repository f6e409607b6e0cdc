import { strFromU8, strToU8, zlibSync } from 'fflate';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';

/** Packs a small value into a text that `decompressApiResponse` reads. It hides nothing. */
export function encodeData(value: unknown): string | null {
  if (!isValidElement(value)) return null;
  try {
    return btoa(strFromU8(zlibSync(strToU8(JSON.stringify(value))), true));
  } catch {
    return null;
  }
}
