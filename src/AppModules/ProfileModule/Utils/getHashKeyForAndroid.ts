import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { smsReader } from '#/platform/device/smsReader';

/** With it in a code's message, Android hands the message to the app. */
export async function getHashKeyForAndroid(): Promise<string> {
  if (!isAndroid()) return '';
  try {
    const [hash = ''] = await smsReader.hashes();
    return hash;
  } catch {
    // The code can still be typed in.
    return '';
  }
}
