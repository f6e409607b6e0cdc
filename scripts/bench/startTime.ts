import { openApp } from '../../e2e/openApp.ts';
import { type Figure, type Measure, median } from '../tools/figures.ts';
import { timeToOpen, timeToWords } from '../tools/frames.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

const RUNS = 7;
const LIMIT_S = 1;

async function firstStart(platformWord: 'android' | 'web') {
  // An address of the app's host that doesn't load the app yet.
  await using app = await openApp({ platformWord, path: '/local/faults' });
  await slowDown(app.page);
  const opened = await timeToOpen(app.page, '/');
  return { words: await timeToWords(app.page), opened };
}

const measure: Measure = async () => {
  const figures: Figure[] = [];
  for (const [name, word] of [
    ['Phone app', 'android'],
    ['Web site', 'web'],
  ] as const) {
    const starts: Awaited<ReturnType<typeof firstStart>>[] = [];
    while (starts.length < RUNS) starts.push(await firstStart(word));
    const figure = (what: string, times: readonly number[]) => ({
      name: `${name}, opening to ${what}, processor slowed ${SLOWER} times`,
      value: median(times) / 1000,
      unit: 's',
      limit: LIMIT_S,
    });
    figures.push(
      figure(
        'the page’s first words',
        starts.map(({ words }) => words),
      ),
      figure(
        'the app’s first screen',
        starts.map(({ opened }) => opened),
      ),
    );
  }
  return figures;
};

export default measure;
