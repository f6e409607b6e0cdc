import type { AppAction } from '#/App/allActions';
import {
  createBasketSuccessAction,
  setGroupOrderCreationAction,
} from '#/AppModules/BasketModule/BasketActions';
import {
  eventOrderInfoAction,
  saveEventDetailsAction,
} from '#/AppModules/EventOrderModule/EventOrderActions';
import { storeConfigResponseAction } from '#/K3VBaseModule/AppState/StartupActions';
import {
  manualCountrySwitchAction,
  s3ConfigSuccessAction,
  updateLanguageSuccessAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { sessionResetRefreshTokenSuccessAction } from '#/K3VBaseModule/Session/SessionActions';
import type { Build } from '#/testing/loadBuild';
import { startApp } from '#/testing/startApp';
import type { ApiRequest } from './NetworkModels';

const UK = s3ConfigSuccessAction({
  country: { id: 1, iso: 'GB', name: 'United Kingdom' },
  language: { default: { name: 'English', code: 'en-gb', key: 'en' } },
  region: { id: '3' },
});
const IRELAND = manualCountrySwitchAction('ireland');
const FRENCH = updateLanguageSuccessAction({ name: 'Français', code: 'fr', key: 'fr' });
const TOKENS = sessionResetRefreshTokenSuccessAction({
  access_token: 'access-of-ann',
  access_expires_in: 3600,
});

type App = [Build['flavour'], Build['kind']?];
type Headers = Readonly<Record<string, unknown>>;
type Actions = readonly AppAction[];

const GROUP_ORDER: Actions = [
  createBasketSuccessAction({ payload: { resource_id: 'B7' } }),
  setGroupOrderCreationAction({ value: true, name: null, data: null }),
];
const EVENT_ORDER: Actions = [
  storeConfigResponseAction({ is_event_ordering_enabled: true }),
  eventOrderInfoAction([], true),
  saveEventDetailsAction({
    eventId: 4,
    eventSlots: [],
    eventType: null,
    eventDate: '2026-06-06',
    slotInterval: 15,
    endTime: '20:00',
    basketPreOrderSlots: [],
  }),
];

async function headersOf(
  [flavour, kind]: App,
  url: string,
  rest: Partial<ApiRequest> = {},
  before: Actions = [],
) {
  const { store, run } = await startApp({ flavour, kind, page: { host: 'site.test' } });
  for (const action of [UK, IRELAND, FRENCH, TOKENS, ...before]) store.dispatch(action);
  const { addToRequest } = await import('./requestHeaders');
  const { config } = await run(() => addToRequest({ method: 'GET', url, ...rest }));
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
    { store: 'site.test', ...PLACE, language: 'fr', region: '3' },
  ],
  [
    ['customer', 'site'],
    '/consumer/takeaway/rating',
    own(5),
    { store: 5, ...PLACE, language: 'fr', region: '3' },
  ],
  [['franchise'], 'consumer/menu', {}, { franchise: '19', ...PLACE }],
  [['franchise', 'site'], 'consumer/menu', own(5), { franchise: 'site.test', store: 5, ...PLACE }],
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

it.each([
  ['/reset-password/s3cret', ''],
  ['/socialv1/s3cret/s3cret', ''],
  ['/order-tracking/900001', '?token=s3cret'],
])('tells nobody the key in the address of the page: %s%s', async (path, query) => {
  const { run } = await startApp({ kind: 'site', page: { host: 'site.test', path, query } });
  const { addToRequest } = await import('./requestHeaders');
  const { config } = await run(() => addToRequest({ method: 'GET', url: 'consumer/menu' }));
  const { deviceInfo } = config?.headers ?? {};
  expect(deviceInfo).toContain('http://site.test/');
  expect(deviceInfo).not.toContain('s3cret');
});

it('asks the file store, which is open to everybody, without a word of its own', async () => {
  const app = await startApp({ flavour: 'franchise', kind: 'site' });
  await app.signIn();
  const { apiCall } = await import('./apiCall');
  const { appBase } = await import('#/AppModules/StartupModule/AppNetwork');
  const { PreorderNetwork } = await import('#/AppModules/PreorderModule/PreorderNetwork');
  await app.run(() => apiCall(appBase.makeWebInitialConfig));
  await app.run(() => apiCall(PreorderNetwork.getPreOrderDates, { storeId: 817431 }));
  const requests = [
    ...app.service.local.requests('init/config'),
    ...app.service.local.requests('lookup/slots'),
  ];
  expect(requests.length).toBeGreaterThan(1);
  for (const { headers } of requests) expect(Object.keys(headers)).toEqual(['accept']);
});
