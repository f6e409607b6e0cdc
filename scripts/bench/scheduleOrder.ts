import type { Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { type Measure, median } from '../tools/figures.ts';
import { timeToShow } from '../tools/frames.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

/** Never closed, with a time every five minutes for 90 days. */
const MENU = '/york/carriage-works-food-hall/ordernow';
const TIMES = '[role=radiogroup][aria-label=Time]';
/** The 15th of the month. */
const MIDDLE = '[aria-pressed][aria-label*=" 15 "]';
const OPENINGS = 5;
const DAYS = [/^Tomorrow/, /^Today/, /^Tomorrow/, /^Today/, /^Tomorrow/];
const MONTHS = 3;

async function timeToOtherDay(page: Page, name: RegExp) {
  await page.locator(TIMES).evaluate((list) => list.setAttribute('data-old', ''));
  const press = () => page.getByRole('radio', { name }).click();
  return timeToShow(page, press, `${TIMES}:not([data-old]) [role=radio]`);
}

async function timeToNextMonth(page: Page) {
  const shown = await page.locator(MIDDLE).getAttribute('aria-label');
  const press = () => page.getByRole('button', { name: 'Next month' }).click();
  return timeToShow(page, press, `${MIDDLE}:not([aria-label="${shown}"])`);
}

/** On a device that has looked at the menu for a moment: the code of the sheet comes meanwhile. */
async function figuresOf(platformWord: 'android' | 'web', title: string) {
  await using app = await openApp({ platformWord, path: MENU });
  const { page, service } = app;
  const schedule = page.getByRole('button', { name: 'Schedule', exact: true });
  await schedule.waitFor();
  await page.waitForTimeout(2000);
  await page.waitForLoadState('networkidle');
  await slowDown(page);

  const openings: number[] = [];
  for (let opening = 0; opening < OPENINGS; opening++) {
    if (opening) {
      await page.getByRole('button', { name: 'Close' }).click();
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      await page.waitForTimeout(1000);
    }
    openings.push(await timeToShow(page, () => schedule.click(), `${TIMES} [role=radio]`));
    await page.waitForTimeout(1000);
  }
  service.local.forgetRequests();

  const days: number[] = [];
  for (const name of DAYS) {
    days.push(await timeToOtherDay(page, name));
    await page.waitForTimeout(1000);
  }
  const requests = service.local.requests('preorder_volume').length;

  await page.getByRole('radio', { name: /^Choose From/ }).click();
  const months: number[] = [];
  for (let month = 0; month < MONTHS; month++) {
    await page.waitForTimeout(1000);
    months.push(await timeToNextMonth(page));
  }

  const slowed = `processor slowed ${SLOWER} times`;
  const time = (name: string, values: readonly number[], limit: number) => ({
    name: `${title}: ${name}, ${slowed}`,
    value: median(values),
    unit: 'ms',
    limit,
  });
  return [
    time('press to the times of an order for later', openings, 200),
    time('another day', days, 100),
    time('another month', months, 100),
    {
      name: `${title}: requests for what is busy on a day shown`,
      value: requests / DAYS.length,
      unit: '',
      limit: 1,
    },
  ];
}

const measure: Measure = async () => [
  ...(await figuresOf('android', 'Phone')),
  ...(await figuresOf('web', 'Wide site')),
];

export default measure;
