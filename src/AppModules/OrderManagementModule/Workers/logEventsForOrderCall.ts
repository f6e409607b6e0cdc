import { call } from 'typed-redux-saga';
import { orderPlacedSuccessfully, resetBasket } from '#/AppModules/BasketModule/BasketActions';
import { resetAskForPostCodePopup } from '#/AppModules/MenuModule/Utils/resetAskForPostCodePopup';
import {
  confirmEvent,
  eventOfOrder,
  isBasketsOrder,
  logInTurn,
} from '#/AppModules/QuickCheckoutModule/Workers/afterOrder';
import {
  logConfirmOrder,
  logEnhancedConversionData,
  logFirstUserEvent,
  logYvRevenue,
} from '#/AppModules/QuickCheckoutModule/Workers/placedOrderLogs';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put } from '#/K3VBaseModule/Store/effects';
import type { logEventsForOrder } from '../OrderManagementActions';

/**
 * The basket has become this order: tells analytics of it and empties the basket. Both the link
 * and the page of the order say so, and a reload says it again: only the first finds the basket.
 */
export function* logEventsForOrderCall({
  cartID,
  storeID,
}: Omit<ReturnType<typeof logEventsForOrder>, 'type'>) {
  if (!(yield* isBasketsOrder(cartID))) return;
  // The records are made of the basket.
  yield* logInTurn(logEnhancedConversionData, () => logConfirmOrder(), logYvRevenue);
  const eventId = yield* eventOfOrder();
  yield* put(orderPlacedSuccessfully());
  yield* put(resetBasket());
  yield* call(resetAskForPostCodePopup);
  if (eventId !== null) yield* confirmEvent(cartID, eventId);
  yield* beside(logFirstUserEvent, { orderId: cartID, storeID: storeID || undefined });
}
