import type { Locator } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { DEMO_EMAIL } from '../../service/data/people.ts';
import type { Measure } from '../tools/figures.ts';
import { readPage, scrollTo, shown, timeToAnswer } from '../tools/frames.ts';
import { sizeOf, watchScripts } from '../tools/scripts.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

const ANSWER_MS = 100;
const CARD = '[data-testid$="takeaway_detailed_press"]';

/** From a postcode to the receipt of the order, and to its dishes in a new basket. */
async function walk(webApp: string) {
  // An address of the app's host that doesn't load the app yet.
  await using app = await openApp({
    platformWord: 'ios',
    path: '/local/faults',
    signedIn: DEMO_EMAIL,
    faults: [{ delayMs: ANSWER_MS }],
  });
  const { page } = app;
  const scripts = watchScripts(page);
  const answers: { readonly name: string; readonly time: number }[] = [];
  const text = (words: string | RegExp) => shown(page.getByText(words));
  const button = (name: string | RegExp) => shown(page.getByRole('button', { name }));
  async function press(name: string, control: Locator) {
    await control.waitFor();
    await readPage(page);
    answers.push({ name, time: await timeToAnswer(control) });
  }

  await page.goto(new URL('/', page.url()).href);
  await button(/postcode/i).waitFor();
  await slowDown(page);
  await press('postcode', button(/postcode/i));
  await shown(page.getByPlaceholder(/postcode/i)).fill('YO1 9TA');
  await press('place', text('2 Fossgate'));
  const takeaway = page.locator(CARD).filter({ hasText: 'Ouse Bridge' });
  await scrollTo(takeaway);
  await press('takeaway', takeaway);
  await press('dish', text('Margherita'));
  await press('size', text('12 inch'));
  await press('base', text('Classic'));
  await press('add-on', text('Pepperoni'));
  await press('add', button(/^add/i));
  await press('basket', button(/1 item/i));
  await press('address', text('Town Flat'));
  await press('checkout', button(/checkout/i));
  await press('payment options', button(/^Payment options/));
  await press('cash', shown(page.getByRole('radio', { name: /^Cash/ })));
  await press('pay', button(/^pay £/i));
  await press('receipt', button(/view order/i));

  const bytes = [...scripts].map((script) => sizeOf(webApp, script));
  return { answers, size: bytes.reduce((sum, size) => sum + size, 0) };
}

const measure: Measure = async (webApp) => {
  const { answers, size } = await walk(webApp);
  const slowest = answers.toSorted((one, other) => other.time - one.time).slice(0, 3);
  return [
    ...slowest.map(({ name, time }) => ({
      name: `A press on the road to its first answer: ${name}, processor slowed ${SLOWER} times`,
      value: time,
      unit: 'ms',
      limit: 100,
    })),
    // A guard against growth: an order needs all this code.
    { name: 'Scripts of the whole road', value: size, unit: 'KB', limit: 1350 },
  ];
};

export default measure;
