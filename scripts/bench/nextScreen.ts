import { openApp } from '../../e2e/openApp.ts';
import type { Measure } from '../tools/figures.ts';
import { timeToNext } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 5;
/** What people take for immediate. */
const LIMIT_MS = 200;

/** A press whose screen has never been open, and one whose screen is there already. */
async function press(isAgain: boolean) {
  await using app = await openApp({ flavour: 'customer' });
  const { page } = app;
  const tab = (name: string) => page.getByRole('tab', { name });
  await tab('More').waitFor();
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  if (isAgain) {
    await timeToNext(tab('More'), 'Account');
    await timeToNext(tab('Home'), 'Tavola');
  }
  return await timeToNext(tab('More'), 'Account');
}

const measure: Measure = async () => [
  {
    name: `Press to a new screen’s first frame, processor slowed ${SLOWER} times`,
    value: await medianOf(RUNS, () => press(false)),
    unit: 'ms',
    limit: LIMIT_MS,
  },
  {
    name: `Press to a known screen’s first frame, processor slowed ${SLOWER} times`,
    value: await medianOf(RUNS, () => press(true)),
    unit: 'ms',
    limit: LIMIT_MS,
  },
];

export default measure;
