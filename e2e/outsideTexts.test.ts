/*
 * Checks that texts and addresses from outside the app run no script in its pages, and that
 * addresses with keys or personal data are kept from counters and advertisers. Planted scripts
 * leave a mark in `localStorage`, or the page is searched for frames and tags that must not be
 * there. As the expected result is mostly that nothing happens, the tests first wait for a sign
 * that the page has got far enough. Sample policies and stores are changed in place, so the change
 * lasts for the rest of the process.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { RECEIPT_TOKENS } from '../service/data/pastOrders.ts';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { POLICIES } from '../service/data/policies.ts';
import { CUSTOMER_STORE_ID, STORES } from '../service/data/stores.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

/**
 * Holds no quotes, so it fits unchanged into an attribute, an address and a script.
 */
const RUN = 'localStorage.hasRun = 1';
/**
 * Three ways to run: a script element, the error handler of an image that can't load, and a link
 * that needs a press.
 */
const HOSTILE = `<p>Our rules</p><script>${RUN}</script><img src="/x" onerror="${RUN}">
  <a href="javascript:void(${RUN})">Read more</a>`;

const hasRun = (page: Page) => page.evaluate(() => 'hasRun' in localStorage);

test('the text of a policy runs no script in the phone app', async () => {
  for (const policy of Object.values(POLICIES).flat())
    Object.assign(policy, { description: HOSTILE });
  await using app = await openApp({ path: '/privacy' });
  const text = app.page.frameLocator('iframe');
  await text.getByText('Our rules').waitFor();
  await text.getByText('Read more').click();
  assert.equal(await hasRun(app.page), false);
});

test('an address that the back end names runs no script', async () => {
  await using app = await openApp({ platformWord: 'web', signedIn: DEMO_EMAIL });
  const { page } = app;
  // Browsers drop the leading space and the line break when they read an address, so this is still
  // a `javascript:` one, though a plain comparison of its beginning would miss it.
  await page.route(/card\/tokenization/, (route) =>
    route.fulfill({ json: { outcome: 'success', url: ` java\nscript:void(${RUN})` } }),
  );
  await page.goto(new URL('/saved-card-details', page.url()).href);
  await page.getByText('Add new card').click();
  // The message shows that the app has dealt with the answer; looking for the mark sooner would
  // prove nothing.
  await page.getByText('We can’t connect right now').first().waitFor();
  assert.equal(await hasRun(page), false);
});

test('an address cannot show a page as one of the app’s own', async () => {
  // `%ff` is not valid UTF-8, so `decodeURIComponent` throws on this value. In the paths below
  // `%70` is "p" and `%67` is "g": `/%70ayment` means `/payment`, but doesn't equal it as text.
  const evil = 'https%3A%2F%2Fevil.test%2F%ff';
  for (const [platformWord, path] of [
    ['web', `/%70ayment?url=${evil}`],
    ['web', `/%67iftcards/%70urchase?url=${evil}`],
    ['android', `/%70rivacy?urlToLoad=${evil}`],
  ] as const) {
    await using app = await openApp({ platformWord, path });
    await app.page.waitForLoadState('networkidle');
    const framed = await app.page.locator('iframe[src*="evil"]').count();
    assert.equal(framed, 0, path);
  }
});

test('a load that has shown a key is never counted, and no later one sees it', async () => {
  await using app = await openApp({ flavour: 'customer', platformWord: 'web' });
  const { page } = app;
  // Applies to loads from here on, not to the one that `openApp` has made, and runs before the
  // page's own scripts.
  await page.addInitScript(() => {
    // Kept in `localStorage`, so the list of addresses outlasts each load.
    const tell = () => localStorage.setItem('toldAt', `${localStorage.toldAt ?? ''} ${location}`);
    // As a counter does, which follows the visitor from page to page.
    const push = () => {
      tell();
      addEventListener('popstate', tell);
    };
    Object.assign(globalThis, { ranScripts: { push } });
  });
  const toldAt = () => page.evaluate(() => localStorage.toldAt ?? '');
  await page.goto(new URL('/order-tracking/900001?token=s3cret', page.url()).href);
  await page.waitForLoadState('networkidle');
  // Leads to an address without the key but within the same load, which must stay uncounted all
  // the same.
  await page.getByRole('link', { name: 'Menu' }).first().click();
  await page.waitForURL('**/order-now');
  await page.waitForLoadState('networkidle');
  assert.equal(await toldAt(), '');

  // A new load that begins at the menu has shown no key, so it is counted.
  await page.reload();
  await eventually(async () => assert.match(await toldAt(), /order-now/));
  // Over the front page, which was opened below the menu.
  const loads = page.waitForEvent('load');
  // The counter in this load now hears each `popstate`, so a step back to the address with the key
  // has to bring a new load, and the counter must not learn of it.
  await page.evaluate(() => history.go(-2));
  await loads;
  await page.waitForURL('**/*s3cret');
  await page.waitForLoadState('networkidle');
  assert.doesNotMatch(await toldAt(), /s3cret/);
});

test('a guest’s order is told to the advertiser, though by a load that hasn’t shown its key', async () => {
  const path = `/order-tracking/4095010/880101?c&token=${RECEIPT_TOKENS.guest}`;
  await using app = await openApp({ platformWord: 'web', path });
  const { page } = app;
  const tag = page.locator('#vpr-capture');
  // The load that shows the key only stores the order; the tag has to wait for the next load.
  await page.waitForFunction(() => localStorage.getItem('untoldOrder'));
  assert.equal(await tag.count(), 0);
  await page.goto(new URL('/', page.url()).href);
  await tag.waitFor({ state: 'attached' });
  await page.goto(new URL('/about-us', page.url()).href);
  await page.waitForLoadState('networkidle');
  // The order was told on the load before, and is not told twice.
  assert.equal(await tag.count(), 0);
});

test('pages whose address names somebody are not counted', async () => {
  const isCounted = (page: Page) => page.locator('#google_analytics, #facebook_pixel').count();
  await using app = await openApp({ platformWord: 'web' });
  const { page } = app;
  // Shows that the locator finds both tags on an ordinary page, without which the zeros below
  // would mean little.
  await eventually(async () => assert.equal(await isCounted(page), 2));
  const record = btoa(JSON.stringify({ first_name: 'Ann', phone: '07700900100' }));
  for (const path of [`/chat?data=${record}`, '/unsubscribe?email=ann%40home.test']) {
    await page.goto(new URL(path, page.url()).href);
    await page.waitForLoadState('networkidle');
    assert.equal(await isCounted(page), 0, path);
    if (path.startsWith('/chat')) await page.getByRole('button', { name: 'Chat' }).waitFor();
  }
});

test('a page that a server draws ahead and saves runs nothing that a takeaway has written', async () => {
  // Closes a script and a style element before it opens its own, so it would break out of either
  // holder.
  const name = `Tavola</script></style><script>${RUN}</script>`;
  const store = STORES.find(({ id }) => id === CUSTOMER_STORE_ID);
  Object.assign(store ?? {}, { name });
  await using app = await openApp({ flavour: 'customer', platformWord: 'web' });
  const { page } = app;
  await page.route(/responsive\.css/, (route) =>
    route.fulfill({ contentType: 'text/css', body: `:root { --primaryColor: ${name}; }` }),
  );
  // No letters are drawn for such a name.
  await page.route('**/logo/**', (route) => route.abort());
  for (const [path, holder] of [
    ['/order-now', 'script[type="application/ld+json"]'],
    ['/privacy', '.webViewScreen style'],
  ] as const) {
    await page.goto(new URL(`${path}?prerendering=1`, page.url()).href);
    // The name has to be in the holder before the page is saved, or there would be nothing to
    // check.
    await eventually(async () => {
      const texts = await page.locator(holder).allTextContents();
      assert.match(texts.join(), /Tavola/);
    });
    const scripts = await page.evaluate(
      (html) => {
        // In the live page the name is only text within its element. Its closing tag takes effect
        // when the saved HTML is parsed again, which `DOMParser` does without running scripts.
        const again = new DOMParser().parseFromString(html, 'text/html');
        return [...again.scripts].map(({ text }) => text);
      },
      await page.content(),
    );
    // Compares whole texts: a script that merely quotes the name passes, one that consists of the
    // planted code does not.
    assert.ok(!scripts.includes(RUN), path);
  }
});
