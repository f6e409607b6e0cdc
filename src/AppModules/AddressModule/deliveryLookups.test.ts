/*
 * Drives the address check, the delivery lookup and the postcode lookups through the app's store,
 * against a local service that logs requests and can be told to fail, stall or answer something
 * else. Most tests start at a takeaway with the addresses loaded, dispatch actions, let time pass
 * and then read the address state or the request log. They tell a refusal by the back end, which
 * marks the address, from a failure on the way, which must not. A table in between works through
 * the sums for a basket below the minimum order.
 */
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { inTheUK } from '#/testing/links';
import { fillBasket, loadMenu, showTakeaway } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { setSelectedAddressAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { DEMO_ADDRESSES } from '../../../service/data/addresses';
import { POSTCODE } from '../../../service/data/samplePlaces';
import { V2_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import type { Fault } from '../../../service/faults';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import {
  checkDeliveryAddressAvailability as check,
  deliveryLookupAction,
  fetchDeliveryAddressByPostcode,
  getAddressAction,
  makePostcodeLookupCall,
  selectDeliveryAddressAction,
} from './AddressActions';
import { getAddressFromLatLong } from './PlaceActions';
import { shortfallOf } from './Utils/shortfallOf';

const CHARGE = 'delivery_charge';
const { home, flat, outsideEveryArea, highMinimum } = DEMO_ADDRESSES;

const state = (app: App) => app.store.getState().addressState;
/**
 * Nothing here clears the log, so counts and lists run from the start of the test.
 */
const asked = (app: App) => app.service.local.requests(CHARGE).map(({ body }) => body);
const fail = (app: App, fault: Fault) => app.service.local.setFault({ path: CHARGE, ...fault });

/**
 * Dispatches the actions back to back, without waiting for one before the next, and then lets 1000
 * ms pass. A reply delayed by 500 ms is therefore in when this returns, while one delayed by 1500
 * ms needs a second call, which may come without actions.
 */
async function act(app: App, ...actions: Parameters<App['store']['dispatch']>[0][]) {
  for (const action of actions) app.store.dispatch(action);
  await app.pass(1000);
}

async function atTakeaway({ isSignedIn = true } = {}) {
  const app = inTheUK(await startApp());
  if (isSignedIn) await app.signIn();
  await showTakeaway(app, V3_STORE_ID);
  await act(app, getAddressAction());
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

describe('the check of an address', () => {
  // The copy of home shows that the address is compared by content, not by identity: the second
  // check sends nothing. Another takeaway and then another basket id make the earlier answer
  // useless, so the log grows from one request to two and then three.
  it('chooses one that is served, and asks once for one basket and takeaway', async () => {
    const app = await atTakeaway();
    await act(app, check(home));
    await act(app, check({ ...home }));
    expect(asked(app)).toMatchObject([{ address_id: home.id, user_type: 'LOGGED_IN' }]);
    expect(state(app)).toMatchObject({
      selectedAddressId: home.id,
      deliveryLookupFetched: true,
      isDeliveryLookupProgress: false,
    });

    await showTakeaway(app, V2_STORE_ID);
    await act(app, check(home));
    await act(app, { type: 'update_basket_id', basketID: 77 }, check(home));
    expect(asked(app)).toHaveLength(3);
  });

  it('leaves the order with somebody who has turned to collection meanwhile', async () => {
    const app = await atTakeaway();
    fail(app, { delayMs: 500 });
    // The reply takes 500 ms, so the change to collection comes while the check is running. The
    // late answer must end the progress without turning the order back to delivery.
    await act(app, check(home, true), updateChangeOrdertypeAction('collection'));
    expect(state(app)).toMatchObject({
      nonBasketOrderType: 'collection',
      isDeliveryLookupProgress: false,
    });
  });

  it('keeps one without id, not the last one searched', async () => {
    const app = await atTakeaway();
    const { id, ...unsaved } = flat;
    // The address searched last is put into the store first, so the check could wrongly fall back
    // on it when the one it is given has no id.
    await act(app, setSelectedAddressAction(outsideEveryArea), check(unsaved, true));
    expect(state(app).deliveryAddress).toEqual(unsaved);
  });

  // Columns are the address, whether the check comes from checkout, and the two ids expected. Only
  // a check from checkout sets selectedInvalidAddressId; nonDeliverableId is set either way. An
  // address without an id is marked with a fixed text in place of one.
  it.each([
    [outsideEveryArea, false, outsideEveryArea.id, null],
    [outsideEveryArea, true, outsideEveryArea.id, outsideEveryArea.id],
    [
      { postcode: POSTCODE.noTakeaway },
      true,
      'partial_delivery_address',
      'partial_delivery_address',
    ],
  ])('marks one that is not served (%#) until one is', async (address, atCheckout, id, invalid) => {
    const app = await atTakeaway({ isSignedIn: false });
    await act(app, check(address, atCheckout));
    expect(asked(app)).toMatchObject([{ user_type: 'GUEST' }]);
    expect(state(app)).toMatchObject({
      nonDeliverableId: id,
      selectedInvalidAddressId: invalid,
      deliveryLookupFetched: false,
    });
    await act(app, check(home, atCheckout));
    expect(state(app)).toMatchObject({
      nonDeliverableId: null,
      selectedInvalidAddressId: undefined,
    });
  });

  it('has the basket say that one isn’t served, which goes again with the next', async () => {
    const app = await atTakeaway();
    await loadMenu(app);
    await fillBasket(app, ['Fries']);
    // A function, so that the basket is read afresh after each check. The errors must still be a
    // list after the second one, if an empty one, because toContain fails on undefined even when
    // negated.
    const errors = () => app.store.getState().basketState.viewBasketResponse?.errors?.join();
    await act(app, check(outsideEveryArea, true));
    expect(errors()).toContain('unable to deliver to this address');
    await act(app, check(home, true));
    expect(errors()).not.toContain('unable to deliver');
  });

  // The flag says whether the reply counts as a verdict on the address. A 400 does, and so does a
  // success without data. No connection, 503, 408, 429, a 403 in plain text, an unreadable body or
  // one without an outcome say nothing about the address, so they are reported as a network error
  // instead.
  it.each<[Fault, boolean]>([
    [{ mode: 'away' }, false],
    [{ mode: 'error', status: 503 }, false],
    [{ mode: 'error', status: 408 }, false],
    [{ mode: 'error', status: 429 }, false],
    [{ mode: 'replaced', status: 403, body: 'Forbidden' }, false],
    [{ mode: 'garbled' }, false],
    [{ mode: 'replaced', body: {} }, false],
    [{ mode: 'replaced', body: { outcome: 'success', data: null } }, true],
    [{ mode: 'replaced', body: { outcome: 'success' } }, true],
    [{ mode: 'error', status: 400, message: 'Too far.' }, true],
  ])('after %j marks it: %s', async (fault, isMarked) => {
    const app = await atTakeaway();
    // Limited to one request, so that the second check below gets the service's real answer.
    fail(app, { ...fault, times: 1 });
    await act(app, check(home, true));
    expect(state(app)).toMatchObject({
      nonDeliverableId: isMarked ? home.id : null,
      deliveryLookupNetworkFailure: isMarked ? null : 'Network Error',
      isDeliveryLookupProgress: false,
    });

    // Runs the worker itself rather than dispatching the action. A good answer must clear
    // whichever of the two marks the first check left.
    const workers = await import('./Workers/checkDeliveryAddressAvailability');
    await app.run(workers.checkDeliveryAddressAvailability, { deliveryAddress: home });
    expect(state(app)).toMatchObject({
      nonDeliverableId: null,
      deliveryLookupNetworkFailure: null,
    });
  });

  // With replies 1500 ms late, the first check would be answered at 1500 and the second, sent at
  // 1000, at 2500. At 2000 the first must have left no mark nor ended the progress of the second;
  // at 3000 the second has chosen its address.
  it('gives way to a newer one, which shows as running to its end', async () => {
    const app = await atTakeaway();
    fail(app, { delayMs: 1500 });
    await act(app, check(outsideEveryArea));
    await act(app, check(home));
    expect(state(app)).toMatchObject({ nonDeliverableId: null, isDeliveryLookupProgress: true });
    await act(app);
    expect(state(app)).toMatchObject({
      selectedAddressId: home.id,
      isDeliveryLookupProgress: false,
    });
  });

  it('closes no other screen when the one that asked was left meanwhile', async () => {
    const app = await atTakeaway();
    fail(app, { delayMs: 1500 });
    await act(app, check(home, true, true));
    // Stands for the user leaving the screen while the reply is still 500 ms away. A GO_BACK now
    // would close the wrong screen, so none may follow, yet the address is still chosen.
    app.moves.push({ type: 'LEFT' });
    await act(app);
    expect([app.opened(), state(app).selectedAddressId]).toEqual(['LEFT', home.id]);
  });

  it('from the basket goes back, and opens the popup only below the minimum', async () => {
    const app = await atTakeaway();
    await loadMenu(app);
    await fillBasket(app, ['Lasagne', 'Lasagne']);
    // Gives the check a screen to go back from. The same basket is enough for home but not for
    // highMinimum, so only the second check opens the popup.
    app.moves.push({ type: 'PICKER' });
    await act(app, check(home, true, true));
    expect([app.opened(), state(app).minOrderErrorId]).toEqual(['PICKER GO_BACK', null]);

    await act(app, check(highMinimum, true, true));
    const { minOrderErrorId, minOrderCheckoutValue } = state(app);
    expect(minOrderErrorId).toBe(highMinimum.id);
    expect(app.moves.at(-1)?.payload).toMatchObject({
      name: 'minimum_order_popup_modal',
      params: { screenName: 'checkout', orderMoreValue: minOrderCheckoutValue },
    });
  });
});

/**
 * The total is the subtotal plus the delivery charge, 9.50 + 1. Rows that change one amount have
 * to keep the others in step.
 */
const BASKET = {
  sub_total: { value: '9.50' },
  total: { value: '10.50' },
  delivery_charge: { value: '1' },
};

test.each([
  [{}, { minimum_order: '12', charge: '2' }, 0, '0.50'],
  [{}, { minimum_order: '12', charge: '2' }, 1, '2.50'],
  [{ redeem: true }, { minimum_order: '12', charge: '2' }, 0, '2.50'],
  [{}, { minimum_order: '12', charge: '2.5' }, 0, null],
  [{ gift_card: {} }, { minimum_order: '12', charge: '2' }, 1, '2.50'],
  [{ gift_card: { value: '1' } }, { minimum_order: '12' }, 1, '1.50'],
  // 4.20 more at 20% off count 3.36 towards the missing 3.35.
  [
    { online_discount: { value: '1.90' }, total: { value: '8.60' } },
    { minimum_order: '12', charge: '1.05' },
    0,
    '4.20',
  ],
  [
    { gift_card: { value: '1' }, redeem: true, total: { value: '1' } },
    { minimum_order: '9' },
    0,
    null,
  ],
  [{ cart_discounts: null }, { minimum_order: '12', charge: '2' }, 0, '0.50'],
  [{}, {}, 0, null],
])('a basket with %j in the area %j, by subtotal %d, lacks %s', (more, area, toggle, lacking) => {
  expect(shortfallOf({ ...BASKET, ...more }, area, toggle)).toBe(lacking);
});

describe('the delivery lookup', () => {
  // Both loaders must be down after a lookup however it ends, even when it had nothing to ask.
  const loaders = (app: App) => {
    const { basketLoader, orderTypeLoader } = app.store.getState().basketState;
    return [basketLoader, orderTypeLoader];
  };

  it('without a postcode asks about the delivery address, and without that nothing', async () => {
    const app = await atTakeaway();
    await act(app, deliveryLookupAction({}, 'address'));
    expect([asked(app), loaders(app)]).toEqual([[], [false, false]]);

    // The lookup is again given no postcode; the one it sends comes from the address chosen just
    // before it.
    await act(app, selectDeliveryAddressAction(flat), deliveryLookupAction({}, 'address', flat.id));
    expect(asked(app)).toMatchObject([{ postcode: flat.postcode }]);
    expect(state(app)).toMatchObject({
      postCodeLookupApiStatus: 'SUCCESS',
      nonBasketOrderType: 'delivery',
      selectedPostcode: flat.postcode,
    });
  });

  // The first row is a refusal and marks the address, the second never reaches the back end and
  // leaves only the network error. Neither may show a banner.
  it.each<[Fault, object]>([
    [
      { mode: 'error', status: 400 },
      { deliveryFor: 'address', selectedInvalidAddressId: home.id },
    ],
    [
      { mode: 'away' },
      { selectedInvalidAddressId: null, deliveryLookupNetworkFailure: 'Network Error' },
    ],
  ])('after %j blames the address only if the back end did', async (fault, marks) => {
    const app = await atTakeaway();
    fail(app, fault);
    await act(app, deliveryLookupAction({ postcode: home.postcode }, 'address', home.id));
    expect(state(app)).toMatchObject({ postCodeLookupApiStatus: 'FAILED', ...marks });
    expect([app.banners, loaders(app)]).toEqual([[], [false, false]]);
  });

  it('follows a position that asks for it', async () => {
    const app = await atTakeaway();
    const { latitude, longitude } = home;
    // No lookup is dispatched here; isCallDeliveryLookup makes the position's own action start it,
    // with the postcode found for the position.
    await act(app, getAddressFromLatLong({ latitude, longitude, isCallDeliveryLookup: true }));
    expect(asked(app)).toMatchObject([{ postcode: home.postcode }]);
    expect(state(app).selectedPostcode).toBe(home.postcode);
  });
});

test('a postcode whose place can’t be asked for says so, and stores nothing', async () => {
  const app = await atTakeaway();
  app.service.local.setFault({ path: 'location/lookup', mode: 'away' });
  await act(app, fetchDeliveryAddressByPostcode(POSTCODE.york));
  expect(app.banners).toEqual([expect.stringContaining('update your address')]);
  expect(state(app).selectedAddress).toBeNull();
});

test('the postcode question is refused in the back end’s words, or gives a place', async () => {
  const app = await atTakeaway();
  await act(app, makePostcodeLookupCall({ postcode: POSTCODE.noTakeaway }));
  expect(state(app).postcodeLookupResponse).toEqual({
    status: 'FAILED',
    message: expect.stringContaining('does not deliver'),
  });

  const path = 'lookup/delivery/ask';
  // A success without data is a refusal too, but brings no words of its own, so the app's text
  // stands in for them.
  app.service.local.setFault({ path, mode: 'replaced', body: { outcome: 'success', data: null } });
  await act(app, makePostcodeLookupCall({ postcode: POSTCODE.noTakeaway }));
  const message = enGb.DELIVERY_NOT_APPLICABLE;
  expect(state(app).postcodeLookupResponse).toEqual({ status: 'FAILED', message });
  // Lifts the fault, which has no limit on its uses and would otherwise spoil the calls below.
  app.service.local.setFault({});

  // The two actions fill different fields: the first chooses the id of the flat, the second stores
  // the place found for the other postcode. A place that was found has its postcode under
  // postCode, while one that stands alone has it under postcode.
  await act(app, makePostcodeLookupCall(flat), fetchDeliveryAddressByPostcode(POSTCODE.york));
  expect(state(app)).toMatchObject({
    postcodeLookupResponse: { status: 'SUCCESS' },
    selectedAddressId: flat.id,
    selectedAddress: { postCode: POSTCODE.york },
  });
});

test('a postcode that isn’t listed stands alone, whatever place is found for it', async () => {
  const app = await atTakeaway();
  // Lets the service answer with a place of another postcode, which must not be taken for the one
  // asked about.
  app.service.local.setSetting('habits.suggests_other_postcodes', true);
  await act(app, fetchDeliveryAddressByPostcode(POSTCODE.withoutSuggestion));
  expect(state(app).selectedAddress).toEqual({ postcode: POSTCODE.withoutSuggestion });

  await act(app, fetchDeliveryAddressByPostcode('14 Southlands Road, York, YO23 1NP'));
  expect(state(app).selectedAddress).toMatchObject({ address_line1: 'Southlands Road' });

  // An empty list of places is no failure: the postcode is kept as it was typed.
  app.service.local.setFault({ path: 'lookup', mode: 'replaced', body: { data: [] } });
  await act(app, fetchDeliveryAddressByPostcode('YO1 7ZY'));
  expect(state(app).selectedAddress).toEqual({ postcode: 'YO1 7ZY' });
});
