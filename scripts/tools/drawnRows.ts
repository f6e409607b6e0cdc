import type { Page } from 'playwright-core';

/**
 * Notes how each of the rows is drawn. What it answers tells how many have been drawn since; with
 * `onlyUnchanged`, how many of those that still say the same, as in a list that uses its cells again.
 */
export async function watchRows(page: Page, selector: string, { onlyUnchanged = false } = {}) {
  const watch = await page.evaluateHandle(
    ([rows, saysTheSame]) => {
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
      const texts = new Map([...before.keys()].map((row) => [row, row.textContent]));
      if (![...before.values()][0]?.[0]) throw new Error(`React has drawn no ${rows}`);
      return () =>
        [...look()].filter(([row, parts]) => {
          if (saysTheSame && texts.get(row) !== row.textContent) return false;
          const old = before.get(row);
          return old?.length !== parts.length || parts.some((props, at) => props !== old[at]);
        }).length;
    },
    [selector, onlyUnchanged] as const,
  );
  return () => watch.evaluate((countDrawn) => countDrawn());
}
