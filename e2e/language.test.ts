import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('the page says which language it is in, and has the letters for it', async () => {
  const country = { id: 1, iso: 'GB', name: 'United Kingdom', flag: 'gb' };
  const language = { default: { name: '繁體中文', code: 'zh-hant', key: 'zh-hant' }, options: [] };
  const body = { country, language };
  const faults = [{ mode: 'replaced', path: 'location/initial', body }] as const;
  await using app = await openApp({ path: '/notifications', faults });
  await app.page.getByText('沒有新通知').waitFor();
  assert.equal(await app.page.locator('html').getAttribute('lang'), 'zh-hant');
  const letters = app.page.locator('link[href="/fonts/traditional.css"]');
  assert.equal(await letters.getAttribute('media'), 'all');
  assert.deepEqual(app.complaints, []);
});
