import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { setLocalTotalsAction } from '../BasketResultActions';
import { selectBasketViewResponse } from '../BasketSelectors';
import { cartItemQuantityAndTotal } from '../Utils/localTotals';
import { selectSlotOfBasket } from '../Utils/selectSlotOfBasket';

/** Puts the service's count and total in the place of the app's own. */
export function* updateBasketQuantity() {
  const totals = cartItemQuantityAndTotal(yield* select(selectBasketViewResponse));
  const timeZone = yield* select(selectTimeZone);
  const slot = yield* select(selectSlotOfBasket);
  yield* put(setLocalTotalsAction(totals, timeZone, slot));
}
