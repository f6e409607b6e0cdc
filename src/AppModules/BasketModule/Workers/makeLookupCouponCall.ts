import { fork, join } from 'typed-redux-saga';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { isUniversalCoupon } from '#/AppModules/QuickCheckoutModule/Utils/paymentAmounts';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { isApiError, isUnanswered } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID, selectedOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { getPlatform } from '#/K3VBaseModule/Utils/Platform';
import type { lookupCouponAction } from '../BasketCheckoutActions';
import { removeUniversalCouponCode } from '../BasketCheckoutActions';
import { BASKET_UPDATE_TYPE, BasketConstants } from '../BasketConstants';
import { BasketNetwork } from '../BasketNetwork';
import { getPaymentModeForBasketLookup, selectStoreOfBasket } from '../BasketPaymentSelectors';
import {
  selectBasketSubTotal,
  selectCollectionDiscount,
  selectOnlineDiscount,
} from '../BasketPriceSelectors';
import {
  couponLoaderAction,
  lookupCouponFailedAction,
  lookupCouponSuccessAction,
  setUnansweredAction,
  universalCouponCodeAction,
} from '../BasketResultActions';
import { logCouponStatus } from '../Utils/coupons';
import { makeUpdateBasketCall } from './makeUpdateBasketCall';

type Lookup = ReturnType<typeof lookupCouponAction>;

/** What the takeaway takes off already. */
function* discountOf({ isAdvanceCoupon }: Lookup, orderType: string | null) {
  const online = (yield* select(selectOnlineDiscount))?.value;
  if (isAdvanceCoupon || orderType === ORDER_TYPE.DELIVERY) return online;
  const collection = (yield* select(selectCollectionDiscount))?.value;
  return safeFloatValue(collection) + safeFloatValue(online);
}

function* lookUp(action: Lookup, storeID: Lookup['storeID']) {
  const { coupon } = action;
  const cartID = yield* select(selectBasketID);
  const service_type = yield* select(selectedOrderType);
  const discount = yield* discountOf(action, service_type);
  const answer = yield* apiCall(BasketNetwork.makeLookupCouponCall, {
    isLoggedInUser: yield* select(selectHasUserLoggedIn),
    storeID,
    coupon,
    payment_mode: yield* select(getPaymentModeForBasketLookup),
    platform: getPlatform(),
    service_type,
    discount,
    subTotal: yield* select(selectBasketSubTotal),
    host: (yield* select(selectStoreOfBasket))?.host,
  });
  // The basket for which it was asked has been dropped or replaced.
  if ((yield* select(selectBasketID)) !== cartID) return;
  if (!answer) {
    showFailedPress(LOCALIZATION_STRINGS.WENT_WRONG);
    return;
  }
  yield* put(lookupCouponSuccessAction({ ...answer, coupon }));
  const updateType = BASKET_UPDATE_TYPE.COUPON;
  const update = yield* fork(makeUpdateBasketCall, { updateType, coupon, storeId: storeID });
  const isUniversal = isUniversalCoupon(answer);
  if (isUniversal) yield* put(universalCouponCodeAction(coupon));
  if (safeFloatValue(discount) > 0 && answer.message !== BasketConstants.COUPON_AVAILABLE)
    showInfoMessage(answer.message);
  const isApplied = yield* join(update);
  if (isUniversal && !isApplied) yield* put(removeUniversalCouponCode());
}

/** Asks whether a coupon holds for this basket, and applies it. */
export function* makeLookupCouponCall(action: Lookup) {
  const storeId = action.storeID ?? (yield* select(selectStoreIdOfCart));
  yield* put(couponLoaderAction(true));
  yield* put(setUnansweredAction({ coupon: action.coupon }));
  try {
    yield* lookUp(action, storeId);
  } catch (failure) {
    if (!isApiError(failure) || isUnanswered(failure) || !failure.message) {
      showFailedPress(failure);
      return;
    }
    const { message, code, type } = failure;
    yield* put(lookupCouponFailedAction({ message, code }));
    logCouponStatus('coupon_not_applied', { coupon: action.coupon, storeId, message, type });
  } finally {
    // First: the look-up that cancels this one shows the loader again right after it.
    yield* put(couponLoaderAction(false));
    yield* put(setUnansweredAction({ coupon: undefined }));
  }
}
