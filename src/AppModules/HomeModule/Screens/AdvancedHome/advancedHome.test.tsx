import { Profiler } from 'react';
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { createGroupOrder } from '#/AppModules/BasketModule/BasketGroupActions';
import { drawInApp } from '#/testing/drawInApp';
import { fillBasket, loadMenu, openMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../../../service/data/stores';

const ADVANCED = { 'switches.show_advance_home_screen': true };
const GALLERY = { 'switches.show_home_screen_gallery': true };
const POLL = 30_000;

async function openHome(settings: Launch['settings'] = {}, email?: string) {
  const app = await startApp({ flavour: 'customer', settings: { ...ADVANCED, ...settings } });
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  if (email) await app.signIn(email);
  await openMenu(app, CUSTOMER_STORE_ID);
  const { HomeScreenLazyWrapper } = await import('#/Navigation/LazyScreens');
  await app.load(HomeScreenLazyWrapper);
  const { default: HomeScreen } = await import('../Home/HomeScreen');
  const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
  const draws = jest.fn();
  const page = await drawInApp(
    app,
    <Profiler id="home" onRender={draws}>
      <HomeScreen />
    </Profiler>,
  );
  const wait = (ms: number) => page.act(() => app.pass(ms));
  await wait(5000);
  return {
    ...page,
    app,
    draws,
    wait,
    orderType: () => selectOrderType(app.store.getState()),
    async choose(name: 'Collection' | 'Delivery') {
      page.fireEvent.press(page.getByRole('button', { name }));
      await wait(4000);
    },
  };
}

const changes = (app: App) => app.service.local.requests('order/change').length;

test('the chosen order type opens the menu, which keeps it, and asks about dishes that it leaves out', async () => {
  const { app, choose, orderType, ...page } = await openHome();
  await choose('Collection');
  expect(app.opened()).toBe('menu_screen');
  const { defaultorderTypeSetting } = await import(
    '#/YumviaApp/TakeawayListModule/Workers/defaultorderTypeSetting'
  );
  await page.act(async () => {
    await app.run(defaultorderTypeSetting, { nextAvailableSlots: null });
    await loadMenu(app);
  });
  expect(orderType()).toBe('collection');

  await page.act(() => fillBasket(app, ['Panna Cotta']));
  await choose('Collection');
  expect(changes(app)).toBe(0);
  expect(page.queryByText(/Do you want to continue/)).toBeNull();
  await choose('Delivery');
  expect(page.getByText(/Do you want to continue/)).toBeTruthy();
});

test('who starts a group order can no longer move its cart', async () => {
  const { app, act, orderType, choose } = await openHome({}, 'demo@yumvia.test');
  await act(async () => {
    app.store.dispatch(createGroupOrder('https://tavola.test', 'Lunch'));
    await app.pass(4000);
  });
  await choose('Collection');
  expect([app.opened(), orderType()]).toEqual(['', 'delivery']);
});

const closed = (...types: readonly string[]) =>
  Object.fromEntries(types.map((type) => [`takeaways.tavola.store_status.${type}`, 'closed']));

it.each([
  ['Delivery', ['delivery'], 'Delivery is closed right now'],
  ['Collection', ['collection'], 'Collection is closed right now'],
  ['Collection', ['delivery'], undefined],
  ['Delivery', ['delivery', 'collection'], 'We’re closed right now'],
] as const)('%s, with %j closed', async (name, types, banner) => {
  const settings = { 'takeaways.tavola.preorder': 'DISABLED', ...closed(...types) };
  const { app, choose } = await openHome(settings);
  await choose(name);
  expect(app.opened()).toBe('menu_screen');
  expect(app.banners).toEqual(banner ? [banner] : []);
});

test('a basket that is collected stays as it is when delivery has closed', async () => {
  const { app, choose, ...page } = await openHome();
  await choose('Collection');
  await page.act(async () => {
    await loadMenu(app);
    await fillBasket(app, ['Panna Cotta']);
    app.service.local.setSetting('takeaways.tavola.preorder', 'DISABLED');
    app.service.local.setSetting('takeaways.tavola.store_status.delivery', 'closed');
    await app.pass(2 * POLL);
  });
  await choose('Delivery');
  expect(app.banners).toContain('Delivery is closed right now');
  expect(changes(app)).toBe(0);
});

test('signed in it shows the latest order with its add-ons, and no poll without news draws it again', async () => {
  const { app, wait, draws, ...page } = await openHome(GALLERY, 'demo@yumvia.test');
  for (const text of ['Carbonara', 'Spaghetti', 'Gallery'])
    expect(page.getByText(text)).toBeTruthy();
  await wait(4 * POLL);
  draws.mockClear();
  const before = app.service.local.requests('').length;
  await wait(4 * POLL);
  expect(app.service.local.requests('').length).toBeGreaterThan(before);
  expect(draws).not.toHaveBeenCalled();

  await page.act(async () => {
    app.store.dispatch(onLogoutAction());
    await app.pass(4000);
  });
  expect(page.queryByText('Carbonara')).toBeNull();
});
