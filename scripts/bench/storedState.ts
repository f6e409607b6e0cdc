import type { Page } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { storeOf } from '../../e2e/storeOf.ts';
import type { Measure } from '../tools/figures.ts';
import { timeToOpen } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 7;
const STORED_BYTES = 2_000_000;
const DISPATCHES = 500;

/** Lays records of this size into a slice that the app has stored. */
const fillStorage = (page: Page) =>
  page.evaluate(async (bytes) => {
    const answer = <Value>(request: IDBRequest<Value>) =>
      new Promise<Value>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const database = await answer(indexedDB.open('app'));
    const texts = database.transaction('texts', 'readwrite').objectStore('texts');
    const slice = JSON.parse((await answer(texts.get('root:homeState'))) ?? '{}');
    const dish = { id: 1, name: 'Margherita', price: '8.50', options: ['small', 'large'] };
    const count = Math.ceil(bytes / JSON.stringify(dish).length);
    await answer(
      texts.put(
        JSON.stringify({ ...slice, ourRecommendationsResponse: Array(count).fill(dish) }),
        'root:homeState',
      ),
    );
    database.close();
  }, STORED_BYTES);

/** Milliseconds for one action that changes nothing: every reducer and every selector on the screen runs. */
const costOfDispatch = async (page: Page) =>
  (await storeOf(page)).evaluate((store, times) => {
    const start = performance.now();
    for (let time = 0; time < times; time++) store.dispatch({ type: 'nothing_happened' } as never);
    return (performance.now() - start) / times;
  }, DISPATCHES);

const measure: Measure = async () => {
  await using app = await openApp();
  const { page } = app;
  await page.getByRole('heading').first().waitFor();
  // The app stores what changed once a second.
  await page.waitForTimeout(2500);
  await slowDown(page);
  const empty = await medianOf(RUNS, () => timeToOpen(page, '/'));
  await page.waitForTimeout(2500);
  await fillStorage(page);
  const full = await medianOf(RUNS, () => timeToOpen(page, '/'));
  const slowed = `processor slowed ${SLOWER} times`;
  return [
    {
      name: `Start with 2 MB stored, on top of an empty one, ${slowed}`,
      value: Math.max(0, full - empty),
      unit: 'ms',
      limit: 150,
    },
    {
      name: `One dispatch with that state, ${slowed}`,
      value: await costOfDispatch(page),
      unit: 'ms',
      limit: 1,
    },
  ];
};

export default measure;
