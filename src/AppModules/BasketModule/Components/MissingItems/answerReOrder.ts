import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import {
  selectDeliveryAddressAction,
  updateSelectedOrderType,
} from '#/AppModules/AddressModule/AddressActions';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { giveUpReOrderAction } from '#/AppModules/OrderManagementModule/ReOrderActions';
import { handleSafeGoBack, type ScreenHandle } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectDeliveryAddress } from '../../BasketSelectors';

/** Leaves the basket, and the one from before comes back. */
export function cancelReOrder({ dispatch }: AppStore, screen: ScreenHandle) {
  handleSafeGoBack(screen);
  dispatch(giveUpReOrderAction());
}

/** Where takeaways were searched for; a saved address that was chosen since then is better. */
function searchedPlace(state: RootState) {
  const searched = selectedAddressState(state);
  return searched?.id || !selectDeliveryAddress(state)?.id ? searched : null;
}

/** For an order that is placed again. */
export function switchOrderType(
  { dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>,
  orderType: string,
) {
  const address = orderType === ORDER_TYPE.DELIVERY ? searchedPlace(getState()) : null;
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
