/*
 * Measures the home of a takeaway's own app in two layouts: the time from a press on its tab to
 * its title, and the parts drawn again by polls that bring nothing new. The presses run in five
 * new apps with the processor slowed. The polls run in another app at full speed, whose clock is
 * moved on by the code.
 */
import { openApp } from '../../e2e/openApp.ts';
import { DEMO_EMAIL } from '../../service/data/people.ts';
import { watchRows } from '../tools/drawnRows.ts';
import type { Measure } from '../tools/figures.ts';
import { readPage, timeToNext } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 5;

/**
 * The title is the text by which a press knows that the home is there, so it has to fit the
 * settings beside it.
 */
const LAYOUTS = {
  plain: { title: 'Tavola', settings: {} },
  advanced: {
    title: 'Hello, foodie!',
    settings: {
      'switches.show_advance_home_screen': true,
      'switches.show_home_screen_gallery': true,
    },
  },
};
type Layout = keyof typeof LAYOUTS;

/** The tab with which a takeaway's own app begins, after a look elsewhere. */
async function press(layout: Layout) {
  const { title, settings } = LAYOUTS[layout];
  await using app = await openApp({ flavour: 'customer', signedIn: DEMO_EMAIL, settings });
  const { page } = app;
  const tab = (name: string) => page.getByRole('tab', { name });
  await tab('More').waitFor();
  await page.waitForLoadState('networkidle');
  await tab('More').click();
  // The requests of both tabs are over before the slowing, so they don't fall into the timed
  // press.
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  return await timeToNext(tab('Home'), title);
}

/** What the home shows, by what holds its texts and buttons. */
const PART = 'div:has(> [data-testid^="AK_home_screen"])';
const POLL_MS = 30_000;

/** How many parts are drawn again while orders and takeaway are asked for and nothing is new. */
async function drawnByPolls(layout: Layout) {
  const { settings } = LAYOUTS[layout];
  await using app = await openApp({
    flavour: 'customer',
    signedIn: DEMO_EMAIL,
    settings,
    time: '2026-06-05T18:00:00',
  });
  const { page, service } = app;
  // The earlier order has to be on the screen before the watch starts, or its first drawing would
  // count as a repeat.
  await page.getByText(/^previous order/i).waitFor();
  await readPage(page);
  const countDrawn = await watchRows(page, PART);
  service.local.forgetRequests();
  // Four steps of 30 seconds take the page through two minutes without waiting for them. After
  // each one its requests may finish before the clock moves again.
  for (let tick = 0; tick < 4; tick++) {
    await page.clock.runFor(POLL_MS);
    await page.waitForLoadState('networkidle');
  }
  await readPage(page);
  // If nothing had been asked for, the count would be 0 and look perfect.
  if (service.local.requests('/consumer/orders').length === 0) throw new Error('No poll has run');
  return await countDrawn();
}

const measure: Measure = async () => {
  const figures = async (layout: Layout) => [
    {
      name: `Press on a takeaway’s home tab to its first frame, ${layout} layout, processor slowed ${SLOWER} times`,
      value: await medianOf(RUNS, () => press(layout)),
      unit: 'ms' as const,
      limit: 200,
    },
    {
      name: `Parts of that home which polls without news draw again, ${layout} layout`,
      value: await drawnByPolls(layout),
      unit: '' as const,
      limit: 0,
    },
  ];
  return [...(await figures('plain')), ...(await figures('advanced'))];
};

export default measure;
