/*
 * Runs the app's start: session, site or splash screen, country, takeaways, language, user and the
 * services around them. The main saga starts some steps beside itself and waits for others,
 * because later ones read from the state what earlier ones put there. The country is the hinge:
 * the site is prepared before it is asked for, and the steps that depend on the country or its
 * takeaways follow. Big or rarely needed workers are imported only when their turn comes.
 */
import { call, delay, type FixedTask, fork, join } from 'typed-redux-saga';
import { ipAddressUpdateAction } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { getHomeOfferBannerDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { setUserLanguage } from '#/K3VBaseModule/Analytics/UserAttributes';
import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import type { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { getCustomerCSSURL } from '#/K3VBaseModule/AppState/StartupActions';
import {
  setAppLaunchTimeAction,
  watchOrderStatusEventAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { getConfiguration, getInitialConfigWeb } from '#/K3VBaseModule/Config/Configuration';
import { CUSTOMER_SITE_LANDING_PAGE, WEB_CONSTANTS } from '#/K3VBaseModule/Constants/AppConstants';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import {
  getAccessTokenFromServer,
  getValidAccessTokenFromLocal,
} from '#/K3VBaseModule/Network/accessToken';
import { getDeviceIpAddress } from '#/K3VBaseModule/Network/getDeviceIpAddress';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import {
  selectCountryId,
  selectCountryIso,
  selectS3Response,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { featureGateCSSEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import {
  selectGuestUserProfile,
  selectHasUserLoggedIn,
  selectLanguage,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { isCookieLoginAction } from '#/K3VBaseModule/Session/SessionActions';
import { selectIsCookieLogin } from '#/K3VBaseModule/Session/SessionSelectors';
import { beside, besideLate, besideLater, guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  onHideSplashScreenAction,
  updateStartUIState,
} from '#/K3VBaseModule/UIState/UIStateActions';
import { getSplashTimeout } from '#/K3VBaseModule/Utils/AppDetails';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { getWebHost, isWeb, isYumviaDomain } from '#/K3VBaseModule/Utils/Platform';
import { splash } from '#/platform/device/splash';
import { browserPage } from '#/platform/page/browserPage';
import { helpDesk } from '#/platform/services/helpDesk';
import { selectHasStartFailed } from '../StartupSelectors';
import { appConfigurator } from './appConfigurator';
import { initialCountryConfig } from './country';
import { reportLaunch } from './reportLaunch';
import { onAppMountedSetup, perviousSessionDataReset } from './sessionReset';
import { getConfigDomainRedirectUrl } from './siteRedirects';
import { loadTakeaways, restoreOrderType, startTakeaway } from './takeawayStart';
import { initialConfigWebData, siteConfiguration } from './webConfiguration';

/** Time for the browser to leave, when the site has moved. */
const REDIRECT_PAUSE_MS = 1000;

/**
 * Runs beside the start, so the splash screen goes after its own timeout, however long the country
 * or the takeaways take.
 */
function* hideSplashScreenSaga() {
  yield* delay(getSplashTimeout());
  yield* call(splash.hide);
  yield* put(onHideSplashScreenAction());
}

/** Nearly every call needs a session; it opens while the country is still being asked for. */
function* openSession() {
  const anyCall = { url: '' };
  try {
    // A token held locally is enough; the server is asked only when there is none.
    const held = yield* getValidAccessTokenFromLocal(anyCall);
    if (!held) yield* getAccessTokenFromServer(anyCall);
  } catch (failure) {
    // The first call that needs it tries again.
    reportUnexpected(failure);
  }
}

function* getNetworkIPAddress() {
  const ip = yield* call(getDeviceIpAddress);
  if (ip) yield* put(ipAddressUpdateAction(ip));
}

/** A page from a search engine's cache and a local page belong to no site that could have moved. */
function mayHaveMoved(): boolean {
  // The words are looked for anywhere in the host, so 'localhost:3000' counts as local too. On the
  // marketplace's own domain only a customer app can have moved.
  const host = browserPage.host();
  const isStandIn = [WEB_CONSTANTS.CACHE_URL, 'localhost'].some((word) => host.includes(word));
  return !isStandIn && (isCustomerApp() || !isYumviaDomain());
}

/** A takeaway's home page may lie elsewhere, but not that of a site which opens on its menu. */
function* mayStartElsewhere(asked: FixedTask<WebConfiguration | null>) {
  if (!isCustomerApp()) return true;
  const held = yield* select(getInitialConfigWeb);
  // Waits for the configuration only if the held one names no landing page, so a returning visitor
  // isn't delayed. If neither names one, the site is taken to open on its home page.
  const landingPage = held.landing_page ?? (yield* join(asked))?.landing_page;
  return !landingPage || landingPage === CUSTOMER_SITE_LANDING_PAGE.HOME;
}

function* prepareSite() {
  // Forked first, so that the configuration loads while the redirect file is being read. The same
  // task is handed to both steps below, which saves a second request.
  const asked = yield* fork(siteConfiguration);
  if (mayHaveMoved())
    yield* call(getConfigDomainRedirectUrl, getWebHost(), yield* mayStartElsewhere(asked));
  yield* initialConfigWebData(asked, REDIRECT_PAUSE_MS);
}

function* applyStoredLanguage() {
  const code = (yield* select(selectLanguage))?.code;
  // Without a stored language nothing is set, and the language that the start itself brings stays
  // in force.
  if (!code) return;
  LOCALIZATION_STRINGS.setLanguage(code);
  setUserLanguage(code);
}

function* loadMarketplaceLists() {
  // Needs the country id, so it must run after the country is found; outside the UK, and in
  // customer apps, no list is loaded.
  if (isCustomerApp() || !isUKApp(yield* select(selectCountryId))) return;
  yield* besideLate(() => import('./fetchBestMatch'), 'fetchBestMatch');
  if (isYumviaApp())
    yield* besideLate(
      () => import('#/AppModules/BrandModule/Workers/makeGetAllBrandsListCall'),
      'makeGetAllBrandsListCall',
    );
}

function* refreshUser() {
  const isSignedIn = yield* select(selectHasUserLoggedIn);
  const isCookieLogin = yield* select(selectIsCookieLogin);
  const guest = yield* select(selectGuestUserProfile);
  // A cookie login counts as signed in even if the user state doesn't say so yet. A guest is
  // reported only when neither holds, so one start never does both.
  if (isSignedIn || isCookieLogin) {
    const options = { errorMessageDisplay: false, fromInitCall: true };
    yield* besideLate(
      () => import('#/AppModules/ProfileModule/Workers/makeGetProfileCall'),
      'makeGetProfileCall',
      options,
    );
  } else if (guest) {
    yield* besideLate(
      () => import('./reportGuest'),
      'reportGuest',
      guest,
      yield* select(selectCountryIso),
    );
  }
  // Cleared once the profile has been asked for, so that the next start doesn't take the same
  // cookie login for a new one.
  if (isCookieLogin) yield* put(isCookieLoginAction(false));
}

function* startHelpDesk() {
  // The help desk spells its key orgID while the configuration has orgId, hence the renaming.
  const { orgId, appID, dataCenter } = AppConfig.zohoSupport;
  yield* call(helpDesk.initialize, { orgID: orgId, appID, dataCenter });
}

function* findCountry() {
  yield* guarded(initialCountryConfig, yield* select(getConfiguration), true);
  // Success is judged by the country in the state, not by the request: if the request fails but a
  // country is still held from an earlier run, the start counts as successful.
  const country = yield* select(selectS3Response);
  yield* put(updateStartUIState(country ? UI_STATE_TYPES.SUCCESS : UI_STATE_TYPES.FAILURE));
}

/** The site's style sheet is asked for when the page opens, and has failed with the start. */
function* noteNewTry() {
  // A first start leaves here. Only after a failed one is the state put back to loading, and the
  // style sheet asked for again on the web where its gate is on.
  if (!(yield* select(selectHasStartFailed))) return;
  yield* put(updateStartUIState(UI_STATE_TYPES.LOADING));
  if (isWeb() && (yield* select(featureGateCSSEnabled))) yield* put(getCustomerCSSURL());
}

/** Turns a cold app into a configured one. */
function* forkedMakeInitialAppCall(keepsCountry: boolean) {
  // Read before any step runs and used only by reportLaunch near the end, so a location fetched
  // during this start doesn't change what is reported.
  const hasFetchedLocation = yield* select(
    (state) => state.takeawayListReducer.initialLocationFetch === true,
  );
  yield* put(setAppLaunchTimeAction());
  // Has to come before findCountry, which writes the outcome of this try over the earlier failure
  // that is looked for here.
  yield* noteNewTry();
  yield* beside(openSession);
  // At once: later it would take away what the page has opened meanwhile.
  yield* beside(perviousSessionDataReset);
  // The web waits for its site, since the country request below reads the configuration; the apps
  // have no site to prepare and go straight on.
  if (isWeb()) yield* guarded(prepareSite);
  else yield* beside(hideSplashScreenSaga);

  yield* beside(appConfigurator);
  yield* beside(getNetworkIPAddress);
  // A start that keeps its country goes on with the one in the state and makes no new request for
  // it.
  if (!keepsCountry) yield* findCountry();
  // A customer app has its one takeaway and only restores the order type; the others load their
  // list of takeaways for the country just found.
  yield* guarded(isCustomerApp() ? restoreOrderType : loadTakeaways);
  yield* guarded(applyStoredLanguage);
  if (isCustomerApp() && isWeb()) yield* put(getHomeOfferBannerDetails());
  if (!isWeb())
    yield* besideLate(
      () => import('#/AppModules/UpdateModule/getAppVersionCall'),
      'getAppVersionCall',
    );
  yield* guarded(loadMarketplaceLists);
  // Comes after findCountry because a guest is reported together with the country's iso code.
  yield* guarded(refreshUser);
  yield* guarded(startHelpDesk);
  yield* put(watchOrderStatusEventAction());
  yield* guarded(onAppMountedSetup);
  yield* beside(reportLaunch, hasFetchedLocation);
  // Last, so that the takeaway starts with country, order type, language and user already dealt
  // with.
  yield* guarded(startTakeaway);
}

/** Ends at once: a later start must not be dropped because this one still runs. */
export function* makeInitialAppCall({ keepsCountry }: ReturnType<typeof appInitialSetupAction>) {
  // The long sequence runs beside this saga, and so does the import below, which doesn't wait for
  // the sequence to end.
  yield* beside(forkedMakeInitialAppCall, keepsCountry);
  yield* besideLater(
    () => import('#/AppModules/BasketModule/Workers/initKountSDK'),
    'initKountSDK',
  );
}
