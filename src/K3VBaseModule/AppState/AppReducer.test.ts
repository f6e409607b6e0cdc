/*
 * Checks the app slice by running short lists of actions through the reducer, from a fresh
 * starting state each time. The cases cover what differs between the customer and market flavours,
 * how the launch status holds on to a fallback page, and how a search treats the postcode.
 */
import { type Flavour, loadBuild } from '#/testing/loadBuild';
import type { AppState } from './AppModels';

/** The slice after some actions, in an app of the given flavour. */
function after(flavour: Flavour, ...actions: object[]): AppState {
  // The flavour is set before the reducer is required; an import at the top would load the reducer
  // first.
  loadBuild({ flavour });
  const { appReducer } = require('./AppReducer');
  // The empty action matches no case, so it yields the starting state on which the listed actions
  // are folded.
  return actions.reduce((state, action) => appReducer(state, action), appReducer(undefined, {}));
}

const opened = {
  type: 'store_config_success',
  payload: { id: 1, name: 'Curry Hut', town: 'York' },
};

test.each(['reset_store_config', 'reset_store_and_basket_config', 'reset_expired_basket'])(
  '%s forgets the takeaway, but never that of its own app',
  (type) => {
    expect(after('market', opened, { type }).storeConfigResponse).toBeNull();
    expect(after('customer', opened, { type }).storeConfigResponse).toEqual(opened.payload);
  },
);

test('an app is named after its takeaway or after its site', () => {
  const site = { type: 'get_initial_config_web', payload: { result: {}, appName: 'Yumvia' } };
  expect(after('customer', opened, site).appName).toBe('Curry Hut');
  // The second payload has no name, so the first one's "Curry Hut" must not linger.
  expect(after('customer', opened, { ...opened, payload: { id: 1 } }).appName).toBe('');
  expect(after('market', site, opened).appName).toBe('Yumvia');
});

describe('the web page in place of the app', () => {
  const page = { status: 'FALLBACK_SCREEN', fallbackUrl: 'https://yumvia.test/' };
  const launch = (payload: string, fallbackUrl?: string) => ({
    type: 'app_launch_api_actions',
    payload,
    fallbackUrl,
  });
  const wanted = launch(page.status, page.fallbackUrl);

  // Every row first asks for the fallback page, then sends one more action. Rows that expect page
  // show what must not displace it, even a launch that completes; the URL given as the text "null"
  // must end as a real null.
  test.each([
    ['the takeaway', launch('COMPLETED'), page],
    ['no takeaway', launch('FAILED'), page],
    ['gates', { type: 'country_base_feature_gate_success' }, page],
    ['another page', launch(page.status, 'null'), { ...page, fallbackUrl: null }],
    ['a country without one', { type: 's3_config_success' }, { status: 'NOT_STARTED' }],
    ['a new start', { type: 'app_initial_setup_action' }, { status: 'NOT_STARTED' }],
    ['no country', launch('SHOW_COUNTRY_PICK'), { status: 'SHOW_COUNTRY_PICK' }],
  ])('after %s', (_event, action, status) => {
    expect(after('market', wanted, action).initAPIStatus).toEqual(status);
  });
});

test('a search without a postcode keeps the last one', () => {
  const found = { type: 'get_takeaway_list_success' };
  // The second search carries no postcode, and the first one's is stored in upper case.
  const state = after('market', { ...found, selectedPostcode: 'yo1 7hh' }, found);
  expect(state.selectedPostcode).toBe('YO1 7HH');
});
