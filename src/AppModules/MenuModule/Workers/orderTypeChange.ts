/*
 * Carries a change of order type through the address state, the basket and the slot check.
 * `updateChangeOrderType` drops a request that changes nothing or can't be met, then stores the
 * type, brings the basket into line and asks for the slot to be checked. Without a basket order
 * the type is stored by another action, and `updateMenuOrderType` answers that one by filtering
 * the menu again.
 */
import type { RootState } from '#/App/rootReducer';
import {
  updateNonBasketOrderType,
  updateSelectedOrderType,
} from '#/AppModules/AddressModule/AddressActions';
import { isBasketOrder } from '#/AppModules/AddressModule/Utils/isBasketOrder';
import { selectIsServed } from '#/AppModules/AddressModule/Utils/selectIsServed';
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { makeChangeAction } from '#/AppModules/BasketModule/BasketChangeActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { persistOrderTypeAction } from '#/AppModules/BasketModule/BasketResultActions';
import { selectCartItems, selectHasMissingItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { slotValidationAction } from '#/AppModules/PreorderModule/PreorderActions';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID, selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty, isSameString } from '#/K3VBaseModule/Utils/Guards';
import type { updateChangeOrdertypeAction } from '../MenuActions';
import { filterMenu } from './filterMenu';

const { DELIVERY, COLLECTION } = ORDER_TYPE;

/**
 * Any type but these two is refused before the store is asked, so dine-in can't be reached this
 * way.
 */
const selectIsPossible = (state: RootState, orderType: string) =>
  (orderType === DELIVERY || orderType === COLLECTION) && selectIsServed(state, orderType);

export function* updateChangeOrderType({
  orderType,
}: ReturnType<typeof updateChangeOrdertypeAction>) {
  // Read before the actions below, which change what this selector gives; the last step needs the
  // old type.
  const current = yield* select(selectOrderType);
  if (orderType === current || !(yield* select(selectIsPossible, orderType))) return;
  // While lines of the cart are missing from the menu, the type stays as it is.
  if (yield* select(selectHasMissingItems)) return;

  const storeId = (yield* select(selectStoreConfigResponse))?.id;
  const basketStoreId = yield* select(selectBasketStoreID);
  const { selectedPostcode, selectedAddressId } = yield* select((state) => state.addressState);
  // Postcode and address are passed on unchanged, so that only the type differs afterwards.
  yield* put(
    isBasketOrder(basketStoreId, storeId)
      ? updateSelectedOrderType({
          selectedOrderType: orderType,
          selectedPostcode,
          selectedAddressId,
        })
      : updateNonBasketOrderType(orderType, selectedPostcode, selectedAddressId, true),
  );
  if (isSameStore(basketStoreId, storeId)) {
    // A cart with lines is changed under its basket id. An empty one has its type saved first and
    // is then viewed again.
    if (isArrayNonEmpty(yield* select(selectCartItems)))
      yield* put(makeChangeAction(orderType, true, yield* select(selectBasketID)));
    else {
      // Only a group's cart may be empty: whoever joins it goes by what the service holds.
      yield* put(persistOrderTypeAction(orderType));
      yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
    }
  }
  if (!isSameString(current, orderType)) yield* put(slotValidationAction(storeId));
}

export function* updateMenuOrderType({ payload }: ReturnType<typeof updateNonBasketOrderType>) {
  if (payload.isFromMenuScreen) yield* filterMenu(payload);
}
