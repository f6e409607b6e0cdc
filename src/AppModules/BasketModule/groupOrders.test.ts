import { inTheUK } from '#/testing/links';
import { dishNamed, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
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

/** A group that somebody else has opened at the back end. */
async function groupOfAnother(app: App) {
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
  const groupId = await groupOfAnother(app);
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
