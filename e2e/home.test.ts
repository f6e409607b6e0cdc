/*
 * Checks the home of a single takeaway in the customer flavour, signed in. One test pulls the page
 * to refresh it and then goes by way of a dish to the basket and back; the other holds back one
 * answer to see whether the page jumps when it comes.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a takeaway’s home leads to a dish and on to the basket, whose way back is the menu', async () => {
  await using app = await openApp({ flavour: 'customer', signedIn: 'demo@yumvia.test' });
  const { page, service } = app;
  // The number of these requests tells whether the page has fetched its offers anew.
  const offers = () => service.local.requests('offer/banner_original').length;
  const dish = page
    .getByRole('button', { name: 'Caprese Salad' })
    .or(page.getByText('Garlic Bread'));
  await dish.first().waitFor();

  // A mouse pulls the page down, as a finger does.
  await eventually(async () => assert.ok(offers() > 0));
  const before = offers();
  const title = await page.getByText('Our recommendations').boundingBox();
  const [x, y] = [(title?.x ?? 0) + 10, (title?.y ?? 0) + 10];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Moves in eight steps, so the page sees a drag rather than a single leap.
  await page.mouse.move(x, y + 200, { steps: 8 });
  await page.mouse.up();
  await eventually(async () => assert.equal(offers(), before + 1));

  await page.getByText('Garlic Bread').click();
  await page.getByRole('button', { name: /^add\b.*\d/i }).click();
  await page.getByRole('button', { name: 'Basket' }).click();
  const question = page.getByRole('dialog', { name: 'Choose a delivery address' });
  await question.getByRole('button', { name: 'Close' }).click();
  await question.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: 'Order now', selected: true }).waitFor();
});

test('a customer’s last order has its place on the home before it has come', async () => {
  await using app = await openApp({ flavour: 'customer', signedIn: 'demo@yumvia.test' });
  const { page } = app;
  // Holds the request for the last order until the first position has been measured.
  const orders = Promise.withResolvers<void>();
  await page.route(/recent\/order/, async (route) => {
    await orders.promise;
    await route.continue();
  });
  await page.getByRole('button', { name: 'Desserts' }).waitFor();
  const dishes = page.getByText('Our recommendations');
  await dishes.waitFor();
  const before = await dishes.boundingBox();
  orders.resolve();
  await page.getByRole('button', { name: /^reorder/i }).waitFor();
  const after = await dishes.boundingBox();
  // Small shifts pass: from 500 to 515 is fine, from 500 to 620 means that no place was kept.
  assert.ok(before && after && Math.abs(after.y - before.y) < 20, `${before?.y} → ${after?.y}`);
});
