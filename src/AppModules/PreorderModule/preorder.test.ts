/*
 * Checks how the app picks, moves and keeps the time of an order, with a clock that the tests move
 * on themselves. The app starts at a given hour of Friday, 2026-06-05, opens a menu, and then
 * validates or chooses a time. Results are read from the store and, for a basket's time, from the
 * service's cart as well. Much of the work goes on after a dispatch returns, so the tests let time
 * pass before they read what it led to.
 */
import { BASKET_TYPE, updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { getStoreAndSyncMenuAction } from '#/K3VBaseModule/AppState/StartupActions';
import { cartOf } from '#/testing/checkout';
import { fillBasket, plainDish } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { timeOf } from '#/testing/timeOf';
import {
  setUserSelelctedPreorderSlot,
  slotValidationAction,
  updateUserSelectedPreorderSlotAction,
} from './PreorderActions';

async function openMenu(app: App, slug_name: string) {
  const params = { town: 'york', slug_name };
  app.store.dispatch(fetchTakeawayDetails({ name: 'menu_screen', params }));
  // The slots must carry the id of the takeaway in view: those of the one before may still be in
  // the store, and would be taken for its own. The menu is only checked for being there.
  await app.until(
    ({ appState, preorderState, menuState }) =>
      appState.storeConfigResponse?.slug_name === slug_name &&
      preorderState.storeId === appState.storeConfigResponse.id &&
      menuState.menuResponse,
  );
  await app.pass(1000);
}

/**
 * Read anew at each call, so it follows the takeaway in view. Once another menu is open it no
 * longer gives the basket's takeaway.
 */
const shownId = ({ store }: App) => store.getState().appState.storeConfigResponse?.id;

/** Opens Smash Yard, which is open from 12:00 to 03:00, at that time of a Friday. */
async function open(time: string, options: Launch = {}) {
  // The offset is that of British summer time. The options are spread last, so a `time` among them
  // would win over the argument.
  const app = await startApp({ time: `2026-06-05T${time}:00+01:00`, ...options });
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  await openMenu(app, 'smash-yard');
  // `slots` is a function so that a test sees the state of the moment and not the one from when
  // the menu opened.
  return { ...app, slots: () => app.store.getState().preorderState };
}

// `chosen` is the time after a validation and `first` the earliest on offer for delivery. An open
// takeaway leaves the choice at null though it has times to offer: at 20:00 the first is 20:45.
// Nights belong to the day before, so at 01:00 it is still open, while at 04:00 it closed an hour
// ago. At 23:50 the first time already bears the next date.
it.each([
  ['10:00', 'closed: the first time is chosen', '2026-06-05 12:30', '2026-06-05 12:30'],
  ['20:00', 'open: as soon as possible', null, '2026-06-05 20:45'],
  ['23:50', 'open, but too late for today', null, '2026-06-06 00:30'],
  ['01:00', 'open since yesterday', null, '2026-06-05 01:45'],
  ['04:00', 'closed since an hour', '2026-06-05 12:30', '2026-06-05 12:30'],
])('at %s a takeaway is %s', async (time, _, chosen, first) => {
  const app = await open(time);
  // If nothing were on offer, this would build "undefined undefined" and fail the comparison with
  // both values in view, instead of throwing.
  const { date, slots } = app.slots().nextAvailableDaysSlots?.delivery ?? {};
  expect(`${date} ${slots?.[0]}`).toBe(first);
  // As the press that opens the choice of a time does.
  app.store.dispatch(slotValidationAction(shownId(app)));
  expect(timeOf(app)).toBe(chosen);
});

it('with a kept slot the first time is chosen at once', async () => {
  const settings = { 'switches.reset_slot_on_TA_switch': false };
  // The same hour as in the first row of the table above, but no validation is dispatched: with
  // the switch off, opening the menu is enough to set the time.
  const app = await open('10:00', { settings });
  expect(timeOf(app)).toBe('2026-06-05 12:30');
});

it('a closed takeaway without pre-orders has no times', async () => {
  const app = await open('10:00', { settings: { 'takeaways.smash-yard.preorder': 'DISABLED' } });
  expect([app.slots().nextAvailableDaysSlots, timeOf(app)]).toEqual([null, null]);
});

it('moves a slot that has passed, and the cart with it, once', async () => {
  const app = await open('10:00');
  const storeId = shownId(app);
  await fillBasket(app, [await plainDish(app)]);
  app.store.dispatch(setUserSelelctedPreorderSlot('2026-06-05 12:30', storeId));
  const updates = () => app.actions.filter(({ type }) => type === BASKET_TYPE.UPDATE_BASKET).length;

  // Two hours and ten minutes after 10:00 it is about 12:10. With 25 minutes for the order, 12:35
  // is the earliest it can be ready, so 12:30 is gone and 12:45 comes next.
  await app.pass(2 * 60 * 60 * 1000 + 10 * 60 * 1000);
  const before = updates();
  // The first round moves the slot and updates the cart. The second has to find the new slot valid
  // and leave the cart alone, which is why the updates counted below differ by exactly 1.
  for (let time = 0; time < 2; time++) {
    app.store.dispatch(slotValidationAction(storeId));
    await app.pass(1000);
  }
  // Still closed for what the app knows, so the next time takes its place: the order takes 25 minutes.
  expect(timeOf(app)).toBe('2026-06-05 12:45');
  expect(app.store.getState().basketState.basketPreorderSlot).toBe('2026-06-05 12:45');
  expect(updates() - before).toBe(1);
});

it('a slot that has passed takes along what is sold only then, which the basket tells', async () => {
  const app = await open('20:00');
  await openMenu(app, 'ouse-bridge-pizza-grill');
  app.store.dispatch(
    updateUserSelectedPreorderSlotAction({ value: '2026-06-05 22:30' }, null, shownId(app)),
  );
  await app.pass(2000);
  await fillBasket(app, ['Fries', 'Cheesy Chips']);
  // Seven hours after 20:00 it is 03:00 on Saturday, so the chosen 22:30 has long passed.
  await app.pass(7 * 60 * 60 * 1000);
  // As the press on the basket's bar does, and the basket after it.
  const { storeID } = app.store.getState().basketState;
  // Only 10 ms lie between the two validations, so the second can begin while the first is still
  // checking the basket. That check has to reach its end all the same, or the dish that isn't sold
  // now would go untold.
  for (const isOpening of [true, false]) {
    app.store.dispatch(slotValidationAction(storeID, isOpening));
    await app.pass(10);
  }
  await app.pass(2000);
  const { basketState, menuState } = app.store.getState();
  expect(basketState.basketUnAvailableItemsAndStatus?.items).toEqual(['Cheesy Chips']);
  expect(menuState.uiFilteredMenu?.map(({ name }) => name)).not.toContain('Late Night');
});

it('a basket keeps its time while another takeaway is looked at, and when it opens again', async () => {
  // Only to deliver, while the other order would be collected.
  const app = await open('12:30', { settings: { 'takeaways.smash-yard.show_collection': 0 } });
  await app.signIn();
  await fillBasket(app, [await plainDish(app)]);
  const choose = async (value: string) => {
    app.store.dispatch(updateUserSelectedPreorderSlotAction({ value }, null, shownId(app)));
    await app.pass(2000);
  };
  const cart = () => app.service.backEnd.carts.get(cartOf(app));
  // Saturday night for the basket's takeaway. The Sunday that is chosen below belongs to the other
  // one, and must not reach this cart.
  await choose('2026-06-06 23:45');
  await openMenu(app, 'jade-pagoda-kitchen');
  app.store.dispatch(updateChangeOrdertypeAction('collection'));
  await choose('2026-06-07 19:00');
  expect(cart().slot).toBe('2026-06-06 23:45:00');

  // Taken from the basket, since the takeaway in view is the other one by now.
  const own = app.store.getState().basketState.storeID;
  // As a press on the basket's bar does that leads to the sign-in first.
  app.store.dispatch(slotValidationAction(own, true));
  await app.pass(1000);
  app.store.dispatch(updateBasketAction('view'));
  await app.pass(1000);
  expect(cart().slot).toBe('2026-06-06 23:45:00');

  // The times need two seconds, so opening the basket, updating it and validating its slot all
  // begin before they are there. None of the three may drop the time for want of them.
  app.service.local.setFault({ path: 'lookup/slots', delayMs: 2000 });
  const { openBasket } = await import('#/AppModules/BasketModule/Components/ViewCart/openBasket');
  openBasket(app.store, { handleBasketNavigation: true });
  app.store.dispatch(updateBasketAction('view'));
  // As the press on "checkout" does.
  app.store.dispatch(slotValidationAction(own));
  await app.pass(4000);
  expect(timeOf(app)).toBe('2026-06-06 23:45');
  expect(cart().slot).toBe('2026-06-06 23:45:00');
  // The menu has gone back to the day of the basket's own time, a Saturday, and not to the Sunday
  // chosen elsewhere.
  expect(app.store.getState().menuState.currentFilteredMenuDay).toBe('saturday');
});

it.each([
  ['an app that was left alone tells', false, 'open', ['Cheesy Chips']],
  ['an app that was started anew tells', true, 'open', ['Cheesy Chips']],
  ['a closed takeaway gives the order a time before it tells', false, 'closed', undefined],
])('%s what of last night’s basket isn’t sold now', async (_, isNew, status, items) => {
  const evening = await open('22:30');
  await openMenu(evening, 'ouse-bridge-pizza-grill');
  await fillBasket(evening, ['Fries', 'Cheesy Chips']);
  // Fifteen hours after 22:30 it is 13:30 on Saturday, when the dish of the night before isn't
  // sold.
  await evening.pass(15 * 60 * 60 * 1000);
  const app = isNew ? await evening.restart() : evening;
  if (isNew) await openMenu(app, 'ouse-bridge-pizza-grill');
  const store_status = { delivery: status, collection: status };
  app.service.local.setSetting('takeaways.ouse-bridge-pizza-grill.store_status', store_status);
  // As the basket does when it opens.
  app.store.dispatch(getStoreAndSyncMenuAction());
  await app.pass(4000);
  const { basketState } = app.store.getState();
  // For the closed takeaway the expected value is undefined: the order gets its time first, and no
  // list of unavailable dishes is there at this point.
  expect(basketState.basketUnAvailableItemsAndStatus?.items).toEqual(items);
});

it.each([
  ['chosen elsewhere', '2026-06-06 13:00', 'sunup-slice-house', 0, 'friday'],
  ['that has passed', '2026-06-05 22:30', 'ouse-bridge-pizza-grill', 17, 'saturday'],
])('a time %s decides no menu, however late the slots come', async (...row) => {
  const [, value, slug, hours, day] = row;
  const app = await open('20:00');
  await openMenu(app, 'ouse-bridge-pizza-grill');
  app.store.dispatch(updateUserSelectedPreorderSlotAction({ value }, null, shownId(app)));
  // The first row passes just the two seconds and stays on Friday evening. The second adds 17
  // hours to 20:00, which makes it 13:00 on Saturday, after the chosen 22:30.
  await app.pass(hours * 60 * 60 * 1000 + 2000);
  app.service.local.setFault({ path: 'lookup/slots', delayMs: 2000 });
  await openMenu(app, slug);
  await app.pass(4000);
  expect(timeOf(app)).toBeNull();
  // The day is that of the clock in both rows. In the first one, a Saturday time carried over from
  // the other takeaway would show here as "saturday" instead of "friday".
  expect(app.store.getState().menuState.currentFilteredMenuDay).toBe(day);
});
