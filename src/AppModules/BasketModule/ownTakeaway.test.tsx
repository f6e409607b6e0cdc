/*
 * Checks which takeaway a basket belongs to when the request for its cart fails, is slow or is
 * overtaken by another menu. Each test launches the app on the menu of V3_STORE_ID, sets a fault
 * on the cart path, presses dishes, and lets simulated time pass before it reads dish names and
 * takeaway from the store. The fault has to be set before the first press, as the cart is asked
 * for from then on.
 */
import { basketOf, openDish } from '#/testing/itemSheet';
import { inTheUK } from '#/testing/links';
import { openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { V2_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { knownStore } from '../../../service/requestedStore';
import { updateNonBasketOrderTypeOnStoreLoadAction } from '../AddressModule/AddressResultActions';
import { setUserSelelctedPreorderSlot } from '../PreorderModule/PreorderActions';

const CART = 'consumer/cart';
const basket = (app: App) => app.store.getState().basketState;
const takeaway = (app: App) => app.store.getState().appState.prevStoreConfigResponse?.id;
const names = (app: App) => basketOf(app)?.item?.map(({ name }) => name);

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

async function launch() {
  const app = inTheUK(await startApp());
  const { basketWorkers } = await import('./BasketSaga');
  await app.load(basketWorkers);
  await openMenu(app, V3_STORE_ID);
  return app;
}

/** Presses at once, whatever is still on its way. */
async function press(app: App, name: string) {
  const sheet = await openDish(app, name);
  sheet.fireEvent.press(sheet.getByTestId(/add_to_basket_button/));
  // Far shorter than the 2000 and 4000 ms of the failing carts below, so there the second dish is
  // pressed while the first one's request is still out.
  await sheet.wait(50);
  sheet.unmount();
}

it('a basket knows its takeaway also when its first dish failed', async () => {
  const app = await launch();
  // With times: 1 a single request fails: Fries is lost after 2000 ms, and Cola has to get a cart
  // of its own within the 5000 ms.
  app.service.local.setFault({ path: CART, mode: 'error', delayMs: 2000, times: 1 });
  await press(app, 'Fries');
  await press(app, 'Cola');
  await app.pass(5000);
  expect([names(app), takeaway(app)]).toEqual([['Cola'], V3_STORE_ID]);
});

it('a dish belongs to the menu on which it was pressed, whatever is looked at since', async () => {
  const app = await launch();
  const { getPreorderSlotFromAPI } = await import(
    '../PreorderModule/Workers/getPreorderSlotFromAPI'
  );
  const slot = '2026-06-05 20:15';
  app.store.dispatch(updateNonBasketOrderTypeOnStoreLoadAction('collection'));
  app.store.dispatch(setUserSelelctedPreorderSlot(slot, V3_STORE_ID));
  app.service.local.setFault({ path: CART, mode: 'error', delayMs: 4000, times: 1 });
  await press(app, 'Fries');
  await press(app, 'Cola');
  // The cart is made only now, while another takeaway shows its own order type and time.
  await openMenu(app, V2_STORE_ID);
  await app.run(getPreorderSlotFromAPI, { storeConfigId: { storeId: V2_STORE_ID } });
  app.store.dispatch(updateNonBasketOrderTypeOnStoreLoadAction('delivery'));
  // The screen now stands for delivery without a time. The basket must still come out as
  // collection at 20:15, so reading these values when the cart is made, and not at the press,
  // would fail here.
  app.store.dispatch(setUserSelelctedPreorderSlot(null, V2_STORE_ID));
  await app.pass(5000);
  expect([names(app), takeaway(app)]).toEqual([['Cola'], V3_STORE_ID]);
  expect(basket(app)).toMatchObject({
    storeID: V3_STORE_ID,
    orderType: 'collection',
    basketPreorderSlot: slot,
    viewBasketResponse: { pre_order_time: expect.stringContaining('20:15') },
  });
  // The cart is looked up in the back end by the id the store holds, which proves the order type
  // was also sent and not just kept in the app.
  const { service } = app.service.backEnd.carts.get(
    String(basket(app).createBasketResponse?.resource_id),
  );
  expect(service).toBe('collection');
});

it.each([
  ['has its cart', 0],
  ['waits for it', 3000],
])(
  'the basket that makes room for another takeaway’s dish is named (it %s)',
  async (_, delayMs) => {
    const app = await launch();
    app.service.local.setFault({ path: CART, delayMs, times: 1 });
    await press(app, 'Fries');
    await openMenu(app, V2_STORE_ID);
    await (await openDish(app, 'Coleslaw')).press();
    await app.pass(5000);
    // The banners are compared as a whole list, so a second message or a repeated one fails too.
    expect([names(app), takeaway(app), app.banners]).toEqual([
      ['Coleslaw'],
      V2_STORE_ID,
      [`Your basket from ${knownStore(V3_STORE_ID).name} was replaced`],
    ]);
  },
);
