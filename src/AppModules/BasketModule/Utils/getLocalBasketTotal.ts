/*
 * Takes the old delivery charge out of the basket's total and adds the new one, unless the
 * sub-total earns free delivery.
 */
import type { DeliveryRecord } from '#/AppModules/AddressModule/AddressModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNumber, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import type { BasketRecord } from '../BasketModels';

/** The total with another address's delivery charge, before the server prices it. */
export function getLocalBasketTotal(
  basket: BasketRecord | Missing,
  delivery: DeliveryRecord | Missing,
): number {
  if (!basket?.total) return 0;
  const freeAbove = delivery?.free_delivery_above;
  // The sub-total must be above the limit; just reaching it still costs the charge.
  const isFree =
    isValidNumber(freeAbove) && safeFloatValue(basket.sub_total?.value) > safeFloatValue(freeAbove);
  const total =
    safeFloatValue(basket.total.value) -
    safeFloatValue(basket.delivery_charge?.value) +
    (isFree ? 0 : safeFloatValue(delivery?.charge));
  // Rounds away binary remainders: 0.1 + 0.2 would otherwise be 0.30000000000000004.
  return Number(total.toFixed(2));
}
