import { openApp } from '../../e2e/openApp.ts';
import { type Measure, median } from '../tools/figures.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 3;
const TOWNS = 1000;
const TOWN = '[data-testid$="section_item"]';

const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXY'];

/** As the site's own file lists them. */
function manyTowns() {
  const townsOf = (letter: string) =>
    Array.from({ length: TOWNS / LETTERS.length }, (_, at) => btoa(`${letter}ton-on-Sea ${at}`));
  const city_list = Object.fromEntries(LETTERS.map((letter) => [letter, townsOf(letter)]));
  return { response: { city_list } };
}

/** Milliseconds from the list's answer to the first frame that shows towns. */
async function timeToTowns(platformWord: 'android' | 'web') {
  await using app = await openApp({ platformWord, path: '/notifications' });
  const { page } = app;
  const isReady = Promise.withResolvers<void>();
  await page.route(/location\.json/, async (route) => {
    await isReady.promise;
    await route.fulfill({ json: manyTowns() });
  });
  await page.goto(new URL('/locations', page.url()).href);
  await page.getByRole('heading', { level: 1 }).waitFor();
  await page.waitForTimeout(1000);
  await page.evaluate(() => performance.clearResourceTimings());
  await slowDown(page);
  const time = page.evaluate(
    async ([town, least]) => {
      while (document.querySelectorAll(town).length < least)
        await new Promise(requestAnimationFrame);
      await scheduler.postTask(() => {}, { priority: 'user-blocking' });
      const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const answer = requests.find(({ name }) => name.includes('location.json'));
      if (!answer) throw new Error('The towns came without a request');
      return performance.now() - answer.responseEnd;
    },
    [TOWN, 1] as const,
  );
  isReady.resolve();
  const milliseconds = await time;
  await page.waitForFunction(([town, all]) => document.querySelectorAll(town).length === all, [
    TOWN,
    TOWNS,
  ] as const);
  return milliseconds;
}

async function figureOf(platformWord: 'android' | 'web', title: string) {
  const times: number[] = [];
  while (times.length < RUNS) times.push(await timeToTowns(platformWord));
  return {
    name: `${title}: answer of ${TOWNS} towns to their index, processor slowed ${SLOWER} times`,
    value: median(times),
    unit: 'ms',
    limit: 800,
  };
}

const measure: Measure = async () => [
  await figureOf('android', 'Phone'),
  await figureOf('web', 'Wide site'),
];

export default measure;
