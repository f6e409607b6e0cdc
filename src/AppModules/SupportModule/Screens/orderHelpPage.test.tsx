/*
 * Opens the order help page in a watched web view and checks two borders: which host is given an
 * address with the user's credentials, and whose messages the screen obeys. `open` signs in, draws
 * the screen and waits for the address; its `say` then plays a message from the page, with a
 * sender of the test's choice. Without a `storeHost` the screen has to find the country's host
 * itself, and the check on senders must still hold.
 */
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { DINNER } from '#/testing/orders';
import { startApp } from '#/testing/startApp';
import { storedTexts } from '#/testing/storedTexts';
import { watchWebPage } from '#/testing/webPage';

const HOST = 'yumvia.uk.test';
const FAILED = 'Something went wrong';

async function open(storeHost?: string) {
  const web = watchWebPage();
  const app = inTheUK(await startApp());
  await app.signIn();
  const { default: OrderHelpWebView } = await import('./OrderHelpWebView');
  const close = jest.fn();
  const page = await drawInApp(
    app,
    <OrderHelpWebView
      navigation={inFront}
      route={{ params: { orderId: DINNER, storeID: 12, storeHost } }}
      isFromOrderStatus
      closeWebHelpView={close}
    />,
  );
  // Longer than the 1000 ms that `useOrderHelpPage` waits before it works out an address; a
  // shorter wait would find no page even for the right host.
  await page.act(() => app.pass(1100));
  // The sender defaults to the help page's own address, so a test that names another changes that
  // one thing alone.
  const say = (message: object, from = `https://${HOST}/order-tracking/60/${DINNER}/orderHelp`) =>
    page.act(async () => web.page().onMessage?.(JSON.stringify(message), from));
  return { ...page, app, close, say, web };
}

it.each([
  ['another host', 'evil.test'],
  ['a host that begins with it', `${HOST}.evil.test`],
  ['an address before another host', `${HOST}@evil.test`],
  ['an address with a path', `${HOST}/../..//evil.test`],
  ['the host of another country', 'yumvia.ie.test'],
])('gives the user’s credentials to nobody else: %s', async (_, storeHost) => {
  const page = await open(storeHost);
  // The throw shows that no web page was drawn, so no address with credentials was loaded.
  expect(() => page.web.page()).toThrow('No page');
  expect(page.getByText(FAILED)).toBeTruthy();
});

it('opens the help page of the country, and does what that page alone says', async () => {
  const page = await open(HOST);
  const { userSessionState, profileState } = page.app.store.getState();
  const address = new URL(page.web.page().url);
  // Store 12 stands in the path as 60, the form that `multipleStoreId` gives it.
  expect(address.origin + address.pathname).toBe(
    `https://${HOST}/order-tracking/60/${DINNER}/orderHelp`,
  );
  expect(Object.fromEntries(address.searchParams)).toEqual({
    api_token: profileState.profileResponse?.api_token,
    authorization: `Bearer ${userSessionState.access_token}`,
  });

  await page.say({ event: 'goBack' }, 'https://evil.test/');
  // This address begins with the right host, so a comparison that does not stop at the end of the
  // host would accept it.
  await page.say({ event: 'goBack' }, `https://${HOST}.evil.test`);
  // The sender and the event are right here, but `Console` marks a line that the page wrote to its
  // console, which must not work as a command.
  await page.say({ type: 'Console', event: 'goBack' });
  expect(page.close).not.toHaveBeenCalled();
  await page.say({ event: 'goBack' });
  expect(page.close).toHaveBeenCalledTimes(1);

  await page.say({ event: 'goChat', message: 'No sauce', taskId: 7 });
  const { recordedCalls } = await import('#/platform/services/recorder');
  expect(recordedCalls('support chat')[0]?.details[0]).toMatchObject({
    question: 'No sauce',
    info: { 'Order ID': `${DINNER}`, task_id: '7' },
  });
  await page.say({ event: 'goToTransferCard', orderId: DINNER, amount: '5.00' });
  expect(page.app.opened()).toContain('transaction_details_screen');

  // Whoever has the address has the account.
  const kept = [recordedCalls(), page.app.actions, await storedTexts(page.app)];
  expect(JSON.stringify(kept)).not.toContain('/orderHelp');

  // A 401 for the page itself has to bring up the failure text, though the address was good when
  // it was opened.
  await page.act(async () => page.web.page().onErrorStatus?.(401));
  expect(page.getByText(FAILED)).toBeTruthy();
});

it('finds the host itself when a reload has left only the order', async () => {
  const page = await open();
  expect(new URL(page.web.page().url).host).toBe(HOST);
  await page.say({ event: 'goBack' }, 'https://evil.test/');
  expect(page.close).not.toHaveBeenCalled();
  await page.say({ event: 'goBack' });
  expect(page.close).toHaveBeenCalledTimes(1);
});
