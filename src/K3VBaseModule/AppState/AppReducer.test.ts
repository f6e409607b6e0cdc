import type { AppState } from './AppModels';

/** The slice after some actions, in an app of the given flavour. */
function after(flavour: 'YUMVIA' | 'CUSTOMER', ...actions: object[]): AppState {
  jest.resetModules();
  process.env.EXPO_PUBLIC_APP_TYPE = flavour;
  const { appReducer } = require('./AppReducer');
  return actions.reduce((state, action) => appReducer(state, action), appReducer(undefined, {}));
}

const opened = {
  type: 'store_config_success',
  payload: { id: 1, name: 'Curry Hut', town: 'York' },
};

test.each(['reset_store_config', 'reset_store_and_basket_config', 'reset_expired_basket'])(
  '%s forgets the takeaway, but never that of its own app',
  (type) => {
    expect(after('YUMVIA', opened, { type }).storeConfigResponse).toBeNull();
    expect(after('CUSTOMER', opened, { type }).storeConfigResponse).toEqual(opened.payload);
  },
);

test('an app is named after its takeaway or after its site', () => {
  const site = { type: 'get_initial_config_web', payload: { result: {}, appName: 'Yumvia' } };
  expect(after('CUSTOMER', opened, site).appName).toBe('Curry Hut');
  expect(after('CUSTOMER', opened, { ...opened, payload: { id: 1 } }).appName).toBe('');
  expect(after('YUMVIA', site, opened).appName).toBe('Yumvia');
});

test('the web view stands in only while the last launch status asks for it', () => {
  const fallback = { type: 'app_launch_api_actions', payload: 'FALLBACK_SCREEN' };
  expect(after('YUMVIA', { ...fallback, fallbackUrl: 'null' })).toMatchObject({
    shouldFallbackAppToWebView: true,
    fallbackUrl: null,
  });
  expect(after('YUMVIA', fallback, { ...fallback, payload: 'FAILED' })).toMatchObject({
    shouldFallbackAppToWebView: false,
    initAPIStatus: 'FAILED',
  });
});

test('a search without a postcode keeps the last one', () => {
  const found = { type: 'get_takeaway_list_success' };
  const state = after('YUMVIA', { ...found, selectedPostcode: 'yo1 7hh' }, found);
  expect(state.selectedPostcode).toBe('YO1 7HH');
});
