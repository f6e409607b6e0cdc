/*
 * Runs the real log and tag manager modules together as the site would, and compares what lies in
 * the data layer afterwards. Each `loadPage` stands for a fresh page load with an empty layer,
 * while `mockStored` plays the browser's storage and lasts from one load to the next within a
 * test. That is how the second test can bring a visitor back with an earlier choice.
 */
import { loadBuild } from '#/testing/loadBuild';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outside variables only if
 * their names start with `mock`.
 */
const mockStored = new Map<string, string>();
jest.mock('#/platform/page/browserPage', () => ({
  browserPage: {
    ...jest.requireActual('#/platform/page/browserPage').browserPage,
    readLocal: (key: string) => mockStored.get(key) ?? null,
    writeLocal: (key: string, text: string) => mockStored.set(key, text),
  },
}));

function leavePage() {
  Reflect.deleteProperty(globalThis, 'document');
  Reflect.deleteProperty(globalThis, 'dataLayer');
}

/** The site's modules in a page that has just been loaded. */
function loadPage() {
  leavePage();
  // Must come before the requires, so that the modules are evaluated for the site's build.
  loadBuild({ kind: 'site' });
  const log: typeof import('./AnalyticsLog') = require('./AnalyticsLog');
  const manager: typeof import('./TagManager') = require('./TagManager');
  const page: { document?: object; dataLayer?: unknown[] } = globalThis as object;
  page.document = {};
  page.dataLayer = [];
  // Commands lie in the layer as array-like objects with a key '0'; they are made real arrays so
  // that they can be compared.
  const entries = () =>
    page.dataLayer?.map((entry) => ('0' in Object(entry) ? Array.from(entry as never) : entry));
  return { ...log, ...manager, entries };
}

beforeEach(() => mockStored.clear());
afterEach(leavePage);

it('hands the tag manager the shop events, each in its form', () => {
  const { logEvent, logEventWithName, logError, logNonFatalEvent, entries } = loadPage();
  // 'select_item' is renamed to 'view_item', an item event, which is why an entry that empties
  // `ecommerce` comes first.
  logEvent('menu', 'select_item', { id: 1 });
  logEventWithName('conversion', { send_to: 'x' });
  logEventWithName('order_success', { email: 'a@mail.test' });
  // The token must be missing from the entry that this makes.
  logEventWithName('login', { method: 'email', api_token: 'abc' });
  // This and 'api_error' aren't among the expected events, and non-fatal reports stop early on the
  // web, so these three calls add nothing.
  logEventWithName('take_me_home');
  logError('api_error');
  logNonFatalEvent();
  expect(entries()).toEqual([
    { ecommerce: null },
    { event: 'view_item', ecommerce: { id: 1, screen_name: 'menu', category: 'click' } },
    { event: 'conversion', send_to: 'x' },
    { event: 'order_success', enhanced_conversion_data: { email: 'a@mail.test' } },
    { event: 'login', ecommerce: { method: 'email' } },
  ]);
});

it('starts with what the visitor chose before, and sends nothing that was refused', () => {
  const first = loadPage();
  expect(first.isDataLayerHasConsent()).toBe(false);
  first.setDefaultConsent();
  expect(first.isDataLayerHasConsent()).toBe(true);
  const allowed = JSON.parse(mockStored.get('consentMode') ?? '');
  expect(first.entries()).toEqual([['consent', 'default', allowed]]);
  expect(new Set(Object.values(allowed))).toEqual(new Set(['granted']));

  const choice = { ...allowed, analytics_storage: 'denied' };
  mockStored.set('consentMode', JSON.stringify(choice));
  const next = loadPage();
  next.setDefaultConsent();
  // 'login' would normally be pushed; with analytics storage denied, the consent command must
  // remain the only entry.
  next.logEventWithName('login');
  expect(next.entries()).toEqual([['consent', 'default', choice]]);
});
