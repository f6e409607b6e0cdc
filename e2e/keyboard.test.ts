/*
 * Drives the app by keyboard and follows the focus: into overlays and tabs, through radio groups
 * and lists, and back to where it came from. Two small helpers carry most tests, one that presses
 * a control by Enter and one that waits until a control has the focus. Some tests change the
 * page's own timers, events or elements, to bring about conditions that would otherwise depend on
 * the browser or on chance. Scrolling by keys and wheel, the cursor in a field and the place of
 * the focus ring are checked as well.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { eventually } from './eventually.ts';
import { reachIntoApp } from './everyRoute/reachIntoApp.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const hasFocus = (locator: Locator) => locator.and(locator.page().locator(':focus')).waitFor();

/**
 * Focuses the control first, as a keyboard user would, so the app has a definite element to give
 * the focus back to.
 */
async function press(locator: Locator) {
  await locator.focus();
  await locator.page().keyboard.press('Enter');
}

test('the focus enters an overlay, stays out of what lies behind, and returns', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/support' });
  const { page } = app;
  const opener = page.getByRole('banner').getByRole('button').first();
  await press(opener);
  // A search by role skips what is hidden from assistive technology, so this also passes while the
  // banner is still drawn behind the overlay.
  await page.getByRole('banner').waitFor({ state: 'hidden' });
  await hasFocus(page.getByRole('dialog').getByRole('searchbox'));
  // Goes two steps backward and three forward, so the focus passes the place where it started in
  // both directions.
  for (const key of ['Shift+Tab', 'Shift+Tab', 'Tab', 'Tab', 'Tab']) {
    await page.keyboard.press(key);
    assert.equal(await page.locator('[aria-hidden="true"] :focus').count(), 0);
  }
  await page.goBack();
  await hasFocus(opener);
});

test('the focus enters a tab, and returns to the tab bar from a screen over it', async () => {
  await using app = await openApp({ platformWord: 'web', width: 390, path: '/account' });
  const { page } = app;
  const tab = (name: string) => page.getByRole('navigation').getByRole('link', { name });
  const main = page.getByRole('main');
  await press(tab('Home'));
  // Leaves out a main that contains the tab bar, so the focus must be on the main of the tab
  // itself.
  await hasFocus(main.filter({ hasText: 'Takeaways', hasNot: page.getByRole('navigation') }));
  await press(tab('Orders'));
  await hasFocus(page.getByRole('dialog', { name: 'Sign in to continue' }));
  // Counts the tag and the role alike, since either marks a main region and there may be only one.
  assert.equal(await page.locator('main, [role="main"]').count(), 1);
  await page.goBack();
  await hasFocus(tab('Orders'));
});

test('the focus takes the place of a control that goes, and returns to an address with a "#"', async () => {
  const path = '/york/ouse-bridge-pizza-grill/ordernow';
  await using app = await openApp({ platformWord: 'web', path });
  const { page } = app;
  await page.getByRole('navigation', { name: 'Menu' }).getByText('Sides').click();
  const dish = page.getByRole('button', { name: /Onion Rings/ });
  await press(dish);
  const note = page.getByRole('button', { name: /Crisp/ });
  // Leaves the focus on ADD without pressing it, so that each caller can prepare the page before
  // the button goes. The typing relies on the focus having moved into the field.
  async function writeNote() {
    await press(page.getByRole('button', { name: 'Add a note' }));
    await page.keyboard.type('Crisp');
    await page.getByRole('button', { name: 'ADD', exact: true }).focus();
  }
  await writeNote();
  await page.keyboard.press('Enter');
  await hasFocus(note);
  await press(page.getByRole('button', { name: 'Remove Notes' }));
  await hasFocus(page.getByRole('button', { name: 'Add a note' }));
  await writeNote();
  // Other browsers don't tell that the button goes.
  await page.evaluate(() => {
    // The listener catches the event at the window, before it reaches the elements, and takes
    // itself off after one. It has to be added once ADD has the focus, or an earlier move of the
    // focus would use it up.
    const options = { capture: true, once: true };
    addEventListener('focusout', (event) => event.stopImmediatePropagation(), options);
  });
  await page.keyboard.press('Enter');
  await hasFocus(note);
  await press(page.getByRole('button', { name: /^ADD 3.50/ }));
  await page.waitForURL(/#sides$/);
  await page.getByRole('status').filter({ hasText: 'Basket: 1 Item 3.50' }).waitFor();
  await hasFocus(dish);
  // Other browsers take it off before they tell of the step.
  await dish.evaluate((it) => {
    it.blur();
    // Sends the event of a history step a little after the blur, though the history itself doesn't
    // move. The focus must still find its way back to the dish.
    setTimeout(() => dispatchEvent(new PopStateEvent('popstate', { state: history.state })), 20);
  });
  await hasFocus(dish);
  // Holds on to this very element. A locator would search again at removal and might find another
  // one.
  const opener = await dish.elementHandle();
  await page.keyboard.press('Enter');
  await hasFocus(page.getByRole('dialog'));
  await opener?.evaluate((it) => it.remove());
  await page.keyboard.press('Escape');
  // The opener is gone when the dialog closes, so the focus goes to another dish instead of being
  // lost.
  await hasFocus(page.getByRole('button', { name: /Nuggets/ }));
});

test('Tab enters a group of radios at the chosen one, and leaves the whole group', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/theme_modal' });
  const { page } = app;
  const back = page.getByRole('dialog').getByRole('button', { name: 'Back' });
  // A busy page answers its timers late.
  await page.evaluate(() => {
    const { setTimeout: real } = window;
    // Adds a second to each timeout set from now on, so 20 ms become 1020. The keys below must
    // work without a quick timer.
    Object.assign(window, { setTimeout: (run: () => void, ms = 0) => real(run, ms + 1000) });
  });
  await back.focus();
  await page.keyboard.press('Tab');
  // One Tab lands on the checked radio, not simply on the first.
  await hasFocus(page.getByRole('radio', { name: 'Auto', checked: true }));
  await page.keyboard.press('ArrowUp');
  await hasFocus(page.getByRole('radio', { name: 'Dark' }));
  await page.keyboard.press('Tab');
  // A single Tab passes the remaining radios and comes round to the Back button.
  await hasFocus(back);
});

test('the arrows choose among the sizes of a dish', async () => {
  const path = '/york/ouse-bridge-pizza-grill/ordernow';
  await using app = await openApp({ platformWord: 'web', path });
  const { page } = app;
  await page.getByText('Margherita').first().click();
  const sizes = page.getByRole('dialog').getByRole('radiogroup').first().getByRole('radio');
  // Adds up the scroll positions of everything in the dialog, so it doesn't matter which element
  // scrolls.
  const scrolled = () =>
    page.evaluate(() =>
      [...document.querySelectorAll('[role=dialog] *')].reduce((sum, it) => sum + it.scrollTop, 0),
    );
  await sizes.first().focus();
  const before = await scrolled();
  await page.keyboard.press('ArrowDown');
  await hasFocus(sizes.nth(1));
  await sizes.nth(1).and(page.locator('[aria-checked=true]')).waitFor();
  await page.keyboard.press('ArrowUp');
  await hasFocus(sizes.first().and(page.locator('[aria-checked=true]')));
  // A press scrolls on to the next group, which would hide where the arrows are.
  await page.waitForTimeout(400);
  assert.equal(await scrolled(), before);
});

/**
 * Waits until something within the main region is scrolled, or with false until nothing is.
 */
const isScrolled = (page: Page, wanted: boolean) =>
  page.waitForFunction(
    (is) => [...document.querySelectorAll('[role="main"] *')].some((it) => it.scrollTop > 0) === is,
    wanted,
  );

for (const [path, text] of [
  ['/notifications', 'Welcome!'],
  ['/404', 'Go to home page'],
] as const) {
  test(`keys, and the wheel beside the column, scroll ${path}`, async () => {
    // A window this low makes even a short page long enough to scroll.
    await using app = await openApp({ platformWord: 'web', height: 300, path });
    const { page } = app;
    await page.getByText(text).waitFor();
    for (const key of ['PageDown', 'Space']) {
      await page.keyboard.press(key);
      await isScrolled(page, true);
      // Returns to the top, so that the next key has to scroll by itself.
      await page.keyboard.press('Home');
      await isScrolled(page, false);
    }
    // The wheel acts on what lies under the pointer, which here is near the left edge, outside the
    // column.
    await page.mouse.move(10, 250);
    await page.mouse.wheel(0, 200);
    await isScrolled(page, true);
  });
}

test('a page that is opened with isScrollToTop shows its top again', async () => {
  await using app = await openApp({ platformWord: 'web', height: 300, path: '/404' });
  const { page } = app;
  await page.getByText('Go to home page').waitFor();
  await page.keyboard.press('End');
  await isScrolled(page, true);
  // Until the footer is there, no link asks for this.
  const inside = await page.evaluateHandle(reachIntoApp);
  // If nothing is found inside the app, no parameter is set and the wait below runs out.
  await inside.evaluate((it) => it?.setParams({ isScrollToTop: true }));
  await isScrolled(page, false);
});

test('Tab goes on from a button that its press disables, and Escape closes the dish', async () => {
  const path = '/york/ouse-bridge-pizza-grill/ordernow';
  await using app = await openApp({ platformWord: 'web', path });
  const { page } = app;
  await page.getByText('Cheeseburger').first().click();
  const less = page.getByRole('button', { name: 'Remove Cheeseburger' });
  const more = page.getByRole('button', { name: 'Add Cheeseburger' });
  await more.click();
  await less.click();
  await less.and(page.locator(':disabled')).waitFor();
  // The press has disabled the button that had the focus. Tab must still go on to its neighbour
  // rather than start from the top of the page.
  await page.keyboard.press('Tab');
  await hasFocus(more);
  await page.keyboard.press('Enter');
  await less.click();
  await less.and(page.locator(':disabled')).waitFor();
  // Escape has to reach the dialog although the control last pressed can no longer take keys.
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

test('the focus waits for the answer in the place of the pay button, and returns to it', async () => {
  const path = '/york/ouse-bridge-pizza-grill/ordernow';
  await using app = await openApp({ platformWord: 'web', path, signedIn: 'demo@yumvia.test' });
  const { page, service } = app;
  const button = (name: RegExp) => page.getByRole('button', { name }).first();
  await page.getByRole('radio', { name: /^Collection/ }).click();
  await button(/Lasagne/).click();
  await button(/^ADD 7.00/).click();
  await button(/BASKET$/).click();
  await button(/^Payment options/).click();
  await page.getByRole('radio', { name: 'Cash' }).click();
  const pay = button(/^PAY £7.00/);
  // The refusal brings the pay button back, and the delay of half a second leaves time to see the
  // focus on the status in between.
  service.local.setFault({ path: '/confirm', mode: 'error', status: 422, delayMs: 500 });
  await press(pay);
  await hasFocus(page.getByRole('status').filter({ hasText: 'Processing' }));
  await hasFocus(pay);
});

test('Tab follows a long list as it is seen, though its cells are used again', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/location/york/YO19TA' });
  const { page } = app;
  const names = page.locator('a[href$="/ordernow"]');
  const question = page.getByRole('button', { name: /^1\. / });
  await names.first().waitFor();
  // Each try begins with End again, because the list may still grow or move its cells between
  // tries.
  await eventually(async () => {
    await page.keyboard.press('End');
    // A short limit ends the try early when the question isn't drawn, so the next can scroll
    // again.
    await question.focus({ timeout: 1000 });
    await page.keyboard.press('Shift+Tab');
    const places = await names.evaluateAll((links) =>
      links.map((link) => link.getBoundingClientRect().top),
    );
    const top = await page.evaluate(() => document.activeElement?.getBoundingClientRect().top ?? 0);
    // Going back from the question, the focus must land no higher than the lowest takeaway, give
    // or take a pixel: with tops at 100, 220 and 340 it needs at least 339. Cells that are used
    // again can stand in the document in another order than on the screen.
    assert.ok(top >= Math.max(...places) - 1);
  });
});

test('the focus enters the receipt beside the orders, and returns', async () => {
  const signedIn = 'demo@yumvia.test';
  await using app = await openApp({ platformWord: 'web', path: '/orderHistory', signedIn });
  const { page } = app;
  const opener = page.getByRole('button', { name: 'Reorder' }).first();
  await press(opener);
  // Boxes that also hold the list of orders are left out, so the focus must be within the
  // receipt's side.
  await hasFocus(
    page.locator('div').filter({ hasText: 'Order summary', hasNotText: /previous orders/i }),
  );
  await page.keyboard.press('Escape');
  await hasFocus(opener);
});

test('a press sets the cursor within a field, and a refused entry keeps the focus', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/signin-with-email' });
  const { page } = app;
  const field = page.getByRole('main').getByRole('textbox');
  await field.fill('ab');
  const { width = 0, height = 0 } = (await field.boundingBox()) ?? {};
  // A press at the left edge puts the cursor before "ab", so "x" gives "xab". The middle of the
  // field lies beyond the short text, so the cursor goes to the end and "y" gives "xaby".
  await field.click({ position: { x: 1, y: height / 2 }, force: true });
  await page.keyboard.type('x');
  await field.click({ position: { x: width / 2, y: height / 2 }, force: true });
  await page.keyboard.type('y');
  assert.equal(await field.inputValue(), 'xaby');
  await page.keyboard.press('Enter');
  await page.getByRole('main').getByText('Please enter a valid email address').waitFor();
  // The message appears and the focus stays in the field, ready for a correction.
  await hasFocus(field);
});

test('a ring that its box would cut off lies inside', async () => {
  await using app = await openApp({ flavour: 'customer', path: '/images' });
  const { page } = app;
  const ringOf = (name: string) =>
    page.getByRole('button', { name }).evaluate((control) => {
      control.focus();
      // Reads the style a frame later, when the change that the focus brings has been applied.
      return new Promise<string>((resolve) =>
        requestAnimationFrame(() => resolve(getComputedStyle(control).outlineOffset)),
      );
    });
  // A negative offset draws the ring inside the control's edge, a positive one outside it.
  assert.equal(await ringOf('Gallery 2/8'), '-2px');
  assert.equal(await ringOf('Back'), '2px');
});
