/*
 * Checks what a restart makes of stored texts, good and damaged. Most tests start one app, then
 * use `restartWith` to start another on texts written by hand or built from the first app's
 * slices, and look at the state of the second store. The last one turns this round: it restarts an
 * app on its own records and expects every stored field back, so a filter that is too strict fails
 * there.
 */
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { startApp } from '#/testing/startApp';
import { restartWith } from '#/testing/storedTexts';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  // `spyOn` hands back a spy that is already there, old calls included. Without the clear, the
  // check that nothing was logged could fail for an earlier test.
  jest.spyOn(console, 'error').mockImplementation().mockClear();
});

const ROW = { id: 1 };

// Each row gives slice, field, stored value and restored value. A wrong value is dropped whole and
// the field starts afresh, while a list loses only its bad entries: `[null, ROW, 'x', []]` keeps
// just `ROW`, since a row must be a record.
it.each<[string, string, unknown, unknown]>([
  ['basketState', 'cartItems', { length: 1 }, []],
  ['basketState', 'cartItems', null, []],
  ['basketState', 'cartItems', [null, ROW, 'x', []], [ROW]],
  ['basketState', 'customFieldErrors', [], {}],
  ['basketState', 'viewBasketResponse', 'x', null],
  ['basketState', 'viewBasketResponse', { item: [null, ROW] }, { item: [ROW] }],
  ['basketState', 'custom_fields', ROW, null],
  ['basketState', 'groupName', ROW, null],
  ['addressState', 'selectedOrderType', 5, null],
  ['homeState', 'previousOrderId', [7, '8', ROW], [7, '8']],
  ['landingState', 'countryList', { data: [ROW] }, { data: [ROW] }],
  ['landingState', 'countryList', null, []],
  ['appConfiguratorState', 'product_types', null, null],
])('%s.%s stored as %j comes back as %j', async (slice, field, stored, restored) => {
  const first = await startApp({ kind: 'site' });
  const { store } = await restartWith(first, { [`root:${slice}`]: { [field]: stored } });
  expect(valueAt(store.getState(), [slice, field])).toEqual(restored);
});

it('loses to a damaged text only what it held', async () => {
  const first = await startApp();
  await first.signIn();
  const { userSessionState } = first.store.getState();
  const { store } = await restartWith(first, {
    'root:homeState': '{"a":',
    'root:walletState': '[1]',
    'persist:authState': 'x',
    'persist:profileState': { fields: 5 },
    'persist:appState': '',
  });
  expect(store.getState()).toMatchObject({
    userSessionState,
    profileState: { profileResponse: { id: 700001 } },
  });
  // The damage must not pass in silence either.
  expect(first.takeFailures()).not.toEqual([]);
});

it.each([[5], ['x'], [null], [[null, 'x']], [{ data: [null] }]])(
  'starts without a failure when every stored field holds %j',
  async (damage) => {
    const first = await startApp();
    // Writes the damage twice for each slice, since a `root:` record holds the fields directly and
    // a `persist:` record holds them under `fields`.
    const records = Object.entries(first.store.getState()).flatMap(([slice, held]) => {
      const fields = Object.fromEntries(Object.keys(held).map((name) => [name, damage]));
      return [
        [`root:${slice}`, fields],
        [`persist:${slice}`, { fields }],
      ];
    });
    const { store, until, pass } = await restartWith(first, Object.fromEntries(records));
    store.dispatch(appInitialSetupAction());
    await until(({ appState }) => appState.s3ConfigResponse?.country?.iso === 'GB');
    // Gives work that starts after the configuration has come five more seconds to trip over a
    // damaged field.
    await pass(5000);
    expect(console.error).not.toHaveBeenCalled();
  },
);

it.each(['market', 'franchise', 'customer'] as const)(
  'drops nothing of what the %s site has stored itself',
  async (flavour) => {
    const app = await startApp({ flavour, kind: 'site' });
    await app.signIn();
    app.store.dispatch(appInitialSetupAction());
    await app.until(({ appState }) => appState.s3ConfigResponse);
    const next = await app.restart({ afterMs: 10_000 });
    const { isInRoot, isNeverStored } = await import('./PersistedSlices');
    const [before, after] = [app, next].map(({ store }) =>
      Object.entries(store.getState())
        .filter(([name]) => isInRoot(name))
        .map(([name, slice]) => {
          const stored = Object.entries(slice).filter(([field]) => !isNeverStored(name, field));
          // The round trip through JSON brings both sides to what a text can hold; a field that is
          // undefined disappears, for example.
          return JSON.parse(JSON.stringify({ [name]: Object.fromEntries(stored) }));
        }),
    );
    expect(after).toMatchObject(before ?? []);
  },
);
