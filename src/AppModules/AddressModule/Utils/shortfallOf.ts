import type { BasketRecord } from '#/AppModules/BasketModule/BasketModels';
import { getLocalBasketTotal } from '#/AppModules/BasketModule/Utils/getLocalBasketTotal';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { boolValue, isValidElement, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import type { DeliveryRecord } from '../AddressModels';

function countedValue(basket: BasketRecord | Missing, area: DeliveryRecord, bySubtotal: unknown) {
  const total = getLocalBasketTotal(basket, area);
  if (basket?.gift_card) return safeFloatValue(basket.gift_card.value) + total;
  const subtotal = basket?.sub_total?.value;
  const countsSubtotal = boolValue(bySubtotal) || boolValue(basket?.redeem);
  return countsSubtotal && isValidElement(subtotal) ? safeFloatValue(subtotal) : total;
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
