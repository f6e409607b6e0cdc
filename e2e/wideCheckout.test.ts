import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Locator } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

/** The customer came by a link to the menu, chose a dish, and now says where it goes. */
async function openCheckout() {
  const app = await openApp({
    platformWord: 'web',
    width: 1366,
    height: 660,
    signedIn: DEMO_EMAIL,
    path: '/york/night-owl-pizza/ordernow',
  });
  const { page } = app;
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true }).last();
  await button(/^Pepperoni/).click();
  await page.getByText('10 inch').last().click();
  await button(/^add\s*\d/i).click();
  await button(/^1 item/i).click();
  await page
    .getByText(/^14 Southlands Road/)
    .last()
    .click();
  await button(/^Payment options/).waitFor();
  return { app, page, button };
}

/** Nothing lies over its lower edge, and the window shows it. */
const isSeen = (control: Locator) =>
  control.evaluate((element) => {
    const { left, width, bottom } = element.getBoundingClientRect();
    const top = document.elementFromPoint(left + width / 2, bottom - 2);
    return top !== null && (element.contains(top) || top.contains(element));
  });

test('the wide checkout can be paid without scrolling, and its button hides nothing', async () => {
  const { app, page, button } = await openCheckout();
  await using _ = app;
  const pay = button(/^(pay |buy with)/i);
  await eventually(async () => assert.ok(await isSeen(pay)));

  const focused = page.locator(':focus');
  await button('Back').focus();
  for (let presses = 0; !(await pay.evaluate((it) => it === document.activeElement)); presses++) {
    assert.ok(presses < 20, 'the keys lead to the pay button');
    await eventually(async () => assert.ok(await isSeen(focused), await focused.innerText()));
    await page.keyboard.press('Tab');
  }

  await button(/^Payment options/).click();
  await page.getByText(/4242/).filter({ visible: true }).last().click();
  await button(/^pay /i).waitFor();
  await page.getByText('Schedule', { exact: true }).last().scrollIntoViewIfNeeded();
  await button(/^pay /i).click();
  const why = page.getByText('Please enter a valid CVV').last();
  await eventually(async () => assert.ok(await isSeen(why)));
});

test('the wide checkout tells of charges out of view, and where the order goes', async () => {
  const { app, page, button } = await openCheckout();
  await using _ = app;
  const { carts, menus } = app.service.backEnd;
  const cart = carts.all().at(-1);
  const line = cart?.lines[0];
  assert.ok(cart && line);
  const dishes = [...menus.of(cart.store).items.values()].slice(0, 11);
  const more = dishes.map((item) => carts.newLine({ ...line, item, addOns: [] }));
  carts.keep({ ...cart, lines: [line, ...more] });
  await page.reload();
  await button(`Delete item: ${dishes.at(-1)?.name}`).waitFor();
  // Only a list that is long as the page opens leaves what is below it for later.
  await button('Back').click();
  await button(/^12 items/i).click();
  const nightRate = page.getByText('Night rate').last();
  assert.ok(!(await isSeen(nightRate)));
  await button('Charges included').press('Enter');
  await eventually(async () => assert.ok(await isSeen(nightRate)));
  await button('Charges included').waitFor({ state: 'detached' });
  // The keys go on at the charges.
  await page.locator(':focus').getByText('Night rate').waitFor();

  const header = page.locator('#app_header').filter({ visible: true }).last();
  await header.getByText('14 Southlands Road').waitFor();
});
