import { updateSelectedOrderType } from '#/AppModules/AddressModule/AddressActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectHasDishesFrom } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { selectSelectedPostcode } from '../TakeawayListSelectors';
import { takesOrdersFor } from '../Utils/takeawayStatus';

const { DELIVERY, COLLECTION } = ORDER_TYPE;

/** Delivery, unless the takeaway can only be collected from. */
export function* setDefaultOrderType(takeaway: StoreConfiguration) {
  const isBasketChanged = false;
  if (!takesOrdersFor(takeaway, DELIVERY) && takesOrdersFor(takeaway, COLLECTION)) {
    yield* put(updateSelectedOrderType({ selectedOrderType: COLLECTION, isBasketChanged }));
    return;
  }
  const selectedPostcode = yield* select(selectSelectedPostcode);
  const { selectedAddressId } = yield* select((state) => state.addressState);
  yield* put(
    updateSelectedOrderType({
      selectedOrderType: DELIVERY,
      selectedPostcode,
      selectedAddressId,
      isBasketChanged,
    }),
  );
}

/** The order type in which a takeaway's menu opens. How its basket is had, and where, stays as it is. */
export function* setOrderTypeAndEvents(orderType: Text, takeaway: StoreConfiguration) {
  if (yield* select(selectHasDishesFrom, takeaway.id)) return;
  if (orderType === COLLECTION)
    yield* put(updateSelectedOrderType({ selectedOrderType: COLLECTION, isBasketChanged: false }));
  else yield* setDefaultOrderType(takeaway);
}
