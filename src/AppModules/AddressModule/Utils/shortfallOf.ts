import type { BasketRecord, PriceRow } from '#/AppModules/BasketModule/BasketModels';
import { getLocalBasketTotal } from '#/AppModules/BasketModule/Utils/getLocalBasketTotal';
import { isFromDeal } from '#/AppModules/BasketModule/Utils/hasDeals';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { boolValue, isValidElement, safeArray, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import type { DeliveryRecord } from '../AddressModels';

const amountOf = (row: PriceRow | Missing) => safeFloatValue(row?.value);

/** How much of a dish's price counts: what comes off by percent comes off the dishes added too. */
function countedShare({ sub_total, online_discount, coupon, cart_discounts }: BasketRecord) {
  const others = safeArray(cart_discounts).filter((discount) => !isFromDeal(discount));
  const byPercent = [online_discount, ...others];
  if (coupon?.label?.includes('%')) byPercent.push(coupon);
  const amounts = byPercent.map(amountOf).filter((amount) => amount > 0);
  // Each was rounded, by half a penny at most.
  const off = amounts.reduce((sum, amount) => sum + amount + 0.005, 0);
  const subTotal = amountOf(sub_total);
  return off < subTotal ? 1 - off / subTotal : 1;
}

/** What the basket lacks of the area's minimum order, with two decimals; null when nothing. */
export function shortfallOf(
  basket: BasketRecord | Missing,
  area: DeliveryRecord,
  bySubtotal: unknown,
): string | null {
  const minimum = Number(area.minimum_order);
  const { gift_card, redeem, sub_total } = basket ?? {};
  // A gift card or points pay for a basket, and make it no smaller.
  const byGiftCard = amountOf(gift_card);
  const countsSubtotal = boolValue(redeem) || (boolValue(bySubtotal) && byGiftCard === 0);
  const lacking =
    countsSubtotal && isValidElement(sub_total?.value)
      ? minimum - amountOf(sub_total)
      : (minimum - byGiftCard - getLocalBasketTotal(basket, area)) / countedShare(basket ?? {});
  // Up to the next penny, so that it is enough.
  const amount = (Math.ceil(Number((lacking * 100).toFixed(3))) / 100).toFixed(2);
  return Number(amount) > 0 ? amount : null;
}
