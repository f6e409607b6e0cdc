import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('somebody without an account pays in the basket with the wallet of his phone', async () => {
  const time = '2026-06-05T18:30:00';
  await using app = await openApp({ path: '/york/smash-yard/ordernow', time });
  const { page, service, complaints } = app;
  const shown = (text: string) => page.getByText(text).filter({ visible: true }).last();
  const button = (name: RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true }).last();
  const sheet = page.frameLocator('iframe[title="Wallet"]');

  await shown('Burgers').click();
  await shown('Double Smash').click();
  await shown('On its own').click();
  await button(/^add\s*8\.90/i).click();
  await button(/1 item\s*8\.90/i).click();
  // The basket asks where to bring it.
  await shown('Add address').waitFor();
  await shown('Collection').click();
  await button(/buy with google pay/i).click();
  await sheet.getByText('GBP 8.90').waitFor();
  await sheet.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.waitForURL(/order-tracking/);
  const tried = service.local.payments().map(({ outcome, named }) => [outcome, named]);
  assert.deepEqual(tried, [['paid', 890]]);
  assert.deepEqual(complaints, []);
});
