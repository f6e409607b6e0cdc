/*
 * Covers the menu page, wide and narrow: how links, offers and presses lead to a category, and
 * whether it stays there when content comes in above it. Other tests cover the keyboard, labels in
 * other languages, repeated clicks and a lost connection. Positions are measured from the window's
 * top and polled through eventually, because scrolling and drawing go on after a press. Where the
 * point is that something stays, the check comes again after a pause or a quiet network.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const MENU = '/york/smash-yard/ordernow';

/**
 * The column of categories tells the current one by aria-current, so waiting for this link means
 * waiting until the column has caught up with the scrolling.
 */
const marked = (page: Page, name: string) =>
  page.locator('#category-section a[aria-current="location"]', { hasText: name });

/** A dish's category comes to rest below the site's bar. */
async function assertInView(page: Page, title: string, menu = '#menu-section') {
  const heading = page.locator(menu).getByText(title, { exact: true }).first();
  await eventually(async () => {
    // A heading that isn't drawn has no box and counts as 0, which lies outside the range, so the
    // poll goes on until there is one.
    const { y = 0 } = (await heading.boundingBox()) ?? {};
    assert.ok(y > 60 && y < 140, `${title} lies at ${y}`);
  });
}

/**
 * The second look, one second on, catches a heading that first came to the right place and was
 * then pushed away by something late. Leaving out `menu` passes undefined, for which assertInView
 * takes its default.
 */
async function assertStaysInView(page: Page, title: string, menu?: string) {
  await assertInView(page, title, menu);
  await page.waitForTimeout(1000);
  await assertInView(page, title, menu);
}

/** There, what comes in above moves the page. */
async function reloadAsSafari(page: Page) {
  // An init script runs in documents loaded from now on, so it has to be added before the reload,
  // and it stays for later loads of this page as well. The style waits for DOMContentLoaded, as
  // the script itself runs before there is a head to put it in.
  await page.addInitScript(() =>
    addEventListener('DOMContentLoaded', () => {
      const style = document.createElement('style');
      style.textContent = '* { overflow-anchor: none }';
      document.head.append(style);
    }),
  );
  await page.reload();
}

test('on the wide site a category’s link scrolls to it, also after a reload', async () => {
  await using app = await openApp({ platformWord: 'web', path: MENU });
  const { page } = app;
  await marked(page, 'Burgers').waitFor();
  await page.locator('#category-section').getByText('Shakes').click();
  await assertInView(page, 'Shakes');
  // The reload below finds its category by the hash, so the hash has to be in the address first.
  await page.waitForURL(({ hash }) => hash === '#shakes');

  await page.reload();
  await marked(page, 'Shakes').waitFor();
  await assertInView(page, 'Shakes');

  // The column follows who reads on.
  await page.locator('#menu-section').getByText('Cola').first().scrollIntoViewIfNeeded();
  // The wheel acts on what lies under the pointer, so the pointer goes over the menu first. The
  // turn of -5000 is meant to go past the top, where scrolling ends by itself.
  await page.mouse.move(800, 400);
  await page.mouse.wheel(0, -5000);
  await marked(page, 'Burgers').waitFor();

  // Narrow, the page is the phone's; wide again, it is whole.
  await page.setViewportSize({ width: 390, height: 844 });
  await page.locator('#mobile-menu-container').getByText('Shakes').waitFor();
  // Loaded anew while narrow, the page starts without the wide layout, so the widening below has
  // to bring the column of categories from nothing.
  await page.reload();
  await page.locator('#mobile-menu-container').getByText('Shakes').waitFor();
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.locator('#category-section').getByText('Desserts').click();
  await marked(page, 'Desserts').waitFor();
  assert.deepEqual(app.complaints, []);
});

test('a regular’s link to a category rests there, whenever his earlier orders come', async () => {
  // With 0 the earlier orders may come together with the menu, with 1500 well after the category
  // has been scrolled to. Both orders of events have to end at the same place.
  for (const delayMs of [0, 1500]) {
    await using app = await openApp({
      flavour: 'customer',
      platformWord: 'web',
      path: '/order-now/desserts',
      signedIn: 'demo@yumvia.test',
      faults: [{ path: 'recent/order', delayMs }],
    });
    const { page } = app;
    const orders = page.waitForResponse(/recent\/order/);
    await marked(page, 'Desserts').waitFor();
    await orders;
    await assertInView(page, 'Desserts');

    await reloadAsSafari(page);
    // The earlier orders stand in the same menu, so the position means something only once they
    // have taken their room.
    await page.locator('#menu-section').getByText('Order again').waitFor();
    await assertStaysInView(page, 'Desserts');
    assert.deepEqual(app.complaints, []);
  }
});

test('by keyboard the basket comes before the dishes of a wide menu', async () => {
  await using app = await openApp({ platformWord: 'web', path: MENU });
  const { page } = app;
  await page
    .getByRole('button', { name: /^Chocolate Brownie/ })
    .first()
    .click();
  await page.getByRole('button', { name: /^add\s*3\.90/i }).click();
  const basket = page.getByRole('button', { name: /1 item\s*3\.90/i });
  await basket.waitFor();
  await page.getByRole('button', { name: 'Search' }).focus();
  await page.keyboard.press('Shift+Tab');
  // Both conditions have to hold for one element: it is the basket's button and it has the focus.
  await basket.and(page.locator(':focus')).waitFor();
  // The page comes after it, and not above it.
  await basket.click();
  await page.waitForURL(({ pathname }) => pathname !== MENU);
});

for (const [language, hasGroups] of [
  ['es', true],
  ['fr', true],
  ['fr', false],
] as const) {
  const kind = hasGroups ? 'full' : 'half-empty';
  test(`no label leaves its button on an American phone in "${language}", in a ${kind} row`, async () => {
    // Set before the app opens, so the row is drawn from the start with or without the button for
    // group orders.
    const settings = { 'country.country.id': 7, 'switches.show_group_order': hasGroups };
    await using app = await openApp({ path: MENU, language, settings });
    const { page } = app;
    const row = page.locator('[data-class="schedule_button"]').locator('..');
    await row.waitFor();
    // Two narrow widths, and one as wide as a phone on its side.
    for (const width of [390, 360, 844]) {
      await page.setViewportSize({ width, height: 390 });
      await eventually(async () => {
        const tight = await row.evaluate((it) =>
          [...it.querySelectorAll('button')].flatMap((button) => {
            // A range around the button's contents measures the label itself, which may reach past
            // the box that the button reports.
            const range = document.createRange();
            range.selectNodeContents(button);
            const { right } = button.getBoundingClientRect();
            // A label has to end at least 5 pixels before its button's right edge. With the edge
            // at 200, one that ends at 196 is listed by its text, and one that ends at 190 adds
            // nothing. A label that sticks out gives a negative number and is listed too.
            return right - range.getBoundingClientRect().right < 5 ? [button.textContent] : [];
          }),
        );
        assert.deepEqual(tight, []);
      });
    }
    // The beginning that the Spanish and the French label share, so that the widths were measured
    // with translated text.
    await row.getByText(/^Program/).waitFor();
  });
}

test('a press leads to the right place of a menu that is mostly not drawn yet', async () => {
  const path = '/york/carriage-works-food-hall/ordernow';
  await using app = await openApp({ platformWord: 'web', path });
  const { page } = app;
  const items = page.locator('#menu-section [data-testid*="title_wrapper_"]');
  for (const stall of ['South Hall Pie Shop', 'North Hall Sushi Bar']) {
    await page.locator('#category-section').getByText(stall).click();
    await assertInView(page, stall);
    // The count below doesn't wait, and without this line an empty menu with 0 dishes would pass
    // as well.
    await items.first().waitFor();
    assert.ok((await items.count()) < 100);
  }
  // Looked at once more now that the dishes near it are drawn, since their real heights may differ
  // from the room kept for them.
  await assertInView(page, 'North Hall Sushi Bar');
  await marked(page, 'North Hall Sushi Bar').waitFor();
  assert.deepEqual(app.complaints, []);
});

test('an address that names nothing of the menu leads to what there is, and rests there', async () => {
  for (const [wrong, right] of [
    ['/order-now/nonsense', '/order-now'],
    ['/order-now/pizza/nonsense', '/order-now/pizza'],
    // So older links name a dish without Latin letters; this one is gone.
    ['/order-now/pizza/white-pizzas/null/1', '/order-now/pizza'],
  ]) {
    await using app = await openApp({ flavour: 'customer', platformWord: 'web', path: wrong });
    const { page } = app;
    await page.waitForURL(({ pathname }) => pathname === right);
    await page.locator('#menu-section').getByText('Margherita').first().waitFor();
    // A further redirect or a late complaint would come while requests are still running, so the
    // list is read after they end.
    await page.waitForLoadState('networkidle');
    assert.deepEqual(app.complaints, []);
  }
});

test('a double click on a takeaway opens its menu, and nothing that lies there', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/location/york/YO19TA' });
  const { page } = app;
  // The second click may land on the menu that the first has opened, at the spot where the
  // takeaway was.
  await page.getByText('Maharani Tandoor').first().dblclick();
  await page.getByRole('heading', { level: 1, name: 'Maharani Tandoor' }).waitFor();
  await page.locator('#category-section').getByText('Curries').waitFor();
  // Read after the menu is drawn, because a count takes the page as it is and would be 0 too early
  // on.
  assert.equal(await page.getByText('Sign in to continue').count(), 0);
});

test('a dish that is pressed several times opens once and is added once', async () => {
  const path = '/york/ouse-bridge-pizza-grill/ordernow';
  await using app = await openApp({ platformWord: 'web', path });
  const { page, service } = app;
  await page.locator('#category-section').getByText('Sides').click();
  await page.getByText('Nuggets', { exact: true }).dblclick();
  const sheet = page.getByRole('dialog');
  // The sheet’s button lies over another dish, which mustn’t open.
  await sheet.getByRole('button', { name: /^add\s*\d/i }).click({ clickCount: 3 });
  await page.getByRole('button', { name: /1 item/i }).waitFor();
  await sheet.waitFor({ state: 'detached' });
  // The app shows the dish before the back end has it.
  await eventually(async () => assert.equal(service.backEnd.carts.get('500001').lines.length, 1));
});

test('the menu of a takeaway’s own app comes back once the connection does', async () => {
  await using app = await openApp({ flavour: 'customer' });
  const { page, service } = app;
  const open = (tab: string) => page.getByRole('tab', { name: tab }).click();
  await page.getByRole('tab', { name: 'Order now' }).waitFor();
  service.local.setFault({ mode: 'lost' });
  await open('Order now');
  await page.getByText('We can’t show this menu right now').waitFor();
  // Of a takeaway that isn't known yet nobody can say so.
  assert.equal(await page.getByText('Closed', { exact: true }).count(), 0);

  service.local.setFault({ mode: 'normal' });
  // Nothing on the failed page is pressed: going to another tab and back has to be enough for the
  // menu to be asked for again.
  await open('Home');
  await open('Order now');
  await page.getByText('Starters').waitFor();
});

test('an offer leads to its category below the bar, at each press', async () => {
  // Low, so that the menu has to scroll.
  await using app = await openApp({ flavour: 'customer', height: 420 });
  const { page } = app;
  const press = (tab: string) => page.getByRole('tab', { name: tab }).click();
  const menu = page.locator('#mobile-menu-container');
  const cell = menu.getByRole('button', { name: 'Desserts' });
  const topOf = async () => (await cell.boundingBox())?.y ?? 0;
  const assertAtTop = () =>
    eventually(async () => {
      // The range begins at 56, where the bar ends; a smaller value would mean that the category
      // lies partly beneath it.
      const y = await topOf();
      assert.ok(y >= 56 && y < 80, `Desserts lies at ${y}`);
    });

  await page.getByRole('button', { name: 'Desserts' }).click();
  await assertAtTop();
  await menu.hover();
  await eventually(async () => {
    // Turned again at each try, because a scroll to the category that is still going on could undo
    // a single turn. The cell has to end up lower than 420, the window's height, so that the next
    // press has something to scroll.
    await page.mouse.wheel(0, -5000);
    assert.ok((await topOf()) > 420);
  });

  await press('Home');
  // The tab left behind may keep its own hidden button of this name, hence the filter.
  await page.getByRole('button', { name: 'Desserts' }).filter({ visible: true }).click();
  await assertAtTop();

  // This category is no longer sold.
  await press('Home');
  await page.getByRole('button', { name: 'Winter Specials' }).click();
  await page.waitForURL(/Winter/);
  await cell.waitFor();
  await page.waitForLoadState('networkidle');
  // Asked a second time after the network is quiet: the menu has to be there and also to stay.
  await cell.waitFor();
  assert.deepEqual(app.complaints, []);
});

test('a link to a category brings its row below the narrow page’s bar', async () => {
  // A takeaway without pictures: its categories are rows.
  const path = '/york/baan-noi/ordernow#rice';
  await using app = await openApp({ platformWord: 'web', path, width: 390, height: 420 });
  await assertInView(app.page, 'Rice', '#mobile-menu-container');
  await reloadAsSafari(app.page);
  await assertStaysInView(app.page, 'Rice', '#mobile-menu-container');
});

test('what a takeaway recommends has its place above the menu before it has come', async () => {
  await using app = await openApp({ path: '/york/ouse-bridge-pizza-grill/ordernow' });
  const { page } = app;
  // Holds the recommendations back until the category's first position has been measured.
  const recommended = Promise.withResolvers<void>();
  await page.route(/menu\/popular/, async (route) => {
    await recommended.promise;
    await route.continue();
  });
  const category = page.getByText('Burgers & Wings');
  await category.waitFor();
  const before = await category.boundingBox();
  recommended.resolve();
  await page.getByText('Cheeseburger').waitFor();
  // Inside this test the name stands for the second measurement and hides the imported hook. Less
  // than 20 pixels of movement is accepted: from 400 to 412 passes, from 400 to 430 fails.
  const after = await category.boundingBox();
  assert.ok(before && after && Math.abs(after.y - before.y) < 20, `${before?.y} → ${after?.y}`);
});
