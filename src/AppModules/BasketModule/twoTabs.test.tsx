import { act, cartOf } from '#/testing/checkout';
import { basketOf, openDish } from '#/testing/itemSheet';
import { inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu, showTakeaway } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { V2_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { knownStore } from '../../../service/requestedStore';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import { setUserSelelctedPreorderSlot } from '../PreorderModule/PreorderActions';
import { createGroupOrder, setParticipantJoin } from './BasketGroupActions';
import { addOnItemButtonTappedAction } from './BasketLineActions';

const names = (app: App) => basketOf(app)?.item?.map(({ name }) => name);

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Both are open before the first dish. */
async function openTabs(inSecond = V3_STORE_ID) {
  const first = inTheUK(await startApp({ kind: 'site' }));
  const files = [
    (await import('./BasketSaga')).basketWorkers,
    (await import('../MenuModule/MenuSaga')).menuWorkers,
  ];
  await first.load(...files);
  await openMenu(first, V3_STORE_ID);
  const dish = dishNamed(first, 'Fries');
  const second = inTheUK(await first.openTab());
  await openMenu(second, inSecond);
  return {
    first,
    second,
    async addInFirst() {
      const store = first.store.getState().appState.storeConfigResponse;
      const add = addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []);
      first.store.dispatch({ ...add, store });
      await first.pass(5000);
      expect(names(first)).toEqual(['Fries']);
    },
  };
}

it('a dish joins the basket that another tab has begun', async () => {
  const { second, addInFirst } = await openTabs();
  await addInFirst();
  await (await openDish(second, 'Cola')).press();
  expect([names(second), second.banners]).toEqual([['Fries', 'Cola'], []]);
  expect(names(await second.restart())).toEqual(['Fries', 'Cola']);
});

describe('a time', () => {
  const slot = '2026-06-05 20:15';
  const timeOf = ({ store }: App) => store.getState().basketState.basketPreorderSlot;

  async function choose(app: App, storeId: number, time = slot) {
    const { getPreorderSlotFromAPI } = await import(
      '../PreorderModule/Workers/getPreorderSlotFromAPI'
    );
    await app.run(getPreorderSlotFromAPI, { storeConfigId: { storeId } });
    app.store.dispatch(setUserSelelctedPreorderSlot(time, storeId));
  }

  it('that was chosen here for another takeaway holds for the new basket', async () => {
    const { second, addInFirst } = await openTabs(V2_STORE_ID);
    await choose(second, V2_STORE_ID);
    await addInFirst();
    await (await openDish(second, 'Coleslaw')).press();
    expect([names(second), timeOf(second)]).toEqual([['Coleslaw'], slot]);
  });

  it('that doesn’t go with the other tab’s basket makes room for its own, and that is said', async () => {
    const { second, addInFirst } = await openTabs();
    await choose(second, V3_STORE_ID);
    await addInFirst();
    await (await openDish(second, 'Cola')).press();
    expect([names(second), timeOf(second)]).toEqual([['Fries', 'Cola'], null]);
    expect(second.banners).toEqual(['Your order is now set for As soon as possible.']);
  });

  it('that was chosen in the other tab brings its menu', async () => {
    const { first, second, addInFirst } = await openTabs();
    await choose(first, V3_STORE_ID, '2026-06-06 13:30');
    await addInFirst();
    await (await openDish(second, 'Cola')).press();
    await second.pass(3000);
    expect(second.banners).toEqual(['Your order is now set for Tomorrow, 1:30 PM.']);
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
  jest.spyOn(storage, 'read').mockReturnValue(new Promise(() => {}));
  const sheet = await openDish(second, 'Cola');
  sheet.fireEvent.press(sheet.getByTestId(/add_to_basket_button/));
  await sheet.act(() => showTakeaway(second, openedMeanwhile));
  await sheet.wait(3000);
  const { appState, basketState } = second.store.getState();
  expect(appState.storeConfigResponse?.id).toBe(openedMeanwhile);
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
  first.store.dispatch(updateChangeOrdertypeAction('collection'));
  await first.pass(5000);
  await (await openDish(second, 'Fries')).press();
  const { basketState } = second.store.getState();
  expect(second.banners).toEqual(['As in your other tab, your order is for collection']);
  expect([names(second), basketState.orderType]).toEqual([
    ['Fries', 'Cola', 'Fries'],
    'collection',
  ]);
});

describe('a group that one tab has opened', () => {
  const LINK = 'https://yumvia.test/york/ouse-bridge/ordernow';

  /** The second tab shows that takeaway when the first one opens its group. */
  async function openGroup(inSecond: number) {
    const first = inTheUK(await startApp({ kind: 'site' }));
    await first.signIn();
    await openMenu(first, V3_STORE_ID);
    const second = inTheUK(await first.openTab());
    await openMenu(second, inSecond);
    await act(first, createGroupOrder(LINK, 'Lunch'));
    await fillBasket(first, ['Fries']);
    await first.pass(2000);
    const { carts } = first.service.backEnd;
    const groupId = cartOf(first);
    return { second, carts, groupId, statusOf: () => carts.get(groupId).group?.status };
  }
  const replaced = () => [`Your basket from ${knownStore(V3_STORE_ID).name} was replaced`];
  const nameIn = ({ store }: App) => store.getState().basketState.groupOrderData?.name;

  it('is the other one’s, too', async () => {
    const { second, groupId, statusOf } = await openGroup(V3_STORE_ID);
    await act(second, createGroupOrder(LINK, 'Dinner'));
    expect([cartOf(second), nameIn(second), statusOf()]).toEqual([groupId, 'Lunch', 'ACTIVE']);
    expect(second.store.getState().basketState.showGroupOrderLoader).toBe(false);
    expect(second.banners).toEqual([]);
  });

  it('closes when the other one opens its own at another takeaway', async () => {
    const { second, statusOf } = await openGroup(V2_STORE_ID);
    await act(second, createGroupOrder(LINK, 'Dinner'));
    expect([nameIn(second), statusOf(), second.banners]).toEqual(['Dinner', 'LOCKED', replaced()]);
  });

  it('closes when the other one joins somebody else’s', async () => {
    const { second, carts, groupId, statusOf } = await openGroup(V3_STORE_ID);
    const { group } = carts.get(groupId);
    if (!group) throw new Error('There is no group');
    const friends = carts.open({
      ...carts.get(groupId),
      id: undefined,
      customerId: 99,
      group: { ...group, name: 'Party' },
      lines: [],
    });
    const join = { groupId: String(friends.id), participantName: 'Sam', participantID: '1234' };
    await act(second, setParticipantJoin(join));
    expect([nameIn(second), statusOf(), second.banners]).toEqual(['Party', 'LOCKED', replaced()]);
  });
});
