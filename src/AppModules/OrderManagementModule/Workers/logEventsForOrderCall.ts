import {
  logConfirmOrder,
  logEnhancedConversionData,
  logFirstUserEvent,
  logYvRevenue,
} from '#/AppModules/QuickCheckoutModule/Workers/placedOrderLogs';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { logEventsForOrder } from '../OrderManagementActions';

/** Tells analytics of an order that was placed just now. */
export function* logEventsForOrderCall({
  cartID,
  storeID,
}: Omit<ReturnType<typeof logEventsForOrder>, 'type'>) {
  try {
    yield* logEnhancedConversionData();
    yield* logConfirmOrder();
    yield* logYvRevenue();
    yield* logFirstUserEvent({ orderId: cartID, storeID: storeID || undefined });
  } catch (failure) {
    reportUnexpected(failure);
    console.warn('A new order could not be logged', failure);
  }
}
