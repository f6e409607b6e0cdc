import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('the start page shows the chosen app as phone and as site, and makes the back end fail', async () => {
  await using app = await openApp({ host: '', platformWord: 'web' });
  const { page, service } = app;
  await page.getByText('Customer').click();
  await page.getByText('iOS').click();
  await page.frameLocator('[src*="//customer-iphone."]').getByRole('heading').first().waitFor();
  await page.frameLocator('[src*="//customer-site."]').getByRole('heading').first().waitFor();

  const said = page.waitForResponse((answer) => answer.request().method() === 'POST');
  await page.getByText('Failing').click();
  await said;
  const answer = await service.request('/api.yumvia.test/lookup');
  assert.equal(answer.status, 500);
});
