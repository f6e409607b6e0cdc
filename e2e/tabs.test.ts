import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('tabs open by press and by key, and back leads to the first one', async () => {
  await using app = await openApp({ flavour: 'customer' });
  const { page } = app;
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const isOn = (name: string) => page.getByRole('tab', { name, exact: true, selected: true });

  await isOn('Home').waitFor();
  await tab('Order now').click();
  await isOn('Order now').waitFor();
  await tab('More').focus();
  await page.keyboard.press('Enter');
  await isOn('More').waitFor();
  await page.getByRole('heading', { name: 'Account' }).first().waitFor();
  await page.goBack();
  await isOn('Home').waitFor();

  // Orders belong to an account; until there is one, the tab itself stays closed.
  await tab('Orders').click();
  await page.getByRole('heading', { name: 'Sign in to continue' }).waitFor();
  await page.goBack();
  await isOn('Home').waitFor();
  assert.deepEqual(app.complaints, []);
});

test('the site’s tabs are links, and back leads through every page seen', async () => {
  const site = { flavour: 'customer', platformWord: 'web', path: '/order-now' } as const;
  await using app = await openApp({ ...site, width: 390 });
  const { page } = app;
  const tab = (name: string) => page.getByRole('link', { name, exact: true });
  const isOn = (name: string) => page.locator('[aria-current=page]', { hasText: name }).waitFor();

  await isOn('Order now');
  assert.equal(await tab('More').getAttribute('href'), '/account');
  assert.equal(await tab('Orders').getAttribute('href'), '/social-login');
  await tab('More').click();
  await isOn('More');
  await page.waitForURL('**/account');
  await page.reload();
  await isOn('More');
  await page.goBack();
  await isOn('Order now');
  await page.waitForURL('**/order-now');
});

test('a tab’s address opens it among the others', async () => {
  const path = '/offers/york/YO17HH';
  await using app = await openApp({ platformWord: 'web', width: 390, path });
  await app.page.locator('[aria-current=page]', { hasText: 'Offers' }).waitFor();
});
