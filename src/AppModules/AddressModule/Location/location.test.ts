/*
 * Exercises the location code in an app started with a chosen device kind and position, passing
 * time by app.pass rather than waiting for it. Each test calls startApp first and imports the
 * modules it tests afterwards. The tables cover the timing of the two managers, the permission
 * answers and the platforms' ways to switch location on; the last group follows a fix through the
 * store.
 */
import { type Launch, startApp } from '#/testing/startApp';
import { TAKEAWAY_SEARCH_LIST_TYPE } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';

/**
 * Keeps the first detail of each recorded system call, so the length counts the dialogs and the
 * content shows what was offered.
 */
const systemDialogs = async () =>
  (await import('#/platform/services/recorder'))
    .recordedCalls('system')
    .map(({ details }) => details[0]);

// The last two columns belong to the precise and the patient manager, in that order. With 'coarse'
// the first wants a fix at most 10 ms old and gives up after 5 s, while the second takes the older
// one at once; with 'none' each runs to its own timeout, 5 s and 20 s.
test.each<[Launch['position'], string, string]>([
  ['york', 'fix at 0 s', 'fix at 0 s'],
  ['coarse', 'failure at 5 s', 'fix at 0 s'],
  ['none', 'failure at 5 s', 'failure at 20 s'],
  ['off', 'off at 0 s', 'off at 0 s'],
  ['refused', 'failure at 0 s', 'failure at 0 s'],
])('with the position %s the precise manager has a %s', async (position, ...expected) => {
  const app = await startApp({ position });
  const { AdvanceLocationManager, LocationManager } = await import('./locationManagers');
  const { checkIfLocationFailure } = await import('./locationFailures');
  const start = Date.now();
  const dropped = jest.fn();
  const answers = [AdvanceLocationManager, LocationManager].map((manager) => {
    const heard: string[] = [];
    const hear = (what: string) => heard.push(`${what} at ${(Date.now() - start) / 1000} s`);
    manager.addLocationListener(
      () => hear('fix'),
      (failure) => hear(checkIfLocationFailure(failure) ? 'off' : 'failure'),
    );
    // Cancelled before the device can answer: the lookup still runs, but neither callback may be
    // called.
    manager.addLocationListener(dropped, dropped).cancel();
    return heard;
  });
  // Longer than the 20 s timeout, so every outcome is in before the comparison.
  await app.pass(30_000);
  expect(answers.flat()).toEqual(expected);
  expect(dropped).not.toHaveBeenCalled();
});

// After the position come checkOnly, the answer with returnStatus, and how many times the user was
// asked. Only 'denied' without checkOnly leads to a question; 'blocked' is final.
test.each<[Launch['position'], boolean, boolean | string, number]>([
  ['york', false, true, 0],
  ['unasked', true, 'denied', 0],
  ['unasked', false, 'denied', 1],
  ['refused', false, 'blocked', 0],
])('access %s, only checking: %s', async (position, checkOnly, answer, questions) => {
  await startApp({ position });
  const { isGPSLocationEnabled } = await import('./locationAccess');
  expect(await isGPSLocationEnabled(checkOnly, true)).toBe(answer);
  expect(await systemDialogs()).toHaveLength(questions);
  // Without returnStatus the words for a refusal become plain false.
  expect(await isGPSLocationEnabled(true)).toBe(answer === true);
});

test.each<[Launch['kind'], RegExp]>([
  ['phone', /^\[{"message":.*"buttons":\["[^"]+","Turn on"\]}\]$/i],
  ['iphone', /^\[{"title":"Settings › Yumvia"/],
  ['site', /^\[\]$/],
])('with location off, the %s offers its own way to switch it on', async (kind, offered) => {
  const app = await startApp({ kind, position: 'off' });
  const onEnabled = jest.fn();
  (await import('./locationFailures')).showLocationFailure(onEnabled);
  // showLocationFailure doesn't return its promise, so pending work gets a turn here before the
  // dialogs are read.
  await app.pass(0);
  expect(JSON.stringify(await systemDialogs())).toMatch(offered);
  expect(onEnabled).not.toHaveBeenCalled();
});

test('settings that don’t open say why', async () => {
  const app = await startApp({ kind: 'iphone' });
  const { systemSettings } = await import('#/platform/device/systemSettings');
  jest.spyOn(systemSettings, 'openAppPage').mockRejectedValue(new Error('Settings are locked'));
  await (await import('./locationFailures')).showLocationFailureIOS();
  expect(app.banners).toEqual(['Settings are locked']);
});

describe('an app that lists takeaways without asking where', () => {
  it('takes one fix, sorts by it and notes its address', async () => {
    const app = await startApp();
    (await import('./locateForListing')).locateForListing(app.store.dispatch);
    const place = await app.until(({ addressState }) => addressState.currentLocation);
    expect(place?.formatted_address).toContain('York');
    expect(app.store.getState().appState.lastKnownUserLocation?.latitude).toBeCloseTo(53.96, 1);
    expect(app.actions.map(({ type }) => type)).toContain(
      TAKEAWAY_SEARCH_LIST_TYPE.RESET_TAKEAWAY_LIST_BY_FILTER_SIMPLE_LISTING,
    );
  });

  // The stop comes before the permission answer, so this covers the isStopped check and not the
  // cancelling of a listener.
  it('starts no fix once it has been stopped', async () => {
    const app = await startApp();
    (await import('./locateForListing')).locateForListing(app.store.dispatch)();
    await app.pass(1000);
    expect(app.store.getState().appState.lastKnownUserLocation).toBeNull();
  });
});
