import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { fillBasket, plainDish } from '#/testing/menus';
import { type Launch, startApp } from '#/testing/startApp';
import { setUserSelelctedPreorderSlot, slotValidationAction } from './PreorderActions';

/** Opens Smash Yard, which is open from 12:00 to 03:00, at that time of a Friday. */
async function open(time: string, options: Launch = {}) {
  const app = await startApp({ time: `2026-06-05T${time}:00+01:00`, ...options });
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  const params = { town: 'york', slug_name: 'smash-yard' };
  app.store.dispatch(fetchTakeawayDetails({ name: 'menu_screen', params }));
  await app.until(
    ({ preorderState, menuState }) => preorderState.preorderData && menuState.menuResponse,
  );
  await app.pass(1000);
  return { ...app, slots: () => app.store.getState().preorderState };
}

it.each([
  ['10:00', 'closed: the first time is chosen', '2026-06-05 12:30', '2026-06-05 12:30'],
  ['20:00', 'open: as soon as possible', null, '2026-06-05 20:45'],
  ['23:50', 'open, but too late for today', null, '2026-06-06 00:30'],
  ['01:00', 'open since yesterday', null, '2026-06-05 01:45'],
  ['04:00', 'closed since an hour', '2026-06-05 12:30', '2026-06-05 12:30'],
])('at %s a takeaway is %s', async (time, _, chosen, first) => {
  const app = await open(time);
  const { date, slots } = app.slots().nextAvailableDaysSlots?.delivery ?? {};
  expect(`${date} ${slots?.[0]}`).toBe(first);
  // As the press that opens the choice of a time does.
  app.store.dispatch(slotValidationAction(app.store.getState().appState.storeConfigResponse?.id));
  expect(app.slots().userSelectedPreorderSlot).toBe(chosen);
});

it('with a kept slot the first time is chosen at once', async () => {
  const settings = { 'switches.reset_slot_on_TA_switch': false };
  const app = await open('10:00', { settings });
  expect(app.slots().userSelectedPreorderSlot).toBe('2026-06-05 12:30');
});

it('a closed takeaway without pre-orders has no times', async () => {
  const app = await open('10:00', { settings: { 'takeaways.smash-yard.preorder': 'DISABLED' } });
  expect(app.slots()).toMatchObject({
    nextAvailableDaysSlots: null,
    userSelectedPreorderSlot: null,
  });
});

it('moves a slot that has passed, and the cart with it, once', async () => {
  const app = await open('10:00');
  const storeId = app.store.getState().appState.storeConfigResponse?.id;
  await fillBasket(app, [await plainDish(app)]);
  app.store.dispatch(setUserSelelctedPreorderSlot('2026-06-05 12:30', storeId));
  const updates = () => app.actions.filter(({ type }) => type === BASKET_TYPE.UPDATE_BASKET).length;

  await app.pass(2 * 60 * 60 * 1000 + 10 * 60 * 1000);
  const before = updates();
  for (let time = 0; time < 2; time++) {
    app.store.dispatch(slotValidationAction(storeId));
    await app.pass(1000);
  }
  // Still closed for what the app knows, so the next time takes its place: the order takes 25 minutes.
  expect(app.slots().userSelectedPreorderSlot).toBe('2026-06-05 12:45');
  expect(app.store.getState().basketState.basketPreorderSlot).toBe('2026-06-05 12:45');
  expect(updates() - before).toBe(1);
});
