import { openApp } from '../../e2e/openApp.ts';
import { type Figure, type Measure, median } from '../tools/figures.ts';

const RUNS = 7;
const SLOWER = 4;
const LIMIT_S = 1;
/** Waits that the start makes on purpose, in milliseconds: for a site that moves, and for the splash screen. */
const PAUSES = [1000, 1200];

async function secondsToFirstScreen(platformWord: 'android' | 'web') {
  // An address of the app's host that doesn't load the app yet.
  await using app = await openApp({ platformWord, path: '/local/faults' });
  const { page } = app;
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.addInitScript((pauses) => {
    const wait = window.setTimeout;
    const withoutPauses = (work: TimerHandler, time?: number, ...rest: unknown[]) =>
      wait(work, pauses.includes(time ?? 0) ? 0 : time, ...rest);
    window.setTimeout = withoutPauses as typeof wait;
  }, PAUSES);
  const start = performance.now();
  await page.goto(new URL('/', page.url()).href, { waitUntil: 'commit' });
  await page.getByRole('heading').first().waitFor();
  return (performance.now() - start) / 1000;
}

const measure: Measure = async () => {
  const figures: Figure[] = [];
  for (const [name, word] of [
    ['Phone app', 'android'],
    ['Web site', 'web'],
  ] as const) {
    const runs: number[] = [];
    for (let run = 0; run < RUNS; run++) runs.push(await secondsToFirstScreen(word));
    figures.push({
      name: `${name}, opening to first screen, CPU 1/${SLOWER}`,
      value: median(runs),
      unit: 's',
      limit: LIMIT_S,
    });
  }
  return figures;
};

export default measure;
