/*
 * Plays through payments in a browser against a local service, where two tabs, a reload or an odd
 * address could pay twice or lose the order. Each test opens an app with `openApp`, puts one
 * portion of fries worth 3.00 in the basket and goes on from there. What was paid is read from the
 * service's own list of payments, not from the page. At the end `complaints`, which the app
 * collects on the way, must be empty. `await using` ends each app with its test, even a failed
 * one, and the browser closes after the last.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';
import { storeOf } from './storeOf.ts';

after(closeBrowser);

/**
 * Hidden matches are dropped before `last()`, since a screen that was left can stay in the page
 * with the same button on it.
 */
const visible = (page: Page, name: RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

const SITE = {
  platformWord: 'web',
  signedIn: DEMO_EMAIL,
  path: '/york/ouse-bridge-pizza-grill/ordernow',
} as const;

const shownOn = (page: Page) => (text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).last();

/**
 * Leaves the page on the basket with one item of 3.00. The later steps look for "£3.00" in the pay
 * button, so another dish or price here breaks them all.
 */
async function fillBasket(page: Page) {
  const shown = shownOn(page);
  await shown('Collection').click();
  await shown('Sides').click();
  await shown(/^Fries$/).click();
  await visible(page, /^add\s*3\.00/i).click();
  await visible(page, /1 item\s*3\.00/i).click();
}

/**
 * Expects the basket to be open already, and returns only once the button offers to pay £3.00, so
 * that a caller may press it straight away.
 */
async function chooseCash(page: Page) {
  const shown = shownOn(page);
  await shown('Payment options').waitFor();
  await shown(/^Change$/).click();
  await shown(/^Cash$/).click();
  await visible(page, /^pay £3\.00/i).waitFor();
}

test('an order is paid once, and opens in the other tab that was about to pay it', async () => {
  await using app = await openApp(SITE);
  const { page, service, complaints } = app;
  await fillBasket(page);
  await chooseCash(page);

  const store = await storeOf(page);
  // Written out at once, because the second tab starts from what is stored and would otherwise
  // open without this basket and the choice of cash.
  await store.evaluate((held) => held.persistor?.flush());
  const other = await page.context().newPage();
  // The wait for the cart's answer starts together with the loading; begun afterwards, it could
  // miss an answer that had already come.
  await Promise.all([other.waitForResponse(/consumer\/cart/), other.goto(page.url())]);
  await visible(other, /^pay £3\.00/i).waitFor();
  await visible(page, /^pay £3\.00/i).click();
  await page.waitForURL(/order-tracking/);
  await shownOn(page)(/^Order ID: /).waitFor();
  // Whatever it asks the service next finds the order too.
  await visible(other, /^pay £3\.00/i)
    .click({ timeout: 2000 })
    .catch(() => {});
  // The other tab has to reach the order whether or not the press above landed, which is why a
  // failed press is ignored there.
  await other.waitForURL(/order-tracking/);
  const tried = service.local.payments().map(({ way, total, outcome }) => [way, total, outcome]);
  // One attempt in all, not just one success. Totals are in pence: fries at £3.00 make 300.
  assert.deepEqual(tried, [['CASH', 300, 'paid']]);
  assert.deepEqual(complaints, []);
});

test('a phone shows why a saved card wasn’t charged', async () => {
  await using app = await openApp({ signedIn: DEMO_EMAIL, path: SITE.path });
  const { page, service, complaints } = app;
  const shown = shownOn(page);
  await fillBasket(page);
  await visible(page, /^checkout/i).click();
  await visible(page, /^payment options/i).click();
  await shown(/4242/).click();
  await page.getByLabel('CVV').fill('999');
  await visible(page, /^pay £3\.00/i).click();

  const why = shown('Please enter a valid CVV');
  await why.waitFor();
  // Being in the page is not enough: the point one pixel inside the lower left corner must belong
  // to the message itself. Something lying over it, or a scroll that takes it out of the window,
  // makes this false.
  const isSeen = () =>
    why.evaluate((words) => {
      const { left, bottom } = words.getBoundingClientRect();
      return document.elementFromPoint(left + 1, bottom - 1) === words;
    });
  await eventually(async () => assert.ok(await isSeen()));

  // The page comes to rest, and the button takes the next press.
  await page.waitForTimeout(1500);
  await shown('Payment options').hover();
  // Scrolls the message out of sight, so that the second refusal has to bring it back by itself.
  // The wheel turns whatever lies under the mouse, hence the hover before it.
  await page.mouse.wheel(0, -2000);
  await eventually(async () => assert.ok(!(await isSeen())));
  await visible(page, /^pay £3\.00/i).click();
  const outcomes = () => service.local.payments().map(({ outcome }) => outcome);
  // Two entries prove that the second press reached the service, so the message seen next isn't
  // just left over from the first.
  await eventually(async () => assert.deepEqual(outcomes(), ['challenged', 'challenged']));
  await eventually(async () => assert.ok(await isSeen()));
  assert.deepEqual(complaints, []);
});

test('an order that was placed while the page was being loaded again opens', async () => {
  await using app = await openApp(SITE);
  const { page, service, complaints } = app;
  await fillBasket(page);
  await chooseCash(page);

  // The payment ends between the press on "reload" and the new page.
  const reloads = page.waitForRequest('**/basket');
  // The confirmation is held until the reload has asked for the page again, and so can't finish
  // before it.
  await page.route('**/cart/*/confirm', async (route) => {
    await reloads;
    await route.continue();
  });
  // The new page is held in turn until the old one has moved on to the tracking address. Both
  // routes must stand before the press, or the requests pass unhindered.
  await page.route('**/basket', async (route) => {
    await page.waitForEvent('framenavigated', () => page.url().includes('order-tracking'));
    await route.continue();
  });
  await visible(page, /^pay £3\.00/i).click();
  await page.reload();
  await shownOn(page)(/^Order ID: /).waitFor();
  assert.equal(service.local.payments().length, 1);
  assert.deepEqual(complaints, []);
});

test('the address of a bank’s page leads back to the basket, or past an empty one', async () => {
  await using app = await openApp({ ...SITE, width: 390 });
  const { page, complaints } = app;
  await fillBasket(page);
  const total = shownOn(page)('Total: 3.00');
  await total.waitFor();
  // Loads the address afresh, as a return from outside would. With a basket in store its total
  // must show again.
  await page.goto(new URL('/payment', page.url()).href);
  await total.waitFor();

  // A second app has nothing in its basket, so the same address must lead on to where the menu is
  // offered.
  await using site = await openApp({ flavour: 'customer', platformWord: 'web', path: '/payment' });
  await site.page.getByText('View menu').first().waitFor();
  assert.deepEqual([...complaints, ...site.complaints], []);
});

/** As the browser of a social app on Android names itself. */
const IN_SOCIAL_APP =
  'Mozilla/5.0 (Linux; Android 14; Pixel 7; wv) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/142.0.0.0 Mobile Safari/537.36 [FB_IAB/FB4A;FBAV/500.0.0.0;]';

test('a browser inside another app offers what can pay there, and a guest’s form outlives a look at the policy', async () => {
  await using app = await openApp({ platformWord: 'web', width: 390, height: 844 });
  const { page, complaints } = app;
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setUserAgentOverride', { userAgent: IN_SOCIAL_APP });
  // The override counts only for what is loaded after it, so the page that `openApp` loaded has to
  // be left for a new one.
  await page.goto(new URL(SITE.path, page.url()).href);
  await fillBasket(page);
  await visible(page, /^checkout/i).click();
  const guest = visible(page, /continue as guest/i);
  // The button takes no press while the basket is priced anew.
  await eventually(async () => {
    await visible(page, /^pay £3\.00/i)
      .click({ timeout: 1000 })
      .catch(() => {});
    // This wait decides the round: a press that was swallowed leaves the button for guests
    // missing, and `eventually` presses again.
    await guest.waitFor({ timeout: 1000 });
  });
  await guest.click();
  const name = page.getByLabel(/^first name/i);
  await name.fill('Ann');
  await page.getByRole('link', { name: 'Privacy policy' }).filter({ visible: true }).last().click();
  await shownOn(page)('How we use your data').waitFor();
  await page.goBack();
  await name.waitFor();
  assert.equal(await name.inputValue(), 'Ann');
  assert.deepEqual(complaints, []);
});
