import { takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { UPDATE_CONNECTION_STATUS } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import {
  APP_ACTION_TYPE,
  TYPES_CONFIG,
  TYPES_SIDE_MENU,
} from '#/K3VBaseModule/AppState/AppActions';
import { guarded, late } from '#/K3VBaseModule/Store/late';
import { updateAppLanguage } from './Workers/language';
import { makePolicyLookupCall } from './Workers/makePolicyLookupCall';
import { refreshSideMenuPropertiesForTakeaway } from './Workers/refreshSideMenuPropertiesForTakeaway';
import { onAppMountedSetup } from './Workers/sessionReset';
import { makeInitialAppCall } from './Workers/startupSequence';
import { makeStoreConfigCall, makeStoreConfigCallWithStoreID } from './Workers/storeConfiguration';

/** What every start needs is part of the first download; the rest comes when it is asked for. */
export function* appSaga() {
  const { APP_INITIAL_SETUP_ACTION } = APP_ACTION_TYPE;
  yield* takeLeading(APP_INITIAL_SETUP_ACTION, guarded(makeInitialAppCall));
  yield* takeLeading(TYPES_CONFIG.ON_APP_MOUNTED_SETUP, guarded(onAppMountedSetup));
  yield* takeLeading(
    TYPES_SIDE_MENU.REFRESH_SIDE_MENU,
    guarded(refreshSideMenuPropertiesForTakeaway),
  );
  yield* takeLeading(TYPES_CONFIG.GET_POLICY_LOOKUP, guarded(makePolicyLookupCall));
  yield* takeLeading(TYPES_CONFIG.LANDING_PAGE_CALL, guarded(makePolicyLookupCall));
  // The latest choice counts, also while the language of the start still loads.
  yield* takeLatest(TYPES_CONFIG.UPDATE_LANGUAGE, guarded(updateAppLanguage));
  yield* takeLeading(TYPES_CONFIG.GET_STORE_CONFIG, guarded(makeStoreConfigCall));
  yield* takeLeading(
    TYPES_CONFIG.GET_STORE_CONFIG_WITH_STORE_ID,
    guarded(makeStoreConfigCallWithStoreID),
  );

  yield* takeLeading(
    TYPES_CONFIG.CHOOSE_COUNTRY_CONFIG,
    late(() => import('./Workers/changeCountry')),
  );
  yield* takeLeading(
    TYPES_CONFIG.CHOOSE_COUNTRY_CONFIG_SCREEN,
    late(() => import('./Workers/chooseCountryScreen')),
  );
  yield* takeLeading(
    TYPES_CONFIG.UPDATE_STORE_CONFIG_RESPONSE_FOR_VIEW,
    late(() => import('./Workers/updateStoreConfigResponse')),
  );
  yield* takeLeading(
    TYPES_CONFIG.GET_STORE_AND_SYNC_MENU,
    late(() => import('./Workers/getStoreAndSyncLatestMenu')),
  );
  yield* takeLeading(
    UPDATE_CONNECTION_STATUS,
    late(() => import('./Workers/onNetworkChangeCallback')),
  );
  yield* takeLeading(
    TYPES_CONFIG.WATCH_ORDER_STATUS_EVENT,
    late(() => import('./Workers/watchOrderStatusNativeEvent')),
  );
  yield* takeLeading(
    TYPES_CONFIG.ORDER_STATUS_EVENT_OCCURED,
    late(() => import('./Workers/orderStatusEventOccured')),
  );
  yield* takeLeading(
    TYPES_CONFIG.WATCH_LINKING_EVENT,
    late(() => import('./Workers/watchLinkingSaga')),
  );
  yield* takeLeading(
    TYPES_CONFIG.UN_SUBSCRIBE_TYPE,
    late(() => import('./Workers/makePostUnsubscribe')),
  );
  yield* takeLeading(
    TYPES_CONFIG.GET_USER_LOCATION,
    late(() => import('./Workers/getUserLocation')),
  );
  yield* takeLatest(
    TYPES_CONFIG.GET_SCHEMA_TYPE,
    late(() => import('./Workers/handleSchema')),
  );
  yield* takeEvery(
    TYPES_CONFIG.GET_CUSTOMER_STORE_CSS,
    late(() => import('./Workers/getCustomerCSSURL')),
  );
}
