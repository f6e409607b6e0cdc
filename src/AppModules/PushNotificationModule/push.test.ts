/*
 * Tests the push flow on a started app whose messaging service answers from a script. `launch`
 * sets up that service, starts the pushes, waits for the registration to succeed or fail and hands
 * out the listeners, so that a test can deliver pushes itself. What counts is seen from outside:
 * requests, actions, notifications shown, moves between screens and banners. Changes of the
 * consent are tested here too.
 */
import { AUTH_TYPE, setGuestUserTokenAction } from '#/AppModules/AuthModule/AuthActions';
import { updateNotificationConsentAction } from '#/AppModules/AuthModule/ConsentActions';
import { updateConnectionStatusAction } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import type { PushListeners, PushMessage, PushService } from '#/platform/services/push/types';
import { finish } from '#/testing/clock';
import { startApp } from '#/testing/startApp';
import { masked } from '../../../service/requestLog';

const REGISTRATION = 'customer_device_registration';
const TOKEN = 'device-1';
/**
 * The id is text, as a push carries it; the tests below put the same order into the store as the
 * number 4711.
 */
const ORDER = { order_info_id: '4711', status: '3', type: 'TRACKING', message: 'On its way' };

interface Launch {
  readonly options?: Parameters<typeof startApp>[0];
  /** What the messaging service answers when it is asked for a token. */
  readonly tokens?: readonly (string | null)[];
  /**
   * The push whose tap started the app; without one the service answers null.
   */
  readonly opening?: PushMessage;
  readonly isSignedIn?: boolean;
}

/**
 * By default there is one token and nobody is signed in. Each test begins with the first
 * registration settled, so later ones are counted from there.
 */
async function launch({ options, tokens = [TOKEN], opening, isSignedIn }: Launch = {}) {
  const app = await startApp(options);
  const { setPushService } = await import('#/platform/services/push');
  const { startPushes } = await import('./Utils/startPushes');

  // Comes before the pushes start, so the first registration already names the customer.
  if (isSignedIn) await app.signIn();

  // A copy, since `shift` uses the answers up; after the last one the service answers null.
  const answers = [...tokens];
  const shown: string[] = [];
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
    // Empties the array in place, so the one handed to the test stays the same.
    clearDelivered: () => shown.splice(0),
  };
  // Must be set before the start, which fetches the service as its first step towards a token.
  setPushService(service);
  await finish(startPushes(() => {}));
  if (!listeners) throw new Error('Nobody listens');
  // The start doesn't wait for the token, whose search runs on its own timer, so the result is
  // awaited here.
  await app.until(
    ({ pushNotificationState: { fcmDeviceRegistrationResponse, deviceRegistrationError } }) =>
      fcmDeviceRegistrationResponse || deviceRegistrationError,
  );
  const types = () => app.actions.map(({ type }) => type);
  const registrations = () => app.service.local.requests(REGISTRATION).map(({ body }) => body);
  return { ...app, listeners, shown, types, registrations };
}

it('asks for the token until there is one, and ties the device to its user until he signs out', async () => {
  // Two empty answers mean three rounds, and still only one registration is sent.
  const app = await launch({ tokens: [null, null, TOKEN], isSignedIn: true });
  // The token is compared in its masked form, as the request log holds it.
  const device = { token: masked(TOKEN), device: 'ANDROID', device_model: expect.any(String) };
  expect(app.registrations()).toEqual([{ ...device, customer_id: 700001 }]);

  app.store.dispatch({ type: AUTH_TYPE.INITIATE_LOGOUT_ACTION });
  await app.until(() => app.registrations().length === 2);
  // `toEqual` passes over undefined keys but not over a customer id, so this proves that none was
  // sent.
  expect(app.registrations()[1]).toEqual(device);
});

it('registers the device again when the service gives it another token', async () => {
  const { listeners, until, registrations } = await launch();
  // A new token is posted at once, without the pause of the search.
  listeners.onNewToken('device-2');
  await until(() => registrations().length === 2);
  expect(registrations()[1]).toMatchObject({ token: masked('device-2') });
});

it('registers nothing for a takeaway’s own app before its host is known', async () => {
  // This flavour isn't the Yumvia app, so the missing host stops the registration and `launch`
  // goes on because of the error.
  const options = { flavour: 'customer' } as const;
  const app = await launch({ options });
  expect(app.registrations()).toEqual([]);
});

it('makes up for a registration that failed once the connection is back', async () => {
  const { service, store, until, registrations } = await launch();
  service.local.setFault({ mode: 'away', path: REGISTRATION });
  // Signing out posts the token again, and this second registration is the one that fails.
  store.dispatch({ type: AUTH_TYPE.SET_LOGOUT_ACTION });
  await until((state) => state.pushNotificationState.deviceRegistrationError);
  // Without a mode the fault is lifted, so the next try gets through.
  service.local.setFault({ path: REGISTRATION });
  // Only the change from no connection to a connection counts; the loss reported first sets off
  // nothing.
  store.dispatch(updateConnectionStatusAction(false, true));
  store.dispatch(updateConnectionStatusAction(true, false));
  await until((state) => !state.pushNotificationState.deviceRegistrationError);
  // The one at launch, the failed one and its repetition make three.
  expect(registrations()).toHaveLength(3);
});

const news = { title: 'News', body: 'Something new' };
const MARKETING = { push_from: 'moengage' };

// Each row holds a name, the push, the titles shown in front and the refreshing actions expected
// in both states of the app.
it.each<[string, PushMessage, string[], string[]]>([
  ['an order push', { notification: news, data: ORDER }, ['News'], ['order_list']],
  [
    'a substitution in the open order',
    { notification: news, data: { ...ORDER, message: 'An item was substituted' } },
    ['News'],
    ['order_list', 'fetch_view_order_details'],
  ],
  ['news without data', { notification: news }, ['News'], []],
  ['a marketing push, whoever opted out', { notification: news, data: MARKETING }, [], []],
])(
  'in front, takes %s; in the background it refreshes the same',
  async (_, message, shown, actions) => {
    const app = await launch();
    // Takes the recorded actions out as it reads them, so the second call sees only what the
    // background push caused.
    const refreshed = () =>
      app.actions
        .splice(0)
        .flatMap(({ type }) => (/^(order_list|fetch_view_order_details)$/.test(type) ? type : []));
    // Makes 4711 the open order, without which the substitution would refresh the list alone. The
    // pattern above doesn't match this action, so it isn't counted.
    app.store.dispatch({ type: 'order_details_success', payload: { data: { id: 4711 } } });
    app.listeners.onMessage(message);
    expect(app.shown).toEqual(shown);
    expect(refreshed()).toEqual(actions);
    app.listeners.onBackgroundMessage(message);
    expect(refreshed()).toEqual(actions);
  },
);

it('shows news that arrive in the background only to those who want them', async () => {
  const stranger = await launch();
  stranger.listeners.onBackgroundMessage({ notification: news });
  expect(stranger.shown).toEqual([]);

  const subscriber = await launch({ isSignedIn: true });
  subscriber.listeners.onBackgroundMessage({ notification: news });
  // This one has data, so the app leaves showing it to the system and 'News' appears once, not
  // twice.
  subscriber.listeners.onBackgroundMessage({ notification: news, data: ORDER });
  expect(subscriber.shown).toEqual(['News']);
});

it('opens the order of a tapped push, also of the one that started the app', async () => {
  const app = await launch({ isSignedIn: true, opening: { data: ORDER } });
  const orderId = ORDER.order_info_id;
  await app.until(() => app.moves.length);
  // The tracking page is the active one, with the orders nested in the takeaway list below it, as
  // outside the wide layout.
  expect(app.moves.map(({ payload }) => payload)).toMatchObject([
    {
      index: 1,
      routes: [
        { name: 'takeaway_list_screen', state: { routes: [{ name: 'order_history' }] } },
        { name: 'order_tracking', params: { orderId, isFromItemSubstitution: false } },
      ],
    },
  ]);

  // The same order, but a refund: it replaces the screen with the order's page instead of
  // resetting to the tracking.
  app.listeners.onLocalTap({ ...ORDER, type: 'Refund' });
  await app.until(() => app.moves.length === 2);
  expect(app.moves[1]?.payload).toMatchObject({ name: 'view_order', params: { orderId } });
});

it('opens nothing for somebody who is not signed in', async () => {
  const { moves, listeners, pass } = await launch({ opening: { data: ORDER } });
  // By now the opening push has been passed over as well, so both ways in are covered by the one
  // check.
  listeners.onOpened({ data: ORDER });
  await pass(5000);
  expect(moves).toEqual([]);
});

// A row names the fault, the consent that holds afterwards and the banner. With 'away' the change
// never took effect and 'YES' stays; with 'lost' the service had taken it, so 'NO' holds although
// no answer came.
it.each([
  ['away', 'YES', /couldn’t save/],
  ['lost', 'NO', /off/],
] as const)('asks what holds when a consent gets no answer (%s)', async (mode, held, said) => {
  const { store, service, until, banners } = await launch({ isSignedIn: true });
  service.local.setFault({ mode, path: 'user/consent' });
  store.dispatch(
    updateNotificationConsentAction(
      700001,
      undefined,
      109,
      'OPT-OUT',
      'is_subscribed_notification',
    ),
  );
  // The wish is in the store at once, before any answer, and goes back to null when it is settled.
  expect(store.getState().authState.wantedConsent?.isOn).toBe(false);
  await until((state) => state.authState.wantedConsent === null);
  expect(store.getState().profileState.profileResponse?.is_subscribed_notification).toBe(held);
  expect(banners).toEqual([expect.stringMatching(said)]);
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
  // The request is answered here, but with a failure, so the profile must keep its 'YES'.
  service.local.setFault({ mode: 'replaced', body: { outcome: 'failure' }, path: 'user/consent' });
  store.dispatch(consent);
  await until((state) => state.authState.updateConsentSuccess === false);
  expect(subscription()).toBe('YES');

  service.local.setFault({ path: 'user/consent' });
  store.dispatch(consent);
  await until((state) => state.authState.updateConsentSuccess);
  expect(subscription()).toBe('NO');
});

it('leaves a guest alone who pays for his next order, whose key opens nothing yet', async () => {
  const app = await launch();
  const { orderWorkers, orderPageWorkers } = await import(
    '#/AppModules/OrderManagementModule/OrderManagementSaga'
  );
  await app.load(orderWorkers, orderPageWorkers);
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  // On phones the first order's page may lie below.
  app.store.dispatch({ type: 'order_details_success', payload: { data: { id: 4711 } } });
  handleNavigation('checkout');
  app.store.dispatch(setGuestUserTokenAction('unpaid'));
  // Names the open order and a substitution, so the push asks for data with the guest's key.
  app.listeners.onMessage({ data: { ...ORDER, message: 'An item was substituted' } });
  await app.pass(3000);
  const asked = app.service.local.requests('guest/consumer').map(({ status }) => status);
  // Both requests are refused with 403, and the guest must notice neither.
  expect(asked).toEqual([403, 403]);
  // One entry proves two things: the checkout is still open and no banner was shown.
  expect([app.opened(), ...app.banners]).toEqual(['checkout']);
});
