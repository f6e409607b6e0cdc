import { openApp } from '../../e2e/openApp.ts';
import type { Measure } from '../tools/figures.ts';
import { readPage, shown } from '../tools/frames.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

const BIG_MENU = '/york/carriage-works-food-hall/ordernow';
const DISH = '[data-testid^="AK_item_title_wrapper_"]';
const ROUNDS = 3;

/** Runs in the page before the app: adds up the time of the work that changes the head. */
function watchHead() {
  let spent = 0;
  const observer = new MutationObserver(() => {});
  const hasChanged = () => observer.takeRecords().length > 0;
  addEventListener('DOMContentLoaded', () =>
    observer.observe(document.head, { childList: true, subtree: true, characterData: true }),
  );

  const { queueMicrotask: queue, requestIdleCallback: whenIdle } = window;
  window.queueMicrotask = (work) =>
    queue(() => {
      observer.takeRecords();
      const start = performance.now();
      work();
      if (hasChanged()) spent += performance.now() - start;
    });
  // What waits for the idle moment goes on in it, until the next task.
  window.requestIdleCallback = (work, options) =>
    whenIdle((deadline) => {
      const { port1, port2 } = new MessageChannel();
      const start = performance.now();
      let end = start;
      const watch = new MutationObserver(() => {
        end = performance.now();
      });
      watch.observe(document.head, { childList: true, subtree: true, characterData: true });
      port1.onmessage = () => {
        watch.disconnect();
        port1.close();
        spent += end - start;
      };
      port2.postMessage(null);
      work(deadline);
    }, options);
  Object.assign(window, {
    takeHeadTime() {
      const time = spent;
      spent = 0;
      return time;
    },
  });
}

declare function takeHeadTime(): number;

/** From a menu of 1,500 items to the takeaway's reviews, and back. */
const measure: Measure = async () => {
  await using app = await openApp({ platformWord: 'web' });
  const { page } = app;
  await page.addInitScript(watchHead);
  await page.goto(new URL(BIG_MENU, page.url()).href);
  await page.locator(DISH).first().waitFor();
  await page.waitForFunction(() => document.getElementById('top_products_schema'));
  await slowDown(page);
  await readPage(page);
  const timeOf = async (change: () => Promise<unknown>) => {
    await page.evaluate(() => takeHeadTime());
    await change();
    await readPage(page);
    await readPage(page);
    return page.evaluate(() => takeHeadTime());
  };
  const leaving: number[] = [];
  const returning: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    leaving.push(await timeOf(() => shown(page.getByRole('link', { name: /reviews/i })).click()));
    returning.push(await timeOf(() => page.goBack()));
  }
  return [
    {
      name: `A change of page on a menu of 1,500 items: work on the page’s head, processor slowed ${SLOWER} times`,
      // Whatever else the machine does only adds to it.
      value: Math.max(Math.min(...leaving), Math.min(...returning)),
      unit: 'ms',
      limit: 50,
    },
  ];
};

export default measure;
