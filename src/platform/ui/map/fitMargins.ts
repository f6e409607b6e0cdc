import type { Margins } from './types';

/** However wide the margins are, this much of the map is left for the points. */
const LEAST_ROOM = 0.5;

export const NO_MARGINS: Margins = { top: 0, right: 0, bottom: 0, left: 0 };

interface Size {
  readonly width: number;
  readonly height: number;
}

const scaleFor = (length: number, margins: number) =>
  Math.min(1, (length * (1 - LEAST_ROOM)) / margins);

/** How far from the very edges of a map its points stay: the margins begin where its padding ends. */
export function fitMargins({ width, height }: Size, margins: Margins, padding: Margins): Margins {
  const top = padding.top + margins.top;
  const right = padding.right + margins.right;
  const bottom = padding.bottom + margins.bottom;
  const left = padding.left + margins.left;
  const across = scaleFor(width, left + right);
  const down = scaleFor(height, top + bottom);
  return { top: down * top, right: across * right, bottom: down * bottom, left: across * left };
}
