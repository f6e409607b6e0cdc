import { inflateInTurns } from './inflateInTurns';
import type { InflateText } from './types';

/** Browsers do it themselves in a fraction of the time, except those from before 2023. */
export const inflateText: InflateText = async (bytes) => {
  const packed = new Response(bytes).body;
  if (!packed || !('DecompressionStream' in globalThis)) return inflateInTurns(bytes);
  // In one go, `Response.text()` takes twice as long.
  const reader = packed
    .pipeThrough(new DecompressionStream('deflate'))
    .pipeThrough(new TextDecoderStream())
    .getReader();
  let text = '';
  for (;;) {
    const { done, value } = await reader.read();
    if (done) return text;
    text += value;
  }
};
