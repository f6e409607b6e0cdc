/*
 * Checks that the card for the app appears on a narrow web page, leaves the dish dialog usable,
 * and stays away after it was closed, even when the page is loaded anew.
 */
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const site = {
  flavour: 'customer',
  platformWord: 'web',
  width: 390,
  settings: { 'takeaways.tavola.HIDE_APP_INSTALL_POPUP': 'DISABLED' },
} as const;

test('a takeaway’s site tells phones of its app until they close the card', async () => {
  await using app = await openApp({ ...site, path: '/order-now' });
  const { page } = app;
  const card = page.getByRole('complementary', { name: 'Download our app' });
  await card.waitFor();
  await page.getByText('Garlic Bread').first().click();
  // A press that the card would take fails.
  await page
    .getByRole('dialog')
    .getByRole('button', { name: 'Add', exact: false })
    .last()
    .click({ trial: true });
  await page.keyboard.press('Escape');
  await card.getByRole('button', { name: 'Close' }).click();
  await card.waitFor({ state: 'detached' });
  await page.reload();
  await page.getByRole('link', { name: 'Order now', exact: true }).first().waitFor();
  // A card that hasn't come yet counts as detached, so the page must first come to rest.
  await page.waitForLoadState('networkidle');
  await card.waitFor({ state: 'detached' });
});
