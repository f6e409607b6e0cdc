/*
 * Goes through the checks between the press and the payment, and the ways in which the choice of
 * payment alters the basket. The table STOPS holds cases in which the app itself has to refuse, so
 * no attempt is recorded; later cases let the service refuse, answer oddly or change its settings
 * after the page was loaded. Most tests compare attempts and banners together, so a stop without
 * its message fails as well. The last ones follow coupons, tips and the payment mode when the user
 * or a rule switches between cash and card.
 */
import { addressLeg } from '#/App/road/choosing';
import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, atCheckout, attempts, type Customer, payPress } from '#/testing/checkout';
import { fillBasket } from '#/testing/menus';
import { V2_STORE_ID } from '../../../service/data/storesAllNight';
import {
  getCustomFieldsData,
  lookupCouponAction,
  selectedDriverTipsItem,
  updateDriverTips,
  updateUserPaymentMode,
} from '../BasketModule/BasketCheckoutActions';
import { getCardDetailsAction } from '../ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '../ProfileModule/ProfileConstants';
import { handlePaymentOptionClick, handlePaymentRedirectionAction } from './QuickCheckoutActions';
import type { PaidOrder } from './QuickCheckoutModels';

const STORE = 'takeaways.ouse-bridge-pizza-grill';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * Fields left out mean the ordinary case: paid in cash, with nothing opened and nothing said. A
 * case names just what departs from that.
 */
interface Stop {
  readonly customer?: Customer;
  readonly settings?: Readonly<Record<string, unknown>>;
  readonly way?: string;
  readonly cvv?: string;
  /**
   * The screen that the press has to open so that the user can supply what is missing.
   */
  readonly opens?: string;
  readonly says?: readonly string[];
  /** What the page marks. */
  readonly marks?: object;
}

/**
 * Each case breaks one condition. Two sit close to a limit: four energy drinks where three are
 * allowed, and the CVV '1a2', which has three characters but only two digits.
 */
const STOPS: Readonly<Record<string, Stop>> = {
  'nobody is signed in': { customer: { email: null }, opens: 'social_login_modal' },
  'the profile lacks a phone number': {
    customer: { email: 'phoneless@yumvia.test' },
    opens: 'profile',
  },
  'the order has nowhere to go': {
    customer: { orderType: 'delivery' },
    opens: 'location_search_modal',
  },
  'the takeaway takes only cards': {
    settings: { [`${STORE}.cash_payment`]: 'NO' },
    says: [enGb.PAYMENT_NOT_AVAILABLE_AT_MOMENT],
  },
  'the takeaway’s questions are open': {
    settings: { [`${STORE}.CUSTOM_CHECKOUT`]: 'ENABLED' },
    says: [enGb.ADDITIONAL_INFO_ERROR],
  },
  'a rule bars so many of a dish': {
    customer: { dishes: Array(4).fill('Energy Drink') },
    says: ['Energy drinks: no more than 3 an order.'],
  },
  'the takeaway wants a tip': {
    customer: { orderType: 'delivery' },
    settings: { [`${STORE}.DRIVER_TIPS_MANDATORY`]: 'ENABLED' },
    way: 'CARD',
    marks: { driverTipIsMandatoryAnimate: true },
  },
  'the CVV of a saved card is too short': {
    way: 'CARD_FROM_LIST',
    cvv: '1a2',
    marks: { showCVVError: true },
  },
};

it.each(Object.entries(STOPS))('nothing is paid when %s', async (_, stop) => {
  const { customer, settings, way = 'CASH', cvv, opens = '', says = [], marks } = stop;
  const app = await atCheckout(customer, { settings });
  const gates = countryBaseFeatureGateSuccessAction({ showTips_UI: { status: 'ENABLED' } });
  // The questions and the payment mode have to be in the state before the press, since some of the
  // checks depend on them.
  await act(app, gates, getCustomFieldsData(), updateUserPaymentMode(way));
  await act(app, payPress(way, cvv));
  expect([app.opened(), app.banners, attempts(app)]).toEqual([opens, says, []]);
  // The loader has to be off after every stop, or the user couldn't correct the order and press
  // again.
  expect(app.store.getState().basketState).toMatchObject({
    showOrderProcessingLoader: false,
    ...marks,
  });
});

it.each([
  ['is closed for', { [`${STORE}.store_status.collection`]: 'closed' }],
  ['has no longer', { [`${STORE}.show_collection`]: 0 }],
])('nothing is paid for what the takeaway %s by now', async (_, changes) => {
  const app = await atCheckout();
  // Changed after the page was loaded, so the app can't know it yet. The press gets as far as the
  // service, which is why an attempt is recorded as refused here and none in the cases above.
  for (const change of Object.entries(changes)) app.service.local.setSetting(...change);
  await act(app, payPress());
  expect([attempts(app), app.banners]).toEqual([
    ['CASH 460 refused'],
    ['Sorry, collection is closed at the moment. You can choose delivery.'],
  ]);
});

it('is paid when the takeaway’s questions come back without a word', async () => {
  const app = await atCheckout({}, { settings: { [`${STORE}.CUSTOM_CHECKOUT`]: 'ENABLED' } });
  // An answer without content gives the app no questions to insist on, so it must not block the
  // payment.
  app.service.local.setFault({ path: 'custom-checkout', mode: 'replaced', body: '' });
  await act(app, payPress());
  expect([attempts(app), app.banners]).toEqual([['CASH 460 paid'], []]);
});

it('marks a CVV that the bank refused, and leaves the basket alone when a link was paid', async () => {
  const app = await atCheckout();
  const { createBasketResponse } = app.store.getState().basketState;
  const { selectHeldOrder } = await import('./Workers/paidOrder');
  const basket = selectHeldOrder(app.store.getState());
  // Ends the test at once if the preparation went wrong, and lets the order be used below without
  // a check for null.
  if (!basket) throw new Error('The basket is empty');
  // Plays the return from the bank's page: the outcome arrives together with the order that it
  // belongs to.
  const end = (outcome: string, order: PaidOrder) =>
    act(app, handlePaymentRedirectionAction({ response: { outcome }, order }));
  await end('challenged', basket);
  // The cart is part of the expectation, because a refused CVV leaves the order open for another
  // try.
  const left = { showCVVError: true, showVerifyCVV: false, createBasketResponse };
  expect(app.store.getState().basketState).toMatchObject(left);
  // The same basket under another id and with the origin link. Its success opens the tracking, but
  // neither the cart nor the CVV mark of the own basket may change.
  await end('success', { ...basket, id: 900001, origin: 'link' });
  expect(app.store.getState().basketState).toMatchObject(left);
  expect(app.opened()).toContain('order_tracking');
});

it('pays nothing, and reports it, when the service finds fault with the basket', async () => {
  const app = await atCheckout();
  const { fetch } = app.service;
  const refusal = { error: { code: 400, message: 'One of the dishes has no price.' } };
  // Requests for a cart are answered with the refusal, and the rest go on to the original fetch
  // kept above.
  app.service.fetch = async (request) =>
    request.url.includes('/consumer/cart/')
      ? Response.json(refusal, { status: 400 })
      : fetch(request);
  await act(app, payPress());
  expect([app.banners, attempts(app)]).toEqual([[refusal.error.message], []]);
  const { recordedCalls } = await import('#/platform/services/recorder');
  const reports = recordedCalls('crash reports').map(({ details }) => details);
  // The recorder's details are compared as JSON text, hence the inner quotation marks.
  expect(reports).toContainEqual(['null', '"basket_validation_error"']);
});

it('takes a coupon of the platform’s own off for cash, and applies it again for a card but in place of another', async () => {
  const app = await atCheckout();
  const choose = (paymentType: string) => act(app, handlePaymentOptionClick({ paymentType }));
  // A function and not a value, so that each check reads the coupon from the current state.
  const coupon = () => app.store.getState().basketState.viewBasketResponse?.coupon_code;
  await choose('CARD');
  await act(app, lookupCouponAction('EVERYWHERE'));
  expect(coupon()).toBe('EVERYWHERE');
  await choose('CASH');
  expect(coupon()).toBe('');
  await choose('CARD');
  expect(coupon()).toBe('EVERYWHERE');
  await choose('CASH');
  // A coupon entered while cash is chosen takes the place of the one set aside, so going back to
  // the card must not bring EVERYWHERE back.
  await act(app, lookupCouponAction('FIVER'));
  await choose('CARD');
  expect(coupon()).toBe('FIVER');
});

it('marks no tip after cash, not even one that was still on its way', async () => {
  const app = await atCheckout({ orderType: 'delivery' });
  await act(app, handlePaymentOptionClick({ paymentType: 'CARD' }));
  const tip = [selectedDriverTipsItem(10, 2), updateDriverTips('10%')];
  // The tip and the switch to cash are handed over together, so the tip's answer can arrive after
  // cash has been chosen. It must not put the tip back.
  await act(app, ...tip, handlePaymentOptionClick({ paymentType: 'CASH' }));
  const { selectedDriverTips, viewBasketResponse } = app.store.getState().basketState;
  expect([selectedDriverTips, viewBasketResponse?.driver_tip]).toEqual([null, undefined]);
});

it('charges a card what the page shows, also once alcohol has ruled out cash', async () => {
  const settings = { 'takeaways.night-owl-pizza.DISABLE_CASH_FOR_ALCOHOL': 'ENABLED' };
  const app = await atCheckout({ storeId: V2_STORE_ID }, { settings });
  // Loads the saved cards first, so that there is one to turn to when the lager rules out cash.
  await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
  await fillBasket(app, ['Lager']);
  await app.pass(1000);
  const { payment_mode, viewBasketResponse } = app.store.getState().basketState;
  expect(payment_mode).toBe('CARD_FROM_LIST');
  await act(app, payPress('CARD_FROM_LIST', '123'));
  // The total was read before the press, so this compares the charge with what the page showed at
  // that moment, not with a figure updated by the payment.
  const shown = Math.round(Number(viewBasketResponse?.total?.value) * 100);
  expect([attempts(app), app.banners]).toEqual([[`CARD ${shown} paid`], []]);
});

it('asks no card for what was to be paid in cash, when an outside driver has taken over', async () => {
  const app = await atCheckout({ orderType: 'delivery', dishes: Array(6).fill('Fries') });
  await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
  await addressLeg.goOn(app);
  await act(app, updateUserPaymentMode('CASH'));
  // Choosing the address and cash may have raised banners of their own; only those of the press
  // count.
  app.banners.length = 0;
  // Switched at the service after cash was chosen, so the app finds out during the press.
  app.service.local.setSetting(`${STORE}.assign_driver_through`, 'OTHER');
  await act(app, payPress());
  expect([attempts(app), app.banners]).toEqual([[], [enGb.PAYMENT_NOT_AVAILABLE_AT_MOMENT]]);
  // The mode has moved to the saved card, but this press charges nothing: the user has to see the
  // new choice and press again.
  expect(app.store.getState().basketState.payment_mode).toBe('CARD_FROM_LIST');
});
