import type { RootState } from '#/App/rootReducer';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { updateBasketAction } from '../BasketActions';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';

/**
 * The update that gives a new cart what the order has beside its lines. Whoever was asked about
 * lines keeps his notes and his coupon; a mere change of order type takes the coupon off.
 */
export function selectFilling({ basketState }: RootState) {
  const { changeOrderResponse: answer, viewBasketResponse: old } = basketState;
  const kept = isArrayNonEmpty(answer?.missing_items)
    ? { comments: old?.comments ?? '', coupon: old?.coupon_code ?? '' }
    : undefined;
  const newCart = answer?.resource_id ?? undefined;
  return updateBasketAction(BASKET_UPDATE_TYPE.NEW_BASKET, kept?.comments, kept?.coupon, newCart);
}
