import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { labelledTotal } from '#/AppModules/BasketModule/Utils/priceSummary';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import {
  boolValue,
  isArrayNonEmpty,
  isNonEmptyString,
  isSameId,
  isValidArray,
  isValidString,
  safeArray,
} from '#/K3VBaseModule/Utils/Guards';
import { isRecord } from '#/K3VBaseModule/Utils/records';
import { ORDER_TYPE } from './OrderManagementConstants';
import { DEFAULT_ORDER_WIDGETS, type OrderWidgetConfig } from './OrderStatusWidgets';

export const selectReceiptResponse = (state: RootState) =>
  state.orderManagementState.viewOrderResponse;

/** The order that is paid by its link. */
export const selectPBLReceiptResponse = (state: RootState) =>
  state.orderManagementState.pblOrderResponse;

export const selectOrderDetailResponse = (state: RootState) =>
  state.orderManagementState.orderDetailsResponse;

export const selectOrderStatus = (state: RootState) =>
  selectOrderDetailResponse(state)?.data?.status;

/** What opens the order without an account: its link, or the guest's own key to it. */
export function selectKeyTo(
  { authState }: RootState,
  order: { readonly token?: Text; readonly orderId?: LooseNumber | Missing } = {},
): string | null {
  const own = authState.guestOrders.find(({ orderId }) => isSameId(orderId, order.orderId));
  return order.token ?? own?.token ?? null;
}

export const selectOrderID = (state: RootState) => state.orderManagementState.orderID;

export const selectDeliveryTimeUpdatedOrderData = (state: RootState) =>
  state.orderManagementState.deliverTimeRequestedOrderData;

export const selectCustomFieldsCustomerResponse = (state: RootState) =>
  state.orderManagementState.customFieldsCustomerResponse;

// The list

export const getPendingOrderArrayID = (state: RootState) =>
  state.orderManagementState.pendingOrderArrayID;

const getPreviousOrderArrayID = (state: RootState) =>
  state.orderManagementState.previousOrderArrayID;

/** How many orders are still under way. */
export const selectPendingOrderLength = (state: RootState): number =>
  getPendingOrderArrayID(state)?.length ?? 0;

export const selectPreviousOrderLength = (state: RootState): number =>
  getPreviousOrderArrayID(state)?.length ?? 0;

export interface OrderHistorySection {
  readonly title: string;
  /** "pending orders" or "previous orders". */
  readonly key: string;
  readonly data: readonly string[];
}

const section = (key: string, title: string, data: readonly string[] | null) =>
  data?.length ? [{ title: title.toUpperCase(), key, data }] : [];

/** The orders under way, then the others; only those of the two that there are. */
export const selectOrderHistoryList = createSelector(
  [
    getPendingOrderArrayID,
    getPreviousOrderArrayID,
    () => LOCALIZATION_STRINGS.PENDING_ORDERS,
    () => LOCALIZATION_STRINGS.PREVIOUS_ORDERS,
  ],
  (pending, previous, pendingTitle, previousTitle): readonly OrderHistorySection[] => [
    ...section(ORDER_TYPE.PENDING_ORDERS, pendingTitle, pending),
    ...section(ORDER_TYPE.PREVIOUS_ORDERS, previousTitle, previous),
  ],
);

// Ordering again

export const selectReorderResponse = (state: RootState) =>
  state.orderManagementState.reOrderResponse;

const BELOW_MINIMUM_QUANTITY = 4002;

/** Dishes of an earlier order that now have to be ordered in a greater number. */
export const getMinOrderQtyMissingItems = createSelector(
  [selectReorderResponse],
  (answer): readonly string[] => {
    const missing = safeArray(answer?.missing_items);
    const below = missing.filter(({ warning }) => Number(warning) === BELOW_MINIMUM_QUANTITY);
    return [...new Set(below.map(({ name }) => name).filter(isValidString))];
  },
);

/** Whether the last re-order could add nothing. */
export const allItemsMissing = (state: RootState): boolean =>
  selectReorderResponse(state)?.added_items?.length === 0;

/** What an order costs that is paid by its link. */
export const selectPBLTotal = createSelector(
  [(state: RootState) => selectPBLReceiptResponse(state)?.total, () => LOCALIZATION_STRINGS.TOTAL],
  (total) => labelledTotal(total),
);

// Takeaways recommended among the orders

const recommendationGate = (state: RootState) =>
  selectCountryBaseFeatureGateResponse(state)?.store_recommendation_order_history;

export const selectStoreRecommendationOrderHistory = (state: RootState): boolean =>
  boolValue(recommendationGate(state)?.enable);

const numberOr = (value: unknown, fallback: number): LooseNumber =>
  typeof value === 'number' || typeof value === 'string' ? value : fallback;

/** Which row of the orders they take. */
export const selectStoreRecommendationOrderHistoryPosition = (state: RootState) =>
  numberOr(recommendationGate(state)?.position, 3);

export const selectStoreRecommendationOrderHistoryStoreCount = (state: RootState) =>
  numberOr(recommendationGate(state)?.storeCount, 5);

// What the page of an order under way is made of

const isTextOrNone = (value: unknown) => typeof (value ?? '') === 'string';

const isWidget = (entry: unknown): entry is OrderWidgetConfig =>
  isRecord(entry) &&
  isNonEmptyString(entry.component) &&
  [entry.status, entry.platform, entry.type].every(isTextOrNone);

/** An empty list counts: then there is nothing. */
export function getGlobalOrderTrackingConfig({ appState }: RootState): unknown {
  const { order_tracking_dynamic_config: first, dynamic_order_tracking_config: second } =
    appState.s3ConfigResponse ?? {};
  return first || second || DEFAULT_ORDER_WIDGETS;
}

export const getAppSpecificOrderTrackingConfig = ({ appConfiguratorState }: RootState) => {
  const configuration = appConfiguratorState.order_tracking_config;
  return isRecord(configuration) ? configuration : null;
};

/** The country's list, or the app's own in its place; the app may also replace single widgets. */
export const getOrderTrackingConfiguration = createSelector(
  [getGlobalOrderTrackingConfig, getAppSpecificOrderTrackingConfig],
  (global, own): readonly OrderWidgetConfig[] => {
    const wanted = isValidArray(own?.custom_config) && isArrayNonEmpty(own.custom_config);
    const list = safeArray(wanted ? own.custom_config : global).filter(isWidget);
    const replacements = new Map(
      safeArray(own?.replace_config)
        .filter(isWidget)
        .map((widget) => [widget.component, widget]),
    );
    return list.map((widget) => replacements.get(widget.component) ?? widget);
  },
);
