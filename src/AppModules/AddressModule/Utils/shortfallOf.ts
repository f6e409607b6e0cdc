import type { BasketRecord } from '#/AppModules/BasketModule/BasketModels';
import { getLocalBasketTotal } from '#/AppModules/BasketModule/Utils/getLocalBasketTotal';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { boolValue, isValidElement, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import type { DeliveryRecord } from '../AddressModels';

/** A gift card or points pay for a basket, and make it no smaller. */
function countedValue(basket: BasketRecord | Missing, area: DeliveryRecord, bySubtotal: unknown) {
  const { gift_card, redeem, sub_total } = basket ?? {};
  const byGiftCard = safeFloatValue(gift_card?.value);
  const countsSubtotal = boolValue(redeem) || (boolValue(bySubtotal) && byGiftCard === 0);
  if (countsSubtotal && isValidElement(sub_total?.value)) return safeFloatValue(sub_total.value);
  return byGiftCard + getLocalBasketTotal(basket, area);
}

/** What the basket lacks of the area's minimum order, with two decimals; null when nothing. */
export function shortfallOf(
  basket: BasketRecord | Missing,
  area: DeliveryRecord,
  bySubtotal: unknown,
): string | null {
  const lacking = (Number(area.minimum_order) - countedValue(basket, area, bySubtotal)).toFixed(2);
  return Number(lacking) > 0 ? lacking : null;
}
