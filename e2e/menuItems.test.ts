/*
 * Checks the dishes of a phone-sized menu and the sheet that a dish opens in: what is marked and
 * suggested after one is added, and that buttons which float over the page cover neither a dish
 * nor a price. Much of it rests on geometry, so the window sizes matter: they are small enough
 * that the content has to scroll. Changes that take a moment are polled, while counts are read
 * once, after a wait that makes them meaningful.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Locator } from 'playwright-core';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const MENU = '/york/ouse-bridge-pizza-grill/ordernow';

test('what is added is marked, and what goes with it opens below it and stays', async () => {
  await using app = await openApp({ path: MENU });
  const { page } = app;
  // The price is part of the button's name, so a press also proves that the sheet shows the
  // expected sum. Any space between the two, or none, is accepted.
  const add = (price: string) =>
    page.getByRole('button', { name: new RegExp(`^add\\s*${price}`, 'i') }).click();
  const strip = page.getByText('Goes well with');

  await page.getByText('Sides').first().click();
  await page.getByText('Onion Rings').click();
  await add('3.50');
  await strip.waitFor();
  const row = page.getByTestId('AK_item_item_card');
  await row.filter({ hasText: 'Onion Rings' }).waitFor();
  // Only the added dish may carry this mark; the wait before it makes sure that the mark is there
  // at all.
  assert.equal(await row.count(), 1);

  // The list brings it to the top, and keeps it there while one of them is added.
  await eventually(async () => assert.ok(((await strip.boundingBox())?.y ?? 999) < 300));
  await page.getByRole('button', { name: /Cola/ }).first().click();
  await add('1.60');
  // Waits until the drink is marked as added, so that the look at the strip below comes after the
  // change that could have closed it.
  await page.getByRole('button', { name: /1x Cola/ }).waitFor();
  assert.ok(await strip.isVisible());

  // Another category has none.
  await page.goBack();
  await page.getByText('Drinks').first().click();
  await page.getByText('Soft drinks').waitFor();
  await strip.waitFor({ state: 'detached' });
  assert.deepEqual(app.complaints, []);
});

test('the way back to the top of a page stands over no dish', async () => {
  const site = { platformWord: 'web', width: 390, height: 600, path: MENU } as const;
  await using app = await openApp(site);
  const { page } = app;
  const toTop = page.getByRole('button', { name: 'Back to the top' });
  /** The button’s code comes a moment after the page. */
  const scrollFarDown = () =>
    eventually(async () => {
      // At the end of the page a turn down moves nothing, so each try first goes up a little and
      // gives the page a real scroll to notice.
      await page.mouse.wheel(0, -50);
      await page.mouse.wheel(0, 2000);
      assert.ok(await toTop.isVisible());
    });
  await page.getByRole('radio', { name: /^Delivery/ }).waitFor();
  await page.mouse.move(195, 400);
  await scrollFarDown();
  await toTop.click();
  await toTop.waitFor({ state: 'detached' });

  await page
    .getByRole('button', { name: /^Margherita/ })
    .first()
    .click();
  const last = page.getByRole('dialog').getByRole('checkbox').last();
  await last.waitFor();
  await last.scrollIntoViewIfNeeded();
  // Leaves the button time to turn up wrongly, as a count straight after scrolling could be 0 only
  // because it was early.
  await page.waitForTimeout(300);
  assert.equal(await toTop.count(), 0);
});

test('the cross of a dish never lies over its price', async () => {
  await using app = await openApp({ height: 600, path: MENU });
  const { page } = app;
  await page.getByText('Margherita').first().click();
  const sheet = page.getByRole('dialog', { name: 'Margherita' });
  const names = sheet.getByText('Margherita', { exact: true });
  const price = sheet.getByText('8.50', { exact: true }).first();
  const cross = sheet.getByRole('button', { name: 'Close' });
  const topOf = async (part: typeof price) => (await part.boundingBox())?.y ?? 0;
  await price.waitFor();
  // One name while the sheet is at its top; the bar that comes in on scrolling adds the second.
  assert.equal(await names.count(), 1);
  await page.mouse.move(195, 400);
  await eventually(async () => {
    // How far the price lies below the cross. With the price at 330 and the cross at 20 that is
    // 310, so the turn is 280 and the price comes to rest at 50, 30 below the cross. A further try
    // then finds 30 and turns by 0.
    const apart = (await topOf(price)) - (await topOf(cross));
    // The price slides half under the cross; by then the bar with the name has to lie between them.
    await page.mouse.wheel(0, apart - 30);
    assert.equal(await names.count(), 2);
  });
});

test('on a phone zoomed in to 200 % a postcode shows its letters, and a dish its button', async () => {
  // Zooming to 200 % halves the room in CSS pixels: a phone of 390 by 844 has 195 by 422 left.
  await using app = await openApp({ platformWord: 'web', width: 195, height: 422 });
  const { page } = app;
  /** Whether all that it says shows. */
  const isWhole = (part: Locator) =>
    part.evaluate(({ scrollWidth, clientWidth }) => clientWidth > 0 && scrollWidth <= clientWidth);
  const field = page.locator('#root').getByRole('textbox', { name: 'Enter your postcode' });
  await field.fill('YO1 9TA');
  // Text that needs 120 pixels in a field with 100 to show gives a larger scrollWidth than
  // clientWidth and fails. A part without any width fails too, though nothing in it overflows.
  assert.ok(await isWhole(field));
  await page.goto(new URL(MENU, page.url()).href);
  await page.getByText('Margherita').first().click();
  const add = page.getByRole('button', { name: /^add\s*8.50/i });
  await add.waitFor();
  assert.ok(await isWhole(add));
});
