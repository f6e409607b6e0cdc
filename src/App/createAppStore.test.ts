/*
 * Starts the app, dispatches actions at its store and starts it again, to pin down what is kept
 * between two runs, what is brought up to date and what is cleared. pass lets time go by for the
 * writes, restart gives the next run over the same storage, and restartWith first plants records
 * by hand, in the shape an older run left. FRENCH and CART are the shared changes: one shows in
 * appState, the other in basketState. The last test swaps one saga for a failing one, to see the
 * workflows start again.
 */
import { isAuthenticatedAction, onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { createBasketSuccessAction } from '#/AppModules/BasketModule/BasketActions';
import { getCardDetailsSuccessAction } from '#/AppModules/ProfileModule/ProfileActions';
import { initiateReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { deleteAllSavedCardsSuccessAction } from '#/AppModules/SavedCardsModule/SavedCardsActions';
import {
  restartAppAction,
  setAppLaunchAPIAction,
  updateConfigurationAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import {
  setAppConfiguratorAction,
  setOrderStatusListenerAction,
  updateLanguageSuccessAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { startApp } from '#/testing/startApp';
import { restartWith, storedTexts } from '#/testing/storedTexts';

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

const FRENCH = updateLanguageSuccessAction({ name: 'Français', code: 'fr', key: 'fr' });
const CART = createBasketSuccessAction({ payload: { resource_id: 'B7' } });

it.each(['phone', 'site'] as const)('a %s brings back what the last run left', async (kind) => {
  const first = await startApp({ kind });
  await first.signIn();
  await first.pass(2000);
  first.store.dispatch(FRENCH);
  first.store.dispatch(CART);
  // Taken before the restart, so that the next run must bring back the session of this one and not
  // merely some session.
  const { userSessionState } = first.store.getState();
  expect((await first.restart()).store.getState()).toMatchObject({
    appState: { language: { code: 'fr' } },
    basketState: { createBasketResponse: { resource_id: 'B7' } },
    userSessionState,
  });
});

it('stores the other slices when one holds what no text can', async () => {
  const first = await startApp();
  // JSON.stringify throws on an object that contains itself; its message is where 'circular' comes
  // from in the failures below.
  const endless: { self?: unknown } = {};
  endless.self = endless;
  first.store.dispatch(FRENCH);
  // This puts the loop into the same slice as the language, which must come back all the same.
  first.store.dispatch(setOrderStatusListenerAction(endless));
  first.store.dispatch(isAuthenticatedAction(endless as never));
  expect((await first.restart()).store.getState()).toMatchObject({
    appState: { language: { code: 'fr' }, orderStatusListener: null },
    authState: { isAuthenticated: false },
  });
  expect(String(first.takeFailures())).toContain('circular');
});

it('stores later what a failed write left out', async () => {
  const first = await startApp();
  const { storage } = await import('#/platform/storage/records');
  // Only the next update fails; later ones reach the real storage again.
  jest.spyOn(storage, 'update').mockRejectedValueOnce(new Error('The disk is full'));
  first.store.dispatch(CART);
  await first.pass(2000);
  // The basket doesn't change again after its failed write, so it can reach the next run only if
  // that change was still held as unsaved.
  first.store.dispatch(FRENCH);
  const { basketState } = (await first.restart()).store.getState();
  expect(basketState.createBasketResponse).toEqual({ resource_id: 'B7' });
  expect(first.takeFailures()).toEqual([new Error('The disk is full')]);
});

it.each(['phone', 'site'] as const)(
  'a %s stores no password and no security code, and takes out those of an older run',
  async (kind) => {
    const older = { 'root:reCaptchaState': { reCaptchaParams: { password: 'Secret' } } };
    const app = await restartWith(await startApp({ kind }), older);
    app.store.dispatch(FRENCH);
    await app.pass(2000);
    expect(JSON.stringify(await storedTexts(app))).not.toContain('Secret');

    app.store.dispatch(
      initiateReCaptchaToken('LOGIN', { email: 'jo@site.test', password: 'Secret' }),
    );
    app.store.dispatch(CART);
    app.store.dispatch({
      type: 'show_group_order_prompt',
      value: true,
      isGroupOrderCashPayment: false,
      actionParams: { cvv: 'Secret' },
    });
    await app.pass(2000);
    const stored = JSON.stringify(await storedTexts(app));
    // Finding the basket proves that a write took place after the actions above; without it, the
    // next check would also pass on storage that was never written.
    expect(stored).toContain('B7');
    expect(stored).not.toMatch(/Secret|showGroupOrderPrompt|isReCaptchaOpen/);
  },
);

// The steps add up: a record without a version gets both changes, version 1 only the new session
// id, and version 2 neither.
it.each([
  [undefined, true, true],
  [1, false, true],
  [2, false, false],
])('brings a record of version %s up to date', async (version, getsStore, getsSessionId) => {
  const SLOT = '2026-06-08 19:00';
  const envConfigData = JSON.stringify({ config_store_id: 7, config_env_type: 'QA' });
  const app = await restartWith(await startApp(), {
    root: { version },
    'root:appState': { userSessionId: 'old', language: { code: 'fr' } },
    'persist:appState': { fields: {} },
    'root:envConfigState': { envConfigData },
    'persist:takeawayListReducer': { fields: { urlTown: 'York' } },
    'root:preorderState': { storeId: 7, userSelectedPreorderSlot: SLOT, uiPreorderSlot: SLOT },
  });
  const state = app.store.getState();
  // persist:appState has no fields here, so the language can come only from root:appState.
  expect(state.appState.language).toEqual({ code: 'fr' });
  expect(state.appState.userSessionId !== 'old').toBe(getsSessionId);
  // Without a version the text is parsed and the 7 moves from config_store_id to basket_store_id;
  // from versions 1 and 2 the stored string comes back untouched.
  expect(state.envConfigState.envConfigData).toEqual(
    getsStore
      ? { config_store_id: null, basket_store_id: 7, config_env_type: 'QA' }
      : envConfigData,
  );
  expect(state.takeawayListReducer).toMatchObject({ urlTown: 'York', initialLocationFetch: true });
  // The flat fields of the old record are folded into one chosenTime, whatever the version.
  expect(state.preorderState.chosenTime).toEqual({ storeId: 7, slot: SLOT, isShown: true });

  // A further run must not repeat the changes: were the session id renewed at each start, it would
  // differ here.
  app.store.dispatch(CART);
  const next = (await app.restart()).store.getState();
  expect(next.envConfigState).toEqual(state.envConfigState);
  expect(next.appState.userSessionId).toBe(state.appState.userSessionId);
});

it('starts on its own screens after a run that ended on the web view', async () => {
  const first = await startApp();
  first.store.dispatch(setAppLaunchAPIAction('FALLBACK_SCREEN', 'https://yumvia.test/'));
  const next = await first.restart();
  expect(next.store.getState().appState.initAPIStatus).toEqual({ status: 'NOT_STARTED' });

  // As earlier versions stored it.
  const older = { initAPIStatus: 'FALLBACK_SCREEN', shouldFallbackAppToWebView: true };
  // The old form is a bare string with a flag beside it, planted under both record names so that
  // neither can bring the web view back.
  const app = await restartWith(next, {
    root: { version: 2 },
    'root:appState': older,
    'persist:appState': { fields: older },
  });
  expect(app.store.getState().appState.initAPIStatus).toEqual({ status: 'NOT_STARTED' });
});

describe('clearing', () => {
  // The last column is the language expected afterwards: signing out keeps it, a reset drops it.
  it.each([
    ['signing out', 'phone', onLogoutAction(), 'fr'],
    ['signing out', 'site', onLogoutAction(), 'fr'],
    ['a reset', 'phone', restartAppAction(), undefined],
  ] as const)(
    '%s leaves nothing of the user on a %s, even when the app ends right after it',
    async (_, kind, action, code) => {
      const app = await startApp({ kind });
      // These slices are kept from before the sign-in, as the empty state that clearing has to
      // return to.
      const { basketState, profileState, savedCardsState } = app.store.getState();
      const record = { config_env_type: 'QA' };
      await app.signIn();
      app.store.dispatch(updateConfigurationAction(record));
      app.store.dispatch(FRENCH);
      app.store.dispatch(CART);
      app.store.dispatch(getCardDetailsSuccessAction([{ id: 4 }]));
      app.store.dispatch(deleteAllSavedCardsSuccessAction(true));
      await app.pass(2000);
      const { access_token } = app.store.getState().userSessionState;
      app.store.dispatch(action);
      // Clearing goes on after dispatch returns, so the checks wait until the session is gone.
      await app.until(({ userSessionState }) => !userSessionState.isUserLoginSuccess);
      expect((await storedTexts(app))['persist:profileState']).toBeNull();

      // Both the running store and that of a run begun with no time in between must be clear, so
      // clearing can't rely on a later write. The restart is awaited while the list is built,
      // before either store is checked.
      for (const { store } of [app, await app.restart({ afterMs: 0 })]) {
        const state = store.getState();
        expect(state).toMatchObject({ basketState, profileState, savedCardsState });
        // What is asked for next begins a session of nobody's.
        expect(state.userSessionState.access_token).not.toBe(access_token);
        expect(state.appState.language?.code).toBe(code);
        // The configuration belongs to the app and not to the user, so it outlasts a reset too.
        expect(state.envConfigState.envConfigData).toEqual(record);
      }
    },
  );

  // The limit lies between 23 and 25 hours, and a table without a time counts as too old.
  it.each([
    [23, true],
    [25, false],
    [undefined, false],
  ])('a table chosen %s hours ago is kept: %s', async (hours, isKept) => {
    const first = await startApp();
    // 23 hours are 82,800,000 ms before now; undefined stays undefined, so that record has no
    // time.
    const loadedAt = hours && new Date(Date.now() - hours * 3_600_000).toISOString();
    const { store } = await restartWith(first, {
      'root:dineInState': { selectedDineInTableId: 4, loadedAt },
    });
    store.dispatch(setAppConfiguratorAction({}));
    expect(store.getState().dineInState).toEqual(
      isKept ? expect.objectContaining({ selectedDineInTableId: 4 }) : {},
    );
  });
});

it('starts all workflows anew after a failure that stopped them, and only then', async () => {
  const starts = jest.fn();
  // doMock affects only modules loaded after it, so it has to come before startApp.
  jest.doMock('#/K3VBaseModule/Logs/YvLogsSaga', () => {
    const { spawn, takeEvery }: typeof import('typed-redux-saga') = require('typed-redux-saga');
    const fail = () => {
      throw new Error('uncaught');
    };
    return {
      *YvLogsSaga() {
        starts();
        // takeEvery forks fail as an attached task, so its error climbs through this saga and ends
        // the root saga.
        yield* takeEvery(CART.type, fail);
        yield* takeEvery(FRENCH.type, function* apart() {
          // A spawned task is detached: its error ends that task alone.
          yield* spawn(fail);
        });
      },
    };
  });
  const { store, signIn, until } = await startApp();
  jest.dontMock('#/K3VBaseModule/Logs/YvLogsSaga');
  store.dispatch(FRENCH);
  // The order matters: the count must still be 1 after the detached failure, so that the 2 below
  // can come only from CART.
  expect(starts).toHaveBeenCalledTimes(1);
  store.dispatch(CART);
  expect(starts).toHaveBeenCalledTimes(2);
  // Signing in and out needs sagas other than the replaced one, which shows that those run again
  // too.
  await signIn();
  store.dispatch(onLogoutAction());
  await until(({ userSessionState }) => !userSessionState.isUserLoginSuccess);
});
