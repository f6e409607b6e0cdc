import type { Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { DEMO_EMAIL } from '../../service/data/people.ts';
import { MINUTE, movedBack } from '../../service/orders/life.ts';
import { makeRunningOrders } from '../../service/orders/runningOrders.ts';
import { watchRows } from '../tools/drawnRows.ts';
import { type Measure, median } from '../tools/figures.ts';
import { readPage } from '../tools/frames.ts';
import { holdsMap, watchScripts } from '../tools/scripts.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';
import { MENU } from './checkout.ts';
import { chooseCash } from './payment.ts';

const RUNS = 3;
const ANSWER_MS = 100;
const POLL_MS = 30_000;
const ORDERS = '/consumer/orders';
const PART = '[data-testid]:not([role=timer])';

/** Runs in the page: from the route of an order to the frame that shows the order. */
async function timeToOrder() {
  const frame = () => new Promise(requestAnimationFrame);
  while (!location.pathname.includes('order-tracking')) await frame();
  const start = performance.now();
  while (!document.querySelector('[data-testid$=order_id_text]')?.checkVisibility()) await frame();
  await scheduler.postTask(() => {}, { priority: 'user-blocking' });
  return performance.now() - start;
}

/** Of an order that the app hasn't seen before: it was paid just now. */
async function openNewOrder(webApp: string) {
  await using app = await openApp({ ...MENU, faults: [{ delayMs: ANSWER_MS }] });
  const { page } = app;
  const scripts = watchScripts(page);
  const button = await chooseCash(page);
  await slowDown(page);
  const time = page.evaluate(timeToOrder);
  await button.click();
  const elapsed = await time;
  await readPage(page);
  return { elapsed, maps: [...scripts].filter((script) => holdsMap(webApp, script)).length };
}

async function openRunning(about: string) {
  const app = await openApp({
    signedIn: DEMO_EMAIL,
    path: '/account',
    time: '2026-06-05T18:00:00Z',
  });
  const { page, service } = app;
  makeRunningOrders(service.backEnd);
  const order = service.backEnd.orders.all().find((one) => one.about?.includes(about));
  if (!order) throw new Error(`There is no running order "${about}"`);
  await page.getByRole('heading').first().waitFor();
  const path = `/order-tracking/${order.cart.store.id * 5}/${order.id}`;
  await page.goto(new URL(path, page.url()).href);
  await page.locator('[data-testid$=order_id_text]').first().waitFor();
  await readPage(page);
  return { ...app, order };
}

async function poll(page: Page) {
  const answer = page.waitForResponse((response) => response.url().includes(ORDERS));
  await page.clock.fastForward(POLL_MS);
  await answer;
  await readPage(page);
}

async function partsDrawn() {
  await using app = await openRunning('Being cooked');
  const { page } = app;
  // The first one brings what the order's page had no time for.
  await poll(page);
  const left = page.getByRole('timer').first();
  const before = await left.textContent();
  const countDrawn = await watchRows(page, PART);
  await page.waitForTimeout(3000);
  const byCountdown = await countDrawn();
  if ((await left.textContent()) === before) throw new Error('The countdown stands still');
  await poll(page);
  return { byCountdown, byPoll: await countDrawn() };
}

/** Of a driver who has moved: he is looked for once more. */
async function requestsSent() {
  await using app = await openRunning('driver on the map');
  const { page, service, order } = app;
  const count = () => service.local.requests(ORDERS).length;
  service.backEnd.orders.keep({ ...order, times: movedBack(order.times, MINUTE) });
  service.local.forgetRequests();
  await poll(page);
  const byPoll = count();
  await page.goBack();
  await page.getByRole('timer').first().waitFor({ state: 'detached' });
  await readPage(page);
  service.local.forgetRequests();
  for (let time = 0; time < 4; time++) {
    await page.clock.fastForward(POLL_MS);
    await page.waitForTimeout(500);
  }
  return { byPoll, afterwards: count() };
}

const measure: Measure = async (webApp) => {
  const openings: Awaited<ReturnType<typeof openNewOrder>>[] = [];
  while (openings.length < RUNS) openings.push(await openNewOrder(webApp));
  const drawn = await partsDrawn();
  const requests = await requestsSent();
  const count = (name: string, value: number, limit: number) => ({ name, value, unit: '', limit });
  return [
    {
      name: `The route of a new order to the order, processor slowed ${SLOWER} times, each answer ${ANSWER_MS} ms`,
      value: median(openings.map(({ elapsed }) => elapsed)),
      unit: 'ms',
      limit: 500,
    },
    count('Files of the map that it loads', Math.max(...openings.map(({ maps }) => maps)), 0),
    count('Parts that a poll without news draws again', drawn.byPoll, 0),
    count('Parts that the countdown draws again, beside its text', drawn.byCountdown, 0),
    count('Requests for one poll, of a driver who has moved', requests.byPoll, 4),
    count('Requests after the page has closed', requests.afterwards, 0),
  ];
};

export default measure;
