/*
 * Brings simulated customers to the checkout, then edits, moves, deletes or rechecks their saved
 * addresses and sees to which house the order goes. Two addresses in the store are kept apart:
 * `selectedAddress`, for which takeaways are searched, and `deliveryAddress`, to which the order
 * is delivered. Delays and faults put on the `delivery_charge` request decide which answer arrives
 * last. Tests that pay read the result from the back end's ledger and orders, so they show what
 * was really charged and sent, while the others stop at the store.
 */
import { act, atCheckout, attempts, type Customer, orderMeal, payPress } from '#/testing/checkout';
import { showTakeaway } from '#/testing/menus';
import type { App } from '#/testing/startApp';
import { getUserAddressFormBackground } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { DEMO_ADDRESSES } from '../../../service/data/addresses';
import { V2_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { TOWNS } from '../../../service/data/towns';
import { onLogoutAction } from '../AuthModule/AuthActions';
import { resetBasket } from '../BasketModule/BasketActions';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import {
  addAddressAction,
  checkDeliveryAddressAvailability as check,
  deleteAddressAction,
  getAddressAction,
  updateAddressAction,
  updateDeliveryInstructionAction,
} from './AddressActions';
import type { AddressRecord } from './AddressModels';

const { home, flat, highMinimum, outsideEveryArea } = DEMO_ADDRESSES;

const state = (app: App) => app.store.getState().addressState;

/** As the pencil of the address book, or of the checkout's list, leads to it. */
function editing({ id, ...fields }: AddressRecord, source = 'address_book') {
  // The id goes into the action apart from the other fields, so a record without one (undefined or
  // 0) has nothing to be updated under and fails here rather than in a later expectation.
  if (!id) throw new Error('Only a saved address is edited');
  return updateAddressAction(undefined, id, fields, 'line', 1, 'edit', null, source);
}

/**
 * The customer's own fields are spread last, so a test can replace the dishes too. The address
 * book is loaded before the app is handed over, because the tests edit and choose addresses that
 * it must already hold.
 */
async function ordering(customer: Customer, renews_address_ids = false) {
  const settings = { 'habits.renews_address_ids': renews_address_ids };
  const app = await atCheckout({ dishes: ['Lasagne', 'Lasagne'], ...customer }, { settings });
  await act(app, getAddressAction());
  return app;
}

/** What was taken for the order, how it goes and to which house. */
async function pay(app: App) {
  // Without a payment there is no ledger entry, so no cart is found and the result shrinks to
  // `[undefined, undefined]`. A paid delivery reads, for example, `['CASH 1599 paid', 'delivery',
  // '99']`. As the same two dishes cost 1400 when collected, the amount also tells whether the
  // order type has changed on the way.
  await act(app, payPress());
  const { ledger, orders } = app.service.backEnd;
  const [attempt] = ledger.all();
  const cart = orders.all().find(({ id }) => id === attempt?.orderId)?.cart;
  return [...attempts(app), cart?.service, cart?.address?.house_number];
}

/** Where in a record an id stands, as "addresses.selectedAddressId". */
const pathsTo = (id: number, held: object): string[] =>
  Object.entries(held).flatMap(([name, value]) => {
    // Both sides are compared as texts, so an id kept as a number and one kept as a string are
    // both found. Null counts as a plain value here, since `Object.entries` would throw on it.
    // Property names are not compared: a table that has the id as its key would go unnoticed.
    if (typeof value !== 'object' || !value) return String(value) === String(id) ? [name] : [];
    return pathsTo(id, value).map((path) => `${name}.${path}`);
  });

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

// The whole group runs twice, since an edit may leave an address its id or give it a new one. An
// order that finds its address again by the id alone would pass the first round and fail the
// second.
describe.each([false, true])('an order that is delivered (changes renew ids: %s)', (renewsIds) => {
  it.each(['address_book', 'checkout', 'search_takeaway'])(
    'keeps its address when the searched one is edited from %s',
    async (source) => {
      const app = await ordering({ orderType: 'delivery' }, renewsIds);
      // The search stands at `home` while the order goes to `flat`. Editing the searched address
      // must therefore leave the order alone, from whichever of the three places the edit was
      // started.
      const search = { postCode: home.postcode, selectedAddress: home, isSavedAddress: true };
      await act(app, getTakeawayListAction(search));
      await act(app, check(flat, false, true));
      await act(app, editing({ ...home, label: 'Our house' }, source));
      expect(app.banners).toEqual(['Address updated']);
      expect(await pay(app)).toEqual(['CASH 1599 paid', 'delivery', flat.house_number]);
    },
  );

  it('keeps its address while the phone finds its owner elsewhere, and then at another one', async () => {
    const app = await ordering({ orderType: 'delivery' }, renewsIds);
    await act(app, check(flat, false, true));
    await act(app, getUserAddressFormBackground(...TOWNS.leeds.at));
    await act(app, getUserAddressFormBackground(home.latitude, home.longitude));
    // The last position is that of `home`, so the searched address follows the phone there. This
    // line proves that the background lookup did take effect; without it, the unchanged order
    // below would prove little.
    expect(state(app).selectedAddress?.id).toBe(home.id);
    expect(await pay(app)).toEqual(['CASH 1599 paid', 'delivery', flat.house_number]);
  });

  it('goes where its address has moved to', async () => {
    const app = await ordering({ orderType: 'delivery' }, renewsIds);
    await act(app, check(home, false, true));
    const { house_number, address_line1, postcode, latitude, longitude } = flat;
    // The record stays that of `home` but gets the house, street, postcode and position of `flat`.
    // The order has to follow the content of its record, so the house number of `flat` is expected
    // although `flat` itself was not chosen.
    const moved = { house_number, address_line1, postcode, latitude, longitude };
    await act(app, editing({ ...home, ...moved }));
    expect(await pay(app)).toEqual(['CASH 1599 paid', 'delivery', flat.house_number]);
  });

  it('goes to its corrected house, with the new note, also while nobody can say whether it may', async () => {
    const app = await ordering({ orderType: 'delivery' }, renewsIds);
    await act(app, check(home, false, true));
    // No `times` is given, so the check is still failing when the note is saved. Both changes have
    // to reach the order without any answer on whether the takeaway delivers there.
    app.service.local.setFault({ path: 'delivery_charge', mode: 'away' });
    await act(app, editing({ ...home, house_number: '99' }, 'checkout'));
    const delivery_instructions = 'The blue door';
    // Built from the record in the store and not from `home`: by now that holds house 99 and, in
    // the second round, possibly another id. Spreading `home` would send the old house number back
    // with the note.
    const corrected = { ...state(app).deliveryAddress, delivery_instructions };
    await act(app, updateDeliveryInstructionAction(corrected));
    expect(await pay(app)).toEqual(['CASH 1599 paid', 'delivery', '99']);
    const { orders, ledger } = app.service.backEnd;
    const cart = orders.placed(ledger.all()[0]?.orderId ?? 0)?.cart;
    expect(cart?.address?.instructions).toBe('The blue door');
  });

  it('goes to the address that was chosen while the check of an edited one was slow', async () => {
    const app = await ordering({ orderType: 'delivery' }, renewsIds);
    await act(app, check(home, false, true));
    app.service.local.setFault({ path: 'delivery_charge', delayMs: 5000, times: 1 });
    // Dispatched without `act`, so that the test goes on while the check is pending. The delay is
    // spent on this one check; `flat` is chosen after one second and checked at normal speed. The
    // slow answer comes in during the last 5000 ms and must not bring `home` back.
    app.store.dispatch(editing({ ...home, label: 'Our house' }));
    await app.pass(1000);
    await act(app, check(flat, false, true));
    await app.pass(5000);
    expect(await pay(app)).toEqual(['CASH 1599 paid', 'delivery', flat.house_number]);
  });

  it('goes to the house that was corrected while its address was slowly checked', async () => {
    const app = await ordering({ orderType: 'delivery' }, renewsIds);
    await act(app, check(home, false, true));
    app.service.local.setFault({ path: 'delivery_charge', delayMs: 6000, times: 1 });
    // The check of `flat` leaves with the old house number and takes 6000 ms, while the correction
    // to 99 is made after 200 ms. When the answer arrives it may confirm the address, but must not
    // put the older record over the corrected one.
    app.store.dispatch(check(flat, false, true));
    await app.pass(200);
    await act(app, editing({ ...flat, house_number: '99' }, 'checkout'));
    await app.pass(8000);
    expect(await pay(app)).toEqual(['CASH 1599 paid', 'delivery', '99']);
  });

  it('goes to the house that a form has corrected which was open while a note was saved', async () => {
    const app = await ordering({ orderType: 'delivery' }, renewsIds);
    await act(app, check(home, false, true));
    await act(app, updateDeliveryInstructionAction({ ...home, delivery_instructions: 'Ring' }));
    // The form still holds `home` as it was before the note, with its earlier id. Where saving the
    // note has renewed that id, the edit has to be led on to the address that took its place.
    await act(app, editing({ ...home, house_number: '99' }, 'checkout'));
    expect(await pay(app)).toEqual(['CASH 1599 paid', 'delivery', '99']);
  });

  it('is not checked against another takeaway that is looked at', async () => {
    const app = await ordering({ orderType: 'delivery' }, renewsIds);
    await act(app, check(home, false, true));
    await showTakeaway(app, V2_STORE_ID);
    // Emptied after the menu has opened, so that the empty list below speaks of the edit alone and
    // not of checks made while the takeaway was shown.
    app.service.local.forgetRequests();
    await act(app, editing({ ...home, label: 'Our house' }));
    expect(app.service.local.requests('delivery_charge')).toEqual([]);
    await showTakeaway(app, V3_STORE_ID);
    expect(await pay(app)).toEqual(['CASH 1599 paid', 'delivery', home.house_number]);
  });
});

it('goes to the corrected house of a guest whose device gives the ids of an account’s addresses anew', async () => {
  const meal = { orderType: 'delivery', dishes: ['Lasagne', 'Lasagne'] } as const;
  const app = await atCheckout({ ...meal, email: null });
  const adding = ({ id, ...fields }: AddressRecord) => addAddressAction(undefined, fields, 'line');
  await act(app, adding(flat));
  await app.signIn();
  await act(app, getAddressAction());
  await act(app, onLogoutAction());
  await app.pass(5000);
  await orderMeal(app, meal);
  await act(app, adding(home));
  // Read from the store instead of from `home`, because a guest's address gets its id on the
  // device. The account's addresses were loaded and left again before, so that an id given now may
  // be one already seen in this run.
  const added = state(app).addressResponse?.data?.[0];
  await act(app, check(added, false, true));
  expect(state(app).deliveryAddress?.id).toBe(added?.id);
  await act(app, editing({ ...added, house_number: '99' }, 'checkout'));
  expect(state(app).deliveryAddress?.house_number).toBe('99');
});

it('keeps the record of its address, of which each new one is logged', async () => {
  const app = await ordering({ orderType: 'delivery' });
  await act(app, check(home, false, true));
  const { deliveryAddress } = state(app);
  await act(app, check(deliveryAddress, false, true));
  // `toBe` asks for the very same object. A copy with equal fields would count as a new record and
  // be logged once more.
  expect(state(app).deliveryAddress).toBe(deliveryAddress);
});

it('goes on to its address when another device deletes that', async () => {
  const app = await ordering({ orderType: 'delivery' });
  const search = { postCode: home.postcode, selectedAddress: home, isSavedAddress: true };
  await act(app, getTakeawayListAction(search));
  await act(app, check(flat, false, true));
  const url = `/consumer/v2/address/${flat.id}`;
  // Sent past the app's own actions, so the store does not learn of the deletion until the address
  // book is loaded again below.
  await app.send({ method: 'DELETE', url, isAuthRequired: true });
  // As the basket does when it opens.
  await act(app, getAddressAction(undefined, true));
  expect(state(app).addressResponse?.data).toHaveLength(5);
  // Going to collection and back makes the app settle on a delivery address anew, which is where
  // an order could fall back to the searched `home`.
  for (const orderType of ['collection', 'delivery'])
    await act(app, updateChangeOrdertypeAction(orderType));
  expect(await pay(app)).toEqual(['CASH 1599 paid', 'delivery', flat.house_number]);
});

it.each([highMinimum, outsideEveryArea])(
  'nothing goes by the old id of an address that got a new one (%#)',
  async ({ id, ...fields }) => {
    const app = await ordering({ orderType: 'delivery' }, true);
    const address = { ...fields, id };
    const search = { postCode: fields.postcode, selectedAddress: address, isSavedAddress: true };
    await act(app, getTakeawayListAction(search));
    await act(app, check(address, true));
    // Somebody orders an earlier meal again.
    const { keepBasket } = await import('#/AppModules/OrderManagementModule/Utils/earlierBasket');
    keepBasket(app.store);
    // Saving the note is the change that renews the id here. Whatever was stored under the old one
    // before, by the search, the check and the kept basket, has to be brought up to date by it.
    await act(app, updateDeliveryInstructionAction({ ...address, delivery_instructions: 'Ring' }));

    const { addressState, ...others } = app.store.getState();
    expect(addressState.deliveryAddress?.delivery_instructions).toBe('Ring');
    // What the takeaway said of the address as it was holds no longer anyway.
    const { deliveryLookupStatus, ...addresses } = addressState;
    // An empty list means that the old id is no value anywhere in the store. If one were left, the
    // failure would name its path, such as `addresses.selectedAddress.id`.
    expect(pathsTo(id, { addresses, others })).toEqual([]);
  },
);

it('without a basket, the next order goes to the address that takeaways are searched for', async () => {
  const app = await ordering({ orderType: 'delivery' });
  await act(app, check(flat, false, true));
  await act(app, resetBasket());
  const { id, ...fields } = home;
  // With the basket gone there is no order to protect, so an edit made from the search may set
  // both addresses, unlike in the tests above where the order kept `flat`.
  await act(app, updateAddressAction(undefined, id, fields, 'line', 1, 'search_takeaway'));
  expect(state(app)).toMatchObject({ selectedAddress: { id }, deliveryAddress: { id } });
});

it('asks for another address when that of the order was deleted, whatever its type was since', async () => {
  const app = await ordering({ orderType: 'delivery' });
  const search = { postCode: home.postcode, selectedAddress: home, isSavedAddress: true };
  await act(app, getTakeawayListAction(search));
  await act(app, check(flat, false, true));
  await act(app, deleteAddressAction(flat.id));
  for (const orderType of ['collection', 'delivery'])
    await act(app, updateChangeOrdertypeAction(orderType));
  // Cleared so that `opened` reports what the press on the pay button leads to, and not the moves
  // made on the way here.
  app.moves.length = 0;
  expect(await pay(app)).toEqual([undefined, undefined]);
  expect(app.opened()).toBe('basket_location_request_modal');
});

describe('an order that is collected', () => {
  it.each([true, false])(
    'stays so when its old address is edited (signed in: %s)',
    async (isSignedIn) => {
      const app = await ordering({ orderType: 'delivery', ...(!isSignedIn && { email: null }) });
      if (!isSignedIn) await act(app, addAddressAction(undefined, home, 'line'));
      await act(app, check(state(app).addressResponse?.data?.[0], false, true));
      await act(app, updateChangeOrdertypeAction('collection'));
      // Everything but the address is kept for comparison, as the edit may change the record while
      // both order types have to stay what they were.
      const { deliveryAddress, ...before } = state(app);
      expect(deliveryAddress?.id).toBeTruthy();
      await act(app, editing({ ...deliveryAddress, label: 'Our house' }));
      expect(state(app)).toMatchObject({
        selectedOrderType: before.selectedOrderType,
        nonBasketOrderType: before.nonBasketOrderType,
      });
      // 14.00 is the price without delivery. A basket that had gone back to delivery would show
      // 15.99, as in the paid orders above.
      expect(app.store.getState().basketState.viewBasketResponse?.total?.value).toBe('14.00');
      if (isSignedIn)
        expect(await pay(app)).toEqual(['CASH 1400 paid', 'collection', home.house_number]);
    },
  );
});
