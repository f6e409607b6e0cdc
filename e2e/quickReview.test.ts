/*
 * Covers the popup that asks a signed-in customer for a review over the list of takeaways. One
 * test leaves the page with a star chosen but not submitted, the other checks that the popup keeps
 * the focus.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a star that is tapped over the list is saved as its page is left', async () => {
  const path = '/location/york/YO19TA';
  await using app = await openApp({ path, signedIn: 'regular@yumvia.test' });
  const { page } = app;
  await page.getByRole('radio', { name: '4 stars' }).click();
  await page.getByRole('button', { name: 'Submit' }).waitFor();

  // "Submit" is only waited for above and never pressed, so it is the press on "Back" that must
  // send the review. The wait comes first, to catch a request sent while the page is closing.
  const saved = page.waitForResponse((answer) => answer.url().includes('/v2/review'));
  await page.getByRole('button', { name: 'Back' }).click();
  const request = (await saved).request();
  assert.equal(request.postDataJSON().order_review, 4);
  assert.equal((await saved).status(), 200);
});

test('a search bar that comes behind the popup leaves it the focus', async () => {
  const path = '/location/york/YO19TA';
  await using app = await openApp({ platformWord: 'web', path, signedIn: 'regular@yumvia.test' });
  const { page } = app;
  await page.getByRole('radio', { name: '5 stars' }).waitFor();
  await page.getByPlaceholder('Search for a takeaway').waitFor();
  const close = page.getByRole('dialog').getByRole('button', { name: 'Close' });
  // The locator matches only while the close button itself has the focus. The search field is
  // awaited before, so that it has had its chance to take it.
  await close.and(page.locator(':focus')).waitFor();
});
