/*
 * Reads the menu's part of the state, along with the settings and order lists that menu pages need
 * beside it. The plain selectors hand back a stored field as it is, so their result stays the same
 * reference until the state replaces it. Those with a fallback give a primitive or null, which
 * also compares equal from call to call. `selectMenuFormat` builds a new object at each call, so
 * its results have to be compared by their fields.
 */
import { lruMemoize } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectStoreMenuVersion,
  selectStoreV3_5Status,
  selectStoreV3Status,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';

export const selectMenuResponse = (state: RootState) => state.menuState.menuResponse;
export const selectMenuItemsObject = (state: RootState) => state.menuState.menuItemsObject;
export const selectDealItemsObject = (state: RootState) => state.menuState.dealItemsObject;
export const selectMenuAddOnGroupResponse = (state: RootState) =>
  state.menuState.menuAddOnGroupResponse;
export const selectPreCalculatedFromPrice = (state: RootState) => state.menuState.fromPriceCached;
export const selectMenuAddonsLoadingResponse = (state: RootState) =>
  state.menuState.isMenuAddonsLoading;
export const selectAdvancedDiscounts = (state: RootState) => state.menuState.advanced_discounts;
export const getMenuLastSyncTime = (state: RootState) => state.menuState.lastSyncMenuVersion;
export const getCurrentFilteredMenuDay = (state: RootState) =>
  state.menuState.currentFilteredMenuDay;
export const getCurrentFilteredMenuOrderType = (state: RootState) =>
  state.menuState.currentFilteredMenuOrderType;
export const getCategoryMetaTags = (state: RootState) => state.menuState.metaTagsResponse;
export const getMenuSource = (state: RootState) => state.menuState.menuSource;
export const selectIsDefaultOrderTypeUpdated = (state: RootState) =>
  state.menuState.isDefaultOrderTypeUpdated;
/**
 * An update that was never set reads as null, so callers have a single value to test for.
 */
export const selectOrderTypeUpdate = (state: RootState) => state.menuState.orderTypeUpdate ?? null;

/** The version in which the shown takeaway keeps its menu. */
export const selectMenuFormat = (state: RootState) => ({
  v3Status: selectStoreV3_5Status(state) || selectStoreV3Status(state),
  menuVersion: selectStoreMenuVersion(state),
});

// Switches and rules

/** Whether pictures of the menu open over the whole screen. */
export const selectCanZoomPictures = ({ appState }: RootState): boolean =>
  appState.countryBaseFeatureGateResponse?.item_image_zoom?.enable ?? false;

/**
 * `??` replaces only null and undefined: a setting that is absent counts as off, and a stored
 * false stays false.
 */
export const selectIsItemMinMaxQtyEnabled = (state: RootState) =>
  state.appConfiguratorState.item_min_max_qty_enable ?? false;
export const selectShowPreviousOrderItem = (state: RootState) =>
  state.appConfiguratorState.show_previous_order_items ?? false;
export const selectShowTwoColumnItemDetail = (state: RootState) =>
  state.appConfiguratorState.show_two_column_item_detail ?? false;
/**
 * Null while there is no store configuration, or when it has no rules. `useCartRestrictions` takes
 * that as nothing to check.
 */
export const selectStoreBasedItemRulseData = (state: RootState) =>
  state.appState.storeConfigResponse?.item_eligibility_rules ?? null;

// Recent orders

export const selectRecentOrders = (state: RootState) => state.yumviaHomeState.recentOrdersResponse;

/** Those at one takeaway, the newest first; until a new answer comes, at the one opened before. */
export function selectRecentTakeawayOrders({ menuState }: RootState) {
  // The stored answer has more than one shape. Only one with a `data` key holds orders, and the
  // others give undefined, which differs from an empty list of orders.
  const recent = menuState.recentTakeawayOrdersResponse;
  return 'data' in recent ? recent.data : undefined;
}

/** Takes the orders, not the state: the first one that names its items; false without orders. */
export const selectRecentOrder = lruMemoize(
  (orders: readonly OrderRecord[] | Missing) =>
    isArrayNonEmpty(orders) && orders.find(({ summary }) => summary?.items?.length),
);
