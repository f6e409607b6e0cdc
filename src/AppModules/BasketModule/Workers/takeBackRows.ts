import type { RootState } from '#/App/rootReducer';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { boolValue, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { removeCoupon } from '../BasketActions';
import { selectedDriverTipsItem } from '../BasketCheckoutActions';
import type { BasketRecord, Unanswered } from '../BasketModels';
import { lookupCouponSuccessAction } from '../BasketResultActions';
import { selectBasketViewResponse } from '../BasketSelectors';
import { chipOfTip, offeredPercentages } from '../Utils/chosenTip';

const selectHeldChip = (state: RootState) =>
  chipOfTip(
    selectBasketViewResponse(state)?.driver_tip,
    offeredPercentages(selectS3Response(state)?.driver_tip),
  );

/** After a failure, the chip is again that of the tip which the basket holds. */
export function* takeBackTip() {
  const chip = yield* select(selectHeldChip);
  yield* put(selectedDriverTipsItem(chip?.item, chip?.itemIndex, chip?.customTip));
}

/** The row of the coupon goes back to the one that the basket holds. */
export function* takeBackCoupon() {
  const held = (yield* select(selectBasketViewResponse))?.coupon_code;
  yield* put(removeCoupon());
  if (held) yield* put(lookupCouponSuccessAction({ coupon: held }));
}

function isHeldTip(tip: LooseNumber, row: BasketRecord['driver_tip']) {
  const held = String(tip).endsWith('%') ? row?.percent : row?.value;
  return Number.parseFloat(String(tip)) === safeFloatValue(held);
}

/** Takes back what was given to the order and never reached it. Tells whether there was something. */
export function* takeBackRows({ coupon, tip, redeem }: Unanswered) {
  const held = yield* select(selectBasketViewResponse);
  const isCouponLost =
    coupon !== undefined && coupon.toUpperCase() !== held?.coupon_code?.toUpperCase();
  const isTipLost = tip !== undefined && !isHeldTip(tip, held?.driver_tip);
  if (isCouponLost) yield* takeBackCoupon();
  if (isTipLost) yield* takeBackTip();
  // The box for points follows each answer by itself.
  return isCouponLost || isTipLost || (redeem !== undefined && redeem !== boolValue(held?.redeem));
}
