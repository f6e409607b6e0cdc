import type { RootState } from '#/App/rootReducer';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { updateBasketAction } from '../BasketActions';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import {
  selectBasketViewResponse,
  selectNewBasketResponse,
  selectOrderInstructions,
} from '../BasketSelectors';

/**
 * The update that gives a new cart what the order has beside its lines. Whoever was asked about
 * lines keeps his coupon; a mere change of order type takes it off.
 */
export function selectFilling(state: RootState) {
  const answer = selectNewBasketResponse(state);
  const old = selectBasketViewResponse(state);
  const coupon = isArrayNonEmpty(answer?.missing_items) ? (old?.coupon_code ?? '') : undefined;
  const newCart = answer?.resource_id ?? undefined;
  const notes = selectOrderInstructions(state);
  return updateBasketAction(BASKET_UPDATE_TYPE.NEW_BASKET, notes, coupon, newCart);
}
