/*
 * Places past orders again while a basket is already filled, and checks that the customer ends up
 * with either the order or the whole earlier basket. The setup builds that basket, a snapshot
 * records it, and a drawn receipt is pressed and answered as a customer would. Afterwards the
 * snapshot is compared and the store is checked for anything still running. Delays and faults stop
 * the process at its different steps: loading the takeaway and its menu, copying the order, and
 * reading the new cart.
 */
import { updateSelectedOrderType } from '#/AppModules/AddressModule/AddressActions';
import { updateBasketAction, viewBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { lookupLoyaltyPointsAction } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { createGroupOrder } from '#/AppModules/BasketModule/BasketGroupActions';
import { removeLegalItems } from '#/AppModules/BasketModule/BasketLineActions';
import { getGiftCardCode } from '#/AppModules/GiftCardModule/GiftCardActions';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { setUserSelelctedPreorderSlot } from '#/AppModules/PreorderModule/PreorderActions';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { fillBasket, openMenu } from '#/testing/menus';
import { closeOrder, placeOrder } from '#/testing/orders';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { timeOf } from '#/testing/timeOf';
import { getAssociateTakeawayAction } from '#/YumviaApp/TakeawayListModule/TakeawayFavouriteActions';
import { V2_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { STORES_SHUT_TODAY } from '../../../service/data/storesShutToday';
import { fetchViewOrderDetailsAction } from './OrderManagementActions';
import { giveUpReOrderAction } from './ReOrderActions';

/** Orders of the demo customer, by what happens when they are placed again. */
const ORDER = {
  withPreOrder: 880005,
  toCollect: 880013,
  oneDishGone: 880014,
  allDishesGone: 880015,
  belowMinimum: 880016,
  withAlcohol: 880017,
  notDelivered: 880018,
  shut: 880019,
  blocked: 880020,
};

/** The demo customer at home, with a basket to collect this evening. */
async function withBasket(options?: Launch) {
  const app = inTheUK(await startApp(options));
  await app.signIn();
  const { reOrderWorkers, orderPageWorkers } = await import('./OrderManagementSaga');
  await app.load(reOrderWorkers, orderPageWorkers);
  app.store.dispatch(getAssociateTakeawayAction());
  // The menu comes first, since the dish is picked from it. The order type, slot and gift card
  // follow once there is a basket for them to belong to.
  await openMenu(app, V2_STORE_ID);
  await fillBasket(app, ['Fries']);
  app.store.dispatch(
    updateSelectedOrderType({ selectedOrderType: 'collection', isBasketChanged: true }),
  );
  app.store.dispatch(setUserSelelctedPreorderSlot('2026-06-05 20:00', V2_STORE_ID));
  app.store.dispatch(getGiftCardCode('YV25-GIFT-CARD-0025'));
  // Time for the requests to be answered, so that a snapshot taken next doesn't change by itself.
  await app.pass(5000);
  return app;
}

/** All that a basket goes by. */
function basketIn(app: App) {
  const { appState, addressState, basketState, ...state } = app.store.getState();
  // The takeaway appears several times because the basket, its configuration, the page shown and
  // the address for requests are stored apart. Bringing back some of them and not the others would
  // leave a basket that talks to the wrong takeaway.
  return {
    cart: basketState.createBasketResponse?.resource_id,
    lines: basketState.viewBasketResponse?.item?.map(({ name }) => name),
    entries: basketState.cartItems.map(({ item }) => item?.name),
    takeaway: basketState.storeID,
    ofBasket: appState.prevStoreConfigResponse?.id,
    shown: appState.storeConfigResponse?.id,
    requestsGoTo: state.envConfigState.envConfigData,
    orderType: addressState.selectedOrderType,
    slots: [timeOf(app), basketState.basketPreorderSlot],
    giftCard: state.giftCardstate.giftCardCode,
  };
}

/** Nothing runs or asks any more, and the next order can be placed again. */
function isAtRest(app: App) {
  const { basketState, orderManagementState: orders } = app.store.getState();
  // One flag left standing is enough to fail this. An earlier basket that is still kept, or a
  // question still open, would get in the way of the next order.
  return !(
    orders.earlierBasket ||
    orders.reOrderButtonStatus ||
    orders.showTakeawayClosedModal ||
    orders.showSwitchOrderTypeModal ||
    orders.showAllItemsMissingModal ||
    orders.showOneOfItemMissingModal ||
    basketState.isCartFetching
  );
}

/** A receipt's buttons, with the questions that the basket asks. */
async function openReceipt(app: App, orderId: number) {
  const { ReOrderButtons } = await import('./Components/ReOrder/ReOrderButtons');
  const { ReOrderMissingItemModal } = await import(
    '#/AppModules/BasketModule/Components/MissingItems/ReOrderMissingItemModal'
  );
  app.store.dispatch(fetchViewOrderDetailsAction(undefined, false, orderId));
  // The buttons work on the receipt in the store, so they are drawn once it has arrived.
  const receipt = await app.until((state) => state.orderManagementState.viewOrderResponse);
  // Anything other than collection counts as delivery, including an order that doesn't say.
  const sending = receipt?.sending === 'collection' ? 'collection' : 'delivery';
  const page = await drawInApp(
    app,
    <>
      <ReOrderButtons route={{ params: { orderId } }} />
      <ReOrderMissingItemModal
        reOrder={{ orderId, storeID: receipt?.store_id ?? undefined, sending }}
        notes=""
        goToOrderNowpage={() => {}}
      />
    </>,
  );
  const pass = (ms = 5000) => page.act(() => app.pass(ms));
  return {
    pass,
    close: page.unmount,
    says: () => textsOf(page.toJSON()),
    /** Twice, as impatient people do. */
    async press(name: string, ms?: number) {
      const button = page.getByRole('button', { name });
      // Both presses land before any time passes, so the second finds the first still at work.
      page.fireEvent.press(button);
      page.fireEvent.press(button);
      await pass(ms);
    },
  };
}

const NEW = 770001;

/**
 * Each copy of an order into a new cart is one request to this path, so the number of requests is
 * the number of carts.
 */
const cartsMade = (app: App) => app.service.local.requests('/consumer/reorder/').length;

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** What the order did, as long as nothing of it is left. */
async function meets(app: App, orderId: number, answer?: string) {
  // The arrays are emptied in place, so that what is returned belongs to this order alone even
  // when a test runs several.
  app.moves.length = 0;
  app.banners.length = 0;
  const page = await openReceipt(app, orderId);
  await page.press('REORDER');
  // Apart from the heading, the first text on the page is taken as the order's question. It is
  // read before the answer is pressed, because the answer closes it.
  const [said] = page.says().filter((text) => text !== 'HEY THERE!');
  if (answer) await page.press(answer);
  page.close();
  return [said, app.opened(), ...app.banners];
}

const OPENED = '[takeaway_list_screen basket]';

it('the basket from before is whole whenever the order can’t be had', async () => {
  const app = await withBasket();
  const before = basketIn(app);
  for (const [name, answer, said, opened] of [
    ['blocked', undefined, undefined, 'alert_modal'],
    ['shut', 'OK', 'The takeaway is closed right now', OPENED],
    ['notDelivered', 'CANCEL', expect.stringContaining('delivery'), OPENED],
    ['allDishesGone', 'OK', expect.stringContaining('None of these'), OPENED],
    ['oneDishGone', 'NO', expect.stringContaining('aren’t available'), OPENED],
    ['belowMinimum', 'NO', expect.stringContaining('same quantity'), OPENED],
  ] as const) {
    // The name is put into both comparisons, so that a failing round shows which order it was.
    expect([name, ...(await meets(app, ORDER[name], answer))]).toEqual([name, said, opened]);
    // The same snapshot serves all six rounds, so damage left by one order would also show in the
    // next.
    expect([name, basketIn(app), isAtRest(app)]).toEqual([name, before, true]);
  }
});

it('so it is after a failure at any step, which is told', async () => {
  const app = await withBasket();
  const before = basketIn(app);
  // The three paths follow the order of the process, so each round gets one step further before it
  // fails.
  for (const path of ['/consumer/store', '/consumer/reorder/', '/consumer/cart/']) {
    app.service.local.setFault({ path, mode: 'error' });
    const [, opened, ...banners] = await meets(app, ORDER.toCollect);
    // The fault is lifted before the next round, which has to pass this step to reach its own.
    app.service.local.setFault({});
    // The basket page had already been opened when the step failed, so it is left again, with one
    // banner to say why.
    expect([path, opened, banners.length]).toEqual([path, `${OPENED} GO_BACK`, 1]);
    expect([path, basketIn(app), isAtRest(app)]).toEqual([path, before, true]);
  }
});

it.each([updateBasketAction('view'), viewBasketAction()])(
  'stays open though another device has emptied the basket from before ($type)',
  async (ask) => {
    const app = await withBasket();
    const { carts } = app.service.backEnd;
    // The cart is emptied at the back end alone, so the app still shows the old lines until it
    // next asks.
    carts.keep({ ...carts.get(String(basketIn(app).cart)), lines: [] });
    const page = await openReceipt(app, ORDER.toCollect);
    app.moves.length = 0;
    // The old basket is asked for first and its answer takes 1.5 seconds, while the copying takes
    // three. The press comes after 300 ms, so the news of an empty basket arrives in the middle of
    // the copying and mustn't close the page. The first delay counts once, so later reads of a
    // cart aren't slowed.
    app.service.local.setFault({ path: '/consumer/cart/', delayMs: 1500, times: 1 });
    app.service.local.setFault({ path: '/consumer/reorder/', delayMs: 3000 });
    app.store.dispatch(ask);
    await app.pass(300);
    await page.press('REORDER', 9000);
    expect([app.opened(), app.banners, basketIn(app).lines]).toEqual([
      OPENED,
      ['Your basket from Night Owl Pizza was replaced'],
      ['Fries', 'Cola'],
    ]);
  },
);

it('the basket from before goes on with the order type that was chosen last', async () => {
  const app = await withBasket();
  // The change to delivery is still unanswered when the receipt is opened, so the order sets aside
  // a basket whose type is just being changed.
  app.service.local.setFault({ path: 'order/change', delayMs: 1000 });
  app.store.dispatch(updateChangeOrdertypeAction('delivery'));
  await meets(app, ORDER.notDelivered, 'CANCEL');
  await app.pass(5000);
  const { cart, orderType } = basketIn(app);
  const { service } = app.service.backEnd.carts.get(String(cart));
  // The app and the cart at the back end have to agree. Bringing back the type from the moment of
  // the press could leave collection on one side and delivery on the other.
  expect([orderType, service, isAtRest(app)]).toEqual(['delivery', 'delivery', true]);
  expect(app.store.getState().basketState.move).toEqual({ at: 'rest' });
});

it('no order is copied for who has left while its menu was loading', async () => {
  const app = await withBasket();
  const before = basketIn(app);
  const page = await openReceipt(app, ORDER.toCollect);
  // The menu takes three seconds and the customer leaves after two, before the copying could
  // begin.
  app.service.local.setFault({ path: '/menu/', delayMs: 3000 });
  await page.press('REORDER', 2000);
  page.close();
  app.store.dispatch(giveUpReOrderAction());
  await app.pass(8000);
  expect([basketIn(app), isAtRest(app), app.banners]).toEqual([before, true, []]);
  // Giving up has to stop the process itself. Bringing back the basket alone would still leave a
  // copied cart behind.
  expect(app.service.local.requests('reorder')).toEqual([]);
});

it('with the basket from before its menu is back, though the order’s own was about to open', async () => {
  const app = await withBasket();
  const page = await openReceipt(app, ORDER.toCollect);
  app.service.local.setFault({ path: '/menu/', delayMs: 3000 });
  await page.press('REORDER', 2000);
  page.close();
  const storeID = app.store.getState().appState.storeConfigResponse?.id;
  // Makes sure that the order's takeaway has already taken the place of the old one, or the rest
  // would prove nothing.
  expect(storeID).not.toBe(V2_STORE_ID);
  // The menu of the order's takeaway is requested once more and given up 100 ms later, so its
  // answer competes with the return to the old takeaway.
  app.store.dispatch(fetchTakeawayDetails({ name: 'menu_screen', params: { storeID } }));
  await app.pass(100);
  app.store.dispatch(giveUpReOrderAction());
  await app.pass(15_000);
  const { appState, menuState } = app.store.getState();
  expect(appState.storeConfigResponse?.id).toBe(V2_STORE_ID);
  // The configuration alone isn't enough: the menu in the store has to belong to the old takeaway
  // too, or dishes would be picked from the wrong one.
  expect(menuState.lastSyncMenuVersion).toMatch(`${V2_STORE_ID}_`);
});

it('so it is when the user leaves or the app ends in the middle', async () => {
  const app = await withBasket();
  const before = basketIn(app);
  const page = await openReceipt(app, ORDER.withAlcohol);
  app.service.local.setFault({ path: '/consumer/cart/', delayMs: 3000 });
  await page.press('REORDER', 2000);
  // At two seconds the new cart has been made and its contents are still loading, so there is
  // something to undo here, unlike when the customer leaves during the menu.
  expect(basketIn(app).cart).not.toBe(before.cart);
  page.close();
  app.store.dispatch(giveUpReOrderAction());
  // Moves made up to now are forgotten, so that an empty path shows that nothing opens after the
  // customer has left.
  app.moves.length = 0;
  await app.pass(5000);
  expect([basketIn(app), isAtRest(app), app.banners]).toEqual([before, true, []]);
  expect(app.opened()).toBe('');

  const again = await openReceipt(app, ORDER.toCollect);
  await again.press('REORDER', 2000);
  again.close();
  // The app ends without the page giving up the order, so the earlier basket has to come back from
  // what was stored on the device.
  const next = await app.restart({ afterMs: 0 });
  expect(basketIn(next)).toMatchObject({
    cart: before.cart,
    lines: before.lines,
    giftCard: before.giftCard,
    orderType: 'collection',
  });
});

it('a double press makes one cart, with the order’s takeaway and type', async () => {
  const app = await withBasket();
  // The first order comes twice in a row, so the second time it replaces a basket that was itself
  // a copy of the same order.
  for (const [orderId, lines, orderType] of [
    [ORDER.toCollect, ['Fries', 'Cola'], 'collection'],
    [ORDER.toCollect, ['Fries', 'Cola'], 'collection'],
    [ORDER.withPreOrder, ['Chicken Burger', 'Fries'], 'delivery'],
  ] as const) {
    // Requests of earlier rounds are forgotten, so one cart has to mean one for this round.
    app.service.local.forgetRequests();
    await meets(app, orderId);
    expect([cartsMade(app), isAtRest(app)]).toEqual([1, true]);
    const ids = { takeaway: V3_STORE_ID, ofBasket: V3_STORE_ID, shown: V3_STORE_ID };
    // The entries have to match the lines, as the app keeps both. The slot chosen for the old
    // basket isn't carried over to the order.
    const own = { lines, entries: lines, orderType, slots: [null, null], giftCard: '' };
    expect(basketIn(app)).toMatchObject({ ...ids, ...own });
  }
});

it('the customer’s points can pay for the order, as for the basket from before', async () => {
  const app = await withBasket();
  const points = () => app.store.getState().basketState.loyaltyPointDetails.loyalty_point_available;
  app.store.dispatch(lookupLoyaltyPointsAction());
  await app.pass(3000);
  const before = points();
  // Without this check, two missing values would pass as equal further down.
  expect(before).toBeGreaterThan(0);
  await meets(app, ORDER.toCollect);
  expect(points()).toBe(before);
});

it('closes the group from before once the order is in its place', async () => {
  const app = await withBasket();
  app.store.dispatch(createGroupOrder('https://yumvia.test/york/ouse-bridge/ordernow', 'Lunch'));
  await app.pass(3000);
  await fillBasket(app, ['Fries']);
  // The id is noted now, because after the second order the basket has another one and the group
  // couldn't be found through it.
  const group = String(basketIn(app).cart);
  const status = () => app.service.backEnd.carts.get(group).group?.status;
  await meets(app, ORDER.allDishesGone, 'OK');
  // An order that can't be had leaves the group open, since its members go on with the same
  // basket.
  expect([String(basketIn(app).cart), status()]).toEqual([group, 'ACTIVE']);
  await meets(app, ORDER.toCollect);
  // Once the order has replaced the basket, the group is locked, so nobody adds dishes to a cart
  // that has been left.
  expect([isAtRest(app), status()]).toEqual([true, 'LOCKED']);
});

it('goes on without the dishes that are gone', async () => {
  const app = await withBasket();
  // The answer YES accepts the order with one dish fewer. The same question answered with NO
  // brings back the basket from before.
  await meets(app, ORDER.oneDishGone, 'YES');
  expect([basketIn(app), isAtRest(app)]).toMatchObject([
    { lines: ['Fries'], entries: ['Fries'], takeaway: V3_STORE_ID },
    true,
  ]);
});

it('takes another type where the order’s own isn’t served', async () => {
  const app = await withBasket();
  await meets(app, ORDER.notDelivered, 'OK');
  const lines = ['Beef Phở', 'Summer Rolls'];
  expect([basketIn(app), isAtRest(app)]).toMatchObject([{ lines, orderType: 'collection' }, true]);
});

it('is had for later where the takeaway is shut for now', async () => {
  const app = await withBasket();
  const [store] = STORES_SHUT_TODAY;
  const { menus } = app.service.backEnd;
  // The dish is looked up in the menu of the takeaway that is shut, because a line has to name a
  // dish that is sold there. If the sample data lose it, the error says so at once.
  const item = store && [...menus.of(store).items.values()].find(({ name }) => name === 'Cola');
  if (!item) throw new Error('The sample dish is gone');
  // The order borrows the record of another one but moves it to this takeaway. One line is kept
  // with its dish replaced, and its additions are dropped because they belong to the other menu.
  placeOrder(app, NEW, ORDER.toCollect, ({ lines }) => ({
    store,
    lines: lines.slice(0, 1).map((line) => ({ ...line, item, addOns: [] })),
  }));
  closeOrder(app, NEW);
  await meets(app, NEW);
  expect([basketIn(app), isAtRest(app)]).toMatchObject([
    { takeaway: store.id, lines: ['Cola'] },
    true,
  ]);
});

it('leaves out what the customer is too young for, or brings the basket from before back', async () => {
  const app = await withBasket();
  const before = basketIn(app);
  // This order is cut down to the lager, so nothing is left when that goes. The other order in the
  // loop has wings beside it.
  placeOrder(app, NEW, ORDER.withAlcohol, ({ lines }) => ({
    lines: lines.filter(({ item }) => item.name === 'Lager'),
  }));
  closeOrder(app, NEW);
  for (const [orderId, left] of [
    [NEW, before.lines],
    [ORDER.withAlcohol, ['Buffalo Wings']],
  ] as const) {
    await meets(app, orderId);
    // The age question comes after the copying, so by now the basket in the store is the order's,
    // lager included.
    expect(app.opened()).toContain('confirm_modal_modal');
    const { cart = null, takeaway = null } = basketIn(app);
    const lager = app.store
      .getState()
      .basketState.viewBasketResponse?.item?.filter(({ name }) => name === 'Lager');
    // The action is sent directly in place of an answer in the question's window, with the cart
    // and takeaway that hold the lager.
    app.store.dispatch(removeLegalItems(lager ?? [], cart, takeaway));
    await app.pass(5000);
    expect([basketIn(app).lines, isAtRest(app)]).toEqual([left, true]);
    // With no line left, the whole earlier basket is back, and not its lines alone. This round
    // comes first, so the next one starts from that basket again.
    if (orderId === NEW) expect(basketIn(app)).toEqual(before);
  }
});
