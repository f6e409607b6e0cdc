import { resetDeliveryLookupAction } from '#/AppModules/AddressModule/AddressActions';
import { resetUpdateNonBasketOrderTypeAction } from '#/AppModules/AddressModule/AddressResultActions';
import { triggerReOrder } from '#/AppModules/OrderManagementModule/ReOrderActions';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { type deleteCartAction, resetBasket } from '../BasketActions';
import { selectedDriverTipsItem } from '../BasketCheckoutActions';

/** Forgets the cart, which stays with the service. An order that is placed again fills a new one. */
export function* makeDeleteCartCall({
  basketStoreID,
  isFromReOrder,
  orderId,
  storeID,
  navigation,
  sending,
}: Partial<ReturnType<typeof deleteCartAction>> = {}) {
  yield* put(selectedDriverTipsItem(null));
  if (!isCustomerApp()) {
    const storeId = (yield* select(selectStoreId)) ?? undefined;
    yield* put(resetDeliveryLookupAction());
    yield* put(resetUpdateNonBasketOrderTypeAction(basketStoreID, storeId));
    // The earlier order can't be placed at a takeaway that nobody knows.
    if (!isValidElement(basketStoreID ?? storeId)) {
      yield* put(resetBasket());
      return;
    }
  }
  if (!isFromReOrder) yield* put(resetBasket());
  else if (orderId) yield* put(triggerReOrder({ orderId, storeID, navigation, sending }));
}
