/*
 * Checks that the address, the browser's history and the screen agree: on back, forward and
 * reload, after redirects, and when a screen fails to load or crashes. Most tests wait for the
 * address and for something on the screen, since one can change before the other. Some reach
 * further in, through the app's store, a changed built-in function or the calls recorded for
 * outside services. Responses are held back or aborted where the order of events is the point.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { eventually } from './eventually.ts';
import { createWalker } from './everyRoute/walker.ts';
import { closeBrowser, openApp } from './openApp.ts';
import { routeSamples } from './routeSamples.ts';
import { storeOf } from './storeOf.ts';

after(closeBrowser);

/**
 * Compares the whole path and leaves the query and the hash out of account.
 */
const isAt = (page: Page, path: string) => page.waitForURL((url) => url.pathname === path);

/** Until an outside service has been told this word. */
const isTold = (page: Page, word: string) =>
  page.waitForFunction((wanted) => {
    const { outsideCalls } = globalThis as unknown as { outsideCalls: () => unknown };
    return JSON.stringify(outsideCalls()).includes(`"${wanted}"`);
  }, word);

test('back, forward and reload lead where the address says', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/support' });
  const { page } = app;
  // The browser knows of a step before the app has taken it.
  const home = page.getByRole('link', { name: 'Home', exact: true });
  const shows = (path: string, name: string) =>
    Promise.all([isAt(page, path), page.getByRole('heading', { name }).waitFor()]);
  const isAtStart = () => shows('/', 'Find takeaways near you');
  const isAtSupport = () => shows('/support', 'Support');
  await home.click();
  await isAtStart();
  await page.goBack();
  await isAtSupport();
  await page.goForward();
  await isAtStart();
  await page.goBack();
  await isAtSupport();
  await page.reload();
  await isAtSupport();
});

test('the address of an empty basket leads to the start, and keeps nobody from going back', async () => {
  await using app = await openApp({ platformWord: 'web', width: 390, path: '/about-us' });
  const { page } = app;
  await page.getByRole('heading', { name: 'About us' }).waitFor();
  await page.goto(new URL('/basket', page.url()).href);
  await isAt(page, '/location');
  // Works only if the redirect took the place of the basket's entry in the history. Had it added
  // one, back would lead to /basket, which would send the user forward again.
  await page.goBack();
  await isAt(page, '/about-us');
});

test('a press that needs an account leads to sign-in, and back again', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/terms-and-use' });
  const { page } = app;
  const orders = page.getByRole('link', { name: 'Orders', exact: true });
  assert.equal(await orders.getAttribute('href'), '/social-login');
  await orders.click();
  // The press has to have added its entry first, or going back would leave the page of terms
  // itself.
  await page.waitForFunction(() => history.length > 2);
  await page.goBack();
  await orders.waitFor();
  await isAt(page, '/terms-and-use');
});

test('back on a page opened from a link leads to the start, however late the country is known', async () => {
  await using app = await openApp({ host: '' });
  const { page } = app;
  const country = Promise.withResolvers<void>();
  // Holds the answer about the country until the promise is resolved, which happens only after the
  // step back.
  await page.route(/location\/initial/, (route) => country.promise.then(() => route.continue()));
  // Turns //host/ into //customer-phone.host/support: the first replacement puts the app's name
  // before the host, the second swaps the closing slash for the path.
  await page.goto(page.url().replace('//', '//customer-phone.').replace(/\/$/, '/support'));
  await page.getByRole('button', { name: 'Back' }).first().click();
  await isAt(page, '/');
  country.resolve();
  await isTold(page, 'deep_linking_received');
  // By now the country is known and the opened link has been reported, so a late return to
  // /support would show here.
  assert.equal(new URL(page.url()).pathname, '/');
});

test('a page opened at its address is counted and described', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/york/smash-yard/info' });
  // A script element isn't displayed, so only its presence can be waited for.
  await app.page.locator('script#website_schema').waitFor({ state: 'attached' });
  await isTold(app.page, 'takeaway_details');
});

test('an odd address becomes the one that search engines know', async () => {
  await using app = await openApp({ platformWord: 'web', path: "/York/Joe's%20Pizza/info" });
  // Capitals become small and the encoded space a hyphen, while the apostrophe stays.
  await isAt(app.page, "/york/joe's-pizza/info");
});

test('a screen whose download failed can be asked for again', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/support' });
  const { page } = app;
  await page.getByRole('heading', { name: 'Support' }).waitFor();
  const code = /NotificationsScreen/;
  await page.route(code, (route) => route.abort());
  await page.goto(new URL('/notifications', page.url()).href);
  const again = page.getByRole('button', { name: 'Try again' });
  await again.waitFor();
  // Lifts only this block, and before the press, so that the new try can reach the network.
  await page.unroute(code);
  await again.click();
  await page.getByRole('heading', { name: 'Notifications' }).first().waitFor();
});

test('a screen that crashes keeps its header, is reported, and can be tried again', async () => {
  await using app = await openApp();
  const { page } = app;
  // The inbox sorts its rows by their dates while it is drawn.
  await page.addInitScript(() => {
    // The original is kept, because the replacement passes on to it whatever it doesn't fail on.
    const { localeCompare } = String.prototype;
    String.prototype.localeCompare = function (this: string, other: string) {
      // Fails for text that begins like a date, such as "2026-03-04", and leaves other comparisons
      // alone. The mark on window ends that, and since a reload would lose it, the screen has to
      // recover within the same document.
      if (/^\d{4}-/.test(this) && !('isMended' in window)) throw new Error('no such date');
      return localeCompare.call(this, other);
    };
  });
  // Begins to listen before the navigation, as the report may go out while the screen is first
  // drawn.
  const report = page.waitForRequest((sent) =>
    /App Crash - no such date/.test(sent.postData() ?? ''),
  );
  await page.goto(new URL('/notifications', page.url()).href);
  const again = page.getByRole('main').getByRole('button', { name: 'Try again' });
  await again.waitFor();
  await page.getByRole('banner').getByRole('button', { name: 'Back' }).waitFor();
  await report;
  await page.evaluate(() => Object.assign(window, { isMended: true }));
  await again.press('Enter');
  await page.getByText('Welcome!').waitFor();
  // The button that was pressed goes away with the error, so the focus has to move to the main
  // part and not get lost.
  await page.locator('[role="main"]:focus').waitFor();
});

for (const [name, width] of [
  [/Tavola/, 1280],
  ['About', 390],
] as const) {
  test(`the link ${name} leads to the start, and back to the page that it has left`, async () => {
    await using app = await openApp({
      flavour: 'customer',
      platformWord: 'web',
      width,
      path: '/order-now',
    });
    const { page } = app;
    await page.getByRole('link', { name }).click();
    await page.getByRole('heading', { name: 'Tavola' }).waitFor();
    await isAt(page, '/');
    await page.goBack();
    // The menu may still be in the document while hidden, so its mere presence would prove
    // nothing.
    await page.getByText('Starters').filter({ visible: true }).first().waitFor();
    await isAt(page, '/order-now');
  });
}

// The count at the end goes by the role attribute, because getByRole leaves hidden elements out. A
// second menu on top of the first would show there as a second tab of the same name.
test('a basket leads back to the menu below it, not to a second one', async () => {
  await using app = await openApp({ flavour: 'customer' });
  const { page } = app;
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true }).last().click();
  await press('View menu');
  await press(/^Tiramisu/);
  await press(/^ADD /);
  await press(/BASKET$/);
  await press('Cancel');
  await press('Back');
  await page.getByText('Starters').filter({ visible: true }).first().waitFor();
  // Pages below are there too, only hidden.
  assert.equal(await page.locator('[role="tab"]', { hasText: 'Order now' }).count(), 1);
});

test('the logo leads to the takeaways of the chosen address, not of the last search', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/support' });
  const { page } = app;
  await page.getByRole('heading').first().waitFor();
  const store = await storeOf(page);
  // The action below is dispatched only once the app's state says that it has opened, so that it
  // isn't mixed up with the start.
  await page.waitForFunction((held) => held.getState().yumviaHomeState.isAppOpen, store);
  // No screen can search yet.
  await store.evaluate((held) =>
    held.dispatch({
      type: 'get_takeaway_list_success',
      payload: [],
      actionItems: { town: 'York', postcode: 'YO1 7HH' },
      selectedAddress: { postcode: 'YO10 5DD' },
    }),
  );
  await page.getByRole('link', { name: 'Yumvia' }).click();
  // YO10 5DD is the chosen address and YO1 7HH the last search, so only the right one of the two
  // gives this path, without its space.
  await isAt(page, '/location/york/YO105DD');
});

test('a page keeps the title that it came with, and hands nothing on to any other', async () => {
  // Harmless markup, an event handler and a script in one value. Had the handler run, the page's
  // title would be 1.
  const discount = '<img alt="Half" src="/none" onerror="document.title = 1"><script>1</script>50';
  await using app = await openApp({
    flavour: 'customer',
    platformWord: 'web',
    path: '/support',
    settings: { 'takeaways.tavola.discount': discount },
  });
  const { page } = app;
  await page.addInitScript(() =>
    document.addEventListener(
      'readystatechange',
      () => {
        // Only a title with this attribute is replaced, and the new one lacks it. The first change
        // of readyState comes when the document has been parsed and before deferred scripts run,
        // so those find the replaced title.
        const title = document.querySelector('title[data-of-build]');
        if (title) title.outerHTML = '<title>Pizzas of York</title>';
      },
      { once: true },
    ),
  );
  await page.goto(new URL('/order-now', page.url()).href);
  await page.waitForLoadState('networkidle');
  assert.equal(await page.title(), 'Pizzas of York');
  await page.getByRole('link', { name: 'Reviews', exact: true }).first().click();
  // The title that the page came with holds for that page alone; the next screen has to set its
  // own.
  await page.waitForFunction(() => document.title.endsWith('Ratings & Reviews'));
  const canonical = page.locator('head > link[rel=canonical]');
  await eventually(async () => {
    assert.equal(new URL((await canonical.getAttribute('href')) ?? '').pathname, '/review');
  });

  // The front page has the takeaway's banners, of which nothing runs.
  await page.goto(new URL('/', page.url()).href);
  const banner = page.locator('#resp-offer0');
  await banner.getByText('50% off').waitFor();
  // The picture stays with its alt text, and the number follows it directly. A script whose tags
  // alone were removed would leave its 1 in between.
  assert.match(await banner.innerHTML(), /^<img [^>]*alt="Half"[^>]*>50% off/);
  assert.doesNotMatch(await banner.innerHTML(), /onerror/);
  await banner.click();
  await isAt(page, '/order-now');
});

test('a button at the edge widens no narrow page by its unseen press area', async () => {
  const site = { platformWord: 'web', width: 360, signedIn: DEMO_EMAIL } as const;
  await using app = await openApp(site);
  const { page } = app;
  const walker = await createWalker(page);
  for (const [route, button] of [
    ['view_order', 'Help'],
    ['post_review_modal', 'Send feedback'],
  ] as const) {
    await walker.open([route], routeSamples[route]);
    await page.getByRole('button', { name: button }).first().waitFor();
    // What reaches past the right edge counts towards scrollWidth even when it can't be seen, so a
    // press area 8 pixels too wide would give 368 here, not 360.
    assert.equal(await page.evaluate(() => document.documentElement.scrollWidth), site.width);
  }
});
