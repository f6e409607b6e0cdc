/*
 * Checks that a dish whose request to the basket is still unanswered when its page goes away is
 * reported on the page that comes next. The ways to leave share one shape, page in and next page
 * out, so one test body serves them all and a new way needs only a new entry.
 */
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

/** Ways to leave a page; each gives the page that comes next. */
const WAYS: Record<string, (page: Page) => Promise<Page>> = {
  async 'is loaded anew'(page) {
    await page.reload();
    return page;
  },
  async 'is left and come back to'(page) {
    await page.goto('about:blank');
    await page.goBack();
    return page;
  },
  async 'is closed'(page) {
    // Opened in the same browser context, so that it shares the storage of the page that closes.
    const next = await page.context().newPage();
    // Without this option Playwright closes a page without running its beforeunload handlers.
    await page.close({ runBeforeUnload: true });
    await next.goto(page.url());
    return next;
  },
};

for (const [way, leave] of Object.entries(WAYS))
  test(`a dish on its way isn’t lost without a word when its page ${way}`, async () => {
    const path = '/york/smash-yard/ordernow';
    await using app = await openApp({ platformWord: 'web', path, signedIn: DEMO_EMAIL });
    const { page, service } = app;
    // A minute is far longer than the steps up to leaving take, so the answer can't come first.
    service.local.setFault({ path: 'consumer/cart', delayMs: 60_000 });
    await page
      .getByRole('button', { name: /^Fries/ })
      .first()
      .click();
    // Listens before the press, as the request may go out at once.
    const sent = page.waitForRequest(/consumer\/cart/);
    await page.getByRole('button', { name: /^add\s*\d/i }).click();
    await sent;
    const next = await leave(page);
    service.local.setFault({});
    await next.getByText('Not added to your basket: Fries. Please try again.').first().waitFor();
  });
