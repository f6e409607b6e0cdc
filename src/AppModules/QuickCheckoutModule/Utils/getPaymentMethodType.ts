import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';

interface Schedule {
  readonly orderType: Text;
  /** An event that is on takes collections for now. */
  readonly isOrderNow: boolean;
  readonly hasSlot: boolean;
  readonly isDateOnly: boolean;
}

/** The key of the text above the time of an order. */
export function getPaymentMethodType({ orderType, isOrderNow, hasSlot, isDateOnly }: Schedule) {
  if (hasSlot || isDateOnly) return isDateOnly ? 'DELIVERING_ON' : 'SCHEDULED_ON';
  if (orderType !== ORDER_TYPE.COLLECTION) return 'DELIVERY_NOW';
  return isOrderNow ? 'ASAP' : 'PICKUP_NOW';
}
