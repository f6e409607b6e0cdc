/*
 * Changes the order type of a filled basket under many disturbances, such as failing or slow
 * requests, restarts, closed carts and further presses, and checks that app and service still
 * agree. A change asks the service first; if dishes are missing the move waits at 'question' for a
 * yes or no, and a new cart passes through 'filling' before the move is back at 'rest'. Most
 * expectations go through orderOf, which sets the order shown by the app beside a price worked out
 * from the service's own cart. Faults are set before the action they should hit and lifted before
 * steps that must succeed. Time moves through app.pass, so delays and waits have to be read
 * together.
 */
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { updateUserSelectedPreorderSlotAction } from '#/AppModules/PreorderModule/PreorderActions';
import { storeConfigResponseAction } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, atCheckout, attempts, cartOf, payPress } from '#/testing/checkout';
import { drawInApp } from '#/testing/drawInApp';
import { openDish } from '#/testing/itemSheet';
import { inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { restartWith, storedTexts } from '#/testing/storedTexts';
import { textsOf } from '#/testing/textsOf';
import { V2_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { deleteCartAction, updateBasketAction, viewBasketAction } from './BasketActions';
import { answerItemQuestionAction, makeChangeAction } from './BasketChangeActions';
import { setOrderInstructionsAction } from './BasketCheckoutActions';
import { createGroupOrder } from './BasketGroupActions';

const CHANGE = 'order/change';
const basket = (app: App) => app.store.getState().basketState;
const change = updateChangeOrdertypeAction;

/** Order type, total and dishes as the app shows them, and as the service would charge them. */
async function orderOf(app: App) {
  const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
  const { priceCart } = await import('../../../service/pricing/priceCart');
  const { backEnd } = app.service;
  // The price is worked out afresh from the cart in the back end, so an outdated bill in the app
  // shows up as a difference.
  const { cart, bill } = priceCart(backEnd.carts.get(cartOf(app)), backEnd);
  const shown = basket(app).viewBasketResponse;
  // The service counts in pence and the app shows text, so 460 becomes '4.60' before the two are
  // compared.
  return {
    app: [selectOrderType(app.store.getState()), shown?.total?.value, shown?.item?.length],
    cart: [cart.service, (bill.total / 100).toFixed(2), cart.lines.length],
  };
}

/**
 * What orderOf gives when app and service agree; both('collection', '4.60', 2) expects the same
 * three values on either side.
 */
const both = (type: string, total: string, lines: number) => ({
  app: [type, total, lines],
  cart: [type, total, lines],
});

async function drawQuestion(app: App) {
  const { ItemNotAvailableModal } = await import('./Components/MissingItems/ItemNotAvailableModal');
  const page = await drawInApp(app, <ItemNotAvailableModal isFromBasket />);
  return {
    // The last two texts drawn are cut off, which leaves the question. With no question open the
    // result is an empty text, and the tests use that to see that it has gone.
    says: () => textsOf(page.toJSON()).slice(0, -2).join(' '),
    // Wrapped in the page's own act, so that the drawn question follows the state before it is
    // read again.
    during: (action: Parameters<typeof act>[1]) => page.act(() => act(app, action)),
    async press(name: string) {
      page.fireEvent.press(page.getByRole('button', { name }));
      // Leaves time for the requests that follow the answer.
      await page.act(() => app.pass(4000));
    },
  };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('a dish that a payment finds sold out is no matter of the order type, though a change of it failed', async () => {
  const app = await atCheckout();
  // The change fails first, so that traces of it in the state could be taken for the cause of the
  // question that the payment raises later.
  app.service.local.setFault({ path: CHANGE, mode: 'away' });
  await act(app, change('delivery'));
  app.service.local.setFault({});
  app.service.backEnd.dishes.change(V3_STORE_ID, Number(dishNamed(app, 'Cola').id), {
    soldOut: true,
  });
  await act(app, payPress());
  expect(attempts(app)).toEqual(['CASH 460 refused']);
  const { says, press } = await drawQuestion(app);
  expect(says()).toMatch(/^Some items in your basket are no longer available/);
  // NO leaves the basket as it was, with the sold-out dish still in it: two dishes for 4.60.
  await press('NO');
  expect([says(), await orderOf(app)]).toEqual(['', both('collection', '4.60', 2)]);
});

it('notes stay though the new cart began without them, and couldn’t be told', async () => {
  const app = await atCheckout({ orderType: 'delivery' });
  await act(app, setOrderInstructionsAction('Ring twice'), updateBasketAction('view'));
  const { carts } = app.service.backEnd;
  // The real function is taken out before the spy replaces it; calling carts.open inside the mock
  // would call the mock again without end.
  const { open } = carts;
  jest.spyOn(carts, 'open').mockImplementation((cart) => open({ ...cart, comments: '' }));
  // With this path away the new cart can't be told of the notes after it was opened without them.
  // They have to survive in the app until a later update gets through.
  app.service.local.setFault({ path: 'consumer/cart', mode: 'away' });
  await act(app, change('collection'));
  app.service.local.setFault({});
  // One more dish brings another update now that the service answers again, and the notes should
  // go with it.
  await fillBasket(app, ['Onion Rings']);
  const id = cartOf(app);
  await act(app, payPress());
  expect(app.service.backEnd.orders.placed(id)?.record).toMatchObject({ comments: 'Ring twice' });
});

it.each(['lost', 'error'] as const)(
  'a new cart whose first update is %s shows its own bill',
  async (mode) => {
    const app = await atCheckout({ orderType: 'delivery' });
    // A single request fails, so the app can still fetch the bill of the new cart. The bill of the
    // delivery order must not stay on the screen, and the failure is told of once.
    app.service.local.setFault({ path: 'consumer/cart', mode, times: 1 });
    await act(app, change('collection'));
    expect(app.banners).toHaveLength(1);
    expect(await orderOf(app)).toEqual(both('collection', '4.60', 2));
  },
);

it('the bill of the old cart keeps nobody from paying the new one', async () => {
  const app = await atCheckout({ orderType: 'delivery' });
  app.service.local.setFault({ path: 'consumer/cart', mode: 'away' });
  await act(app, change('collection'));
  // Makes sure of the starting point: the bill on show still has the error of the delivery order.
  // Without it the payment below would prove nothing.
  expect(basket(app).viewBasketResponse?.errors).toEqual([expect.stringContaining('more to')]);
  app.service.local.setFault({});
  await act(app, payPress());
  expect(attempts(app)).toEqual(['CASH 460 paid']);
});

it('a second change that fails while the new cart is being filled leaves app and cart agreed', async () => {
  const app = await atCheckout({ orderType: 'delivery' });
  app.service.local.setFault({ path: 'consumer/cart', delayMs: 1000 });
  app.store.dispatch(change('collection'));
  // At 'filling' the new cart exists but its contents are still on the way, held up by the delay
  // of a second. The second change has to fall into this gap.
  await app.until(({ basketState }) => basketState.move.at === 'filling');
  app.service.local.setFault({ path: CHANGE, mode: 'away' });
  await act(app, change('delivery'));
  await app.pass(4000);
  expect(app.banners).toHaveLength(1);
  // The second change failed, so the first one counts: collection, with both dishes.
  expect(await orderOf(app)).toEqual(both('collection', '4.60', 2));
});

it.each(['normal', 'away'] as const)(
  'a press right after the answer is heard, and may fail too: %s',
  async (mode) => {
    const app = await atCheckout({ orderType: 'delivery', dishes: ['Fries', 'Coleslaw'] });
    await act(app, change('collection'));
    app.service.local.setFault({ path: 'consumer/cart', delayMs: 1000 });
    // With 'normal' the second change succeeds after half a second and the order is for delivery;
    // with 'away' it fails and the order stays with the collection that was just agreed.
    app.service.local.setFault({ path: CHANGE, mode, delayMs: 500 });
    app.store.dispatch(answerItemQuestionAction('orderType', 'yes'));
    await app.pass(300);
    await act(app, change('delivery'));
    await app.pass(4000);
    const { app: shown, cart } = await orderOf(app);
    const type = mode === 'normal' ? 'delivery' : 'collection';
    // One dish is left in either case, since the yes has given up the Coleslaw. The last pair
    // compares the service's cart with what the app shows, total included.
    expect([shown[0], shown[2], cart]).toEqual([type, 1, shown]);
    // Neither the move nor the loader may be left hanging after two overlapping changes.
    expect([basket(app).move, basket(app).basketLoader]).toEqual([{ at: 'rest' }, false]);
  },
);

it('another choice holds though the cart before it couldn’t be filled meanwhile', async () => {
  const app = await atCheckout({ orderType: 'delivery', dishes: ['Fries', 'Coleslaw'] });
  await act(app, change('collection'));
  // The failure arrives after a second, when the customer has already pressed delivery at 300 ms.
  // It belongs to the cart before and must not undo the later choice.
  app.service.local.setFault({ path: 'consumer/cart', mode: 'error', delayMs: 1000, times: 1 });
  app.store.dispatch(answerItemQuestionAction('orderType', 'yes'));
  await app.pass(300);
  await act(app, change('delivery'));
  await app.pass(4000);
  // The Fries cost 3.00 when collected and 4.99 when delivered, so the total shows which order
  // type was really priced.
  expect([basket(app).move, await orderOf(app)]).toEqual([
    { at: 'rest' },
    both('delivery', '4.99', 1),
  ]);
});

it('a change holds that was pressed while the first dish’s cart was being made', async () => {
  const app = inTheUK(await startApp());
  await openMenu(app, V3_STORE_ID);
  app.service.local.setFault({ path: 'consumer/cart', delayMs: 1000, times: 1 });
  // Not awaited yet, because the change has to be pressed while the request for the first cart is
  // still open.
  const filled = fillBasket(app, ['Fries']);
  await app.pass(300);
  app.store.dispatch(change('collection'));
  await filled;
  await app.pass(4000);
  expect([await orderOf(app), app.banners]).toEqual([both('collection', '3.00', 1), []]);
});

it('a change of a basket that is over says just that', async () => {
  const app = await atCheckout({ orderType: 'delivery' });
  const { carts } = app.service.backEnd;
  // Closed in the back end alone; the app learns of it from the answer to its next request.
  carts.close(carts.get(cartOf(app)));
  await act(app, change('collection'));
  expect([app.banners, basket(app).createBasketResponse]).toEqual([[enGb.BASKET_IS_OVER], null]);
});

it('a basket that is over leaves its order type to the menu', async () => {
  const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
  const app = await atCheckout({ orderType: 'collection' });
  const { carts } = app.service.backEnd;
  carts.close(carts.get(cartOf(app)));
  await act(app, viewBasketAction());
  // With the basket gone the order type can't come from it any more, yet the customer's choice
  // must not jump back to another type.
  expect([app.banners, selectOrderType(app.store.getState())]).toEqual([
    [enGb.BASKET_IS_OVER],
    'collection',
  ]);
});

it('a change holds though the takeaway’s id has come as text since the basket began', async () => {
  const app = await atCheckout({ orderType: 'delivery' });
  const { storeConfigResponse: store } = app.store.getState().appState;
  // A strict comparison takes a number and the same digits as text for two different takeaways.
  // The change must still find that the basket belongs to this one.
  await act(app, storeConfigResponseAction({ ...store, id: String(store?.id) }));
  await act(app, change('collection'));
  expect(await orderOf(app)).toEqual(both('collection', '4.60', 2));
});

it('an address that was looked up, or the basket, changes nothing before the user has answered', async () => {
  const app = await atCheckout({ orderType: 'delivery', dishes: ['Fries', 'Coleslaw'] });
  await act(app, change('collection'));
  const { says, press, during } = await drawQuestion(app);
  const question = says();
  const { updateSelectedOrderType } = await import('#/AppModules/AddressModule/AddressActions');
  await during(updateSelectedOrderType({ selectedOrderType: 'delivery' }));
  await during(makeChangeAction('delivery', true, cartOf(app)));
  // In a group the basket is read every few seconds.
  await during(viewBasketAction());
  // None of the three actions may alter the words of the question or take a dish away. Only the
  // YES that follows removes the Coleslaw and leaves the Fries at 3.00.
  expect([says(), basket(app).viewBasketResponse?.item?.length]).toEqual([question, 2]);
  await press('YES');
  expect([says(), await orderOf(app)]).toEqual(['', both('collection', '3.00', 1)]);
});

it('a group’s cart that has changed though the answer was lost follows the app', async () => {
  const app = await atCheckout({ orderType: 'delivery' });
  await act(app, createGroupOrder('https://yumvia.test/york/ouse-bridge/ordernow', 'Lunch'));
  await fillBasket(app, ['Fries', 'Cola']);
  app.banners.length = 0;
  // The service makes the change but its answer doesn't arrive, so the app still shows delivery
  // while the cart is already for collection. The cart has to be brought back to what the app
  // shows.
  app.service.local.setFault({ path: CHANGE, mode: 'lost' });
  await act(app, change('collection'));
  const { app: shown, cart } = await orderOf(app);
  expect([shown[0], cart, app.banners.length]).toEqual(['delivery', shown, 1]);
});

describe('a new start in the middle of a change', () => {
  const withDishes = (...dishes: string[]) => atCheckout({ orderType: 'delivery', dishes });

  it('asks the service again', async () => {
    const first = await withDishes('Fries', 'Cola');
    first.service.local.setFault({ path: CHANGE, delayMs: 3000 });
    first.store.dispatch(change('collection'));
    // The app ends after 1500 ms, before the answer that takes 3000 ms. The new start has just the
    // stored state to tell it that a change was under way.
    const app = await first.restart({ afterMs: 1500 });
    await app.pass(8000);
    expect(await orderOf(app)).toEqual(both('collection', '4.60', 2));
  });

  it('still has the question, and NO brings all back', async () => {
    const first = await withDishes('Fries', 'Coleslaw');
    await act(first, change('collection'));
    const app = await first.restart();
    const { says, press } = await drawQuestion(app);
    expect(says()).toMatch(/^Some of the items in your basket aren’t available for collection/);
    // The total on show while the question is open is kept, since NO must bring back exactly this
    // amount with both dishes.
    const { app: before } = await orderOf(app);
    await press('NO');
    expect([says(), await orderOf(app)]).toEqual(['', both('delivery', String(before[1]), 2)]);
  });

  it.each([
    ['order type', change('collection')],
    [
      'time',
      updateUserSelectedPreorderSlotAction({ value: '2026-06-05 18:30' }, null, V3_STORE_ID),
    ],
  ])('asks again what an earlier version had asked about the %s', async (_, choice) => {
    // At noon the slot at 18:30 on the same day still lies ahead.
    const time = '2026-06-05T12:00:00+01:00';
    // Coleslaw is missing for collection and Chicken Wrap at 18:30, so either choice ends in a
    // question.
    const dishes = ['Fries', 'Coleslaw', 'Chicken Wrap'];
    const first = await atCheckout({ orderType: 'delivery', dishes }, { time });
    await act(first, choice);
    const question = (await drawQuestion(first)).says();
    const key = 'persist:basketState';
    // Gives the app time to write its state before the stored text is read.
    await first.pass(2000);
    const stored = JSON.parse((await storedTexts(first))[key] ?? '');
    // The stored state is rewritten into its earlier shape: move and timeStatus go, and three flat
    // fields take their place. A status about the time is carried over; without one the question
    // is about the order type.
    const { move, timeStatus, ...others } = stored.fields;
    const fields = {
      ...others,
      prevCartID: move.from?.id ?? null,
      changeOrderResponse: move.answer ?? null,
      missingItemStatus: timeStatus ?? 'some_items_missing',
    };
    // Version 3 goes in together with the old fields, so that the new start has to turn them into
    // a move by itself. The same words must then be asked as before.
    const app = await restartWith(first, { root: { version: 3 }, [key]: { ...stored, fields } });
    await app.pass(4000);
    const { says, press } = await drawQuestion(app);
    expect([question.length > 0, says()]).toEqual([true, question]);
    await press('NO');
    const { app: shown, cart } = await orderOf(app);
    expect([says(), shown, shown.slice(0, 3)]).toEqual(['', cart, ['delivery', cart[1], 3]]);
  });

  it('asks so again, too, when the basket lay aside for an order that was to be placed again', async () => {
    const first = await withDishes('Fries', 'Coleslaw');
    // Read before the change, as the earlier shape names the cart that the move started from.
    const held = cartOf(first);
    await act(first, change('collection'));
    const { keepBasket } = await import('#/AppModules/OrderManagementModule/Utils/earlierBasket');
    keepBasket(first.store);
    await first.pass(2000);
    const key = 'persist:orderManagementState';
    const stored = JSON.parse((await storedTexts(first))[key] ?? '');
    const { earlierBasket } = stored.fields;
    const { move, timeStatus, ...others } = earlierBasket.basketState;
    const basketState = {
      ...others,
      prevCartID: held,
      changeOrderResponse: move.answer,
      missingItemStatus: 'some_items_missing',
    };
    // The same rewriting as for the basket in use, but one level deeper, inside the state of
    // another module.
    const fields = { ...stored.fields, earlierBasket: { ...earlierBasket, basketState } };
    const app = await restartWith(first, { root: { version: 3 }, [key]: { ...stored, fields } });
    await app.pass(4000);
    expect((await drawQuestion(app)).says()).toMatch(/^Some of the items in your basket/);
  });

  it('tells of a dish that was waiting for the answer', async () => {
    const first = await withDishes('Fries', 'Coleslaw');
    first.service.local.setFault({ path: CHANGE, delayMs: 3000 });
    first.store.dispatch(change('collection'));
    await first.pass(500);
    // Pressed 500 ms into a change that takes 3000 ms, so the Cola has to wait for the outcome and
    // the restart catches it there.
    await (await openDish(first, 'Cola')).press();
    const app = await first.restart();
    expect(basket(app).move.at).toBe('question');
    await act(app, answerItemQuestionAction('orderType', 'yes'));
    // An array in toMatchObject must also agree in length, so a Cola in the new cart would fail
    // here.
    expect(basket(app).viewBasketResponse?.item).toMatchObject([{ name: 'Fries' }]);
    expect(app.banners).toEqual(['Not added to your basket: Cola. Please try again.']);
  });

  it('fills the new cart', async () => {
    const first = await withDishes('Fries', 'Cola');
    first.service.local.setFault({ path: 'consumer/cart', delayMs: 3000 });
    first.store.dispatch(change('collection'));
    // The change itself was answered at once; the restart falls into the slow filling, which the
    // new start has to take up from the stored move.
    const app = await first.restart({ afterMs: 1500 });
    expect(basket(app).move.at).toBe('filling');
    await app.pass(8000);
    expect([basket(app).move, await orderOf(app)]).toEqual([
      { at: 'rest' },
      both('collection', '4.60', 2),
    ]);
  });
});

describe('an answer that comes late', () => {
  it.each([
    ['a question', ['Fries', 'Coleslaw'], 'normal'],
    ['a new cart', ['Fries', 'Cola'], 'normal'],
    ['a failure', ['Fries', 'Cola'], 'error'],
  ] as const)('is of no matter to the next basket: %s', async (_, dishes, mode) => {
    const app = await atCheckout({ orderType: 'delivery', dishes });
    app.service.local.setFault({ path: CHANGE, mode, delayMs: 3000 });
    app.store.dispatch(change('collection'));
    await app.pass(1000);
    // The old basket is dropped after one second, and the answer to its change comes two seconds
    // later, when a basket at another takeaway is already in use.
    app.store.dispatch(deleteCartAction({ basketStoreID: V3_STORE_ID }));
    await openMenu(app, V2_STORE_ID);
    await fillBasket(app, ['Fries']);
    // Despite its name this holds all three values the app shows: order type, total and number of
    // dishes. They are compared again once the late answer has come.
    const { app: type } = await orderOf(app);
    await app.pass(8000);
    const { app: shown, cart } = await orderOf(app);
    expect([shown, cart, basket(app).move, app.banners]).toEqual([type, type, { at: 'rest' }, []]);
    expect(basket(app)).toMatchObject({ storeID: V2_STORE_ID, basketLoader: false });
  });

  it('leaves the question about another time open', async () => {
    const time = '2026-06-05T12:00:00+01:00';
    const dishes = ['Fries', 'Chicken Wrap'];
    const app = await atCheckout({ orderType: 'delivery', dishes }, { time });
    const slot = '2026-06-05 18:30';
    await act(app, updateUserSelectedPreorderSlotAction({ value: slot }, null, V3_STORE_ID));
    const { says, press, during } = await drawQuestion(app);
    const question = says();
    expect(question).toMatch(/^Some of the items in your basket aren’t available at the time/);
    // An address that was looked up meanwhile may ask for it.
    await during(change('collection'));
    // The question about the time stays in front; the wish to collect is kept until it is
    // answered.
    expect(says()).toBe(question);
    await press('YES');
    // YES settles both: the Chicken Wrap goes, and the Fries cost 3.00 as a collected order.
    expect([says(), await orderOf(app)]).toEqual(['', both('collection', '3.00', 1)]);
  });
});

it('NO keeps the basket when the one without the sold-out dish couldn’t be had', async () => {
  const app = await atCheckout();
  const own = cartOf(app);
  app.service.backEnd.dishes.change(V3_STORE_ID, Number(dishNamed(app, 'Cola').id), {
    soldOut: true,
  });
  await act(app, payPress());
  const { says, press } = await drawQuestion(app);
  // The yes needs a new cart and can't get one. The question must then stay open, so that NO can
  // still lead back to the customer's own cart.
  app.service.local.setFault({ path: 'consumer/cart', mode: 'away' });
  await press('YES');
  expect(says()).toMatch(/^Some items in your basket are no longer available/);
  app.service.local.setFault({});
  await press('NO');
  expect([says(), cartOf(app), await orderOf(app)]).toEqual([
    '',
    own,
    both('collection', '4.60', 2),
  ]);
});

describe('of a basket that was emptied on another device, nothing is asked', () => {
  async function changeType(app: App) {
    const { carts } = app.service.backEnd;
    // The cart loses its dishes in the back end while the app still shows them, as if another
    // device had emptied it.
    carts.keep({ ...carts.get(cartOf(app)), lines: [] });
    app.banners.length = 0;
    await act(app, change('delivery'));
    const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
    expect(selectOrderType(app.store.getState())).toBe('delivery');
    expect(basket(app)).toMatchObject({ cartItems: [], basketLoader: false, move: { at: 'rest' } });
    return (await drawQuestion(app)).says();
  }

  it('but it is said', async () => {
    const app = await atCheckout();
    const question = await changeType(app);
    expect([question, app.banners]).toEqual(['', ['Your basket is empty']]);
    expect(basket(app).createBasketResponse).toBeNull();
  });

  it('and a group goes on', async () => {
    const app = await atCheckout();
    await act(app, createGroupOrder('https://yumvia.test/york/ouse-bridge/ordernow', 'Lunch'));
    await fillBasket(app, ['Fries']);
    const groupId = cartOf(app);
    // The elements are worked out from left to right, so banners and cart id are read after the
    // change. A group keeps its cart even when empty, whereas a customer on his own loses the
    // basket and is told.
    expect([await changeType(app), app.banners, cartOf(app)]).toEqual(['', [], groupId]);
    expect(app.service.backEnd.carts.get(groupId)).toMatchObject({
      service: 'delivery',
      group: { status: 'ACTIVE' },
    });
  });
});
