/*
 * Checks what happens when a visitor on the web changes the delivery place in the header while a
 * menu or a basket is open. `choosePlace` makes the change, and the tests then follow the
 * addresses and go back through the history. Steps back only fit the pages opened before them, so
 * a navigation added in between shifts all that follow.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const MENU = '/york/smash-yard/ordernow';

/**
 * Takes the last visible match, since a text can occur more than once and a click accepts a single
 * element.
 */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).last();

/** In the site's header. */
async function choosePlace(page: Page, postcode: string, suggestion: RegExp) {
  // The test id is matched by its beginning, whatever follows it.
  await page
    .getByTestId(/header_post_code_/)
    .filter({ visible: true })
    .click();
  await page.getByRole('dialog').getByPlaceholder('Enter your postcode').fill(postcode);
  await page.getByRole('dialog').getByText(suggestion).first().click();
}

test('a place chosen above a menu opens its list, and the way back leads to that menu', async () => {
  await using app = await openApp({ platformWord: 'web', path: MENU });
  const { page, complaints } = app;
  await shown(page, 'Double Smash').waitFor();

  // Who goes back before the answer isn't called to the list again.
  const hasLeft = Promise.withResolvers<void>();
  const list = /takeaway\/list/;
  // Holds back just the first request for the list; the second choice of a place, further down, is
  // answered without delay.
  await page.route(list, (route) => hasLeft.promise.then(() => route.continue()), { times: 1 });
  // Must listen before the place is chosen, or the answer could slip by unseen.
  const answer = page.waitForResponse(list);
  await choosePlace(page, 'LS6 3AB', /Leeds/);
  await page.waitForURL(/location/);
  await page.goBack();
  await page.waitForURL(({ pathname }) => pathname === MENU);
  // Let go only once the menu's address is back, so that the answer arrives too late on purpose.
  hasLeft.resolve();
  await answer;
  await shown(page, 'Double Smash').waitFor();
  assert.equal(new URL(page.url()).pathname, MENU);

  await choosePlace(page, 'LS6 3AB', /Leeds/);
  // The blank of the postcode is dropped in the address: "LS6 3AB" becomes `LS63AB`.
  await page.waitForURL(({ pathname }) => pathname === '/location/leeds/LS63AB');
  const card = page.getByTestId(/takeaway_detailed_press/).filter({ visible: true });
  await card.first().click();
  // `[^?]*` keeps the match to `/leeds/` before any query, so the first menu, under `/york/`,
  // can't pass for the new one.
  await page.waitForURL(/^[^?]*\/leeds\/.*\/ordernow/);
  await shown(page, /recommended for you/i).waitFor();
  await page.goBack();
  await card.first().waitFor();
  // The first step back led to the list, this one to the menu where the place was chosen.
  await page.goBack();
  await page.waitForURL(({ pathname }) => pathname === MENU);
  await shown(page, 'Smash Yard').waitFor();
  await shown(page, 'Double Smash').waitFor();
  assert.deepEqual(complaints, []);
});

test('a place chosen above the basket is asked about again there, and priced', async () => {
  await using app = await openApp({ platformWord: 'web', path: MENU, signedIn: DEMO_EMAIL });
  const { page, complaints } = app;
  await page.locator('#category-section').getByText('Sides').click();
  await shown(page, 'Fries').click();
  await page.getByRole('button', { name: /^add/i }).filter({ visible: true }).last().click();
  await page
    .getByRole('button', { name: /1 item/i })
    .filter({ visible: true })
    .click();
  const question = page.getByText('Where should we deliver?');
  await page
    .getByText(/Southlands Road/)
    .filter({ visible: true })
    .first()
    .click();
  // The address opens a further dialog, which is cancelled to get back to the header.
  await shown(page, 'Almost there!').waitFor();
  await page.getByRole('button', { name: 'Cancel' }).filter({ visible: true }).click();

  await choosePlace(page, 'LS6 3AB', /Leeds/);
  await page.waitForURL(/\/location\/leeds/);
  await page.goBack();
  // The question returns with the new place, the refusal is shown, and the dish is still in the
  // basket.
  await question.waitFor();
  await page.getByText('Sorry, we are unable to deliver to this address').first().waitFor();
  await shown(page, 'Fries').waitFor();
  assert.deepEqual(complaints, []);
});
