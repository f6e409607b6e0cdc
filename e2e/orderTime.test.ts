import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('the site of a takeaway asks first when the order is wanted, and keeps to it', async () => {
  await using app = await openApp({
    flavour: 'customer',
    platformWord: 'web',
    path: '/ordernow',
    time: '2026-06-05T12:00:00+01:00',
    settings: { 'takeaways.tavola.ask_postcode_first': 1 },
  });
  const { page, complaints } = app;
  const press = (name: RegExp, role: 'button' | 'radio' = 'button') =>
    page.getByRole(role, { name }).click();
  await press(/for later/, 'radio');
  await press(/^Date/);
  await press(/^Sunday 7 June/);
  await press(/^Time/);
  // The kitchen is full from then on.
  await page.getByRole('radio', { name: '06:05 PM', disabled: true }).waitFor();
  await press(/^08:05 PM/, 'radio');
  await press(/^confirm/i);

  // The time stands on the menu, and the sheet that changes it opens there.
  await press(/08:05 PM/);
  await page.getByRole('radio', { name: '08:05 PM', checked: true }).waitFor();
  assert.deepEqual(complaints, []);
});
