/*
 * Builds the pictures of the gift card page, each as a function that draws only when it is called.
 * The intro and how-it-works pictures first wait for their two dishes and then paint the cards
 * over them, since what is joined later lies on top. The step signs need no dishes and are plain
 * line drawings.
 */
import { drawFood, type FoodName } from './foods.ts';
import { lettering } from './lettering.ts';
import { bar, circle, group, line, picture, seeded } from './shapes.ts';

/** The face of a card, with its middle at 0, 0. */
function face(colour: string, words: string) {
  // The width of 230 keeps the words left of the ribbon: they start at -180 and end by 50, while
  // the ribbon begins at 118 - 17 = 101. Empty words are fine, as on the card at the back of the
  // intro.
  const { drawing } = lettering(words, { size: 44, fill: '#FFFFFF', maxWidth: 230 });
  return (
    bar(0, 8, 420, 264, '#00000033', { round: 26 }) +
    bar(0, 0, 420, 264, colour, { round: 26 }) +
    bar(118, 0, 34, 264, '#FFE3B0', { round: 0 }) +
    line('M118 -8c-52 -62 -92 -6 0 0c52 -62 92 -6 0 0', '#FFE3B0', 14) +
    circle(118, -8, 13, '#FFF6E6') +
    group(drawing, -180, 84)
  );
}

async function dishes(
  foods: readonly (readonly [FoodName, x: number, y: number, scale: number])[],
) {
  // The seed is the whole list as text, places and scales included, so moving a dish can also
  // change its random details.
  const random = seeded(foods.join());
  const drawn = await Promise.all(foods.map(([food]) => drawFood(food, random)));
  return foods.map(([, x, y, scale], at) => group(drawn[at] ?? '', x, y, scale)).join('');
}

/** Stands on the brand's red. */
const intro = (colour: string, foods: readonly [FoodName, FoodName]) => async () =>
  picture(
    1080,
    540,
    (await dishes([
      [foods[0], 190, 300, 1.5],
      [foods[1], 890, 300, 1.5],
    ])) +
      group(face('#35506B', ''), 610, 250, 1, 9) +
      group(face(colour, 'Gift card'), 520, 280, 1.1, -7),
  );

const howItWorks = (colour: string, foods: readonly [FoodName, FoodName]) => async () =>
  picture(
    600,
    600,
    circle(300, 300, 290, '#FFE9CF') +
      (await dishes([
        [foods[0], 190, 205, 1.25],
        [foods[1], 425, 215, 1.15],
      ])) +
      group(face(colour, 'Gift card'), 300, 400, 0.95, -5),
  );

const sign = (path: string) => () =>
  picture(48, 48, line(path, '#FFFFFF', 3, 'stroke-linejoin="round"'));

/** What the page about gift cards shows, by their files. */
export const GIFT_CARD_PAGE = new Map(
  Object.entries({
    'intro-marketplace.png': intro('#7A2E4D', ['pizza', 'curry']),
    // For every takeaway’s own app, whatever it cooks.
    'intro.png': intro('#1C7554', ['iceCream', 'cola']),
    'how-it-works-marketplace.png': howItWorks('#B8352B', ['noodles', 'tacos']),
    'how-it-works.png': howItWorks('#1C7554', ['salad', 'cola']),
    // A card, a message, a letter, a knife and a fork.
    'step1.png': sign('M5 12H43V36H5ZM5 20H43M11 29H20'),
    'step2.png': sign('M6 8H42V34H24L15 42V34H6ZM24 28C8 18 19 11 24 18C29 11 40 18 24 28Z'),
    'step3.png': sign('M5 11H43V37H5ZM5 12L24 27L43 12'),
    'step4.png': sign('M13 6V18C13 23 21 23 21 18V6M17 6V42M34 42V6C28 10 27 20 28 26H34'),
  }),
);
