import { removeCoupon, updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import {
  handleAddressValidationBeforeCheckout,
  lookupCouponAction,
  selectedDriverTipsItem,
  updateUserPaymentMode,
  updateUserSelectedCardId,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { selectStoreOfBasket } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { selectIsFree } from '../CheckoutSelectors';
import {
  type handlePaymentOptionClick as choose,
  updateNewCardUrlAction,
} from '../QuickCheckoutActions';
import { CONSTANTS, PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { isUniversalCoupon } from '../Utils/paymentAmounts';
import { logPaymentOptionSelected } from './checkoutLogs';

const { VIEW } = BASKET_UPDATE_TYPE;

/**
 * The service prices the basket for the new way. A coupon of the platform's own can't go with cash;
 * it comes back afterwards, unless another one or points have taken its place.
 */
function* updateBasketForWay(isCash: boolean) {
  const { couponApplied, isRedeemApplied, lookupCouponResponse, universalCouponCode } =
    yield* select((state) => state.basketState);
  const isReplaced = isRedeemApplied || (couponApplied && couponApplied !== universalCouponCode);
  if (isCash && isUniversalCoupon(lookupCouponResponse)) {
    yield* put(updateBasketAction(VIEW, null, ''));
    yield* put(removeCoupon());
  } else if (isCash || isReplaced || !universalCouponCode) {
    yield* put(updateBasketAction(VIEW));
  } else {
    const store = yield* select(selectStoreOfBasket);
    const isAdvanced = store?.discount_type === CONSTANTS.ADVANCED;
    yield* put(lookupCouponAction(universalCouponCode, store?.id, isAdvanced));
  }
}

/** The payer has chosen how to pay. A new card is asked for at once, unless there is nothing to pay. */
export function* handlePaymentOptionClick(choice: ReturnType<typeof choose>) {
  const { paymentType, cardId, showToastMessage, isLandscapeTabletWebDevice } = choice;
  const isCash = paymentType === PAYMENT_TYPE.CASH;
  yield* put(updateUserPaymentMode(paymentType));
  yield* put(updateNewCardUrlAction(null));
  if (cardId) yield* put(updateUserSelectedCardId(cardId));
  // Whoever pays at the door can tip there.
  if (isCash) yield* put(selectedDriverTipsItem(null));
  yield* updateBasketForWay(isCash);
  if (paymentType === PAYMENT_TYPE.NEW_CARD && !(yield* select(selectIsFree))) {
    const isCardChoice = true;
    const payment = { paymentType, showToastMessage, isLandscapeTabletWebDevice, isCardChoice };
    yield* put(handleAddressValidationBeforeCheckout(payment));
  }
  yield* guarded(logPaymentOptionSelected, paymentType);
}
