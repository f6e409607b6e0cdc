import { openApp } from '../../e2e/openApp.ts';
import { DEMO_EMAIL } from '../../service/data/people.ts';
import type { Measure } from '../tools/figures.ts';
import { timeToNext } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 5;

/** From a filled basket, whose page was just opened. */
async function press() {
  await using app = await openApp({
    path: '/york/ouse-bridge-pizza-grill/ordernow',
    signedIn: DEMO_EMAIL,
  });
  const { page } = app;
  // A basket to be delivered first asks for an address.
  await page.getByRole('radio', { name: /^Collection/ }).click();
  await page.getByText('Sides').first().click();
  await page.getByText('Fries', { exact: true }).first().click();
  await page.getByRole('button', { name: /^add\s*3.00/i }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page
    .getByRole('button', { name: /basket/i })
    .last()
    .click();
  const checkout = page.getByRole('button', { name: /^checkout/i });
  await checkout.waitFor();
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  return await timeToNext(checkout, 'Payment');
}

const measure: Measure = async () => [
  {
    name: `A press on the checkout button to its page, processor slowed ${SLOWER} times`,
    value: await medianOf(RUNS, press),
    unit: 'ms',
    limit: 200,
  },
];

export default measure;
