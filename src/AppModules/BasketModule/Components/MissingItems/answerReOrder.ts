import type { AppStore } from '#/App/createAppStore';
import {
  selectDeliveryAddressAction,
  updateSelectedOrderType,
} from '#/AppModules/AddressModule/AddressActions';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { giveUpReOrderAction } from '#/AppModules/OrderManagementModule/ReOrderActions';
import { handleSafeGoBack, type ScreenHandle } from '#/K3VBaseModule/Navigation/NavigationService';

/** Leaves the basket, and the one from before comes back. */
export function cancelReOrder({ dispatch }: AppStore, screen: ScreenHandle) {
  handleSafeGoBack(screen);
  dispatch(giveUpReOrderAction());
}

/** For an order that is placed again. */
export function switchOrderType(
  { dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>,
  orderType: string,
) {
  const address = orderType === ORDER_TYPE.DELIVERY ? selectedAddressState(getState()) : null;
  dispatch(
    updateSelectedOrderType({
      selectedOrderType: orderType,
      selectedPostcode: address?.postcode,
      selectedAddressId: address?.id,
      isBasketChanged: true,
    }),
  );
  if (address) dispatch(selectDeliveryAddressAction(address));
}
