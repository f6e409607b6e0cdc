import outlines from './outlines.json' with { type: 'json' };
import { group, shape } from './shapes.ts';

interface Letter {
  readonly width: number;
  readonly path: string;
  readonly kerning: Readonly<Record<string, number>>;
}

export interface Lettering {
  readonly size: number;
  readonly fill: string;
  readonly face?: keyof typeof outlines.faces;
  /** Room between letters, as a share of their size. */
  readonly spacing?: number;
  /** A longer text is set smaller. */
  readonly maxWidth?: number;
}

/** Outlines are in thousandths of their size, and upside down. */
const scaled = (content: string, size: number) =>
  `<g transform="scale(${(size / 1000).toFixed(4)} ${(-size / 1000).toFixed(4)})">${content}</g>`;

/** A line of text as outlines, since a picture can't load a font. It starts at 0, 0, halfway up its capitals. */
export function lettering(text: string, style: Lettering) {
  const { fill, face = 'upright', spacing = 0, maxWidth = Number.POSITIVE_INFINITY } = style;
  const letters: Readonly<Record<string, Letter>> = outlines.faces[face];
  const signs = [...text];
  let x = 0;
  const drawn = signs.map((sign, at) => {
    const letter = letters[sign] ?? letters[sign.normalize('NFD').charAt(0)];
    if (!letter) throw new Error(`scripts/makeOutlines.ts lacks the "${sign}" of "${text}"`);
    const outline = group(shape(letter.path, fill), x, -365);
    const next = signs[at + 1];
    x += letter.width + (next ? (letter.kerning[next] ?? 0) + spacing * 1000 : 0);
    return outline;
  });
  const size = Math.min(style.size, (maxWidth / x) * 1000);
  return { width: (x * size) / 1000, size, drawing: scaled(drawn.join(''), size) };
}

/** A line of text with its middle at x, y. */
export function centred(text: string, x: number, y: number, style: Lettering) {
  const { width, drawing } = lettering(text, style);
  return group(drawing, x - width / 2, y);
}

export type Emblem = keyof typeof outlines.emblems;

export const emblem = (name: Emblem, x: number, y: number, size: number, fill: string) =>
  group(scaled(group(shape(outlines.emblems[name], fill), -500, -350), size), x, y);
