import type { Page } from 'playwright-core';

/** "NAME=VALUE" as a pair. */
export function pairOf(text: string) {
  const [, name, value] = /^([^=]+)=(.*)$/s.exec(text) ?? [];
  if (name === undefined || value === undefined) throw new Error(`"${text}" is not NAME=VALUE.`);
  return [name, value] as const;
}

const VISIBLE = { visible: true };

const showing = (page: Page, text: string) =>
  page.getByText(text).or(page.getByLabel(text)).filter(VISIBLE).first();

/** What can be done to a page before its picture is taken. */
export const STEPS: Readonly<Record<string, (page: Page, text: string) => Promise<void>>> = {
  press: (page, text) => showing(page, text).click(),
  wait: (page, text) => showing(page, text).waitFor(),
  key: (page, key) => page.keyboard.press(key),
  async type(page, fieldAndText) {
    const [name, text] = pairOf(fieldAndText);
    const named = page.getByLabel(name).or(page.getByPlaceholder(name));
    await named.and(page.locator('input, textarea')).filter(VISIBLE).first().fill('');
    await page.keyboard.type(text);
  },
};

/** Nobody can say what a picture should wait for, so this waits until it has become quiet. */
export async function settle(page: Page) {
  await page.waitForLoadState('networkidle', { timeout: 4000 }).catch(() => undefined);
  await page.waitForTimeout(700);
}

/** The inbox, for one, shows its skeleton for some seconds. One that stays belongs in the picture. */
export async function outwaitLoaders(page: Page) {
  const loader = page.locator('[role=progressbar]:not([aria-valuenow])').filter(VISIBLE).first();
  if ((await loader.count()) === 0) return;
  await loader.waitFor({ state: 'hidden', timeout: 10_000 }).catch(() => undefined);
  await settle(page);
}

/** How much is out of sight in what scrolls the most. */
function hiddenHeight() {
  const scrolls = (element: Element) =>
    element === document.scrollingElement ||
    (/auto|scroll/.test(getComputedStyle(element).overflowY) &&
      !element.closest('[inert], [aria-hidden="true"]'));
  const scrollers = [...document.querySelectorAll('*')].filter(scrolls);
  return Math.max(
    ...scrollers.map(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight),
  );
}

/** Told of a window that is higher than wide, a site would change to its narrow layout. */
function hideResizing() {
  for (const target of [window, visualViewport]) {
    target?.addEventListener('resize', (event) => event.stopImmediatePropagation(), true);
  }
}

/** The highest picture that the browser draws. */
const MOST_HEIGHT = 16_000;

/** Screens scroll inside the window, so the window grows until nothing is left to scroll. */
export async function showWholeLength(page: Page) {
  await page.evaluate(hideResizing);
  for (let hidden = await page.evaluate(hiddenHeight); hidden > 0; ) {
    const size = page.viewportSize();
    if (!size || size.height === MOST_HEIGHT) return;
    await page.setViewportSize({ ...size, height: Math.min(size.height + hidden, MOST_HEIGHT) });
    await settle(page);
    const before = hidden;
    hidden = await page.evaluate(hiddenHeight);
    // A box of a fixed height hides as much in any window.
    if (hidden === before) return page.setViewportSize(size);
  }
}
