/*
 * Walks through the web app with the browser's own back and forward steps and checks where each of
 * them leads. Redirects, reloads, dialogs and a change of layout may all add or replace history
 * entries, and a wrong one shows up as a step that lands on an unexpected page. Most tests
 * therefore compare the address as well as what is drawn. Each opens its own app, so the history
 * starts afresh.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const UPRIGHT = { width: 820, height: 1180 };
const ON_ITS_SIDE = { width: 1180, height: 820 };

/**
 * Heading and address needn't change at the same moment, so both are waited for. Only the path is
 * compared, which leaves out the query and the hash.
 */
async function shows(page: Page, path: string, heading: string) {
  await page.getByRole('main').getByRole('heading', { name: heading, exact: true }).waitFor();
  await page.waitForURL((url) => url.pathname === path);
}

// Each row holds the address typed, the path it ends at and the heading shown there: "/dinner"
// ends at "/offers".
for (const [typed, path, heading] of [
  ['/dinner', '/offers', 'Find takeaways near you'],
  ['/nothing-here', '/404', 'Page not found'],
  ['/old/sign_up', '/social-login', 'Sign in to continue'],
  ['/configurator', '/', 'Find takeaways near you'],
] as const) {
  test(`one step back from ${typed} leads to the page before`, async () => {
    await using app = await openApp({ platformWord: 'web', path: '/support' });
    const { page } = app;
    await shows(page, '/support', 'Support');
    await page.goto(new URL(typed, page.url()).href);
    await shows(page, path, heading);
    // The redirect has to replace the typed address. If it added an entry, this step would return
    // to the typed address and be sent forward again.
    await page.goBack();
    await shows(page, '/support', 'Support');
  });
}

test('one step back from a menu that was loaded anew under a dish leads to the list', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/location/york/YO19TA' });
  const { page } = app;
  const takeaway = page.getByTestId(/takeaway_detailed_press/).first();
  await takeaway.click();
  const dish = page.getByTestId(/recommentation_item_text/).first();
  await dish.click();
  await page.getByRole('dialog').waitFor();
  // The dish is still open at this moment, so the page starts again under it. One step back must
  // then pass the menu as well and reach the list.
  await page.reload();
  // A locator looks its element up at each use, so the same one serves after the reload.
  await dish.waitFor();
  await page.goBack();
  await takeaway.waitFor();
  await page.waitForURL((url) => url.pathname === '/location/york/YO19TA');
});

test('a dish that was added from its own address stays closed when the page is loaded anew', async () => {
  await using app = await openApp({ flavour: 'customer', platformWord: 'web', path: '/order-now' });
  const { page } = app;
  const sheet = page.getByRole('dialog');
  await page.getByText('Garlic Bread', { exact: true }).first().click();
  await sheet.waitFor();
  await page.reload();
  const add = sheet.getByRole('button', { name: /^add\s*\d/i });
  // The sheet has to open again from the address alone.
  await add.waitFor();
  const pages = await page.evaluate(() => history.length);
  await add.click();
  await page.waitForURL((url) => url.pathname === '/order-now/starters');
  // Adding the dish changes the address without making the history longer. An additional entry
  // would let a step back open the dish again.
  assert.equal(await page.evaluate(() => history.length), pages);
  await page.getByRole('button', { name: /1 item/i }).waitFor();
});

test('one step back from a basket that has got its address leads to the menu', async () => {
  const path = '/york/ouse-bridge-pizza-grill/ordernow';
  await using app = await openApp({ platformWord: 'web', path });
  const { page } = app;
  const press = (name: RegExp) => page.getByRole('button', { name }).last().click();
  await page.getByText('Sides').last().click();
  await page.getByText('Fries', { exact: true }).last().click();
  await press(/^add\s*3\.00/i);
  await press(/1 item\s*3\.00/i);
  // A postcode, one of the addresses found for it and the kind of building complete the delivery
  // address.
  await page.getByRole('searchbox').fill('YO1 9TA');
  await press(/^2 Fossgate/);
  await page.getByRole('radio', { name: 'House' }).click();
  await press(/^save/i);
  // Waiting for the dialog to go and for the plain basket address makes sure that the step back
  // starts from the basket itself.
  await page.getByRole('dialog').first().waitFor({ state: 'detached' });
  await page.waitForURL((url) => url.pathname === '/basket');
  await page.goBack();
  await page.waitForURL((url) => url.pathname === path);
});

test('a basket that is emptied after a reload asks anew where to deliver', async () => {
  const path = '/york/ouse-bridge-pizza-grill/ordernow';
  await using app = await openApp({ platformWord: 'web', width: 390, path, signedIn: DEMO_EMAIL });
  const { page } = app;
  const press = (name: RegExp) => page.getByRole('button', { name }).last().click();
  // Ends by pressing Close on what opens with the basket, so it only succeeds if the basket asks
  // for an address. That makes its second call the real check of this test.
  async function openBasketOfFries() {
    await page.getByText('Sides').last().click();
    await page.getByText('Fries', { exact: true }).last().click();
    await press(/^add\s*3\.00/i);
    await press(/1 item\s*3\.00/i);
    await press(/^close$/i);
  }
  await openBasketOfFries();
  await page.reload();
  await press(/^close$/i);
  await press(/^delete item: fries/i);
  // The end anchor tells this button, which confirms, from the one before, whose name goes on with
  // the dish.
  await press(/^delete item$/i);
  await page.waitForURL((url) => url.pathname === path);
  await openBasketOfFries();
});

test('turning a tablet keeps the page and the history', async () => {
  await using app = await openApp({
    platformWord: 'web',
    ...UPRIGHT,
    path: '/account',
    signedIn: DEMO_EMAIL,
  });
  const { page } = app;
  const tab = (name: string) => page.getByRole('navigation').getByRole('link', { name });
  async function showsList() {
    await page
      .getByRole('main')
      .getByTestId(/takeaway_list_screen/)
      .first()
      .waitFor();
    // The rest of the path depends on the place, so only its beginning is compared.
    await page.waitForURL(({ pathname }) => pathname.startsWith('/location'));
  }
  await tab('Orders').click();
  await shows(page, '/orderHistory', 'PREVIOUS ORDERS');
  await tab('Home').click();
  await showsList();
  // The history now holds account, orders and home, and stands at orders. Both turns below must
  // keep all three.
  await page.goBack();
  await shows(page, '/orderHistory', 'PREVIOUS ORDERS');

  await page.setViewportSize(ON_ITS_SIDE);
  // The wide layout has its navigation in the banner, so its arrival tells that the layout has
  // changed. Checking the page earlier could pass on the old layout.
  await page.getByRole('banner').getByRole('navigation').waitFor();
  await shows(page, '/orderHistory', 'PREVIOUS ORDERS');
  await page.goBack();
  await shows(page, '/account', 'Account');
  await page.goForward();
  await shows(page, '/orderHistory', 'PREVIOUS ORDERS');

  await page.setViewportSize(UPRIGHT);
  await page.getByRole('banner').getByRole('navigation').waitFor({ state: 'detached' });
  await shows(page, '/orderHistory', 'PREVIOUS ORDERS');
  await tab('Orders').and(page.locator('[aria-current=page]')).waitFor();
  // Home was left by a step back before the first turn. That it can still be reached forward shows
  // that neither turn added an entry, which would have cut it off.
  await page.goForward();
  await showsList();
  assert.deepEqual(app.complaints, []);
});

test('one step back closes a dialog, the next one leaves its page', async () => {
  const path = '/york/ouse-bridge-pizza-grill/ordernow';
  await using app = await openApp({ platformWord: 'web', width: 390, path, signedIn: DEMO_EMAIL });
  const { page } = app;
  const press = (name: RegExp) => page.getByRole('button', { name }).last().click();
  // This one has a step of its own in the history.
  await press(/^more$/i);
  const sheet = page.getByRole('dialog', { name: 'More' });
  await sheet.waitFor();
  // It waits for another page, which doesn't come.
  page.goBack().catch(() => {});
  await sheet.waitFor({ state: 'detached' });
  await page.getByText('Sides').last().click();
  await page.getByText('Fries', { exact: true }).last().click();
  await press(/^add\s*3\.00/i);
  await press(/1 item\s*3\.00/i);
  await press(/^close$/i);
  await page.getByText('Coupon code', { exact: true }).last().click();
  const dialog = page.getByRole('dialog', { name: 'Coupon code' });
  await dialog.waitFor();
  // Not awaited either, as this step also only closes a dialog; the catch keeps its late failure
  // from ending the run.
  page.goBack().catch(() => {});
  await dialog.waitFor({ state: 'detached' });
  // The first step has used up the dialog only, so the basket is still the current page.
  assert.equal(new URL(page.url()).pathname, '/basket');
  await page.goBack();
  await page.waitForURL((url) => url.pathname !== '/basket');
});
