/*
 * Loads two files of switches at once, a general one for the app type and one for the configured
 * store, and merges them with the stored state, the built-in values and the site's features. Each
 * load turns its own failure into null, so one missing file doesn't stop the merge. The counter
 * `loads` is shared by all runs and lets only the latest one write its result. The merged record
 * is dispatched after a possible preorder reset and before analytics gets its key.
 */
import { all, call } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { resetPreorder } from '#/AppModules/PreorderModule/PreorderActions';
import { KEYS_TO_RETAIN_ON_RESET } from '#/AppModules/PreorderModule/PreorderConstants';
import { analyticsInitialize } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { APP_CONFIGURATOR_DEFAULTS } from '#/K3VBaseModule/AppState/AppConfiguratorDefaults';
import type { AppConfiguratorState } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { getConfiguration, getFranchiseStoreId } from '#/K3VBaseModule/Config/Configuration';
import { WEB_APP_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getCountryBasedYumviaStoreID } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { appBase } from '../AppNetwork';
import { flagOf } from './flagOf';
import { switchesOf } from './webConfiguration';

type Switches = AppConfiguratorState | null | undefined;

/**
 * Gives null both for a failed call and for an unusable file. mergeSwitches then takes the stored
 * switches as its base.
 */
export function* defaultAppConfigurator() {
  try {
    const config = yield* select(getConfiguration);
    const appType = isWeb() ? WEB_APP_TYPE.FRANCHISE : AppConfig.APP_TYPE;
    const file = yield* apiCall(appBase.defaultAppConfiguratorAPICall, { appType, config });
    return usableRecord(file) ?? null;
  } catch (failure) {
    reportUnexpected(failure);
    return null;
  }
}

/** Whose own switches this app has: its takeaway's, its site's, the marketplace's or its franchise's. */
function selectConfiguredStoreId(state: RootState) {
  const { preRenderedStoreData, storeConfigResponse } = state.appState;
  if (isCustomerApp()) {
    // On the web the id of preRenderedStoreData comes first, elsewhere only that of
    // storeConfigResponse counts. A customer app with neither falls through to the lookups below.
    const ownId = (isWeb() ? preRenderedStoreData?.id : null) ?? storeConfigResponse?.id;
    if (ownId) return ownId;
  }
  const siteStoreId = selectInitialConfigWeb(state)?.franchise?.legacyStoreId;
  if (isWeb() && siteStoreId) return siteStoreId;
  const config = getConfiguration(state);
  return isYumviaApp()
    ? getCountryBasedYumviaStoreID(selectCountryId(state), config)
    : getFranchiseStoreId(config);
}

export function* appSpecificConfigurator() {
  try {
    const config = yield* select(getConfiguration);
    const id = yield* select(selectConfiguredStoreId);
    // Without a valid id no request is made. The null adds nothing when mergeSwitches spreads it.
    if (!isValidString(id)) return null;
    return usableRecord(yield* apiCall(appBase.appConfiguratorAPICAll, { id, config })) ?? null;
  } catch (failure) {
    reportUnexpected(failure);
    return null;
  }
}

function skipRules(switches: AppConfiguratorState): AppConfiguratorState {
  // The template switch is looked at first: on the web it turns both skips off, even where
  // skip_location_with_search is true. The comparisons are with true itself, so the switches must
  // have gone through withFlags before; a "1" would not match.
  if (switches.skip_location_with_template === true && isWeb())
    return { skip_location_with_search: false, skip_location_for_takeaway_listing: false };
  return switches.skip_location_with_search === true
    ? { skip_location_for_takeaway_listing: true }
    : {};
}

/**
 * Named by hand, so that isCount holds for them whatever the defaults contain. Otherwise a
 * threshold of 1 would turn into true and one of 0 into false.
 */
const COUNTS_WITHOUT_DEFAULT = ['item_rating_threshold_value', 'two_column_image_threshold'];

const isCount = (name: string) =>
  typeof Reflect.get(APP_CONFIGURATOR_DEFAULTS, name) === 'number' ||
  COUNTS_WITHOUT_DEFAULT.includes(name);

const withFlags = (switches: AppConfiguratorState): AppConfiguratorState =>
  Object.fromEntries(
    Object.entries(switches).map(([name, value]) => [name, isCount(name) ? value : flagOf(value)]),
  );

/**
 * The app's own file wins over the general one, that over the site's features, those over the built-in
 * values, and all over what was stored.
 */
export function mergeSwitches(
  stored: AppConfiguratorState,
  ofSite: AppConfiguratorState,
  general: Switches,
  own: Switches,
): AppConfiguratorState {
  // Without the general file nothing says that a stored switch no longer holds.
  const base = general
    ? { ...stored, ...APP_CONFIGURATOR_DEFAULTS, ...ofSite, ...general }
    : stored;
  // Own switches are spread last: with skip_location_with_search "1" in the general file and "0"
  // in the own one, the result is false.
  const switches = withFlags({ ...base, ...own });
  // The rules are worked out from the merged switches and spread over them, so they override both
  // files.
  return { ...switches, ...skipRules(switches), server_update: true };
}

/**
 * Number of the latest run. If two runs overlap they hold 1 and 2; when the first one's files
 * arrive, 1 is no longer `loads` and it ends without touching the store.
 */
let loads = 0;

export function* appConfigurator() {
  loads += 1;
  const load = loads;
  const [general, own] = yield* all([
    call(defaultAppConfigurator),
    call(appSpecificConfigurator),
  ] as const);
  // The user has chosen another country since, which has its own.
  if (load !== loads) return;
  // Read after the wait, so that the merge starts from the state as it is now.
  const stored = yield* select((state) => state.appConfiguratorState);
  const site = yield* select(selectInitialConfigWeb);
  const payload = mergeSwitches(stored ?? {}, switchesOf(site?.features), general, own);

  // Outside the web this happens at each completed run whose merged switches have it on, even if
  // the stored one was on already.
  if (!isWeb() && payload.reset_slot_on_TA_switch === true)
    yield* put(resetPreorder(KEYS_TO_RETAIN_ON_RESET));
  yield* put(setAppConfiguratorAction(payload));
  if (isValidString(payload.moengage_key)) analyticsInitialize(payload.moengage_key);
}
