import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { APP_NAMES, describeApp } from '../service/site/apps.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

for (const name of APP_NAMES) {
  test(`${name} opens, and nothing complains`, async () => {
    await using app = await openApp(describeApp(name));
    await app.page.getByRole('heading').first().waitFor();
    assert.deepEqual(app.complaints, []);
  });
}

test('a first start that fails says so, and “Try again” brings the page that was asked for, and the logo', async () => {
  const faults = [{ mode: 'error' }] as const;
  await using app = await openApp({ platformWord: 'web', path: '/old/notification', faults });
  const tryAgain = app.page.getByRole('button', { name: 'Try again' });
  await app.page.getByText('Check your connection').first().waitFor();
  app.service.local.setFault({ mode: 'normal' });
  await tryAgain.click();
  await app.page.getByRole('heading', { name: 'Notifications' }).waitFor();
  await app.page.locator('#header_logo_img:visible').waitFor();
});

test('a browser that is to keep nothing shows a menu and fills a basket', async () => {
  await using app = await openApp({ platformWord: 'web' });
  const { page } = app;
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('The operation is insecure.', 'SecurityError');
    };
    Object.defineProperties(window, {
      localStorage: { get: refuse },
      sessionStorage: { get: refuse },
      BroadcastChannel: { value: refuse },
    });
    IDBFactory.prototype.open = refuse;
    LockManager.prototype.request = async () => refuse();
  });
  await page.goto(new URL('/york/ouse-bridge-pizza-grill/ordernow', page.url()).href);
  await page.getByRole('navigation', { name: 'Menu' }).getByText('Sides').click();
  await page.getByRole('button', { name: /Onion Rings/ }).click();
  await page.getByRole('button', { name: /^ADD 3.50/ }).click();
  await page.getByRole('status').filter({ hasText: 'Basket: 1 Item 3.50' }).waitFor();
});

test('a browser that is too old says so, and starts nothing', async () => {
  await using app = await openApp({ platformWord: 'web' });
  await app.page.addInitScript('delete Array.prototype.findLast');
  await app.page.reload();
  await app.page.getByText('This browser is too old').waitFor();
  assert.equal(await app.page.locator('#root').count(), 0);
  assert.deepEqual(app.complaints, []);
});
