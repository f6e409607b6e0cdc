import type { AppStore } from '#/App/createAppStore';
import {
  selectDeliveryAddressAction,
  updateSelectedOrderType,
} from '#/AppModules/AddressModule/AddressActions';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import {
  disableReorderButtonAction,
  handleLegalItems,
  resetReOrderResponseAction,
  resetReOrderStoreConfigAction,
  updateCreateBasketAction,
  updateNoItemPopUpStatusAction,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectReorderResponse } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import {
  prevStoreConfigResponseAction,
  storeConfigResponseAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { handleSafeGoBack, type ScreenHandle } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectReOrderStoreConfigResponse,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import {
  fetchingBasketResponse,
  fromReOrderScreenAction,
  resetBasket,
  updateBasketAction,
  updateStoreIdIntoBasket,
} from '../../BasketActions';
import { BASKET_UPDATE_TYPE } from '../../BasketConstants';
import { setLegalAgeConsent } from '../../BasketLineActions';

/** Leaves the basket, so that an order can be placed again from where the user came. */
export function cancelReOrder({ dispatch }: AppStore, screen: ScreenHandle) {
  dispatch(disableReorderButtonAction(false));
  dispatch(resetReOrderStoreConfigAction(null));
  handleSafeGoBack(screen);
  dispatch(fetchingBasketResponse(false));
}

/** The basket from before the order comes back. */
export function declinePartialOrder(store: AppStore, screen: ScreenHandle) {
  const { dispatch, getState } = store;
  dispatch(updateCreateBasketAction({ resource_id: getState().basketState.previousBasketId }));
  dispatch(updateNoItemPopUpStatusAction({}));
  cancelReOrder(store, screen);
  dispatch(resetReOrderResponseAction());
}

/** Nothing of the order could be had: the basket from before comes back, if there was one. */
export function giveUpOrder(store: AppStore, screen: ScreenHandle) {
  const { dispatch, getState } = store;
  const hadBasket = isValidElement(getState().basketState.previousBasketId);
  declinePartialOrder(store, screen);
  dispatch(hadBasket ? updateBasketAction(BASKET_UPDATE_TYPE.VIEW) : resetBasket(true));
}

/** Goes on with what the takeaway still has of the order. */
export function acceptPartialOrder({ dispatch, getState }: AppStore, notes: string) {
  const before = getState();
  const shown = selectStoreConfigResponse(before);
  const ofOrder = selectReOrderStoreConfigResponse(before) ?? shown;
  dispatch(storeConfigResponseAction(ofOrder));
  dispatch(resetReOrderStoreConfigAction(null));
  dispatch(fromReOrderScreenAction(true));
  dispatch(updateNoItemPopUpStatusAction({}));
  if (isValidElement(ofOrder?.id)) {
    dispatch(updateStoreIdIntoBasket(ofOrder.id));
    dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW, notes));
    dispatch(setLegalAgeConsent(false));
    dispatch(resetReOrderResponseAction());
    const added = selectReorderResponse(before)?.added_items;
    dispatch(handleLegalItems(selectBasketID(before), ofOrder.id, added));
  }
  dispatch(prevStoreConfigResponseAction(shown));
}

export function switchOrderType({ dispatch, getState }: AppStore, orderType: string) {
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
