import { fork } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { selectMenuResponse } from '#/AppModules/MenuModule/MenuSelectors';
import { getAdvanceDiscount } from '#/AppModules/MenuModule/Workers/getAdvanceDiscount';
import { makeGetMenuApiCall } from '#/AppModules/MenuModule/Workers/makeGetMenuApiCall';
import { getPreorderSlotsFormAPISAction } from '#/AppModules/PreorderModule/PreorderActions';
import { selectSlotAt } from '#/AppModules/PreorderModule/PreorderSelectors';
import { appBase } from '#/AppModules/StartupModule/AppNetwork';
import { logStoreConfigResponse } from '#/AppModules/StartupModule/Workers/logStoreConfigResponse';
import { isForThisSite } from '#/AppModules/StartupModule/Workers/storeConfiguration';
import { getSchemaAction } from '#/K3VBaseModule/AppState/StartupActions';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { getAdvanceDiscountEnabled } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { showUserErrorMessage } from '#/K3VBaseModule/Messages/errorLogWorkers';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateMenuUIState } from '#/K3VBaseModule/UIState/UIStateActions';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { now } from '#/K3VBaseModule/Utils/TimeValue';
import type {
  cancelTakeawayListClickAction,
  takeawayListClickAction,
} from '../TakeawayListActions';
import { checkIfAllMenuObjectExist } from '../Utils/takeawayFields';
import { updateStoreID } from './updateStoreID';

type Click = ReturnType<typeof takeawayListClickAction>;

function* fetchSlots({ id: storeId, host }: StoreConfiguration) {
  const state = yield* select();
  if (selectSelectedEventOrderFlow(state)) return;
  yield* put(getPreorderSlotsFormAPISAction({ storeId, configType: selectEnvConfig(state), host }));
}

/** Until a takeaway's slots move it, its time may be one that has passed. The menu is that of now, then. */
function selectHasTimePassed(state: RootState, store: StoreConfiguration): boolean {
  const slot = selectSlotAt(state, store.id);
  if (!slot || selectSelectedEventOrderFlow(state)) return false;
  return slot < now(selectTimeZone(state, store)).format(DATE_FORMAT.YYYY_MM_DD_HH_mm);
}

function* startDiscounts({ id: storeId }: StoreConfiguration) {
  const gates = yield* select(selectCountryBaseFeatureGateResponse);
  if (getAdvanceDiscountEnabled(gates) && isValidElement(storeId))
    yield* fork(() => guarded(getAdvanceDiscount, { storeId }));
}

/** The record serves as the configuration where it holds enough, and is not an old one. */
function* findConfiguration({ storeInfo, isFromRecentTakeaway }: Click) {
  if (isCustomerApp() || (!isFromRecentTakeaway && checkIfAllMenuObjectExist(storeInfo)))
    return storeInfo;
  return usableRecord(yield* apiCall(appBase.makeStoreConfigCall));
}

function* loadTakeaway(click: Click) {
  const { storeInfo, isFromRecentTakeaway, menuLoading } = click;
  // A menu that is held stays in sight while it is looked at anew.
  function* loadMenu(storeConfigResponse: StoreConfiguration) {
    const fallbackCurrentDay = yield* select(selectHasTimePassed, storeConfigResponse);
    const options = { storeConfigResponse, isFromRecentTakeaway, fallbackCurrentDay };
    yield* makeGetMenuApiCall({ ...options, showShimmer: menuLoading });
  }

  if (menuLoading) yield* put(updateMenuUIState(UI_STATE_TYPES.LOADING));
  if (storeInfo) {
    yield* fetchSlots(storeInfo);
    yield* startDiscounts(storeInfo);
  }
  yield* updateStoreID(click);
  if (isCustomerApp() && (yield* select(selectMenuResponse)))
    yield* put(updateMenuUIState(UI_STATE_TYPES.SUCCESS));
  const isKnown = isValidElement(storeInfo?.id);
  if (storeInfo && isKnown) yield* loadMenu(storeInfo);

  const configuration = yield* findConfiguration(click);
  if (isForThisSite(configuration ?? {})) yield* fork(() => guarded(logStoreConfigResponse));
  if (!configuration) {
    yield* put(updateMenuUIState(UI_STATE_TYPES.FAILURE));
    return;
  }
  if (isWeb()) yield* put(getSchemaAction(SCREEN_OPTIONS.MENU_SCREEN.route_name));
  if (!isKnown && isValidElement(configuration.id)) yield* loadMenu(configuration);
}

/** Loads what a takeaway's menu screen needs, and makes the requests that follow go to it. */
export function* handleTakeawayClickAction(
  action: Click | ReturnType<typeof cancelTakeawayListClickAction>,
) {
  if ('cancel' in action) {
    const isLeftOn = (yield* select()).uiState.menuUIState === UI_STATE_TYPES.LOADING;
    if (isLeftOn) yield* put(updateMenuUIState(UI_STATE_TYPES.INITIAL));
    return;
  }
  try {
    yield* loadTakeaway(action);
  } catch (failure) {
    yield* put(updateMenuUIState(UI_STATE_TYPES.FAILURE));
    yield* showUserErrorMessage(failure);
  }
}
