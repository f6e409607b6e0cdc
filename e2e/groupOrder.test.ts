/*
 * Plays a group order through two pages at once: the creator names the group and copies its link,
 * a guest joins by it, both add a dish, and the creator cancels. The steps build on each other,
 * since the guest's address comes from the clipboard and the item counts from the dishes added
 * before. What one page does is checked on the other, which shows that changes reach it without a
 * reload.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const MENU = '/york/ouse-bridge-pizza-grill/ordernow';
/** Tells the name by which a guest's dish is known from what he typed. */
const GUEST = 'sam 2';

/**
 * Hidden matches are left out. Among several visible buttons the last one in the document is
 * pressed, while `sees` is content with the first.
 */
const pressed = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last().click();
const sees = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

async function addSide(page: Page, name: string) {
  await page.getByText('Sides').filter({ visible: true }).first().click();
  await page.getByText(name, { exact: true }).first().click();
  await pressed(page, /^add\s*\d/i);
}

test('friends fill one basket from two apps, until its creator cancels the group', async () => {
  await using app = await openApp({ path: MENU, signedIn: DEMO_EMAIL });
  const creator = app.page;
  await creator.context().grantPermissions(['clipboard-read', 'clipboard-write']);

  await pressed(creator, 'Group order');
  await pressed(creator, 'Edit');
  // "&" and "#" have a meaning of their own in addresses and markup, so the guest must later see
  // this name unharmed.
  await creator.getByLabel('Name').fill('Mum & Dad #1');
  await pressed(creator, 'Save');
  // Two quick presses must still create a single group, which the count of POST requests below
  // confirms.
  await creator.getByRole('button', { name: /invite friends/i }).dblclick();
  await pressed(creator, 'Copy link');
  await sees(creator, 'Copied');
  const created = app.service.local
    .requests('cart/group')
    .filter(({ method }) => method === 'POST');
  assert.equal(created.length, 1);
  await pressed(creator, /go to menu/i);

  // A page in the same context shares cookies and storage with the creator's, yet it has to ask
  // for a guest's name.
  const guest = await creator.context().newPage();
  await guest.goto(await creator.evaluate(() => navigator.clipboard.readText()));
  await sees(guest, 'Mum & Dad #1');
  await pressed(guest, /join group order/i);
  await sees(guest, 'Please enter your name');
  await guest.getByLabel('Enter your name').fill(GUEST);
  await pressed(guest, /join group order/i);
  await guest.getByRole('dialog').waitFor({ state: 'hidden' });
  await sees(guest, 'Mum & Dad #1');
  await addSide(guest, 'Fries');
  await sees(creator, /1 item/i);

  await addSide(creator, 'Nuggets');
  await sees(creator, /2 items/i);
  await pressed(guest, /basket/i);
  await sees(guest, 'Nuggets');
  // Typed as "sam 2", shown as "Sam".
  await sees(guest, /Ordered by Sam\./);
  const removal = (name: string) => guest.getByRole('button', { name: `Delete item: ${name}` });
  // A guest may delete his own dish but not the creator's.
  assert.ok(await removal('Fries').isEnabled());
  assert.ok(await removal('Nuggets').isDisabled());

  await creator.getByRole('button', { name: 'Back' }).filter({ visible: true }).first().click();
  await pressed(creator, /group order/i);
  // Cancelling takes two presses on a button of this name, and the guest is told after the second.
  await pressed(creator, /cancel group order/i);
  await pressed(creator, /cancel group order/i);
  await sees(guest, /closed this group order/);
  await pressed(guest, 'OK');
  await sees(guest, 'Ouse Bridge Pizza & Grill');
  // Counting doesn't wait, so the menu has to be in sight first.
  assert.equal(
    await guest
      .getByText(/\d items?$/i)
      .filter({ visible: true })
      .count(),
    0,
  );
  assert.deepEqual(app.complaints, []);
});
