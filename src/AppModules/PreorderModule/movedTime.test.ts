/*
 * Checks when a customer is told that the time of an order has changed. A chosen time that can't
 * be had any more gives way to an order for now with the SLOT_UNAVAILABLE banner, and an order for
 * now that gets a time names it in a banner. Nothing is said about a time that the app gave by
 * itself and that no order uses. The tests bring an order to a known time, change the takeaway at
 * the service, and let the app ask or validate again. Banners add up in `app.banners`, so a check
 * of that list covers the whole run.
 */
import { resetBasket } from '#/AppModules/BasketModule/BasketActions';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { getStoreAndSyncMenuAction } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, atCheckout, attempts, payPress } from '#/testing/checkout';
import { fillBasket } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { timeOf } from '#/testing/timeOf';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import {
  getOrderVolumeOnPreOrderSlots,
  getPreorderSlotsFormAPISAction,
  slotValidationAction,
  updateUserSelectedPreorderSlotAction,
} from './PreorderActions';

const STORE = 'takeaways.ouse-bridge-pizza-grill';

/** The checkout asks for the takeaway's times, and how full the day is, whenever it opens. */
async function openCheckout(app: App) {
  // Read before the times are asked for, as their answer may take the slot away. The volume is
  // then asked for the time with which the checkout opened, and not at all for an order without
  // one.
  const slot = timeOf(app);
  await act(app, getPreorderSlotsFormAPISAction({ storeId: V3_STORE_ID }));
  if (slot) await act(app, getOrderVolumeOnPreOrderSlots(`${slot}:00`));
}

/** An order of Friday for the last time of Monday. */
async function orderForMonday(settings = {}) {
  const app = await atCheckout({}, { settings });
  await openCheckout(app);
  const { checkAvailabilityAndGenerateSlots } = await import('./Utils/slots');
  const { selectShownSlotQuestion } = await import('./Utils/slotQuestion');
  const question = selectShownSlotQuestion(app.store.getState());
  // Taken from the app's own list for that day, so it is a time that can be had under the given
  // settings. An empty list would give "2026-06-08 undefined", which is no time at all.
  const last = checkAvailabilityAndGenerateSlots({ ...question, date: '2026-06-08' }).at(-1);
  const slot = `2026-06-08 ${last}`;
  await act(app, updateUserSelectedPreorderSlotAction({ value: slot }, null, V3_STORE_ID));
  // Makes sure of the starting point: the choice was taken without a banner, so whatever banner a
  // test finds later comes from its own change.
  expect([timeOf(app), app.banners]).toEqual([slot, []]);
  return { app, slot };
}

const fill = ({ service }: App, slot: string) =>
  service.backEnd.closedSlots.close(V3_STORE_ID, `${slot}:00`, 'full');
/**
 * Returns a function of the app so that it fits into the table beside `fill`. The slot, which the
 * test passes as a second argument, is simply ignored.
 */
const set = (name: string, value: unknown) => (app: App) =>
  app.service.local.setSetting(`${STORE}.${name}`, value);

it.each([
  ['is full', fill],
  ['falls on a day that was taken out', set('holiday_opening_hours', [{ date: '2026-06-08' }])],
  ['can’t be had as pre-orders have ended', set('preorder', 'DISABLED')],
])('an order doesn’t become one for now without a word when its time %s', async (_, change) => {
  const { app, slot } = await orderForMonday();
  // The change happens at the service alone. The app learns of it when the checkout opens again on
  // the next line.
  change(app, slot);
  await openCheckout(app);
  expect([timeOf(app), app.banners]).toEqual([null, [enGb.SLOT_UNAVAILABLE]]);
  // The press must still pay, now for an order without a time, and must not add a second banner:
  // the loss has been told once already.
  await act(app, payPress());
  expect([attempts(app), app.banners]).toEqual([['CASH 460 paid'], [enGb.SLOT_UNAVAILABLE]]);
});

it('so does a basket that is opened from another takeaway’s menu', async () => {
  const { app } = await orderForMonday();
  const params = { town: 'york', slug_name: 'smash-yard' };
  await act(app, fetchTakeawayDetails({ name: 'menu_screen', params }));
  // The grill ends its pre-orders while Smash Yard is in view, so its basket finds out only when
  // it is opened.
  set('preorder', 'DISABLED')(app);
  const { openBasket } = await import('#/AppModules/BasketModule/Components/ViewCart/openBasket');
  openBasket(app.store, { handleBasketNavigation: true });
  await app.pass(4000);
  expect([timeOf(app), app.banners]).toEqual([null, [enGb.SLOT_UNAVAILABLE]]);
});

it('where only a day is chosen, it is never full', async () => {
  const settings = { [`${STORE}.set_preorder_to_select_date_only`]: 'ENABLED' };
  const { app, slot } = await orderForMonday(settings);
  // The slot is filled just as in the first row of the table above. With only a day to choose, the
  // order keeps its time, pays for that very slot and shows no banner.
  fill(app, slot);
  await openCheckout(app);
  await act(app, payPress());
  expect(app.banners).toEqual([]);
  expect(app.service.backEnd.ledger.all()).toMatchObject([{ outcome: 'paid', slot: `${slot}:00` }]);
});

it('an order for now says when it becomes one for later; a time without an order just passes', async () => {
  const app = await atCheckout();
  // An order for now has no slot, so only the times are asked for here, not the volume.
  await openCheckout(app);
  set('store_status', { delivery: 'closed', collection: 'closed' })(app);
  const { updateStoreID } = await import('#/YumviaApp/TakeawayListModule/Workers/updateStoreID');
  await app.run(updateStoreID, { storeID: V3_STORE_ID });
  // As the basket does when it opens.
  await act(app, getStoreAndSyncMenuAction());
  await act(app, slotValidationAction(V3_STORE_ID));
  const first = timeOf(app);
  expect([first, app.banners]).toEqual([
    '2026-06-05 19:00',
    ['Your basket is now set for: Today, 7:00 PM.'],
  ]);

  // Without a basket the time belongs to no order. A day later it has passed and is replaced,
  // while the one banner in the list is still the earlier one.
  await act(app, resetBasket());
  await app.pass(24 * 60 * 60 * 1000);
  await act(app, slotValidationAction(V3_STORE_ID));
  expect(timeOf(app)).not.toBe(first);
  expect(app.banners).toHaveLength(1);
});

it('an order that begins while the takeaway is closed has its first time without a word', async () => {
  // At 03:10 the takeaway is closed, so the order gets the first time of that day, 11:35, as it
  // begins. No earlier time was there to be replaced, so there is nothing to tell.
  const app = await startApp({ time: '2026-06-05T03:10:00+01:00' });
  const params = { town: 'york', slug_name: 'tavola' };
  await act(app, fetchTakeawayDetails({ name: 'menu_screen', params }));
  await fillBasket(app, ['Marinated Olives']);
  await app.pass(4000);
  expect([timeOf(app), app.banners]).toEqual(['2026-06-05 11:35', []]);
});

it.each([
  ['whoever only looks at a menu isn’t told that its first time has gone', false],
  ['whoever has chosen that time is', true],
])('as a takeaway opens, %s', async (_, isChosen) => {
  // The takeaway opens during the 20 minutes that pass below. By 16:30 an order for now is
  // possible, and the first time that was given at 16:10 isn't needed any more.
  const app = await startApp({ time: '2026-06-05T16:10:00+01:00' });
  const params = { town: 'york', slug_name: 'jade-pagoda-kitchen' };
  async function look() {
    await act(app, fetchTakeawayDetails({ name: 'menu_screen', params }));
    await act(app, slotValidationAction(app.store.getState().appState.storeConfigResponse?.id));
    return timeOf(app);
  }
  const value = await look();
  if (!value) throw new Error('It is closed, and takes orders for later');
  // The very time that the app gave is chosen, so the slot stays the same in both rows. Only the
  // user's choice differs, and that alone decides whether its loss is told.
  if (isChosen)
    await act(
      app,
      updateUserSelectedPreorderSlotAction(
        { value },
        value,
        app.store.getState().appState.storeConfigResponse?.id,
      ),
    );
  await app.pass(20 * 60 * 1000);
  expect(await look()).toBeNull();
  expect(app.banners).toEqual(isChosen ? [enGb.SLOT_UNAVAILABLE] : []);
});
