import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const isAt = (page: Page, path: string) => page.waitForURL((url) => url.pathname === path);

test('back, forward and reload lead where the address says', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/support' });
  const { page } = app;
  await page.getByRole('link', { name: 'Home', exact: true }).click();
  await isAt(page, '/');
  await page.goBack();
  await isAt(page, '/support');
  await page.goForward();
  await isAt(page, '/');
  await page.goBack();
  await page.reload();
  await page.getByRole('link', { name: 'Home', exact: true }).waitFor();
  await isAt(page, '/support');
});

test('a press that needs an account leads to sign-in, and back again', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/terms-and-use' });
  const { page } = app;
  const orders = page.getByRole('link', { name: 'Orders', exact: true });
  assert.equal(await orders.getAttribute('href'), '/social-login');
  await orders.click();
  await page.waitForFunction(() => history.length > 2);
  await page.goBack();
  await orders.waitFor();
  await isAt(page, '/terms-and-use');
});

test('back on a page opened from a link leads to the start of the app', async () => {
  await using app = await openApp({ flavour: 'customer', path: '/support' });
  const { page } = app;
  // The link itself is followed once the country's configuration has arrived.
  await page.waitForLoadState('networkidle');
  await page.getByRole('button', { name: 'Back' }).first().click();
  await isAt(page, '/home');
});
