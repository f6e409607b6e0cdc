import { startFlavour } from '#/testing/startFlavour';
import type { ApiRequest } from './NetworkModels';

const UK = {
  type: 's3_config_success',
  payload: {
    country: { id: 1, iso: 'GB', name: 'United Kingdom' },
    language: { default: { code: 'en-gb' } },
    region: { id: '3' },
  },
};
const IRELAND = { type: 'manual_country_switch', payload: 'ireland' };
const FRENCH = { type: 'update_language_success', language: { code: 'fr', key: 'fr' } };
const TOKENS = { access_token: 'access-of-ann', access_expires_in: 3600 };

type App = Parameters<typeof startFlavour>;
type Headers = Readonly<Record<string, unknown>>;
type Actions = readonly { readonly type: string; readonly [field: string]: unknown }[];

const GROUP_ORDER: Actions = [
  { type: 'update_basket_id', basketID: 'B7' },
  { type: 'set_group_order_id', groupOrdering: true },
];
const EVENT_ORDER: Actions = [
  { type: 'store_config_success', payload: { is_event_ordering_enabled: true } },
  { type: 'event_order_info', payload: [], eventOrderFlow: true },
  { type: 'save_event_details', eventId: 4 },
];

async function headersOf(
  app: App,
  url: string,
  rest: Partial<ApiRequest> = {},
  before: Actions = [],
) {
  const { store } = startFlavour(...app);
  await store.persistor.restored;
  const actions = [
    UK,
    IRELAND,
    FRENCH,
    { type: 'session_reset_refresh_token_success', payload: TOKENS },
    ...before,
  ];
  for (const action of actions) store.dispatch(action);
  const { runSaga }: typeof import('redux-saga') = require('redux-saga');
  const { addToRequest }: typeof import('./requestHeaders') = require('./requestHeaders');
  const task = runSaga(store, addToRequest, { method: 'GET', url, ...rest });
  const { config }: ApiRequest = await task.toPromise();
  expect(config?.params).toEqual({ sid: store.getState().appState.userSessionId });
  const { deviceInfo, ...headers } = config?.headers ?? {};
  expect(JSON.parse(String(deviceInfo))).toMatchObject({ product_id: '1' });
  return headers;
}

const SESSION = { Authorization: 'Bearer access-of-ann', passport: '1' };
const PLACE = { locale: 'united kingdom' };
const TAVOLA = { store: '817431', ...PLACE, language: 'fr', region: '3' };
const own = (store: number) => ({ config: { headers: { store } } });

it.each<[App, string, Partial<ApiRequest>, Headers, Actions?]>([
  [['customer'], 'consumer/menu', {}, TAVOLA],
  [['customer'], 'https://yumvia.test/lang/native/fr.json', {}, {}],
  [['customer'], 'consumer/menu', { isLocaleNeeded: false }, { store: '817431' }],
  [
    ['customer', 'site'],
    'consumer/menu',
    own(5),
    { store: 'sit-tavola.test', ...PLACE, language: 'fr', region: '3' },
  ],
  [
    ['customer', 'site'],
    '/consumer/takeaway/rating',
    own(5),
    { store: 5, ...PLACE, language: 'fr', region: '3' },
  ],
  [['franchise'], 'consumer/menu', {}, { franchise: '19', ...PLACE }],
  [
    ['franchise', 'site'],
    'consumer/menu',
    own(5),
    { franchise: 'sit-munchara.test', store: 5, ...PLACE },
  ],
  [
    ['market'],
    'consumer/menu',
    own(5),
    { franchise: '2461', store: 5, ...PLACE, language: 'en-gb' },
  ],
  [
    ['market'],
    'location/initial',
    { params: { isManualSwitch: true } },
    { franchise: '2461', locale: 'ireland', language: 'en-gb' },
  ],
  [['market'], 'location/initial', {}, { franchise: '2461' }],
  [['customer'], '/consumer/cart/B7', {}, { ...TAVOLA, group_id: 'B7' }, GROUP_ORDER],
  [['customer'], 'consumer/menu', {}, TAVOLA, GROUP_ORDER],
  [['customer'], 'checkout/order', {}, { ...TAVOLA, event_ordering: true }, EVENT_ORDER],
  [['customer'], 'consumer/menu', {}, TAVOLA, EVENT_ORDER],
  [['franchise'], 'checkout/order', {}, { franchise: '19', ...PLACE }, EVENT_ORDER],
])('tells the back end in %j for %s %j: %j', async (app, url, request, headers, before = []) => {
  expect(await headersOf(app, url, request, before)).toEqual({ ...headers, ...SESSION });
});

it('leaves the session out of a call that needs none', async () => {
  const headers = await headersOf(['customer'], 'consumer/menu', { isAccessTokenRequired: false });
  expect(headers).not.toHaveProperty('Authorization');
  expect(headers).not.toHaveProperty('passport');
});
