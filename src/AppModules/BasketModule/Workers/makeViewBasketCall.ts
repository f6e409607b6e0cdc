import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { basketLoaderAction, fetchingBasketResponse } from '../BasketActions';
import { BasketNetwork } from '../BasketNetwork';
import { viewBasketSuccessAction } from '../BasketResultActions';
import { selectBasketViewResponse } from '../BasketSelectors';
import { manipulateBasketResponse } from '../Utils/basketAmounts';
import { hasDeals } from '../Utils/hasDeals';
import { isMoreToCome, mirrorBasket } from './lineChanges';
import { updatePaymentMode } from './updatePaymentMode';
import { updateResourceIds } from './updateResourceIds';

/** Reads the basket without changing it: in a group, others fill it too. */
export function* makeViewBasketCall() {
  yield* put(basketLoaderAction(true));
  const cartID = yield* select(selectBasketID);
  try {
    if (!cartID) return;
    const isDealEnabled = hasDeals(yield* select(selectBasketViewResponse));
    const basket = yield* apiCall(BasketNetwork.makeViewBasketCall, { cartID, isDealEnabled });
    if (!basket) yield* put(fetchingBasketResponse(false));
    if (!basket || (yield* select(selectBasketID)) !== cartID) return;
    yield* put(viewBasketSuccessAction(manipulateBasketResponse(basket, true)));
    yield* updateResourceIds({ basket });
    if (!isMoreToCome()) yield* mirrorBasket();
    yield* updatePaymentMode();
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(fetchingBasketResponse(false));
  } finally {
    yield* put(basketLoaderAction(false));
  }
}
