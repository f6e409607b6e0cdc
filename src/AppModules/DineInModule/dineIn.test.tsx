import { getStoreConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { act, cartOf } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { follow, inTheUK } from '#/testing/links';
import { fillBasket, loadMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { DEMO_ADDRESSES } from '../../../service/data/addresses';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import {
  getAddressAction,
  selectDeliveryAddressAction,
  updateAddressAction,
} from '../AddressModule/AddressActions';
import { onLogoutAction } from '../AuthModule/AuthActions';
import { updateBasketAction } from '../BasketModule/BasketActions';
import { createGroupOrder } from '../BasketModule/BasketGroupActions';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import { reOrderAction } from '../OrderManagementModule/ReOrderActions';
import { setUserSelelctedPreorderSlot } from '../PreorderModule/PreorderActions';
import { setDineInASOrderType } from './DineInActions';

const HOURS = 60 * 60 * 1000;
/** The demo customer's earlier delivery from here. */
const EARLIER = 880002;

async function inRestaurant() {
  const app = await startApp({ flavour: 'customer' });
  await app.signIn();
  app.store.dispatch(getStoreConfig());
  await app.until(({ appState }) => appState.storeConfigResponse);
  await loadMenu(app);
  return app;
}

async function chooseOnPage(app: App, name: string) {
  const { DineInComponent } = await import('./Components/DineInComponent');
  const page = await drawInApp(app, <DineInComponent />);
  page.fireEvent.press(page.getByText(name));
  page.unmount();
}

/** A link leads to the page, which is left without a table. */
async function lookAtTables(app: App) {
  app.store.dispatch(setDineInASOrderType('restaurant'));
  const { default: DineInScreen } = await import('./Screens/DineInScreen');
  const route = { key: 'dine-in', name: 'dine-in' } as const;
  (await drawInApp(app, <DineInScreen route={route} navigation={inFront} />)).unmount();
}

const lines = ({ store }: App) => store.getState().basketState.viewBasketResponse?.item ?? [];

const orderTypes = ({ store }: App) => {
  const { defaultOrderType, nonBasketOrderType, selectedOrderType, selectedTAOrderType } =
    store.getState().addressState;
  return [defaultOrderType, nonBasketOrderType, selectedOrderType, selectedTAOrderType];
};

/** The table of the last cart that the service was sent. */
const sentTable = ({ service }: App) =>
  service.local
    .requests('consumer/cart')
    .flatMap(({ body }) => (typeof body === 'object' && body && 'table_name' in body ? body : []))
    .at(-1);

it('the first table takes a new basket; another one at the checkout goes to the service at once', async () => {
  const app = await inRestaurant();
  await fillBasket(app, ['Garlic Bread']);
  await chooseOnPage(app, '12B');
  expect(app.opened()).toContain('menu_screen');
  expect(lines(app)).toEqual([]);

  await fillBasket(app, ['Garlic Bread']);
  await chooseOnPage(app, 'Bar');
  expect(lines(app)).toHaveLength(1);
  const { loadedAt } = app.store.getState().dineInState;
  app.moves.length = 0;

  const { DineInModal } = await import('./Components/DineInModal');
  const close = jest.fn();
  const page = await drawInApp(app, <DineInModal showDineInModal closeDineInModal={close} />);
  page.fireEvent.press(page.getByText('Table 10'));
  await page.act(() => app.pass(3000));
  expect(close).toHaveBeenCalledTimes(1);
  expect(sentTable(app)).toMatchObject({ table_name: 'Table 10', sending: 'restaurant' });
  expect(app.store.getState().dineInState.loadedAt).toBe(loadedAt);
  expect(app.opened()).toBe('');
});

it('an order stays at its table when a saved address is edited', async () => {
  const app = await inRestaurant();
  await chooseOnPage(app, '12B');
  await fillBasket(app, ['Garlic Bread']);
  const { id, ...home } = DEMO_ADDRESSES.home;
  await act(app, getAddressAction(), selectDeliveryAddressAction({ ...home, id }));
  const before = orderTypes(app);
  const address = { ...home, label: 'Our house' };
  await act(
    app,
    updateAddressAction(undefined, id, address, 'line', 1, 'edit', null, 'address_book'),
  );
  expect(app.banners).toContain('Address updated');
  expect(orderTypes(app)).toEqual(before);
  expect(sentTable(app)).toMatchObject({ table_name: '12B', sending: 'restaurant' });
});

it('who chooses a table closes the group that he has opened before', async () => {
  const app = await inRestaurant();
  await act(app, createGroupOrder('https://tavola.test/ordernow', 'Lunch'));
  const group = cartOf(app);
  await chooseOnPage(app, '12B');
  await app.pass(1000);
  expect(app.service.backEnd.carts.get(group).group?.status).toBe('LOCKED');
});

it('what was chosen before a link led to the tables is served there', async () => {
  const app = await inRestaurant();
  await fillBasket(app, ['Garlic Bread']);
  await follow(inTheUK(app), 'https://tavola.test/dine-in');
  await chooseOnPage(app, '12B');
  await act(app, updateBasketAction('view'));
  expect(lines(app)).toHaveLength(1);
  expect(sentTable(app)).toMatchObject({ table_name: '12B', sending: 'restaurant' });
});

it('the menu at a table is that of now, whatever time was chosen before', async () => {
  const app = await inRestaurant();
  app.store.dispatch(setUserSelelctedPreorderSlot('2026-06-07 19:00'));
  await loadMenu(app);
  await chooseOnPage(app, '12B');
  expect((await loadMenu(app)).currentFilteredMenuDay).toBe('friday');
});

it('an earlier delivery that is ordered again at the table goes to it, and costs no delivery', async () => {
  const app = await inRestaurant();
  await chooseOnPage(app, 'Bar');
  app.store.dispatch(reOrderAction(EARLIER, CUSTOMER_STORE_ID, 'delivery'));
  await app.until((state) => state.basketState.viewBasketResponse?.item?.length);
  const [first] = app.service.local.requests('consumer/cart/');
  expect(first?.body).toMatchObject({ table_name: 'Bar', sending: 'restaurant' });
});

it('who signs out at the table still orders to it', async () => {
  const app = await inRestaurant();
  await chooseOnPage(app, '12B');
  app.store.dispatch(onLogoutAction());
  await app.pass(1000);
  await fillBasket(app, ['Garlic Bread']);
  expect(orderTypes(app)).toEqual(Array(4).fill('restaurant'));
  app.store.dispatch(updateBasketAction('view'));
  await app.pass(2000);
  expect(sentTable(app)).toMatchObject({ table_name: '12B', sending: 'restaurant' });
});

it('a link chooses the table that it names, and an unknown name none', async () => {
  const app = await inRestaurant();
  const { DineInComponent } = await import('./Components/DineInComponent');
  const table = () => app.store.getState().dineInState.selectedDineInTableDetails?.table_name;
  for (const [tN, chosen] of [
    ['table 10', undefined],
    ['Table 10', 'Table 10'],
  ]) {
    const route = { key: 'dine-in', name: 'dine-in', params: { tN } } as const;
    (await drawInApp(app, <DineInComponent route={route} />)).unmount();
    expect(table()).toBe(chosen);
  }
});

it('a table that expires or was never chosen leaves no order type behind', async () => {
  const app = await inRestaurant();
  await chooseOnPage(app, '12B');
  const switches = app.store.getState().appConfiguratorState;
  for (const [hours, orderType] of [
    [23, 'restaurant'],
    [2, 'delivery'],
  ] as const) {
    await app.pass(hours * HOURS);
    app.store.dispatch(setAppConfiguratorAction(switches));
    expect(orderTypes(app)).toEqual(Array(4).fill(orderType));
  }

  await lookAtTables(app);
  expect(orderTypes(app)).toEqual(Array(4).fill('delivery'));
});

it.each([
  ['order', fillBasket],
  ['still empty group', undefined],
])('who turns back from the tables collects his %s as before', async (_, fill) => {
  const app = await inRestaurant();
  if (!fill) await act(app, createGroupOrder('https://tavola.test/ordernow', 'Lunch'));
  await act(app, updateChangeOrdertypeAction('collection'));
  await fill?.(app, ['Garlic Bread']);
  await lookAtTables(app);
  await act(app, updateBasketAction('view'));
  expect(app.service.backEnd.carts.get(cartOf(app)).service).toBe('collection');
});
