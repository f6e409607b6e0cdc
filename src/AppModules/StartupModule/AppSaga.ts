/*
 * Ties the actions of the app's start and configuration to the workers that handle them. Each
 * binding names an action, a policy for repeated actions, and a worker, some with a further word
 * on how it is to run. Workers imported at the top come with this module, while those behind late
 * are reached through a dynamic import and picked by the name of their export.
 */
import { UPDATE_CONNECTION_STATUS } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import {
  APP_ACTION_TYPE,
  TYPES_CONFIG,
  TYPES_SIDE_MENU,
} from '#/K3VBaseModule/AppState/AppActions';
import { late } from '#/K3VBaseModule/Store/late';
import { every, latest, leading } from '#/K3VBaseModule/Store/policies';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { updateAppLanguage } from './Workers/language';
import { makePolicyLookupCall } from './Workers/makePolicyLookupCall';
import { onNetworkChangeCallback } from './Workers/onNetworkChangeCallback';
import { refreshSideMenuPropertiesForTakeaway } from './Workers/refreshSideMenuPropertiesForTakeaway';
import { onAppMountedSetup } from './Workers/sessionReset';
import { makeInitialAppCall } from './Workers/startupSequence';
import { makeStoreConfigCall, makeStoreConfigCallWithStoreID } from './Workers/storeConfiguration';

/**
 * One import serves all the workers of AppWorkers, so fetching any of them brings the others
 * along. A worker that should come alone needs a late import of its own, like those below.
 */
export const appWorkers = late(() => import('./AppWorkers'));

// The start runs these, so each comes alone.
const orderEvents = late(() => import('./Workers/watchOrderStatusNativeEvent'));
const linkEvents = late(() => import('./Workers/watchLinkingSaga'));
const schema = late(() => import('./Workers/handleSchema'));
const siteStyle = late(() => import('./Workers/getCustomerCSSURL'));

/** What every start needs is part of the first download; the rest comes when it is asked for. */
export function* appSaga() {
  // Because of yield*, a binding is made only after the one before it has returned. A policy that
  // waited for its worker here would leave all later actions unhandled.
  const { APP_INITIAL_SETUP_ACTION } = APP_ACTION_TYPE;
  yield* leading(APP_INITIAL_SETUP_ACTION, makeInitialAppCall);
  yield* leading(TYPES_CONFIG.ON_APP_MOUNTED_SETUP, onAppMountedSetup);
  yield* leading(TYPES_SIDE_MENU.REFRESH_SIDE_MENU, refreshSideMenuPropertiesForTakeaway);
  yield* leading(TYPES_CONFIG.GET_POLICY_LOOKUP, makePolicyLookupCall);
  yield* leading(TYPES_CONFIG.LANDING_PAGE_CALL, makePolicyLookupCall);
  // The latest choice counts, also while the language of the start still loads.
  yield* latest(TYPES_CONFIG.UPDATE_LANGUAGE, updateAppLanguage);
  yield* leading(TYPES_CONFIG.GET_STORE_CONFIG, makeStoreConfigCall);
  yield* leading(TYPES_CONFIG.GET_STORE_CONFIG_WITH_STORE_ID, makeStoreConfigCallWithStoreID);
  yield* leading(UPDATE_CONNECTION_STATUS, onNetworkChangeCallback);

  // The text must match an export of AppWorkers, as it is looked up there by name.
  yield* leading(TYPES_CONFIG.CHOOSE_COUNTRY_CONFIG, appWorkers('changeCountry'), 'anyone');
  yield* leading(
    TYPES_CONFIG.CHOOSE_COUNTRY_CONFIG_SCREEN,
    appWorkers('chooseCountryScreen'),
    'anyone',
  );
  yield* leading(
    TYPES_CONFIG.UPDATE_STORE_CONFIG_RESPONSE_FOR_VIEW,
    appWorkers('updateStoreConfigResponse'),
    'anyone',
  );
  yield* leading(TYPES_CONFIG.GET_STORE_AND_SYNC_MENU, appWorkers('getStoreAndSyncLatestMenu'));
  yield* leading(
    TYPES_CONFIG.WATCH_ORDER_STATUS_EVENT,
    orderEvents('watchOrderStatusNativeEvent'),
    'background',
  );
  yield* leading(TYPES_CONFIG.ORDER_STATUS_EVENT_OCCURED, appWorkers('orderStatusEventOccured'));
  yield* leading(TYPES_CONFIG.WATCH_LINKING_EVENT, linkEvents('watchLinkingSaga'), 'background');
  yield* leading(TYPES_CONFIG.UN_SUBSCRIBE_TYPE, appWorkers('makePostUnsubscribe'), 'anyone');
  yield* leading(TYPES_CONFIG.GET_USER_LOCATION, appWorkers('getUserLocation'), 'anyone');
  // Only some of them bring the list that they describe, so none takes another's place.
  if (isWeb()) yield* every(TYPES_CONFIG.GET_SCHEMA_TYPE, schema('handleSchema'), 'background');
  // Bound on phones too, unlike the schema above, which has no worker there.
  yield* every(TYPES_CONFIG.GET_CUSTOMER_STORE_CSS, siteStyle('getCustomerCSSURL'), 'background');
}
