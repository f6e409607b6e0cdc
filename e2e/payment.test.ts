import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { closeBrowser, openApp } from './openApp.ts';
import { storeOf } from './storeOf.ts';

after(closeBrowser);

const visible = (page: Page, name: RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

test('an order is paid once, and opens in the other tab that was about to pay it', async () => {
  const path = '/york/ouse-bridge-pizza-grill/ordernow';
  await using app = await openApp({ platformWord: 'web', signedIn: DEMO_EMAIL, path });
  const { page, service, complaints } = app;
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();

  await shown('Collection').click();
  await shown('Sides').click();
  await shown(/^Fries$/).click();
  await visible(page, /^add\s*3\.00/i).click();
  await visible(page, /1 item\s*3\.00/i).click();
  await shown('Payment options').waitFor();
  await shown(/^Change$/).click();
  await shown(/^Cash$/).click();
  await visible(page, /^pay £3\.00/i).waitFor();

  const store = await storeOf(page);
  await store.evaluate((held) => held.persistor?.flush());
  const other = await page.context().newPage();
  await Promise.all([other.waitForResponse(/consumer\/cart/), other.goto(page.url())]);
  await visible(other, /^pay £3\.00/i).waitFor();
  await visible(page, /^pay £3\.00/i).click();
  await page.waitForURL(/order-tracking/);
  await shown(/^Order ID: /).waitFor();
  // Whatever it asks the service next finds the order too.
  await visible(other, /^pay £3\.00/i)
    .click({ timeout: 2000 })
    .catch(() => {});
  await other.waitForURL(/order-tracking/);
  const tried = service.local.payments().map(({ way, total, outcome }) => [way, total, outcome]);
  assert.deepEqual(tried, [['CASH', 300, 'paid']]);
  assert.deepEqual(complaints, []);
});
