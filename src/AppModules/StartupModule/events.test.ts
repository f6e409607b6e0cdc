/*
 * Drives a whole app from outside: a test starts one with startApp, dispatches actions into its
 * store and reads the outcome from the state, the banners or the requests that reached the local
 * service. Faults are set on that service before the action whose request they are meant for.
 * Module mocks come before startApp, because jest.doMock has no effect on modules that are already
 * loaded. Where something must happen, a test waits with until; where nothing may happen, or a
 * moment matters, it lets time go by with pass.
 */
import {
  getCustomerCSSURL,
  getStoreAndSyncMenuAction,
  getStoreConfig,
  getUserLocationAction,
  setInitialWebConfig,
  unsubscribeAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { type App, type Launch, startApp } from '#/testing/startApp';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const storeRequests = (app: App) =>
  app.service.local.requests().filter(({ path }) => path === '/consumer/store').length;

/**
 * The log is emptied once the configuration is in the state, so the requests of this set-up don't
 * mix with those that a test causes.
 */
const withStore = async (kind: Launch['kind'] = 'phone') => {
  const app = await startApp({ flavour: 'customer', kind });
  app.store.dispatch(getStoreConfig());
  await app.until(({ appState }) => appState.storeConfigResponse);
  app.service.local.forgetRequests();
  return app;
};

it('a takeaway’s site takes its colours from its style sheet', async () => {
  const app = await withStore('site');
  app.store.dispatch(getCustomerCSSURL());
  await app.until(({ appState }) => appState.cssTemplate);
  expect(app.store.getState().appState.cssTemplate).toMatchObject({
    navColor: '#1C7554',
    primaryColor: '#1C7554',
    navMenuTextColor: { color: expect.stringMatching(/^#fff/i) },
  });
});

// Of these cases only the customer app that goes from false to true asks. A status that was true
// already, or that turns false, causes no request.
it.each([
  ['customer', false, true, 1],
  ['customer', true, true, 0],
  ['customer', true, false, 0],
  ['market', false, true, 0],
] as const)(
  '%s app: connection %s → %s asks for the takeaway %i times',
  async (flavour, oldConnectionStatus, connectionStatus, times) => {
    // A count of 0 can't be waited for, so a fixed 150 ms passes before the requests are counted.
    const app = await startApp({ flavour });
    app.store.dispatch({ type: 's3_config_success', payload: { country: { id: 1 } } });
    const type = 'update_connection_status';
    app.store.dispatch({ type, connectionStatus, oldConnectionStatus });
    await app.pass(150);
    expect(storeRequests(app)).toBe(times);
  },
);

// The connection is back at 0 ms, gone at 100 and back at 200, while the first answer takes 400.
// The second return thus falls into a pending request and must still cause one of its own.
it('a connection that breaks again while the takeaway is asked for counts when it is back', async () => {
  const app = await startApp({ flavour: 'customer' });
  app.store.dispatch({ type: 's3_config_success', payload: { country: { id: 1 } } });
  app.service.local.setFault({ delayMs: 400, path: '/consumer/store' });
  const type = 'update_connection_status';
  for (const connectionStatus of [true, false, true]) {
    app.store.dispatch({ type, connectionStatus, oldConnectionStatus: !connectionStatus });
    await app.pass(100);
  }
  expect(storeRequests(app)).toBe(2);
});

// The fault has to follow withStore: with times: 1 it serves a single request, which the set-up
// would use up. The body copies the held configuration, so that syncMenu is all that differs. Two
// basket lines share the name Soup, yet it is expected once, so names are listed without
// duplicates.
it('the way to paying notices dishes that the takeaway no longer has', async () => {
  const app = await withStore();
  const held = app.store.getState().appState.storeConfigResponse;
  await app.until(({ menuState }) => menuState.uiFilteredMenu);
  const body = { ...held, syncMenu: 2 };
  app.service.local.setFault({ mode: 'replaced', path: '/consumer/store', body, times: 1 });
  const item = [1, 2].map((id) => ({ id, item_id: id, name: 'Soup' }));
  app.store.dispatch({ type: 'view_basket_success', payload: { item } });
  app.store.dispatch(getStoreAndSyncMenuAction());
  await app.until(({ basketState }) => basketState.basketUnAvailableItemsAndStatus);
  const { appState, basketState } = app.store.getState();
  expect(appState.storeConfigResponse?.syncMenu).toBe(2);
  expect(basketState.basketUnAvailableItemsAndStatus).toEqual({
    status: 'all_items_missing',
    items: ['Soup'],
  });
});

it.each([
  ['market', 'site', /Yumvia/],
  ['customer', 'site', /success/i],
] as const)(
  'the visitor of a %s %s hears that his e-mails have ended',
  async (flavour, kind, text) => {
    const app = await startApp({ flavour, kind });
    const result = { franchise: { name: 'Yumvia' } };
    app.store.dispatch(setInitialWebConfig(result));
    app.store.dispatch(unsubscribeAction('ann+news@example.com'));
    await app.until(() => app.banners.length);
    expect(app.banners[0]).toMatch(text);
    // A bare plus sign in a query is read as a space, so this address arrives whole only if it was
    // encoded.
    const [request] = app.service.local.requests('unsubscribe');
    expect(request).toMatchObject({ query: { email: 'ann+news@example.com' } });
  },
);

// The service's own message wins over the general text. Comparing the whole list also rules out a
// second banner.
it.each([
  [{ outcome: 'failed', message: 'Nobody here has this address.' }, /Nobody here/],
  [{ outcome: 'failed' }, /something went wrong/],
])('whoever isn’t taken off the list hears of it: %j', async (body, text) => {
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  app.service.local.setFault({ mode: 'replaced', path: 'unsubscribe', body });
  app.store.dispatch(unsubscribeAction('ann@example.com'));
  await app.until(() => app.banners.length);
  expect(app.banners).toEqual([expect.stringMatching(text)]);
});

// The wait is itself the check: the flag has to be set although reading the permission gives
// 'blocked'.
it('whoever refuses his position goes on as well', async () => {
  const locationPermission = { read: async () => 'blocked' };
  jest.doMock('#/platform/device/locationPermission', () => ({ locationPermission }));
  const app = await startApp();
  app.store.dispatch(getUserLocationAction());
  await app.until(({ takeawayListReducer }) => takeawayListReducer.initialLocationFetch);
});

it('one press on an order’s live activity opens its tracking', async () => {
  // The fake keeps the listeners it is given, so that the test can count them and later play the
  // press by calling one.
  const listeners: ((orderId: number) => void)[] = [];
  const followOrderStatus = (listener: (orderId: number) => void) => {
    listeners.push(listener);
    return () => {};
  };
  jest.doMock('#/platform/device/orderStatusEvents', () => ({ followOrderStatus }));
  // The real device values are kept and just osVersion is replaced.
  const { device } = jest.requireActual('#/platform/device/info');
  jest.doMock('#/platform/device/info', () => ({ device: { ...device, osVersion: '16.1.2' } }));
  const app = await startApp({ kind: 'iphone' });
  const payload = { liveBackgroundTracking: { enable: true } };
  app.store.dispatch(countryBaseFeatureGateSuccessAction(payload));
  // The watch is asked for twice but may register one listener, or a single press would be handled
  // twice.
  for (let times = 0; times < 2; times++) {
    app.store.dispatch({ type: 'watch_order_status_event' });
    await app.pass(30);
  }
  expect(listeners).toHaveLength(1);
  listeners[0]?.(77);
  await app.until(({ yumviaHomeState }) => yumviaHomeState.isAppOpen);
});
