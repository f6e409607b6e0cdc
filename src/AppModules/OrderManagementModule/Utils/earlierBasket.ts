/*
 * Takes a snapshot of the state that a basket depends on and dispatches it, so that it is held
 * while an order is placed again. The selector then compares the held basket with the current one
 * by the ids of their create responses.
 */
import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import { AT_REST } from '#/AppModules/BasketModule/Utils/atRest';
import type { EarlierBasket } from '../OrderManagementModels';
import { keepBasketAction } from '../ReOrderActions';

/**
 * `appState` and `addressState` are taken out of the rest because just the fields listed below are
 * kept from them; a new field there is lost unless it is added here too. AT_REST is spread last,
 * so its values win over the basket's own.
 */
function basketOf({ appState, addressState, ...state }: RootState): EarlierBasket {
  return {
    basketState: { ...state.basketState, ...AT_REST },
    appState: {
      storeConfigResponse: appState.storeConfigResponse,
      storeFromListResponse: appState.storeFromListResponse,
      prevStoreConfigResponse: appState.prevStoreConfigResponse,
      appName: appState.appName,
      customerAppTown: appState.customerAppTown,
      customerAppPostCode: appState.customerAppPostCode,
    },
    addressState: {
      selectedOrderType: addressState.selectedOrderType,
      nonBasketOrderType: addressState.nonBasketOrderType,
      selectedPostcode: addressState.selectedPostcode,
      selectedAddressId: addressState.selectedAddressId,
      deliveryAddress: addressState.deliveryAddress,
      deliveryLookupResponse: addressState.deliveryLookupResponse,
      deliveryTimeFromLookupResponse: addressState.deliveryTimeFromLookupResponse,
      deliveryLookupFetched: addressState.deliveryLookupFetched,
      minOrderErrorId: addressState.minOrderErrorId,
      minOrderErrorIdForSelectedAddress: addressState.minOrderErrorIdForSelectedAddress,
      minOrderCheckoutValue: addressState.minOrderCheckoutValue,
    },
    preorderState: state.preorderState,
    giftCardstate: state.giftCardstate,
    envConfigState: state.envConfigState,
    reOrderDetails: state.orderManagementState.reOrderDetails,
  };
}

/** Comes first when an order is placed again: the next steps change what the basket goes by. */
export const keepBasket = ({ dispatch, getState }: AppStore) =>
  dispatch(keepBasketAction(basketOf(getState())));

/** An order is placed again, and its cart isn't the basket's yet. */
export function selectIsEarlierBasketHeld({ basketState, orderManagementState }: RootState) {
  // Without the check for undefined, no held basket and no current response would compare as
  // undefined with undefined and count as held.
  const held = orderManagementState.earlierBasket?.basketState;
  return (
    held !== undefined &&
    held.createBasketResponse?.resource_id === basketState.createBasketResponse?.resource_id
  );
}
