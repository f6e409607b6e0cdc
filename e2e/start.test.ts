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
