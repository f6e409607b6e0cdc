// Draws the laid tables behind the apps' first question, from the sample dishes.
import { join } from 'node:path';
import { drawFood, type FoodName } from '../service/pictures/foods.ts';
import { MAINS } from '../service/pictures/mains.ts';
import { group, leaf, picture, seeded } from '../service/pictures/shapes.ts';
import { openBrowser } from './tools/chromium.ts';
import { ROOT } from './tools/command.ts';

const [WIDTH, HEIGHT] = [900, 1300];
const MIXED = Object.keys(MAINS) as FoodName[];
/** What lies on a table, and on which; the first is the largest. */
const TABLES = {
  'YumviaApp/Images/location_bg_food.jpg': {
    cloth: '#5A2318',
    dishes: [0, 3, 6, 9, 12, 15, 18].map((at) => MIXED[at % MIXED.length] ?? 'paella'),
  },
  'FranchiseApp/Images/location_bg_food.jpg': {
    cloth: '#7A2A0E',
    dishes: ['burger', 'wings', 'nuggets', 'fries', 'chicken', 'onionRings', 'cheeseburger'],
  },
} as const satisfies Record<string, { cloth: string; dishes: readonly FoodName[] }>;
const PLACES: readonly (readonly [x: number, y: number, scale: number])[] = [
  [470, 420, 1.95],
  [230, 90, 1.35],
  [640, 70, 1.3],
  [90, 470, 1.3],
  [850, 430, 1.3],
  [270, 770, 1.35],
  [650, 780, 1.35],
];
const LEAVES = [
  [435, 150],
  [245, 290],
  [700, 260],
  [460, 690],
  [255, 590],
  [700, 590],
] as const;

async function lay(foods: readonly FoodName[], cloth: string) {
  const random = seeded('welcome');
  const dishes = await Promise.all(
    PLACES.map(async ([x, y, scale], index) => {
      const dish = await drawFood(foods[index] ?? 'paella', random);
      return group(dish, x, y, scale, index * 25);
    }),
  );
  const leaves = LEAVES.map(([x, y]) => leaf(x, y, random() * 360, undefined, 1.6));
  const table = `<rect width="${WIDTH}" height="${HEIGHT}" fill="${cloth}"/>`;
  return picture(WIDTH, HEIGHT, table + [...leaves, ...dishes].join(''));
}

const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width: WIDTH, height: HEIGHT } });
for (const [file, { dishes, cloth }] of Object.entries(TABLES)) {
  const drawing = await lay(dishes, cloth);
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${drawing}`);
  await page.screenshot({ path: join(ROOT, 'src', file), quality: 60 });
}
await browser.close();
