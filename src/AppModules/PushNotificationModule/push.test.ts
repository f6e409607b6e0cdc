import { createHash } from 'node:crypto';
import { AUTH_TYPE, updateNotificationConsentAction } from '#/AppModules/AuthModule/AuthActions';
import { updateConnectionStatusAction } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import { PROFILE_TYPE } from '#/AppModules/ProfileModule/ProfileActions';
import type { PushListeners, PushMessage, PushService } from '#/platform/services/push/types';
import { startApp } from '#/testing/startApp';

const REGISTRATION = 'customer_device_registration';
const TOKEN = 'device-1';
const ORDER = { order_info_id: '4711', status: '3', type: 'TRACKING', message: 'On its way' };

interface Launch {
  readonly options?: Parameters<typeof startApp>[0];
  /** What the messaging service answers when it is asked for a token. */
  readonly tokens?: readonly (string | null)[];
  readonly opening?: PushMessage;
  readonly isSignedIn?: boolean;
}

async function launch({ options, tokens = [TOKEN], opening, isSignedIn }: Launch = {}) {
  const app = startApp(options);
  await app.store.persistor.restored;
  const { navigationRef }: typeof import('#/K3VBaseModule/Navigation/NavigationService') =
    require('#/K3VBaseModule/Navigation/NavigationService');
  const {
    setPushService,
  }: typeof import('#/platform/services/push') = require('#/platform/services/push');
  const { startPushes }: typeof import('./Utils/startPushes') = require('./Utils/startPushes');

  const moves: unknown[] = [];
  navigationRef.current = {
    isReady: () => true,
    getCurrentRoute: () => undefined,
    dispatch: (action: { payload: unknown }) => moves.push(action.payload),
  } as unknown as typeof navigationRef.current;

  if (isSignedIn) {
    const password = createHash('md5').update('Dinner4Two').digest('hex');
    const { runSaga }: typeof import('redux-saga') = require('redux-saga');
    const { apiCall }: typeof import('#/K3VBaseModule/Network/apiCall') =
      require('#/K3VBaseModule/Network/apiCall');
    const data = { email: 'demo@yumvia.test', password };
    const payload = await runSaga({ ...app.store }, apiCall, () => ({
      method: 'POST' as const,
      url: '/consumer/login',
      data,
    })).toPromise();
    app.store.dispatch({ type: AUTH_TYPE.PROFILE_SUCCESS_WITHOUT_CONSENT, payload });
    app.store.dispatch({ type: PROFILE_TYPE.GET_PROFILE_SUCCESS, payload });
  }

  const answers = [...tokens];
  const shown: string[] = [];
  const dispatched = jest.spyOn(app.store, 'dispatch');
  let listeners: PushListeners | undefined;
  const service: PushService = {
    requestPermission: async () => true,
    hasPermission: async () => true,
    token: async () => answers.shift() ?? null,
    opening: async () => opening ?? null,
    listen: (given) => {
      listeners = given;
    },
    show: ({ title }) => shown.push(title),
    clearDelivered: () => shown.splice(0),
  };
  setPushService(service);
  await startPushes(() => {});
  if (!listeners) throw new Error('Nobody listens');
  await app.until(
    ({ pushNotificationState: { fcmDeviceRegistrationResponse, deviceRegistrationError } }) =>
      fcmDeviceRegistrationResponse || deviceRegistrationError,
  );
  const types = () => dispatched.mock.calls.map(([{ type }]) => type);
  const registrations = () => app.service.local.requests(REGISTRATION).map(({ body }) => body);
  return { ...app, listeners, shown, moves, types, registrations };
}

const { setTimeout: realTimeout } = globalThis;
const TOKEN_PAUSE = 5000;

beforeEach(() => {
  const soon = (work: () => void, time = 0) => realTimeout(work, time === TOKEN_PAUSE ? 0 : time);
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(soon as typeof setTimeout);
});
afterEach(() => jest.restoreAllMocks());

it('asks for the token until there is one, and ties the device to its user until he signs out', async () => {
  const app = await launch({ tokens: [null, null, TOKEN], isSignedIn: true });
  const device = { token: TOKEN, device: 'ANDROID', device_model: expect.any(String) };
  expect(app.registrations()).toEqual([{ ...device, customer_id: 700001 }]);

  app.store.dispatch({ type: AUTH_TYPE.INITIATE_LOGOUT_ACTION });
  await app.until(() => app.registrations().length === 2);
  expect(app.registrations()[1]).toEqual(device);
});

it('registers nothing for a takeaway’s own app before its host is known', async () => {
  const options = { flavour: 'CUSTOMER', keys: { STORE_ID: '817431' } } as const;
  const app = await launch({ options });
  expect(app.registrations()).toEqual([]);
});

it('makes up for a registration that failed once the connection is back', async () => {
  const { service, store, until, registrations } = await launch();
  service.local.setFault({ mode: 'away', path: REGISTRATION });
  store.dispatch({ type: AUTH_TYPE.SET_LOGOUT_ACTION });
  await until((state) => state.pushNotificationState.deviceRegistrationError);
  service.local.setFault({ path: REGISTRATION });
  store.dispatch(updateConnectionStatusAction(false, true));
  store.dispatch(updateConnectionStatusAction(true, false));
  await until((state) => !state.pushNotificationState.deviceRegistrationError);
  expect(registrations()).toHaveLength(3);
});

const news = { title: 'News', body: 'Something new' };
const MARKETING = { push_from: 'moengage' };

it.each<[string, PushMessage, string[], string[]]>([
  ['an order push', { notification: news, data: ORDER }, ['News'], ['order_list']],
  [
    'a substitution in the open order',
    { notification: news, data: { ...ORDER, message: 'An item was substituted' } },
    ['News'],
    ['order_list', 'view_order'],
  ],
  ['news without data', { notification: news }, ['News'], []],
  ['a marketing push, whoever opted out', { notification: news, data: MARKETING }, [], []],
])('in front, takes %s', async (_, message, shown, actions) => {
  const app = await launch();
  app.store.dispatch({ type: 'order_details_success', payload: { data: { id: 4711 } } });
  app.listeners.onMessage(message);
  expect(app.shown).toEqual(shown);
  expect(app.types().filter((type) => ['order_list', 'view_order'].includes(type))).toEqual(
    actions,
  );
});

it('shows news that arrive in the background only to those who want them', async () => {
  const stranger = await launch();
  stranger.listeners.onBackgroundMessage({ notification: news });
  expect(stranger.shown).toEqual([]);

  const subscriber = await launch({ isSignedIn: true });
  subscriber.listeners.onBackgroundMessage({ notification: news });
  subscriber.listeners.onBackgroundMessage({ notification: news, data: ORDER });
  expect(subscriber.shown).toEqual(['News']);
});

it('opens the order of a tapped push, also of the one that started the app', async () => {
  const app = await launch({ isSignedIn: true, opening: { data: ORDER } });
  const orderId = ORDER.order_info_id;
  await app.until(() => app.moves.length);
  expect(app.moves).toMatchObject([
    {
      index: 1,
      routes: [
        { name: 'takeaway_list_screen', state: { routes: [{ name: 'order_history' }] } },
        { name: 'order_tracking', params: { orderId, isFromItemSubstitution: false } },
      ],
    },
  ]);

  app.listeners.onLocalTap({ ...ORDER, type: 'Refund' });
  await app.until(() => app.moves.length === 2);
  expect(app.moves[1]).toMatchObject({ name: 'view_order', params: { orderId } });
});

it('opens nothing for somebody who is not signed in', async () => {
  const { moves, listeners } = await launch({ opening: { data: ORDER } });
  listeners.onOpened({ data: ORDER });
  await new Promise((done) => setTimeout(done, 5));
  expect(moves).toEqual([]);
});

it('changes the consent only when the service has taken it', async () => {
  const { store, service, until } = await launch({ isSignedIn: true });
  const consent = updateNotificationConsentAction(
    700001,
    undefined,
    109,
    'OPT-OUT',
    'is_subscribed_notification',
  );
  const subscription = () =>
    store.getState().profileState.profileResponse?.is_subscribed_notification;
  service.local.setFault({ mode: 'replaced', body: { outcome: 'failure' }, path: 'user/consent' });
  store.dispatch(consent);
  await until((state) => state.authState.updateConsentSuccess === false);
  expect(subscription()).toBe('YES');

  service.local.setFault({ path: 'user/consent' });
  store.dispatch(consent);
  await until((state) => state.authState.updateConsentSuccess);
  expect(subscription()).toBe('NO');
});
