/*
 * Starts an app that knows no place, lets it find one from the phone's position, then reloads and
 * replaces it with a typed postcode.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a fresh app finds the takeaways where the phone is, and then those of a postcode', async () => {
  await using app = await openApp();
  const { page } = app;
  await page.getByRole('button', { name: 'Use my location' }).click();
  await page
    .getByRole('button', { name: /Marygate/ })
    .first()
    .waitFor();

  await page.reload();
  await page
    .getByRole('button', { name: /Marygate/ })
    .first()
    .click();
  await page.getByRole('heading', { name: 'Nearby addresses' }).waitFor();
  const field = page.getByRole('searchbox', { name: /postcode/i });
  await field.pressSequentially('ls63ab');
  // The wait begins before the click and is awaited after it, because a request sent in between
  // would otherwise be missed. Only the first half, LS6, is matched.
  const search = page.waitForRequest(/postcode=LS6/);
  await page
    .getByRole('button', { name: /LS6 3AB/ })
    .first()
    .click();
  await search;
  await field.waitFor({ state: 'detached' });
  assert.deepEqual(app.complaints, []);
});
