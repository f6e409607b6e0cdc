// Draws the laid table behind the app's first question, from the sample dishes.
import { join } from 'node:path';
import { drawFood, type FoodName } from '../service/pictures/foods.ts';
import { MAINS } from '../service/pictures/mains.ts';
import { group, leaf, picture, seeded } from '../service/pictures/shapes.ts';
import { openBrowser } from './tools/chromium.ts';
import { ROOT } from './tools/command.ts';

const [WIDTH, HEIGHT] = [900, 1300];
const DISHES = Object.keys(MAINS) as FoodName[];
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

const random = seeded('welcome');
const dishes = await Promise.all(
  PLACES.map(async ([x, y, scale], index) => {
    const dish = await drawFood(DISHES[(index * 3) % DISHES.length] ?? 'paella', random);
    return group(dish, x, y, scale, index * 25);
  }),
);
const leaves = LEAVES.map(([x, y]) => leaf(x, y, random() * 360, undefined, 1.6));
const table = `<rect width="${WIDTH}" height="${HEIGHT}" fill="#5A2318"/>`;

const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width: WIDTH, height: HEIGHT } });
await page.setContent(
  `<style>body { margin: 0 } svg { display: block }</style>${picture(WIDTH, HEIGHT, table + [...leaves, ...dishes].join(''))}`,
);
await page.screenshot({
  path: join(ROOT, 'src/YumviaApp/Images/location_bg_food.jpg'),
  quality: 60,
});
await browser.close();
