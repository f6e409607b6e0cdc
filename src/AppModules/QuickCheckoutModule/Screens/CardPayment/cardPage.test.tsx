/*
 * Follows a card payment from the press on pay to its end, in the sheet for a new card and on the
 * screen for a saved card's bank. The tests play the web view's part: they have the provider's
 * page answer, then hand the resulting address or message to the handlers that the component gave
 * its page. What counts is read from the app afterwards: the attempts at payment, the last
 * navigation, the banners, the loader and the cart.
 */
import { getCardDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { act, atCheckout, attempts, cartOf, payPress, replaceBasket } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { openMenu } from '#/testing/menus';
import { textsOf } from '#/testing/textsOf';
import { watchWebPage } from '#/testing/webPage';
import { CUSTOMER_STORE_ID } from '../../../../../service/data/stores';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { handlePaymentOptionClick } from '../../QuickCheckoutActions';

const web = watchWebPage();

/** A new card's page, in the sheet that the press on pay has opened. */
async function openPage() {
  // The press has to come before the sheet is drawn, since the sheet finds its address in the same
  // store.
  const app = await atCheckout();
  await act(app, handlePaymentOptionClick({ paymentType: 'NEW_CARD' }));
  const { default: NewCardPaymentModal } = await import('./NewCardPaymentModal');
  const params = { cartId: Number(cartOf(app)), storeID: V3_STORE_ID };
  // `toMatchObject` compares the length of arrays too, so this also proves that the press made a
  // single move.
  expect(app.moves).toMatchObject([{ payload: { name: SHEET, params } }]);
  const route = { key: 'sheet', name: SHEET, params } as const;
  const screen = await drawInApp(app, <NewCardPaymentModal navigation={inFront} route={route} />);
  // Time passes inside `act`, so that answers and redraws have settled before a test looks.
  const pass = (work: () => void) =>
    screen.act(async () => {
      work();
      await app.pass(3000);
    });
  return {
    app,
    says: () => textsOf(screen.toJSON()),
    press: (name: string) =>
      pass(() => screen.fireEvent.press(screen.getByRole('button', { name }))),
    follow: (address: string) => pass(() => web.page().onAddress?.(address)),
    // The message is given as coming from the page's current address. `web.page()` is asked anew
    // at each step, so the step uses the handlers in place by then.
    tell: (message: string) => pass(() => web.page().onMessage?.(message, web.page().url)),
    /** Presses a button of the page, and gives the address to which that leads. */
    answer: (answer: string) => web.send(app, { answer }),
    isPaying: () => app.store.getState().basketState.showOrderProcessingLoader,
  };
}

const SHEET = 'new_card_payment_modal';
/**
 * What `opened()` tells when the last move was back from the sheet.
 */
const CLOSED = `${SHEET} GO_BACK`;
const TRACKING = expect.stringContaining('order_tracking');
const CANCELLED = 'https://secure.paylorn.test/ended/do=cancel';

// `void` keeps the hook from returning the spy: Jest accepts only undefined or a promise there.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('leads to the order once it is paid, and hears nothing of its page from then on', async () => {
  const page = await openPage();
  const { app } = page;
  // It names the addresses that it will lead to.
  await page.follow(web.page().url);
  // Following the page's own first address must not end the payment, even if the words for its
  // endings occur in it.
  expect(app.opened()).toBe(SHEET);
  await page.follow(await page.answer('pay'));
  expect([attempts(app), app.opened()]).toEqual([['CARD 460 pending', 'CARD 460 paid'], TRACKING]);
  expect(app.store.getState().basketState.createBasketResponse).toBeNull();
  // Kept to show that a cancellation and an error which arrive after the success add no move, no
  // banner and no loader.
  const { length } = app.moves;
  await page.follow(CANCELLED);
  await page.tell('{"error":"Too late"}');
  expect([app.moves.length, app.banners, page.isPaying()]).toEqual([length, [], false]);
});

it('a saved card’s bank leads to the order that was paid there, and not to a basket filled meanwhile', async () => {
  const app = await atCheckout();
  await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
  await act(app, handlePaymentOptionClick({ paymentType: 'CARD_FROM_LIST', cardId: 7004 }));
  // Noted before the basket is replaced, because `cartOf` gives the new cart's id from then on.
  const order = { cartId: Number(cartOf(app)), storeID: V3_STORE_ID };
  // Ten seconds of delay leave time to open another takeaway and fill a new basket while the first
  // payment is still on its way.
  app.service.local.setFault({ path: 'optomany', delayMs: 10_000 });
  await act(app, payPress('CARD_FROM_LIST', '789'));
  await openMenu(app, CUSTOMER_STORE_ID);
  const newId = await replaceBasket(app, 'Garlic Bread');
  // Only now does the delayed answer arrive; the screen it opens has to name the first order and
  // its store.
  await app.pass(10_000);
  const opened = app.moves.at(-1)?.payload;
  expect(opened).toMatchObject({ name: 'webview_payment', params: order });

  const { default: WebViewPaymentScreen } = await import('./WebViewPaymentScreen');
  const params = { ...order, url: String(opened?.params?.url) };
  const route = { key: 'bank', name: 'webview_payment', params } as const;
  const navigation = { ...inFront, setOptions() {} };
  const screen = await drawInApp(
    app,
    <WebViewPaymentScreen navigation={navigation} route={route} />,
  );
  const end = await web.send(app, { answer: 'pay' });
  await screen.act(async () => {
    web.page().onAddress?.(end);
    await app.pass(3000);
  });
  // Both ids belong to the first order, while the last check finds the new basket still in place.
  const tracking = { params: { orderId: order.cartId, storeID: V3_STORE_ID } };
  expect(app.moves.at(-1)?.payload?.routes?.at(-1)).toMatchObject(tracking);
  expect([attempts(app).at(-1), cartOf(app)]).toEqual(['CARD 460 paid', newId]);
});

// Each row gives the ending's title, the page's answer, what is appended to the final address, and
// the banners expected. In the second row the address speaks of both a cancellation and order
// tracking, and the cancellation has to win.
it.each([
  ['cancelled on its page', 'cancel', '', []],
  ['cancelled, whatever else the address says', 'cancel', '&next=order-tracking', []],
  ['ended by an error of the bank', 'error', '', ['The bank did not answer.']],
])(
  'closes when the payment is %s, and the basket can be paid',
  async (_, answer, rest, banners) => {
    const page = await openPage();
    const { app } = page;
    const cart = cartOf(app);
    await page.follow((await page.answer(answer)) + rest);
    // The bank's text comes as a message and not in the address, so only this row expects a
    // banner.
    if (answer === 'error') await page.tell('{"error":"The bank did not answer."}');
    // Redirects may follow while it closes.
    await page.follow('https://secure.paylorn.test/ended/order-tracking/1');
    expect([app.opened(), app.banners, page.isPaying()]).toEqual([CLOSED, banners, false]);
    // The cart's id is the same as before the attempt, so the same basket is there to be paid
    // again.
    expect([attempts(app), cartOf(app)]).toEqual([
      ['CARD 460 pending', 'CARD 460 cancelled'],
      cart,
    ]);
  },
);

// Goes through three payments: one given up, one that was paid without the app hearing of it, and
// one refused. NO has to leave the sheet open; YES closes it and stops the loader.
it('asks before a payment is given up, but not after a refusal, which it tells', async () => {
  const page = await openPage();
  await page.press('Close');
  await page.press('NO');
  expect(page.app.opened()).toBe(SHEET);
  await page.press('Close');
  await page.press('YES');
  expect([page.app.opened(), page.isPaying()]).toEqual([CLOSED, false]);

  // Its last answer was lost, or too slow for him.
  const paid = await openPage();
  // The page takes the payment, but its final address isn't passed to `follow`, so the app still
  // believes it open. Leaving then has to lead to the order and not just close the sheet.
  await paid.answer('pay');
  await paid.press('Close');
  await paid.press('YES');
  expect([attempts(paid.app).at(-1), paid.app.opened()]).toEqual(['CARD 460 paid', TRACKING]);

  const refused = await openPage();
  await refused.follow(await refused.answer('decline'));
  expect(refused.says()).toContain(enGb.PAYMENT_FAILED);
  expect(refused.app.opened()).toBe(SHEET);
  // One press is enough here: after a refusal the sheet closes without asking YES or NO.
  await refused.press('Close');
  expect([refused.app.opened(), refused.isPaying()]).toEqual([CLOSED, false]);
});

it.each([
  ['asks in the same way above a saved card’s bank', `${CANCELLED}/not-yet`, true],
  ['is left at once when there is no page', undefined, false],
])('the header’s back button %s', async (_, url, asks) => {
  const app = await atCheckout();
  const { default: WebViewPaymentScreen } = await import('./WebViewPaymentScreen');
  const goBack = jest.fn();
  // Collects what the screen sets on its header. Later calls overwrite earlier ones, so the press
  // below uses the newest `onBackPress`.
  const header: Parameters<ScreenNavigation['setOptions']>[0] = {};
  const setOptions: ScreenNavigation['setOptions'] = (options) =>
    void Object.assign(header, options);
  const route = { key: 'bank', name: 'webview_payment', params: { url } } as const;
  const screen = await drawInApp(
    app,
    <WebViewPaymentScreen navigation={{ ...inFront, goBack, setOptions }} route={route} />,
  );
  await screen.act(async () => {
    // If the screen had set no handler, this would do nothing and both rows would fail below: the
    // first finds no YES, the second counts 0 calls of `goBack` instead of 1.
    header.onBackPress?.();
    await app.pass(1000);
  });
  // The outcomes exclude each other: with a page the question is shown and `goBack` isn't called,
  // without one there is no question and it is called once.
  expect(screen.queryByRole('button', { name: 'YES' }) !== null).toBe(asks);
  expect(goBack).toHaveBeenCalledTimes(asks ? 0 : 1);
});
