import { tellWhatBecameOf } from '#/AppModules/OrderManagementModule/Workers/checkOrderIDExistSaga';
import { selectHeldOrder } from '#/AppModules/QuickCheckoutModule/Workers/paidOrder';
import { isPaymentUnderWay } from '#/AppModules/QuickCheckoutModule/Workers/payOnce';
import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID, selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { BASKET_ERROR_MESSAGE } from '../BasketConstants';
import { selectCartItems } from '../BasketSelectors';
import { dropEmptiedBasket } from './dropEmptiedBasket';
import { leaveClosedGroup } from './leaveClosedGroup';

/**
 * Tells whether a request failed because the service no longer knows its cart, which then goes here
 * too. Another tab may have paid it, or the launch before this one: then the order opens.
 */
export function* dropForgottenCart(failure: unknown, cartID: LooseNumber | null | undefined) {
  if (!isApiError(failure) || failure.message !== BASKET_ERROR_MESSAGE.INVALID_CART) return false;
  const isHeld = cartID && (yield* select(selectBasketID)) === cartID;
  // A payment that is under way ends with the cart itself.
  if (!isHeld || isPaymentUnderWay()) return true;
  const storeID = yield* select(selectBasketStoreID);
  if (yield* select(selectGroupParticipant)) {
    yield* leaveClosedGroup();
    return true;
  }
  const wasFilled = isArrayNonEmpty(yield* select(selectCartItems));
  const event = (yield* select(selectHeldOrder))?.event;
  yield* dropEmptiedBasket(false);
  // Without the cart nothing would look again, so the next load of the basket mustn't cancel this.
  yield* beside(tellWhatBecameOf, { orderId: cartID, storeID, event }, wasFilled);
  return true;
}
