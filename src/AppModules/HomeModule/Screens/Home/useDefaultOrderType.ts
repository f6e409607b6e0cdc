/*
 * Sets the order type once the store configuration tells about delivery. countDeliveryFacts turns
 * what is known into a number from 0 to 2, and a rise of that number makes the hook dispatch the
 * type that selectDefault picks. A basket that already has dishes from this store prevents it.
 */
import type { RootState } from '#/App/rootReducer';
import { updateSelectedOrderType } from '#/AppModules/AddressModule/AddressActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectHasDishesFrom } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isOrderTypeEnabled } from '#/K3VBaseModule/Utils/openStatus';
import { useOnChange } from '#/K3VBaseModule/Utils/useOnChange';

/** How much the takeaway has told of its delivery. */
function countDeliveryFacts(state: RootState): number {
  const store = selectStoreConfigResponse(state);
  return [store?.show_delivery, store?.store_status?.delivery].filter(isValidElement).length;
}

function selectDefault(state: RootState) {
  const { show_delivery, show_collection } = selectStoreConfigResponse(state) ?? {};
  // A takeaway that only collects overrides even a chosen delivery. Where both are served, a
  // chosen collection stays, and everything else becomes delivery.
  const collectsOnly = isOrderTypeEnabled(show_collection) && !isOrderTypeEnabled(show_delivery);
  if (collectsOnly || selectOrderType(state) === ORDER_TYPE.COLLECTION)
    return { selectedOrderType: ORDER_TYPE.COLLECTION };
  const { selectedPostcode, selectedAddressId } = state.addressState;
  // Postcode and address id go together or not at all, so delivery is never set with half an
  // address.
  return selectedPostcode && selectedAddressId
    ? { selectedOrderType: ORDER_TYPE.DELIVERY, selectedPostcode, selectedAddressId }
    : { selectedOrderType: ORDER_TYPE.DELIVERY };
}

/** Once the takeaway says what it serves, the order type is one that it has; a basket keeps its own. */
export function useDefaultOrderType() {
  const { dispatch, getState } = useAppStore();
  const facts = useAppSelector(countDeliveryFacts);
  useOnChange(facts, (before) => {
    const state = getState();
    // A rise from 0 to 2, or from 1 to 2, sets the default; a fall, as when the configuration is
    // cleared, leaves the choice alone. The state is read at that moment, so dishes added since
    // the last draw count.
    if (facts > before && !selectHasDishesFrom(state, selectStoreId(state)))
      dispatch(updateSelectedOrderType(selectDefault(state)));
  });
}
