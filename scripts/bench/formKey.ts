import type { Locator } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { type Measure, median } from '../tools/figures.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

const TEXT = 'Oak Court by the river';

/** Notes for each key how long its frame took, and how many other inputs and maps were drawn again. */
const watchKeys = (field: Locator) =>
  field.evaluateHandle((typedIn) => {
    const others = [...document.querySelectorAll('input, textarea, .map')].filter(
      (element) => element !== typedIn,
    );
    // React hangs an element's props on it, and new ones whenever it draws it.
    const propsOf = (element: Element): unknown =>
      Object.entries(element).find(([name]) => name.startsWith('__reactProps$'))?.[1];
    if (others.length < 5 || !others.every(propsOf)) throw new Error('The form is not in sight');

    const keys: { time: number; redrawn: number }[] = [];
    typedIn.addEventListener('keydown', ({ timeStamp }) => {
      const before = others.map(propsOf);
      typedIn.addEventListener('input', () => requestAnimationFrame(() => setTimeout(note)), {
        once: true,
      });
      function note() {
        const redrawn = others.filter((element, at) => propsOf(element) !== before[at]).length;
        keys.push({ time: performance.now() - timeStamp, redrawn });
      }
    });
    return keys;
  });

const measure: Measure = async () => {
  await using app = await openApp({ path: '/add-address-form' });
  const { page } = app;
  await page.getByRole('radio', { name: 'Apartment' }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.locator('.map').waitFor();
  await page.waitForLoadState('networkidle');
  const field = page.getByLabel('Apartment name');
  await field.click();
  await slowDown(page);

  const watched = await watchKeys(field);
  await page.keyboard.type(TEXT, { delay: 150 });
  await page.waitForFunction(([keys, count]) => keys.length === count, [
    watched,
    TEXT.length,
  ] as const);
  const keys = await watched.jsonValue();
  return [
    {
      name: `A key in the address form to its frame, processor slowed ${SLOWER} times`,
      value: median(keys.map(({ time }) => time)),
      unit: 'ms',
      limit: 50,
    },
    {
      name: 'Maps and other fields that a key draws again',
      value: Math.max(...keys.map(({ redrawn }) => redrawn)),
      unit: '',
      limit: 0,
    },
  ];
};

export default measure;
