import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DEMO_ORDER_ID } from '../service/data/pastOrders.ts';
import { CUSTOMER_STORE_ID } from '../service/data/stores.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('the banner on an order’s page leads to the score game, and that back to the order', async () => {
  await using app = await openApp({
    path: `/order-tracking/${CUSTOMER_STORE_ID * 5}/${DEMO_ORDER_ID}`,
    signedIn: 'demo@yumvia.test',
    settings: {
      'switches.show_guess_score_option': true,
      'switches.order_tracking_config.custom_config': [
        { component: 'FootballBanner', status: 'ENABLED', props: {} },
      ],
    },
  });
  const { page } = app;
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Play more' }).click();
  for (const team of ['Northmark', 'Sudlandia'])
    await page.getByRole('button', { name: `Add: ${team}` }).click();
  const sent = page.waitForRequest((request) => request.url().includes('match/participant'));
  await page.getByRole('button', { name: 'SUBMIT' }).click();
  assert.equal((await sent).postDataJSON().order_id, DEMO_ORDER_ID);
  await page.getByRole('button', { name: 'Back to order' }).click();
  await page.getByRole('button', { name: 'Play more' }).waitFor();
});
