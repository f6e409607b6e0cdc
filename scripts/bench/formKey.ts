/*
 * Measures typing in three forms: the time from a key to its frame, and how many other fields and
 * maps are drawn again meanwhile. Each form gets an app of its own, is brought to the point where
 * its field can be used, and only then is the processor slowed. Both figures come from the same
 * typing, as the other elements are noted before the first key and compared after the last.
 */
import type { Locator, Page } from 'playwright-core';
import { type AppOptions, openApp } from '../../e2e/openApp.ts';
import { DEMO_EMAIL } from '../../service/data/people.ts';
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
    // A form that is missing or half drawn would give a perfect 0, so fewer than five other
    // elements, or one without props, is an error.
    if (others.length < 5 || !others.every(propsOf)) throw new Error('The form is not in sight');
    const before = others.map(propsOf);
    // Props are compared by identity, before and after: an element drawn again three times counts
    // once, and one that was added since doesn't count.
    return { redrawn: () => others.filter((one, at) => propsOf(one) !== before[at]).length };
  });

interface Form {
  readonly name: string;
  readonly options: AppOptions;
  /**
   * Must resolve only when the elements to be watched are there, since later ones are not noticed.
   */
  readonly open: (page: Page) => Promise<void>;
  readonly field: string;
  readonly text: string;
}

const FORMS: readonly Form[] = [
  {
    name: 'address form',
    options: { path: '/add-address-form' },
    // The map is waited for because it is among the watched elements.
    async open(page) {
      await page.getByRole('radio', { name: 'Apartment' }).click();
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      await page.locator('.map').waitFor();
    },
    field: 'Apartment name',
    text: 'Oak Court by the river',
  },
  {
    name: 'booking form',
    options: { flavour: 'customer', path: '/book-table' },
    open: (page) => page.getByLabel('Comments').waitFor(),
    field: 'Last name',
    text: 'Featherstonehaugh',
  },
  {
    name: 'profile form',
    options: { path: '/profile', signedIn: DEMO_EMAIL },
    open: (page) => page.getByRole('switch', { name: 'Email' }).waitFor(),
    field: 'First name',
    text: 'Roberta Maria Antonia',
  },
];

async function measureForm({ name, options, open, field: label, text }: Form) {
  await using app = await openApp(options);
  const { page } = app;
  await open(page);
  await page.waitForLoadState('networkidle');
  const field = page.getByLabel(label);
  await field.click();
  await slowDown(page);

  // Noted after the click, so that what the focus itself draws again isn't put down to the keys.
  const others = await watchOthers(field);
  const keys = await timeKeys(field, text);
  return [
    {
      name: `A key in the ${name} to its frame, processor slowed ${SLOWER} times`,
      value: median(keys),
      unit: 'ms',
      limit: 50,
    },
    {
      name: `Maps and other fields that keys in the ${name} draw again`,
      value: await others.evaluate(({ redrawn }) => redrawn()),
      unit: '',
      limit: 0,
    },
  ];
}

const measure: Measure = async () => {
  const figures = [];
  // One after the other, so that none slows another.
  for (const form of FORMS) figures.push(...(await measureForm(form)));
  return figures;
};

export default measure;
