import { openApp } from '../../e2e/openApp.ts';
import type { Measure } from '../tools/figures.ts';
import { timeToShow } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const OPENINGS = 5;
const ANSWER_MS = 100;
const ROW = '[data-testid*="order_list_item_view"]';
const LINE = '[data-testid="AK_basket_screen_cart_item_id"]';

const measure: Measure = async () => {
  await using app = await openApp({
    signedIn: 'regular@yumvia.test',
    path: '/orderHistory',
    faults: [{ delayMs: ANSWER_MS }],
  });
  const { page } = app;
  await page.locator(ROW).first().waitFor();
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  let next = 0;
  async function timeToOpen() {
    const row = page.locator(ROW).nth(next++);
    const time = await timeToShow(page, () => row.click(), LINE);
    await page.waitForLoadState('networkidle');
    await page.goBack();
    await page.locator(LINE).first().waitFor({ state: 'detached' });
    await page.waitForLoadState('networkidle');
    return time;
  }
  return [
    {
      name: `A press on one of 500 orders to its receipt, processor slowed ${SLOWER} times`,
      value: await medianOf(OPENINGS, timeToOpen),
      unit: 'ms',
      limit: 400,
    },
  ];
};

export default measure;
