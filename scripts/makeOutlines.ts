// Writes the letters and emblems of the sample logos as outlines, since a picture can't load a font.
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import * as harfbuzz from 'harfbuzzjs';
import subsetFont from 'subset-font';
import { ROOT } from './tools/command.ts';

const { resolve } = createRequire(import.meta.url);

const LETTERS = [..."ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789 &'-,.?!%£éÉōŌ"];
const EMBLEMS = `anchor ancient-gate ancient-pavilion blaze bowl cactus cake-3 cloud cup fire flower
  landscape leaf plant quill-pen restaurant sailboat seedling shopping-basket star store-2 sun tree`;

/** Measures are in thousandths of the font's size, and y runs upwards. */
async function open(source: string, text: string) {
  const bytes = await subsetFont(readFileSync(resolve(source)), text, { targetFormat: 'truetype' });
  const font = new harfbuzz.Font(
    new harfbuzz.Face(new harfbuzz.Blob(new Uint8Array(bytes).buffer)),
  );
  font.setScale(1000, 1000);
  return (part: string) => {
    const buffer = new harfbuzz.Buffer();
    buffer.addText(part);
    buffer.guessSegmentProperties();
    harfbuzz.shape(font, buffer);
    const glyphs = buffer.getGlyphInfos();
    const outline = font.glyphToPath(glyphs[0]?.codepoint ?? 0);
    return {
      isLigature: glyphs.length < part.length,
      width: buffer.getGlyphPositions()[0]?.xAdvance ?? 0,
      path: outline.replace(/-?\d+\.\d+/g, (number) => String(Math.round(Number(number)))),
    };
  };
}

async function face(name: string) {
  const first = await open(`lato-font/fonts/lato-${name}/lato-${name}.woff2`, LETTERS.join(''));
  const letters = LETTERS.map((letter) => {
    const { width, path } = first(letter);
    const kerning = LETTERS.map((next) => ({ next, ...first(letter + next) }))
      .filter((pair) => !pair.isLigature && Math.abs(pair.width - width) >= 15)
      .map((pair) => [pair.next, pair.width - width]);
    return [letter, { width, path, kerning: Object.fromEntries(kerning) }];
  });
  return Object.fromEntries(letters);
}

async function emblems() {
  const codes: Record<string, { unicode: string }> = JSON.parse(
    readFileSync(resolve('remixicon/fonts/remixicon.glyph.json'), 'utf8'),
  );
  const signs = EMBLEMS.split(/\s+/).map((name) => {
    const code = codes[`${name}-fill`]?.unicode.match(/[0-9a-f]{4}/i)?.[0];
    if (!code) throw new Error(`The icon font lacks "${name}"`);
    return { name, sign: String.fromCodePoint(Number.parseInt(code, 16)) };
  });
  const first = await open('remixicon/fonts/remixicon.ttf', signs.map(({ sign }) => sign).join(''));
  return Object.fromEntries(signs.map(({ name, sign }) => [name, first(sign).path]));
}

const outlines = {
  faces: { upright: await face('black'), italic: await face('black-italic') },
  emblems: await emblems(),
};
writeFileSync(join(ROOT, 'service/pictures/outlines.json'), `${JSON.stringify(outlines)}\n`);
