/*
 * Checks payments made through the wallet sheets of Google Pay and Apple Pay, from the amount on
 * the sheet to the entry in the service's ledger. A test first decides with pressInSheet how the
 * sheet will be answered, which also gives back the list of amounts shown, and then presses to
 * pay. Many tests turn on something that changes between the press and the charge: the basket, a
 * coupon, the balance of the app's own wallet or the session. Switches of the app's configuration
 * choose the gateway and what is offered on a site.
 */
import {
  setBasketStoreProviderAction,
  updateBasketAction,
} from '#/AppModules/BasketModule/BasketActions';
import {
  handleAddressValidationBeforeCheckout,
  lookupCouponAction,
  setToggleWalletPayment,
  updateUserPaymentMode,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import {
  getWalletBalanceAction,
  getWalletBalanceSuccessAction,
} from '#/AppModules/WalletModule/WalletActions';
import {
  countryBaseFeatureGateSuccessAction,
  setAppConfiguratorAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { act, atCheckout, attempts, payPress } from '#/testing/checkout';
import { dishNamed, fillBasket, openMenu } from '#/testing/menus';
import type { App } from '#/testing/startApp';
import { pressInSheet } from '#/testing/walletSheet';
import { DEMO_EMAIL } from '../../../service/data/people';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';

const TRACKING = expect.stringContaining('order_tracking');
const basket = (app: App) => app.store.getState().basketState;
const isBusy = (app: App) => basket(app).showOrderProcessingLoader;

/** What the gateway was sent last. */
const sentTo = (app: App) => app.service.local.requests('/payment').at(-1)?.body;

/**
 * Spreads the present configuration first, so that switches not named keep their values. It reads
 * the state when called, so the app must have started.
 */
const withSwitches = (app: App, switches: object) =>
  setAppConfiguratorAction({ ...app.store.getState().appConfiguratorState, ...switches });

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('charges what the sheet showed, and opens the order', async () => {
  const app = await atCheckout();
  // The list is filled as sheets are shown, so it is taken before the press and read after it.
  const amounts = pressInSheet(app, 'Pay');
  await act(app, payPress('GOOGLE_PAY'));
  expect([attempts(app), amounts]).toEqual([['GOOGLE_PAY 460 paid'], ['GBP 4.60']]);
  expect([app.opened(), app.banners]).toEqual([TRACKING, []]);
  const sent = sentTo(app);
  expect(sent).toMatchObject({ type: 'googlepay', provider: 'checkout', consent_required: 'NO' });
  // The app's wallet wasn't switched on, so no share of it may be sent.
  expect(sent).not.toHaveProperty('wallet_x');
  // The risk data travels as JSON text inside the body and has to be parsed before it can be
  // compared.
  expect(JSON.parse(String(valueAt(sent, ['risk'])))).toMatchObject({
    device_session_id: 'payment risk of a local run',
    k_device_session_id: 'device data of a local run',
    device: { network: { ipv4: '203.0.113.7' } },
  });
});

// Only a declined payment reaches the ledger. A sheet that fails is still reported to the
// customer, while one he cancels himself calls for no words.
it.each([
  ['Decline', ['GOOGLE_PAY 460 declined'], [enGb.PAYMENT_FAILED]],
  ['Fail', [], [enGb.PAYMENT_FAILED]],
  ['Cancel', [], []],
] as const)(
  'after “%s” says no more than is needed, and pays at the next press',
  async (press, tried, says) => {
    const app = await atCheckout();
    pressInSheet(app, press);
    await act(app, payPress('GOOGLE_PAY'));
    expect([attempts(app), app.banners, isBusy(app)]).toEqual([tried, says, false]);
    // The decline comes after a screen was opened for the payment, which must be closed again. The
    // other two end at the sheet, before any move.
    const [opened, closed] = app.moves;
    expect([opened, closed?.type]).toEqual(
      tried.length ? [expect.anything(), 'GO_BACK'] : [undefined, undefined],
    );
    pressInSheet(app, 'Pay');
    await act(app, payPress('GOOGLE_PAY'));
    expect([attempts(app).at(-1), app.opened()]).toEqual(['GOOGLE_PAY 460 paid', TRACKING]);
  },
);

it('goes on with the page of a bank that asks', async () => {
  const app = await atCheckout();
  pressInSheet(app, 'Pay, but the bank asks');
  await act(app, payPress('GOOGLE_PAY'));
  expect(attempts(app)).toEqual(['GOOGLE_PAY 460 pending']);
  const page = {
    name: 'webview_payment',
    params: { url: expect.stringContaining('/bank-check/') },
  };
  // The bank's page replaces the screen before it, so going back doesn't lead to a payment that is
  // still under way.
  expect(app.moves.at(-1)).toMatchObject({ type: 'REPLACE', payload: page });
});

it('tells what the gateway refuses, and keeps the basket', async () => {
  const app = await atCheckout();
  const url = `/consumer/cart/${basket(app).createBasketResponse?.resource_id}/item/${dishNamed(app, 'Fries').id}`;
  // The basket grows while the sheet is open.
  let added: Promise<unknown> | undefined;
  // The sheet has shown 4.60 when another Fries for 300 is added, so the cart stands at 7.60 by
  // the time the payment arrives.
  pressInSheet(app, 'Pay', {
    onShown() {
      added = app.send({ method: 'POST', url, data: { quantity: 1 } });
    },
  });
  await act(app, payPress('GOOGLE_PAY'));
  // The request was only started inside the sheet; waiting here makes sure that it is finished
  // before anything is compared.
  await added;
  expect([attempts(app), isBusy(app)]).toEqual([['GOOGLE_PAY 760 refused'], false]);
  const refusal = 'The amount has changed. Please look at your basket again.';
  expect(app.banners).toEqual([refusal]);
  // The app must have fetched the basket anew after the refusal, or the next sheet would show 4.60
  // again.
  expect(basket(app).viewBasketResponse?.total?.value).toBe('7.60');
  const amounts = pressInSheet(app, 'Pay');
  await act(app, payPress('GOOGLE_PAY'));
  expect([attempts(app).at(-1), amounts]).toEqual(['GOOGLE_PAY 760 paid', ['GBP 7.60']]);
});

it('finds the order whose answer was lost', async () => {
  const app = await atCheckout();
  pressInSheet(app, 'Pay');
  app.service.local.setFault({ path: 'checkout/order', mode: 'lost' });
  await act(app, payPress('GOOGLE_PAY'));
  expect([attempts(app), app.opened()]).toEqual([['GOOGLE_PAY 460 paid'], TRACKING]);
  expect(app.banners).toEqual([enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED]);
});

// Twice 300 and once 160 make 760. The wallet's 650 leaves 1.10 to the sheet, while an instant
// payment asks the sheet for all 7.60.
it.each([
  ['leaves the rest to the sheet', false, '1.10', [true, '1.10']],
  // The service isn't told of a share then.
  ['gives nothing to an instant payment', true, '7.60', [undefined, undefined]],
])('the wallet of the app %s', async (_, isFromInstantCheckout, amount, shares) => {
  const app = await atCheckout({ dishes: ['Fries', 'Fries', 'Cola'] });
  const paymentType = 'GOOGLE_PAY';
  await act(app, getWalletBalanceAction(), setToggleWalletPayment(true));
  await act(app, updateUserPaymentMode(paymentType));
  const amounts = pressInSheet(app, 'Pay');
  await act(app, handleAddressValidationBeforeCheckout({ paymentType, isFromInstantCheckout }));
  expect([attempts(app), amounts]).toEqual([['GOOGLE_PAY 760 paid'], [`GBP ${amount}`]]);
  const sent = sentTo(app);
  expect([valueAt(sent, ['wallet_x']), valueAt(sent, ['gatewayAmount'])]).toEqual(shares);
});

// The balance may come as text or as a number, and the same sum in another form must not count as
// a change. In the second row there is nothing to share, though the switch is on.
it.each([
  ['another form', '6.50', 6.5],
  ['nothing, though it is switched on', 0, '0.00'],
])('a balance of the app’s wallet that comes anew with %s stops no payment', async (...row) => {
  const [, before, now] = row;
  const app = await atCheckout({ dishes: ['Fries', 'Fries', 'Cola'] });
  await act(app, setToggleWalletPayment(true), updateUserPaymentMode('GOOGLE_PAY'));
  app.store.dispatch(getWalletBalanceSuccessAction(before));
  pressInSheet(app, 'Pay');
  // The new balance is dispatched right behind the press, so it arrives while the payment is being
  // prepared.
  await act(app, payPress('GOOGLE_PAY'), getWalletBalanceSuccessAction(now));
  expect([attempts(app), app.banners]).toEqual([['GOOGLE_PAY 760 paid'], []]);
});

it('the wallet of the app, whose balance comes late, doesn’t pay in place of the sheet', async () => {
  const app = await atCheckout();
  const gates = countryBaseFeatureGateSuccessAction({ yumvia_wallet: { status: 'ENABLED' } });
  await act(app, gates, setToggleWalletPayment(true), updateUserPaymentMode('GOOGLE_PAY'));
  const payment = { paymentType: 'GOOGLE_PAY', isFromInstantCheckout: true };
  // Neither request is waited for, so the payment starts before the balance is known. The wallet's
  // 650 would then cover all of the 460, which is not what was chosen, and the payment stops
  // before any charge.
  app.store.dispatch(getWalletBalanceAction());
  app.store.dispatch(updateBasketAction('view'));
  await act(app, handleAddressValidationBeforeCheckout(payment));
  expect([attempts(app), app.banners]).toEqual([[], [enGb.ORDER_HAS_CHANGED]]);
});

it('asks for what is left at the next press when the wallet of the app holds less by now', async () => {
  const app = await atCheckout({ dishes: ['Fries', 'Fries', 'Cola'] });
  const gates = countryBaseFeatureGateSuccessAction({ yumvia_wallet: { status: 'ENABLED' } });
  await act(app, gates, getWalletBalanceAction(), setToggleWalletPayment(true));
  await act(app, updateUserPaymentMode('GOOGLE_PAY'));
  // Taken at the service only, so the app still counts on 650. Now 250 is left, and the sheet has
  // to bring 760 less 250, which is 510.
  const spent = { type: 'wallet_payment', amount: 400, orderId: 1, name: 'Elsewhere' } as const;
  app.service.backEnd.wallets.add(700001, spent);
  const amounts = pressInSheet(app, 'Pay');
  await act(app, payPress('GOOGLE_PAY'));
  // The first press was refused over the outdated share; this one must work with the new balance
  // without any further step by the customer.
  await act(app, payPress('GOOGLE_PAY'));
  expect(amounts).toEqual(['GBP 1.10', 'GBP 5.10']);
  expect(attempts(app)).toEqual(['GOOGLE_PAY 760 refused', 'GOOGLE_PAY 760 paid']);
});

describe('somebody without an account', () => {
  async function payFromBasket(app: App) {
    const { paymentOfPress } = await import('./Utils/paymentOfPress');
    // Builds the payment from the state as it is at the press, then marks it as coming from the
    // basket's own screen.
    const payment = {
      ...paymentOfPress(app.store.getState(), 'GOOGLE_PAY', true),
      isFromBasketScreen: true,
    };
    app.store.dispatch(updateUserPaymentMode('GOOGLE_PAY'));
    await act(app, handleAddressValidationBeforeCheckout(payment));
  }

  it('is named by the wallet, and signed in a while after he has paid', async () => {
    const app = await atCheckout({ email: null });
    // The switch must be on before the first payment, since it lets the wallet's details stand for
    // a sign-in.
    await act(app, withSwitches(app, { enable_verified_user: true }));
    pressInSheet(app, 'Decline');
    await payFromBasket(app);
    expect([attempts(app), isBusy(app)]).toEqual([['GOOGLE_PAY 460 declined'], false]);
    pressInSheet(app, 'Pay');
    await payFromBasket(app);
    expect([attempts(app).at(-1), app.opened()]).toEqual(['GOOGLE_PAY 460 paid', TRACKING]);
    // Having paid, he isn't signed in at once; the check comes again 500 ms later, when a new
    // basket is already filled.
    expect(selectHasUserLoggedIn(app.store.getState())).toBe(false);
    expect(isBusy(app)).toBe(false);
    // The next payment doesn't keep him from it.
    await openMenu(app, V3_STORE_ID);
    await fillBasket(app, ['Fries']);
    app.store.dispatch(updateChangeOrdertypeAction('collection'));
    await app.pass(500);
    expect(selectHasUserLoggedIn(app.store.getState())).toBe(false);
    await payFromBasket(app);
    // By the end of the next payment the sign-in has happened, so a payment in between delays it
    // but doesn't cancel it.
    expect(selectHasUserLoggedIn(app.store.getState())).toBe(true);
    // The declined payment, the paid one and the one just made.
    expect(attempts(app)).toHaveLength(3);
  });
});

// If the wallet keeps the number back too, nobody knows it: the processing screen closes, the
// profile opens for him to add it, and nothing is charged. If the wallet gives it, the payment
// goes through.
it.each([
  ['phone', [], [enGb.COULD_NOT_FETCH_DATA], 'payment_processing_modal GO_BACK profile'],
  [undefined, ['GOOGLE_PAY 460 paid'], [], TRACKING],
] as const)(
  'a customer without a number, whose wallet hides %s',
  async (hides, tried, says, opened) => {
    const app = await atCheckout({ email: 'phoneless@yumvia.test' });
    pressInSheet(app, 'Pay', { hides });
    const payment = { paymentType: 'GOOGLE_PAY', isFromInstantCheckout: true };
    await act(app, handleAddressValidationBeforeCheckout(payment));
    expect([attempts(app), app.banners, app.opened()]).toEqual([tried, says, opened]);
    expect(isBusy(app)).toBe(false);
  },
);

// The two gateways are called at different addresses, so the expired session is provoked at each.
// A general message of a failed payment beside the one about the session would make the list too
// long.
it.each([
  ['checkout', 'checkout/order'],
  ['stripe', 'paylorn-payment'],
])('%s: hears only that his session has ended, who has paid nothing', async (gateway, path) => {
  const app = await atCheckout();
  await act(app, withSwitches(app, { payment_gateway: gateway }));
  pressInSheet(app, 'Pay');
  app.service.local.setFault({ path, mode: 'error', status: 401, code: 4011 });
  await act(app, payPress('GOOGLE_PAY'));
  expect([attempts(app), app.banners, isBusy(app)]).toEqual([
    [],
    [enGb.INVALID_SESSION_MSG],
    false,
  ]);
});

describe('the payment SDK', () => {
  // With this gateway the SDK gives the reason for a decline itself, so the customer reads that
  // and not the app's general text.
  it.each([
    ['Pay', ['GOOGLE_PAY 460 paid'], []],
    ['Decline', ['GOOGLE_PAY 460 declined'], ['Your card was declined. Please try another one.']],
    ['Cancel', [], []],
  ] as const)('says how “%s” ended', async (press, tried, says) => {
    const app = await atCheckout();
    await act(app, withSwitches(app, { payment_gateway: 'stripe' }));
    const amounts = pressInSheet(app, press);
    await act(app, payPress('GOOGLE_PAY'));
    expect([attempts(app), app.banners, amounts]).toEqual([tried, says, ['GBP 4.60']]);
    // A decline opens nothing here, unlike with the other gateway, where a screen is opened and
    // closed again.
    expect(app.opened()).toEqual(press === 'Pay' ? TRACKING : '');
    expect(isBusy(app)).toBe(false);
  });

  it('is one for phones: on a site only the gateway of the takeaway counts', async () => {
    const app = await atCheckout({}, { kind: 'site' });
    await act(app, withSwitches(app, { payment_gateway: 'stripe' }));
    const { checkIsProviderAvailable } = await import('./GatewaySelectors');
    // Reads the state at each call, so the same question can be asked again after the provider has
    // changed.
    const isOffered = () => checkIsProviderAvailable(app.store.getState(), false);
    expect(isOffered()).toBe(true);
    const { paymentSdk } = await import('#/platform/services/paymentSdk');
    // The spy still calls the real method; it only records, so that the empty list below proves
    // the SDK was left alone on a site despite the switch.
    const charges = jest.spyOn(paymentSdk, 'confirmPlatformPayPayment');
    pressInSheet(app, 'Pay');
    await act(app, payPress('GOOGLE_PAY'));
    expect([attempts(app), charges.mock.calls]).toEqual([['GOOGLE_PAY 460 paid'], []]);
    app.store.dispatch(setBasketStoreProviderAction('other'));
    expect(isOffered()).toBe(false);
  });
});

describe('Apple Pay on a site', () => {
  // Somebody without an account is asked for all three, a customer without a number for that
  // alone, and one whose details are complete for nothing.
  it.each<[string | null, string[]]>([
    [null, ['name', 'email', 'phone']],
    ['phoneless@yumvia.test', ['phone']],
    [DEMO_EMAIL, []],
  ])('asks the wallet of %s for what nobody knows yet: %s', async (email, asked) => {
    const app = await atCheckout({ email }, { kind: 'site' });
    await act(app, withSwitches(app, { show_apple_pay_for_web: true }));
    const sheets = jest.spyOn(
      (await import('#/platform/services/walletSheets')).walletSheets,
      'makeApplePaySheet',
    );
    const { handleInstantCheckout } = await import(
      '#/AppModules/BasketModule/Screens/Basket/checkout'
    );
    pressInSheet(app, 'Pay');
    const visit = { store: app.store, params: {}, isWide: false, notes: '' };
    // Called directly, as a press on the page would do. It gives nothing to wait for, so time is
    // passed by hand.
    handleInstantCheckout(visit, 'APPLE_PAY');
    await app.pass(4000);
    expect([attempts(app), app.banners]).toEqual([['APPLE_PAY 460 paid'], []]);
    // If no sheet was made, the empty list lets the expectation below fail plainly instead of the
    // destructuring throwing.
    const [, request] = sheets.mock.calls[0] ?? [];
    expect(request?.details).toMatchObject({ requiredShippingContactFields: asked });
  });

  it('opens the sheet that was made in the press, unless the total has changed since', async () => {
    const app = await atCheckout({}, { kind: 'site' });
    await act(app, withSwitches(app, { show_apple_pay_for_web: true }));
    const { makeApplePaySession } = await import('./Utils/makeApplePaySession');
    // Makes the sheet at once from the state of that moment and returns the payment undispatched,
    // so a test can let the total change between the two.
    const press = () => {
      const applePaySession = makeApplePaySession(app.store.getState(), 'APPLE_PAY', {});
      return handleAddressValidationBeforeCheckout({ paymentType: 'APPLE_PAY', applePaySession });
    };
    const amounts = pressInSheet(app, 'Pay');
    await act(app, updateUserPaymentMode('APPLE_PAY'));
    const early = press();
    // The coupon comes first, so the early sheet still stands at 4.60 when the total is already
    // 4.14, which is 460 less a tenth. The sheet must stay shut, as the empty list of amounts
    // shows.
    await act(app, lookupCouponAction('TASTY10'), early);
    expect([amounts, app.banners]).toEqual([[], [enGb.PAYMENT_TOTAL_CHANGED]]);
    // A new press makes a new sheet from the changed total, and this one may open.
    await act(app, press());
    expect([attempts(app), amounts, app.banners]).toEqual([
      ['APPLE_PAY 414 paid'],
      ['GBP 4.14'],
      [enGb.PAYMENT_TOTAL_CHANGED],
    ]);
    const [proof] = app.service.local.requests('generate-apple-session');
    expect(proof?.body).toMatchObject({ provider: 'checkout', domainName: expect.anything() });
  });

  it('opens as the usual version when the service has taken the switch for it back', async () => {
    const app = await atCheckout({}, { kind: 'site' });
    await act(app, withSwitches(app, { apple_pay_web_version: null }));
    const { walletSheets } = await import('#/platform/services/walletSheets');
    const sheets = jest.spyOn(walletSheets, 'makeApplePaySheet');
    const { makeApplePaySession } = await import('./Utils/makeApplePaySession');
    // The sheet is made within this call, so the spy can be checked right after it without passing
    // time.
    makeApplePaySession(app.store.getState(), 'APPLE_PAY', {});
    // With the switch at null the version must fall back to 3; handing null on would leave the
    // sheet without a usable version.
    expect(sheets).toHaveBeenCalledWith(3, expect.anything());
  });
});
