import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateCartItemsOnFocusAction } from '../BasketResultActions';
import { selectBasketState, selectBasketViewItems } from '../BasketSelectors';
import { getCartItemsFromBasketResponse } from '../Utils/cartEntries';
import { isChangingLines } from './lineChanges';

/** The cart's bar comes into view: its entries follow the basket that is held. */
export function* updateCartItem() {
  // The last change ends with this; until then the entries run ahead of that basket.
  if (isChangingLines()) return;
  const lines = yield* select(selectBasketViewItems);
  const { cartItems, groupOrdering } = yield* select(selectBasketState);
  if (!lines || !cartItems) return;
  yield* put(updateCartItemsOnFocusAction(getCartItemsFromBasketResponse(lines, groupOrdering)));
}
