import { createHash } from 'node:crypto';
import type { Page, Request } from 'playwright-core';

const LATE_MS = 1000;

/** Each answer, picture and font comes 1 to 2 s late: always the same ones first, and no two at once. */
export const answerLate = (page: Page) =>
  page.route('**/*', async (route) => {
    const request = route.request();
    const isLate = !['document', 'script'].includes(request.resourceType());
    const [part = 0] = createHash('md5').update(new URL(request.url()).pathname).digest();
    if (isLate) await new Promise((resolve) => setTimeout(resolve, LATE_MS * (1 + part / 256)));
    // The page may be gone by now.
    await route.continue().catch(() => {});
  });

const QUIET_MS = 2000;
const BUSY_MS = 100;
/** Something always moves or asks on some pages. */
const LONGEST_MS = 20_000;

/** Gives what to call once a page shows something: it waits until nothing more comes. */
export function watchForQuiet(page: Page) {
  let [open, last] = [0, Date.now()];
  const note = (change: number) => (request: Request) => {
    // It waits for as long as the page is open.
    if (request.url().includes('/local/pushes')) return;
    open += change;
    last = Date.now();
  };
  page.on('request', note(1)).on('requestfinished', note(-1)).on('requestfailed', note(-1));
  return async () => {
    const deadline = Date.now() + LONGEST_MS;
    while ((open > 0 || Date.now() - last < QUIET_MS) && Date.now() < deadline) {
      const asked = Date.now();
      await page.evaluate(
        (timeout) => new Promise((resolve) => requestIdleCallback(resolve, { timeout })),
        QUIET_MS,
      );
      // It was at work.
      if (Date.now() - asked > BUSY_MS) last = Date.now();
      await page.waitForTimeout(BUSY_MS);
    }
  };
}

export interface Shift {
  readonly time: number;
  readonly value: number;
  /** What moved, and from where to where. */
  readonly moved: readonly string[];
}

declare global {
  interface Window {
    shifts: Shift[];
  }
}

interface LayoutShift extends PerformanceEntry {
  readonly value: number;
  readonly hadRecentInput: boolean;
  readonly sources: readonly {
    readonly node: Node | null;
    readonly previousRect: DOMRectReadOnly;
    readonly currentRect: DOMRectReadOnly;
  }[];
}

/** From the next page on, notes what moves there; not what an input has moved. */
export const watchShifts = (page: Page) =>
  page.addInitScript(() => {
    window.shifts = [];
    const nameOf = (node: Node | null) => {
      const element = node instanceof Element ? node : node?.parentElement;
      const id = element?.closest('[data-testid]')?.getAttribute('data-testid') ?? '';
      return `${id} "${element?.textContent?.trim().slice(0, 30) ?? ''}"`;
    };
    const isShift = (entry: PerformanceEntry): entry is LayoutShift => 'hadRecentInput' in entry;
    new PerformanceObserver((list) => {
      for (const { hadRecentInput, startTime, value, sources } of list
        .getEntries()
        .filter(isShift)) {
        if (hadRecentInput) continue;
        const moved = sources.map(({ node, previousRect: from, currentRect: to }) => {
          const places = [from, to].map(
            ({ y, height }) => `${Math.round(y)}+${Math.round(height)}`,
          );
          return `${nameOf(node)} ${places.join('→')}`;
        });
        window.shifts.push({ time: startTime, value, moved });
      }
    }).observe({ type: 'layout-shift', buffered: true });
  });

const WINDOW_MS = 5000;
const GAP_MS = 1000;

/** The worst group of shifts that follow each other within a second, and within five in all. */
export function worstShift(shifts: readonly Shift[]) {
  let [start, last, sum, worst] = [0, 0, 0, 0];
  for (const { time, value } of shifts) {
    if (time - last >= GAP_MS || time - start >= WINDOW_MS) [start, sum] = [time, 0];
    [last, sum] = [time, sum + value];
    worst = Math.max(worst, sum);
  }
  return worst;
}
