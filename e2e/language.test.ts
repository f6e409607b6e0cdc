/*
 * Drives the app in a browser to see that a page shows one language at a time: when it opens in
 * that language, when the language's script comes late, and when another one is chosen on an open
 * screen. Every test opens an app of its own, which `await using` disposes of however the test
 * ends, and the browser they have in common closes after the last of them.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('the page says which language it is in, and has the letters for it', async () => {
  await using app = await openApp({ path: '/notifications', language: 'zh-hant' });
  await app.page.getByText('全部清除').waitFor();
  await app.page.locator('html[lang=zh-hant]').waitFor();
  const letters = app.page.locator('link[href^="/fonts/traditional"][media=all]');
  // A link element in the head has no box, so the default wait for visibility would run into its
  // timeout.
  await letters.waitFor({ state: 'attached' });
  assert.deepEqual(app.complaints, []);
});

test('a menu that was drawn before its language arrived has no text of another one', async () => {
  const path = '/york/night-owl-pizza/ordernow';
  await using app = await openApp({ platformWord: 'web', path, language: 'es' });
  const { page } = app;
  const shows = (text: string) => page.locator('#menu-section').getByText(text).first().waitFor();
  await shows('Se prepara en 12 min');

  // A gate for scripts whose file name begins with "es-": each such request hangs until letGo is
  // called, so the menu has to be drawn without its Spanish text first.
  const { promise: isDrawn, resolve: letGo } = Promise.withResolvers<void>();
  await page.route(/\/es-[^/]*\.js/, async (route) => {
    await isDrawn;
    await route.continue();
  });
  // Waits only until the new document has begun to arrive, since a wait for the whole load could
  // hang on the script that is held back.
  await page.reload({ waitUntil: 'commit' });
  await shows('Takes 12 mins to prepare');
  letGo();
  await shows('Se prepara en 12 min');
  await shows('El segundo a mitad de precio');
});

test('a checkout that is open when another language is chosen keeps no text of the old one', async () => {
  const path = '/york/ouse-bridge-pizza-grill/ordernow';
  await using app = await openApp({ platformWord: 'web', signedIn: DEMO_EMAIL, path });
  const { page } = app;
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();
  const press = (name: RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true }).last().click();
  await shown('Collection').click();
  await shown('Sides').click();
  await shown(/^Fries$/).click();
  await press(/^add\s*3\.00/i);
  await press(/1 item\s*3\.00/i);
  await shown('350 points available').waitFor();
  await shown(/^Yumvia Wallet$/).waitFor();

  await press(/^EN-GB/);
  await shown(/^Español/).click();
  await shown('350 puntos disponibles').waitFor();
  await shown(/^Monedero Yumvia$/).waitFor();
  // A count doesn't wait, so it stands after the waits for the Spanish texts; earlier it could
  // meet a page that is still changing.
  assert.equal(await page.getByText('Yumvia Wallet').filter({ visible: true }).count(), 0);
});
