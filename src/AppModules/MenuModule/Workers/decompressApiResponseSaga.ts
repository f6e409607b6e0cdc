import { DecodeUTF8, Unzlib } from 'fflate';
import { delay, type SagaGenerator } from 'typed-redux-saga';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { bytesOfBase64 } from '../Utils/decompressApiResponse';

// A menu packs twentyfold, so the work is measured by what comes out, and fed in small chunks.
const CHUNK_BYTES = 4096;
const TEXT_PER_TASK = 163_840;

function* inflate(bytes: Uint8Array) {
  let text = '';
  const decoder = new DecodeUTF8((piece) => {
    text += piece;
  });
  const inflater = new Unzlib((piece, isLast) => decoder.push(piece, isLast));
  let pauseAt = 0;
  for (let start = 0; start < bytes.length; start += CHUNK_BYTES) {
    const end = start + CHUNK_BYTES;
    inflater.push(bytes.subarray(start, end), end >= bytes.length);
    // The first chunk has a task to itself: it is the slowest, and follows the answer's handling.
    if (end < bytes.length && text.length >= pauseAt) {
      pauseAt = text.length + TEXT_PER_TASK;
      yield* delay(0);
    }
  }
  return text;
}

/** What a packed menu or catalogue holds; null when it can't be read. Screens get their turns. */
export function* decompressApiResponseSaga(packed: Text): SagaGenerator<unknown> {
  if (!packed) return null;
  try {
    const text = yield* inflate(bytesOfBase64(packed));
    // Reading a long text is a task of its own.
    const isLong = text.length > TEXT_PER_TASK;
    if (isLong) yield* delay(0);
    const content: unknown = JSON.parse(text);
    if (isLong) yield* delay(0);
    return content;
  } catch {
    return null;
  }
}
