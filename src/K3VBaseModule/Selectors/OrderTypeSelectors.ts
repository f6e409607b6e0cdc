import type { RootState } from '#/App/rootReducer';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { isOrderTypeEnabled } from '#/K3VBaseModule/Utils/openStatus';

/** In any case of letters: orders and screens write the word differently. */
export const isDineInOrderType = (orderType: unknown): boolean =>
  typeof orderType === 'string' && orderType.toLowerCase() === ORDER_TYPE.RESTAURANT;

/** The order type that the whole app goes by: what the takeaway offers, then what was chosen. */
export function selectOrderType({ addressState, appState, basketState, dineInState }: RootState) {
  if (dineInState.showDineIn === true) return ORDER_TYPE.RESTAURANT;

  const store = appState.storeConfigResponse;
  const offersDelivery = isOrderTypeEnabled(store?.show_delivery);
  const offersCollection = isOrderTypeEnabled(store?.show_collection);
  const chosen = addressState.selectedOrderType || ORDER_TYPE.DELIVERY;
  if (offersDelivery && offersCollection) {
    // Looking at another takeaway doesn't change how the basket is ordered.
    const { groupOrderData, groupParticipant, storeID } = basketState;
    const isBasketOfStore = groupParticipant
      ? isSameId(groupOrderData?.storeId, store?.id)
      : Boolean(storeID) && storeID === store?.id;
    return (!isBasketOfStore && addressState.nonBasketOrderType) || chosen;
  }
  if (offersDelivery) return ORDER_TYPE.DELIVERY;
  return offersCollection ? ORDER_TYPE.COLLECTION : chosen;
}

export const selectIsDelivered = (state: RootState): boolean =>
  selectOrderType(state) === ORDER_TYPE.DELIVERY;

export const selectIsAtTable = (state: RootState): boolean =>
  isDineInOrderType(selectOrderType(state));
