import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { removeCoupon } from '../BasketActions';
import type { BasketRecord } from '../BasketModels';
import { viewBasketSuccessAction } from '../BasketResultActions';
import { selectBasketViewItems, selectBasketViewResponse, selectCoupon } from '../BasketSelectors';
import { manipulateBasketResponse } from '../Utils/basketAmounts';
import { isWithoutCoupon, tellOfLostCoupon } from '../Utils/coupons';
import { followRedeem } from './followRedeem';
import { isChangingLines } from './lineChanges';
import { lostGift, tellOfLostGift } from './tellOfLostGift';
import { updateResourceIds } from './updateResourceIds';

/** Where nothing is wrong, an empty text may stand in place of the list. */
const withLists = (basket: BasketRecord): BasketRecord => ({
  ...basket,
  errors: safeArray(basket.errors),
  warnings: safeArray(basket.warnings),
  validation: safeArray(basket.validation),
  cart_discounts: safeArray(basket.cart_discounts),
});

/** A line that goes away stays hidden until its removal has been answered. */
function* keepHidden(basket: BasketRecord): Generator<unknown, BasketRecord> {
  if (!isChangingLines()) return basket;
  const hidden = (yield* select(selectBasketViewItems))?.filter(({ isDeleting }) => isDeleting);
  const isHidden = (id: unknown) => hidden?.some((line) => line.id === id);
  const item = basket.item?.map((line) =>
    isHidden(line.id) ? { ...line, isDeleting: true } : line,
  );
  return { ...basket, item };
}

/** The coupon's condition no longer holds, or another device has taken it off. */
function* dropLostCoupon(before: BasketRecord | Missing, basket: BasketRecord) {
  const lost = before?.coupon_code;
  // Whoever takes it off himself has emptied its row already.
  if (!lost || !isWithoutCoupon(basket) || (yield* select(selectCoupon)) !== lost) return;
  yield* put(removeCoupon());
  tellOfLostCoupon(lost);
}

/**
 * Takes over the basket of an answer, with what ties its lines to the menu. Gives it as it is held:
 * nothing for an empty one.
 */
export function* storeBasket(basket: BasketRecord) {
  const before = yield* select(selectBasketViewResponse);
  const gift = lostGift(before, basket);
  if (gift) yield* beside(tellOfLostGift, gift);
  const stored = manipulateBasketResponse(withLists(basket));
  yield* put(viewBasketSuccessAction(stored && (yield* keepHidden(stored))));
  yield* followRedeem();
  yield* dropLostCoupon(before, basket);
  yield* updateResourceIds(stored ? basket : {});
  return stored;
}
