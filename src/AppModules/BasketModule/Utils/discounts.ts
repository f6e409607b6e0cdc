import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import type { BasketRecord } from '../BasketModels';

/** Whether the takeaway's discounts depend on the order value. */
export const isAdvancedDiscount = (discountType: Text): boolean => discountType === 'ADVANCED';

export const isOnlineDiscountApplied = (basket: BasketRecord | Missing): boolean =>
  Boolean(basket?.online_discount);
