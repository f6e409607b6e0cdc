/*
 * Runs two tabs of the site side by side and checks that they act on one basket: dishes, time,
 * order type, open questions and group orders that one tab changes must reach the other, or give
 * way to it with a banner. The second app is opened from the first one and has its own store, so
 * it knows nothing of a change until it does something itself. Most tests therefore follow one
 * pattern: open both tabs, change the basket in the first, act in the second, then compare stores,
 * banners and the back end's carts.
 */
import type { AppAction } from '#/App/allActions';
import { act, addElsewhere, cartOf, orderMeal, payPress } from '#/testing/checkout';
import { drawInApp } from '#/testing/drawInApp';
import { basketOf, openDish } from '#/testing/itemSheet';
import { inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu, showTakeaway } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V2_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { knownStore } from '../../../service/requestedStore';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import {
  setUserSelelctedPreorderSlot,
  updateUserSelectedPreorderSlotAction,
} from '../PreorderModule/PreorderActions';
import { deleteCartAction, viewBasketAction } from './BasketActions';
import { answerItemQuestionAction } from './BasketChangeActions';
import { createGroupOrder, setParticipantJoin } from './BasketGroupActions';
import { addOnItemButtonTappedAction } from './BasketLineActions';

const names = (app: App) => basketOf(app)?.item?.map(({ name }) => name);

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Two tabs, open before the first dish. */
async function openTabs(inSecond = V3_STORE_ID, time?: string) {
  const first = inTheUK(await startApp({ kind: 'site', time }));
  const files = [
    (await import('./BasketSaga')).basketWorkers,
    (await import('../MenuModule/MenuSaga')).menuWorkers,
  ];
  await first.load(...files);
  await openMenu(first, V3_STORE_ID);
  // Looked up while the set-up runs, so addInFirst can be called at any later point without
  // opening a menu or a sheet.
  const dish = dishNamed(first, 'Fries');
  const second = inTheUK(await first.openTab());
  await openMenu(second, inSecond);
  return {
    first,
    second,
    async addInFirst() {
      const store = first.store.getState().appState.storeConfigResponse;
      // The add is dispatched directly instead of being pressed on a sheet, so the takeaway it
      // belongs to is put on the action by hand, as it is at this moment.
      const add = addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []);
      first.store.dispatch({ ...add, store });
      await first.pass(5000);
      // Stops a test at its set-up if the first dish didn't arrive. It also means that addInFirst
      // fits an empty basket only: a dish already there would fail this line.
      expect(names(first)).toEqual(['Fries']);
    },
  };
}

it('a dish joins the basket that another tab has begun', async () => {
  const { second, addInFirst } = await openTabs();
  await addInFirst();
  // The second tab opened before there was a basket, so its store holds none yet. Cola must land
  // behind Fries and not begin a cart of its own.
  await (await openDish(second, 'Cola')).press();
  expect([names(second), second.banners]).toEqual([['Fries', 'Cola'], []]);
  // After a restart both dishes must still be there, so the joined basket can't live in this tab's
  // memory alone.
  expect(names(await second.restart())).toEqual(['Fries', 'Cola']);
});

describe('a time', () => {
  const slot = '2026-06-05 20:15';
  const timeOf = ({ store }: App) => store.getState().basketState.basketPreorderSlot;

  async function choose(app: App, storeId: number, time = slot) {
    const { getPreorderSlotFromAPI } = await import(
      '../PreorderModule/Workers/getPreorderSlotFromAPI'
    );
    // The slots of the takeaway are fetched before one is picked, so the choice is made with them
    // in the store.
    await app.run(getPreorderSlotFromAPI, { storeConfigId: { storeId } });
    app.store.dispatch(setUserSelelctedPreorderSlot(time, storeId));
  }

  it('that was chosen here for another takeaway holds for the new basket', async () => {
    const { second, addInFirst } = await openTabs(V2_STORE_ID);
    await choose(second, V2_STORE_ID);
    await addInFirst();
    await (await openDish(second, 'Coleslaw')).press();
    // The first tab's basket is from another takeaway and gets replaced, so nothing in it competes
    // with the time chosen here.
    expect([names(second), timeOf(second)]).toEqual([['Coleslaw'], slot]);
  });

  it('that doesn’t go with the other tab’s basket makes room for its own, and that is said', async () => {
    const { second, addInFirst } = await openTabs();
    await choose(second, V3_STORE_ID);
    await addInFirst();
    await (await openDish(second, 'Cola')).press();
    // The first tab began its basket without a time. Joining it means taking over null, though
    // 20:15 was picked here, and the banner tells the user so.
    expect([names(second), timeOf(second)]).toEqual([['Fries', 'Cola'], null]);
    expect(second.banners).toEqual(['Your basket is now set for: As soon as possible.']);
  });

  it('that was chosen in the other tab brings its menu', async () => {
    const { first, second, addInFirst } = await openTabs();
    // The slot is on the day after the one the app runs on, a Saturday, so taking over the time
    // must also switch the menu's day in the second tab.
    await choose(first, V3_STORE_ID, '2026-06-06 13:30');
    await addInFirst();
    await (await openDish(second, 'Cola')).press();
    await second.pass(3000);
    expect(second.banners).toEqual(['Your basket is now set for: Tomorrow, 1:30 PM.']);
    expect(second.store.getState().menuState.currentFilteredMenuDay).toBe('saturday');
  });
});

it.each([
  ['', V3_STORE_ID],
  [
    ', and is ordered where it was pressed, though another takeaway is opened meanwhile',
    V2_STORE_ID,
  ],
])('a dish doesn’t wait for a storage that hangs%s', async (_, openedMeanwhile) => {
  const { second } = await openTabs();
  const { storage } = await import('#/platform/storage/records');
  // A promise that never settles stands for the hanging storage: code that awaits a read without a
  // limit would never add the dish. It is put in place after openTabs, as the set-up may need real
  // reads.
  jest.spyOn(storage, 'read').mockReturnValue(new Promise(() => {}));
  const sheet = await openDish(second, 'Cola');
  sheet.fireEvent.press(sheet.getByTestId(/add_to_basket_button/));
  // The takeaway changes right after the press and before any waiting, so the dish has to carry
  // its own takeaway along.
  await sheet.act(() => showTakeaway(second, openedMeanwhile));
  await sheet.wait(3000);
  const { appState, basketState } = second.store.getState();
  expect(appState.storeConfigResponse?.id).toBe(openedMeanwhile);
  // In the second row the app shows V2_STORE_ID while the basket belongs to V3_STORE_ID: the two
  // are meant to differ.
  expect([names(second), basketState.storeID]).toEqual([['Cola'], V3_STORE_ID]);
  // What goes with it is on the menu that is left.
  const suggestions = second.service.local.requests('dynamic/upselling');
  expect(suggestions).toHaveLength(openedMeanwhile === V3_STORE_ID ? 1 : 0);
});

it('a dish of another takeaway replaces it, and says so', async () => {
  const { second, addInFirst } = await openTabs(V2_STORE_ID);
  await addInFirst();
  await (await openDish(second, 'Coleslaw')).press();
  expect([names(second), second.banners]).toEqual([
    ['Coleslaw'],
    [`Your basket from ${knownStore(V3_STORE_ID).name} was replaced`],
  ]);
});

it('an order type that was chosen in one tab holds in the other', async () => {
  const { first, second, addInFirst } = await openTabs();
  await addInFirst();
  await (await openDish(second, 'Cola')).press();
  // Cola has already joined the shared cart, so the change made here is news to the second tab,
  // which hears of it with its next dish.
  first.store.dispatch(updateChangeOrdertypeAction('collection'));
  await first.pass(5000);
  await (await openDish(second, 'Fries')).press();
  const { basketState } = second.store.getState();
  expect(second.banners).toEqual(['As in your other tab, your order is for collection']);
  // Nothing is dropped by the change of order type, and the second Fries stays a line of its own
  // at the end.
  expect([names(second), basketState.orderType]).toEqual([
    ['Fries', 'Cola', 'Fries'],
    'collection',
  ]);
});

it('a payment that is under way in one tab doesn’t lock the other', async () => {
  const first = inTheUK(await startApp({ kind: 'site' }));
  await first.signIn();
  const { checkoutWorkers } = await import('../QuickCheckoutModule/QuickCheckoutSaga');
  await first.load((await import('./BasketSaga')).basketWorkers, checkoutWorkers);
  // Opened before the meal is ordered, so the second tab meets the payment only when it adds its
  // dish.
  const second = inTheUK(await first.openTab());
  await openMenu(second, V3_STORE_ID);
  await orderMeal(first);
  // Confirming takes 20 seconds, which keeps the first tab in the middle of its payment while Cola
  // is added in the second.
  first.service.local.setFault({ path: '/confirm', delayMs: 20_000 });
  await act(first, payPress());
  const isPaying = ({ store }: App) => store.getState().basketState.showOrderProcessingLoader;
  await (await openDish(second, 'Cola')).press();
  // Both tabs hold the same cart, yet the loader is on in the first only: being in a payment is a
  // state of the tab and must not travel with the basket.
  expect([cartOf(second), isPaying(first), isPaying(second)]).toEqual([cartOf(first), true, false]);
});

describe('a question that one tab asks', () => {
  // The clock starts at noon so that 18:30 is still ahead on the same day, and the banner can say
  // Today.
  const NOON = '2026-06-05T12:00:00+01:00';
  const EVENING = '2026-06-05 18:30';
  const collect = updateChangeOrdertypeAction('collection');
  const eatLater = updateUserSelectedPreorderSlotAction({ value: EVENING }, null, V3_STORE_ID);

  /** Whether its checkout button does something, and what it would order. */
  async function orderIn({ store }: App) {
    const { selectMissingItemStatus } = await import('./BasketSelectors');
    const { createBasketResponse, viewBasketResponse } = store.getState().basketState;
    return {
      isAsked: Boolean(selectMissingItemStatus(store.getState())),
      cart: createBasketResponse?.resource_id,
      dishes: viewBasketResponse?.item?.map(({ name }) => name),
      type: store.getState().addressState.selectedOrderType,
      time: store.getState().basketState.basketPreorderSlot,
    };
  }

  /** The other one joins with a dish, and draws the question. */
  async function askIn(choice: AppAction, dish: string) {
    const { first, second, addInFirst } = await openTabs(V3_STORE_ID, NOON);
    await addInFirst();
    // This dish is what the choice rules out: Coleslaw can't be collected, and Chicken Wrap isn't
    // there at 18:30. The choice in the next step raises the question because of it.
    await fillBasket(first, [dish]);
    await act(first, choice);
    // Adding a dish makes the second tab look at the shared basket, and the question arrives with
    // it. The modal is drawn after that, so it has something to show.
    await (await openDish(second, 'Cola')).press();
    const { ItemNotAvailableModal } = await import(
      './Components/MissingItems/ItemNotAvailableModal'
    );
    const page = await drawInApp(second, <ItemNotAvailableModal />);
    return {
      first,
      second,
      // The last two texts are cut off, and the rest is joined into one line. With no question
      // drawn the result is an empty string, which the tests take as answered.
      says: () => textsOf(page.toJSON()).slice(0, -2).join(' '),
      async press(name: string) {
        page.fireEvent.press(page.getByRole('button', { name }));
        await page.act(() => second.pass(5000));
      },
    };
  }

  // A row gives the cause, the button pressed in the second tab, the opposite answer that comes
  // late from the first, the choice, the dish in doubt, the expected order type and time, and the
  // first tab's last banner. YES lets the choice stand and drops the dish, NO keeps the dish and
  // takes the choice back.
  it.each([
    ['orderType', 'YES', 'no', collect, 'Coleslaw', 'collection', null, /order is for collection$/],
    ['orderType', 'NO', 'yes', collect, 'Coleslaw', 'delivery', null, /order is for delivery$/],
    [
      'time',
      'YES',
      'no',
      eatLater,
      'Chicken Wrap',
      'delivery',
      EVENING,
      /^[^\n]* Today, 6:30 PM.$/,
    ],
    [
      'time',
      'NO',
      'yes',
      eatLater,
      'Chicken Wrap',
      'delivery',
      null,
      /^[^\n]* As soon as possible.$/,
    ],
  ] as const)(
    'about the %s waits in the other one too, where %s counts before a later %s',
    async (cause, answer, late, choice, dish, type, time, told) => {
      const { first, second, says, press } = await askIn(choice, dish);
      expect(says()).toMatch(/^Some of the items in your basket aren’t available/);
      await press(answer);
      const order = await orderIn(second);
      // With Coleslaw, YES leaves Fries and Cola, while NO leaves Fries, Coleslaw and Cola. The
      // dish sits in the middle because it was added before the second tab joined.
      const dishes = ['Fries', ...(answer === 'NO' ? [dish] : []), 'Cola'];
      expect([says(), order]).toEqual(['', expect.objectContaining({ type, time, dishes })]);

      // The first tab still has the question open and now answers the other way round. It must end
      // with the very same order, cart id included, so the earlier answer counts.
      await act(first, answerItemQuestionAction(cause, late));
      expect(await orderIn(first)).toEqual(order);
      expect(first.banners.at(-1)).toMatch(told);
    },
  );

  it.each(['yes', 'no'] as const)('has one answer when both give one at once: %s', async (own) => {
    const { first, addInFirst } = await openTabs();
    await addInFirst();
    await fillBasket(first, ['Coleslaw']);
    await act(first, collect);
    // Here the second tab opens after the question was asked, so it finds the question on loading
    // the basket and needn't add a dish.
    const second = inTheUK(await first.openTab());
    await openMenu(second, V3_STORE_ID);
    second.store.dispatch(answerItemQuestionAction('orderType', own));
    // Just 300 ms pass between the two answers, so the first tab gives its opposite one while the
    // other may still be on its way.
    await second.pass(300);
    await act(first, answerItemQuestionAction('orderType', own === 'yes' ? 'no' : 'yes'));
    const order = await orderIn(second);
    // The second tab's answer wins in both rows: yes gives collection, no gives delivery, and both
    // tabs must report the same order.
    expect([order.type, await orderIn(first)]).toEqual([
      own === 'yes' ? 'collection' : 'delivery',
      order,
    ]);
  });

  it('leaves no dish behind in the one that was asked first, though the answer is still being carried out', async () => {
    const { first, second } = await askIn(collect, 'Coleslaw');
    // Cart requests take 3000 ms from here on and the second tab gets 1000, so its answer isn't
    // carried out yet when the first tab gives the same one. Coleslaw must be gone from the first
    // tab all the same.
    first.service.local.setFault({ path: 'consumer/cart', delayMs: 3000 });
    second.store.dispatch(answerItemQuestionAction('orderType', 'yes'));
    await second.pass(1000);
    await act(first, answerItemQuestionAction('orderType', 'yes'));
    expect((await orderIn(first)).dishes).toEqual(['Fries']);
  });

  it('is neither lost nor asked again when a tab that hasn’t heard of it looks at the basket', async () => {
    const { first, second, addInFirst } = await openTabs(V3_STORE_ID, NOON);
    await addInFirst();
    await fillBasket(first, ['Chicken Wrap']);
    // Cola joins before the time is changed, so at that moment there is no question for the second
    // tab to pick up.
    await (await openDish(second, 'Cola')).press();
    await act(first, eatLater);
    await addElsewhere(second);
    // The second tab views the basket without having heard of the question. Doing so must not wipe
    // it, or the answer below would find nothing to settle and the time would be lost.
    await act(second, viewBasketAction());
    await act(first, answerItemQuestionAction('time', 'yes'));
    expect(await orderIn(first)).toMatchObject({ isAsked: false, time: EVENING });
  });

  it('stays answered when the tab that still asks it looks at the basket', async () => {
    const { first, press } = await askIn(eatLater, 'Chicken Wrap');
    await press('YES');
    // The first tab still asks what the second has answered. Viewing the basket must not put the
    // question back, and the late no below must not undo the 18:30 that was agreed.
    await act(first, viewBasketAction());
    await act(first, answerItemQuestionAction('time', 'no'));
    expect(await orderIn(first)).toMatchObject({ isAsked: false, time: EVENING });
  });

  it.each(['yes', 'no'] as const)(
    'brings nothing back that the other one has ended since: %s',
    async (late) => {
      const { first, second, press } = await askIn(collect, 'Coleslaw');
      await press('YES');
      // The basket is ended after the question was answered. A late yes or no from the first tab
      // then has no basket to act on and may not create one, so the cart stays null and the list
      // of dishes empty.
      await act(second, deleteCartAction());
      await act(first, answerItemQuestionAction('orderType', late));
      const { createBasketResponse, cartItems } = first.store.getState().basketState;
      expect([createBasketResponse, cartItems]).toEqual([null, []]);
      expect(first.banners.at(-1)).toBe('Your basket is empty');
    },
  );
});

describe('a group that one tab has opened', () => {
  const LINK = 'https://yumvia.test/york/ouse-bridge/ordernow';

  /** The second tab shows that takeaway when the first one opens its group. */
  async function openGroup(inSecond: number) {
    const first = inTheUK(await startApp({ kind: 'site' }));
    await first.signIn();
    await openMenu(first, V3_STORE_ID);
    const second = inTheUK(await first.openTab());
    // The second tab is opened and given its menu before the group exists, so it learns of the
    // group only through its own next action.
    await openMenu(second, inSecond);
    await act(first, createGroupOrder(LINK, 'Lunch'));
    await fillBasket(first, ['Fries']);
    await first.pass(2000);
    const { carts } = first.service.backEnd;
    // The id is fixed here, so statusOf keeps reporting on the first tab's group even when the
    // second tab has moved on to another cart. It asks the back end afresh on each call.
    const groupId = cartOf(first);
    return { second, carts, groupId, statusOf: () => carts.get(groupId).group?.status };
  }
  const closed = () => [`Your group order from ${knownStore(V3_STORE_ID).name} is closed now`];
  const nameIn = ({ store }: App) => store.getState().basketState.groupOrderData?.name;

  it('is the other one’s, too', async () => {
    const { second, groupId, statusOf } = await openGroup(V3_STORE_ID);
    await act(second, createGroupOrder(LINK, 'Dinner'));
    // Asking for a group named Dinner yields the one that is open already: same cart, still called
    // Lunch, still ACTIVE.
    expect([cartOf(second), nameIn(second), statusOf()]).toEqual([groupId, 'Lunch', 'ACTIVE']);
    // No new group was made, yet the loader that goes with making one has to end as well.
    expect(second.store.getState().basketState.showGroupOrderLoader).toBe(false);
    expect(second.banners).toEqual([]);
  });

  it('closes when the other one opens its own at another takeaway', async () => {
    const { second, statusOf } = await openGroup(V2_STORE_ID);
    await act(second, createGroupOrder(LINK, 'Dinner'));
    // At another takeaway the new group does come about. The old one is left LOCKED rather than
    // active without its owner, and a single banner says so.
    expect([nameIn(second), statusOf(), second.banners]).toEqual(['Dinner', 'LOCKED', closed()]);
  });

  it('closes when the other one joins somebody else’s', async () => {
    const { second, carts, groupId, statusOf } = await openGroup(V3_STORE_ID);
    const { group } = carts.get(groupId);
    if (!group) throw new Error('There is no group');
    // The friend's group is a copy of the first one with its id cleared, another customer as owner
    // and no dishes, so joining it means going to a different cart at the same takeaway.
    const friends = carts.open({
      ...carts.get(groupId),
      id: undefined,
      customerId: 99,
      group: { ...group, name: 'Party' },
      lines: [],
    });
    const join = { groupId: String(friends.id), participantName: 'Sam', participantID: '1234' };
    await act(second, setParticipantJoin(join));
    expect([nameIn(second), statusOf(), second.banners]).toEqual(['Party', 'LOCKED', closed()]);
  });
});
