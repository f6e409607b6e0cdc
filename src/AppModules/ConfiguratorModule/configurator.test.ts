/*
 * Checks that switching the back end drops the old session and basket, that test environments give
 * the right record for each flavour, and which forms may be saved. Modules under test are imported
 * inside each test, after its mocks or its build are in place.
 */
import { loadBuild } from '#/testing/loadBuild';
import { startApp } from '#/testing/startApp';

const record = { config_base_url: 'https://api-qa.yumvia.test', config_env_type: 'QA' };

it('another back end starts without the old session and basket', async () => {
  const restart = jest.fn();
  const app = await startApp();
  // Unlike jest.mock, doMock isn't hoisted, so it has to run before the import below; otherwise
  // the real restart would be called.
  jest.doMock('#/platform/device/restart', () => ({ restart }));
  const { switchEnvironment } = await import('./Utils/switchEnvironment');
  app.store.dispatch({ type: 'create_basket_success', payload: { resource_id: '9' } });
  app.store.dispatch({ type: 'set_user_profile_action', payload: { refresh_token: 'old' } });
  await switchEnvironment(record);
  expect(restart).toHaveBeenCalledTimes(1);

  const next = await app.restart({ afterMs: 0 });
  // The saved state may come back a moment after the start, so the checks wait until the
  // configuration is there.
  await next.until((held) => held.envConfigState.envConfigData);
  const state = next.store.getState();
  expect(state.envConfigState.envConfigData).toEqual(record);
  expect(state.userSessionState.refresh_token).toBeFalsy();
  expect(state.basketState.createBasketResponse).toBeNull();
});

// Values are store id, franchise id, franchise host and type. The type isn't the environment's
// name: PRE_PROD gives LIVE and SIT gives QA.
it.each([
  ['market', 'Tarn By', 'PRE_PROD', [null, '26', 'tarnby.test', 'LIVE']],
  ['franchise', 'Munchara', 'QA', [null, '243', 'qa-munchara.test', 'QA']],
  ['customer', 'Tavola', 'SIT', ['8051222', null, null, 'QA']],
] as const)(
  'test runs of the %s app "%s" get the values of %s',
  async (flavour, name, environment, values) => {
    loadBuild({ flavour });
    const { automationRecord, environmentOf } = await import('./Utils/automationRecord');
    const made = automationRecord(environment, name);
    expect([
      made.config_store_id,
      made.config_franchise_id,
      made.config_franchise_host,
      made.config_env_type,
    ]).toEqual(values);
    // The way back has to agree: the address of the record leads to the environment it was made
    // for.
    expect(environmentOf(made.config_base_url ?? '')).toBe(environment);
  },
);

it.each([
  ['https://api-qa.yumvia.test', true],
  ['http://10.0.0.7:8080/api', true],
  ['', false],
  ['api-qa.yumvia.test', false],
  ['https://', false],
  ['javascript:alert(1)', false],
])('the address %j can be saved: %s', async (address, isUsable) => {
  // In the customer flavour canSave also asks for a store id, which the last check relies on.
  loadBuild({ flavour: 'customer' });
  const { canSave, formOf } = await import('./Utils/configuratorForm');
  // The store id is filled in, so in the first check the address alone decides.
  const form = formOf({ config_store_id: '817431' }, null);
  expect(canSave({ ...form, ENVIRONMENT: address })).toBe(isUsable);
  expect(canSave({ ...form, ENVIRONMENT: address, 'STORE ID': '' })).toBe(false);
});

it('a franchise that the marketplace never had is not made up as an empty one', async () => {
  loadBuild();
  const { formOf, recordOf } = await import('./Utils/configuratorForm');
  expect(recordOf(formOf({}, null))).toMatchObject({
    config_franchise_id: null,
    config_franchise_host: null,
  });
});
