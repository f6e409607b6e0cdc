import type { Page } from 'playwright-core';

/** Notes how each of the rows is drawn. What it answers tells how many have been drawn since. */
export async function watchRows(page: Page, selector: string) {
  const watch = await page.evaluateHandle((rows) => {
    // React hangs an element's props on it, and a drawn row has new children in them. A control
    // that only gets the focus keeps its own.
    const contentOf = (element: Element) =>
      Object.entries(element).find(([name]) => name.startsWith('__reactProps$'))?.[1].children;
    const look = () =>
      new Map(
        [...document.querySelectorAll(rows)].map((row) => [
          row,
          [row, ...row.querySelectorAll('*')].map(contentOf),
        ]),
      );
    const before = look();
    if (![...before.values()][0]?.[0]) throw new Error(`React has drawn no ${rows}`);
    return () =>
      [...look()].filter(([row, parts]) => {
        const old = before.get(row);
        return old?.length !== parts.length || parts.some((props, at) => props !== old[at]);
      }).length;
  }, selector);
  return () => watch.evaluate((countDrawn) => countDrawn());
}
