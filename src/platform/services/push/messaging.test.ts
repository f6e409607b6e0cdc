/*
 * Tests the phone's messaging service against a fake expo-notifications package. A helper loads
 * the service over that fake, keeps the listeners it registers there, and notes in order what it
 * tells the app. The tests then send events as the package would and compare the notes.
 */
import type { PushListeners } from './types';

const ORDER = { order_info_id: '4711', type: 'Refund' };
const NEWS = { title: 'News', body: 'Something new' };

const notificationOf = (trigger: object | null, data?: object) => ({
  date: 1,
  request: { identifier: 'm1', trigger, content: { ...NEWS, data } },
});
/**
 * Both carry the same order; the trigger is what tells a push from a notification of the app's
 * own.
 */
const push = notificationOf({ type: 'push', remoteMessage: { data: ORDER } });
const own = notificationOf({ type: 'channel' }, ORDER);

/** The phone's twin, listening to a package whose events the test sends. */
async function phone() {
  // Filled as the service subscribes, under the short names given below. An event whose name has
  // no listener is passed over silently.
  const events: Record<string, (event: object) => void> = {};
  const on = (name: string) => (listener: (event: object) => void) => {
    events[name] = listener;
  };
  const system = {
    AndroidImportance: {},
    addNotificationReceivedListener: on('received'),
    addNotificationResponseReceivedListener: on('tapped'),
    addPushTokenListener: on('token'),
    getLastNotificationResponse: jest.fn(),
    clearLastNotificationResponse: jest.fn(),
    getDevicePushTokenAsync: jest.fn(),
    requestPermissionsAsync: jest.fn(),
    scheduleNotificationAsync: jest.fn(async () => {}),
    setNotificationChannelAsync: jest.fn(),
    setNotificationHandler: jest.fn(),
  };
  // Emptying the registry makes the import below load a fresh service, with nothing kept from an
  // earlier test. The fake must be registered before that import; doMock, unlike jest.mock, isn't
  // hoisted, so it can use the object above.
  jest.resetModules();
  jest.doMock('expo-notifications', () => system);
  const { messaging } = await import('./messaging');

  const heard: unknown[] = [];
  const note = (name: keyof PushListeners) => (value: unknown) => void heard.push([name, value]);
  messaging.listen({
    onMessage: note('onMessage'),
    onBackgroundMessage: note('onBackgroundMessage'),
    onOpened: note('onOpened'),
    onLocalTap: note('onLocalTap'),
    onNewToken: note('onNewToken'),
  });
  return { messaging, system, heard, send: (name: string, event: object) => events[name]?.(event) };
}

// The same order must come out of three places: the trigger's remoteMessage, the content without
// the system's own keys such as "google.ttl", and the iOS payload without "aps". The number 4711
// has to arrive as the text "4711", and a payload of "aps" alone gives undefined.
it.each([
  ['Android', push, ORDER],
  [
    'Android, shown by the system',
    notificationOf({ type: 'push' }, { ...ORDER, 'google.ttl': 9, from: '1' }),
    ORDER,
  ],
  [
    'iOS',
    notificationOf({ type: 'push', payload: { aps: {}, ...ORDER, order_info_id: 4711 } }),
    ORDER,
  ],
  ['iOS, without any', notificationOf({ type: 'push', payload: { aps: {} } }), undefined],
])('finds the data of a tapped push: %s', async (_, notification, data) => {
  const { send, heard } = await phone();
  send('tapped', { notification });
  expect(heard).toEqual([['onOpened', { id: 'm1', notification: NEWS, data }]]);
});

it('in front, hands a push to the app unshown, and shows the app’s own without an echo', async () => {
  const { send, heard, system } = await phone();
  // The handler that the service gave to the package, called here directly with each kind of
  // notification.
  const { handleNotification } = system.setNotificationHandler.mock.lastCall[0];
  expect(await handleNotification(push)).toMatchObject({ shouldShowBanner: false });
  expect(await handleNotification(own)).toMatchObject({ shouldShowBanner: true });

  send('received', push);
  // Leaves no entry in the notes: the app showed this one itself. Only the tap that follows is
  // told, with the bare data.
  send('received', own);
  send('tapped', { notification: own });
  expect(heard).toEqual([
    ['onMessage', { id: 'm1', notification: NEWS, data: ORDER }],
    ['onLocalTap', ORDER],
  ]);
});

it('tells the tap that started the app once', async () => {
  const { messaging, system, send, heard } = await phone();
  system.getLastNotificationResponse.mockReturnValue({ notification: push });
  expect(await messaging.opening()).toMatchObject({ data: ORDER });
  expect(system.clearLastNotificationResponse).toHaveBeenCalled();
  // The tap that opening has already told comes again as an event, and must not reach onOpened a
  // second time.
  send('tapped', { notification: push });
  expect(heard).toEqual([]);
});

it('tells a token only when it is another, also after the first could not be had', async () => {
  const { messaging, system, send, heard } = await phone();
  // Not told, since the app hasn't asked for a token yet. After the failed request below, "a" is
  // told, because by then the app has asked and holds none.
  send('token', { data: 'before the app has asked' });
  system.getDevicePushTokenAsync.mockRejectedValueOnce(new Error('offline'));
  await expect(messaging.token()).rejects.toThrow('offline');
  send('token', { data: 'a' });

  system.getDevicePushTokenAsync.mockResolvedValueOnce({ data: 'b' });
  expect(await messaging.token()).toBe('b');
  // The app has just received "b" from its own request, so this event is no news to it; "c" is.
  send('token', { data: 'b' });
  send('token', { data: 'c' });
  expect(heard).toEqual([
    ['onNewToken', 'a'],
    ['onNewToken', 'c'],
  ]);
});

it('has Android’s channel before it asks, and shows in that one', async () => {
  const { messaging, system } = await phone();
  const channels = system.setNotificationChannelAsync.mock.calls;
  // Reads the live list of calls at the moment of asking, so permission is granted only if a
  // channel was made before.
  system.requestPermissionsAsync.mockImplementation(() => ({ granted: channels.length > 0 }));
  expect(await messaging.requestPermission('Orders')).toBe(true);
  messaging.show({ title: 'News', message: 'Something new', data: ORDER, color: '#ED515B' });
  expect(system.scheduleNotificationAsync).toHaveBeenCalledWith({
    content: expect.objectContaining({ ...NEWS, data: ORDER }),
    trigger: { channelId: channels[0][0] },
  });
});
