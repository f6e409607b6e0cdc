import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { startFlavour } from '#/testing/startFlavour';

// What goes wrong on purpose is also said on the console.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());
// What a start still does in the background ends before the modules are gone.
afterEach(() => new Promise((done) => setTimeout(done, 200)));
afterAll(() => new Promise((done) => setTimeout(done, 2300)));

type App = ReturnType<typeof startFlavour>;

const begin = (app: App) => app.store.dispatch(appInitialSetupAction());
const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

/** Everything that the service says has arrived. */
const configured = async (app: App) => {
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
    const app = startFlavour(flavour, kind);
    begin(app);
    expect(await configured(app)).toMatchObject({
      initAPIStatus: 'COMPLETED',
      s3ConfigResponse: { country: { iso: 'GB' } },
      language: { code: 'en-gb' },
      countryBaseFeatureGateResponse: { yumvia_wallet: { status: wallet } },
    });
    if (flavour === 'customer')
      expect(app.store.getState().appState.storeConfigResponse).toMatchObject({ id: 817431 });
  });

  it.each([
    ['market', 'SHOW_COUNTRY_PICK'],
    ['franchise', 'COMPLETED'],
    ['customer', 'FAILED'],
  ] as const)('without a network ends the first %s app in %s', async (flavour, status) => {
    const app = startFlavour(flavour);
    app.service.local.setFault({ mode: 'away' });
    begin(app);
    // The last steps run although those before them failed.
    await app.until(({ appState }) => appState.appVersion !== null);
    expect(app.store.getState().appState.initAPIStatus).toBe(status);
  });

  it.each(['away', 'error', 'garbled'] as const)(
    'goes on with what the last one learned when the service is %s',
    async (mode) => {
      const first = startFlavour('customer');
      begin(first);
      await configured(first);
      const app = { ...(await first.restart()), left: [] };
      app.service.local.setFault({ mode });
      await app.until(({ appState }) => appState.storeConfigResponse);
      begin(app);
      await app.until(({ appConfiguratorState }) => appConfiguratorState.server_update);
      await pause(50);
      expect(app.store.getState().appState).toMatchObject({
        s3ConfigResponse: { country: { iso: 'GB' } },
        language: { code: 'en-gb' },
        storeConfigResponse: { id: 817431 },
        countryBaseFeatureGateResponse: { yumvia_wallet: { status: 'DISABLED' } },
      });
    },
  );

  it('shows the web view that the service asks for, and is free of it the next time', async () => {
    const app = startFlavour('market');
    const fallback = { web_view: true, web_view_url: 'https://yumvia.test/' };
    const body = { country: { id: 1, iso: 'GB', name: 'United Kingdom' }, fallback };
    app.service.local.setFault({ mode: 'replaced', path: 'location/initial', body, times: 1 });
    begin(app);
    await app.until(({ appState }) => appState.shouldFallbackAppToWebView);
    expect(app.store.getState().appState.fallbackUrl).toBe(fallback.web_view_url);

    const next = { ...(await app.restart()), left: [] };
    begin(next);
    await configured(next);
    expect(next.store.getState().appState.shouldFallbackAppToWebView).toBe(false);
  });

  it('asks for the country choice where the marketplace has no takeaways', async () => {
    const app = startFlavour('market');
    const body = { country: { id: 8, iso: 'MX', name: 'Mexico' } };
    app.service.local.setFault({ mode: 'replaced', path: 'location/initial', body });
    begin(app);
    await app.until(({ appState }) => appState.initAPIStatus === 'SHOW_COUNTRY_PICK');
    expect(app.store.getState().appState.s3ConfigResponse).toBeNull();
  });

  it.each([
    ['other.test', undefined],
    ['www.sit-tavola.test', 5],
  ])('takes the takeaway of %s on sit-tavola.test: %s', async (host, id) => {
    const app = startFlavour('customer', 'site');
    const body = { id: 5, host };
    app.service.local.setFault({ mode: 'replaced', path: 'consumer/store', body });
    begin(app);
    await app.until(() => app.service.local.requests('consumer/store')[0]?.status);
    await pause(100);
    expect(app.store.getState().appState.storeConfigResponse?.id).toBe(id);
  });

  it.each([
    [23, false],
    [25, true],
  ])('after %i hours a basket is dropped: %s', async (hours, isDropped) => {
    const app = startFlavour('franchise');
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - hours * 3_600_000);
    app.store.dispatch({ type: 'create_basket_success', payload: { resource_id: 7 } });
    clock.mockRestore();
    begin(app);
    await configured(app);
    expect(app.store.getState().basketState.createBasketResponse === null).toBe(isDropped);
  });
});
