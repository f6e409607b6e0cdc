import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { basketLoaderAction, fetchingBasketResponse } from '../BasketActions';
import { BasketNetwork } from '../BasketNetwork';
import { selectBasketViewResponse, selectHasMissingItems } from '../BasketSelectors';
import { hasDeals } from '../Utils/hasDeals';
import { dropForgottenCart } from './dropForgottenCart';
import { followEmptied } from './followEmptied';
import { isChangingLines, mirrorBasket } from './lineChanges';
import { storeBasket } from './storeBasket';
import { updatePaymentMode } from './updatePaymentMode';

/** Reads the basket without changing it: in a group, others fill it too. */
export function* readBasket() {
  const cartID = yield* select(selectBasketID);
  try {
    // A cart that the user hasn't agreed to yet takes nobody's place.
    if (!cartID || (yield* select(selectHasMissingItems))) return;
    const held = yield* select(selectBasketViewResponse);
    const isDealEnabled = hasDeals(held);
    const basket = yield* apiCall(BasketNetwork.makeViewBasketCall, { cartID, isDealEnabled });
    if (!basket) yield* put(fetchingBasketResponse(false));
    // What a change has stored meanwhile is newer.
    const isNewest = (yield* select(selectBasketViewResponse)) === held;
    if (!basket || !isNewest || (yield* select(selectBasketID)) !== cartID) return;
    const stored = yield* storeBasket(basket);
    // A change that runs ends with this; until then the app counts ahead.
    const isSettled = !isChangingLines();
    if (isSettled) yield* mirrorBasket();
    yield* updatePaymentMode();
    if (isSettled && held?.item && !stored) yield* followEmptied();
  } catch (failure) {
    reportUnexpected(failure);
    yield* dropForgottenCart(failure, cartID);
    yield* put(fetchingBasketResponse(false));
  }
}

/** Reads the basket, while the pay button waits for it. */
export function* makeViewBasketCall() {
  yield* put(basketLoaderAction(true));
  try {
    yield* readBasket();
  } finally {
    yield* put(basketLoaderAction(false));
  }
}
