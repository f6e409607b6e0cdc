/*
 * Makes banners in two shapes, narrow and wide, as functions that draw when they are called. The
 * plain grounds are one colour with paler circles and leaves; the top ten banners put dishes,
 * stars and words on a flood of colour. Random details come from seeds fixed in the code, and
 * layers are painted in the order in which they are joined.
 */
import { drawFood, type FoodName } from './foods.ts';
import { centred, emblem } from './lettering.ts';
import { bar, circle, group, leaf, picture, seeded } from './shapes.ts';

/**
 * After the food, the order must be that of group's parameters, because topTen spreads the rest of
 * the tuple into that call.
 */
type Placed = readonly [food: FoodName, x: number, y: number, scale: number, turn: number];

interface Size {
  readonly width: number;
  readonly height: number;
}

const flood = ({ width, height }: Size, fill: string) =>
  bar(width / 2, height / 2, width, height, fill, { round: 0 });

/** The app sets white words on it, with a picture of its own at the right. */
const ground = (size: Size, colour: string, light: string) => async () => {
  const { width, height } = size;
  const random = seeded(colour);
  // Each leaf gets a strip 70 wide to itself, which keeps them from bunching up: a width of 800
  // gives 11 leaves, and 1600 gives 23.
  const leaves = Array.from({ length: Math.round(width / 70) }, (_, at) =>
    leaf((at + random()) * 70, random() * height, random() * 360, light, 1.2 + random()),
  );
  return picture(
    width,
    height,
    flood(size, colour) +
      circle(width * 0.86, height * 0.6, height * 0.62, light, 'opacity=".5"') +
      circle(width * 0.1, height * 1.1, height * 0.5, light, 'opacity=".35"') +
      `<g opacity=".45">${leaves.join('')}</g>`,
  );
};

async function topTen(size: Size, middle: number, foods: readonly Placed[]) {
  const random = seeded('top 10');
  const drawn = await Promise.all(foods.map(([food]) => drawFood(food, random)));
  const dishes = foods.map(([, ...place], at) => group(drawn[at] ?? '', ...place));
  const x = size.width / 2;
  // The second and the fourth star sit 12 higher: with the middle at 265, the heights are 173 and
  // 161.
  const stars = [-120, -60, 0, 60, 120].map((aside, at) =>
    emblem('star', x + aside, middle - 92 - (at % 2) * 12, 40, '#FFD37A'),
  );
  const words = centred('Top 10', x, middle, { size: 118, fill: '#FFFFFF' });
  // Its ground goes on beside it in the app.
  return picture(
    size.width,
    size.height,
    flood(size, '#4B1A33') + dishes.join('') + stars.join('') + words,
  );
}

const NARROW = { width: 800, height: 420 };
const WIDE = { width: 1600, height: 300 };

/** Over the lists of shops and of picks, by the files' names. */
export const LIST_BANNERS = new Map<string, () => Promise<string>>([
  ['grocery-banner.jpg', ground(NARROW, '#174F34', '#1F6B45')],
  ['grocery-banner-wide.jpg', ground(WIDE, '#174F34', '#1F6B45')],
  ['gift-banner.jpg', ground(NARROW, '#5A1F39', '#7A2E4D')],
  ['gift-banner-wide.jpg', ground(WIDE, '#5A1F39', '#7A2E4D')],
  [
    'top_10_banner_app.png',
    () =>
      topTen(NARROW, 265, [
        ['pizza', 104, 275, 0.95, -10],
        ['burger', 700, 280, 0.95, 8],
      ]),
  ],
  [
    'top_10_banner_web.png',
    () =>
      topTen(WIDE, 190, [
        ['pizza', 400, 160, 1.3, -10],
        ['noodles', 170, 175, 0.95, 6],
        ['burger', 1200, 165, 1.25, 8],
        ['sushi', 1430, 180, 0.95, -6],
      ]),
  ],
]);
