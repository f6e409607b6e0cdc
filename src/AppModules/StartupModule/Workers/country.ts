/*
 * Finds the app's country at the start and sets off what depends on it. initialCountryConfig sees
 * to a country list and default gates, then asks for the location, with the stored one as a
 * fallback. From there it stops if the country was changed during the wait, opens a web view named
 * by the location, turns to showCountryPickerScreen, or goes on to applyCountry. The last stores
 * the location before it starts gates, language, policies and store configuration.
 */
import type { RootState } from '#/App/rootReducer';
import { syncProfileForReferral } from '#/AppModules/ProfileModule/Workers/syncProfileForReferral';
import { setUserCountry } from '#/K3VBaseModule/Analytics/UserAttributes';
import type { EnvConfigRecord } from '#/K3VBaseModule/AppState/EnvConfigReducer';
import {
  refreshSideMenuAction,
  setAppLaunchAPIAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { getBaseURL, getFranchiseId } from '#/K3VBaseModule/Config/Configuration';
import { COUNTRY_DATA } from '#/K3VBaseModule/Config/CountryData';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { AppConstants } from '#/K3VBaseModule/Constants/AppConstants';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import {
  selectS3Response,
  selectSwitchCountryLocale,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryList } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside, besideLate, besideLater, callLate, guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp, isFranchiseApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { boolValue, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getWebHost, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getTakeawayCountryId } from '#/K3VBaseModule/Utils/Postcodes';
import { getCountryListSuccessAction } from '#/YumviaApp/LandingPage/LandingActions';
import { appBase } from '../AppNetwork';
import { isValidS3Response } from '../countryChecks';
import {
  makeCountryBasedFeatureGateCall,
  setDefaultFeatureGateIfNotAvailable,
} from './featureGates';
import { setAppLanguage } from './language';
import { makePolicyLookupCall } from './makePolicyLookupCall';
import { makeStoreConfigCall } from './storeConfiguration';

const { SHOW_COUNTRY_PICK, FALLBACK_SCREEN, FAILED } = AppConstants.AppInitializationStatus;

/**
 * The worker's module is imported only when the service's list is in use.
 */
const makeCountryListApiCall = () =>
  callLate(
    () => import('#/YumviaApp/LandingPage/Workers/makeCountryListCall'),
    'makeCountryListCall',
  );

/** The built-in countries; where the service's own list is in use, it replaces them. */
function* makeCountryListInitialConfigApiCall() {
  const held = yield* select(selectCountryList);
  const asksService = AppConfig.COUNTRY_LIST_CG_ENABLE;
  // The built-in list is skipped only when the service is in use and a list with data is already
  // held. A list fetched earlier is thus not replaced by the built-in one while the new answer is
  // under way.
  if (!asksService || !('data' in held)) yield* put(getCountryListSuccessAction(COUNTRY_DATA));
  if (asksService) yield* guarded(makeCountryListApiCall);
}

/** The country in force, if the user has chosen it himself: it stays until he chooses another one. */
const selectChosenCountry = (state: RootState) =>
  selectSwitchCountryLocale(state) === null ? undefined : selectS3Response(state)?.country?.name;

/** What the service says of the chosen, this device's or this site's country, else what it said last time. */
export function* makeLocationInitialConfigApiCall(configuration: EnvConfigRecord) {
  const franchise = isFranchiseApp() ? getFranchiseId(configuration) : undefined;
  // The web sends its host name, a franchise app its franchise id, and other apps undefined.
  const host = isWeb() ? getWebHost() : franchise;
  const chosen = yield* select(selectChosenCountry);
  try {
    // A chosen country is sent in place of the host, not along with it: 'Ireland' goes out as {
    // chosen: 'Ireland' }.
    const answer = yield* apiCall(
      appBase.makeLocationInitialConfig,
      chosen === undefined ? { host } : { chosen },
    );
    const location = usableRecord(answer);
    if (location) return location;
  } catch (failure) {
    // A start without a network goes on with the country of the last one.
    reportUnexpected(failure);
  }
  // Reached after a failure and after an unusable answer alike. With nothing stored yet, the
  // caller gets no location and turns to showCountryPickerScreen.
  return yield* select(selectS3Response);
}

/**
 * The Yumvia app gets the status for picking a country and stops there. A customer app is marked
 * FAILED instead, and it refreshes the side menu like the remaining apps.
 */
export function* showCountryPickerScreen(isLocationMissing = false) {
  if (isYumviaApp()) {
    yield* put(setAppLaunchAPIAction(SHOW_COUNTRY_PICK));
    return;
  }
  if (isCustomerApp()) {
    if (isLocationMissing && (yield* select(selectS3Response))) yield* makeStoreConfigCall();
    yield* put(setAppLaunchAPIAction(FAILED));
  }
  yield* put(refreshSideMenuAction());
}

/** Takes the country over and starts all that depends on it. */
function* applyCountry(
  location: CountryRecord,
  configuration: EnvConfigRecord,
  isStartup: boolean,
) {
  // Must be read before s3ConfigSuccessAction below, or the language step would get the new
  // location as the previous one.
  const previous = yield* select(selectS3Response);
  // The picture is only shown later: nothing waits for it.
  if (!isWeb() && isYumviaApp() && isStartup)
    yield* besideLate(
      () => import('./displayMarketingBannerImage'),
      'displayMarketingBannerImage',
      location,
    );
  // Stored before the workers below start, since they read the country from the state:
  // makeCountryBasedFeatureGateCall drops the fetched gates if the country in the store isn't the
  // one it was called for.
  yield* put(s3ConfigSuccessAction(location));
  yield* beside(makeCountryBasedFeatureGateCall, {
    baseUrl: getBaseURL(configuration),
    countryID: getTakeawayCountryId(location.country?.id),
  });
  yield* beside(setAppLanguage, location, previous);
  yield* beside(makePolicyLookupCall);
  // Called directly, so a customer app finishes this step before the profile sync and the tracking
  // pictures are started.
  if (isCustomerApp()) yield* makeStoreConfigCall();
  yield* beside(syncProfileForReferral);
  if (!isWeb())
    yield* besideLater(
      () => import('./fetchDynamicOrderTrackingImages'),
      'fetchDynamicOrderTrackingImages',
      location,
    );
}

/** Finds out the app's country: the ground for gates, language, texts and the takeaway. */
export function* initialCountryConfig(configuration: EnvConfigRecord, isStartup = false) {
  // Comes before the location is judged, because isValidS3Response checks it against this list.
  yield* makeCountryListInitialConfigApiCall();
  yield* setDefaultFeatureGateIfNotAvailable();
  // Kept for the identity check after the request: if another record has been stored by then, this
  // answer is dropped without any dispatch.
  const before = yield* select(selectS3Response);
  const location = yield* makeLocationInitialConfigApiCall(configuration);
  // What the user has chosen meanwhile wins over what the device's address says.
  if ((yield* select(selectS3Response)) !== before) return;
  if (!location) return yield* showCountryPickerScreen(true);

  const iso = location.country?.iso;
  if (iso) setUserCountry(iso);
  const { web_view, web_view_url } = location.fallback ?? {};
  // A web view with a valid address ends the start here. The location is not stored, and no gates,
  // language or policies are started for it.
  if (boolValue(web_view) && isValidString(web_view_url)) {
    yield* put(setAppLaunchAPIAction(FALLBACK_SCREEN, web_view_url));
    return;
  }
  // A location that fails the check is not stored. The picker is called without its flag here, as
  // a location did arrive.
  if (isValidS3Response(location, yield* select(selectCountryList)))
    yield* applyCountry(location, configuration, isStartup);
  else yield* showCountryPickerScreen();
}
