/*
 * Drives the checkout page through a whole app and checks what the customer sees, what is charged
 * and where the app leads. A test usually gets a filled basket from atCheckout, brings the store
 * into the wanted state with actions, draws the page with openCheckout and lets time pass with
 * app.pass, so that delayed work can finish. Results are read from the page, the store, the
 * banners, the opened routes or the ledger of the back end. State set before drawing is what the
 * page finds on opening; actions run inside page.act afterwards test how it reacts to a change.
 */
import {
  getAddressAction,
  selectDeliveryAddressAction,
} from '#/AppModules/AddressModule/AddressActions';
import { resetBasket, updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import {
  lookupCouponAction,
  updatePaymentModeInCheckoutAction,
  updateUserPaymentMode,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import { setShowDineInFlag } from '#/AppModules/DineInModule/DineInActions';
import {
  getGiftCardCode,
  giftCardBalanceAction,
} from '#/AppModules/GiftCardModule/GiftCardActions';
import { getCardDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { getWalletBalanceAction } from '#/AppModules/WalletModule/WalletActions';
import {
  countryBaseFeatureGateSuccessAction,
  s3ConfigSuccessAction,
  setAppConfiguratorAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { INITIAL_MODES } from '#/K3VBaseModule/Utils/ScreenModes';
import { act, atCheckout, attempts } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { joinGroup } from '#/testing/groups';
import { openMenu, showTakeaway } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { pressInSheet } from '#/testing/walletSheet';
import { DEMO_ADDRESSES } from '../../../../../service/data/addresses';
import { PARTNER_STORES } from '../../../../../service/data/partners';
import { DEMO_ID } from '../../../../../service/data/people';
import { V2_STORE_ID, V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { handlePaymentOptionClick } from '../../QuickCheckoutActions';

beforeEach(() => {
  // Silenced before each test, so warnings and errors printed by the components don't show up when
  // one fails.
  jest.spyOn(console, 'warn').mockImplementation();
  // The player of the pay button's animation has no native part here.
  jest.spyOn(console, 'error').mockImplementation();
});

/**
 * Imports the screen and both contexts when called, after the app has been started, so that all
 * three come from the same module registry. A context object from another registry would not reach
 * the hooks of the screen.
 */
async function openCheckout(app: App, isLargeScreenMode = false) {
  const { default: CheckoutScreen } = await import('./CheckoutScreen');
  const { NavigationContext } = await import('@react-navigation/native');
  const { MyResponsiveContext } = await import('#/K3VBaseModule/UI/Theme/ResponsiveContext');
  // The same navigation object goes in twice: as a prop for the screen, and through the context
  // for hooks such as useIsFocused, on which the effects of useCheckoutVisit depend.
  const page = await drawInApp(
    app,
    <MyResponsiveContext value={{ ...INITIAL_MODES, isLargeScreenMode }}>
      <NavigationContext value={inFront as never}>
        <CheckoutScreen navigation={inFront} />
      </NavigationContext>
    </MyResponsiveContext>,
  );
  return page;
}

test('what a gift card covers is ordered without another way to pay, and once', async () => {
  const app = await atCheckout();
  const page = await openCheckout(app);
  expect(page.getByText('Payment options')).toBeTruthy();

  const card = 'YV25-GIFT-CARD-0025';
  // Google Pay is chosen on purpose: the 25 on the gift card covers the basket, so the chosen way
  // must drop out together with the list of payment options.
  await page.act(() =>
    act(
      app,
      setAppConfiguratorAction({ show_gift_card_in_basket: true }),
      updateUserPaymentMode('GOOGLE_PAY'),
      giftCardBalanceAction({ giftCardBalance: '25', cardRefId: card, cardCode: true }),
      getGiftCardCode(card),
      updateBasketAction('gift_card'),
    ),
  );
  expect(page.queryByText('Payment options')).toBeNull();

  const pay = page.getByRole('button', { name: /complete order/i });
  // The presses fall at 0, 300 and 1200 ms. The second lies within the 1000 ms pause of
  // usePayPress, the third comes more than that after the first, and the last 4000 ms let the
  // order finish. One attempt must be left of the three.
  for (const pause of [300, 900, 4000]) {
    page.fireEvent.press(pay);
    await page.act(() => app.pass(pause));
  }
  expect(attempts(app)).toHaveLength(1);
  expect(app.opened()).toContain('order');
});

/** Somebody is about to pay by the demo customer's first card. */
async function openWithCard(app: App) {
  // The cards have to be loaded before one of them can be chosen by its id, and both happen before
  // the page is drawn.
  await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
  await act(app, handlePaymentOptionClick({ paymentType: 'CARD_FROM_LIST', cardId: 7001 }));
  const page = await openCheckout(app);
  await page.act(() => app.pass(3000));
  return page;
}

test('a saved card needs no CVV once a coupon pays it all', async () => {
  const app = await atCheckout();
  const page = await openWithCard(app);
  expect(page.getByLabelText('CVV')).toBeTruthy();
  // The coupon comes while the page is open, so the CVV field has to disappear from a page that
  // already showed it.
  await page.act(() => act(app, lookupCouponAction('FIVER')));
  expect(page.queryByLabelText('CVV')).toBeNull();
  page.fireEvent.press(page.getByRole('button', { name: /complete order/i }));
  await page.act(() => app.pass(4000));
  // The saved card is still the chosen one in this test, yet the order goes through as a free one
  // of 0, without a charge to the card.
  expect(attempts(app)).toEqual(['FREE 0 paid']);
});

test('the phone’s wallet gives way to a plain button once a coupon pays it all', async () => {
  const app = await atCheckout();
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  await act(app, updateUserPaymentMode('GOOGLE_PAY'));
  const page = await openCheckout(app);
  expect(page.getByRole('button', { name: /buy with google pay/i })).toBeTruthy();
  await page.act(() => act(app, lookupCouponAction('FIVER')));
  // The pattern is wider than the one above: no wallet button of whatever brand may be left, not
  // just that of Google Pay.
  expect(page.queryByRole('button', { name: /buy with/i })).toBeNull();
  expect(page.getByRole('button', { name: /complete order/i })).toBeTruthy();
});

test('the pay button names no amount once the order is placed, while its page goes', async () => {
  const app = await atCheckout();
  const page = await openCheckout(app);
  // The pattern asks for the pound sign, so it finds the button only while that names an amount. A
  // button without one may stay.
  const pay = { name: /^pay £/i };
  expect(page.getByRole('button', pay)).toBeTruthy();
  // An empty basket under an open page is the state between the placed order and the next screen.
  await page.act(() => act(app, resetBasket()));
  expect(page.queryByRole('button', pay)).toBeNull();
});

test('a card that was deleted on another device gives way once the service has refused it', async () => {
  const app = await atCheckout();
  const page = await openWithCard(app);
  expect(page.getByText(/4242/)).toBeTruthy();
  // Removes the card at the service only. The store still lists it, so the page goes on offering
  // it until the payment is refused.
  app.service.backEnd.savedCards.remove(DEMO_ID, '7001');
  page.fireEvent.changeText(page.getByLabelText('CVV'), '123');
  page.fireEvent.press(page.getByRole('button', { name: /^pay £/i }));
  await page.act(() => app.pass(8000));
  // Compares the whole list, so a second banner about the same refusal would fail here too.
  expect(app.banners).toEqual(['This card could not be found.']);
  expect(page.queryByText(/4242/)).toBeNull();
  expect(page.getByText(/MASTERCARD.*0002/)).toBeTruthy();
});

test('no other card pays for one that is found to be deleted after the press', async () => {
  const app = await atCheckout();
  const page = await openWithCard(app);
  app.service.backEnd.savedCards.remove(DEMO_ID, '7001');
  // The cart answers 2000 ms late, which holds the pressed order open while the next step loads
  // the cards anew, now without 7001.
  app.service.local.setFault({ path: 'consumer/cart', delayMs: 2000 });
  page.fireEvent.changeText(page.getByLabelText('CVV'), '123');
  page.fireEvent.press(page.getByRole('button', { name: /^pay £/i }));
  await page.act(() => act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART)));
  await page.act(() => app.pass(8000));
  // By now the Mastercard has taken the place of the chosen card. The customer pressed for the
  // other one, so nothing may be charged and he is told instead.
  expect([attempts(app), app.banners]).toEqual([[], ['Your order has changed']]);
  expect(page.getByText(/MASTERCARD.*0002/)).toBeTruthy();
});

test('beside the wide basket, the wallet pays its part though its balance comes late', async () => {
  const app = await atCheckout({ dishes: ['Nuggets', 'Garlic Bread', 'Fries'] }, { kind: 'site' });
  // The wallet is switched on, but its balance isn't loaded yet. The payment mode is therefore
  // settled without a part for the wallet, which the first check below confirms.
  await act(
    app,
    countryBaseFeatureGateSuccessAction({ yumvia_wallet: { status: 'ENABLED' } }),
    updateUserPaymentMode(null),
    updatePaymentModeInCheckoutAction(),
  );
  const { default: CheckoutScreen } = await import('./CheckoutScreen');
  const page = await drawInApp(app, <CheckoutScreen navigation={inFront} isLandscapeWebView />);
  // Reads the store anew at each call; a value kept from before the balance came would stay false.
  const hasPart = () => app.store.getState().basketState.walletOption;
  expect(hasPart()).toBe(false);
  // The balance is a dependency of the effect in useWalletPart, so its arrival settles the payment
  // mode a second time, now with the wallet's part.
  await page.act(() => act(app, getWalletBalanceAction()));
  expect(hasPart()).toBe(true);
});

describe('the wallet, which holds 6.50 of 7.60', () => {
  /** With a saved card, and a phone whose own wallet this gateway charges. */
  async function openWithWallet(gateway: string) {
    const settings = { 'switches.payment_gateway': gateway };
    const app = await atCheckout({ dishes: ['Fries', 'Fries', 'Cola'] }, { settings });
    const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
    await app.run(appConfigurator);
    // The balance has to be there before updatePaymentModeInCheckoutAction runs below: this narrow
    // page isn't embedded, so useWalletPart won't settle the part again later.
    await act(
      app,
      countryBaseFeatureGateSuccessAction({ yumvia_wallet: { status: 'ENABLED' } }),
      getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART),
      getWalletBalanceAction(),
    );
    await act(app, updateUserPaymentMode(null), updatePaymentModeInCheckoutAction());
    const page = await openCheckout(app);
    await page.act(() => app.pass(3000));
    return { app, page };
  }
  type Opened = Awaited<ReturnType<typeof openWithWallet>>;

  // The card's id goes along with each choice, also with GOOGLE_PAY, so one helper serves both
  // ways to pay.
  const choose = ({ app, page }: Opened, paymentType: string) =>
    page.act(() => act(app, handlePaymentOptionClick({ paymentType, cardId: 7001 })));

  // Joins the checkbox's own state with whether a text ends in the rest to pay: 7.60 less the 6.50
  // of the wallet leaves 1.10.
  const readWallet = ({ page }: Opened) => ({
    ...page.getByRole('checkbox', { name: /Yumvia Wallet/ }).props.accessibilityState,
    namesRest: page.queryByText(/remaining £ 1\.10$/) !== null,
  });

  /** Gives what the sheet asks for, and what card and wallet pay. */
  async function pay({ app, page }: Opened) {
    // Set up before the button is pressed, since the sheet opens during the wait that follows. The
    // list is spread only at the end, and adds nothing where no sheet came up.
    const asked = pressInSheet(app, 'Pay');
    const cvv = page.queryByLabelText('CVV');
    // The field is there only when a saved card pays; with the phone's wallet, or with nothing
    // left to pay by card, this step is skipped.
    if (cvv) page.fireEvent.changeText(cvv, '123');
    page.fireEvent.press(page.getByRole('button', { name: /^(pay £|buy with)/i }));
    await page.act(() => app.pass(8000));
    // Takes the first entry of the ledger. Without an attempt both amounts are undefined, and the
    // comparison fails instead of the helper.
    const [attempt] = app.service.backEnd.ledger.all();
    return [...asked, attempt?.taken.card, attempt?.taken.wallet];
  }

  const SHARES = { checked: true, disabled: false, namesRest: true };
  const GIVES_NOTHING = { checked: false, disabled: true, namesRest: false };

  // Each row gives the gateway, the ways chosen one after another, the state of the wallet's row
  // and what is paid. The sheet names pounds, the ledger counts pence: a shared order takes 110
  // from the card and 650 from the wallet, together 760. Where the wallet gives nothing, all 760
  // go to the card. Rows that pay by a saved card have no sheet, hence only two values.
  test.each([
    ['shares with the wallet of the phone', 'checkout', [], SHARES, ['GBP 1.10', 110, 650]],
    [
      'gives nothing where the SDK charges that one',
      'stripe',
      [],
      GIVES_NOTHING,
      ['GBP 7.60', 760, 0],
    ],
    ['shares with a card all the same', 'stripe', ['CARD_FROM_LIST'], SHARES, [110, 650]],
    [
      'gives nothing once the phone is chosen after the card',
      'stripe',
      ['CARD_FROM_LIST', 'GOOGLE_PAY'],
      GIVES_NOTHING,
      ['GBP 7.60', 760, 0],
    ],
  ])('%s', async (_, gateway, ways, wallet, paid) => {
    const opened = await openWithWallet(gateway);
    // One at a time and in order, because the last choice decides: a card followed by the phone
    // must end as the phone.
    for (const way of ways) await choose(opened, way);
    expect(readWallet(opened)).toMatchObject(wallet);
    expect(await pay(opened)).toEqual(paid);
  });

  // The coupon takes 5.00 off 7.60. The remaining 2.60 is less than the 6.50 in the wallet, so
  // that pays 260 and no sheet opens. Whoever has picked Google Pay himself keeps it, and the
  // wallet's 650 stay untouched.
  test.each([
    ['pays it all', [], [0, 260]],
    ['stays away from who has chosen his phone', ['GOOGLE_PAY'], ['GBP 2.60', 260, 0]],
  ])('once a coupon makes it enough, it %s', async (_, ways, paid) => {
    const opened = await openWithWallet('stripe');
    for (const way of ways) await choose(opened, way);
    await opened.page.act(() => act(opened.app, lookupCouponAction('FIVER')));
    expect(await pay(opened)).toEqual(paid);
  });
});

test('the driver’s note is that of the order, also while nobody can say whether it may go there', async () => {
  const app = await atCheckout({ orderType: 'delivery', dishes: ['Lasagne', 'Lasagne'] });
  const { home } = DEMO_ADDRESSES;
  // Both were edited on another device.
  const before = { ...home, house_number: '12', delivery_instructions: 'Blue door' };
  app.service.local.setFault({ path: 'delivery_charge', mode: 'away' });
  // The old copy is selected first, then the addresses are loaded. The page has to show the loaded
  // text although the request for the delivery charge fails.
  await act(app, selectDeliveryAddressAction(before), getAddressAction());
  const page = await openCheckout(app);
  await page.act(() => app.pass(3000));
  expect(page.getByText(/^14 Southlands/)).toBeTruthy();
  expect(page.getByText(/^Green door/)).toBeTruthy();
});

test('at a table, the questions of who orders come with another try when their code stayed away', async () => {
  const FORM = '../../Components/UserDetail/UserDetailForm';
  // Counts down with each try to load the form: 3, 2 and 1 throw, the fourth try finds 0 and gets
  // the real one. The mock is set before the app starts, so that the first import already meets
  // it.
  let failures = 3;
  jest.doMock(FORM, () => {
    if (failures-- > 0) throw new Error('No way to it');
    return jest.requireActual(FORM);
  });
  const app = await atCheckout();
  await act(
    app,
    setShowDineInFlag(true),
    setAppConfiguratorAction({
      dinein_quick_order: true,
      dine_in_user_detail_config: {
        first_name: true,
        last_name: false,
        phone: false,
        email: false,
      },
    }),
  );
  const page = await openCheckout(app);
  await page.act(() => app.pass(3000));
  expect(page.queryByLabelText('First name')).toBeNull();
  // One press has to be enough, as the failures are used up by then.
  page.fireEvent.press(page.getByText('Try again'));
  await page.act(() => app.pass(100));
  expect(page.getByLabelText('First name')).toBeTruthy();
  // Otherwise later tests in this file would still load the form through this factory.
  jest.dontMock(FORM);
});

test('the checkout goes by the basket’s takeaway, also when a guest comes from the menu of another one', async () => {
  const app = await atCheckout({ email: null });
  // The guest now looks at one takeaway while his basket belongs to the other. useOwnTakeaway has
  // to switch the shown one back after the page opens.
  await openMenu(app, V2_STORE_ID);
  const page = await openCheckout(app);
  await page.act(() => app.pass(3000));
  const { appState, preorderState } = app.store.getState();
  expect([appState.storeConfigResponse?.id, preorderState.storeId]).toEqual([
    V3_STORE_ID,
    V3_STORE_ID,
  ]);
});

test('whoever has joined a group comes from its checkout to its basket', async () => {
  const app = await atCheckout({ email: null });
  await joinGroup(app);
  // Only the creator of a group pays, so useWayToBasket sends a participant away once the page has
  // been drawn.
  const page = await openCheckout(app);
  await page.act(() => app.pass(1000));
  expect(app.opened()).toContain('basket');
});

test('a basket is paid in its own currency, also where the app starts in another country', async () => {
  const app = await atCheckout();
  const { s3ConfigResponse: country } = app.store.getState().appState;
  // Only the currency differs from the country the app started with; the basket itself was filled
  // in pounds.
  const abroad = { ...country, currency: { symbol: '€', iso: 'EUR' } };
  await act(app, updateUserPaymentMode('CASH'), s3ConfigSuccessAction(abroad));
  const page = await openCheckout(app);
  expect(page.getByText(/^pay £/i)).toBeTruthy();
});

test('points can’t be ticked while a coupon is on its way: only one of them may help', async () => {
  const app = await atCheckout();
  const { RedeemButton } = await import('../../Components/Points/RedeemButton');
  const page = await drawInApp(app, <RedeemButton />);
  app.service.local.setFault({ path: 'lookup/coupon', delayMs: 1000 });
  await page.act(async () => {
    // Dispatched plainly and followed by just 100 ms, so the lookup, which is held back for 1000
    // ms, is still open when the points are pressed.
    app.store.dispatch(lookupCouponAction('FIVER'));
    await app.pass(100);
  });
  page.fireEvent.press(page.getByText('Use my points'));
  await page.act(() => app.pass(4000));
  const { viewBasketResponse, isRedeemApplied } = app.store.getState().basketState;
  // Checks the basket of the service as well as the flag in the store: the coupon holds, and the
  // press left no trace in either.
  expect(viewBasketResponse).toMatchObject({ coupon_code: 'FIVER', redeem: false });
  expect(isRedeemApplied).toBe(false);
});

test.each([
  ['narrow checkout stays', false, ''],
  ['wide one leads to the basket, beside which it stands,', true, '= basket'],
])('a site’s %s only while there is something to pay', async (_, isWide, opened) => {
  const app = await atCheckout({}, { kind: 'site' });
  const open = async () => {
    const page = await openCheckout(app, isWide);
    await page.act(() => app.pass(1000));
    return app.opened();
  };
  // An exact comparison: the empty text means that the narrow page opened nothing at all.
  expect(await open()).toBe(opened);
  // Without a basket the wide page has nothing to stand beside, so both widths now lead to the
  // menu.
  await act(app, resetBasket());
  expect(await open()).toContain('menu_screen');
});

test.each(['goes back', 'turns to another app'])(
  'the steps of an order are logged in their order, also of who %s before the first frame',
  async (way) => {
    const app = await atCheckout();
    const { playAppState } = await import('#/platform/device/appState');
    // Empties the array in place, which drops what was logged while the app started but keeps the
    // array that is being filled.
    app.actions.length = 0;
    const page = await openCheckout(app);
    const events = () =>
      app.actions.flatMap((one) => (one.type === 'log_ecommerce_journey_info' ? [one.event] : []));
    const slots = () =>
      app.actions.filter(({ type }) => type === 'get_preporder_slots_from_api_saga');
    expect(events()).toEqual([]);
    // Nothing is logged right after drawing, as the work waits for a frame. Slots may have been
    // asked for already, so the check below compares with this count.
    const asked = slots().length;

    // Neither way leaves time for a frame, so surelyAfterFrame has to run the waiting work at
    // once.
    if (way === 'goes back') page.unmount();
    else await page.act(async () => playAppState('background'));
    expect(events()).toEqual(['ga_begin_checkout', 'add_shipping_info', 'add_payment_info']);
    expect(slots()).toHaveLength(asked + 1);
    // A frame that comes after all must not log the three steps again.
    await page.act(() => app.pass(1000));
    expect(events()).toHaveLength(3);
  },
);

test('a partner’s takeaway is known by what the service says of both', async () => {
  const app = await startApp();
  app.store.dispatch(setAppConfiguratorAction({ stores_for_partner_login: PARTNER_STORES }));
  const { selectLacksPartner } = await import('./checkoutFacts');
  // Shows the takeaway first and reads the store afterwards, since the selector judges the one
  // that is shown.
  const lacksPartner = async (storeId: number) => {
    await showTakeaway(app, storeId);
    return selectLacksPartner(app.store.getState());
  };
  // Its id is turned into a number for showTakeaway. The demo takeaway V3 serves as the
  // counterexample for the same customer.
  const [partners] = PARTNER_STORES;
  expect(await lacksPartner(Number(partners?.storeId))).toBe(true);
  expect(await lacksPartner(V3_STORE_ID)).toBe(false);
});
