/*
 * Plays the start of the app against a local service, from the first action to the finished
 * configuration, for the three flavours on phone and site. The usual path is startApp, then a
 * fault if one is wanted, then begin, then a wait for the state. A restart yields a second app
 * that goes on with what the first one stored, which is how the tests tell remembered answers from
 * fresh ones. Time is moved with pass, so delays and whole days can be tested.
 */
import { updateConnectionStatusAction } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import {
  appInitialSetupAction,
  getStoreConfig,
  getStoreConfigWithStoreID,
} from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { atCheckout } from '#/testing/checkout';
import { type App, type Launch, startApp } from '#/testing/startApp';

// What goes wrong on purpose is also said on the console.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * The id of the takeaway that the local service gives to the customer app.
 */
const TAVOLA = 817431;

/**
 * Returns as soon as the action is dispatched, so a test can act while the start is still under
 * way.
 */
const begin = (app: App) => app.store.dispatch(appInitialSetupAction());

/** Everything that the service says has arrived. */
const configured = async (app: App) => {
  // The waits run one after another, and their order doesn't matter to the result: each looks at
  // the current state. until resolves with the truthy value its callback returns, so ending the
  // last callback in appState hands that state to the caller.
  await app.until(({ appState }) => appState.language && appState.policyLookupResponse);
  await app.until(({ appConfiguratorState }) => appConfiguratorState.server_update);
  return app.until(
    ({ appState }) => appState.countryBaseFeatureGateResponse?.nearBySuggestions && appState,
  );
};

describe('a start', () => {
  it.each([
    ['market', 'phone', 'ENABLED'],
    ['market', 'site', 'ENABLED'],
    ['franchise', 'phone', 'ENABLED'],
    ['franchise', 'site', 'ENABLED'],
    ['customer', 'phone', 'DISABLED'],
    ['customer', 'site', 'DISABLED'],
  ] as const)('configures the %s %s', async (flavour, kind, wallet) => {
    const app = await startApp({ flavour, kind });
    begin(app);
    expect(await configured(app)).toMatchObject({
      initAPIStatus: { status: 'COMPLETED' },
      s3ConfigResponse: { country: { iso: 'GB' } },
      language: { code: 'en-gb' },
      countryBaseFeatureGateResponse: { yumvia_wallet: { status: wallet } },
    });
    // The other flavours aren't tied to one takeaway at the start, so this is checked for the
    // customer app alone.
    if (flavour === 'customer')
      expect(app.store.getState().appState.storeConfigResponse).toMatchObject({ id: 817431 });
  });

  // The same failure ends in three ways: the marketplace can let the user pick a country, the
  // franchise app counts as started, and the customer app fails.
  it.each([
    ['market', 'SHOW_COUNTRY_PICK'],
    ['franchise', 'COMPLETED'],
    ['customer', 'FAILED'],
  ] as const)('without a network ends the first %s app in %s', async (flavour, status) => {
    const app = await startApp({ flavour });
    app.service.local.setFault({ mode: 'away' });
    begin(app);
    // The last steps run although those before them failed.
    await app.until(({ appState }) => appState.appVersion !== null);
    expect(app.store.getState().appState.initAPIStatus.status).toBe(status);
  });

  // The first app fills the storage and the restarted one meets the broken service, so whatever
  // the state holds at the end was remembered.
  it.each(['away', 'error', 'garbled'] as const)(
    'goes on with what the last one learned when the service is %s',
    async (mode) => {
      const first = await startApp({ flavour: 'customer' });
      begin(first);
      await configured(first);
      const app = await first.restart();
      app.service.local.setFault({ mode });
      // The stored takeaway is back before the start begins. Waiting for it here makes sure that
      // the failing requests run against a filled state.
      await app.until(({ appState }) => appState.storeConfigResponse);
      begin(app);
      await app.until(({ appConfiguratorState }) => appConfiguratorState.server_update);
      // Gives a late failure 50 ms in which it could overwrite the remembered values.
      await app.pass(50);
      expect(app.store.getState().appState).toMatchObject({
        s3ConfigResponse: { country: { iso: 'GB' } },
        language: { code: 'en-gb' },
        storeConfigResponse: { id: 817431 },
        countryBaseFeatureGateResponse: { yumvia_wallet: { status: 'DISABLED' } },
      });
    },
  );

  // The two delays decide which answer comes first. With 100 and 200 the web page is known before
  // the takeaway arrives; with 200 and 100 the takeaway is there first. Neither order may hide the
  // page.
  it.each([
    ['market', 100, 0],
    ['customer', 100, 200],
    ['customer', 200, 100],
  ] as const)(
    'shows the %s the web page that the service asks for, until the next one (%i ms, %i ms)',
    async (flavour, countryMs, takeawayMs) => {
      const first = await startApp({ flavour });
      begin(first);
      await configured(first);

      const app = await first.restart();
      const fallback = { web_view: true, web_view_url: 'https://yumvia.test/' };
      const body = { country: { id: 1, iso: 'GB', name: 'United Kingdom' }, fallback };
      const { local } = app.service;
      local.setFault({ mode: 'replaced', path: 'location/initial', body, delayMs: countryMs });
      // Faults on different paths hold side by side. This one sets just a delay, so the takeaway's
      // answer keeps its normal content.
      local.setFault({ path: 'consumer/store', delayMs: takeawayMs });
      begin(app);
      // The home asks too.
      app.store.dispatch(getStoreConfig());
      await app.until(({ appState }) => appState.initAPIStatus.status === 'FALLBACK_SCREEN');
      // Both answers are in by now, so one that replaced the web page's status would show below.
      await app.pass(1000);
      // Somebody who orders on that page rides through a tunnel.
      app.store.dispatch(updateConnectionStatusAction(false, true));
      // The first argument is the new status and the second the old one, so this pair is a loss
      // followed by a return, which in a customer app asks for the takeaway again.
      app.store.dispatch(updateConnectionStatusAction(true, false));
      await app.pass(1000);
      expect(app.store.getState().appState.initAPIStatus).toEqual({
        status: 'FALLBACK_SCREEN',
        fallbackUrl: fallback.web_view_url,
      });

      // The web page lasts for one run: with normal answers the next start has to end in
      // COMPLETED, although the storage is the same.
      local.setFault({ mode: 'normal' });
      const next = await app.restart();
      begin(next);
      await configured(next);
      expect(next.store.getState().appState.initAPIStatus.status).toBe('COMPLETED');
    },
  );

  // The record has an id, an iso and a name, so it isn't turned down for being incomplete but
  // because the marketplace doesn't serve country 8. It must not reach the state either.
  it('asks for the country choice where the marketplace has no takeaways', async () => {
    const app = await startApp();
    const body = { country: { id: 8, iso: 'MX', name: 'Mexico' } };
    app.service.local.setFault({ mode: 'replaced', path: 'location/initial', body });
    begin(app);
    await app.until(({ appState }) => appState.initAPIStatus.status === 'SHOW_COUNTRY_PICK');
    expect(app.store.getState().appState.s3ConfigResponse).toBeNull();
  });

  it.each([
    ['other.test', undefined],
    ['www.sit-tavola.test', 5],
  ])('takes the takeaway of %s on sit-tavola.test: %s', async (host, id) => {
    const app = await startApp({ flavour: 'customer', kind: 'site' });
    const body = { id: 5, host };
    app.service.local.setFault({ mode: 'replaced', path: 'consumer/store', body });
    begin(app);
    // A refused takeaway leaves nothing in the state to wait for, so the test waits for the
    // answer's status and then 100 ms for its handling.
    await app.until(() => app.service.local.requests('consumer/store')[0]?.status);
    await app.pass(100);
    expect(app.store.getState().appState.storeConfigResponse?.id).toBe(id);
  });

  // The limit lies between the two rows: after 23 hours (82,800,000 ms) the basket stays and
  // nothing is said, after 25 hours (90,000,000 ms) it goes and one banner tells so.
  it.each([
    [23, false, []],
    [25, true, [enGb.BASKET_IS_OVER]],
  ])('after %i hours a basket is dropped: %s; it says %j', async (hours, isDropped, said) => {
    const app = await atCheckout({ email: null });
    await app.pass(hours * 3_600_000);
    begin(app);
    await configured(app);
    expect(app.store.getState().basketState.createBasketResponse === null).toBe(isDropped);
    expect(app.banners).toEqual(said);
  });
});

it.each(['market', 'franchise'] as const)(
  'leaves a %s site the takeaway of its page when it drops a basket of another day',
  async (flavour) => {
    const old = await atCheckout({ email: null }, { flavour, kind: 'site' });
    await old.pass(25 * 3_600_000);
    // The restart makes the old basket come from the storage, as on a visit the next day.
    const site = await old.restart();
    begin(site);
    // Dispatched right behind the start, so the page's takeaway and the dropping of the basket
    // overlap. The 5000 ms further down give a late clean-up the chance to wipe the takeaway.
    site.store.dispatch(getStoreConfigWithStoreID(TAVOLA));
    await site.until(({ appState }) => appState.storeConfigResponse?.id === TAVOLA);
    await site.pass(5000);
    expect(site.store.getState().basketState.createBasketResponse).toBeNull();
    expect(site.store.getState().appState.storeConfigResponse?.id).toBe(TAVOLA);
  },
);

// The texts take 15,000 ms and 3000 pass, so their request is still open when the country is
// checked. The count of 1 proves that they were asked for at all.
it('finds the country of a takeaway’s site while texts for search engines hang', async () => {
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  app.service.local.setFault({ path: 'categoryMetaTags', delayMs: 15_000 });
  begin(app);
  await app.pass(3000);
  expect(app.service.local.requests('categoryMetaTags')).toHaveLength(1);
  expect(app.store.getState().appState.s3ConfigResponse?.country?.iso).toBe('GB');
});

// The redirection is asked for in both cases, but it is followed only where the site opens on "/".
it.each([
  ['/', ['https://home.test']],
  ['order-now', []],
])('leads a new visitor of a site that opens on "%s" to %j', async (landingPage, left) => {
  const app = await startApp({
    flavour: 'customer',
    kind: 'site',
    page: { host: 'tavola.test' },
    settings: { 'site.landing_page': landingPage },
  });
  const path = 'homepage_redirections';
  app.service.local.setFault({ mode: 'replaced', path, body: 'https://home.test' });
  begin(app);
  await configured(app);
  expect(app.service.local.requests(path)).toHaveLength(1);
  expect(app.left).toEqual(left);
});

// times: 1 loses the first request alone, so a takeaway in the state means that a second one was
// sent.
it('asks again for the takeaway of a site when the first answer got lost', async () => {
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  app.service.local.setFault({ mode: 'lost', path: '/consumer/store', times: 1 });
  begin(app);
  expect(await app.until(({ appState }) => appState.storeConfigResponse)).toMatchObject({
    id: TAVOLA,
  });
});

// server_update is checked too, because the setting has to survive the configuration that comes
// from the service.
it('lists all takeaways on a site whose configuration says so', async () => {
  const settings = { 'site.features.skipLocation': true };
  const app = await startApp({ flavour: 'franchise', kind: 'site', settings });
  begin(app);
  await configured(app);
  expect(app.store.getState().appConfiguratorState).toMatchObject({
    server_update: true,
    skip_location_for_takeaway_listing: true,
  });
});

// Even a complete configuration may not trigger the device data; it is collected once, within 500
// ms of tellFirstScreen. Both modules are imported after the app has started, so that they come
// from the module registry then in use.
it('leaves what watches for card fraud until the first screen is there', async () => {
  const app = await startApp();
  const { recordedCalls } = await import('#/platform/services/recorder');
  const { tellFirstScreen } = await import('#/K3VBaseModule/Navigation/afterFirstScreen');
  begin(app);
  await configured(app);
  expect(recordedCalls('device data')).toEqual([]);
  tellFirstScreen();
  await app.pass(500);
  expect(recordedCalls('device data')).toHaveLength(1);
});

describe('a first start that finds no country', () => {
  // Starts against a failing service and returns with the service working again, so that the
  // caller's next attempt can succeed. hasFailed is a function because it has to read the state
  // anew at each call.
  async function fail(launch: Launch) {
    const app = await startApp(launch);
    const { selectHasStartFailed } = await import('./StartupSelectors');
    const hasFailed = () => selectHasStartFailed(app.store.getState());
    app.service.local.setFault({ mode: 'error' });
    begin(app);
    // A start that is still running doesn't count as failed.
    expect(hasFailed()).toBe(false);
    await app.pass(5000);
    app.service.local.setFault({ mode: 'normal' });
    return { app, hasFailed };
  }
  const reconnect = (app: App) => app.store.dispatch(updateConnectionStatusAction(true, false));

  // Either way out must work: a second start or a connection that comes back. Both have to clear
  // the failure and end in COMPLETED.
  it.each([
    ['market', 'site', begin],
    ['franchise', 'phone', begin],
    ['franchise', 'site', reconnect],
    ['customer', 'phone', reconnect],
    ['customer', 'site', begin],
  ] as const)('is told and made up for in the %s %s', async (flavour, kind, tryAgain) => {
    const { app, hasFailed } = await fail({ flavour, kind });
    expect(hasFailed()).toBe(true);
    tryAgain(app);
    await configured(app);
    expect(hasFailed()).toBe(false);
    expect(app.store.getState().appState.initAPIStatus.status).toBe('COMPLETED');
  });

  // Here the country choice is the way on, so no failure is told, and a returning connection
  // doesn't fetch a country behind the user's back. The marketplace site above does recover.
  it('leaves the marketplace app to its country choice', async () => {
    const { app, hasFailed } = await fail({ flavour: 'market' });
    reconnect(app);
    await app.pass(5000);
    expect([hasFailed(), app.store.getState().appState.s3ConfigResponse]).toEqual([false, null]);
  });
});
