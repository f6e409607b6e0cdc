import { finish } from '#/testing/clock';
import { type Launch, startApp } from '#/testing/startApp';

const NO_CHAT = 'Sorry unable to start Chat';

/** An app as it is deployed: no stand-in plays the outside services. */
const deployed = (launch: Launch = {}) =>
  startApp({ ...launch, keys: { LOCAL_SERVICE: undefined } });

it('keeps nothing of what the services are told, and goes on', async () => {
  await deployed();
  const { analyticsInitialize, trackEvent } = await import(
    '#/K3VBaseModule/Analytics/AnalyticsHub'
  );
  const { marketing } = await import('#/platform/services/marketing');
  const { recordedCalls } = await import('#/platform/services/recorder');
  analyticsInitialize();
  trackEvent('app_open');
  expect(marketing.setEmail('demo@yumvia.test')).toBe('unavailable');
  expect(recordedCalls()).toEqual([]);
});

it.each(['phone', 'site'] as const)('says that there is no chat: %s', async (kind) => {
  const { banners, until } = await deployed({ kind });
  const { startLiveChat } = await import('#/K3VBaseModule/Utils/SupportChat');
  startLiveChat({ orderID: 4711 });
  await until(() => banners.length);
  expect(banners).toEqual([NO_CHAT]);
});

it('fails a sign-in by pop-up aloud, not as one that was closed', async () => {
  const { banners } = await deployed({ kind: 'site' });
  const { socialLogin } = await import('#/K3VBaseModule/Analytics/FirebaseWebApp');
  expect(await socialLogin('GOOGLE')).toMatchObject({ code: 'unavailable' });
  expect(banners).toHaveLength(1);
});

it('neither asks to allow pushes nor registers a device that none can reach', async () => {
  const { pass, actions } = await deployed({ kind: 'site' });
  const { pushService } = await import('#/platform/services/push');
  const { startPushes } = await import('#/AppModules/PushNotificationModule/Utils/startPushes');
  const [askToAllow, token] = [jest.fn(), jest.spyOn(pushService(), 'token')];
  await finish(startPushes(askToAllow));
  await pass(20_000);
  expect(askToAllow).not.toHaveBeenCalled();
  expect(token).not.toHaveBeenCalled();
  expect(actions.map(({ type }) => type)).not.toContain('post_device_registration');
});

it('waits for no token on a phone that was built without the settings for pushes', async () => {
  const { until } = await deployed();
  const { pushService } = await import('#/platform/services/push');
  const { startPushes } = await import('#/AppModules/PushNotificationModule/Utils/startPushes');
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  jest.spyOn(pushService(), 'requestPermission').mockResolvedValue(true);
  jest.spyOn(pushService(), 'token').mockRejectedValue(new Error('not configured'));
  await finish(startPushes(() => {}));
  await until((state) => !state.pushNotificationState.isAwaitingToken);
});

it('has an inbox without marketing rows, and no word of a failure', async () => {
  const { store, pass, banners } = await deployed();
  const inbox = await import('#/AppModules/NotificationModule/NotificationActions');
  const { marketingInbox } = await import('#/platform/services/marketingInbox');
  const fetch = jest.spyOn(marketingInbox, 'fetch');
  const before = store.getState().notificationState;
  store.dispatch(inbox.getMoeNotificationAction());
  await pass(100);
  expect(await fetch.mock.results[0]?.value).toBe('unavailable');
  expect(store.getState().notificationState).toEqual(before);
  expect(banners).toEqual([]);
});
