/*
 * Runs the whole app against a local service and checks which country and language it ends up with
 * when start-up, the user's choices, delays and failures cross. The tests dispatch actions, then
 * wait for a state with `until` or let a fixed time go by with `pass`. `setFault` changes how the
 * service answers a path, so it has to come before the dispatch whose request it is meant for.
 * `restart` opens the app again with what it had kept, which shows what outlives a visit.
 */
import {
  appInitialSetupAction,
  changeCountryConfig,
  updateDefaultLanguage,
} from '#/K3VBaseModule/AppState/StartupActions';
import { COUNTRY_DATA } from '#/K3VBaseModule/Config/CountryData';
import { type App, startApp } from '#/testing/startApp';
import { chooseCountryAction } from '#/YumviaApp/LandingPage/LandingActions';
import { countryOf } from '../../../service/data/countries';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * The code is just the first two letters, so "Australia" gives "au" but "Ireland" gives "ir". The
 * tests therefore compare the `iso` that arrives in the state, not this code.
 */
const changeTo = (app: App, name: string) =>
  app.store.dispatch(changeCountryConfig(name.slice(0, 2).toLowerCase(), name));

/**
 * Gives undefined while there is no gate response as well as when the gate is missing, so it can
 * be polled before start-up has answered.
 */
const gate = (app: App, name: string) =>
  app.store.getState().appState.countryBaseFeatureGateResponse?.[name];

describe('the country', () => {
  it('waits for the service’s list of countries, where that is in use', async () => {
    const app = await startApp();
    const { AppConfig } = await import('#/K3VBaseModule/Config/AppConfig');
    Object.assign(AppConfig, { COUNTRY_LIST_CG_ENABLE: true });
    // Only the service's list lacks GB, so the country picker shows that start-up went by that
    // list.
    const body = { data: COUNTRY_DATA.data.filter(({ iso }) => iso !== 'GB') };
    app.service.local.setFault({ mode: 'replaced', path: 'country/list', body, delayMs: 2000 });
    app.store.dispatch(appInitialSetupAction());
    // The list comes after 2000 ms; the 5000 ms leave room for it and for what start-up does next.
    await app.pass(5000);
    expect(app.store.getState().appState.initAPIStatus.status).toBe('SHOW_COUNTRY_PICK');
  });

  it('brings its gates, switches and language when the user chooses it', async () => {
    const app = await startApp();
    const { banners } = app;
    app.store.dispatch(appInitialSetupAction());
    // The language of the first country has to be settled, so that "en-au" afterwards is the
    // effect of the user's choice.
    await app.until(({ appState }) => appState.language?.code === 'en-gb');
    changeTo(app, 'Australia');
    await app.until(({ appState }) => appState.language?.code === 'en-au');
    await app.until(() => gate(app, 'order_type_toggle')?.status === 'DISABLED');
    expect(app.store.getState().appState.s3ConfigResponse?.country?.iso).toBe('AU');
    // The joined text ends with the last banner, so the `$` asks that the latest message name the
    // new country.
    expect(banners.join()).toMatch(/Australia$/);
    // Polled instead of expected at once, as this request may follow the banner.
    await app.until(() => app.service.local.requests('/static/features/852235').length);
  });

  it('has gates that are on or off, also where their file says 1 or "0"', async () => {
    const app = await startApp();
    // A string, a number and null stand for what a gate file may contain.
    const gates = { site_cookies: { enable: '0' }, add_new_card: { enable: 1 }, native_app: null };
    const body = { data: { 1: gates } };
    app.service.local.setFault({ mode: 'replaced', path: 'featuregate/yumvia', body });
    app.store.dispatch(appInitialSetupAction());
    await app.until(() => gate(app, 'add_new_card'));
    const read = ['site_cookies', 'add_new_card', 'native_app'].map(
      (name) => gate(app, name)?.enable,
    );
    // "0" becomes a real false and 1 a real true, while the null gate has no `enable` to read and
    // gives undefined.
    expect(read).toEqual([false, true, undefined]);
  });

  it.each([
    ['the service fails', { mode: 'error' }],
    ['it is none that the service knows', { mode: 'replaced', body: { error: 'unknown' } }],
  ] as const)('stays, and the user hears of it, when %s', async (_why, fault) => {
    const app = await startApp();
    const { banners } = app;
    app.store.dispatch(appInitialSetupAction());
    await app.until(({ appState }) => appState.language);
    // Start-up's language and gates must both be in before the snapshot is taken; a late answer
    // would replace the objects compared below.
    await app.until(() => gate(app, 'nearBySuggestions'));
    const before = app.store.getState().appState;
    // Start-up has asked for gates too. Forgetting its requests makes the last expectation speak
    // for the change of country alone.
    app.service.local.forgetRequests();
    app.service.local.setFault({ ...fault, path: 'location/initial' });
    changeTo(app, 'Ireland');
    await app.until(() => banners.length);
    const { s3ConfigResponse, countryBaseFeatureGateResponse } = app.store.getState().appState;
    // `toBe` compares identity, so even an equal copy put into the state again would fail here.
    expect(s3ConfigResponse).toBe(before.s3ConfigResponse);
    expect(countryBaseFeatureGateResponse).toBe(before.countryBaseFeatureGateResponse);
    expect(app.service.local.requests('featuregate')).toEqual([]);
  });

  it('that the user chose wins over the one that start-up still asks for', async () => {
    const app = await startApp();
    // With `times: 1` the delay is used up by start-up's request, and the user's own is answered
    // without it.
    app.service.local.setFault({ delayMs: 300, path: 'location/initial', times: 1 });
    app.store.dispatch(appInitialSetupAction());
    // The user may choose only after start-up's request has gone out, or his request would take
    // the delay meant for the other.
    await app.until(() => app.service.local.requests('location/initial').length);
    changeTo(app, 'Ireland');
    await app.until(({ appState }) => appState.s3ConfigResponse);
    // These 400 ms outlast the delay of 300 ms, so start-up's answer has come in and had its
    // chance to overwrite Ireland.
    await app.pass(400);
    expect(app.store.getState().appState.s3ConfigResponse?.country?.iso).toBe('IE');
  });

  it('that start-up asks for stands in when the user’s choice can’t be had', async () => {
    const app = await startApp();
    app.service.local.setFault({ delayMs: 200, path: 'location/initial', times: 1 });
    app.store.dispatch(appInitialSetupAction());
    await app.until(() => app.service.local.requests('location/initial').length);
    // Start-up's request is already under way and still gets its good answer after 200 ms; this
    // fault meets the user's request.
    app.service.local.setFault({ mode: 'error', path: 'location/initial' });
    changeTo(app, 'Ireland');
    const country = await app.until(({ appState }) => appState.s3ConfigResponse?.country);
    expect(country.iso).toBe('GB');
  });

  it('that the user chose stays until he chooses another one, with all that goes by it', async () => {
    const first = await startApp();
    first.store.dispatch(appInitialSetupAction());
    await first.until(({ appState }) => appState.language && appState.s3ConfigResponse);
    const [, ireland, australia] = COUNTRY_DATA.data;
    // The check also narrows the types, as both entries could be undefined for the compiler.
    if (!ireland || !australia) throw new Error('The sample countries are gone');
    first.store.dispatch(chooseCountryAction(ireland));
    await first.until(({ appState }) => appState.s3ConfigResponse?.country?.iso === 'IE');

    // Country, currency symbol and gate country are read together, so a country restored without
    // what goes by it would be noticed.
    const shown = async (app: App) => {
      const { selectCurrencySymbol } = await import('#/K3VBaseModule/Selectors/CountrySelectors');
      const { s3ConfigResponse, featureGateCountryId } = app.store.getState().appState;
      const symbol = selectCurrencySymbol(app.store.getState());
      return [s3ConfigResponse?.country?.iso, symbol, featureGateCountryId];
    };
    const next = await first.restart();
    next.store.dispatch(appInitialSetupAction());
    // A fixed wait, since a wrong return to the country that start-up finds could come late;
    // waiting just for Ireland would miss it.
    await next.pass(5000);
    expect(await shown(next)).toEqual(['IE', '€', 2]);

    // A choice that comes to nothing is none.
    next.service.local.setFault({ mode: 'error', path: 'location/initial' });
    next.store.dispatch(chooseCountryAction(australia));
    // The banner tells that the choice of Australia has failed, so the restart comes after the app
    // has dealt with it.
    await next.until(() => next.banners.length);
    const offline = await next.restart();
    // Nothing can be fetched in this visit, so Ireland has to come from what the app kept.
    offline.service.local.setFault({ mode: 'away' });
    offline.store.dispatch(appInitialSetupAction());
    await offline.pass(5000);
    expect(await shown(offline)).toEqual(['IE', '€', 2]);

    // With the service back, start-up can ask for a country again, and the user's choice must
    // still hold.
    offline.service.local.setFault({ mode: 'normal' });
    const last = await offline.restart();
    last.store.dispatch(appInitialSetupAction());
    await last.pass(5000);
    expect(await shown(last)).toEqual(['IE', '€', 2]);
  });

  it('that the user chooses keeps its own switches when those of before come late', async () => {
    const app = await startApp();
    const { local } = app.service;
    const path = '/static/features/';
    // This file fails only after 6000 ms, long after the user has moved on, while the one below
    // answers without a delay.
    local.setFault({ mode: 'error', path: `${path}794891`, delayMs: 6000 });
    local.setFault({ mode: 'replaced', path: `${path}852235`, body: { show_top10: false } });
    app.store.dispatch(appInitialSetupAction());
    await app.until(({ appState }) => appState.s3ConfigResponse);
    changeTo(app, 'Australia');
    await app.until(({ appConfiguratorState }) => appConfiguratorState.show_top10 === false);
    // Ten seconds outlast the 6000 ms, so the late failure falls between the new switches and the
    // last look at them.
    await app.pass(10_000);
    expect(app.store.getState().appConfiguratorState.show_top10).toBe(false);
  });

  it('that the user chose stays when the start that lacked one is made up for', async () => {
    const app = await startApp();
    // Only one location request fails, which brings up the country picker; those after it are
    // answered normally.
    app.service.local.setFault({ mode: 'error', path: 'location/initial', times: 1 });
    app.store.dispatch(appInitialSetupAction());
    await app.until(({ appState }) => appState.initAPIStatus.status === 'SHOW_COUNTRY_PICK');
    const [, ireland] = COUNTRY_DATA.data;
    if (ireland) app.store.dispatch(chooseCountryAction(ireland));
    await app.until(({ appState }) => appState.s3ConfigResponse);
    // Leaves time for a repeated start to put its own country over Ireland, which it must not do.
    await app.pass(300);
    expect(app.store.getState().appState.s3ConfigResponse?.country?.iso).toBe('IE');
  });

  it.each([
    ['is missing', { mode: 'error' }],
    ['knows nothing of the country', { mode: 'replaced', body: { data: { 1: {} } } }],
    ['can’t be read', { mode: 'garbled' }],
  ] as const)('has its own built-in gates while the gate file %s', async (_why, fault) => {
    const app = await startApp();
    app.service.local.setFault({ ...fault, path: 'featuregate/yumvia' });
    // The service places the user in Australia, whose built-in gates differ from those at the
    // beginning: `yumvia_wallet` goes from ENABLED to DISABLED.
    const australia = { country: { id: 3, iso: 'AU', name: 'Australia' } };
    const path = 'location/initial';
    app.service.local.setFault({ mode: 'replaced', path, body: australia });
    const collection = { defaultOrderType: 'collection' };
    // Set to collection first, so that "delivery" at the end shows a change and not just the value
    // from before.
    app.store.dispatch({ type: 'update_default_order_type', ...collection });
    app.store.dispatch(appInitialSetupAction());
    expect(gate(app, 'yumvia_wallet')?.status).toBe('ENABLED');
    await app.until(({ appState }) => appState.policyLookupResponse);
    // Waits for the status of the answer, not just for the request, so the faulty gate file has
    // been served before the gates are looked at again.
    await app.until(() => app.service.local.requests('featuregate/yumvia')[0]?.status);
    expect(gate(app, 'yumvia_wallet')?.status).toBe('DISABLED');
    expect(app.store.getState().addressState.defaultOrderType).toBe('delivery');
  });
});

describe('the language', () => {
  const spanish = { name: 'Español', code: 'es' };
  const chinese = { name: '普通话', code: 'zh' };

  it('is the one chosen last, and stays over a restart in the same country', async () => {
    const app = await startApp();
    app.store.dispatch(appInitialSetupAction());
    await app.until(({ appState }) => appState.s3ConfigResponse);
    // Each text file takes 60 ms, so the two choices below overlap and the one made last has to
    // win.
    app.service.local.setFault({ delayMs: 60, path: '/lang/yumvia' });
    app.store.dispatch(updateDefaultLanguage(chinese));
    app.store.dispatch(updateDefaultLanguage(spanish));
    await app.until(({ appState }) => appState.language?.code === 'es');

    const next = await app.restart();
    // The language is awaited before the setup action goes out, so it comes from what the app kept
    // and not from start-up.
    await next.until(({ appState }) => appState.language?.code === 'es');
    next.store.dispatch(appInitialSetupAction());
    // By the time the policies and the version are in, start-up has gone on long enough for a
    // wrong language to show.
    await next.until(({ appState }) => appState.policyLookupResponse && appState.appVersion);
    expect(next.store.getState().appState.language?.code).toBe('es');
  });

  it('that the user chooses while the start still asks for the country isn’t put back', async () => {
    const first = await startApp();
    first.store.dispatch(appInitialSetupAction());
    await first.until(({ appState }) => appState.language && appState.s3ConfigResponse);
    const app = await first.restart();
    app.service.local.setFault({ delayMs: 300, path: 'location/initial' });
    // Spanish takes 600 ms and the country 300 ms, so the country arrives while the chosen texts
    // are still loading. The 2000 ms below cover both.
    app.service.local.setFault({ delayMs: 600, path: '/lang/yumvia/es' });
    app.store.dispatch(appInitialSetupAction());
    app.store.dispatch(updateDefaultLanguage(spanish));
    await app.pass(2000);
    expect(app.store.getState().appState.language?.code).toBe('es');
  });

  it.each(['phone', 'site'] as const)(
    'that the user chooses on a first visit to a %s isn’t put back',
    async (kind) => {
      const first = await startApp({ kind });
      // Nine seconds keep the country away until Spanish is in place and the app has been
      // restarted.
      first.service.local.setFault({ delayMs: 9000, path: 'location/initial' });
      first.store.dispatch(appInitialSetupAction());
      first.store.dispatch(updateDefaultLanguage(spanish));
      await first.until(({ appState }) => appState.language?.code === 'es');
      // He is quicker than the country, and loads the page anew.
      const app = await first.restart();
      // Makes sure of the starting point: a language was kept, but no country yet.
      expect(app.store.getState().appState.s3ConfigResponse).toBeNull();
      app.store.dispatch(appInitialSetupAction());
      await app.until(({ appState }) => appState.s3ConfigResponse);
      await app.pass(1000);
      expect(app.store.getState().appState.language?.code).toBe('es');
    },
  );

  it('that the user chooses stays when the start finds him in another country', async () => {
    const first = await startApp();
    first.store.dispatch(appInitialSetupAction());
    await first.until(({ appState }) => appState.language && appState.s3ConfigResponse);
    const app = await first.restart();
    const body = countryOf(3);
    // Australia arrives after 900 ms, when the user has already chosen Spanish. The second that
    // follows gives its own language time to interfere.
    app.service.local.setFault({ mode: 'replaced', path: 'location/initial', body, delayMs: 900 });
    app.store.dispatch(appInitialSetupAction());
    app.store.dispatch(updateDefaultLanguage(spanish));
    await app.until(({ appState }) => appState.s3ConfigResponse?.country?.iso === 'AU');
    await app.pass(1000);
    expect(app.store.getState().appState.language?.code).toBe('es');
  });

  it.each([
    [{ name: 'Français', code: 'fr' }, 'Ireland', 'fr'],
    [spanish, 'Australia', 'en-au'],
  ] as const)('chosen as %j is, once %s is chosen too, %s', async (language, country, code) => {
    const app = await startApp();
    app.store.dispatch(appInitialSetupAction());
    await app.until(({ appState }) => appState.language && appState.s3ConfigResponse);
    // He doesn't wait for its texts.
    app.service.local.setFault({ delayMs: 1500, path: `/lang/yumvia/${language.code}` });
    app.store.dispatch(updateDefaultLanguage(language));
    // The country changes while the language's texts are still 1500 ms away. French then stays
    // with Ireland, whereas Spanish gives way to Australia's "en-au".
    changeTo(app, country);
    await app.pass(3000);
    expect(app.store.getState().appState.s3ConfigResponse?.country?.name).toBe(country);
    expect(app.store.getState().appState.language?.code).toBe(code);
  });

  it('is that of the country which the user chose before the start had found one', async () => {
    const app = await startApp();
    app.service.local.setFault({ delayMs: 500, path: 'location/initial', times: 1 });
    app.store.dispatch(appInitialSetupAction());
    await app.until(() => app.service.local.requests('location/initial').length);
    // The request already sent keeps its 500 ms; this longer delay is for the user's, so the
    // answers come one after the other.
    app.service.local.setFault({ delayMs: 2500, path: 'location/initial' });
    changeTo(app, 'Australia');
    // Awaiting GB before AU proves the order of the two answers; without it the test could pass
    // with the first never having arrived.
    await app.until(({ appState }) => appState.s3ConfigResponse?.country?.iso === 'GB');
    await app.until(({ appState }) => appState.s3ConfigResponse?.country?.iso === 'AU');
    await app.pass(1000);
    expect(app.store.getState().appState.language?.code).toBe('en-au');
  });

  it('is that of the first country when the texts of the chosen one can’t be had', async () => {
    const app = await startApp();
    const { local } = app.service;
    local.setFault({ mode: 'replaced', path: 'location/initial', body: countryOf(7) });
    // The Spanish texts fail only after 3000 ms, so start-up has its country long before it is
    // known that the choice comes to nothing.
    local.setFault({ mode: 'error', path: '/lang/yumvia/es', delayMs: 3000 });
    app.store.dispatch(appInitialSetupAction());
    app.store.dispatch(updateDefaultLanguage(spanish));
    // The banner marks the failure of the choice; the language awaited next is the one that stands
    // in for it.
    await app.until(() => app.banners.length);
    await app.until(({ appState }) => appState.language);
    expect(app.store.getState().appState.language?.code).toBe('en-us');
  });

  it('takes the service’s texts over the built-in ones, and the app’s own over both', async () => {
    const app = await startApp({ flavour: 'franchise' });
    const custom_language = { HOME: 'Nuestra casa' };
    app.store.dispatch({ type: 'set_app_configurator', payload: { custom_language } });
    // HOME is in all three layers, LOGIN in the service's and the built-in texts, and PROFILE in
    // the built-in ones alone, so each key shows another layer.
    const body = { HOME: 'Casa', LOGIN: 'Entrar' };
    app.service.local.setFault({ mode: 'replaced', path: '/lang/yumvia/es', body });
    app.store.dispatch(updateDefaultLanguage(spanish, false));
    await app.until(({ appState }) => appState.language);
    const { LOCALIZATION_STRINGS: texts } = await import(
      '#/K3VBaseModule/Localization/LocalizationStrings'
    );
    expect([texts.HOME, texts.LOGIN, texts.getLanguage()]).toEqual([
      'Nuestra casa',
      'Entrar',
      'es',
    ]);
    const { es } = await import('#/K3VBaseModule/Localization/Tables/es');
    expect(texts.PROFILE).toBe(es.PROFILE);
    // The menu items hold their names as text in the state, so they have to be made anew when the
    // language changes.
    const [home] = app.store.getState().appState.visibleSideMenuItems;
    expect(home?.name).toBe('Nuestra casa');
  });

  it('stays when the new one’s texts can’t be had, and the user hears of it', async () => {
    const app = await startApp({ flavour: 'franchise' });
    const { banners } = app;
    app.service.local.setFault({ mode: 'away', path: '/lang/' });
    app.store.dispatch(updateDefaultLanguage(spanish));
    await app.until(() => banners.length);
    // No start-up was dispatched here, so staying means that there is still no language, rather
    // than a half-loaded Spanish.
    expect(app.store.getState().appState.language).toBeNull();
  });
});
