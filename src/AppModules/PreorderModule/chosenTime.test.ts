/*
 * Runs the app against a local service and checks which time an order ends up with when takeaways
 * change, are closed, or their times don't arrive. A test typically signs in, opens a menu by its
 * slug, gets or chooses a time, fills a basket and pays. It then compares the time that the app
 * holds with the slot that the service has in its ledger or cart. The app names times to the
 * minute and the service to the second, hence the `:00` that is added before they are compared.
 */
import { updateUserPaymentMode } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { createGroupOrder } from '#/AppModules/BasketModule/BasketGroupActions';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { reOrderAction } from '#/AppModules/OrderManagementModule/ReOrderActions';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { resetStoreConfigAction } from '#/K3VBaseModule/AppState/StartupActions';
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { act, cartOf, payPress } from '#/testing/checkout';
import { inTheUK } from '#/testing/links';
import { fillBasket } from '#/testing/menus';
import { closeOrder, placeOrder } from '#/testing/orders';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { timeOf } from '#/testing/timeOf';
import { countryOf } from '../../../service/data/countries';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { slotValidationAction, updateUserSelectedPreorderSlotAction } from './PreorderActions';

/**
 * Three days after the Friday on which the last test has its "Today", so it can't pass for a first
 * time of that day which the app has picked itself.
 */
const MONDAY = '2026-06-08 19:00';
const GRILL = 'ouse-bridge-pizza-grill';

async function signedIn(launch: Launch) {
  const app = await startApp(launch);
  app.store.dispatch(s3ConfigSuccessAction(countryOf(1)));
  await app.signIn();
  return app;
}

const look = (app: App, slug_name: string) =>
  act(app, fetchTakeawayDetails({ name: 'menu_screen', params: { town: 'york', slug_name } }));

/**
 * The takeaway is read at the moment of the call, so the time goes to whichever menu was opened
 * last. Before a menu has been opened there would be no id to send.
 */
const chooseMonday = (app: App) => {
  const { id } = app.store.getState().appState.storeConfigResponse ?? {};
  return act(app, updateUserSelectedPreorderSlotAction({ value: MONDAY }, null, id));
};

/** Collects the basket, and pays for it in cash. */
async function pay(app: App) {
  await act(app, updateChangeOrdertypeAction('collection'), updateUserPaymentMode('CASH'));
  await act(app, payPress());
  // The whole ledger is returned, not just its last entry, so the lists that the tests expect also
  // prove that there was exactly one payment.
  return app.service.backEnd.ledger.all().map(({ outcome, slot }) => [outcome, slot]);
}

/**
 * With `late` the times need a minute to arrive, so the app has to go on without them in the
 * meantime.
 */
const AWAY = { late: { delayMs: 60_000 }, lost: { mode: 'lost' } } as const;

// The sagas log their failures with `console.error`, which is kept out of the test output here.
// `void` keeps the hook from returning the spy, as Jest expects a hook to return nothing or a
// promise.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

it.each([
  ['phone', 'late'],
  ['phone', 'lost'],
  ['site', 'late'],
  ['site', 'lost'],
] as const)(
  'on a %s the next takeaway, whose times are %s, is ordered from for now',
  async (...row) => {
    const [kind, away] = row;
    const first = await signedIn({ kind });
    await look(first, 'smash-yard');
    await chooseMonday(first);
    // The restart shows that a chosen time outlives the run of the app. It also comes before the
    // fault is set, so the fault meets only the times of the second takeaway.
    const app = await first.restart();
    expect(timeOf(app)).toBe(MONDAY);
    app.service.local.setFault({ path: 'lookup/slots', ...AWAY[away] });
    await look(app, GRILL);
    // Monday was chosen at Smash Yard, so it must be gone at the grill even while the grill's own
    // times are away. The payment then carries a null slot, which is an order for now.
    expect(timeOf(app)).toBeNull();
    await fillBasket(app, ['Fries', 'Cola']);
    expect(await pay(app)).toEqual([['paid', null]]);
  },
);

it('with the switch off, a chosen time goes along to the next takeaway', async () => {
  const app = await signedIn({ settings: { 'switches.reset_slot_on_TA_switch': false } });
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  await look(app, 'smash-yard');
  await chooseMonday(app);
  await look(app, GRILL);
  await fillBasket(app, ['Fries', 'Cola']);
  // Monday was chosen at Smash Yard but is paid at the grill: the setting takes away the reset
  // that the test before this one relies on.
  expect(await pay(app)).toEqual([['paid', `${MONDAY}:00`]]);
});

it('the basket names its own time, and offers no other takeaway’s, while its times are away', async () => {
  const app = await signedIn({});
  await look(app, GRILL);
  await fillBasket(app, ['Fries', 'Cola']);
  await chooseMonday(app);
  await look(app, 'smash-yard');
  // Nothing was chosen at Smash Yard, so no time shows while it is in view. Monday stays with the
  // grill's basket and has to come back when that basket opens.
  expect(timeOf(app)).toBeNull();
  // Set after both menus have loaded, so it is the request made for the basket that gets no times.
  app.service.local.setFault({ path: 'lookup/slots', ...AWAY.lost });
  const { openBasket } = await import('#/AppModules/BasketModule/Components/ViewCart/openBasket');
  openBasket(app.store, { handleBasketNavigation: true });
  await app.pass(4000);
  const { selectShowsSchedule } = await import(
    '#/AppModules/QuickCheckoutModule/Screens/Checkout/checkoutFacts'
  );
  const { selectHasSlot } = await import('./PreorderSelectors');
  const state = app.store.getState();
  expect([timeOf(app), selectShowsSchedule(state)]).toEqual([MONDAY, true]);
  // The basket has its Monday back, yet no slot counts as on offer for delivery: the ones loaded
  // last were Smash Yard's, and must not be taken for the grill's.
  expect(selectHasSlot(state, 'delivery')).toBe(false);
  expect(await pay(app)).toEqual([['paid', `${MONDAY}:00`]]);
});

describe('at a closed takeaway', () => {
  // Both ways of ordering are closed, so whichever one a test uses, an order can't be for now and
  // needs a time.
  const closed = { delivery: 'closed', collection: 'closed' };
  const NEW = 770001;

  it.each([
    ['marketplace', { flavour: 'market' }, GRILL, 880013, V3_STORE_ID],
    ['takeaway’s own app', { flavour: 'customer' }, 'tavola', 880002, CUSTOMER_STORE_ID],
  ] as const)(
    'in a %s an order that is placed again has its first time without a word',
    async (...row) => {
      const [, build, slug, orderId, storeId] = row;
      const settings = { [`takeaways.${slug}.store_status`]: closed };
      const app = inTheUK(await signedIn({ ...build, settings }));
      // There has to be an earlier order, placed and closed, before `reOrderAction` can fill a new
      // cart from it.
      placeOrder(app, NEW, orderId, () => ({ service: 'collection' }));
      closeOrder(app, NEW);
      await act(app, reOrderAction(NEW, storeId, 'collection'));
      // As the basket does when it opens.
      await act(app, slotValidationAction(storeId));
      const first = timeOf(app);
      // The pattern accepts the first nine days of June 2026, as the two takeaways needn't have
      // the same first time. What counts is that there is a time and that the list of banners is
      // empty.
      expect([first, app.banners]).toEqual([expect.stringMatching(/^2026-06-0/), []]);
      expect(await pay(app)).toEqual([['paid', `${first}:00`]]);
    },
  );

  it('so has a group', async () => {
    const app = await signedIn({ settings: { [`takeaways.${GRILL}.store_status`]: closed } });
    await look(app, GRILL);
    await act(app, createGroupOrder('https://yumvia.test/york/ouse-bridge/ordernow', 'Lunch'));
    // Read before a dish is in the basket: the cart of the group must have its time from the
    // start, in the app and at the service alike.
    const first = timeOf(app);
    expect(app.service.backEnd.carts.get(cartOf(app)).slot).toBe(`${first}:00`);
    await fillBasket(app, ['Fries', 'Cola']);
    // Validating again once there are dishes must neither move the time nor raise a banner, as the
    // slot is still a good one.
    await act(app, slotValidationAction(V3_STORE_ID));
    expect([timeOf(app), app.banners]).toEqual([first, []]);
  });

  it.each([
    ['no takeaway is in view', (app: App) => act(app, resetStoreConfigAction())],
    ['another one is, which takes no orders', (app: App) => look(app, 'smash-yard')],
  ])('a basket for later opens and is paid though %s, and its times are away', async (_, turn) => {
    // Smash Yard is closed too and takes no pre-orders, so a basket that was judged by the
    // takeaway in view would count as closed, or lose its time.
    const settings = {
      [`takeaways.${GRILL}.store_status`]: closed,
      'takeaways.smash-yard.store_status': closed,
      'takeaways.smash-yard.preorder': 'DISABLED',
    };
    const app = await signedIn({ settings });
    await look(app, GRILL);
    await act(app, updateChangeOrdertypeAction('collection'));
    await fillBasket(app, ['Fries', 'Cola']);
    const first = timeOf(app);
    // The first time was read while the times still arrived. From here on they are lost, so the
    // basket has to keep the time it has without being able to look it up.
    app.service.local.setFault({ path: 'lookup/slots', ...AWAY.lost });
    await turn(app);
    // Moves made so far are dropped, so the check below concerns only what opening the basket
    // does.
    app.moves.length = 0;
    const { openBasket } = await import('#/AppModules/BasketModule/Components/ViewCart/openBasket');
    openBasket(app.store, { handleBasketNavigation: true });
    await app.pass(4000);
    const { isTakeawayClosed } = await import('#/AppModules/BasketModule/Screens/Basket/visit');
    expect([app.opened(), isTakeawayClosed(app.store.getState())]).toEqual([
      '[menu_screen basket]',
      false,
    ]);
    expect([await pay(app), app.banners]).toEqual([[['paid', `${first}:00`]], []]);
  });

  it('an order that is collected instead names its first time, and takes none back', async () => {
    // Delivery is open, so the basket begins as an order for now. Only the change to collection,
    // which is closed, makes a time necessary.
    const status = { delivery: 'open', collection: 'closed' };
    const app = await signedIn({ settings: { [`takeaways.${GRILL}.store_status`]: status } });
    await look(app, GRILL);
    await fillBasket(app, ['Fries', 'Cola']);
    await act(app, updateChangeOrdertypeAction('collection'));
    // Comparing the whole list proves both halves of the test's name: one banner names the new
    // time, and none says that a time was lost.
    expect(app.banners).toEqual(['Your basket is now set for: Today, 7:00 PM.']);
    expect(app.service.backEnd.carts.get(cartOf(app)).slot).toBe('2026-06-05 19:00:00');
  });
});
