import { strToU8, zlibSync } from 'fflate';
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { loginAction } from '#/AppModules/AuthModule/AuthRequestActions';
import { updatePrevStoreConfig } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { joinGroup } from '#/testing/groups';
import { follow, inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { timeOf } from '#/testing/timeOf';
import { speak } from '#/testing/walks/dialect';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../../service/data/people';
import { V3_5_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import {
  getPreorderSlotsFormAPISAction,
  updateUserSelectedPreorderSlotAction,
} from '../PreorderModule/PreorderActions';
import {
  getGroupOrderStatus,
  resetBasket,
  updateBasketAction,
  viewBasketAction,
} from './BasketActions';
import { BASKET_UPDATE_TYPE } from './BasketConstants';
import {
  cancelGroupOrderAction,
  createGroupOrder,
  setParticipantJoin,
  updateGroupOrderStatus,
} from './BasketGroupActions';
import { addOnItemButtonTappedAction } from './BasketLineActions';

const GROUP = 'cart/group';
const LINK = 'https://yumvia.test/york/ouse-bridge/ordernow';
const basket = (app: App) => app.store.getState().basketState;
const cartOf = (app: App) => basket(app).createBasketResponse?.resource_id;
const fail = (app: App) => app.service.local.setFault({ path: GROUP, mode: 'error', status: 500 });

async function act(app: App, ...actions: Parameters<App['store']['dispatch']>[0][]) {
  for (const action of actions) app.store.dispatch(action);
  await app.pass(3000);
}

async function withBasket() {
  const app = inTheUK(await startApp());
  await app.signIn();
  await openMenu(app, V3_STORE_ID);
  const dish = dishNamed(app, 'Fries');
  await act(app, addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []));
  return app;
}

function linkTo(invitation: Readonly<Record<string, unknown>>) {
  const packed = Buffer.from(zlibSync(strToU8(JSON.stringify(invitation))));
  return `${LINK}?group_order=${encodeURIComponent(packed.toString('base64'))}`;
}

/** A group that was opened at the back end alone, by whoever is signed in. */
async function groupOpenedElsewhere(app: App) {
  const answer = await app.send<{ resourceId: string }>({
    method: 'POST',
    url: `/cart/group?storeId=${V3_STORE_ID}`,
    data: { name: 'Lunch', longUrl: LINK, service_type: 'delivery', platform: 'ANDROID' },
  });
  return String(answer?.resourceId);
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('opens a group with an empty basket, locks and cancels it', async () => {
  const app = await withBasket();
  const own = cartOf(app);
  await act(app, createGroupOrder(LINK, 'Lunch'));
  const groupId = cartOf(app);
  expect(groupId).not.toBe(own);
  expect(app.banners.splice(0)).toEqual([expect.stringContaining('was replaced')]);
  expect(basket(app)).toMatchObject({
    groupOrdering: true,
    groupName: 'Lunch',
    groupOrderData: { groupId, status: 'ACTIVE' },
    cartItems: [],
    storeID: V3_STORE_ID,
    showGroupOrderLoader: false,
  });

  await act(app, updateGroupOrderStatus('LOCKED'));
  expect(basket(app).groupOrderData?.status).toBe('LOCKED');

  app.banners.length = 0;
  fail(app);
  await act(app, cancelGroupOrderAction());
  expect([cartOf(app), app.banners.length]).toEqual([groupId, 1]);

  app.service.local.setFault({});
  await act(app, cancelGroupOrderAction());
  expect(basket(app)).toMatchObject({ createBasketResponse: null, groupOrdering: false });
});

it.each(['opened', 'joined'])(
  'a group that is %s takes the place of dishes that still wait for their cart, and that is said',
  async (way) => {
    const app = inTheUK(await startApp());
    await app.signIn();
    const elsewhere = await groupOpenedElsewhere(app);
    await openMenu(app, V3_STORE_ID);
    await app.load((await import('./BasketSaga')).basketWorkers);
    app.service.local.setFault({ path: 'consumer/cart', delayMs: 5000, times: 1 });
    const store = app.store.getState().appState.storeConfigResponse;
    for (const name of ['Fries', 'Cola']) {
      const dish = dishNamed(app, name);
      const add = addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []);
      app.store.dispatch({ ...add, store });
    }
    const join = setParticipantJoin({ groupId: elsewhere });
    await act(app, way === 'joined' ? join : createGroupOrder(LINK, 'Lunch'));
    await app.pass(8000);
    const ends = { groupOrdering: true, cartItems: [], isBasketLoading: false };
    expect(basket(app)).toMatchObject(ends);
    expect(app.service.backEnd.carts.get(String(cartOf(app))).lines).toEqual([]);
    expect(app.banners).toEqual([expect.stringContaining('was replaced')]);
  },
);

it('drops the basket of a group that its creator has cancelled on another device', async () => {
  const app = await withBasket();
  await act(app, createGroupOrder(LINK, 'Lunch'));
  await fillBasket(app, ['Fries']);
  const url = `/cart/group/${cartOf(app)}`;
  await app.send({ method: 'PUT', url, data: { status: 'CANCELLED' } });
  await act(app, getGroupOrderStatus());
  expect(basket(app)).toMatchObject({ createBasketResponse: null, groupOrdering: false });
});

it('keeps the basket when a group can’t be opened or joined, and says so', async () => {
  const app = await withBasket();
  const { createBasketResponse, cartItems } = basket(app);
  const held = { createBasketResponse, cartItems, groupOrdering: false };
  fail(app);
  await act(app, createGroupOrder(LINK, 'Lunch'));
  expect(basket(app)).toMatchObject({ ...held, showGroupOrderLoader: false });
  await act(app, setParticipantJoin({ groupId: '12345' }));
  expect(basket(app)).toMatchObject(held);
  expect([app.banners.length, app.opened()]).toEqual([2, 'group_ordering_modal']);
});

it.each(['closed', 'paid'])(
  'keeps the basket of who comes to a group that has been %s',
  async (end) => {
    const app = await withBasket();
    const own = cartOf(app);
    const groupId = await groupOpenedElsewhere(app);
    const { carts } = app.service.backEnd;
    if (end === 'paid') carts.close(carts.get(groupId));
    else await app.send({ method: 'PUT', url: `/${GROUP}/${groupId}`, data: { status: 'LOCKED' } });
    await act(app, setParticipantJoin({ groupId }));
    expect([cartOf(app), app.opened()]).toEqual([own, '']);
    expect(app.banners).toEqual([expect.stringContaining('closed this group order')]);
  },
);

it('opens no group for who is there after its creator has signed out', async () => {
  const app = await withBasket();
  app.service.local.setFault({ path: GROUP, delayMs: 5000, times: 1 });
  await act(app, createGroupOrder(LINK, 'Lunch'), onLogoutAction());
  await act(app);
  const { groupOrdering, groupOrderData, showGroupOrderLoader } = basket(app);
  expect([cartOf(app), groupOrdering, groupOrderData?.groupId]).toEqual([
    undefined,
    false,
    undefined,
  ]);
  expect([showGroupOrderLoader, app.banners]).toEqual([false, []]);
});

it('joins a group without telling it of the participant’s own order', async () => {
  const app = await withBasket();
  const groupId = await groupOpenedElsewhere(app);
  await act(
    app,
    setParticipantJoin({ groupId, participantName: 'Sam', participantID: '123456789' }),
  );
  expect(basket(app)).toMatchObject({
    groupParticipant: true,
    groupParticipantID: '123456789',
    createBasketResponse: { resource_id: groupId },
    cartItems: [],
  });
  const [update] = app.service.local
    .requests(`consumer/cart/${groupId}`)
    .filter(({ method }) => method === 'PUT');
  expect(update?.body).toEqual({
    basket: true,
    payment_mode: 'CARD',
    customers_id: basket(app).groupOrderData?.userId,
    sessiontoken: expect.anything(),
    gift_card: {},
  });
});

it('closes the own group of who joins another one', async () => {
  const app = await withBasket();
  await act(app, createGroupOrder(LINK, 'Lunch'));
  const own = String(cartOf(app));
  const groupId = await groupOpenedElsewhere(app);
  const { carts, people } = app.service.backEnd;
  const friend = people.byEmail('newcomer@yumvia.test')?.id ?? null;
  carts.keep({ ...carts.get(groupId), customerId: friend });
  await act(app, setParticipantJoin({ groupId }));
  expect(basket(app)).toMatchObject({
    groupParticipant: true,
    groupOrderData: { groupId: +groupId },
  });
  expect([own, groupId].map((id) => carts.get(id).group?.status)).toEqual(['LOCKED', 'ACTIVE']);
});

it.each([
  ['his own', DEMO_EMAIL, { groupParticipant: false, groupName: 'Lunch' }],
  ['somebody else’s', 'newcomer@yumvia.test', { groupParticipant: true }],
])(
  'leads who signs in to join into %s group, without the dishes he had',
  async (_, owner, role) => {
    const app = inTheUK(await startApp());
    await app.signIn(owner);
    const groupId = await groupOpenedElsewhere(app);
    await act(app, onLogoutAction());
    await openMenu(app, V3_STORE_ID);
    await fillBasket(app, ['Fries']);

    const invitation = { groupId, isFromGroupOrderRedirect: true };
    await act(app, redirectRouteAction('menu_screen', invitation));
    await act(app, loginAction(DEMO_EMAIL, DEMO_PASSWORD));
    expect(String(cartOf(app))).toBe(groupId);
    expect(basket(app)).toMatchObject({ ...role, groupOrdering: true, cartItems: [] });
  },
);

it.each([
  ['signs in', 'filled', 1],
  ['opens the link', 'opened', 0],
])('whoever %s goes on with his own group as it was %s elsewhere', async (way, _, dishes) => {
  const app = inTheUK(await startApp());
  await app.signIn();
  const groupId = await groupOpenedElsewhere(app);
  await openMenu(app, V3_STORE_ID);
  const url = `/consumer/cart/${groupId}/item/${dishNamed(app, 'Cola').id}`;
  if (dishes) await app.send({ method: 'POST', url, data: { quantity: dishes } });
  const { carts, people } = app.service.backEnd;
  const held = { service: 'collection', slot: '2026-06-06 13:30:00' } as const;
  carts.keep({ ...carts.get(groupId), ...held });

  // Another takeaway was looked at last.
  await openMenu(app, V3_5_STORE_ID);
  if (way === 'signs in') {
    await act(app, onLogoutAction());
    const invitation = { groupId, isFromGroupOrderRedirect: true };
    await act(app, redirectRouteAction('menu_screen', invitation));
    await act(app, loginAction(DEMO_EMAIL, DEMO_PASSWORD));
  } else {
    await follow(app, linkTo({ group_id: groupId, creator_id: people.byEmail(DEMO_EMAIL)?.id }));
  }
  expect(basket(app)).toMatchObject({ storeID: V3_STORE_ID, groupOrdering: true });

  await openMenu(app, V3_STORE_ID);
  await fillBasket(app, ['Fries']);
  await act(app, updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  const { service, slot, lines } = carts.get(groupId);
  expect({ service, slot, dishes: lines.length }).toEqual({ ...held, dishes: dishes + 1 });
});

it.each([
  ['tomorrow', '2026-06-06 13:30', null, 'saturday'],
  ['now', null, '2026-06-06 13:30', 'friday'],
  ['delivery', null, null, 'friday'],
])(
  'whoever goes on with his group for %s sees its menu, whatever he had chosen before',
  async (_, time, before, day) => {
    const app = inTheUK(await startApp());
    await app.signIn();
    const groupId = await groupOpenedElsewhere(app);
    const { carts, people } = app.service.backEnd;
    carts.keep({ ...carts.get(groupId), slot: time && `${time}:00` });
    await openMenu(app, V3_STORE_ID);
    await act(app, getPreorderSlotsFormAPISAction({ storeId: V3_STORE_ID }));
    await act(app, updateUserSelectedPreorderSlotAction({ value: before }, null, V3_STORE_ID));
    await act(app, updateChangeOrdertypeAction('collection'));
    await follow(app, linkTo({ group_id: groupId, creator_id: people.byEmail(DEMO_EMAIL)?.id }));
    expect(app.store.getState().menuState).toMatchObject({
      currentFilteredMenuDay: day,
      currentFilteredMenuOrderType: 'delivery',
    });
  },
);

it('whoever goes on with his group is asked about what isn’t sold any more', async () => {
  const app = inTheUK(await startApp({ time: '2026-06-05T12:00:00+01:00' }));
  await app.signIn();
  const groupId = await groupOpenedElsewhere(app);
  await openMenu(app, V3_STORE_ID);
  for (const name of ['Chicken Wrap', 'Fries']) {
    const url = `/consumer/cart/${groupId}/item/${dishNamed(app, name).id}`;
    await app.send({ method: 'POST', url, data: { quantity: 1 } });
  }
  await app.pass(7 * 3_600_000);
  await act(app, getPreorderSlotsFormAPISAction({ storeId: V3_STORE_ID }));
  await act(
    app,
    updateUserSelectedPreorderSlotAction({ value: '2026-06-06 13:30' }, null, V3_STORE_ID),
  );
  const creator = app.service.backEnd.people.byEmail(DEMO_EMAIL);
  await follow(app, linkTo({ group_id: groupId, creator_id: creator?.id }));
  expect(basket(app).basketUnAvailableItemsAndStatus?.items).toEqual(['Chicken Wrap']);
});

it('tells the service how a group orders that nobody has filled yet', async () => {
  const app = inTheUK(await startApp());
  await app.signIn();
  await openMenu(app, V3_STORE_ID);
  await act(app, createGroupOrder(LINK, 'Lunch'));
  await act(app, updateChangeOrdertypeAction('collection'));
  const cart = app.service.backEnd.carts.get(String(cartOf(app)));
  expect(cart).toMatchObject({ service: 'collection', group: { status: 'ACTIVE' } });
});

async function createHere(app: App) {
  await openMenu(app, V3_STORE_ID);
  await act(app, createGroupOrder(LINK, 'Lunch'));
}
async function joinBeforeMenu(app: App) {
  await joinGroup(app);
  await openMenu(app, V3_STORE_ID);
}

it.each([
  ['its creator', createHere],
  ['who joined before he saw the menu', joinBeforeMenu],
])(
  'a list leads %s to the group’s basket, though a friend added the first dish',
  async (_, begin) => {
    const app = inTheUK(await startApp());
    await app.signIn();
    await begin(app);
    const url = `/consumer/cart/${cartOf(app)}/item/${dishNamed(app, 'Cola').id}`;
    await app.send({ method: 'POST', url, data: { quantity: 1 } });
    await act(app, viewBasketAction());
    await openMenu(app, V3_5_STORE_ID);
    const { openBasket } = await import('./Components/ViewCart/openBasket');
    openBasket(app.store, { handleBasketNavigation: true });
    expect([app.opened(), app.banners]).toEqual(['[menu_screen basket]', []]);
    expect(app.store.getState().appState.storeConfigResponse?.id).toBe(V3_STORE_ID);
  },
);

describe('whoever has joined', () => {
  async function joined(launch?: Launch) {
    const app = inTheUK(await startApp(launch));
    await app.signIn('newcomer@yumvia.test');
    const groupId = await groupOpenedElsewhere(app);
    await act(app, onLogoutAction());
    await openMenu(app, V3_STORE_ID);
    const guest = { participantName: 'Sam', participantID: '123456789' };
    await act(app, setParticipantJoin({ groupId, ...guest }));
    await fillBasket(app, ['Fries']);
    return { app, groupId, cart: () => app.service.backEnd.carts.get(groupId) };
  }
  const onlyLine = (app: App) => {
    const [line] = basket(app).viewBasketResponse?.item ?? [];
    if (!line) throw new Error('The basket is empty');
    return line;
  };

  it.each(['takes its only dish off', 'goes on without what has sold out'])(
    'stays in the group when he %s',
    async (way) => {
      const { app, cart, groupId } = await joined();
      const line = onlyLine(app);
      const { deleteLine } = await import('./Components/Line/deleteLine');
      const { removeLinesInBulk } = await import('./Workers/removeLinesInBulk');
      if (way === 'takes its only dish off') deleteLine(app.store, line, false);
      else app.begin(removeLinesInBulk, { lines: [line], cartID: groupId });
      await app.until(() => cart().lines.length === 0);
      await app.pass(1000);
      await fillBasket(app, ['Cola']);
      expect(cart().lines).toHaveLength(1);
    },
  );

  it('leaves it to its creator to open it again, also on a phone that has been started anew', async () => {
    const { app, cart } = await joined();
    const group = { name: 'Lunch', longUrl: LINK, shortUrl: LINK, status: 'LOCKED' } as const;
    app.service.backEnd.carts.keep({ ...cart(), group });
    await act(app, getGroupOrderStatus());
    const next = await app.restart();
    const { selectIsOwnGroupLocked } = await import('./BasketGroupSelectors');
    expect(basket(next).groupOrderData?.status).toBe('LOCKED');
    expect(selectIsOwnGroupLocked(next.store.getState())).toBe(false);
  });

  it('goes by the group’s order type, and leaves it to its creator', async () => {
    const { app, groupId, cart } = await joined();
    app.service.backEnd.carts.keep({ ...cart(), service: 'collection' });
    await act(app, setParticipantJoin({ groupId, participantName: 'Sam' }));
    const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
    expect(selectOrderType(app.store.getState())).toBe('collection');
    expect(app.store.getState().menuState.currentFilteredMenuOrderType).toBe('collection');
    expect(app.service.local.requests('order/change')).toEqual([]);
  });

  it('keeps the menu of a group for delivery while only collection is open', async () => {
    const closed = 'takeaways.ouse-bridge-pizza-grill.store_status.delivery';
    const { app } = await joined({ settings: { [closed]: 'closed' } });
    await act(app, getPreorderSlotsFormAPISAction({ storeId: V3_STORE_ID }));
    expect(app.store.getState().menuState.currentFilteredMenuOrderType).toBe('delivery');
  });

  describe('and looks at another takeaway for collection', () => {
    async function lookingElsewhere() {
      const { app } = await joined();
      await openMenu(app, V3_5_STORE_ID);
      await act(app, updateChangeOrdertypeAction('collection'));
      const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
      return { app, orderType: () => selectOrderType(app.store.getState()) };
    }

    it('keeps the group’s order type', async () => {
      const { app, orderType } = await lookingElsewhere();
      const { selectTypeOfBasket } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
      expect([orderType(), selectTypeOfBasket(app.store.getState())]).toEqual([
        'collection',
        'delivery',
      ]);
      await openMenu(app, V3_STORE_ID);
      expect(orderType()).toBe('delivery');
    });

    it('collects what he then orders there', async () => {
      const { app } = await lookingElsewhere();
      const { makeRoom } = await import('../MenuModule/Screens/ItemSheet/addToBasket');
      await makeRoom(app.store);
      await fillBasket(app, ['Fries']);
      const { service, group } = app.service.backEnd.carts.get(String(cartOf(app)));
      expect([service, group]).toEqual(['collection', undefined]);
    });
  });

  it('orders from the group’s takeaway, though the one that he looked at last is closed', async () => {
    const { app } = await joined();
    await act(app, loginAction(DEMO_EMAIL, DEMO_PASSWORD));
    for (const type of ['delivery', 'collection'])
      app.service.local.setSetting(`takeaways.sunup-slice-house.store_status.${type}`, 'closed');
    await openMenu(app, V3_5_STORE_ID);
    const { openBasket } = await import('./Components/ViewCart/openBasket');
    openBasket(app.store, { handleBasketNavigation: true });
    expect([app.opened(), app.banners]).toEqual(['home [menu_screen basket]', []]);
    const [add] = app.service.local.requests('/item/');
    expect(add?.headers.store).toBe(String(V3_STORE_ID));
  });

  it('finds the group’s takeaway up to date after a reload', async () => {
    const { app } = await joined({ kind: 'site' });
    const next = await app.restart();
    await act(next, updatePrevStoreConfig());
    const asked = next.service.local.requests('consumer/store').at(-1);
    expect([asked?.headers.store, asked?.status]).toEqual([String(V3_STORE_ID), 200]);
  });

  it('is asked by the link of another group to join that one', async () => {
    const { app, groupId } = await joined();
    for (const group_id of [groupId, '500999']) {
      const isAsked = (await follow(app, linkTo({ group_id }))).includes('group_ordering_modal');
      expect(isAsked).toBe(group_id !== groupId);
    }
    fail(app);
    await act(app, setParticipantJoin({ groupId: '500999' }));
    expect(app.opened()).toContain('group_ordering_modal');
    expect(JSON.stringify(app.moves)).not.toContain('Lunch');
  });

  it('sees what is sold now, whatever time he had chosen for himself', async () => {
    const { app, groupId } = await joined();
    await act(app, onLogoutAction(), getPreorderSlotsFormAPISAction({ storeId: V3_STORE_ID }));
    await act(
      app,
      updateUserSelectedPreorderSlotAction({ value: '2026-06-07 13:30' }, null, V3_STORE_ID),
    );
    const day = () => app.store.getState().menuState.currentFilteredMenuDay;
    expect(day()).toBe('sunday');
    await act(app, setParticipantJoin({ groupId, participantName: 'Sam' }));
    expect(day()).toBe('friday');
  });

  it('sees what is sold now, though he looked at another takeaway as he joined', async () => {
    const { app, groupId } = await joined();
    await act(app, onLogoutAction(), getPreorderSlotsFormAPISAction({ storeId: V3_STORE_ID }));
    const chosen = { value: '2026-06-07 13:30' };
    await act(app, updateUserSelectedPreorderSlotAction(chosen, null, V3_STORE_ID));
    await openMenu(app, V3_5_STORE_ID);
    await act(app, setParticipantJoin({ groupId, participantName: 'Sam' }));
    await openMenu(app, V3_STORE_ID);
    expect(app.store.getState().menuState.currentFilteredMenuDay).toBe('friday');
  });

  it('sees the first time that can be had where nothing can be had now', async () => {
    const { app, groupId } = await joined();
    await act(app, onLogoutAction());
    for (const type of ['delivery', 'collection'])
      app.service.local.setSetting(
        `takeaways.ouse-bridge-pizza-grill.store_status.${type}`,
        'closed',
      );
    await openMenu(app, V3_STORE_ID);
    await act(app, getPreorderSlotsFormAPISAction({ storeId: V3_STORE_ID }));
    const chosen = { value: '2026-06-07 13:30' };
    await act(app, updateUserSelectedPreorderSlotAction(chosen, null, V3_STORE_ID));
    await act(app, setParticipantJoin({ groupId, participantName: 'Sam' }));
    expect(timeOf(app)).toMatch(/^2026-06-05/);
  });

  it('is told how long the group’s basket takes, and for when it is', async () => {
    const { app, cart } = await joined();
    const { selectWaitingTimeAt } = await import('./Utils/selectWaitingTimeAt');
    const takes = basket(app).viewBasketResponse?.order_time;
    expect(takes).toBeDefined();
    expect(selectWaitingTimeAt(app.store.getState(), V3_STORE_ID)).toEqual(takes);
    speak(app, ['writes no time as zeros']);
    await act(app, viewBasketAction());
    expect(timeOf(app)).toBeNull();
    app.service.backEnd.carts.keep({ ...cart(), slot: '2026-06-06 13:30:00' });
    await act(app, viewBasketAction());
    expect(timeOf(app)).toBe('2026-06-06 13:30');
  });

  it('sees the menu of the group’s time, until that is over', async () => {
    const { app, cart, groupId } = await joined();
    app.service.backEnd.carts.keep({ ...cart(), slot: '2026-06-06 13:30:00' });
    const day = () => app.store.getState().menuState.currentFilteredMenuDay;
    expect(day()).toBe('friday');
    await act(app, setParticipantJoin({ groupId, participantName: 'Sam' }));
    expect(day()).toBe('saturday');
    await openMenu(app, V3_5_STORE_ID);
    expect(day()).toBe('friday');
    await openMenu(app, V3_STORE_ID);
    expect(day()).toBe('saturday');
    app.service.backEnd.carts.close(cart());
    await act(app, viewBasketAction());
    expect(day()).toBe('friday');
  });

  it('closes nobody else’s group when he leaves it after a restart', async () => {
    const { app, cart } = await joined();
    const next = await app.restart();
    expect(String(cartOf(next))).toBe(String(cart().id));
    await act(next, resetBasket());
    const sent = next.service.local.requests(GROUP).filter(({ method }) => method === 'PUT');
    expect(sent).toEqual([]);
  });

  it('can still change his dishes once he has signed in', async () => {
    const { app } = await joined();
    await act(app, loginAction(DEMO_EMAIL, DEMO_PASSWORD));
    const { selectIsLineEditable } = await import('./Components/Line/lineFacts');
    const { customer_id } = onlyLine(app);
    expect(customer_id).toBe('123456789');
    expect(selectIsLineEditable(app.store.getState(), customer_id)).toBe(true);
  });

  it.each([
    ['menu', viewBasketAction()],
    ['basket', getGroupOrderStatus()],
  ])('is told on the %s that the order has been paid', async (_, poll) => {
    const { app, cart } = await joined();
    app.service.backEnd.carts.close(cart());
    await act(app, poll);
    expect(app.banners).toEqual([expect.stringContaining('closed this group order')]);
    expect(basket(app)).toMatchObject({ groupOrdering: false, createBasketResponse: null });
  });

  it('is told on the menu that the group has been cancelled', async () => {
    const { app, cart } = await joined();
    const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
    handleNavigation('menu_screen');
    const { group, ...held } = cart();
    if (!group) throw new Error('The cart is no group’s');
    app.service.backEnd.carts.keep({ ...held, group: { ...group, status: 'CANCELLED' } });
    await act(app, getGroupOrderStatus());
    expect(app.banners).toEqual([expect.stringContaining('closed this group order')]);
    expect(basket(app)).toMatchObject({ groupOrdering: false, createBasketResponse: null });
  });

  it('stays in the group when nothing is sold at the moment', async () => {
    const { app, groupId } = await joined();
    const { showEmptyMenu } = await import('../MenuModule/Workers/basketAgainstMenu');
    await app.run(showEmptyMenu, V3_5_STORE_ID);
    expect([cartOf(app), app.opened()]).toEqual([groupId, '']);
  });
});
