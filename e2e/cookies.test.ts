/*
 * Tests the question about cookies: that a refusal holds, and that the question gets in the way of
 * nothing else. The apps are opened with `asksAboutCookies`, which brings the question up. The
 * first test follows one refusal through cookies, a second visit and the data layer of the visitor
 * counter. The others measure where `#footer_cookie` stands, or press buttons beside it at narrow
 * and wide sizes.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a visitor who refuses to be counted isn’t, and isn’t asked again', async () => {
  await using app = await openApp({ platformWord: 'web', asksAboutCookies: true });
  const { page } = app;
  await page.getByRole('button', { name: 'Manage settings' }).click();
  // These two must outlive the refusal, while `_visits` must go. They stand in alphabetical order,
  // as the sorted names are compared with them.
  const essentials = ['COOKIES_ACCEPTED', 'YVA'];
  await page.evaluate(
    (names) => {
      // biome-ignore lint/suspicious/noDocumentCookie: as a counter of visitors does it
      for (const name of names) document.cookie = `${name}=true; path=/`;
    },
    ['_visits', ...essentials],
  );
  const box = page.getByRole('main').getByRole('checkbox');
  // The only one here: another, which allows everything, would take the press.
  const accept = page.getByRole('button', { name: 'Accept' });
  // Takes the tick away, which is the refusal; accepting then saves it.
  await box.click();
  await accept.click();
  await page.getByText('Thanks! Your choice is saved.').first().waitFor();

  // The box remembers it, and whoever accepts that again has still refused.
  await page.goto(new URL('/cookies', page.url()).href);
  await accept.waitFor();
  assert.equal(await box.isChecked(), false);
  await accept.click();
  await page.waitForURL(({ pathname }) => pathname === '/');
  await page.getByRole('main').waitFor();
  await eventually(async () => {
    // Picks the names alone: "YVA=true; _visits=true" gives `YVA` and `_visits`.
    const names = await page.evaluate(() => document.cookie.match(/[^ ;=]+(?==)/g));
    assert.deepEqual(names?.sort(), essentials);
  });
  // Whoever counts visitors learns of the refusal before he starts, and hears nothing after it.
  await page.locator('#google_analytics').waitFor({ state: 'attached' });
  // The list holds two kinds of entries: commands, whose name is at index 0, and objects with an
  // `event`.
  const told = await page.evaluate(() => {
    const { dataLayer = [] } = window as { dataLayer?: { 0?: string; event?: string }[] };
    return dataLayer.map(({ 0: command, event }) => command ?? event);
  });
  // The consent must come first, since a counter that starts before it would count by its
  // defaults.
  assert.equal(told[0], 'consent');
  // Apart from consent, only the start of the tag manager may be there, and no event of the visit.
  assert.deepEqual(
    told.filter((name) => name !== 'consent'),
    ['gtm.js'],
  );
  assert.equal(await page.getByRole('button', { name: 'Manage settings' }).count(), 0);
});

test('the question leaves the tabs of a narrow site free, and falls to the foot without them', async () => {
  await using app = await openApp({
    flavour: 'customer',
    platformWord: 'web',
    width: 390,
    height: 800,
    asksAboutCookies: true,
  });
  const { page } = app;
  const standsAt = (foot: number) =>
    eventually(async () => {
      // While there is no box the comparison fails and is tried again, so the question may appear
      // or move late.
      const box = await page.locator('#footer_cookie').boundingBox();
      assert.equal(box && box.y + box.height, foot);
    });
  await standsAt(800);
  await page.getByText('View menu').first().click();
  // 60 pixels above the window's foot at 800, which leaves the tabs free.
  await standsAt(740);
  await page.getByRole('button', { name: 'Manage settings' }).click();
  await page
    .getByRole('link', { name: /cookies/i })
    .first()
    .click();
  // The page about cookies has no tabs, so the question drops back to the foot.
  await standsAt(800);
});

test('on a narrow site an order goes on beside the question', async () => {
  const site = { platformWord: 'web', width: 390, asksAboutCookies: true } as const;
  for (const [flavour, path, dish] of [
    // Its menu stands above tabs.
    ['customer', '/order-now', 'Garlic Bread'],
    ['market', '/york/ouse-bridge-pizza-grill/item/sides', 'Nuggets'],
  ] as const) {
    // Declared inside the loop, so the first app is disposed of before the second opens.
    await using app = await openApp({ ...site, flavour, path, signedIn: DEMO_EMAIL });
    const { page } = app;
    await page.getByRole('button', { name: 'Manage settings' }).waitFor();
    await page.getByText(dish, { exact: true }).first().click();
    // A press that the question would take fails.
    await page.getByRole('button', { name: /^add\s*\d/i }).click();
    await page.getByRole('button', { name: /1 item/i }).click();
    await page.waitForURL(/basket/);
  }
});

test('on a wide site the question covers no button of a dialog', async () => {
  const site = { platformWord: 'web', width: 1366, height: 660, asksAboutCookies: true } as const;
  await using app = await openApp({ ...site, path: '/delivery-address', signedIn: DEMO_EMAIL });
  const { page } = app;
  await page
    .getByRole('button', { name: /14 Southlands Road/ })
    .first()
    .click();
  const save = page.getByRole('dialog').getByRole('button', { name: /^(save|update)$/i });
  await eventually(async () => {
    // A limit of its own, so that a missing button ends this attempt and not the whole test.
    const button = await save.boundingBox({ timeout: 10_000 });
    const question = await page.locator('#footer_cookie').boundingBox();
    // The button may touch the question but not reach below its upper edge.
    assert.ok(button && question && button.y + button.height <= question.y);
  });
});
