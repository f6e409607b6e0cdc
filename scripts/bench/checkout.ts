/*
 * Measures the way from the basket to the checkout: a press on the checkout button until the
 * payment page, and a key typed in one of the checkout's questions. Both begin with openBasket,
 * which runs at full speed because the slowing comes after it. The press needs a new app for each
 * of its five runs, while a single app serves for all the keys.
 */
import type { Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { DEMO_EMAIL } from '../../service/data/people.ts';
import { type Measure, median } from '../tools/figures.ts';
import { readPage, shown, timeKeys, timeToNext } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 5;
const TAKEAWAY = 'ouse-bridge-pizza-grill';
export const MENU = { path: `/york/${TAKEAWAY}/ordernow`, signedIn: DEMO_EMAIL };
const QUESTIONS = { [`takeaways.${TAKEAWAY}.CUSTOM_CHECKOUT`]: 'ENABLED' };

/** Fills a basket, opens its page, and gives its checkout button. */
export async function openBasket(page: Page) {
  // A basket to be delivered first asks for an address.
  await page.getByRole('radio', { name: /^Collection/ }).click();
  await shown(page.getByText('Sides')).click();
  await shown(page.getByText('Fries', { exact: true })).click();
  await page.getByRole('button', { name: /^add\s*3.00/i }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page
    .getByRole('button', { name: /basket/i })
    .last()
    .click();
  // The button is handed over unpressed: one caller times the press, and the other only needs it
  // to reach the questions.
  const checkout = page.getByRole('button', { name: /^checkout/i });
  await checkout.waitFor();
  await readPage(page);
  return checkout;
}

async function press() {
  await using app = await openApp(MENU);
  const checkout = await openBasket(app.page);
  await slowDown(app.page);
  return await timeToNext(checkout, 'Payment');
}

async function answer() {
  // The settings are added for this app alone, so the timed press goes to a checkout without them.
  await using app = await openApp({ ...MENU, settings: QUESTIONS });
  const { page } = app;
  await (await openBasket(page)).click();
  const field = page.getByLabel('Name on the table card');
  await field.click();
  // The click into the field is dealt with before the slowing, so that only keys are timed.
  await readPage(page);
  await slowDown(page);
  return median(await timeKeys(field, 'Robin and all the others'));
}

const measure: Measure = async () => [
  {
    name: `A press on the checkout button to its page, processor slowed ${SLOWER} times`,
    value: await medianOf(RUNS, press),
    unit: 'ms',
    limit: 200,
  },
  {
    name: `A key in a question of the checkout to its frame, processor slowed ${SLOWER} times`,
    value: await answer(),
    unit: 'ms',
    limit: 50,
  },
];

export default measure;
