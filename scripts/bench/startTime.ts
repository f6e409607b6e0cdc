import { openApp } from '../../e2e/openApp.ts';
import type { Figure, Measure } from '../tools/figures.ts';
import { timeToOpen } from '../tools/frames.ts';
import { medianOf, SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 7;
const LIMIT_S = 1;

async function firstStart(platformWord: 'android' | 'web') {
  // An address of the app's host that doesn't load the app yet.
  await using app = await openApp({ platformWord, path: '/local/faults' });
  await slowDown(app.page);
  return await timeToOpen(app.page, '/');
}

const measure: Measure = async () => {
  const figures: Figure[] = [];
  for (const [name, word] of [
    ['Phone app', 'android'],
    ['Web site', 'web'],
  ] as const) {
    const value = (await medianOf(RUNS, () => firstStart(word))) / 1000;
    const what = `${name}, opening to first screen, processor slowed ${SLOWER} times`;
    figures.push({ name: what, value, unit: 's', limit: LIMIT_S });
  }
  return figures;
};

export default measure;
