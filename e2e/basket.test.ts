/*
 * Follows one dish from the menu through its options, the basket and a coupon to the checkout, and
 * compares the prices on the buttons on the way. Each step needs the screen that the one before
 * opened.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a dish with its options comes to the basket and the checkout at the price that was shown', async () => {
  await using app = await openApp({ path: '/york/smash-yard/ordernow', signedIn: DEMO_EMAIL });
  const { page, complaints } = app;
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();
  const button = (name: RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true }).last();

  await shown('Burgers').click();
  await shown('Double Smash').click();
  await shown('On its own').click();
  await shown(/^Bacon$/).click();
  // The price on the button must include the chosen options, and the basket's button must repeat
  // it.
  await button(/^add\s*10\.10/i).click();
  await button(/1 item\s*10\.10/i).click();

  await shown('Home').click();
  await shown('Bill details').waitFor();
  await shown(/Bacon/).waitFor();
  await shown('Coupon code').click();
  await page.getByRole('textbox').last().fill('TASTY10');
  await button(/apply/i).click();
  // The coupon takes a tenth: 10.10 gives 1.01.
  await shown(/1\.01/).waitFor();
  await button(/checkout/i).click();
  await page.waitForURL(/checkout/);
  assert.deepEqual(complaints, []);
});
