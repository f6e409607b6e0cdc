import type { RootState } from '#/App/rootReducer';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isOrderTypeEnabled } from '#/K3VBaseModule/Utils/openStatus';
import { selectIsOrderedFrom, selectStoreIdOfCart } from './GroupOrderSelectors';

/** In any case of letters: orders and screens write the word differently. */
export const isDineInOrderType = (orderType: unknown): boolean =>
  typeof orderType === 'string' && orderType.toLowerCase() === ORDER_TYPE.RESTAURANT;

/**
 * How the basket is had. Neither another takeaway that is looked at nor what its own one offers by now
 * changes that: only its customer does, who is told at the payment of what isn't served any more.
 */
export function selectTypeOfBasket(state: RootState): string {
  if (!isValidElement(selectStoreIdOfCart(state))) return selectOrderType(state);
  if (state.dineInState.showDineIn === true) return ORDER_TYPE.RESTAURANT;
  return state.addressState.selectedOrderType || ORDER_TYPE.DELIVERY;
}

/** The order type of the takeaway in view: its basket's, or what it offers, then what was chosen. */
export function selectOrderType(state: RootState): string {
  const { addressState, appState, dineInState } = state;
  if (dineInState.showDineIn === true) return ORDER_TYPE.RESTAURANT;

  const store = appState.storeConfigResponse;
  if (selectIsOrderedFrom(state, store?.id)) return selectTypeOfBasket(state);
  const offersDelivery = isOrderTypeEnabled(store?.show_delivery);
  const offersCollection = isOrderTypeEnabled(store?.show_collection);
  if (offersDelivery !== offersCollection)
    return offersDelivery ? ORDER_TYPE.DELIVERY : ORDER_TYPE.COLLECTION;
  const chosen = addressState.selectedOrderType || ORDER_TYPE.DELIVERY;
  return (offersDelivery && addressState.nonBasketOrderType) || chosen;
}

export const selectIsDelivered = (state: RootState): boolean =>
  selectOrderType(state) === ORDER_TYPE.DELIVERY;

export const selectIsAtTable = (state: RootState): boolean =>
  isDineInOrderType(selectOrderType(state));
