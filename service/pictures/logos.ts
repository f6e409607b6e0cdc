/*
 * Draws a takeaway's square logo and its wide wordmark. Both first look for a known brand by the
 * store's brand, or else by its name; only without one do they use the store's own look, which is
 * a colour and perhaps an emblem. Text is measured through lettering before it is placed, so long
 * names shrink in the square, while the wordmark's picture grows with its name.
 */
import { BRANDS, type Brand, markOf } from '../../src/K3VBaseModule/Images/Logo/brands.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import { TOWNS } from '../data/towns.ts';
import { centred, emblem, lettering } from './lettering.ts';
import { bar, circle, group, picture } from './shapes.ts';

const CREAM = '#FFF6E6';
const GOLD = '#FFD37A';

const brandNamed = (name: string): Brand | undefined =>
  Object.values(BRANDS).find((brand) => brand.name === name);

/** The name in two lines that are as even as can be. */
function twoLines(name: string): readonly [string, string] {
  const words = name.split(' ');
  const cuts = words.map(
    (_, at) => [words.slice(0, at + 1).join(' '), words.slice(at + 1).join(' ')] as const,
  );
  const longer = (lines: readonly string[]) => Math.max(...lines.map((text) => text.length));
  // On a tie the later cut wins, so the first line takes more words: "Old Mill Inn" becomes "Old
  // Mill" and "Inn", as both cuts have a longest line of 8. A single word leaves the second line
  // empty.
  return cuts.reduce((best, cut) => (longer(cut) <= longer(best) ? cut : best));
}

/**
 * Needs the name in its own case, since it collects capitals: "The Golden Wok" gives "GW". A name
 * without capitals gives an empty text.
 */
const initials = (name: string) =>
  (name.replace(/^The /, '').match(/\p{Lu}/gu) ?? []).slice(0, 2).join('');

/** Both lines in one size, around the height y. */
function stacked(name: string, y: number, fill: string, face: 'upright' | 'italic') {
  const lines = twoLines(name).filter(Boolean);
  const size = Math.min(
    ...lines.map(
      (text) =>
        lettering(text, { size: 40, fill, face, maxWidth: face === 'italic' ? 152 : 168 }).size,
    ),
  );
  // Half the extra height goes above y: two lines at size 40 are 42.4 apart, so they sit 21.2
  // above and below it, and a single line sits right on it.
  const top = y - ((lines.length - 1) * size * 1.06) / 2;
  return lines
    .map((text, at) => centred(text, 120, top + at * size * 1.06, { size, fill, face }))
    .join('');
}

const ground = (fill: string) => bar(120, 120, 240, 240, fill, { round: 0 });
const ring = (radius: number, stroke: string, width: number) =>
  circle(120, 120, radius, 'none', `stroke="${stroke}" stroke-width="${width}"`);

type Design = (
  name: string,
  colour: string,
  sign: (y: number, size: number, fill: string) => string,
) => string;

/** Each keeps within the circle that some screens cut a logo to. */
const DESIGNS: readonly Design[] = [
  (name, colour, sign) =>
    ground(colour) + sign(70, 72, GOLD) + stacked(name.toUpperCase(), 150, '#FFFFFF', 'upright'),
  (name, colour, sign) =>
    ground(CREAM) +
    circle(120, 72, 44, colour) +
    sign(72, 54, CREAM) +
    stacked(name, 162, colour, 'upright'),
  (name, colour, sign) =>
    ground(colour) +
    ring(107, CREAM, 4) +
    sign(68, 60, CREAM) +
    stacked(name, 138, CREAM, 'italic'),
];

function monogram(name: string, colour: string) {
  const [first, second] = twoLines(name.toUpperCase());
  const small = { size: 21, fill: GOLD, spacing: 0.1 };
  return (
    ground(colour) +
    centred(initials(name), 120, 84, { size: 96, fill: '#FFFFFF', maxWidth: 150 }) +
    bar(120, 136, 120, 4, GOLD, { round: 2 }) +
    centred(first, 120, 161, { ...small, maxWidth: 180 }) +
    centred(second, 120, 187, { ...small, maxWidth: 170 })
  );
}

/** "Coney Street" of "Munchara York Coney Street". */
const branchOf = ({ name, brand = '', town }: StoreSeed) =>
  name.replace(brand, '').replace(TOWNS[town].name, '').trim();

/** Square: a brand's mark, or the takeaway's name with its emblem or its monogram. */
function square(store: StoreSeed) {
  const {
    id,
    name,
    brand,
    look: [colour, sign],
  } = store;
  const own = brandNamed(brand ?? name);
  // The mark says whose it is. Small cards cut the name off before the branch.
  if (own && brand) {
    const words = centred(branchOf(store), 120, 178, { size: 34, fill: '#FFFFFF', maxWidth: 200 });
    return ground(colour) + group(own.drawing, 40, 12, 2.5) + words;
  }
  if (own) return group(markOf(own, 0), 0, 0, 240 / 64);
  // The id picks the design, so a store keeps its look: 7 % 3 = 1 is the second one. Adding or
  // reordering designs changes the logos of existing stores.
  const design = DESIGNS[id % DESIGNS.length];
  if (!sign || !design) return monogram(name, colour);
  return design(name, colour, (y, size, fill) => emblem(sign, 120, y, size, fill));
}

export const logo = (store: StoreSeed) => picture(240, 240, square(store));

/** The mark with the name beside it, for a light ground. */
function wordmark(brand: Pick<Brand, 'name' | 'color'>, mark: string) {
  const { width, drawing } = lettering(brand.name, { size: 46, fill: brand.color, spacing: -0.01 });
  // The text starts at 78, so a width of 80 more than the text leaves about 2 free at the right.
  // The mark starts at 4, which puts the middle of its 64 at 36, level with the text.
  return picture(Math.ceil(width) + 80, 72, group(mark, 0, 4) + group(drawing, 78, 36));
}

export const brandWordmark = (brand: Brand) => wordmark(brand, markOf(brand));

export function storeWordmark(store: StoreSeed) {
  const own = brandNamed(store.brand ?? store.name);
  if (own) return brandWordmark(own);
  const [color, sign] = store.look;
  const inside = sign
    ? emblem(sign, 32, 32, 42, '#FFFFFF')
    : centred(initials(store.name), 32, 32, { size: 30, fill: '#FFFFFF', maxWidth: 46 });
  return wordmark({ name: store.name, color }, bar(32, 32, 64, 64, color, { round: 16 }) + inside);
}
