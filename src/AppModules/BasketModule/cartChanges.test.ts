/*
 * Checks what becomes of the cart when it is changed as a whole: moved to another order type,
 * stripped of missing lines, deleted, or left behind at a sign-out. withLines fills a basket, act
 * dispatches and lets 4000 ms pass, and small readers pick the lines, the cart id and the order
 * type out of the state. A change of order type makes a new cart, and when dishes can't come along
 * it halts at a question that a second action answers. Many tests send further actions before the
 * first answer is in, to show that nothing gets lost in between.
 */
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { resetMissingItemBasketProceedAction } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { inTheUK } from '#/testing/links';
import { dishNamed, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { deleteCartAction, navigateToMenuPage, updateBasketAction } from './BasketActions';
import { answerItemQuestionAction, updatePersistOrderType } from './BasketChangeActions';
import {
  applyRedeemAction,
  isRedeemAppliedStatus,
  updateDriverTips,
} from './BasketCheckoutActions';
import { addButtonTappedAction, addOnItemButtonTappedAction } from './BasketLineActions';
import type { QuantityDirection } from './BasketModels';

const CHANGE = 'order/change';
const basket = (app: App) => app.store.getState().basketState;
const lines = (app: App) => basket(app).viewBasketResponse?.item?.map(({ name }) => name) ?? [];
const cartOf = (app: App) => basket(app).createBasketResponse?.resource_id;

async function act(app: App, ...actions: Parameters<App['store']['dispatch']>[0][]) {
  for (const action of actions) app.store.dispatch(action);
  await app.pass(4000);
}

/**
 * Nobody is signed in here; tests that need it sign in afterwards. The adds go out in one turn,
 * yet the lines must keep the order of the names, and a name given twice makes two lines.
 */
async function withLines(...names: string[]) {
  const app = inTheUK(await startApp());
  await openMenu(app, V3_STORE_ID);
  const adds = names.map((name) => {
    const dish = dishNamed(app, name);
    return addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []);
  });
  await act(app, ...adds);
  expect(lines(app)).toEqual(names);
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * Read through the selector, beside basketState.orderType, so that a test can tell when the two
 * disagree.
 */
async function orderTypeOf(app: App) {
  const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
  return selectOrderType(app.store.getState());
}

describe('a change of order type', () => {
  it('moves the lines to a new cart', async () => {
    const app = await withLines('Fries', 'Cola');
    const old = cartOf(app);
    await act(app, updateChangeOrdertypeAction('collection'));
    expect([lines(app), await orderTypeOf(app)]).toEqual([['Fries', 'Cola'], 'collection']);
    expect(cartOf(app)).not.toBe(old);
    expect(basket(app)).toMatchObject({
      orderType: 'collection',
      orderTypeLoader: false,
      basketLoader: false,
      move: { at: 'rest' },
    });
    expect(app.banners).toEqual([]);
  });

  it('takes a tip and points along that were still on their way', async () => {
    const app = await withLines('Fries');
    await app.signIn();
    app.service.local.setFault({ path: 'consumer/cart', delayMs: 500 });
    const change = updateChangeOrdertypeAction('collection');
    // The three go out in one turn and cart answers take 500 ms, so the change is asked for before
    // the tip and the points are answered. The new cart has to carry both.
    await act(app, updateDriverTips('2.35'), applyRedeemAction(true), change);
    await app.pass(4000);
    expect(basket(app)).toMatchObject({
      orderType: 'collection',
      viewBasketResponse: { driver_tip: { value: '2.35' }, redeem: true },
    });
  });

  it('that leaves items out waits for the user', async () => {
    const app = await withLines('Fries', 'Coleslaw');
    await act(app, updateChangeOrdertypeAction('collection'));
    // Coleslaw can't come along to collection, so the move stops at the question. The loader has
    // ended, because the next step is up to the user.
    expect(basket(app)).toMatchObject({
      move: { at: 'question', answer: { missing_items: [{ name: 'Coleslaw' }] } },
      basketLoader: false,
    });
    expect(app.store.getState().addressState.cartValidationReq).toBe(true);
  });

  // A "no" keeps the old type and every dish, a "yes" accepts the loss of Coleslaw. Cola was added
  // during the change and has to be there either way.
  it.each([
    ['no', ['Fries', 'Coleslaw', 'Cola'], 'delivery'],
    ['yes', ['Fries', 'Cola'], 'collection'],
  ] as const)(
    'keeps a dish and points that came meanwhile, after a "%s" too',
    async (answer, left, type) => {
      const app = await withLines('Fries', 'Coleslaw');
      await app.signIn();
      app.store.dispatch(updateChangeOrdertypeAction('collection'));
      const cola = dishNamed(app, 'Cola');
      await act(
        app,
        addOnItemButtonTappedAction(cola.id, 1, 'ADD', cola, false, []),
        applyRedeemAction(true),
        isRedeemAppliedStatus(true),
      );
      await act(app, answerItemQuestionAction('orderType', answer));
      expect([lines(app), await orderTypeOf(app)]).toEqual([left, type]);
      expect(basket(app)).toMatchObject({
        viewBasketResponse: { redeem: true },
        move: { at: 'rest' },
        basketLoader: false,
        isBasketLoading: false,
      });
      expect(basket(app).cartItems).toHaveLength(left.length);
    },
  );

  it('that no dish survives holds for the one that came meanwhile', async () => {
    const app = await withLines('Coleslaw');
    const cola = dishNamed(app, 'Cola');
    const add = addOnItemButtonTappedAction(cola.id, 1, 'ADD', cola, false, []);
    await act(app, updateChangeOrdertypeAction('collection'), add);
    await act(app, answerItemQuestionAction('orderType', 'yes'));
    // Asks the service itself, by the cart id as text, whether the cart that holds Cola really is
    // one for collection.
    const { service } = app.service.backEnd.carts.get(String(cartOf(app)));
    expect([lines(app), service]).toEqual([['Cola'], 'collection']);
  });

  it.each([0, 400])(
    'that fails says so, and the app stays with the type of the cart, with %i ms between presses',
    async (pause) => {
      const app = await withLines('Fries');
      const old = cartOf(app);
      // A change needs 1000 ms to fail. The presses fall at 0, 400 and 800 ms, or all at once, so
      // the last press comes before the first failure.
      app.service.local.setFault({ path: CHANGE, mode: 'away', delayMs: 1000 });
      // A press is two actions sent together, so a failure has the effects of both to take back.
      const press = (orderType: string) => [
        updateChangeOrdertypeAction(orderType),
        updatePersistOrderType(orderType),
      ];
      for (const orderType of ['collection', 'delivery', 'collection']) {
        for (const action of press(orderType)) app.store.dispatch(action);
        if (pause) await app.pass(pause);
      }
      await app.pass(4000);
      expect(basket(app).orderType).toBe('delivery');
      expect([await orderTypeOf(app), cartOf(app), app.banners.length]).toEqual([
        'delivery',
        old,
        1,
      ]);
      expect(basket(app)).toMatchObject({
        orderTypeLoader: false,
        basketLoader: false,
        isSwitchingOrderTypeLoading: false,
      });
    },
  );
});

it('says so when the new cart can’t be read after a change, and the next update brings it', async () => {
  const app = await withLines('Fries');
  // The change itself goes over another path and succeeds; the fault meets the first cart request
  // after it. The app is then left with a new cart that it hasn't read.
  app.service.local.setFault({ path: 'consumer/cart', mode: 'error', times: 1 });
  await act(app, updateChangeOrdertypeAction('collection'));
  expect([app.banners.length, basket(app).basketLoader]).toEqual([1, false]);
  await act(app, updateBasketAction('view'));
  // Ids from the old cart would no longer fit, so the stored id must be that of the line on the
  // new bill.
  expect(basket(app).resourceIDs[0]?.resourceID).toBe(
    basket(app).viewBasketResponse?.item?.[0]?.id,
  );
  expect([lines(app), basket(app).orderType]).toEqual([['Fries'], 'collection']);
});

describe('the lines that are missing', () => {
  const say = (app: App) => ({
    type: 'show_missing_item_basket' as const,
    payload: {
      missing: true,
      missingItemArray: basket(app).viewBasketResponse?.item?.slice(0, 1) ?? [],
    },
  });
  const proceed = resetMissingItemBasketProceedAction();

  it('go in one request, and exactly they', async () => {
    const app = await withLines('Fries', 'Fries', 'Cola');
    // The two Fries are alike except for their line ids. The first is reported missing, so the id
    // left in front must be the second's; removal by dish would take both.
    const [, second] = basket(app).resourceIDs;
    await act(app, say(app), proceed);
    expect(lines(app)).toEqual(['Fries', 'Cola']);
    expect(basket(app).cartItems.map(({ quantity }) => quantity)).toEqual([1, 1]);
    expect(basket(app).resourceIDs[0]?.resourceID).toBe(second?.resourceID);
    expect(basket(app)).toMatchObject({ showMissingItem: false, missingItemArray: null });
  });

  it('lead back to the menu when they were all', async () => {
    const app = await withLines('Fries');
    await act(app, say(app), proceed);
    expect([cartOf(app), app.opened(), app.banners]).toEqual([
      undefined,
      'menu_screen',
      ['Your basket is empty'],
    ]);
  });
});

describe('a tap on an add button', () => {
  // The quantity is the one wanted in the end, not an amount to add: Cola at 1, tapped with 3,
  // gives 3 and not 4.
  const tap = (app: App, name: string, quantity: number, direction: QuantityDirection = 'ADD') => {
    const dish = dishNamed(app, name);
    return addButtonTappedAction(dish.id, dish, quantity, direction);
  };

  it('doubled makes one cart and one line', async () => {
    const app = inTheUK(await startApp());
    await openMenu(app, V3_STORE_ID);
    await act(app, tap(app, 'Fries', 1));
    // This tap and the next fall in one turn, like a quick double press. Both ask for a quantity
    // of 1, and a second Cola line would break the list below.
    app.store.dispatch(tap(app, 'Cola', 1));
    await act(app, tap(app, 'Cola', 1));
    expect(lines(app)).toEqual(['Fries', 'Cola']);
    await act(app, tap(app, 'Cola', 3));
    expect(basket(app).viewBasketResponse?.item?.[1]?.quantity).toBe(3);
  });

  it('asks about add-ons only where there is something to repeat', async () => {
    const app = await withLines('Fries');
    // No Pepperoni is in the basket yet, so there is no earlier choice to repeat. It isn't added
    // straight away either: the lines stay at Fries, and the loader has ended.
    await act(app, tap(app, 'Pepperoni', 1));
    expect([basket(app).repeatAddOn.visibility, lines(app)]).toEqual([false, ['Fries']]);
    expect(basket(app).isBasketLoading).toBe(false);
  });
});

it('forgets the cart, and opens the menu from its icon', async () => {
  const app = await withLines('Fries');
  await act(app, deleteCartAction());
  expect([cartOf(app), lines(app), basket(app).cartItems]).toEqual([undefined, [], []]);
  await act(app, navigateToMenuPage());
  expect(app.moves.at(-1)?.payload).toMatchObject({
    name: 'menu_screen',
    params: { isFromCartIcon: true, storeID: V3_STORE_ID, town: 'york' },
  });
});

it('a sign-out leaves no basket to the next person, though two dishes were on their way', async () => {
  const app = inTheUK(await startApp());
  await app.signIn();
  await openMenu(app, V3_STORE_ID);
  // Answers are held for 2000 ms, so at the sign-out after 500 ms neither dish is settled. The
  // 8000 ms at the end give late answers time to arrive; one that was still taken in would put a
  // cart back.
  app.service.local.setFault({ path: 'cart', delayMs: 2000 });
  for (const dish of ['Fries', 'Cola'].map((name) => dishNamed(app, name)))
    app.store.dispatch(addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []));
  await app.pass(500);
  await act(app, onLogoutAction());
  await app.pass(8000);
  expect([cartOf(app), basket(app).cartItems, app.banners]).toEqual([undefined, [], []]);
  expect(basket(app)).toMatchObject({ basketIDProgress: false, basketLoader: false });
});
