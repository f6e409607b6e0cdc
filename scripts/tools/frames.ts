import type { Page } from 'playwright-core';

/**
 * Runs in the page, and answers its clock when the first frame is drawn that shows a heading, of
 * these words if there are any. Playwright's own search is work that would be measured too.
 */
const clockAtHeading = (words?: string) =>
  new Promise<number>((resolve) => {
    const isWanted = (heading: Element) =>
      heading.checkVisibility() && (words === undefined || heading.textContent === words);
    const look = () => {
      const headings = [...document.querySelectorAll('h1, h2, [role=heading]')];
      if (headings.some(isWanted)) setTimeout(() => resolve(performance.now()));
      else requestAnimationFrame(look);
    };
    look();
  });

/** Milliseconds from opening an address to the first frame with a heading. */
export async function timeToOpen(page: Page, path: string) {
  await page.goto(new URL(path, page.url()).href, { waitUntil: 'commit' });
  return page.evaluate(clockAtHeading);
}

/** Milliseconds from the press, by its visible words, to the first frame with this heading. */
export async function timeToNext(page: Page, press: string, heading: string) {
  const pressed = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const note = ({ timeStamp }: Event) => resolve(timeStamp);
        addEventListener('pointerup', note, { capture: true, once: true });
      }),
  );
  const shown = page.evaluate(clockAtHeading, heading);
  await page.getByText(press, { exact: true }).click();
  return (await shown) - (await pressed);
}
