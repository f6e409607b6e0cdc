import { setOrderValidationRequiredAction } from '#/AppModules/AddressModule/AddressResultActions';
import { orderPlacedSuccessfully } from '#/AppModules/BasketModule/BasketActions';
import type { PaymentAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import { resetGiftCardToInit } from '#/AppModules/GiftCardModule/GiftCardActions';
import { resetMenuResponseAction } from '#/AppModules/MenuModule/MenuActions';
import { makeGetOrderListAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { getRecentOrders } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { resetStoreIDAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { addMissingItemsOnPayAction } from '../QuickCheckoutActions';
import type { PaidOrder } from '../QuickCheckoutModels';
import {
  celebrateOrder,
  confirmEvent,
  endWithoutBasket,
  eventOfOrder,
  forgetSuggestions,
  logInTurn,
  refreshReferral,
} from './afterOrder';
import { logPurchaseFailedEvents } from './checkoutLogs';
import { selectIsHeld } from './paidOrder';
import { failureRecord } from './paymentRecords';
import {
  logAnalytics,
  logConfirmOrder,
  logEnhancedConversionData,
  logFirstUserEvent,
  logYvRevenue,
} from './placedOrderLogs';
import { reportPaymentErrorWithToast } from './reportPaymentError';
import { swipeBack } from './swipeBack';
import { wayToOrder } from './wayToOrder';

type Answer = PaymentAnswer | Missing;

/** What has sold out of the basket. No other order can be changed here. */
function* missingItemsOf(answer: Answer, order: PaidOrder) {
  const message = answer?.message;
  if (typeof message !== 'object' || !isArrayNonEmpty(message?.missing_items)) return null;
  return (yield* select(selectIsHeld, order)) ? message : null;
}

/** What has sold out opens a popup; an order that was placed closes it again. */
export function* offerWithoutMissing(answer: Answer, order: PaidOrder) {
  const message = yield* missingItemsOf(answer, order);
  if (message) yield* put(addMissingItemsOnPayAction(message, order.id));
  return message !== null;
}

/** The same after an answer for which the service has checked the order as a whole. */
export function* handleMissingItems(answer: Answer, order: PaidOrder) {
  const hasMissing = yield* offerWithoutMissing(answer, order);
  yield* put(setOrderValidationRequiredAction(false));
  return hasMissing;
}

function* endWithoutOrder(answer: Answer, order: PaidOrder) {
  if (!(yield* missingItemsOf(answer, order))) yield* reportPaymentErrorWithToast(answer, order);
  const record = failureRecord(order, { errorMessage: answer?.message });
  yield* logInTurn(() => logPurchaseFailedEvents(order, order.payer.mode, record));
  yield* swipeBack();
}

/** The basket has become this order. */
function* closeBasket(order: PaidOrder) {
  yield* logInTurn(
    logEnhancedConversionData,
    () => logConfirmOrder(order),
    () => logYvRevenue(order),
    () => logAnalytics(order),
  );
  yield* beside(logFirstUserEvent, order);
  const eventId = yield* eventOfOrder();
  yield* put(resetStoreIDAction());
  yield* put(makeGetOrderListAction());
  yield* put(orderPlacedSuccessfully());
  if (eventId === null) return;
  yield* confirmEvent(order.id, eventId);
  yield* put(resetGiftCardToInit());
}

/** What the confirmation of an order came to that needed no card; the wallet's payments end here too. */
export function* validatePaymentResponse(
  answer: Answer,
  order: PaidOrder,
  isLandscapeTabletWebDevice = false,
) {
  if (answer?.outcome !== Constants.SUCCESS) {
    yield* endWithoutOrder(answer, order);
    return;
  }
  yield* refreshReferral();
  const openOrder = yield* wayToOrder(order, isLandscapeTabletWebDevice);
  const isHeld = yield* select(selectIsHeld, order);
  if (isHeld) yield* closeBasket(order);
  else yield* endWithoutBasket(order);
  openOrder();
  yield* celebrateOrder();
  if (isHeld) yield* forgetSuggestions();
  if (isCustomerApp()) return;
  if (isHeld) yield* put(resetMenuResponseAction());
  yield* put(getRecentOrders());
}
