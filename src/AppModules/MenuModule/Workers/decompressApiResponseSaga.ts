import { call, delay, type SagaGenerator } from 'typed-redux-saga';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { bytesOfBase64 } from '#/K3VBaseModule/Utils/decompressApiResponse';
import { inflateText } from '#/platform/device/inflate';
import { parseAnswer } from '#/platform/network/parseAnswer';

const LONG_TEXT = 163_840;

/** What a packed menu or catalogue holds; null when it can't be read. Screens get their turns. */
export function* decompressApiResponseSaga(packed: Text): SagaGenerator<unknown> {
  if (!packed) return null;
  try {
    const text = yield* call(inflateText, bytesOfBase64(packed));
    const content = parseAnswer(text);
    // Reading a long text is a task of its own.
    if (text.length > LONG_TEXT) yield* delay(0);
    return content;
  } catch {
    return null;
  }
}
