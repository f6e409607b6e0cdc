import type { Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { type Figure, type Measure, median } from '../tools/figures.ts';
import { timeKeys } from '../tools/frames.ts';
import { timeToNewList } from '../tools/listTimes.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 3;
const BIG_CITY = '/location/city/MX11AA';
const SEARCH = /takeaway\/list/;
const CARD = '[data-testid$="takeaway_detailed_press"]';

/** Milliseconds from the search's answer to the first frame with a card. */
async function timeToCards(page: Page) {
  // The answer waits for the skeleton, so that the app's start is no part of the figure.
  const skeleton = Promise.withResolvers<void>();
  await page.route(SEARCH, (route) => skeleton.promise.then(() => route.continue()));
  await page.goto(new URL(BIG_CITY, page.url()).href);
  await page.locator('#franchise_home_page_3').waitFor();
  await page.waitForTimeout(1000);
  await page.evaluate(() => performance.clearResourceTimings());
  await slowDown(page);
  const time = page.evaluate(
    async ([card, search]) => {
      while (!document.querySelector(card)?.checkVisibility({ opacityProperty: true }))
        await new Promise(requestAnimationFrame);
      await scheduler.postTask(() => {}, { priority: 'user-blocking' });
      const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const answer = requests.find(({ name }) => name.match(search));
      if (!answer) throw new Error('The cards came without a search');
      return performance.now() - answer.responseEnd;
    },
    [CARD, SEARCH.source] as const,
  );
  skeleton.resolve();
  return time;
}

async function mostCardsWhileScrolling(page: Page) {
  const counts = [await page.locator(CARD).count()];
  await page.mouse.move(page.viewportSize()?.width === 390 ? 200 : 800, 500);
  for (const distance of [600, 5000, 40_000, -20_000, -100_000]) {
    await page.mouse.wheel(0, distance);
    await page.waitForTimeout(600);
    counts.push(await page.locator(CARD).count());
  }
  return Math.max(...counts);
}

async function run(platformWord: 'android' | 'web') {
  await using app = await openApp({ platformWord, path: '/notifications' });
  const { page } = app;
  const isPhone = platformWord === 'android';
  const first = await timeToCards(page);
  const cards = await mostCardsWhileScrolling(page);
  app.service.local.forgetRequests();

  const orderType = await timeToNewList(page, () => page.getByText('Collection').first().click());
  const chip = page.getByRole('checkbox', { name: isPhone ? undefined : '4 stars and up' }).first();
  const filter = await timeToNewList(page, () => chip.click());
  if (isPhone) await page.getByRole('button', { name: 'Search', exact: true }).click();
  const field = page.getByPlaceholder('Search for a takeaway');
  await field.focus();
  let letters: readonly number[] = [];
  const search = await timeToNewList(page, async () => {
    letters = await timeKeys(field, 'k');
  });
  const searches = app.service.local.requests('takeaway/list').length;
  return { first, orderType, filter, letter: median(letters), search, cards, searches };
}

/** How many other cards are drawn again when the pointer enters one beside the map. */
async function cardsRedrawnByPointing() {
  const settings = { 'switches.enable_locate_us_page': true };
  const path = '/locate-us';
  await using app = await openApp({ flavour: 'franchise', platformWord: 'web', path, settings });
  const cards = app.page.locator(CARD);
  await cards.nth(1).waitFor();
  await app.page.waitForLoadState('networkidle');
  // React hands an element new props whenever it draws it.
  const watch = await app.page.evaluateHandle((card) => {
    const propsOf = (element: Element) =>
      Object.entries(element).find(([key]) => key.startsWith('__reactProps$'))?.[1];
    const partsOf = (frame: Element) => [frame, ...frame.querySelectorAll('*')].map(propsOf);
    const others = [...document.querySelectorAll(card)].slice(1);
    const before = others.map(partsOf);
    if (!before[0]?.[0]) throw new Error('React keeps its props elsewhere');
    return () =>
      others.filter((one, at) => partsOf(one).some((props, part) => props !== before[at]?.[part]));
  }, CARD);
  await cards.first().hover();
  await app.page.waitForTimeout(500);
  return await watch.evaluate((redrawn) => redrawn().length);
}

async function figuresOf(platformWord: 'android' | 'web', title: string): Promise<Figure[]> {
  const runs: Awaited<ReturnType<typeof run>>[] = [];
  while (runs.length < RUNS) runs.push(await run(platformWord));
  const all = (key: keyof (typeof runs)[number]) => runs.map((one) => one[key]);
  const time = (name: string, values: number[], limit: number) => ({
    name: `${title}: ${name}, processor slowed ${SLOWER} times`,
    value: median(values),
    unit: 'ms',
    limit,
  });
  return [
    time('answer of 2,000 takeaways to first cards', all('first'), 800),
    time('filter press to the new list', all('filter'), 200),
    time('order-type press to the new list', all('orderType'), 200),
    time('typed letter to its field', all('letter'), 50),
    time('typed letter to the new list', all('search'), 200),
    {
      name: `${title}: searches for these`,
      value: Math.max(...all('searches')),
      unit: '',
      limit: 0,
    },
    { name: `${title}: most cards mounted`, value: Math.max(...all('cards')), unit: '', limit: 60 },
  ];
}

const measure: Measure = async () => [
  ...(await figuresOf('android', 'Phone')),
  ...(await figuresOf('web', 'Wide site')),
  {
    name: 'Other cards drawn again by pointing at one',
    value: await cardsRedrawnByPointing(),
    unit: '',
    limit: 0,
  },
];

export default measure;
