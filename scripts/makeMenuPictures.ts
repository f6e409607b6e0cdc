// Draws the pictures of a menu's head (closed and pre-order signs, what stands for a shop), of savings, of tips, of no offers and of the cuisine picker.
import { join } from 'node:path';
import { drawFood, type FoodName } from '../service/pictures/foods.ts';
import { bar, circle, group, line, picture, seeded, shape } from '../service/pictures/shapes.ts';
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

const food = async (name: FoodName, x = 200, y = 200, scale = 1.7) =>
  group(await drawFood(name, seeded(name)), x, y, scale);

/** Somebody at work, and the coins for him. */
const tipped = async (name: FoodName, backdrop: string) =>
  circle(240, 232, 205, backdrop) +
  (await food(name, 240, 240, 1.8)) +
  (await food('coin', 372, 96, 0.55)) +
  (await food('coin', 92, 130, 0.4));

/** Everybody brings a wish to the same table. */
const groupOrder =
  circle(175, 122, 112, '#FDE7E9') +
  (await food('pizzaSlice', 175, 92, 0.72)) +
  (await food('fries', 92, 146, 0.58)) +
  (await food('noodleBox', 258, 146, 0.58)) +
  (await food('bubbleTea', 175, 186, 0.44));

/** Full of what was saved. */
const fullWallet =
  (await food('coin', 150, 62, 0.42)) +
  (await food('coin', 285, 44, 0.5)) +
  (await food('coin', 415, 66, 0.42)) +
  bar(285, 92, 236, 90, '#5BAE75', { round: 10 }) +
  bar(285, 98, 204, 74, '#7CC492', { round: 8 }) +
  bar(285, 162, 320, 134, '#7A4A2B', { round: 24 }) +
  bar(285, 168, 292, 106, '#8F5A36', { round: 16 }) +
  bar(408, 162, 92, 48, '#6A3E22', { round: 24 }) +
  circle(388, 162, 11, '#FEBE1B');

/** A price tag with nothing to take off. */
const bareTag =
  circle(250, 250, 220, '#8FA3B033') +
  group(
    shape(
      'M-96 -70L0 -150L96 -70V150H-96Z',
      '#E4572E',
      'stroke="#E4572E" stroke-width="36" stroke-linejoin="round"',
    ) +
      circle(0, -98, 17, '#FFF6E6') +
      circle(-42, -2, 25, '#FFF6E6') +
      circle(-42, -2, 10, '#E4572E') +
      circle(42, 82, 25, '#FFF6E6') +
      circle(42, 82, 10, '#E4572E') +
      line('M52 -18L-52 98', '#FFF6E6', 15),
    262,
    262,
    0.95,
    14,
  ) +
  line('M285 171C262 74 172 44 128 112', '#8FA3B0', 8);

/** Under each dish of the cuisine picker, on black. */
const plate =
  circle(130, 130, 122, '#3B2A22') +
  circle(130, 130, 108, '#52392C') +
  circle(130, 130, 84, '#634637') +
  line('M44 88A96 96 0 0 1 96 42', '#8A6550', 6) +
  line('M216 172A96 96 0 0 1 164 218', '#8A6550', 6);

const PICTURES = [
  ['K3VBaseModule/UI/CustomUI/TotalSavings/wallet.png', 570, 240, fullWallet],
  ['AppModules/MenuModule/Images/preOrder.png', 150, 120, alarmClock],
  ['AppModules/MenuModule/Images/storeclosed.png', 150, 120, closedSign],
  ['AppModules/BasketModule/Images/yay.png', 180, 120, await food('partyPopper', 90, 58, 0.66)],
  ['AppModules/BasketModule/Images/driver_tip.png', 480, 474, await tipped('courier', '#FDE7E9')],
  [
    'AppModules/BasketModule/Images/ca_driver_tip.png',
    480,
    474,
    await tipped('scooter', '#8FA3B033'),
  ],
  [
    'AppModules/BasketModule/Images/restaurant_tip.png',
    480,
    474,
    await tipped('cook', '#8FA3B033'),
  ],
  ['AppModules/BasketModule/Images/group_order.png', 350, 244, groupOrder],
  ['YumviaApp/TakeawayListModule/Image/GroceryImage.png', 400, 400, await food('groceries')],
  ['YumviaApp/TakeawayListModule/Image/presents.png', 400, 400, await food('gift')],
  ['AppModules/HomeModule/Utils/Images/NoOffer.png', 500, 500, bareTag],
  ['AppModules/CuisineModule/Images/cuisine_bg.png', 260, 260, plate],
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
