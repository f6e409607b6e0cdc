import { call } from 'typed-redux-saga';
import { orderPlacedSuccessfully, resetBasket } from '#/AppModules/BasketModule/BasketActions';
import { resetAskForPostCodePopup } from '#/AppModules/MenuModule/Utils/resetAskForPostCodePopup';
import {
  confirmEvent,
  eventOfOrder,
  logInTurn,
} from '#/AppModules/QuickCheckoutModule/Workers/afterOrder';
import { selectIsHeld } from '#/AppModules/QuickCheckoutModule/Workers/paidOrder';
import {
  logConfirmOrder,
  logEnhancedConversionData,
  logFirstUserEvent,
  logYvRevenue,
} from '#/AppModules/QuickCheckoutModule/Workers/placedOrderLogs';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { logEventsForOrder } from '../OrderManagementActions';

/**
 * The basket has become this order: tells analytics of it and empties the basket. Both the link
 * and the page of the order say so, and a reload says it again: only the first finds the basket.
 */
export function* logEventsForOrderCall({
  cartID,
  storeID,
}: Omit<ReturnType<typeof logEventsForOrder>, 'type'>) {
  const order = { id: cartID, storeId: storeID || undefined };
  if (!(yield* select(selectIsHeld, order))) return;
  // The records are made of the basket.
  yield* logInTurn(
    logEnhancedConversionData,
    () => logConfirmOrder(order),
    () => logYvRevenue(order),
  );
  const eventId = yield* eventOfOrder();
  yield* put(orderPlacedSuccessfully());
  yield* put(resetBasket());
  yield* call(resetAskForPostCodePopup);
  if (eventId !== null) yield* confirmEvent(cartID, eventId);
  yield* beside(logFirstUserEvent, order);
}
