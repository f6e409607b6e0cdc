/*
 * Drives a started app against a local test service and checks what the basket, the menu's counts,
 * the totals and the banners become when lines are added, changed or removed. The helpers dispatch
 * the actions of the screens, app.pass lets the given milliseconds go by, and setFault makes the
 * service slow or faulty for a path. Lines are read from the basket response that the app holds
 * and counts from its separate cart entries, and tests compare both because they can drift apart.
 * Some tests restart the app to see what becomes of a request that was cut short.
 */
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { inTheUK } from '#/testing/links';
import { dishNamed, openMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { speak } from '#/testing/walks/dialect';
import { V2_STORE_ID, V3_5_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { knownStore } from '../../../service/requestedStore';
import { addOnsNamed } from '../../../service/testCart';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import { setUserSelelctedPreorderSlot } from '../PreorderModule/PreorderActions';
import {
  deleteCartAction,
  networkErrorBasketUpdateAction,
  removeCoupon,
  updateBasketAction,
  updateBasketId,
  viewBasketAction,
} from './BasketActions';
import { lookupCouponAction } from './BasketCheckoutActions';
import { addOnItemButtonTappedAction, updateItemInstantly } from './BasketLineActions';
import type { BasketLine } from './BasketModels';

/**
 * Serves both to pick out the recorded requests and to aim faults. With a slash after it, as in
 * some tests, it means requests on an existing cart, since the path that creates one ends here.
 */
const CART = 'consumer/cart';
const basket = (app: App) => app.store.getState().basketState;
/**
 * Gives an empty list when no basket is held, so that tests can compare it without a check for
 * null.
 */
const held = (app: App) => basket(app).viewBasketResponse?.item ?? [];
/**
 * Gives texts such as "2 Fries", so that one comparison covers names, quantities and order.
 */
const lines = (app: App) => held(app).map(({ name, quantity }) => `${quantity} ${name}`);
const totals = (app: App) => basket(app).localCartItemQuantityAndPrice;

/** How the cart's counts stand on the menu. */
const counts = (app: App) =>
  basket(app).cartItems.map(({ quantity, item }) => `${quantity} ${item?.name}`);

/** What was asked of the service's carts since a moment ago. */
function watchRequests(app: App) {
  // Asks for the record at each call, because the mapped list is a fixed copy that later requests
  // would not reach.
  const all = () => app.service.local.requests(CART).map(({ method, path }) => `${method} ${path}`);
  // Marks where the new requests begin: with 5 recorded so far, the slice starts at index 5.
  const before = all().length;
  return () => all().slice(before);
}

/**
 * The menu is opened here because add looks its dish up in the app by name.
 */
async function launch(options?: Launch) {
  const app = inTheUK(await startApp(options));
  await openMenu(app, V3_STORE_ID);
  return app;
}

/** As the item sheet does it, without add-ons. */
function add(app: App, name: string, quantity = 1) {
  const dish = dishNamed(app, name);
  // Returns without waiting, so that a test can make several adds before the first answer. The
  // false and the empty list mark a new line; setQuantity has true and the line's add-ons in their
  // places.
  app.store.dispatch(addOnItemButtonTappedAction(dish.id, quantity, 'ADD', dish, false, []));
}

/**
 * Fits dishes that give one line apiece, as the check wants as many lines as names. Without names
 * it leaves an open menu and an empty basket.
 */
async function withLines(...names: string[]) {
  const app = await launch();
  for (const name of names) add(app, name);
  await app.pass(5000);
  // A set-up that went wrong stops here and not at a later expectation, where it would mislead.
  expect(held(app)).toHaveLength(names.length);
  return app;
}

/**
 * Takes the first line of that name, which matters for an offer, where one dish can have several
 * lines.
 */
function lineNamed(app: App, name: string): BasketLine {
  const line = held(app).find((one) => one.name === name);
  if (!line) throw new Error(`"${name}" is not in the basket`);
  return line;
}

/** As the basket's line does it; none removes the line. */
function setQuantity(app: App, line: BasketLine, quantity: number) {
  // This changes what is shown, and the dispatch after it sends the change. The flag is added at
  // quantity 0 alone, so that other changes leave the line's own flag as it is.
  app.store.dispatch(
    updateItemInstantly({ id: line.id, quantity, ...(quantity === 0 && { isDeleting: true }) }),
  );
  // Here item_id names the dish, whereas the action before went by the line's own id. The add-ons
  // go along so that the line keeps them.
  app.store.dispatch(
    addOnItemButtonTappedAction(line.item_id, quantity, 'ADD', line, true, line.addons),
  );
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

describe('adding', () => {
  it('quickly three times gives one cart, with the lines in order', async () => {
    const app = await launch();
    const requests = watchRequests(app);
    // Cart requests now take 700 ms, so all three adds are made before the cart has an id.
    app.service.local.setFault({ path: CART, delayMs: 700 });
    for (const name of ['Fries', 'Cola', 'Coleslaw']) add(app, name, 2);
    await app.pass(100);
    // The one request so far is for the cart; those for the lines need the id that it brings.
    expect(requests()).toHaveLength(1);
    expect([totals(app)?.totalQuantity, counts(app)]).toEqual([
      6,
      ['2 Fries', '2 Cola', '2 Coleslaw'],
    ]);
    await app.pass(1000);
    // At 1100 ms the cart's answer is in and lines are still on their way. The total must not drop
    // in between.
    expect(totals(app)?.totalQuantity).toBe(6);
    await app.pass(3000);
    expect(lines(app)).toEqual(['2 Fries', '2 Cola', '2 Coleslaw']);
    expect(totals(app)).toEqual({ totalQuantity: 6, totalPrice: '13.20' });
    // One request makes the cart and three add a line each. A second cart or a repeated line would
    // give more than 4.
    expect(requests()).toHaveLength(4);
    expect(basket(app)).toMatchObject({ basketIDProgress: false, isBasketLoading: false });
  });

  it('sends the chosen time before the first line', async () => {
    const app = await launch();
    const requests = watchRequests(app);
    // Chosen before there is a cart, so the time has to be kept until the cart has an id.
    app.store.dispatch(setUserSelelctedPreorderSlot('2026-06-05 20:15', V3_STORE_ID));
    add(app, 'Fries');
    await app.pass(3000);
    // The ids become #, so that kind and order of the requests are compared and not the numbers
    // given out.
    expect(requests().map((request) => request.replace(/\d+/g, '#'))).toEqual([
      'POST /consumer/cart',
      'PUT /consumer/cart/#',
      'POST /consumer/cart/#/item/#',
    ]);
  });

  it('takes each unit of an offer as a line, and changes only that line', async () => {
    const app = await launch();
    add(app, 'Garlic Bread', 2);
    await app.pass(3000);
    // Two units come as two lines, one at 4.00 and one free, where a plain dish would give one
    // line of quantity 2.
    expect(held(app).map(({ price, bogoFree }) => [price, bogoFree])).toEqual([
      ['4.00', false],
      ['0.00', true],
    ]);
    // Raises the first of the two lines from 1 to 2, so the menu's count goes from 2 to 3.
    setQuantity(app, lineNamed(app, 'Garlic Bread'), 2);
    await app.pass(3000);
    expect(counts(app)).toEqual(['3 Garlic Bread']);
    // Read after the change, so that others holds the ids that must outlive the removal.
    const [first, ...others] = held(app);
    if (first) setQuantity(app, first, 0);
    await app.pass(3000);
    expect(held(app).map(({ id }) => id)).toEqual(others.map(({ id }) => id));
    // The stored references have to lose the same line, or a later change could aim at one that is
    // gone.
    expect(basket(app).resourceIDs.map(({ resourceID }) => resourceID)).toEqual(
      others.map(({ id }) => id),
    );
    expect(app.banners).toEqual([]);
  });

  it('gives one more of an offer’s line all that was chosen for it', async () => {
    const app = await launch();
    const dish = dishNamed(app, 'Hot Honey');
    const menu = app.service.backEnd.menus.of(knownStore(V3_STORE_ID));
    const [size, crust, ham] = addOnsNamed(menu, '12 inch', 'Classic', 'Ham');
    // The ham differs from the plain add-on in quantity and half, which shows whether the further
    // unit really copies the choice.
    const chosen = [size, crust, { ...ham, quantity: 2, position: 'LEFT' }].map((one) => ({
      ...one,
    }));
    app.store.dispatch(addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, chosen));
    await app.pass(3000);
    setQuantity(app, lineNamed(app, 'Hot Honey'), 2);
    await app.pass(3000);
    const [first, second] = held(app).map(({ addons }) =>
      addons?.map(({ name, quantity, position }) => [name, quantity, position]),
    );
    // Backs the comparison after it, which two missing lists of add-ons would pass as well.
    expect(first).toContainEqual(['Ham (Left Half)', 2, 'LEFT']);
    expect(second).toEqual(first);
  });

  it('an item of an unknown offer is refused, one without a word about offers is plain', async () => {
    const app = await launch();
    // Takes the key out altogether, so that fries is an item that says nothing about offers.
    const { offer, ...fries } = dishNamed(app, 'Fries');
    const requests = watchRequests(app);
    const odd = { ...fries, offer: 'THREE' };
    app.store.dispatch(addOnItemButtonTappedAction(fries.id, 1, 'ADD', odd, false, []));
    await app.pass(1000);
    // The refusal comes before anything is sent or counted, so the totals are still null, as
    // before a first add.
    expect([requests(), counts(app), totals(app)]).toEqual([[], [], null]);
    expect(app.banners).toEqual(['This item isn’t available right now']);
    app.store.dispatch(addOnItemButtonTappedAction(fries.id, 1, 'ADD', fries, false, []));
    await app.pass(3000);
    expect(lines(app)).toEqual(['1 Fries']);
  });

  it('at another takeaway replaces the basket, whatever was still on its way', async () => {
    const app = await launch();
    app.service.local.setFault({ path: CART, delayMs: 900 });
    add(app, 'Fries');
    add(app, 'Cola');
    // By now the cart has been answered, at 900 ms, while a line is still waiting. The basket is
    // thus dropped in the middle of the adds.
    await app.pass(1000);
    const old = basket(app).createBasketResponse?.resource_id;
    app.store.dispatch(deleteCartAction({ basketStoreID: V3_STORE_ID }));
    await openMenu(app, V2_STORE_ID);
    add(app, 'Coleslaw');
    await app.pass(9000);
    // Late answers for Fries and Cola must not show up in the new basket or in its counts.
    expect([lines(app), counts(app)]).toEqual([['1 Coleslaw'], ['1 Coleslaw']]);
    expect(basket(app).storeID).toBe(V2_STORE_ID);
    expect(basket(app).createBasketResponse?.resource_id).not.toBe(old);
    expect(app.banners).toEqual([]);
  });
});

describe('when the back end', () => {
  it.each(['error', 'away', 'garbled', 'lost'] as const)(
    'is at fault (%s), an add says so, and a second try adds once',
    async (mode) => {
      const app = await withLines('Fries');
      // Taken before the fault, because a failed add has to leave all three as they were, the
      // upselling map included.
      const before = [counts(app), totals(app), app.store.getState().upsellingState.cartItemMap];
      app.service.local.setFault({ path: CART, mode });
      add(app, 'Cola', 2);
      await app.pass(30_000);
      // However often the app tries within the half minute, the user is told once.
      expect(app.banners).toHaveLength(1);
      expect([counts(app), totals(app), app.store.getState().upsellingState.cartItemMap]).toEqual(
        before,
      );
      expect(basket(app)).toMatchObject({ basketIDProgress: false, isBasketLoading: false });

      app.service.local.setFault({ mode: 'normal' });
      add(app, 'Cola', 2);
      await app.pass(3000);
      // With "lost" the service may have taken the first add already, and the basket must still
      // end at 2 Cola and not at 4.
      expect(lines(app)).toEqual(['1 Fries', '2 Cola']);
    },
  );

  it.each([
    ['a suggestion is a second try', { isFromUpsell: true }, ['1 Cola']],
    ['a gift is one more', { fromFreeItems: true }, ['1 Cola', '1 Cola']],
  ])('loses the answer, an add from the menu after %s', async (_, as, now) => {
    const app = await withLines('Fries');
    const dish = dishNamed(app, 'Cola');
    // The first add below is a copy of this one with a flag for its origin, so the two differ in
    // nothing else.
    const fromMenu = addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []);
    app.service.local.setFault({ path: CART, mode: 'lost' });
    app.store.dispatch({ ...fromMenu, ...as });
    await app.pass(30_000);
    app.service.local.setFault({ mode: 'normal' });
    app.store.dispatch(fromMenu);
    await app.pass(3000);
    // After a suggestion the second add must not double the Cola, whereas a gift and a bought one
    // stay two lines.
    expect(lines(app)).toEqual(['1 Fries', ...now]);
  });

  it.each(['error', 'replaced'] as const)('makes no cart (%s), an add says so', async (mode) => {
    const app = await launch();
    const body = { outcome: 'success' };
    // The fault is spent on the first request, the one for the cart. With "replaced" the answer
    // claims success but has no id in it.
    app.service.local.setFault({
      path: CART,
      mode,
      status: mode === 'error' ? 500 : 200,
      body,
      times: 1,
    });
    add(app, 'Fries');
    add(app, 'Cola');
    await app.pass(5000);
    // Fries fails with its cart and is told of once. Cola was waiting behind it and still gets a
    // cart.
    expect([app.banners.length, lines(app), counts(app)]).toEqual([1, ['1 Cola'], ['1 Cola']]);
  });

  it('has done it but its answer got lost, the basket shows it and nobody is alarmed', async () => {
    const app = await withLines('Fries');
    // One answer is lost and the next request gets through, so the app can read what the service
    // has done.
    const loseAnswer = () =>
      app.service.local.setFault({ path: `${CART}/`, mode: 'lost', times: 1 });
    loseAnswer();
    add(app, 'Cola');
    await app.pass(60_000);
    expect([lines(app), counts(app), app.banners]).toEqual([
      ['1 Fries', '1 Cola'],
      ['1 Fries', '1 Cola'],
      [],
    ]);
    // The first fault is used up by the add, so the removal needs one of its own.
    loseAnswer();
    setQuantity(app, lineNamed(app, 'Fries'), 0);
    await app.pass(60_000);
    expect([lines(app), app.banners]).toEqual([['1 Cola'], []]);
  });

  it('has forgotten the cart, it says so, and the next add starts a new one', async () => {
    const app = await withLines('Fries');
    // Puts an id in place that the service knows no cart for.
    app.store.dispatch(updateBasketId(1));
    add(app, 'Cola');
    await app.pass(3000);
    expect(basket(app)).toMatchObject({ createBasketResponse: null, cartItems: [] });
    expect(app.banners).toEqual([expect.stringContaining('Please start a new one')]);
    add(app, 'Cola');
    await app.pass(3000);
    // The count of banners is still 1, as the add to the new cart causes none.
    expect([lines(app), app.banners.length]).toEqual([['1 Cola'], 1]);
  });

  it('no longer sells the item, the menu’s count goes and other lines stay', async () => {
    const app = await withLines('Fries');
    const { id } = dishNamed(app, 'Cola');
    // Changed at the service alone, so the open menu still offers the dish and the add is sent.
    app.service.backEnd.dishes.change(V3_STORE_ID, Number(id), { soldOut: true });
    const requests = watchRequests(app);
    add(app, 'Cola');
    await app.pass(3000);
    expect(app.banners).toEqual(['Sorry, this item is no longer on the menu']);
    // A single request: the refusal is final, so the add is not repeated.
    expect([counts(app), requests().length]).toEqual([['1 Fries'], 1]);
  });
});

it('after a reload in the middle the basket is the service’s, and adding works', async () => {
  const app = await withLines('Fries');
  // Holds back one request for a minute, far longer than the 100 ms until the launch is left. The
  // line sent by hand below is past that fault.
  app.service.local.setFault({ path: `${CART}/`, delayMs: 60_000, times: 1 });
  add(app, 'Cola');
  await app.pass(100);
  // The service gets the line, but this launch never learns of it.
  await app.send({
    method: 'POST',
    url: `/${CART}/${basket(app).createBasketResponse?.resource_id}/item/${dishNamed(app, 'Cola').id}`,
    data: { quantity: '1' },
    config: { headers: { store: V3_STORE_ID } },
  });
  const next = await app.restart();
  next.store.dispatch(appInitialSetupAction());
  await next.pass(3000);
  // No banner appears, because the basket that is read back has the dish whose add was cut off.
  expect([lines(next), counts(next), totals(next)?.totalQuantity, next.banners]).toEqual([
    ['1 Fries', '1 Cola'],
    ['1 Fries', '1 Cola'],
    2,
    [],
  ]);
  expect(basket(next)).toMatchObject({ basketIDProgress: false, isBasketLoading: false });
  await openMenu(next, V3_STORE_ID);
  // Nothing left over from the interrupted add may hold up a new one.
  add(next, 'Coleslaw');
  await next.pass(3000);
  expect(lines(next)).toEqual(['1 Fries', '1 Cola', '1 Coleslaw']);
});

it.each([
  ['the first add', []],
  ['a later one', ['Fries']],
])('after a launch that ended in %s, the lost dish is named', async (_, before) => {
  const app = await withLines(...before);
  // The delay of a minute outlasts the restart after 1500 ms, so the launch ends with its add
  // still open.
  app.service.local.setFault({ path: CART, mode: 'away', delayMs: 60_000, times: 1 });
  add(app, 'Cola');
  await app.pass(1500);
  // The lines from before the lost add; inside this test the name hides the helper held.
  const held = before.map((name) => `1 ${name}`);
  expect(counts(app)).toEqual([...held, '1 Cola']);
  const next = await app.restart();
  next.store.dispatch(appInitialSetupAction());
  await next.pass(5000);
  // Without an earlier line there may be no totals, hence the 0, which matches the length of the
  // empty list.
  expect([counts(next), totals(next)?.totalQuantity ?? 0]).toEqual([held, held.length]);
  expect(next.banners).toEqual(['Not added to your basket: Cola. Please try again.']);
});

it('a basket that is over after a launch that ended in an add is told of once', async () => {
  const app = await withLines('Fries');
  // Two causes for a message meet here: the service has no such cart, and an add is under way.
  app.store.dispatch(updateBasketId(1));
  app.service.local.setFault({ path: CART, mode: 'away', delayMs: 60_000, times: 1 });
  add(app, 'Cola');
  const next = await app.restart();
  await next.pass(1000);
  next.store.dispatch(appInitialSetupAction());
  await next.pass(5000);
  // The list has exactly one entry, so the lost dish is not named in a banner of its own.
  expect(next.banners).toEqual([expect.stringContaining('Please start a new one')]);
});

describe('a line of the basket', () => {
  it('gets another quantity or goes, and shows it at once', async () => {
    const app = await withLines('Fries', 'Cola', 'Coleslaw');
    app.service.local.setFault({ path: CART, delayMs: 700 });
    // All three are taken before the first change, so the later calls do not depend on what is
    // shown by then.
    const [fries, cola, coleslaw] = held(app);
    if (!fries || !cola || !coleslaw) throw new Error('A line is missing');
    setQuantity(app, fries, 3);
    await app.pass(50);
    setQuantity(app, cola, 0);
    await app.pass(50);
    setQuantity(app, coleslaw, 0);
    await app.pass(50);
    // Only 150 ms have gone by and answers take 700, so this quantity cannot come from the
    // service.
    expect(lines(app)[0]).toBe('3 Fries');
    // The second removal waits for the first, and its line stays hidden meanwhile.
    await app.pass(1400);
    // The clock is at 1550 ms, enough for two answers of 700 ms in a row but not for a third at
    // 2100. Cola is gone, and Coleslaw is held but marked.
    expect(held(app).map(({ isDeleting }) => Boolean(isDeleting))).toEqual([false, true]);
    await app.pass(3000);
    expect([lines(app), counts(app), totals(app)?.totalQuantity]).toEqual([
      ['3 Fries'],
      ['3 Fries'],
      3,
    ]);
  });

  it('shows the price of its new quantity at once, and the old one when that failed', async () => {
    const app = await withLines('Fries');
    // Looks the line up at each call, since a line kept from before would not show later changes.
    const price = () => lineNamed(app, 'Fries').totalPrice;
    const before = Number(price());
    app.service.local.setFault({ path: CART, mode: 'error', delayMs: 700 });
    setQuantity(app, lineNamed(app, 'Fries'), 2);
    await app.pass(50);
    // Checked before the answer is due: a line of 2.50 would have to show 5.00 here.
    expect(price()).toBe((2 * before).toFixed(2));
    await app.pass(3000);
    // The failed change has to take back both the quantity and the price it had put on show.
    expect([price(), lines(app)]).toEqual([before.toFixed(2), ['1 Fries']]);
  });

  it.each(['Cola', 'Garlic Bread'])('comes back when its removal failed (%s)', async (name) => {
    const app = await withLines('Fries', name);
    const before = [lines(app), counts(app), totals(app)];
    app.service.local.setFault({ path: CART, mode: 'error' });
    setQuantity(app, lineNamed(app, name), 0);
    await app.pass(3000);
    expect([lines(app), counts(app), totals(app)]).toEqual(before);
    // The flag has to be false again, or the line would stay hidden although the service still has
    // it.
    expect([lineNamed(app, name).isDeleting, app.banners.length]).toEqual([false, 1]);
    // The basket screen sends it again, once.
    app.service.local.setFault({ mode: 'normal' });
    // The loop takes the list as it is at its start, so entries that a dispatch adds or removes do
    // not lead to a second sending.
    for (const failed of basket(app).networkErrorItems)
      app.store.dispatch(networkErrorBasketUpdateAction(failed));
    await app.pass(3000);
    expect(lines(app)).toEqual(name === 'Cola' ? ['1 Fries', '1 Cola'] : ['1 Fries']);
    expect(basket(app).networkErrorItems).toEqual([]);
  });

  it.each([
    ['basket', {}, 'basket GO_BACK'],
    // After a start from a link nothing lies below the basket.
    ['basket', undefined, 'basket [takeaway_list_screen menu_screen]'],
    ['home', {}, 'home'],
  ])('that was the last one leads out of the %s with %j', async (name, params, opened) => {
    const app = await withLines('Fries');
    // Puts the user on the screen of this case, because leaving depends on where the last line was
    // removed.
    app.moves.push({ type: 'NAVIGATE', payload: { name, params } });
    setQuantity(app, lineNamed(app, 'Fries'), 0);
    await app.pass(3000);
    // Both responses go, so that the next add cannot be sent to the emptied cart.
    expect(basket(app)).toMatchObject({ createBasketResponse: null, viewBasketResponse: null });
    expect([app.opened(), app.banners]).toEqual([opened, ['Your basket is empty']]);
    expect(counts(app)).toEqual([]);
  });

  it('that was the last one leaves the menu with the order type of the basket', async () => {
    const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
    const app = await withLines('Fries');
    // Takes the opposite of the current type, so the test holds whichever one the app starts with.
    const other = selectOrderType(app.store.getState()) === 'delivery' ? 'collection' : 'delivery';
    // Switched while the basket has a line, so that its removal has something to spoil.
    app.store.dispatch(updateChangeOrdertypeAction(other));
    await app.pass(3000);
    setQuantity(app, lineNamed(app, 'Fries'), 0);
    await app.pass(3000);
    expect(basket(app).createBasketResponse).toBeNull();
    expect(selectOrderType(app.store.getState())).toBe(other);
  });
});

/** Another device takes the coupon off. */
function takeOffElsewhere({ service, store }: App) {
  // Writes straight into the service's carts and keeps the rest of the cart. The app learns of it
  // from a later answer at the earliest.
  const { carts } = service.backEnd;
  const id = String(store.getState().basketState.createBasketResponse?.resource_id);
  carts.keep({ ...carts.get(id), couponCode: '' });
}

/**
 * Pairs the end of a test's title with the deed that costs the coupon, so a further way needs just
 * one more entry.
 */
const WAYS_TO_LOSE_A_COUPON: Record<string, (app: App) => unknown> = {
  'the dish that it needed': (app) => setQuantity(app, lineNamed(app, 'Lasagne'), 5),
  'what another device did, as the basket is read': (app) => {
    takeOffElsewhere(app);
    app.store.dispatch(viewBasketAction());
  },
  'what another device did, as the order is told': (app) => {
    takeOffElsewhere(app);
    app.store.dispatch(updateBasketAction('view'));
  },
  'the order type': (app) => app.store.dispatch(updateChangeOrdertypeAction('collection')),
  'the order type on the basket, whose switch empties the row': (app) => {
    // The row is emptied here by the app's own actions, before the service has answered. The
    // banner must still name BIGORDER afterwards.
    app.store.dispatch(updateChangeOrdertypeAction('collection'));
    app.store.dispatch(removeCoupon());
    app.store.dispatch(updateBasketAction('coupon', null, ''));
  },
};

// Runs the whole block once for each habit, as a missing coupon may come as an empty text or not
// come at all.
describe.each(['writes nothing as an empty text', 'leaves out what is nothing'])(
  'where the service %s',
  (habit) => {
    it.each(Object.entries(WAYS_TO_LOSE_A_COUPON))(
      'a coupon leaves its row with %s, and that is said',
      async (_, lose) => {
        const app = await launch();
        // Set before the first add, so that the cart is answered in this habit from its beginning.
        speak(app, [habit]);
        add(app, 'Lasagne', 6);
        await app.pass(5000);
        app.store.dispatch(lookupCouponAction('BIGORDER', V3_STORE_ID));
        await app.pass(3000);
        // Makes sure that the coupon is on and nothing has been said yet, so the banner at the end
        // must come from the loss.
        expect([basket(app).couponApplied, app.banners]).toEqual(['BIGORDER', []]);
        lose(app);
        await app.pass(4000);
        const { couponApplied, viewBasketResponse } = basket(app);
        // The code may be empty or absent according to the habit, and the fallback turns both into
        // an empty text.
        expect([couponApplied, viewBasketResponse?.coupon_code || '']).toEqual([null, '']);
        expect(app.banners).toEqual(['Your coupon BIGORDER has been taken off this order']);
      },
    );

    it.each([
      ['is asked for again, and holds', 'FIVER', 'FIVER', []],
      ['is refused then', 'BIGORDER', null, ['Your coupon BIGORDER has been taken off this order']],
    ])(
      'beside a discount, a coupon that goes with a dish %s',
      async (_, code, applied, banners) => {
        const app = inTheUK(await startApp());
        speak(app, [habit]);
        await openMenu(app, V3_5_STORE_ID);
        add(app, 'Onion Rings', 15);
        await app.pass(5000);
        app.store.dispatch(lookupCouponAction(code, V3_5_STORE_ID));
        await app.pass(3000);
        expect([basket(app).couponApplied, app.banners]).toEqual([code, []]);
        // The service has lost the code before the line goes, so the coupon can hold only if it is
        // applied once more.
        takeOffElsewhere(app);
        setQuantity(app, lineNamed(app, 'Onion Rings'), 0);
        await app.pass(5000);
        // FIVER is back without a word to the user, while BIGORDER leaves the row and is named in
        // one banner.
        expect([basket(app).couponApplied, app.banners]).toEqual([applied, banners]);
      },
    );
  },
);
