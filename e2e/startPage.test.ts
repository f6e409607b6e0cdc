import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { itemNamed } from '../service/data/menus/buildMenu.ts';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { CUSTOMER_STORE_ID } from '../service/data/stores.ts';
import { knownStore } from '../service/requestedStore.ts';
import { accessibilityFaults } from './accessibility.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const openStartPage = () => openApp({ host: '', platformWord: 'web' });
const frameOf = (page: Page, app: string) => page.frameLocator(`[src*="//${app}."]`);

test('the start page shows the chosen app as phone and as site, and makes the back end fail', async () => {
  await using app = await openStartPage();
  const { page, service } = app;
  await page.getByText('Customer').click();
  await page.getByText('iOS').click();
  await frameOf(page, 'customer-iphone').getByRole('heading').first().waitFor();
  await frameOf(page, 'customer-site').getByRole('heading').first().waitFor();
  // The phone is scaled to the window.
  assert.equal(await page.evaluate(() => document.documentElement.scrollHeight - innerHeight), 0);

  const said = page.waitForResponse('**/local/faults');
  await page.getByText('Failing').click();
  await said;
  const answer = await service.request('/api.yumvia.test/lookup');
  assert.equal(answer.status, 500);
});

test('a setting is found, changed and reset by keyboard, and the app follows where it is', async () => {
  await using app = await openStartPage();
  const { page } = app;
  const { keyboard } = page;
  const phone = page.frame({ url: /market-phone/ });
  await phone?.goto(new URL('/account', phone.url()).href);
  const offers = frameOf(page, 'market-phone').getByText('Offers', { exact: true });
  await offers.waitFor();
  assert.equal(await page.getByRole('searchbox').count(), 0);

  await page.getByRole('button', { name: 'Workbench' }).press('Enter');
  await page.getByRole('searchbox').fill('offer tab');
  // Several would make this fail.
  await page.getByRole('switch').waitFor();
  const reloaded = page.waitForResponse(/market-phone.*featuregate\/default/);
  await page.getByRole('switch', { name: 'show_offer_tab_option' }).press('Space');
  await page.getByRole('button', { name: 'Reset show_offer_tab_option' }).waitFor();
  await reloaded;
  await frameOf(page, 'market-phone').getByRole('tablist').getByText('Orders').waitFor();
  await offers.waitFor({ state: 'hidden' });
  assert.deepEqual(await accessibilityFaults(page), []);

  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await offers.waitFor();
  assert.deepEqual(app.service.backEnd.settings.changes(), {});
  await keyboard.press('Escape');
  await page.locator('[aria-expanded="false"]:focus').waitFor();
});

test('a search turns to the takeaway that it names', async () => {
  await using app = await openStartPage();
  const { page } = app;
  await page.getByRole('button', { name: 'Workbench' }).click();
  await page.getByRole('searchbox').fill('ember slug_name');
  assert.match(
    await page.getByRole('textbox', { name: 'slug_name', exact: true }).inputValue(),
    /^ember/,
  );
});

test('both apps start signed in as a sample customer', async () => {
  await using app = await openStartPage();
  const { page } = app;
  await page.getByRole('button', { name: 'Workbench' }).click();
  await page.getByText('Sign in').click();
  const profiles = ['market-phone', 'market-site'].map((name) =>
    page.waitForResponse(new RegExp(`//${name}\\..*/consumer/profile`)),
  );
  await page.getByRole('button', { name: DEMO_EMAIL }).click();
  for (const profile of await Promise.all(profiles)) {
    assert.equal((await profile.json()).email, DEMO_EMAIL);
  }
});

test('a dish is sold out and a takeaway closed in the workbench, which lists the coupons too', async () => {
  await using app = await openStartPage();
  const { page, service } = app;
  const tavola = knownStore(CUSTOMER_STORE_ID);
  const { menus, settings } = service.backEnd;
  await page.getByRole('button', { name: 'Workbench' }).click();
  await page.getByText('Dishes', { exact: true }).click();
  await page.getByRole('combobox', { name: 'Takeaway' }).selectOption('Tavola');
  await page.getByRole('searchbox').fill('minestrone');

  const price = page.getByRole('textbox', { name: 'Price of Minestrone' });
  await price.fill('6.25');
  await price.press('Tab');
  await page.getByRole('switch', { name: 'Minestrone is on sale' }).uncheck();
  await eventually(async () => {
    const { price: asked, soldOut } = itemNamed(menus.of(tavola), 'Minestrone');
    assert.deepEqual([asked, soldOut], [6.25, true]);
  });
  assert.deepEqual(await accessibilityFaults(page), []);

  const closed = page.waitForResponse('**/local/settings/*.collection');
  await page.getByRole('switch', { name: 'Open' }).uncheck();
  await closed;
  assert.equal(settings.takeaway(tavola).store_status.delivery, 'closed');

  await page.getByText('Coupons', { exact: true }).click();
  await page.getByText('TASTY10').waitFor();
  assert.deepEqual(await accessibilityFaults(page), []);
});

test('a mail shows in the inbox as it is sent, and its link opens on the site', async () => {
  await using app = await openStartPage();
  const { page, service } = app;
  await page.getByRole('button', { name: 'Workbench' }).click();
  await page.getByText('Inbox', { exact: true }).click();
  await page.getByText('Nobody has got a mail').waitFor();

  const mail = { to: DEMO_EMAIL, subject: 'Your link', text: 'Open it.', path: '/offers?token=1' };
  service.backEnd.inbox.mail(mail);
  await page.getByRole('heading', { name: mail.subject }).waitFor();
  assert.deepEqual(await accessibilityFaults(page), []);
  await page.getByRole('button', { name: 'Open on the site' }).click();
  await page.locator('[data-frame=site][src$="/offers?token=1"]').waitFor();
});

test('the desk makes sample orders, answers whoever waits, and opens an order in the app', async () => {
  await using app = await openStartPage();
  const { page, service } = app;
  const { desk, orders } = service.backEnd;
  await page.getByRole('button', { name: 'Workbench' }).click();
  await page.locator('#drawer fieldset').getByText('Orders').click();
  await page.getByRole('button', { name: 'Make fresh ones' }).click();
  await page.getByText('Late', { exact: true }).waitFor();

  const late = orders.all().find(({ about }) => about === 'Late');
  assert.ok(late);
  desk.newDeliveryTime(late);
  await page.getByRole('button', { name: 'In 20 min' }).click();
  await page.getByText('The customer asks').waitFor({ state: 'detached' });
  assert.equal(orders.placed(late.id)?.asked?.answer, 'time');
  assert.deepEqual(await accessibilityFaults(page), []);

  const link = page.getByRole('combobox', { name: `Open the link of order ${late.id}` });
  await link.selectOption('phone /WALLET');
  await page.locator(`[data-frame=phone][src$="/${late.id}/WALLET"]`).waitFor();
});

test('the workbench opens the takeaway’s events on its site, and ends their pre-orders', async () => {
  await using app = await openStartPage();
  const { page } = app;
  await page.getByRole('button', { name: 'Workbench' }).click();
  await page.getByText('Tables', { exact: true }).click();
  await page.getByRole('switch', { name: 'Orders for events' }).check();
  await page.getByRole('switch', { name: 'Pasta Night' }).check();
  assert.deepEqual(await accessibilityFaults(page), []);
  // There the drawer covers the apps.
  await page.setViewportSize({ width: 390, height: 844 });
  await page.getByRole('button', { name: 'On the site' }).first().click();
  await page.locator('#drawer').waitFor({ state: 'hidden' });
  const site = frameOf(page, 'customer-site');
  await site.getByText('Pasta Night').waitFor();
  assert.equal(await site.getByText('PRE-ORDER', { exact: true }).count(), 0);
});
