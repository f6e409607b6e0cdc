import type { Page } from 'playwright-core';
import { median } from './figures.ts';

/** Slows the page's processor, so that figures of this machine say something about a phone. */
export const SLOWER = 4;
/** Waits that the start makes on purpose, in milliseconds: for a site that moves, and for the splash screen. */
const PAUSES = [1000, 1200];

export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.addInitScript((pauses) => {
    const wait = window.setTimeout;
    const withoutPauses = (work: TimerHandler, time?: number, ...rest: unknown[]) =>
      wait(work, pauses.includes(time ?? 0) ? 0 : time, ...rest);
    window.setTimeout = withoutPauses as typeof wait;
  }, PAUSES);
}

export async function medianOf(runs: number, measure: () => Promise<number>) {
  const values: number[] = [];
  for (let run = 0; run < runs; run++) values.push(await measure());
  return median(values);
}
