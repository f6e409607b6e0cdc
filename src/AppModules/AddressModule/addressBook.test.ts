import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { loginAction } from '#/AppModules/AuthModule/AuthRequestActions';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { inTheUK } from '#/testing/links';
import { showTakeaway } from '#/testing/menus';
import { inTheUS, noteEvents } from '#/testing/places';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { setSelectedAddressAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { DEMO_ADDRESSES } from '../../../service/data/addresses';
import { GIFT_CARDS } from '../../../service/data/giftCards';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../../service/data/people';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import type { Fault } from '../../../service/faults';
import { updateBasketId } from '../BasketModule/BasketActions';
import { getGiftCardCode, giftCardCartDataAction } from '../GiftCardModule/GiftCardActions';
import {
  addAddressAction,
  deleteAddressAction,
  getAddressAction,
  selectDeliveryAddressAction,
  updateAddressAction,
  updateDeliveryInstructionAction,
} from './AddressActions';
import { address_2_0 } from './AddressConfigConstants';
import type { AddressRecord } from './AddressModels';
import { selectAddressBookLook } from './AddressSelectors';

const BOOK = 'v2/address';
const NOT_ADDED = 'We couldn’t save this address. Please check it and try again.';
const NO_CONNECTION = 'We can’t connect right now. Please check your connection and try again.';
const { home, flat } = DEMO_ADDRESSES;

/** As the form sends it when it knows no position. */
const typed: AddressRecord = {
  building_type: 'House',
  house_number: home.house_number,
  address_line1: home.address_line1,
  address_line2: 'York',
  postcode: home.postcode,
  label: 'Next door',
  instructions: '',
  filteredLabel: address_2_0.dynamic_fields.House,
  extra_meta: { isAddressmanual: true },
};
const placed = { ...typed, latitude: 53.95, longitude: -1.08 };
const lineOf = (one: AddressRecord) => `${one.house_number} ${one.address_line1}, York`;
const partial = (address: AddressRecord, formed_address = lineOf(address)) => ({
  ...address,
  isInitialAddressPartial: true,
  formed_address,
});

/** The form's own navigation; it is out of view once it has gone back. */
function form(app: App, ...stack: string[]) {
  let isOpen = true;
  return {
    canGoBack: () => true,
    goBack() {
      isOpen = false;
      app.moves.push({ type: 'GO_BACK' });
    },
    isFocused: () => isOpen,
    getState: () => ({ routes: stack.map((name) => ({ name })) }),
  };
}

const state = (app: App) => app.store.getState().addressState;
const held = (app: App) => state(app).addressResponse?.data ?? [];
const ids = (app: App) => held(app).map(({ id }) => id);
const sent = (app: App, method: string) =>
  app.service.local.requests(BOOK).filter((request) => request.method === method);
const lookups = (app: App) => app.service.local.requests('location/lookup');
const fail = (app: App, fault: Fault) => app.service.local.setFault({ path: BOOK, ...fault });

async function act(app: App, ...actions: Parameters<App['store']['dispatch']>[0][]) {
  for (const action of actions) app.store.dispatch(action);
  await app.pass(1000);
}

const adding = (app: App, address: AddressRecord, viewType = 'add', screen = form(app)) =>
  addAddressAction(screen, address, lineOf(address), false, false, false, true, viewType);
const editing = (app: App, id: number | string, address: AddressRecord, source?: string) =>
  updateAddressAction(form(app), id, address, lineOf(address), 1, 'edit', null, source);

const signedOut = async (launch?: Launch) => inTheUK(await startApp(launch));

async function signedIn(launch?: Launch) {
  const app = await signedOut(launch);
  await app.signIn();
  await act(app, getAddressAction());
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

describe('the list', () => {
  it('is not called empty while it is on its way or has failed', async () => {
    const app = await signedOut();
    const look = () => selectAddressBookLook(app.store.getState());
    expect(look()).toBe('empty');
    await app.signIn();
    fail(app, { mode: 'away', times: 1 });
    await act(app, getAddressAction());
    expect(look()).toBe('failed');
    // Refused in words, it isn't known.
    fail(app, { mode: 'replaced', body: { outcome: 'failed', message: 'Later' }, times: 1 });
    await act(app, getAddressAction());
    expect(look()).toBe('failed');
    // A service may write a list without rows as null.
    fail(app, { mode: 'replaced', body: { data: null }, delayMs: 1500, times: 1 });
    await act(app, getAddressAction());
    expect(look()).toBe('loading');
    await act(app);
    expect(look()).toBe('empty');
  });

  it.each([
    ['a delete', deleteAddressAction(flat.id)],
    [
      'new instructions',
      updateDeliveryInstructionAction({ ...home, delivery_instructions: 'Ring' }),
    ],
  ])('that was asked for before %s does not undo it', async (_change, change) => {
    const app = await signedIn();
    fail(app, { delayMs: 2500 });
    await act(app, getAddressAction());
    await act(app, change);
    const changed = held(app);
    await act(app);
    expect(held(app)).toEqual(changed);
  });
});

describe('adding', () => {
  it('saves one address for two presses, and closes the search with the form', async () => {
    const app = await signedIn();
    const screen = form(app, 'delivery_address', 'location_search_modal', 'add_address_form_modal');
    const press = addAddressAction(screen, placed, 'line', true, false, false, true, 'add');
    await act(app, press, press);

    expect(ids(app).slice(1)).toEqual([5006, 5005, 5004, 5003, 5002, 5001]);
    expect(held(app)[0]).toMatchObject({ label: 'Next door', latitude: 53.95 });
    const { filteredLabel, instructions, ...fields } = placed;
    expect(sent(app, 'POST').map(({ body }) => body)).toEqual([
      { ...fields, extra_meta: { is_manual_address: true } },
    ]);
    expect(lookups(app)).toEqual([]);
    expect(app.moves).toMatchObject([{ type: 'POP', payload: { count: 2 } }]);
    expect(app.banners).toEqual(['Address saved']);
  });

  it('finds a missing position, and refuses a street that nobody knows', async () => {
    const app = await signedIn();
    const unknown = { ...typed, address_line1: 'Nowhere Crescent' };
    await act(app, adding(app, unknown));
    await act(app, adding(app, partial(unknown)));
    expect(app.banners).toEqual([NOT_ADDED, NOT_ADDED]);
    expect(state(app).showReverseLookupAddressPopup).toBeFalsy();
    expect(sent(app, 'POST')).toEqual([]);

    await act(app, adding(app, typed));
    expect(held(app)[0]).toMatchObject({ label: 'Next door', latitude: home.latitude });
  });

  it.each<[Fault, string]>([
    [{ mode: 'away' }, NO_CONNECTION],
    [{ mode: 'garbled' }, NOT_ADDED],
    [{ mode: 'replaced', body: { outcome: 'failed' } }, NOT_ADDED],
    [{ mode: 'error', status: 400, message: 'The book is full.' }, 'The book is full.'],
  ])('says so each time when it meets %j, and keeps the form', async (fault, text) => {
    const app = await signedIn();
    fail(app, fault);
    await act(app, adding(app, placed));
    await act(app, adding(app, placed));
    expect(app.banners).toEqual([text, text]);
    expect([app.opened(), ids(app).length, state(app).addressFormLoader]).toEqual(['', 6, false]);
  });

  it('counts as done when only its answer was lost', async () => {
    const app = await signedIn();
    fail(app, { mode: 'lost', times: 1 });
    await act(app, adding(app, placed));
    expect([app.banners, ids(app).length]).toEqual([['Address saved'], 7]);
  });

  it('closes no other screen when the form was left meanwhile', async () => {
    const app = await signedIn();
    const screen = form(app);
    fail(app, { delayMs: 1500, times: 1 });
    await act(app, adding(app, placed, 'add', screen));
    screen.goBack();
    await act(app);
    expect([app.opened(), ids(app).length]).toEqual(['GO_BACK', 7]);
  });

  it('at the checkout makes it the checked delivery address, gives it to the cart, and then pays', async () => {
    const app = await signedIn();
    await showTakeaway(app, V3_STORE_ID);
    const cart = await app.send<{ resource_id: number }>({
      method: 'POST',
      url: `/consumer/cart?storeId=${V3_STORE_ID}`,
      data: { service_type: 'delivery' },
    });
    await act(app, updateBasketId(cart?.resource_id ?? null));
    const cardCode = GIFT_CARDS[0]?.code ?? '';
    await act(
      app,
      setAppConfiguratorAction({ gift_card: true, store_specific_gift_card_redemption: true }),
      giftCardCartDataAction({ cardRefId: cardCode, cardCode: true }),
      getGiftCardCode(cardCode),
    );
    const paymentAction = { paymentType: 'CARD', cvv: '123' };
    const payments = () =>
      app.actions.filter(({ type }) => type === 'handle_address_validation_before_checkout');

    await act(app, { ...adding(app, placed, 'QC'), paymentAction });
    expect(state(app)).toMatchObject({
      selectedAddressId: ids(app)[0],
      deliveryLookupFetched: true,
    });
    const path = `consumer/cart/${cart?.resource_id}`;
    const updates = app.service.local.requests(path).map(({ body }) => body);
    expect(updates.at(-1)).toMatchObject({ sending: 'to', customer_address_id: ids(app)[0] });
    // One that doesn't name the gift card would take it off.
    const named = { gift_card: { cardCode: expect.any(String) } };
    expect(updates).toEqual(updates.map(() => expect.objectContaining(named)));
    expect(payments()).toMatchObject([{ cvv: '123' }]);

    app.service.local.setFault({ path, mode: 'error' });
    await act(app, { ...adding(app, { ...placed, house_number: '99' }, 'QC'), paymentAction });
    expect(payments()).toHaveLength(1);
  });

  it.each(['customer', 'market'] as const)(
    'from the %s app’s choice of order type switches to delivery, and returns to it',
    async (flavour) => {
      const app = await signedIn({ flavour });
      if (flavour === 'market') await showTakeaway(app, V3_STORE_ID);
      const add = adding(app, placed, 'add_selected_address');
      await act(app, { ...add, isFromOrderType: true, isFromOrderTypeModal: true });
      expect(state(app)).toMatchObject({
        nonBasketOrderType: 'delivery',
        selectedPostcode: home.postcode,
        deliveryAddress: { id: ids(app)[0] },
        deliveryTimeFromLookupResponse: { charge: expect.any(String) },
      });
      expect(app.banners).toEqual(['Delivery selected']);
      expect(app.actions).toContainEqual(expect.objectContaining({ type: 'show_hide_order_type' }));
    },
  );

  it('tells analytics of a failure, but not the code of the door', async () => {
    const app = await signedIn();
    const events = await noteEvents();
    const { withoutSecrets } = await import('#/K3VBaseModule/Network/redact');
    fail(app, { mode: 'away' });
    const extra_meta = { userChangedAddressFields: { 'uf-entry_code': '2580#' } };
    await act(app, adding(app, { ...placed, entry_code: '2580#', extra_meta }));
    expect(events.address_failed_to_save).toMatchObject({
      addressObj: expect.stringContaining('Southlands'),
      error: expect.stringContaining('NETWORK_ERROR'),
    });
    expect(JSON.stringify(withoutSecrets(events))).not.toContain('2580#');
  });
});

describe('a partial address', () => {
  it('with another postcode than the one found is offered beside it on the map', async () => {
    const app = await signedIn();
    await act(app, adding(app, partial({ ...typed, postcode: 'YO1 9TA' })));
    expect(app.opened()).toBe('get_address_map_modal');
    expect(app.moves[0]?.payload?.params?.revesreLookupAddressObj).toMatchObject({
      orginalAddress: {
        postcode: 'YO1 9TA',
        latitude: home.latitude,
        isInitialAddressPartial: false,
      },
      reverseLookupAddress: { postcode: home.postcode, label: 'Next door' },
    });
    expect([sent(app, 'POST'), state(app).addressFormLoader]).toEqual([[], false]);
  });

  it('whose place lacks a required field raises the popup', async () => {
    const app = await signedIn();
    await act(app, adding(app, partial(placed, 'Cocoa Mews')));
    expect(state(app)).toMatchObject({
      showReverseLookupAddressPopup: true,
      reverseLookupAddressData: { address_line1: 'Cocoa Mews' },
    });
    expect(sent(app, 'POST')).toEqual([]);
  });

  it.each([
    ['add', 'APPROXIMATE', 1, home.latitude],
    ['add', 'PRECISE', 1, placed.latitude],
    ['update', 'APPROXIMATE', 1, home.latitude],
    ['update', 'PRECISE', 0, placed.latitude],
  ])('on %s, being %s, has %d lookups and lies at %d', async (way, accuracy, count, latitude) => {
    const app = await signedIn();
    const address = partial({ ...placed, location_accuracy: accuracy });
    await act(app, way === 'add' ? adding(app, address) : editing(app, home.id, address));
    expect(lookups(app)).toHaveLength(count);
    expect(held(app)[0]).toMatchObject({ label: 'Next door', latitude });
  });
});

describe('editing', () => {
  it('keeps one address, and hands the saved entry to the screen that waits', async () => {
    const app = await signedIn();
    const onItemPress = jest.fn();
    await act(app, { ...editing(app, home.id, typed), onItemPress });
    const saved = { id: home.id, label: 'Next door', is_primary: 'YES' };
    expect(onItemPress.mock.calls).toMatchObject([[saved]]);
    expect([ids(app).length, app.opened(), app.banners]).toEqual([
      6,
      'GO_BACK',
      ['Address updated'],
    ]);
  });

  it.each([false, true])(
    'counts as done when only its answer was lost (changes renew ids: %s)',
    async (renewsIds) => {
      const app = await signedIn({ settings: { 'habits.renews_address_ids': renewsIds } });
      fail(app, { mode: 'lost', times: 1 });
      const [first] = held(app);
      await act(app, editing(app, home.id, { ...first, ...placed }));
      expect([app.banners, ids(app).length]).toEqual([['Address updated'], 6]);
      expect(held(app)[0]).toMatchObject({ label: 'Next door' });
    },
  );

  it.each([
    ['address_book', false, 0, 'GO_BACK'],
    ['address_book', true, 1, 'GO_BACK'],
    ['checkout', true, 1, 'GO_BACK GO_BACK minimum_order_popup_modal'],
    ['add', true, 0, 'GO_BACK'],
  ])(
    'the delivery address from %s, a takeaway shown: %s',
    async (source, isShown, checks, moves) => {
      const app = await signedIn();
      if (isShown) await showTakeaway(app, V3_STORE_ID);
      await act(app, selectDeliveryAddressAction(home), editing(app, home.id, placed, source));
      expect(app.service.local.requests('delivery_charge')).toHaveLength(checks);
      expect(app.opened()).toBe(moves);
      expect(state(app).deliveryAddress).toMatchObject({ id: home.id, label: 'Next door' });
    },
  );

  it.each([
    [inTheUK, { postCode: home.postcode, searchByAddress: false }],
    [inTheUS, { postCode: null, searchByAddress: true, lat: home.latitude, lng: home.longitude }],
  ])('the searched address searches again %p', async (enter, place) => {
    const app = enter(await signedIn());
    await act(app, setSelectedAddressAction(home), editing(app, home.id, typed, 'search_takeaway'));
    expect(app.actions.filter(({ type }) => type === 'get_takeaway_list')).toMatchObject([
      { ...place, updateAddress: true, selectedAddress: { id: home.id } },
    ]);
  });

  it.each(['search_takeaway', 'checkout'])(
    'from %s closes nothing once the form was left',
    async (source) => {
      const app = await signedIn();
      await showTakeaway(app, V3_STORE_ID);
      const edit = editing(app, home.id, placed, source);
      fail(app, { delayMs: 1500, times: 1 });
      await act(app, selectDeliveryAddressAction(home), edit);
      edit.navigation?.goBack();
      await act(app);
      expect([app.opened(), app.banners]).toEqual(['GO_BACK', ['Address updated']]);
    },
  );

  it('the instructions goes to the account only for an address that it has', async () => {
    const app = await signedIn();
    const change = (id: number | null) =>
      act(app, updateDeliveryInstructionAction({ ...home, id, delivery_instructions: 'Ring' }));
    await change(null);
    expect(sent(app, 'PUT')).toEqual([]);
    fail(app, { mode: 'away' });
    await change(home.id);
    expect([sent(app, 'PUT').length, app.banners]).toEqual([1, [NO_CONNECTION]]);
    expect(held(app)[0]?.delivery_instructions).toBe('Ring');
    // The next look at the basket asks for the account's list, which lacks the note.
    fail(app, {});
    await act(app, getAddressAction(undefined, true));
    expect(held(app).find(({ id }) => id === home.id)?.delivery_instructions).toBe('Ring');
  });
});

describe('deleting', () => {
  it('takes the row at once, but reports only what the back end confirmed', async () => {
    const app = await signedIn();
    fail(app, { delayMs: 1500, times: 1 });
    await act(app, selectDeliveryAddressAction(flat), deleteAddressAction(flat.id));
    expect([ids(app).includes(flat.id), app.banners]).toEqual([false, []]);
    await act(app);
    expect([ids(app).includes(flat.id), app.banners]).toEqual([false, ['Address deleted']]);
    expect(state(app).deliveryAddress).toEqual({ ...flat, id: null });
  });

  it.each<[Fault, string]>([
    [{ mode: 'away' }, NO_CONNECTION],
    [{ mode: 'replaced', body: { outcome: 'failed' }, times: 1 }, 'Oops, something went wrong'],
  ])('brings the address back after %j', async (fault, text) => {
    const app = await signedIn();
    await act(app, selectDeliveryAddressAction(flat), setSelectedAddressAction(flat));
    const before = ids(app);
    fail(app, fault);
    await act(app, deleteAddressAction(flat.id));
    expect([ids(app), app.banners]).toEqual([before, [text]]);
    expect(state(app)).toMatchObject({ deliveryAddress: flat, selectedAddress: flat });
  });

  it.each<[string, Fault, readonly number[]]>([
    ['goes on', {}, []],
    ['fails', { mode: 'away' }, [home.id, flat.id]],
  ])('takes two addresses one after the other when the line %s', async (_, fault, left) => {
    const app = await signedIn();
    const others = ids(app).filter((id) => id !== home.id && id !== flat.id);
    const before = ids(app);
    fail(app, { ...fault, delayMs: 3000 });
    await act(app, deleteAddressAction(flat.id), deleteAddressAction(flat.id));
    await act(app, deleteAddressAction(home.id));
    expect(ids(app)).toEqual(others);
    await app.pass(30_000);
    expect(ids(app)).toEqual(before.filter((id) => [...others, ...left].includes(id)));
  });

  it('reports nothing once the session has ended', async () => {
    const app = await signedIn();
    await act(app, onLogoutAction(), deleteAddressAction(flat.id));
    expect([sent(app, 'DELETE'), app.banners]).toEqual([[], []]);
  });

  it('counts as done when only its answer was lost', async () => {
    const app = await signedIn();
    fail(app, { mode: 'lost', times: 1 });
    await act(app, deleteAddressAction(flat.id));
    expect([ids(app).includes(flat.id), app.banners]).toEqual([false, ['Address deleted']]);
  });
});

it('a delete that a sign-out ends gives the place no owner again', async () => {
  const app = await signedIn();
  await act(app, setSelectedAddressAction(home));
  fail(app, { delayMs: 3000 });
  await act(app, deleteAddressAction(home.id), onLogoutAction());
  await app.pass(5000);
  expect([state(app).selectedAddress?.id, held(app), app.banners]).toEqual([null, [], []]);
});

describe('signed out', () => {
  async function withThree() {
    const app = await signedOut();
    for (const label of ['one', 'two', 'three']) {
      const press = adding(app, { ...placed, label });
      await act(app, press);
      await act(app, press);
    }
    return app;
  }

  it('addresses are added, edited and deleted on the device, and no id comes twice', async () => {
    const app = await withThree();
    await act(
      app,
      selectDeliveryAddressAction(held(app)[0]),
      deleteAddressAction('guest_address_3'),
    );
    expect(state(app).deliveryAddress).toMatchObject({ id: null, label: 'three' });
    await act(
      app,
      adding(app, placed),
      editing(app, 'guest_address_1', { ...placed, label: 'new' }),
    );
    await act(app, getAddressAction());
    expect(held(app)).toMatchObject([
      { id: 'guest_address_4' },
      { id: 'guest_address_2' },
      { id: 'guest_address_1', label: 'new' },
    ]);
    expect(app.service.local.requests(BOOK)).toEqual([]);
  });

  it('a second press on an edit closes no second screen', async () => {
    const app = await withThree();
    const press = editing(app, 'guest_address_1', placed);
    app.moves.length = 0;
    await act(app, press);
    await act(app, press);
    expect(app.opened()).toBe('GO_BACK');
  });

  it('a reload during a save leaves a working button and the addresses', async () => {
    const before = await withThree();
    before.service.local.setFault({ path: 'location/lookup', delayMs: 9000, times: 1 });
    await act(before, adding(before, typed));
    expect(state(before).addressFormLoader).toBe(true);
    const app = await before.restart();
    app.store.dispatch(appInitialSetupAction());
    expect([state(app).addressFormLoader, ids(app).length]).toEqual([false, 3]);
  });

  it('one that a sign-in couldn’t move stays at hand, and is moved with the next look', async () => {
    const app = await withThree();
    await act(app, selectDeliveryAddressAction(held(app)[1]));
    app.banners.length = 0;
    fail(app, { mode: 'away', times: 2 });
    app.store.dispatch(loginAction(DEMO_EMAIL, DEMO_PASSWORD));
    await app.until(({ authState }) => authState.isAuthenticated);
    const onDevice = () => held(app).filter(({ id }) => String(id).startsWith('guest')).length;
    expect([onDevice(), held(app).length, app.banners]).toEqual([1, 9, [NOT_ADDED]]);

    // It is changed and deleted like any other.
    await act(app, getAddressAction());
    expect([onDevice(), held(app).length]).toEqual([0, 9]);
    expect(state(app).deliveryAddress).toMatchObject({ id: expect.any(Number), label: 'two' });
  });

  describe('those that a sign-in couldn’t move', () => {
    async function withThreeLeft() {
      const app = await withThree();
      fail(app, { mode: 'away', times: 6 });
      app.store.dispatch(loginAction(DEMO_EMAIL, DEMO_PASSWORD));
      await app.until(({ authState }) => authState.isAuthenticated);
      expect(ids(app).slice(0, 3)).toEqual([3, 2, 1].map((number) => `guest_address_${number}`));
      return app;
    }
    const labels = (app: App) =>
      held(app)
        .map(({ label }) => label)
        .slice(0, -6);

    const edit = (app: App) => editing(app, 'guest_address_3', { ...placed, label: 'new' });
    const remove = () => deleteAddressAction('guest_address_3');
    const instruct = () =>
      updateDeliveryInstructionAction({ ...placed, id: 'guest_address_3', label: 'new' });

    // The form, or the question, was opened before.
    it.each([
      ['changed', edit, ['one', 'two', 'new']],
      ['deleted', remove, ['one', 'two']],
      ['given instructions', instruct, ['one', 'two', 'new']],
    ])('one that is %s during or after the move is so in the account', async (_, press, left) => {
      for (const delayMs of [0, 5000]) {
        const app = await withThreeLeft();
        await act(app, selectDeliveryAddressAction(held(app)[0]));
        // The list, and then the first of them.
        fail(app, { delayMs, times: 2 });
        await act(app, getAddressAction());
        await app.pass(delayMs);
        await act(app, press(app));
        await app.pass(9000);
        await act(app, getAddressAction());
        expect(labels(app)).toEqual(left);
        const { id, label } = state(app).deliveryAddress ?? {};
        expect({ id, label }).toEqual(
          left.length === 3 ? { id: held(app)[2]?.id, label: 'new' } : { id: null, label: 'three' },
        );
      }
    });

    it('don’t go there again when the account had taken them, but nobody could tell', async () => {
      const app = await withThreeLeft();
      fail(app, { delayMs: 2000, times: 1 });
      await act(app, getAddressAction());
      fail(app, { mode: 'lost', times: 6 });
      await app.pass(9000);
      expect(sent(app, 'POST')).toHaveLength(6);
      for (let look = 0; look < 2; look++) {
        await act(app, getAddressAction());
        expect([...labels(app)].sort()).toEqual(['one', 'three', 'two']);
      }
    });

    it('don’t go to the account of somebody else who signs in meanwhile', async () => {
      const app = await withThreeLeft();
      fail(app, { delayMs: 5000, times: 2 });
      await act(app, getAddressAction());
      await app.pass(5000);
      expect(sent(app, 'POST')).toHaveLength(4);
      app.store.dispatch(loginAction('newcomer@yumvia.test', DEMO_PASSWORD));
      await app.pass(9000);
      expect(app.store.getState().profileState.profileResponse?.email).toMatch('newcomer');
      expect(held(app)).toEqual([]);
    });
  });

  it('a sign-in moves each to the account once, and tells of one that failed', async () => {
    const app = await withThree();
    const { addLocalAddressToUser } = await import('./Workers/addLocalAddressToUser');
    await act(app, selectDeliveryAddressAction(held(app)[1]));
    await app.signIn();
    app.banners.length = 0;
    fail(app, { mode: 'error', times: 1 });
    await app.run(addLocalAddressToUser);
    expect(app.banners).toEqual([NOT_ADDED]);
    expect(state(app).deliveryAddress).toMatchObject({ id: expect.any(Number), label: 'two' });

    await app.run(addLocalAddressToUser);
    await act(app, getAddressAction());
    expect(
      held(app)
        .map(({ label }) => label)
        .slice(0, -6),
    ).toEqual(['three', 'one', 'two']);
  });
});
