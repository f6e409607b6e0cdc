import type { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { removeCoupon, updateBasketAction } from '../../BasketActions';
import { removeUniversalCouponCode } from '../../BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '../../BasketConstants';

/** The row empties at once; when the service keeps the coupon, its code comes back. */
export function takeCouponOff(dispatch: ReturnType<typeof useAppDispatch>) {
  dispatch(updateBasketAction(BASKET_UPDATE_TYPE.COUPON, null, ''));
  dispatch(removeCoupon());
  dispatch(removeUniversalCouponCode());
}
