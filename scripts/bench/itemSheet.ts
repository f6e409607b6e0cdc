/*
 * Measures the sheet of a dish with many add-ons: the time until it opens, the time from a tap on
 * an add-on to the new price, and the rows that the first tap draws again. Both times come from
 * timePress, which watches the text of the button that adds the dish. The last opening leaves the
 * sheet in place for the taps. The requests for adding a plain dish are counted at the end, in a
 * second app that isn't slowed.
 */
import type { Locator, Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { watchRows } from '../tools/drawnRows.ts';
import { type Measure, median } from '../tools/figures.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

const DISH = 'Party Box';
const TAPS = ['Ham', 'Bacon', 'Tuna', 'Olives', 'Ham', 'Bacon', 'Tuna'];
const ADD_ON = '[role=dialog] :is([role=checkbox], [role=radio])';
/** A finger rests that long. Without it, what the browser's driver does before a click would count too. */
const TOUCH_MS = 80;
const ADD_BUTTON = '[data-class=add_to_basket_button]';

/** Milliseconds from the press to the frame in which the button that adds the dish says something new. */
async function timePress(page: Page, target: Locator) {
  // Where no such button exists yet, the text before is undefined, so its first appearance counts
  // as something new.
  const watched = await page.evaluateHandle((selector) => {
    const textNow = () => document.querySelector(selector)?.textContent;
    const before = textNow();
    const took = new Promise<number>((resolve) => {
      // Caught on its way down, the click gets here before the app's own handlers, so the first
      // look still finds the old text. Each later look comes with a frame, and the time is taken
      // in a task after it.
      function watch({ timeStamp }: Event) {
        const look = () => {
          if (textNow() === before) requestAnimationFrame(look);
          else
            scheduler.postTask(() => resolve(performance.now() - timeStamp), {
              priority: 'user-blocking',
            });
        };
        look();
      }
      addEventListener('click', watch, { capture: true, once: true });
    });
    // The promise travels inside an object, because a bare one would be awaited here, before the
    // click that it needs.
    return { took };
  }, ADD_BUTTON);
  // The time starts with the click event, which comes when the finger lifts, so the touch isn't
  // part of it.
  await target.click({ delay: TOUCH_MS });
  return watched.evaluate(({ took }) => took);
}

/** What the cart is asked when one more plain dish is added. */
async function requestsForAnAdd() {
  await using app = await openApp({ path: '/york/ouse-bridge-pizza-grill/ordernow' });
  const { page, service } = app;
  async function add(name: string) {
    service.local.forgetRequests();
    await page.getByText(name, { exact: true }).first().click();
    await page.getByRole('button', { name: /^add/i }).last().click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    // Requests that come after the sheet has closed are counted too.
    await page.waitForTimeout(2000);
    return service.local.requests('/consumer/cart').length;
  }
  await page.getByText('Sides').first().click();
  await add('Fries');
  // The count for the Fries is dropped: the figure is for a dish added to a basket that already
  // has one.
  return await add('Chilli Oil');
}

const measure: Measure = async () => {
  await using app = await openApp({ path: '/york/night-owl-pizza/ordernow' });
  const { page } = app;
  await page.getByText('Pizzas').first().click();
  await page.getByText('For a crowd').first().click();
  const row = page.getByText(DISH).first();
  const openings: number[] = [];
  // The first sheet brings its code.
  for (let opening = 0; opening < 6; opening++) {
    if (opening === 1) await slowDown(page);
    openings.push(await timePress(page, row));
    // The sixth sheet stays open for the taps. The first, opened at full speed, is left out of the
    // median.
    if (opening === 5) break;
    await page.getByLabel('Close').last().click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }

  const sheet = page.getByRole('dialog');
  await sheet.getByText('Pizza 1: toppings').scrollIntoViewIfNeeded();
  // The last rows are drawn while nobody waits for them.
  await sheet.getByText('Pizza 6: toppings').waitFor();
  await page.waitForTimeout(500);
  const taps: { time: number; drawn: number }[] = [];
  for (const name of TAPS) {
    // A new watch for each tap keeps the rows drawn by one from counting for the next.
    const countDrawn = await watchRows(page, ADD_ON);
    const time = await timePress(page, sheet.getByText(name, { exact: true }).first());
    taps.push({ time, drawn: await countDrawn() });
  }
  return [
    {
      name: `A press on a dish with 150 add-ons to its sheet, processor slowed ${SLOWER} times`,
      value: median(openings.slice(1)),
      unit: 'ms',
      limit: 300,
    },
    {
      name: `A tap on one of them to the new price, processor slowed ${SLOWER} times`,
      value: median(taps.map(({ time }) => time)),
      unit: 'ms',
      limit: 100,
    },
    {
      name: 'Rows of add-ons that the first tap draws again',
      value: taps[0]?.drawn ?? Number.NaN,
      unit: '',
      limit: 1,
    },
    {
      name: 'Requests to the cart for one more plain dish',
      value: await requestsForAnAdd(),
      unit: '',
      limit: 1,
    },
  ];
};

export default measure;
