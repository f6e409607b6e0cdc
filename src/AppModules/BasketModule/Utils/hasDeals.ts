import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { BasketRecord, CartDiscount } from '../BasketModels';

/** The other discounts don't say whether a deal is complete. */
export const isFromDeal = ({ deal_applied }: CartDiscount): boolean => isValidString(deal_applied);

/** Whether the basket holds a deal, complete or not; the service prices deals only when asked to. */
export const hasDeals = (basket: BasketRecord | null | undefined): boolean =>
  basket?.cart_discounts?.some(isFromDeal) ?? false;
