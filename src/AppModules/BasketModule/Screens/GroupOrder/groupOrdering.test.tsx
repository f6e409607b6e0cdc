import { delay } from 'typed-redux-saga';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { updateUserSelectedPreorderSlotAction } from '#/AppModules/PreorderModule/PreorderActions';
import { groupOrderPaymentAction } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { storeConfigResponseAction } from '#/K3VBaseModule/AppState/StartupActions';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { act, cartOf } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { fillBasket, openMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { BASKET_TYPE, getGroupOrderStatus } from '../../BasketActions';
import {
  changeGroupOrderPromptModal,
  createGroupOrder,
  setParticipantJoin,
  updateGroupOrderPrompt,
  updateGroupOrderStatus,
} from '../../BasketGroupActions';

jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));

const GROUP = 'cart/group';
const basket = ({ store }: App) => store.getState().basketState;
const groupsOf = ({ service }: App) =>
  service.local.requests(GROUP).filter(({ method }) => method === 'POST');

async function openShop(launch?: Launch) {
  const app = inTheUK(await startApp(launch));
  await openMenu(app, V3_STORE_ID);
  return app;
}

async function draw(app: App, params: ParamsOf<'group_ordering_modal'> = {}) {
  const { default: GroupOrdering } = await import('./GroupOrdering');
  const route = { key: 'group', name: 'group_ordering_modal', params } as const;
  const page = await drawInApp(app, <GroupOrdering navigation={inFront} route={route} />);
  const wait = (ms: number) => page.act(() => app.pass(ms));
  await wait(500);
  return {
    ...page,
    wait,
    says: () => textsOf(page.toJSON()),
    async press(name: RegExp, times = 1) {
      const button = page.getByRole('button', { name });
      for (let press = 0; press < times; press++) page.fireEvent.press(button);
      await wait(3000);
    },
  };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

test('a group that can’t be opened leaves the basket, and can be tried again', async () => {
  const app = await openShop();
  await app.signIn();
  await fillBasket(app, ['Fries']);
  const { createBasketResponse } = basket(app);
  const page = await draw(app);
  expect(page.says()).toContain("Robin's group order");

  app.service.local.setFault({ path: GROUP, mode: 'error', status: 500 });
  await page.press(/INVITE FRIENDS/);
  expect(app.banners).toHaveLength(1);
  expect(basket(app)).toMatchObject({ createBasketResponse, cartItems: [expect.anything()] });

  app.service.local.setFault({});
  const before = groupsOf(app).length;
  await page.press(/INVITE FRIENDS/, 2);
  expect(groupsOf(app)).toHaveLength(before + 1);
  expect(page.says()).toContain(basket(app).groupOrderData?.shortUrl);
  expect(basket(app).cartItems).toEqual([]);

  // The group belongs to one takeaway.
  const elsewhere = { ...app.store.getState().appState.storeConfigResponse, id: 7 };
  await page.act(async () => app.store.dispatch(storeConfigResponseAction(elsewhere)));
  expect(page.says()).toContain('INVITE FRIENDS');
});

test.each([
  ['opens', {}],
  ['joins', { groupParticipant: true }],
])('who %s a group is told before that he loses his dishes, if he has any', async (_, params) => {
  const app = await openShop();
  await app.signIn();
  const page = await draw(app, params);
  const loss = () => page.queryByText('The items you’ve chosen so far will be removed.');
  expect(loss()).toBeNull();
  await page.act(() => fillBasket(app, ['Fries']));
  expect(loss()).toBeTruthy();
});

test('a group takes over how and when its creator was ordering', async () => {
  const app = await openShop();
  await app.signIn();
  await fillBasket(app, ['Fries']);
  const slot = '2026-06-06 13:30';
  await act(app, updateChangeOrdertypeAction('collection'));
  await act(app, updateUserSelectedPreorderSlotAction({ value: slot }, null, V3_STORE_ID));
  await (await draw(app)).press(/INVITE FRIENDS/);
  const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
  expect(selectOrderType(app.store.getState())).toBe('collection');
  const { service, slot: time } = app.service.backEnd.carts.get(cartOf(app));
  expect([service, time]).toEqual(['collection', `${slot}:00`]);
});

test('a group that its creator left locked opens again with his basket', async () => {
  const app = await openShop();
  await app.signIn();
  const invitation = await draw(app);
  await invitation.press(/INVITE FRIENDS/);
  invitation.unmount();
  await fillBasket(app, ['Fries']);
  await act(app, groupOrderPaymentAction(true), updateGroupOrderStatus('LOCKED'));
  expect(basket(app).groupOrderData?.status).toBe('LOCKED');
  const { default: BasketScreen } = await import('../Basket/BasketScreen');
  const route = { key: 'basket', name: 'basket', params: {} } as const;
  const page = await drawInApp(app, <BasketScreen navigation={inFront} route={route} />);
  await page.act(() => app.pass(3000));
  expect(app.service.backEnd.carts.get(cartOf(app)).group?.status).toBe('ACTIVE');
});

test.each([
  ['opens again with the wide basket', 'ACTIVE'],
  ['stays locked while its payment runs beside the wide basket', 'LOCKED'],
])('a locked group %s', async (_, status) => {
  const app = await openShop({ kind: 'site' });
  await app.signIn();
  await act(app, createGroupOrder('https://yumvia.test/', 'Lunch'));
  await fillBasket(app, ['Fries']);
  await act(app, updateGroupOrderStatus('LOCKED'));
  const { payOnce } = await import('#/AppModules/QuickCheckoutModule/Workers/payOnce');
  if (status === 'LOCKED') app.begin(payOnce, () => delay(60_000));
  const { default: BasketScreen } = await import('../Basket/BasketScreen');
  const { MyResponsiveContext } = await import('#/K3VBaseModule/UI/Theme/ResponsiveContext');
  const { INITIAL_MODES } = await import('#/K3VBaseModule/Utils/ScreenModes');
  const route = { key: 'basket', name: 'basket', params: {} } as const;
  const page = await drawInApp(
    app,
    <MyResponsiveContext value={{ ...INITIAL_MODES, isLargeScreenMode: true }}>
      <BasketScreen navigation={inFront} route={route} />
    </MyResponsiveContext>,
  );
  await page.act(() => app.pass(3000));
  expect(app.service.backEnd.carts.get(cartOf(app)).group?.status).toBe(status);
});

test('an invitation that is only looked at takes no part in the own group', async () => {
  const app = await openShop();
  await app.signIn('saver@yumvia.test');
  const data = { name: 'Theirs', longUrl: 'https://yumvia.test/', service_type: 'delivery' };
  const url = `/cart/group?storeId=${V3_STORE_ID}`;
  const theirs = await app.send<{ resourceId: string }>({ method: 'POST', url, data });
  await app.signIn();
  const look = () => act(app, getGroupOrderStatus(theirs?.resourceId));

  await look();
  const page = await draw(app);
  await page.press(/INVITE FRIENDS/);
  page.unmount();
  const own = basket(app).groupOrderData;
  expect(own).toMatchObject({ groupId: basket(app).createBasketResponse?.resource_id });
  await look();
  expect(basket(app).groupOrderData).toEqual(own);
});

test('a guest joins by his name, and leaves again', async () => {
  const app = await openShop();
  const data = { name: 'Lunch', longUrl: 'https://yumvia.test/', service_type: 'delivery' };
  const url = `/cart/group?storeId=${V3_STORE_ID}`;
  const group = await app.send<{ resourceId: string }>({ method: 'POST', url, data });
  const params = { groupParticipant: true, groupData: { group_name: 'Lunch' } };

  const unknown = await draw(app, params);
  unknown.fireEvent.changeText(unknown.getByLabelText('Enter your name'), 'Sam');
  await unknown.press(/Join group order/i);
  expect(app.opened()).toBe('');

  const page = await draw(app, { ...params, groupId: group?.resourceId });
  page.fireEvent.changeText(page.getByLabelText('Enter your name'), ' 7 ');
  await page.press(/Join group order/i);
  expect(page.says()).toContain('Please enter your name');
  page.fireEvent.changeText(page.getByLabelText('Enter your name'), 'sam  o’neill 2');
  await page.press(/Join group order/i, 2);
  expect(basket(app)).toMatchObject({
    groupParticipant: true,
    groupParticipantName: 'Sam o’neill',
    groupParticipantID: expect.stringMatching(/^\d{9}$/),
    createBasketResponse: { resource_id: String(group?.resourceId) },
  });

  await fillBasket(app, ['Fries']);
  const { default: BasketScreen } = await import('../Basket/BasketScreen');
  const route = { key: 'basket', name: 'basket', params: {} } as const;
  const held = await drawInApp(app, <BasketScreen navigation={inFront} route={route} />);
  await held.act(() => app.pass(3000));
  held.fireEvent.press(held.getByRole('button', { name: 'Leave group order' }));
  await held.act(() => app.pass(500));
  held.fireEvent.press(held.getByRole('button', { name: 'Leave' }));
  await held.act(() => app.pass(500));
  expect(basket(app)).toMatchObject({ groupParticipant: false, createBasketResponse: null });
});

test('a guest who signs in later still has what he chooses from then on in his hands', async () => {
  const app = await openShop();
  const data = { name: 'Lunch', longUrl: 'https://yumvia.test/', service_type: 'delivery' };
  const url = `/cart/group?storeId=${V3_STORE_ID}`;
  const group = await app.send<{ resourceId: string }>({ method: 'POST', url, data });
  const { basketWorkers } = await import('../../BasketSaga');
  await app.load(basketWorkers);
  const guest = { participantName: 'Sam', participantID: '123456789' };
  await act(app, setParticipantJoin({ groupId: String(group?.resourceId), ...guest }));
  await app.signIn();
  await fillBasket(app, ['Fries']);
  const [line] = basket(app).viewBasketResponse?.item ?? [];
  expect(basket(app).resourceIDs).toMatchObject([{ resourceID: line?.id }]);
});

test('who signs in to join is led back to the group', async () => {
  const app = await openShop();
  const page = await draw(app, { groupParticipant: true, groupId: 'G1' });
  await page.press(/Sign in to join/i);
  expect(app.opened()).toBe('social_login_modal');
  expect(JSON.stringify(app.moves)).toContain('"hideGuest":true');
  const { selectMobileAuthRedirection } = await import('#/K3VBaseModule/Selectors/UserSelectors');
  expect(selectMobileAuthRedirection(app.store.getState())).toEqual({
    redirectScreen: 'menu_screen',
    redirectParams: {
      groupId: 'G1',
      isFromGroupOrderRedirect: true,
      town: 'York',
      slug_name: 'ouse-bridge-pizza-grill',
    },
  });
});

test('the creator’s payment goes on only after the prompt', async () => {
  const app = await openShop();
  const { GroupOrderPromptModal } = await import('./GroupOrderPromptModal');
  const payment = { paymentType: 'CASH' };
  const ask = updateGroupOrderPrompt(true, true, payment);
  const answer = async (name: string) => {
    app.store.dispatch(ask);
    const page = await drawInApp(app, <GroupOrderPromptModal showGroupOrderPrompt />);
    app.actions.length = 0;
    page.fireEvent.press(page.getByRole('button', { name }));
    return app.actions;
  };
  expect(await answer('Cancel')).toEqual([updateGroupOrderPrompt(false)]);
  expect(basket(app)).toMatchObject({ showGroupOrderPrompt: false, actionParams: undefined });
  expect(await answer('Continue')).toEqual([
    changeGroupOrderPromptModal(false),
    {
      type: BASKET_TYPE.PROCEED_TO_GO_PAYMENT,
      actionParams: { ...payment, isGroupOrderCashPayment: true },
    },
  ]);
});
