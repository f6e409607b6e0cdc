// Draws the pictures of a menu's head: closed and pre-order signs, and what stands for a shop.
import { join } from 'node:path';
import { drawFood, type FoodName } from '../service/pictures/foods.ts';
import { bar, circle, group, line, picture, seeded } from '../service/pictures/shapes.ts';
import { openBrowser } from './tools/chromium.ts';
import { ROOT } from './tools/command.ts';

const INK = '#4A3420';

/** It swings, so it rings. */
const alarmClock =
  line('M52 96L44 108M98 96L106 108', INK, 7) +
  circle(50, 22, 13, '#F29D38') +
  circle(100, 22, 13, '#F29D38') +
  circle(75, 62, 41, INK) +
  circle(75, 62, 33, '#FFFFFF') +
  line('M75 40V62L90 71', INK, 6, 'stroke-linejoin="round"') +
  circle(75, 62, 4, '#E4572E');

/** A no-entry sign on its nail. */
const closedSign =
  line('M75 14L34 52M75 14L116 52', INK, 4) +
  circle(75, 13, 6, INK) +
  bar(75, 76, 116, 56, '#C62828', { round: 12 }) +
  bar(75, 76, 104, 44, '#D94A45', { round: 8 }) +
  bar(75, 76, 62, 13, '#FFFFFF', { round: 6 });

const food = async (name: FoodName) => group(await drawFood(name, seeded(name)), 200, 200, 1.7);

const PICTURES = [
  ['AppModules/MenuModule/Images/preOrder.png', 150, 120, alarmClock],
  ['AppModules/MenuModule/Images/storeclosed.png', 150, 120, closedSign],
  ['YumviaApp/TakeawayListModule/Image/GroceryImage.png', 400, 400, await food('groceries')],
  ['YumviaApp/TakeawayListModule/Image/presents.png', 400, 400, await food('gift')],
] as const;

const browser = await openBrowser();
for (const [file, width, height, drawing] of PICTURES) {
  const page = await browser.newPage({ viewport: { width, height } });
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block }</style>${picture(width, height, drawing)}`,
  );
  await page.screenshot({ path: join(ROOT, 'src', file), omitBackground: true });
}
await browser.close();
