import type { Locator } from 'playwright-core';
import { openApp } from '../../e2e/openApp.ts';
import { type Measure, median } from '../tools/figures.ts';
import { timeKeys } from '../tools/frames.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

/** Tells later how many other inputs and maps were drawn again since. */
const watchOthers = (field: Locator) =>
  field.evaluateHandle((typedIn) => {
    const others = [...document.querySelectorAll('input, textarea, .map')].filter(
      (element) => element !== typedIn,
    );
    // React hangs an element's props on it, and new ones whenever it draws it.
    const propsOf = (element: Element): unknown =>
      Object.entries(element).find(([name]) => name.startsWith('__reactProps$'))?.[1];
    if (others.length < 5 || !others.every(propsOf)) throw new Error('The form is not in sight');
    const before = others.map(propsOf);
    return { redrawn: () => others.filter((one, at) => propsOf(one) !== before[at]).length };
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

  const others = await watchOthers(field);
  const keys = await timeKeys(field, 'Oak Court by the river');
  return [
    {
      name: `A key in the address form to its frame, processor slowed ${SLOWER} times`,
      value: median(keys),
      unit: 'ms',
      limit: 50,
    },
    {
      name: 'Maps and other fields that keys draw again',
      value: await others.evaluate(({ redrawn }) => redrawn()),
      unit: '',
      limit: 0,
    },
  ];
};

export default measure;
