import { openApp } from '../../e2e/openApp.ts';
import { watchRows } from '../tools/drawnRows.ts';
import { type Figure, type Measure, median } from '../tools/figures.ts';
import { timeToShow } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 3;
const ANSWER_MS = 100;
const YORK = '/location/city/YO19TA';
const BIG_MENU = '/york/carriage-works-food-hall/ordernow';
const CATEGORY = '[data-testid="AK_menu_screen_category"]';
const DISH = '[data-testid^="AK_item_title_wrapper_"]';
const FOUND_DISH = '[data-testid^="AK_menu_screen_title_wrapper_"]';

type PlatformWord = 'android' | 'web';

/** A press on a takeaway that this device has never opened. */
async function openMenu(platformWord: PlatformWord) {
  await using app = await openApp({
    platformWord,
    path: YORK,
    faults: [{ delayMs: ANSWER_MS }],
  });
  const { page } = app;
  const isPhone = platformWord === 'android';
  const cards = page.locator('[data-testid$="takeaway_detailed_press"]');
  await cards.first().waitFor();
  if (isPhone) await page.getByRole('button', { name: 'Search', exact: true }).click();
  await page.getByPlaceholder('Search for a takeaway').fill('Carriage');
  await cards.filter({ hasText: 'Carriage Works Food Hall' }).waitFor();
  // Who chooses looks at the list for a moment, and the code of the menu comes meanwhile.
  await page.waitForTimeout(1500);
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  return await timeToShow(page, () => cards.first().click(), isPhone ? CATEGORY : DISH);
}

async function timeToFind() {
  await using app = await openApp({ path: BIG_MENU });
  const { page } = app;
  await page.locator(CATEGORY).first().waitFor();
  await page.getByRole('button', { name: 'Search' }).click();
  const field = page.getByRole('textbox');
  await field.focus();
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  const times: number[] = [];
  for (const letter of ['s', 'm', 'c', 'p', 't']) {
    times.push(await timeToShow(page, () => page.keyboard.press(letter), FOUND_DISH));
    await field.fill('');
    await page.locator(FOUND_DISH).first().waitFor({ state: 'detached' });
  }
  return median(times);
}

async function rowsDrawnByAdding() {
  await using app = await openApp({ platformWord: 'web', path: BIG_MENU });
  const { page } = app;
  await page.locator(DISH).nth(1).click();
  const add = page.getByRole('button', { name: /^add/i }).last();
  await add.waitFor();
  await page.waitForLoadState('networkidle');
  const countDrawn = await watchRows(page, DISH);
  await add.click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.waitForLoadState('networkidle');
  return await countDrawn();
}

const measure: Measure = async () => {
  const slowed = `processor slowed ${SLOWER} times`;
  const opening = async (name: string, word: PlatformWord, limit: number): Promise<Figure> => ({
    name: `${name}: press on a takeaway to its 1,500 items, ${slowed}, each answer ${ANSWER_MS} ms`,
    value: await medianOf(RUNS, () => openMenu(word)),
    unit: 'ms',
    limit,
  });
  return [
    await opening('Phone', 'android', 1000),
    await opening('Wide site', 'web', 1500),
    {
      name: `A key to what it finds among them, ${slowed}`,
      value: await timeToFind(),
      unit: 'ms',
      limit: 150,
    },
    {
      name: 'Rows of dishes that an add draws again',
      value: await rowsDrawnByAdding(),
      unit: '',
      limit: 1,
    },
  ];
};

export default measure;
