/*
 * Follows payment links through their universal page and the bank's web page, with a local service
 * that can delay, lose or replace its answers. `someoneWith` starts an app with one wallet switch
 * turned on, and `openLink` draws the page for a link's code and returns helpers that press, type
 * and read. Tests change the service behind the app's back, then compare its attempts with the
 * page's text and the banners. The helpers let 4000 ms pass after their work; where something has
 * to happen during a request, a test fires the press itself and passes a shorter time.
 */
import { sessionTimeoutAction } from '#/AppModules/AuthModule/AuthActions';
import { setPBLPaymentType } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { getWalletBalanceAction } from '#/AppModules/WalletModule/WalletActions';
import {
  countryBaseFeatureGateSuccessAction,
  setAppConfiguratorAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, atCheckout, attempts, cartOf } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import type { App, Launch } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { pressInSheet } from '#/testing/walletSheet';
import { watchWebPage } from '#/testing/webPage';
import { gateSet } from '../../../service/data/gates';
import { DEMO_ID } from '../../../service/data/people';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { pay } from '../../../service/payments/pay';

jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));

/**
 * A matcher rather than a text, so it works inside `toEqual` but would fail with `toBe`.
 */
const TRACKING = expect.stringContaining('order_tracking');
const web = watchWebPage();

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Somebody who isn't signed in, and can pay by the device's wallet. */
const strangerWith = (sheet: string, launch?: Launch) => someoneWith(null, sheet, launch);

async function someoneWith(email: string | null, sheet: string, launch?: Launch) {
  const app = await atCheckout({ email }, launch);
  // Read once the app has started, so that its other switches are passed along unchanged with the
  // one named by `sheet`.
  const switches = app.store.getState().appConfiguratorState;
  await act(
    app,
    countryBaseFeatureGateSuccessAction(gateSet('yumvia', 1)),
    setAppConfiguratorAction({ ...switches, [sheet]: true }),
  );
  return app;
}

/** Somebody with a basket of his own follows a payment link. */
async function openLink(app: App, code: string) {
  const { default: Screen } = await import('./Screens/PayLink/UniversalPayByLinkPaymentScreen');
  const params = { url: `https://pay.yumvia.test/${code}`, deeplinkPaths: ['', code] };
  const route = { key: code, name: 'universal_pbl_page_payment', params } as const;
  const page = await drawInApp(app, <Screen navigation={inFront} route={route} />);
  // Without work this just lets time pass. Three calls in a row, for instance, cover 12 000 ms,
  // which is how tests get beyond long delays.
  const pass = (work: () => void = () => {}) =>
    page.act(async () => {
      work();
      await app.pass(4000);
    });
  await pass();
  // Looked up at the moment of the press, and it throws unless exactly one button matches. A press
  // therefore also proves that the button is on the page.
  const button = (name: RegExp) => page.getByRole('button', { name });
  return {
    ...page,
    pass,
    says: () => textsOf(page.toJSON()).join(' '),
    press: (name: RegExp) => pass(() => page.fireEvent.press(button(name))),
    // Both presses hit the same element with no time between them, before the page could show that
    // it is busy.
    pressTwice: (name: RegExp) =>
      pass(() => {
        const found = button(name);
        page.fireEvent.press(found);
        page.fireEvent.press(found);
      }),
    type: (cvv: string) =>
      pass(() => page.fireEvent.changeText(page.getByLabelText(enGb.CVV), cvv)),
  };
}

it('says what is true of a link that can’t be paid', async () => {
  const app = await atCheckout();
  const said: Record<string, string> = {};
  for (const code of ['paid', 'stopped', 'busy', 'old1', 'nothing', 'lost']) {
    // This fault stays on once set, so 'lost' has to be the last code in the list; the others need
    // the real answer.
    if (code === 'lost') app.service.local.setFault({ path: 'order/detail', mode: 'lost' });
    const page = await openLink(app, code);
    said[code] = page.says();
    page.unmount();
  }
  expect(said).toEqual({
    paid: `${enGb.PBL_PAYMENT_SUCCESS} Order ID #900002 Amount 4.95`,
    stopped: enGb.YOUR_ORDER_CANCELLED,
    busy: `${enGb.PROCESSING_PAYMENT} ${enGb.CHECK_PAYMENT}`,
    old1: enGb.PBL_EXPIRED_ERROR,
    nothing: enGb.INVALID_LINK_ERROR,
    lost: `${enGb.WENT_WRONG} ${enGb.TRY_AGAIN}`,
  });
  // Takes the place of the lost answer with a slow one. The page is left after 4000 ms, and the
  // order arrives 2000 ms later with nobody there to show it to.
  app.service.local.setFault({ path: 'order/detail', delayMs: 6000 });
  const page = await openLink(app, 'mine');
  page.unmount();
  await app.pass(6000);
  // The basket that was being filled is there, with its own takeaway, even after a page that was left
  // before it had its order.
  const { appState, basketState } = app.store.getState();
  expect([appState.storeConfigResponse?.id, basketState.cartItems?.length]).toEqual([
    V3_STORE_ID,
    2,
  ]);
});

it('charges a saved card and the wallet once, after a code that the bank refuses', async () => {
  const app = await atCheckout();
  const own = cartOf(app);
  app.store.dispatch(countryBaseFeatureGateSuccessAction(gateSet('yumvia', 1)));
  const page = await openLink(app, 'mine');
  const { savedCardDetails } = app.store.getState().profileState;
  // Chooses the first saved card together with the wallet by dispatching the choice, without going
  // through the sheet that offers it.
  await page.pass(() =>
    app.store.dispatch(setPBLPaymentType('PARTIAL_PAYMENT', savedCardDetails?.[0] ?? null)),
  );
  // The card's share only: the order costs 11.16, and the wallet bears the other 6.50. The
  // attempts below still name the whole 1116.
  await page.press(/PAY 4.66/i);
  expect([attempts(app), page.says()]).toEqual([
    [],
    expect.stringContaining(enGb.PLEASE_ENTER_VALID_CVV),
  ]);
  // A code of the right form takes the message away, but the bank turns it down, which brings the
  // message back. That press leaves the 'challenged' attempt.
  await page.type('999');
  expect(page.says()).not.toContain(enGb.PLEASE_ENTER_VALID_CVV);
  await page.press(/PAY 4.66/i);
  expect(page.says()).toContain(enGb.PLEASE_ENTER_VALID_CVV);
  await page.type('123');
  // Two presses, one 'paid' attempt: together with the refused code that makes two attempts in
  // all.
  await page.pressTwice(/PAY 4.66/i);
  expect([attempts(app), app.opened()]).toEqual([
    ['PARTIAL_PAYMENT 1116 challenged', 'PARTIAL_PAYMENT 1116 paid'],
    TRACKING,
  ]);
  // Paying the link's order must leave the customer's own basket as it was, down to its way of
  // delivery.
  expect(cartOf(app)).toBe(own);
  expect(app.service.backEnd.carts.get(own).service).toBe('collection');
});

it('begins with a card that can pay, and offers no other', async () => {
  const app = await atCheckout();
  const { savedCards } = app.service.backEnd;
  savedCards.removeAll(DEMO_ID);
  // Expired, yet primary and added first. Neither may win over being able to pay, so the page has
  // to begin with the card ending in 2222.
  const old = { card_type: 'VISA', last_4_digits: '1111', expiry_date: '0124', is_primary: 'YES' };
  savedCards.add(DEMO_ID, old);
  savedCards.add(DEMO_ID, { card_type: 'VISA', last_4_digits: '2222', expiry_date: '1299' });
  const page = await openLink(app, 'mine');
  expect(page.says()).toContain('2222');
  const { default: Sheet } = await import('./Screens/PaymentTypeSelectionModal');
  const params = { isUserLoggedIn: true, cardPaymentEnabled: true };
  const route = { key: 'ways', name: 'payment_type_selection_modal', params } as const;
  const sheet = await drawInApp(app, <Sheet navigation={inFront} route={route} />);
  // The pattern ends with the digits, so a card with anything after them, such as the mark of an
  // expired one, wouldn't match.
  expect(sheet.getByRole('radio', { name: /2222$/, disabled: false })).toBeTruthy();
  expect(sheet.getByRole('radio', { name: /1111 \(Expired\)$/, disabled: true })).toBeTruthy();
});

it('offers another card once another device has deleted the chosen one', async () => {
  const app = await atCheckout();
  const page = await openLink(app, 'mine');
  // Deleted at the service only. The app still holds the card and offers it until the refusal
  // tells otherwise.
  app.service.backEnd.savedCards.remove(DEMO_ID, '7001');
  await page.pass();
  await page.type('123');
  await page.press(/^PAY/i);
  expect([attempts(app), app.banners]).toEqual([
    ['CARD 1116 refused'],
    ['This card could not be found.'],
  ]);
  // The refusal has to make the page fetch the cards again; otherwise the deleted one would stay
  // chosen and be refused once more.
  expect(page.says()).not.toContain('4242');
});

it('leaves the order to the wallet once a refund has made that enough', async () => {
  const app = await atCheckout();
  app.store.dispatch(countryBaseFeatureGateSuccessAction(gateSet('yumvia', 1)));
  const page = await openLink(app, 'mine');
  const { profileResponse, savedCardDetails } = app.store.getState().profileState;
  await page.pass(() =>
    app.store.dispatch(setPBLPaymentType('PARTIAL_PAYMENT', savedCardDetails?.[0] ?? null)),
  );
  await page.type('123');
  // Spans the next two steps: 4000 ms after the press and 4000 after the balance make 8000, so the
  // page is still processing; the pass after that goes beyond 10 000. With `times: 1` the later
  // payment by wallet isn't held up.
  app.service.local.setFault({ path: '/payment', delayMs: 10_000, times: 1 });
  await page.press(/PAY 4.66/i);
  // The wallet held 6.50 and gets 20.00, so its 26.50 now cover the 11.16 and the card has nothing
  // left to pay.
  app.service.backEnd.wallets.add(Number(profileResponse?.id), {
    type: 'wallet_refund',
    amount: 2000,
    orderId: 0,
    name: 'Tavola',
  });
  await page.pass(() => app.store.dispatch(getWalletBalanceAction()));
  expect(page.says()).toContain(enGb.PROCESSING);
  await page.pass();
  await page.press(new RegExp(`^${enGb.PAY_BY}`));
  expect([attempts(app), app.opened()]).toEqual([
    ['PARTIAL_PAYMENT 1116 refused', 'WALLET 1116 paid'],
    TRACKING,
  ]);
});

it('opens the wallet’s sheet by itself, and for a stranger ends on the payment', async () => {
  const app = await strangerWith('show_google_pay_for_app');
  // Set up before the page opens, because the sheet comes up during the opening and has to find
  // its press ready.
  const amounts = pressInSheet(app, 'Pay');
  const page = await openLink(app, 'theirs');
  expect([attempts(app), amounts]).toEqual([['GOOGLE_PAY 990 paid'], ['GBP 9.90']]);
  expect(page.says()).toContain(enGb.PBL_PAYMENT_SUCCESS);
});

/**
 * Pays at the service without the app's knowledge. The expectation inside makes a test stop here
 * if its own groundwork fails.
 */
const payElsewhere = ({ service }: App, orderId: string) =>
  expect(pay(service.backEnd, { orderId, way: 'CARD', customer: null }).outcome).toBe('paid');

describe('an order that is paid isn’t offered for payment any more', () => {
  const THEIRS = '900007';

  async function strangerAtLink() {
    const app = await strangerWith('show_google_pay_for_app');
    const page = await openLink(app, 'theirs');
    // Runs after the page has opened, so `amounts` leaves out the sheet that came up by itself and
    // counts the ones after it.
    return { app, page, amounts: pressInSheet(app, 'Pay') };
  }

  // `begin` runs with the page already open and offering payment, so the press meets an order
  // whose state has changed since it was read.
  it.each<[string, (app: App) => void]>([
    [
      'whose answer was lost',
      ({ service }) => service.local.setFault({ path: 'upi', mode: 'lost' }),
    ],
    ['whom somebody else had paid for', (app) => payElsewhere(app, THEIRS)],
    [
      'who hears that from the gateway',
      (app) => {
        payElsewhere(app, THEIRS);
        const body = { message: 'This order is already paid.' };
        app.service.local.setFault({ path: 'upi', mode: 'replaced', body });
      },
    ],
  ])('to a stranger %s', async (_, begin) => {
    const { app, page } = await strangerAtLink();
    begin(app);
    await page.press(/buy with/i);
    // Counts payments from whichever side, so it fails both when the order was paid twice and when
    // it wasn't paid at all.
    expect(attempts(app).filter((one) => one.endsWith('paid'))).toHaveLength(1);
    expect(page.says()).toBe(`${enGb.PBL_PAYMENT_SUCCESS} Order ID #${THEIRS} Amount 9.90`);
  });

  it('to whoever comes back from another tab', async () => {
    const { app, page } = await strangerAtLink();
    payElsewhere(app, THEIRS);
    const { playAppState } = await import('#/platform/device/appState');
    await page.pass(() => playAppState('active'));
    expect(page.says()).toContain(enGb.PBL_PAYMENT_SUCCESS);
  });

  // With 'lost' the service takes the payment and only the answer goes missing; with 'away'
  // nothing is paid. The app can't tell them apart, so both rows read the same until the check
  // succeeds.
  it.each([
    ['paid', 'lost', enGb.PBL_PAYMENT_SUCCESS],
    ['not paid', 'away', 'Buy with'],
  ] as const)('and while nobody knows, he can have it checked: it is %s', async (...row) => {
    const [, mode, says] = row;
    const { app, page, amounts } = await strangerAtLink();
    app.service.local.setFault({ path: 'upi', mode });
    // The look at the order has to fail as well, or the app would settle the matter at once
    // instead of offering a check.
    app.service.local.setFault({ path: 'order/detail', mode: 'away' });
    await page.press(/buy with/i);
    expect(page.says()).toBe(`${enGb.ORDER_MAY_BE_PLACED} ${enGb.CHECK_PAYMENT}`);
    await page.press(/check payment/i);
    expect([app.banners.at(-1), page.says()]).toEqual([
      enGb.GENERIC_ERROR_MSG,
      `${enGb.ORDER_MAY_BE_PLACED} ${enGb.CHECK_PAYMENT}`,
    ]);
    app.service.local.setFault({});
    await page.press(/check payment/i);
    expect(page.says()).toContain(says);
    // No sheet opens by itself.
    expect(amounts).toHaveLength(1);
  });

  // Leaves the page unsure about a payment that never took place. The faults are lifted and the
  // banners emptied at the end, so a test sees just what its own check brings.
  async function uncertain() {
    const { app, page } = await strangerAtLink();
    app.service.local.setFault({ path: 'upi', mode: 'away' });
    app.service.local.setFault({ path: 'order/detail', mode: 'away' });
    await page.press(/buy with/i);
    app.service.local.setFault({});
    app.banners.length = 0;
    return { app, page };
  }

  it('nor without a word once it is known that he hasn’t paid', async () => {
    const { app, page } = await uncertain();
    const { playAppState } = await import('#/platform/device/appState');
    await page.pass(() => playAppState('active'));
    expect([app.banners, page.says()]).toEqual([
      [enGb.PAYMENT_FAILED],
      expect.stringContaining('Buy with'),
    ]);
  });

  it('nor checked for ever once its link has expired', async () => {
    const { app, page } = await uncertain();
    const body = { outcome: 'failed', message: 'This order has expired.' };
    // The service answers, but with an expiry instead of the order. The page has to take that as
    // final and drop its check button, which the exact text below proves.
    app.service.local.setFault({ path: 'order/detail', mode: 'replaced', body });
    await page.press(/check payment/i);
    expect([app.banners, page.says()]).toEqual([[enGb.PBL_EXPIRED_ERROR], enGb.PBL_EXPIRED_ERROR]);
  });

  it('and a check tells nothing on the page of another link', async () => {
    const { app, page } = await uncertain();
    app.service.local.setFault({ path: 'order/detail', delayMs: 2000 });
    // Fired directly, since `press` would let 4000 ms pass and the answer is due after 2000. The
    // page has to be gone before it comes; opening the next link then covers its arrival.
    page.fireEvent.press(page.getByRole('button', { name: /check payment/i }));
    await page.act(() => app.pass(1000));
    page.unmount();
    await openLink(app, 'mine');
    expect(app.banners).toEqual([]);
  });

  it('to its own customer, whose session has ended meanwhile', async () => {
    const app = await atCheckout();
    const page = await openLink(app, 'mine');
    await page.pass();
    await page.type('123');
    app.service.local.setFault({ path: '/payment', delayMs: 2000 });
    page.fireEvent.press(page.getByRole('button', { name: /^PAY/i }));
    // Stops halfway through the 2000 ms, so the session ends while the payment is under way. The
    // service still takes the money, and the app can only say that the order may be placed.
    await page.act(() => app.pass(1000));
    await page.pass(() => app.store.dispatch(sessionTimeoutAction()));
    expect([attempts(app), app.banners]).toEqual([['CARD 1116 paid'], [enGb.ORDER_MAY_BE_PLACED]]);
    await page.press(/check payment/i);
    expect(page.says()).toContain(enGb.PBL_PAYMENT_SUCCESS);
  });

  it('and no sheet opens by itself once more', async () => {
    const app = await someoneWith('demo@yumvia.test', 'show_google_pay_for_app');
    const amounts = pressInSheet(app, 'Pay');
    // Lasts beyond the opening of the page, so the session ends with the sheet's payment
    // unanswered. The two passes after that go past the 6000 ms, and a sheet reopened on the way
    // would add a second amount.
    app.service.local.setFault({ path: '900005/payment', mode: 'away', delayMs: 6000 });
    const page = await openLink(app, 'mine');
    await page.pass(() => app.store.dispatch(sessionTimeoutAction()));
    await page.pass();
    expect([amounts, page.says()]).toEqual([
      ['GBP 11.16'],
      `${enGb.ORDER_MAY_BE_PLACED} ${enGb.CHECK_PAYMENT}`,
    ]);
  });

  it('and whoever has left the page hears of it', async () => {
    const { app, page } = await strangerAtLink();
    app.service.local.setFault({ path: 'upi', mode: 'lost', delayMs: 2000 });
    page.fireEvent.press(page.getByRole('button', { name: /buy with/i }));
    await page.act(() => app.pass(1000));
    page.unmount();
    await app.pass(6000);
    // The page is gone when the answer gets lost, so a banner is the way left to tell him that his
    // payment went through.
    expect([attempts(app), app.banners]).toEqual([
      ['GOOGLE_PAY 990 paid'],
      [enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED],
    ]);
  });

  it('to its own customer, whose saved card is refused for it', async () => {
    const app = await atCheckout();
    const page = await openLink(app, 'mine');
    // The page still holds the order as unpaid, so the card is sent and refused. That refusal must
    // lead to the order's tracking and not to another try.
    payElsewhere(app, '900005');
    await page.pass();
    await page.type('123');
    await page.press(/^PAY/i);
    expect(app.opened()).toEqual(TRACKING);
  });
});

it('doesn’t call a link’s order paid because another link’s payment has ended', async () => {
  const app = await strangerWith('show_google_pay_for_app');
  pressInSheet(app, 'Pay');
  // Opening the two pages takes 4000 ms each, so the first link's payment ends with the second
  // page in front.
  app.service.local.setFault({ path: '/payment', delayMs: 8000 });
  const first = await openLink(app, 'theirs');
  const second = await openLink(app, 'pay1');
  first.unmount();
  await second.pass();
  await second.pass();
  expect(attempts(app)).toEqual(['GOOGLE_PAY 990 paid']);
  expect(second.says()).toContain('Order ID #900001');
  expect(second.says()).not.toContain(enGb.PBL_PAYMENT_SUCCESS);
});

it('waits on a site for the press that Apple Pay needs', async () => {
  const app = await strangerWith('show_apple_pay_for_web', { kind: 'site' });
  const amounts = pressInSheet(app, 'Pay');
  const page = await openLink(app, 'theirs');
  // Apple Pay on the web opens its sheet only in answer to the user's own press, so there must be
  // neither a sheet nor an error before it.
  expect([amounts, app.banners]).toEqual([[], []]);
  await page.press(/buy with/i);
  expect([attempts(app), amounts]).toEqual([['APPLE_PAY 990 paid'], ['GBP 9.90']]);
});

it('says that a card was declined, as the bank’s page closes by itself', async () => {
  const app = await atCheckout({ email: null });
  const { default: Screen } = await import('./Screens/PBLWebViewPayment');
  const params = { url: 'https://pay.yumvia.test/pay1', cartID: 900001 };
  const route = { key: 'page', name: 'pbl_web_view_screen', params } as const;
  const goBack = jest.fn();
  const screen = await drawInApp(app, <Screen navigation={{ ...inFront, goBack }} route={route} />);
  await web.send(app, { answer: 'decline' });
  const end = 'https://pay.yumvia.test/payment/cancelled';
  // The same address is named twice, and the page may speak and go back only for the first.
  for (const address of [end, end])
    await screen.act(async () => void web.page().onAddress?.(address));
  expect([app.banners, goBack.mock.calls.length]).toEqual([[enGb.PAYMENT_FAILED], 1]);
});

it('follows the link’s own page through the bank’s, which only names where it leads', async () => {
  const app = await atCheckout({ email: null });
  const { default: Screen } = await import('./Screens/PBLWebViewPayment');
  const params = { url: 'https://pay.yumvia.test/mine', cartID: 900005 };
  const route = { key: 'page', name: 'pbl_web_view_screen', params } as const;
  const goBack = jest.fn();
  const screen = await drawInApp(app, <Screen navigation={{ ...inFront, goBack }} route={route} />);
  const isPaid = () => app.store.getState().orderManagementState.pblPaymentSuccess;
  const follow = (address: string) => screen.act(async () => void web.page().onAddress?.(address));

  const bank = await web.send(app, { answer: 'pay' });
  // The bank's address carries the link's success and cancel addresses in encoded form. Following
  // it below may count as neither of them.
  expect(decodeURIComponent(bank)).toMatch(/orders\/900005\/success.*do=cancel/);
  await follow(bank);
  expect([isPaid(), goBack.mock.calls]).toEqual([false, []]);
  // The frame names an address as it begins to load and once it has loaded.
  const end = 'https://pay.yumvia.test/orders/900005/success';
  await follow(end);
  // The first naming already marks the order as paid, but the page stays until the address is
  // named again. Further namings after that mustn't go back a second time, which would leave the
  // page beneath as well.
  expect([isPaid(), goBack.mock.calls.length]).toEqual([true, 0]);
  await follow(end);
  await follow(end);
  expect(goBack).toHaveBeenCalledTimes(1);
});
