/*
 * Opens a single takeaway's site and checks that its logo, name and icon are its own.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a takeaway’s site shows its own mark and its name', async () => {
  await using app = await openApp({
    flavour: 'customer',
    platformWord: 'web',
    path: '/notifications',
  });
  const logo = app.page.getByRole('link', { name: 'Tavola' });
  // It is enough that the image is in the document; it needn't be visible.
  await logo.locator('img[src*="/logo/tavola.svg"]').waitFor({ state: 'attached' });
  await logo.getByText('Tavola').waitFor();

  const icon = await app.page.evaluate(async () => {
    const address = document.querySelector('link[rel=icon]')?.getAttribute('href') ?? '';
    // Fetched to see that an image really comes; a suffix such as `; charset=utf-8` is cut off.
    return { address, type: (await fetch(address)).headers.get('content-type')?.split(';')[0] };
  });
  assert.deepEqual(icon, { address: '/icons/customer.svg', type: 'image/svg+xml' });
});
