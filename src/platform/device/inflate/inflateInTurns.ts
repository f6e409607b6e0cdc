import { DecodeUTF8, Unzlib } from 'fflate';
import type { InflateText } from './types';

// A menu packs twentyfold, so the work is measured by what comes out, and fed in small chunks.
const CHUNK_BYTES = 4096;
const TEXT_PER_TASK = 163_840;

const nextTask = () => new Promise((resolve) => setTimeout(resolve));

/** In short tasks, between which screens get their turns. */
export const inflateInTurns: InflateText = async (bytes) => {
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
    if (text.length >= pauseAt) {
      pauseAt = text.length + TEXT_PER_TASK;
      await nextTask();
    }
  }
  return text;
};
