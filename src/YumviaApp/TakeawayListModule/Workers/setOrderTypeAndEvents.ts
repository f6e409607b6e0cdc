import { updateSelectedOrderType } from '#/AppModules/AddressModule/AddressActions';
import { isBasketOrder } from '#/AppModules/AddressModule/Utils/isBasketOrder';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { selectSelectedPostcode } from '../TakeawayListSelectors';
import { takesOrdersFor } from '../Utils/takeawayStatus';

const { DELIVERY, COLLECTION } = ORDER_TYPE;

/** It goes by the takeaway that is being opened: the held one is still the one before. */
function* chooseFor(
  takeaway: StoreConfiguration,
  choice: Parameters<typeof updateSelectedOrderType>[0],
) {
  const isBasketChanged = isBasketOrder(yield* select(selectBasketStoreID), takeaway.id);
  yield* put(updateSelectedOrderType({ ...choice, isBasketChanged }));
}

/** Delivery, unless the takeaway can only be collected from. */
export function* setDefaultOrderType(takeaway: StoreConfiguration) {
  if (!takesOrdersFor(takeaway, DELIVERY) && takesOrdersFor(takeaway, COLLECTION)) {
    yield* chooseFor(takeaway, { selectedOrderType: COLLECTION });
    return;
  }
  yield* chooseFor(takeaway, {
    selectedOrderType: DELIVERY,
    selectedPostcode: yield* select(selectSelectedPostcode),
    selectedAddressId: yield* select((state) => state.addressState.selectedAddressId),
  });
}

export function* setOrderTypeAndEvents(orderType: Text, takeaway: StoreConfiguration) {
  if (orderType === COLLECTION) yield* chooseFor(takeaway, { selectedOrderType: COLLECTION });
  else yield* setDefaultOrderType(takeaway);
}
