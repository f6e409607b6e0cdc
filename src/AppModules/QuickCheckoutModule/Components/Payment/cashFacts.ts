/*
 * Works out from the store what a cash row has to say: a warning and the total of the basket's
 * discounts. The functions are plain selectors over the root state, and the rules for wording and
 * adding up come from the payment helpers.
 */
import type { RootState } from '#/App/rootReducer';
import { CART_DISCOUNTS_FILTER } from '#/AppModules/BasketModule/BasketConstants';
import { selectCartDiscounts } from '#/AppModules/BasketModule/BasketPriceSelectors';
import { selectCouponResponse } from '#/AppModules/BasketModule/BasketSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';
import { boolValue, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import {
  getCartDiscountTotal,
  isUniversalCoupon,
  renderCashError,
} from '../../Utils/paymentAmounts';
import { isFakeOrder } from '../../Utils/paymentOptions';

const selectTip = (state: RootState) => state.basketState.viewBasketResponse?.driver_tip?.value;

/**
 * The coupon and the basket must both confirm it; a universal coupon that the basket doesn't
 * report isn't enough.
 */
const selectHasUniversalCoupon = (state: RootState): boolean =>
  isUniversalCoupon(selectCouponResponse(state)) &&
  boolValue(state.basketState.viewBasketResponse?.universal_coupon);

/** Why cash needs a word beside its row, or can't pay at all; undefined when it can. */
export function selectCashWarning(state: RootState, isCashApplicable: boolean): string | undefined {
  const tip = selectTip(state);
  // Any one of three things is enough to go on: a confirmed universal coupon, a tip that counts as
  // valid, or cash not being applicable. A tip alone therefore leads to renderCashError even when
  // cash is applicable.
  if (!selectHasUniversalCoupon(state) && !isValidElement(tip) && isCashApplicable)
    return undefined;
  return renderCashError(
    isUniversalCoupon(selectCouponResponse(state)),
    tip,
    isCashApplicable,
    isFakeOrder(
      selectStoreConfigResponse(state)?.orders_count,
      selectProfileResponseState(state)?.no_of_transactions,
    ),
  );
}

/** What the discounts that are no deals take off. */
export const selectDiscountTotal = (state: RootState): number =>
  getCartDiscountTotal(selectCartDiscounts(state, CART_DISCOUNTS_FILTER.NOT_FROM_DEALS));
