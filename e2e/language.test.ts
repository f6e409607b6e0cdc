import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('the page says which language it is in, and has the letters for it', async () => {
  await using app = await openApp({ path: '/notifications', language: 'zh-hant' });
  await app.page.getByText('全部清除').waitFor();
  await app.page.locator('html[lang=zh-hant]').waitFor();
  const letters = app.page.locator('link[href="/fonts/traditional.css"][media=all]');
  await letters.waitFor({ state: 'attached' });
  assert.deepEqual(app.complaints, []);
});
