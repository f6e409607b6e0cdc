import type { BasketRecord } from '../BasketModels';

/** Whether the basket holds a deal, complete or not; the service prices deals only when asked to. */
export const hasDeals = (basket: BasketRecord | null | undefined): boolean =>
  basket?.cart_discounts?.some(({ deal_applied }) => typeof deal_applied === 'boolean') ?? false;
