/*
 * Tests what becomes of an action whose worker's code is not there yet. `launch` starts an app
 * without the inbox code, `block` makes downloads of a file fail, and `pass` moves the time on
 * past the pauses between tries. The tests then compare state, banners, requests and reported
 * failures. Together they cover code that comes at once, late, never or only after a sign-out, for
 * actions that serve the user, anyone or the background.
 */
import type { AppAction } from '#/App/allActions';
import { isAuthenticatedAction, onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { updateNotificationConsentAction } from '#/AppModules/AuthModule/ConsentActions';
import {
  deleteNotificationAction,
  getNotificationsAction,
} from '#/AppModules/NotificationModule/NotificationActions';
import { updateConnectionStatusAction } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import {
  addOnPushNotificationReceived,
  deleteThirdPartyNotification,
  deviceRegistrationAction,
} from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { unsubscribeAction } from '#/K3VBaseModule/AppState/StartupActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { type App, startApp } from '#/testing/startApp';

const INBOX = '#/AppModules/NotificationModule/NotificationWorkers';
const APP = '#/AppModules/StartupModule/AppWorkers';
const AUTH = '#/AppModules/AuthModule/AuthWorkers';
const TOKEN = 'device-1';
/**
 * Longer than the two pauses of a download, 500 and 2000 ms, so all three tries are over by then.
 */
const ALL_TRIES_MS = 3000;

const load = (page = 1) => getNotificationsAction(undefined, TOKEN, page);
const remove = (id: number) => deleteNotificationAction(id, undefined, TOKEN);

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
// A mock set with `doMock` would otherwise stay and block the file in the next test.
afterEach(() => {
  for (const file of [INBOX, APP, AUTH]) jest.dontMock(file);
});

/** The next downloads of a file fail. */
function block(file: string, times = Number.POSITIVE_INFINITY) {
  // An object, not a plain number, so that a test can set `failures` to 0 later and let the next
  // try through.
  const way = { failures: times };
  jest.doMock(file, () => {
    // The query is there so that a test can check that crash reports leave it out.
    if (way.failures-- > 0) throw new Error(`No way to ${file}?token=hush`);
    return jest.requireActual(file);
  });
  return way;
}

/** An app whose device has the notifications 1 to 3, and that has fetched no inbox code. */
async function launch() {
  const app = await startApp();
  app.store.dispatch(deviceRegistrationAction(TOKEN));
  await app.until((state) => state.pushNotificationState.fcmDeviceRegistrationResponse);
  // From here on `asked` tells only of requests that the test itself causes.
  app.service.local.forgetRequests();
  return {
    ...app,
    press: (...actions: AppAction[]) => actions.forEach(app.store.dispatch),
    inbox: () => app.store.getState().notificationState,
    asked: (path = '') =>
      app.service.local.requests(path).map(({ method, path }) => `${method} ${path}`),
  };
}

async function preload(app: Pick<App, 'load'>) {
  const { notificationWorkers } = await import('#/AppModules/NotificationModule/NotificationSaga');
  const { appWorkers } = await import('#/AppModules/StartupModule/AppSaga');
  await app.load(notificationWorkers, appWorkers);
}

// There is no `pass` between the press and the check: the worker has to run within the dispatch.
it('starts a loaded worker before dispatch returns', async () => {
  const app = await launch();
  await preload(app);
  const row = { id: 'pizza', moengageData: { id: '1', campaignId: 'pizza' } };
  app.press(deleteThirdPartyNotification(row));
  expect(app.banners).toEqual([enGb.DELETE_SUCCESS]);
});

// Each policy gets two actions in a row. With `leading` the second is dropped while the first
// runs, hence one request instead of two.
it.each([
  ['every', [remove(1), remove(2)], { requests: 2, path: 'notify_log/' }],
  ['latest', [load(1), load(2)], { requests: 2, path: 'notify_log' }],
  [
    'leading',
    [unsubscribeAction('ann@example.com'), unsubscribeAction('bob@example.com')],
    { requests: 1, path: 'unsubscribe' },
  ],
])('%s: actions that had to wait end as with loaded workers', async (_, actions, expected) => {
  // Runs the same presses in a fresh app and gathers all that can be seen of them. The action
  // types are sorted, because a worker that starts late puts its actions in other places among the
  // rest.
  async function outcome(prepare: (app: Pick<App, 'load'>) => unknown) {
    const app = await launch();
    await prepare(app);
    app.press(...actions);
    await app.pass(ALL_TRIES_MS);
    expect(app.asked(expected.path)).toHaveLength(expected.requests);
    const { banners, actions: all } = app;
    return {
      asked: app.asked(),
      inbox: app.inbox(),
      banners,
      all: all.map(({ type }) => type).sort(),
    };
  }

  const loaded = await outcome(preload);
  expect(await outcome(() => {})).toEqual(loaded);
  // One failure for each file: the first try fails, and the second, 500 ms later, brings the code.
  expect(await outcome(() => [block(INBOX, 1), block(APP, 1)])).toEqual(loaded);
});

it('takes presses back and says so when the code stays away; the next press tries anew', async () => {
  const app = await launch();
  const way = block(INBOX);
  const [old, fresh] = [{ id: 'old' }, { id: 'fresh' }];
  const messages = () => app.store.getState().pushNotificationState.brazeNotificationList;
  app.press(addOnPushNotificationReceived(old));
  // Taken after the first message and before the presses, as the inbox has to look like this again
  // once they are taken back.
  const before = app.inbox();

  app.press(load(), remove(1), deleteThirdPartyNotification(old));
  await app.pass(1000);
  // Comes between the tries at 500 and 2500 ms, so it lies after the presses that will be taken
  // back. It has to survive that.
  app.press(addOnPushNotificationReceived(fresh));
  expect(app.inbox().loadState).toBe(UI_STATE_TYPES.LOADING);
  expect(messages()).toEqual([fresh]);

  await app.pass(ALL_TRIES_MS);
  expect(app.banners).toEqual([enGb.GENERIC_ERROR_MSG]);
  expect(app.inbox()).toEqual(before);
  // `old` is back although its removal had already shown, and `fresh` is still there: only the
  // given-up actions are undone.
  expect(messages()).toEqual([fresh, old]);

  const { recordedCalls } = await import('#/platform/services/recorder');
  const reports = JSON.stringify(recordedCalls('crash reports'));
  expect(reports).toContain('No way to');
  expect(reports).not.toContain('hush');
  // Three presses waited for one file, so there is one failure and one banner, not three.
  expect(app.takeFailures()).toHaveLength(1);

  way.failures = 0;
  app.press(load());
  await app.pass(0);
  expect(app.inbox().notificationsList).toHaveLength(3);
  // Only the new press asks the server; the load that was taken back doesn't run after all.
  expect(app.asked('notify_log')).toHaveLength(1);
});

it('gives up a download that hangs', async () => {
  const app = await launch();
  // biome-ignore lint/suspicious/noThenProperty: an import of this never ends
  jest.doMock(INBOX, () => ({ __esModule: true, then() {} }));
  app.press(load());
  // An import that never ends doesn't fail either, so no second try comes. The time limit in
  // `download` is what ends the wait.
  await app.pass(30_000);
  expect(app.banners).toEqual([enGb.GENERIC_ERROR_MSG]);
  expect(app.inbox().loadState).toBe(UI_STATE_TYPES.INITIAL);
  expect(app.takeFailures()).toHaveLength(1);
});

it('looks for a newer page when somebody waits for code that stays away, and only then', async () => {
  const app = await launch();
  await app.signIn();
  const renewPage = jest.fn(async () => {});
  // Set on the module's own exports, so that code which looks the function up there when it calls
  // it gets the mock.
  Object.assign(jest.requireActual('#/platform/page/renewPage'), { renewPage });
  const { besideLate, callLate, guarded } = await import('./beside');
  const fetchNothing = async (): Promise<{ work(): Generator }> => {
    throw new Error('No way to it');
  };
  block(INBOX);
  block(AUTH);
  app.press(onLogoutAction());
  await app.run(() => besideLate(fetchNothing, 'work'));
  await app.pass(ALL_TRIES_MS);
  expect(renewPage).not.toHaveBeenCalled();
  app.press(load());
  // `callLate` throws the failure again after renewing the page, so `guarded` has to catch and
  // report it.
  await app.run(() => guarded(() => callLate(fetchNothing, 'work')));
  await app.pass(ALL_TRIES_MS);
  // Once for the inbox press and once for `callLate`. The sign-out's worker and `besideLate`
  // failed too, which makes four failures, but nobody waits for those.
  expect(renewPage).toHaveBeenCalledTimes(2);
  expect(app.takeFailures()).toHaveLength(4);
});

it('runs no press of a user who has signed out meanwhile, but one that serves anyone', async () => {
  const app = await launch();
  await app.signIn();
  // All three are dispatched before any download can end, so the sign-out finds both presses still
  // waiting.
  app.press(remove(1), unsubscribeAction('ann@example.com'), onLogoutAction());
  await app.pass(ALL_TRIES_MS);
  expect(app.store.getState().profileState.profileResponse).toBeNull();
  // The reducer had already marked the notification as being deleted; taking the press back
  // removes the mark.
  expect(app.inbox().deletingIds).toEqual([]);
  expect(app.banners).toContain(enGb.GENERIC_ERROR_MSG);
  expect(app.asked('notify_log')).toEqual([]);
  expect(app.asked('unsubscribe')).toHaveLength(1);
});

// Taking back works out the state as if the consent had never come. The sign-out must still count
// in that, or the signed-in state would return.
it('brings nothing of a user back when his press is taken back after his sign-out', async () => {
  const app = await launch();
  const { authState } = app.store.getState();
  await app.signIn();
  const consent = updateNotificationConsentAction(1, undefined, 1, 'OPT-IN', 'push');
  app.press(isAuthenticatedAction(true), consent, onLogoutAction());
  expect(app.banners).toEqual([enGb.GENERIC_ERROR_MSG]);
  // The second round looks at the state after a restart, so nothing of the user may come back from
  // storage either.
  for (const { store } of [app, await app.restart()])
    expect(store.getState().authState).toEqual(authState);
});

it('keeps work of the background without a word until the connection is back', async () => {
  const app = await launch();
  await app.signIn();
  const way = block(AUTH);
  app.press(onLogoutAction());
  await app.pass(ALL_TRIES_MS);
  expect(app.asked('logout')).toEqual([]);
  // The failure is reported although the person is told nothing.
  expect(app.takeFailures()).toHaveLength(1);

  way.failures = 0;
  // Unblocking alone starts nothing. It is this action that makes the saga fetch again for what is
  // still kept, and the sign-out's request follows.
  app.press(updateConnectionStatusAction(true, false));
  await app.pass(0);
  expect(app.asked('logout')).toHaveLength(1);
  expect(app.banners).toEqual([]);
});
