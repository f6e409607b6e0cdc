import type { Locator, Page } from 'playwright-core';

/**
 * Runs in the page, and answers its clock when the first frame is drawn in which the app shows a
 * heading, of these words if there are any. Playwright's own search is work that would be measured too.
 */
const clockAtHeading = (words?: string) =>
  new Promise<number>((resolve) => {
    const stop = () =>
      scheduler.postTask(() => resolve(performance.now()), { priority: 'user-blocking' });
    const isWanted = (heading: Element) =>
      heading.checkVisibility() && (words === undefined || heading.textContent === words);
    const look = () => {
      const headings = [...document.querySelectorAll('#root :is(h1, h2, [role=heading])')];
      if (headings.some(isWanted)) stop();
      else requestAnimationFrame(look);
    };
    look();
  });

/** A screen that was left stays in the page, hidden. */
export const shown = (found: Locator) => found.filter({ visible: true }).last();

const SCROLL_STEP = 300;
const MOST_STEPS = 200;

/** A long list mounts only what is near the window. */
export async function scrollTo(row: Locator) {
  const page = row.page();
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  await page.mouse.move(width / 2, height / 2);
  // It may lie above.
  await page.mouse.wheel(0, -100_000);
  for (let step = 0; step < MOST_STEPS && !(await row.isVisible()); step++) {
    await page.mouse.wheel(0, SCROLL_STEP);
    await page.waitForTimeout(100);
  }
}

/** Who reads looks at a page for a moment. What it still fetches and draws comes meanwhile. */
export const readPage = (page: Page) => page.waitForTimeout(2000);

/** Milliseconds from opening an address to the first frame in which the app shows a heading. */
export async function timeToOpen(page: Page, path: string) {
  await page.goto(new URL(path, page.url()).href, { waitUntil: 'commit' });
  return page.evaluate(clockAtHeading, undefined);
}

/** Milliseconds from opening the page to its first frame with any words, the app's or not. */
export const timeToWords = (page: Page) =>
  page.evaluate(
    () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? Number.NaN,
  );

/** Milliseconds from the end of a press to the first frame with this heading. */
export async function timeToNext(pressed: Locator, heading: string) {
  const page = pressed.page();
  const release = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const note = ({ timeStamp }: Event) => resolve(timeStamp);
        addEventListener('pointerup', note, { capture: true, once: true });
      }),
  );
  const frame = page.evaluate(clockAtHeading, heading);
  const [start, end] = await Promise.all([release, frame, pressed.click()]);
  return end - start;
}

/**
 * Milliseconds from the end of a press, or from a key, to the first frame that shows such an
 * element. The page must not show one before.
 */
export async function timeToShow(page: Page, act: () => Promise<void>, selector: string) {
  const clock = await page.evaluateHandle((wanted) => {
    let start = Number.NaN;
    for (const type of ['pointerup', 'keydown'])
      addEventListener(type, ({ timeStamp }) => (start = timeStamp), { capture: true, once: true });
    const isShown = () =>
      [...document.querySelectorAll(wanted)].some((one) =>
        one.checkVisibility({ opacityProperty: true }),
      );
    if (isShown()) throw new Error(`The page shows ${wanted} already`);
    async function time() {
      const deadline = performance.now() + 60_000;
      while (!isShown()) {
        if (performance.now() > deadline) throw new Error(`The page never shows ${wanted}`);
        await new Promise(requestAnimationFrame);
      }
      await scheduler.postTask(() => {}, { priority: 'user-blocking' });
      return performance.now() - start;
    }
    return { time: time() };
  }, selector);
  await act();
  return clock.evaluate(({ time }) => time);
}

/** Longer than any answer may take, and too short for a long press. */
const HOLD_MS = 200;

/**
 * Milliseconds from the touch of a control to the first frame that answers it: the control looks
 * pressed, or the page shows something new. The finger rests meanwhile: what its end starts is
 * another figure.
 */
export async function timeToAnswer(pressed: Locator) {
  const watched = await pressed.page().evaluateHandle(() => {
    const answered = new Promise<number>((resolve) => {
      function watch({ target, timeStamp }: Event) {
        if (!(target instanceof Element)) return;
        const isAnswer = ({ type, target: changed, addedNodes }: MutationRecord) =>
          type === 'attributes' ? changed.contains(target) : addedNodes.length > 0;
        const observer = new MutationObserver(async (changes) => {
          if (!changes.some(isAnswer)) return;
          observer.disconnect();
          await new Promise(requestAnimationFrame);
          await scheduler.postTask(() => {}, { priority: 'user-blocking' });
          resolve(performance.now() - timeStamp);
        });
        const attributeFilter = ['class', 'style'];
        observer.observe(document.body, { subtree: true, childList: true, attributeFilter });
      }
      addEventListener('pointerdown', watch, { capture: true, once: true });
    });
    return { answered };
  });
  await pressed.click({ delay: HOLD_MS });
  return watched.evaluate(({ answered }) => answered);
}

/** Types a text, and gives for each key the milliseconds to its frame. */
export async function timeKeys(field: Locator, text: string) {
  const page = field.page();
  const watched = await field.evaluateHandle((typedIn) => {
    const times: number[] = [];
    typedIn.addEventListener('keydown', ({ timeStamp }) => {
      const note = () => times.push(performance.now() - timeStamp);
      const noteFrame = () => scheduler.postTask(note, { priority: 'user-blocking' });
      typedIn.addEventListener('input', () => requestAnimationFrame(noteFrame), { once: true });
    });
    return times;
  });
  await page.keyboard.type(text, { delay: 150 });
  await page.waitForFunction(([times, count]) => times.length === count, [
    watched,
    text.length,
  ] as const);
  return watched.jsonValue();
}
