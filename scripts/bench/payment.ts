import type { Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import type { Measure } from '../tools/figures.ts';
import { readPage } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';
import { MENU, openBasket } from './checkout.ts';

const RUNS = 3;
const LOG_MS = 5000;
const CONFIRMATION = /\/confirm\b/;

/** Fills a basket and chooses to pay it in cash; gives the pay button. */
export async function chooseCash(page: Page) {
  await (await openBasket(page)).click();
  await page.getByRole('button', { name: /^Payment options/ }).click();
  await page.getByRole('radio', { name: /^Cash/ }).click();
  const button = page.getByRole('button', { name: /^pay £/i });
  await button.waitFor();
  await readPage(page);
  return button;
}

/** Runs in the page: from the end of the payment's answer to the route of the order. */
const timeToOrder = () =>
  new Promise<number>((resolve) => {
    // The browser notes only so many.
    performance.clearResourceTimings();
    const look = () => {
      if (!location.pathname.includes('order-tracking')) return void requestAnimationFrame(look);
      const answers = performance
        .getEntriesByType('resource')
        .filter(({ name }) => name.includes('/confirm')) as PerformanceResourceTiming[];
      resolve(performance.now() - (answers.at(-1)?.responseEnd ?? Number.NaN));
    };
    look();
  });

const measure: Measure = async () => {
  const requests: number[] = [];
  async function pay() {
    await using app = await openApp({ ...MENU, faults: [{ path: 'logs', delayMs: LOG_MS }] });
    const { page } = app;
    let sent = 0;
    page.on('request', (request) => {
      if (CONFIRMATION.test(request.url())) sent++;
    });
    const button = await chooseCash(page);
    await slowDown(page);
    const time = page.evaluate(timeToOrder);
    await button.dblclick();
    const elapsed = await time;
    requests.push(sent);
    return elapsed;
  }
  return [
    {
      name: `The answer to a payment to its order's page, while logs take ${LOG_MS} ms, processor slowed ${SLOWER} times`,
      value: await medianOf(RUNS, pay),
      unit: 'ms',
      limit: 300,
    },
    {
      name: 'Payment requests of two presses on pay',
      value: Math.max(...requests),
      unit: '',
      limit: 1,
    },
  ];
};

export default measure;
