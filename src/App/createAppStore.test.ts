import { startApp } from '#/testing/startApp';

type App = ReturnType<typeof startApp>;

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

const TOKENS = { access_token: 'access-of-ann', refresh_token: 'refresh-of-ann' };
const SIGNED_IN = { type: 'profile_success_without_consent', payload: TOKENS };
const FRENCH = { type: 'update_language_success', language: { code: 'fr', key: 'fr' } };

async function restored(app: App) {
  await app.store.persistor.restored;
  return app;
}
const relaunch = async (app: App) => restored(await app.restart());

/** A launch on a device that holds these texts. */
async function launchWith(texts: Record<string, string>, options?: Parameters<typeof startApp>[0]) {
  const first = await restored(startApp(options));
  await first.store.persistor.flush();
  await storage().setMany(texts);
  return relaunch(first);
}

function storage() {
  const module: typeof import('#/platform/storage/records') = require('#/platform/storage/records');
  return module.storage;
}

it('brings back what the last run left, though one slice holds what no text can', async () => {
  const first = await restored(startApp());
  const endless: { self?: unknown } = {};
  endless.self = endless;
  first.store.dispatch(SIGNED_IN);
  first.store.dispatch(FRENCH);
  first.store.dispatch({ type: 'set_order_status_listner', listenerTask: endless });
  first.store.dispatch({ type: 'is_authenticated', payload: endless });
  expect((await relaunch(first)).store.getState()).toMatchObject({
    appState: { language: { code: 'fr' }, orderStatusListener: null },
    authState: { isAuthenticated: false },
    userSessionState: { ...TOKENS, isUserLoginSuccess: true },
  });
});

it('loses to a damaged text only what it held', async () => {
  const first = await restored(startApp());
  first.store.dispatch(SIGNED_IN);
  first.store.dispatch(FRENCH);
  await first.store.persistor.flush();
  await storage().setMany({
    'root:homeState': '{"a":',
    'persist:authState': 'x',
    'persist:appState': '',
  });
  expect((await relaunch(first)).store.getState()).toMatchObject({
    appState: { language: { code: 'fr' } },
    userSessionState: TOKENS,
  });
});

it.each([
  [undefined, true, true],
  [1, false, true],
  [2, false, false],
])('brings a record of version %s up to date', async (version, getsStore, getsSessionId) => {
  const appState = { userSessionId: 'old', language: { code: 'fr' } };
  const envConfigData = JSON.stringify({ config_store_id: 7, config_env_type: 'QA' });
  const { store } = await launchWith({
    root: JSON.stringify({ version }),
    'root:appState': JSON.stringify(appState),
    'persist:appState': JSON.stringify({ fields: {} }),
    'root:envConfigState': JSON.stringify({ envConfigData }),
    'persist:takeawayListReducer': JSON.stringify({ fields: { urlTown: 'York' } }),
  });
  const state = store.getState();
  expect(state.appState.language).toEqual({ code: 'fr' });
  expect(state.appState.userSessionId !== 'old').toBe(getsSessionId);
  expect(state.envConfigState.envConfigData).toEqual(
    getsStore
      ? { config_store_id: null, basket_store_id: 7, config_env_type: 'QA' }
      : envConfigData,
  );
  expect(state.takeawayListReducer).toMatchObject({ urlTown: 'York', initialLocationFetch: true });
});

it('starts on its own screens after a run that ended on the web view', async () => {
  const first = await restored(startApp());
  const fallbackUrl = 'https://yumvia.test/';
  first.store.dispatch({ type: 'app_launch_api_actions', payload: 'FALLBACK_SCREEN', fallbackUrl });
  expect((await relaunch(first)).store.getState().appState).toMatchObject({
    fallbackUrl,
    shouldFallbackAppToWebView: false,
  });
});

describe('the secrets of a phone', () => {
  const readable = async () =>
    (
      await storage().getMany(
        ['root', 'persist'].flatMap((place) =>
          ['userSessionState', 'authState', 'profileState'].map((slice) => `${place}:${slice}`),
        ),
      )
    ).join();

  it('lie in its key store, from where an old record kept them too', async () => {
    const app = await launchWith({
      'root:userSessionState': JSON.stringify({ ...TOKENS, isUserLoginSuccess: true }),
      'root:authState': JSON.stringify({ profileResponseWithoutConsent: TOKENS }),
      'persist:authState': '',
    });
    expect(app.store.getState().userSessionState).toMatchObject(TOKENS);
    await app.store.persistor.flush();
    expect(await readable()).toContain('isUserLoginSuccess');
    expect(await readable()).not.toContain('of-ann');
    expect((await relaunch(app)).store.getState()).toMatchObject({
      authState: { profileResponseWithoutConsent: TOKENS },
      userSessionState: TOKENS,
    });
  });

  it('stay behind when the records move to another phone: nobody is signed in there', async () => {
    const first = await restored(startApp());
    first.store.dispatch(SIGNED_IN);
    await first.store.persistor.flush();
    const {
      secrets,
    }: typeof import('#/platform/storage/secrets') = require('#/platform/storage/secrets');
    await secrets?.remove('userSessionState');
    const { userSessionState, authState } = (await relaunch(first)).store.getState();
    expect(userSessionState.isUserLoginSuccess).toBe(false);
    expect(authState.profileResponseWithoutConsent).toBeNull();
  });
});

describe('clearing', () => {
  it.each([
    ['signing out', 'set_logout_action', 'fr'],
    ['a reset', 'app_reset_action', undefined],
  ])(
    '%s leaves nothing of the user, even when the app ends right after it',
    async (_, type, code) => {
      const app = await restored(startApp());
      const record = { config_env_type: 'QA' };
      app.store.dispatch({ type: 'set_config_file_name', payload: record });
      app.store.dispatch(SIGNED_IN);
      app.store.dispatch(FRENCH);
      await app.store.persistor.flush();
      app.store.dispatch({ type });
      // No time for the ordinary writing.
      await new Promise((done) => setTimeout(done, 20));
      expect(await storage().get('persist:authState')).toBeNull();
      app.store.persistor.flush = async () => {};
      const state = (await relaunch(app)).store.getState();
      expect(state.userSessionState.access_token).toBe('');
      expect(state.authState.profileResponseWithoutConsent).toBeNull();
      expect(state.appState.language?.code).toBe(code);
      expect(state.envConfigState.envConfigData).toEqual(record);
    },
  );

  it.each([
    [23, true],
    [25, false],
    [undefined, false],
  ])('a table chosen %s hours ago is kept: %s', async (hours, isKept) => {
    const loadedAt = hours && new Date(Date.now() - hours * 3_600_000).toISOString();
    const { store } = await launchWith({
      'root:dineInState': JSON.stringify({ selectedDineInTableId: 4, loadedAt }),
      'persist:dineInState': '',
    });
    store.dispatch({ type: 'set_app_configurator', payload: {} });
    expect(store.getState().dineInState).toEqual(
      isKept ? expect.objectContaining({ selectedDineInTableId: 4 }) : {},
    );
  });
});

it('starts all workflows anew after a failure that stopped them, and only then', async () => {
  const starts = jest.fn();
  jest.doMock('#/K3VBaseModule/Logs/YvLogsSaga', () => {
    const { spawn, takeEvery }: typeof import('typed-redux-saga') = require('typed-redux-saga');
    const fail = () => {
      throw new Error('uncaught');
    };
    return {
      *YvLogsSaga() {
        starts();
        yield* takeEvery('fail', fail);
        yield* takeEvery('fail_apart', function* apart() {
          yield* spawn(fail);
        });
      },
    };
  });
  const { store, until } = await restored(startApp());
  jest.dontMock('#/K3VBaseModule/Logs/YvLogsSaga');
  store.dispatch({ type: 'fail_apart' });
  expect(starts).toHaveBeenCalledTimes(1);
  store.dispatch({ type: 'fail' });
  expect(starts).toHaveBeenCalledTimes(2);
  store.dispatch(SIGNED_IN);
  store.dispatch({ type: 'initiate_logout_action' });
  await until(({ userSessionState }) => userSessionState.access_token === '');
});
