import type { Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { type Measure, median } from '../tools/figures.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 5;
const LIST = /consumer\/orders\?/;
const ROW = '[data-testid*="order_list_item_view"]';

/** Milliseconds from the answer to the first frame with an order. */
async function timeToRows(page: Page) {
  // The answer waits for the skeleton, so that the app's start is no part of the figure.
  const skeleton = Promise.withResolvers<void>();
  await page.route(LIST, (route) => skeleton.promise.then(() => route.continue()));
  await page.goto(new URL('/orderHistory', page.url()).href);
  await page.getByRole('progressbar').first().waitFor();
  await page.waitForTimeout(1500);
  await page.evaluate(() => performance.clearResourceTimings());
  await slowDown(page);
  const time = page.evaluate(
    async ([row, list]) => {
      while (!document.querySelector(row)?.checkVisibility({ opacityProperty: true }))
        await new Promise(requestAnimationFrame);
      await scheduler.postTask(() => {}, { priority: 'user-blocking' });
      const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const answer = requests.find(({ name }) => name.match(list));
      if (!answer) throw new Error('The orders came without a request');
      return performance.now() - answer.responseEnd;
    },
    [ROW, LIST.source] as const,
  );
  skeleton.resolve();
  return time;
}

async function mostRowsWhileScrolling(page: Page) {
  const counts = [await page.locator(ROW).count()];
  await page.mouse.move(200, 500);
  for (const distance of [600, 5000, 30_000, -10_000, -60_000]) {
    await page.mouse.wheel(0, distance);
    await page.waitForTimeout(600);
    counts.push(await page.locator(ROW).count());
  }
  return Math.max(...counts);
}

async function run(platformWord: 'android' | 'web') {
  await using app = await openApp({
    platformWord,
    signedIn: 'regular@yumvia.test',
    path: '/notifications',
  });
  const time = await timeToRows(app.page);
  return { time, rows: await mostRowsWhileScrolling(app.page) };
}

async function figuresOf(platformWord: 'android' | 'web', title: string) {
  const runs: Awaited<ReturnType<typeof run>>[] = [];
  while (runs.length < RUNS) runs.push(await run(platformWord));
  return [
    {
      name: `${title}: answer of 500 orders to first rows, processor slowed ${SLOWER} times`,
      value: median(runs.map(({ time }) => time)),
      unit: 'ms',
      limit: 300,
    },
    {
      name: `${title}: most orders mounted`,
      value: Math.max(...runs.map(({ rows }) => rows)),
      unit: '',
      limit: 60,
    },
  ];
}

const measure: Measure = async () => [
  ...(await figuresOf('android', 'Phone')),
  ...(await figuresOf('web', 'Wide site')),
];

export default measure;
