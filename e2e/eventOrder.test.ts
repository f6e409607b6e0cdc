/*
 * Takes an order on a customer site from an event to its tracking page, then compares it with the
 * payments that the local service has noted. The table is chosen twice, 12B with the event and
 * Table 10 after the dish, so the tracking page shows which choice counted. Each press waits for
 * what the one before it brings up, so the steps work only in this order.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a site leads to its events, and the order is paid for the table that was chosen last', async () => {
  const settings = { 'takeaways.tavola.is_event_ordering_enabled': true };
  const options = { flavour: 'customer', platformWord: 'web', path: '/order-now' } as const;
  await using app = await openApp({ ...options, signedIn: DEMO_EMAIL, settings });
  const { page, service, complaints } = app;
  const visible = (name: string | RegExp, role: 'button' | 'radio' = 'button') =>
    page.getByRole(role, { name }).filter({ visible: true }).last();
  // Screens can repeat a text, and Playwright refuses to click when several elements match, so the
  // last visible one is taken.
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();

  await visible(/^Pasta Night/).click();
  await visible('12B', 'radio').click();
  await visible(/^Time/).click();
  await visible(/^8:00 PM/, 'radio').click();
  await visible('CONFIRM').click();

  await shown(/^Tiramisu$/).click();
  await visible(/^add/i).click();
  await visible(/1 item/i).click();
  await shown('12B').click();
  await visible('Table 10', 'radio').click();
  await shown('Table 10').waitFor();
  await shown(/^Change$/).click();
  await shown(/^Cash$/).click();
  await visible(/^pay £/i).click();
  await page.waitForURL(/order-tracking/);
  await shown(/Table 10/).waitFor();
  // Anything in the rest is a second payment for one order. With no payment at all, the slot below
  // reads "undefined" and the match fails.
  const [payment, ...others] = service.local.payments();
  assert.match(String(payment?.slot), / 20:00:00$/);
  assert.deepEqual(others, []);
  assert.deepEqual(complaints, []);
});
