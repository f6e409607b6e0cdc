import { inflateInTurns } from './inflateInTurns';
import type { InflateText } from './types';

/** Browsers do it beside the page's own work, except those from before 2023. */
export const inflateText: InflateText = (bytes) => {
  if (!('DecompressionStream' in globalThis)) return inflateInTurns(bytes);
  const unpacked = new Blob([bytes]).stream().pipeThrough(new DecompressionStream('deflate'));
  return new Response(unpacked).text();
};
