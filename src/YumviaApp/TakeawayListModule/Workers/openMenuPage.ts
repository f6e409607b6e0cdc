import { resetMenuResponseAction } from '#/AppModules/MenuModule/MenuActions';
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { checkIfSameMenuParamsReceivedForStore } from '#/AppModules/TakeawayDetailsModule/Utils/checkIfSameMenuParamsReceivedForStore';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { showUserErrorMessage } from '#/K3VBaseModule/Messages/errorLogWorkers';
import { openAbove } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectHasDishesFrom } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  getNetworkStatus,
  selectSelectedTAOrderType,
} from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  type openMenuPage as openMenuPageAction,
  updateStoreConfigResponseForViewAction,
} from '../TakeawayListActions';
import { LIVE_TRACKING_EVENT } from '../TakeawayListConstants';
import type { TakeawayListItem } from '../TakeawayListModels';
import { selectFilterType } from '../TakeawayListSelectors';
import { getToastMessageForTakeawayOpenStatus } from '../Utils/getToastMessageForTakeawayOpenStatus';
import { takesOrdersFor } from '../Utils/takeawayStatus';
import { setOrderTypeAndEvents } from './setOrderTypeAndEvents';

/** Says so when the takeaway serves only the other order type. */
export function* showTAStatusMessage(orderType: Text, takeaway: StoreConfiguration) {
  const message = getToastMessageForTakeawayOpenStatus(
    yield* select(selectCountryId),
    takeaway.name,
    yield* select(selectCountryBaseFeatureGateResponse),
    orderType,
    takesOrdersFor(takeaway, ORDER_TYPE.DELIVERY),
    takesOrdersFor(takeaway, ORDER_TYPE.COLLECTION),
  );
  if (message) yield* showUserErrorMessage(message);
}

/** Nothing here waits: of two quick presses the second replaces route and takeaway together. */
export function* openMenuOf(
  takeaway: TakeawayListItem,
  orderType: Text,
  more?: Pick<ParamsOf<'menu_screen'>, 'isLoading' | 'basket_source'>,
) {
  const state = yield* select();
  const params = {
    isFromReOrder: false,
    isFromRecentTakeAway: false,
    storeConfig: takeaway,
    ...routePlace(takeaway),
    ...more,
  };

  if (!checkIfSameMenuParamsReceivedForStore(selectStoreConfigResponse(state), params))
    yield* put(resetMenuResponseAction(selectSelectedEventOrderFlow(state)));
  // The list may lie above another takeaway's menu, to which the way back leads.
  openAbove(SCREEN_OPTIONS.MENU_SCREEN.route_name, params);
  yield* setOrderTypeAndEvents(orderType, takeaway);
  const isOrdered = selectHasDishesFrom(state, takeaway.id);
  yield* showTAStatusMessage(isOrdered ? selectTypeOfBasket(state) : orderType, takeaway);
  const trackData = {
    event: LIVE_TRACKING_EVENT.SELECT_TA_FILTER_TYPE_EVENT,
    body: { config_id: takeaway.id, type: 'create', filter_by: selectFilterType(state) },
  };
  yield* put(updateStoreConfigResponseForViewAction(takeaway, false, false, true, trackData));
}

export function* openMenuPage({
  takeaway,
  selectedTakeAway,
  source,
}: ReturnType<typeof openMenuPageAction>) {
  yield* openMenuOf(takeaway, yield* select(selectSelectedTAOrderType), {
    isLoading: Boolean(yield* select(getNetworkStatus)) && takeaway.id !== selectedTakeAway,
    basket_source: source,
  });
}
