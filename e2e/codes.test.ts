/*
 * Tests fields that reshape what is entered: a phone number, a texted code, a gift card's code and
 * a tip. `paste` stands for the clipboard, and the cursor is set by hand to correct single
 * characters. The results are read from the fields, and from the messages and requests that the
 * local service has kept.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const PHONE = { platformWord: 'web', width: 390, height: 844 } as const;

const button = (page: Page, name: RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

/** In place of what the field holds. */
async function paste(field: Locator, text: string) {
  await field.selectText();
  // `insertText` replaces the selection and fires the input events of real typing, which setting
  // `value` wouldn't.
  await field.evaluate((_, pasted) => document.execCommand('insertText', false, pasted), text);
}

test('a corrected number gets the code, which is sent once when it is pasted with a blank', async () => {
  await using app = await openApp({ ...PHONE, signedIn: 'newcomer@yumvia.test', path: '/profile' });
  const { page, service } = app;
  const number = page.getByLabel('Mobile number');
  await number.fill('07700900930');
  // Selects the character at index 8, the second 9 of 07700900930, so that the typed 1 makes it
  // 07700900130.
  await number.evaluate((field: HTMLInputElement) => field.setSelectionRange(8, 9));
  await page.keyboard.type('1');
  await button(page, /^save/i).click();

  const code = page.getByRole('textbox', { name: 'We’ve texted you a code' });
  // The field is there before the text message.
  const message = await eventually(async () => {
    // Throws while no text message is there, and `eventually` then asks again.
    const [latest] = service.backEnd.inbox.all();
    assert(latest?.kind === 'sms');
    return latest;
  });
  assert.equal(message.to, '07700900130');
  // Puts a blank after the third character, so 123456 would be pasted as "123 456".
  await paste(code, message.code.replace(/^.../, '$& '));
  // A digit too many, right after the paste, must not send the code a second time.
  await page.keyboard.type('7');
  await code.waitFor({ state: 'detached' });
  assert.equal(service.local.requests('otp/verify').length, 1);
});

test('a gift card’s code can be pasted with blanks, and a tip has a point on a phone’s keypad', async () => {
  await using app = await openApp({
    ...PHONE,
    signedIn: DEMO_EMAIL,
    path: '/york/ouse-bridge-pizza-grill/ordernow',
    settings: { 'switches.gift_card': true },
  });
  const { page, service } = app;
  const choose = (text: string | RegExp) =>
    page.getByText(text).filter({ visible: true }).last().click();
  await choose('Collection');
  await choose('Sides');
  await choose(/^Fries$/);
  await button(page, /^add\s*3\.00/i).click();
  await button(page, /1 item\s*3\.00/i).click();
  await choose('Add gift card');
  const code = page.getByLabel('16-digit code');
  await paste(code, ' yv05 gift card 0005 ');
  // The blanks at the ends are gone, the letters are capitals, and dashes join the groups of four.
  assert.equal(await code.inputValue(), 'YV05-GIFT-CARD-0005');
  await button(page, /^close$/i).click();

  await button(page, /^checkout$/i).click();
  await choose(/^Other$/);
  const tip = page.getByLabel('Enter amount');
  assert.equal(await tip.getAttribute('inputmode'), 'decimal');
  await paste(tip, '£ 12,50');
  // The pound sign and the blank are dropped, and the comma becomes a point.
  assert.equal(await tip.inputValue(), '12.50');
  // Selects "12"; Backspace leaves ".50", and the typed 8 makes it "8.50".
  await tip.evaluate((field: HTMLInputElement) => field.setSelectionRange(0, 2));
  await page.keyboard.press('Backspace');
  await page.keyboard.type('8');
  await button(page, /^add tip$/i).click();
  // `Object` lets a request without a body pass as one without a tip.
  const tips = () =>
    service.local.requests('consumer/cart').map(({ body }) => Object(body).driver_tip);
  await eventually(async () => assert.equal(tips().at(-1), '8.50'));
});
