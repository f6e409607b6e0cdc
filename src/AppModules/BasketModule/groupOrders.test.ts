import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { loginAction } from '#/AppModules/AuthModule/AuthRequestActions';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../../service/data/people';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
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

  fail(app);
  await act(app, cancelGroupOrderAction());
  expect([cartOf(app), app.banners.length]).toEqual([groupId, 1]);

  app.service.local.setFault({});
  await act(app, cancelGroupOrderAction());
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
