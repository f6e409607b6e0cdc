import { resetUpdateNonBasketOrderTypeAction } from '#/AppModules/AddressModule/AddressResultActions';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { resetBasket } from '../BasketActions';

/** Its takeaway's menu, where the user looks for other dishes, goes on with the order type of the basket. */
export function* dropEmptiedBasket(isManual = true) {
  const basketStoreId = yield* select(selectBasketStoreID);
  const storeId = yield* select(selectStoreId);
  yield* put(resetUpdateNonBasketOrderTypeAction(basketStoreId, storeId));
  yield* put(resetBasket(isManual));
}
