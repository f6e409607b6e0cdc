/*
 * Drives the notification inbox and the order history in a real browser, each test against a back
 * end of its own. A test opens the app through `openApp`, changes the back end through
 * `service.local` or the network through Playwright routes, and then waits until the page shows
 * the outcome. The row counts rest on the three notifications that a fresh inbox holds, so a
 * change in that sample data changes them all. The browser is shared and closes after the last
 * test, while `await using` closes each app at the end of its own.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { DEMO_EMAIL } from '../service/data/people.ts';
import { makeRunningOrders } from '../service/orders/runningOrders.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const NEWS = { title: 'New: late-night menu', body: 'Open until two in the morning.' };

/** One line a notification; the first word of its button is its title. */
const rows = (page: Page) => page.getByTestId('AK_NotificationList_ListItemTitle');
/**
 * A push reaches the page some time after the call returns, so the count is asserted through
 * `eventually` and not just once.
 */
const hasRows = (page: Page, count: number) =>
  eventually(async () => assert.equal(await rows(page).count(), count));

/**
 * Drags sideways by `distance` pixels, to the left if it is negative. The press starts 80 px right
 * of the text's left edge, so with -120 the pointer ends 40 px left of that edge.
 */
async function swipe(page: Page, text: string, distance: number) {
  const row = page.getByText(text);
  // Waits until it lies still.
  await row.click({ trial: true });
  // An element that isn't visible has no box; the drag then starts from the corner of the window.
  const { x = 0, y = 0 } = (await row.boundingBox()) ?? {};
  await page.mouse.move(x + 80, y + 8);
  await page.mouse.down();
  // Several moves, 20 px each for a distance of 120, let the page see a drag under way and not a
  // single jump.
  await page.mouse.move(x + 80 + distance, y + 8, { steps: 6 });
  await page.mouse.up();
}

test('a push shows over the app and in the inbox, where it can be deleted', async () => {
  await using app = await openApp({ path: '/notifications' });
  const { page } = app;
  await page.getByText('Welcome!').waitFor();

  app.service.local.push({ notification: NEWS });
  // The banner's name has a word before the title, which tells it from the row in the inbox, whose
  // name begins with the title.
  await page.getByRole('button', { name: `Yumvia ${NEWS.title}` }).click();
  await rows(page).getByText(NEWS.title).waitFor();
  // Three from the start and the one just pushed.
  await hasRows(page, 4);

  await page.getByRole('button', { name: `Delete: ${NEWS.title}` }).click();
  // Looks on the whole page and not only among the rows, so the banner has to be gone as well.
  await page.getByText(NEWS.title).waitFor({ state: 'detached' });

  // Towards the side where nothing lies it does nothing, not even press the row.
  await swipe(page, 'New near you', 120);
  await swipe(page, 'New near you', -120);
  // The index counts from 0, so this takes the second "Delete" in document order. The wait below
  // succeeds only if that one belongs to the swiped row, so the order of the sample notifications
  // matters here.
  await page.getByText('Delete', { exact: true }).nth(1).click();
  await page.getByText('New near you').waitFor({ state: 'detached' });

  await page.getByText('Clear all').click();
  await page.getByRole('button', { name: 'YES', exact: true }).click();
  await page.getByText('You’re all caught up').waitFor();
  assert.deepEqual(app.complaints, []);
});

test('what comes above the first row of a long list is in view', async () => {
  await using inbox = await openApp({ path: '/notifications' });
  const { push } = inbox.service.local;
  await inbox.page.getByText('Welcome!').waitFor();
  // Runs from 1 to 6, which makes nine rows with the three from the start.
  for (let at = 1; at < 7; at += 1) push({ notification: { title: `Offer ${at}` } });
  await hasRows(inbox.page, 9);
  push({ notification: NEWS });
  const newest = rows(inbox.page).getByText(NEWS.title);
  await newest.waitFor();

  // Ordered on another device.
  await using app = await openApp({ path: '/orderHistory', signedIn: DEMO_EMAIL });
  // Listens before the wait for the text, as a response that came during that wait would otherwise
  // be missed.
  const isRegistered = app.page.waitForResponse(/customer_device_registration/);
  await app.page.getByText('Night Owl Pizza').waitFor();
  await isRegistered;
  const { desk, orders } = app.service.backEnd;
  makeRunningOrders(app.service.backEnd);
  const order = orders.all().find(({ about }) => about === 'Accepted');
  assert.ok(order);
  desk.next(order.id);
  const current = app.page.getByText('CURRENT ORDERS');
  await current.waitFor();

  // A row scrolled out above the window has a negative y, and one without a box counts as 0, so
  // both fail until the row stands more than 60 px down.
  for (const row of [newest, current])
    await eventually(async () => assert.ok(((await row.boundingBox())?.y ?? 0) > 60));
});

test('an inbox that can’t be loaded says so, and loads when asked again', async () => {
  const faults = [{ mode: 'error', path: 'notify_log' }] as const;
  await using app = await openApp({ path: '/notifications', faults });
  await app.page.getByText('Something went wrong', { exact: true }).waitFor();
  // Without a mode the fault on this path is lifted, so the next request gets the usual answer.
  app.service.local.setFault({ path: 'notify_log' });
  await app.page.getByRole('button', { name: 'Try again' }).click();
  await app.page.getByText('Welcome!').waitFor();
});

test('a further page that can’t be loaded is offered again at the end of the list', async () => {
  // Page 1 of 2 tells the list that more is to come. The fault goes by path alone, so whichever
  // page is asked for gets this one body.
  const pageOfTwo = (id: number) =>
    ({
      mode: 'replaced',
      path: 'notify_log',
      body: { current_page: id, last_page: 2, data: [{ id, title: `Page ${id}` }] },
    }) as const;
  await using app = await openApp({ path: '/notifications', faults: [pageOfTwo(1)] });
  const { page } = app;
  await page.route(/page=2/, (route) => route.abort());
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  await page.unrouteAll();
  // Has to come before the press: the retry would otherwise be answered with page 1 again.
  app.service.local.setFault(pageOfTwo(2));
  await retry.click();
  await page.getByText('Page 2').waitFor();
  // The row of page 1 stays and that of page 2 joins it.
  await hasRows(page, 2);
});

test('a failure is told above an open dialog, and stays when that closes', async () => {
  await using app = await openApp({ path: '/notifications' });
  const { page } = app;
  // Holds the deletion back until the dialog is open, so that its failure arrives while the dialog
  // covers the page.
  const isAsking = Promise.withResolvers<void>();
  await page.route('**/customer_notify_log/*', (route) =>
    isAsking.promise.then(() => route.abort()),
  );
  await page.getByRole('button', { name: 'Delete: Welcome!' }).click();
  await page.getByText('Clear all').click();
  const dialog = page.getByRole('dialog', { name: 'Delete all' });
  await dialog.waitFor();
  // A banner leaves after 2 s, and a busy machine may need longer for what follows.
  await page.evaluate(() => {
    // The real function is taken out first, or `patient` would call itself. A timer of 1999 ms
    // keeps its time and one of 2000 ms waits a minute, but only if it is set after this, so the
    // request is let go afterwards.
    const { setTimeout } = window;
    const patient = (work: () => void, ms = 0, ...values: unknown[]) =>
      setTimeout(work, ms < 2000 ? ms : 60_000, ...values);
    Object.assign(window, { setTimeout: patient });
  });
  isAsking.resolve();

  // A trial press goes only to what nothing covers.
  await dialog.getByText('We can’t connect').click({ trial: true });
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
  // Searched for under the app's root, as the dialog that showed it before is gone.
  await page.locator('#root').getByText('We can’t connect').waitFor();
});

test('offline, nothing is deleted and the inbox says why; once back, it loads by itself', async () => {
  await using app = await openApp({ path: '/notifications' });
  const { page } = app;
  await page.getByText('Welcome!').waitFor();
  // The failed probe shows that the page has noticed the lost connection; pressing sooner would
  // test something else. The listener is set up before the connection goes, so as not to miss it.
  const noticed = page.waitForEvent('requestfailed', (request) =>
    request.url().endsWith('generate_204'),
  );
  await page.context().setOffline(true);
  await noticed;
  await page.getByRole('button', { name: 'Delete: Welcome!' }).click();
  await page.getByText('We can’t connect').first().waitFor();
  await hasRows(page, 3);

  // Sent while the page is offline, so its row can only appear once the connection is back.
  app.service.local.push({ notification: NEWS });
  await page.context().setOffline(false);
  await rows(page).getByText(NEWS.title).waitFor();
});
