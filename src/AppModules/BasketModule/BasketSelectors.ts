import type { RootState } from '#/App/rootReducer';
import { Constants } from '#/K3VBaseModule/Constants/Constants';

export const selectBasketState = (state: RootState) => state.basketState;

/** The lines as the app counts them, ahead of the service. */
export const selectCartItems = (state: RootState) => state.basketState.cartItems ?? undefined;

export const selectStoreIDFromCartItems = (state: RootState) =>
  state.basketState.storeID ?? undefined;

/** The lines as the service last told them; nothing when there are none. */
export function selectBasketViewItems(state: RootState) {
  const lines = state.basketState.viewBasketResponse?.item;
  return lines?.length ? lines : undefined;
}

export const selectOrderWaitingTime = (state: RootState) =>
  state.basketState.viewBasketResponse?.order_time;

export const selectLastAddOnItems = (state: RootState) => state.basketState.repeatAddOn.items;

export const selectGroupOrderStoreId = (state: RootState) =>
  state.basketState.groupOrderData?.storeId;

const recommends =
  (setting: 'basket_recommendation' | 'our_recommendations') => (state: RootState) =>
    state.appState.storeConfigResponse?.[setting] === Constants.ENABLED &&
    Boolean(state.appConfiguratorState.show_recommended_items);

export const selectIsBasketRecommendationEnabled = recommends('basket_recommendation');
export const selectIsMenuRecommendationEnabled = recommends('our_recommendations');
export const isItemRecommendationsEnabled = (state: RootState) =>
  selectIsBasketRecommendationEnabled(state) || selectIsMenuRecommendationEnabled(state);

export const selectBasketViewResponse = (state: RootState) => state.basketState.viewBasketResponse;

export const selectDeliveryAddress = (state: RootState) => state.addressState.deliveryAddress;
