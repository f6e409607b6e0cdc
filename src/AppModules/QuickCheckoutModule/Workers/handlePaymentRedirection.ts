import { orderPlacedSuccessfully } from '#/AppModules/BasketModule/BasketActions';
import { showCVVErrorAction } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { resetMenuResponseAction } from '#/AppModules/MenuModule/MenuActions';
import {
  makeGetOrderListAction,
  setPBLOrderProcessing,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { goBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { resetStackAndNavigateToOrders } from '#/K3VBaseModule/Utils/OrderNavigation';
import { getRecentOrders } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { resetStoreIDAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import {
  type handlePaymentRedirectionAction,
  resetCvvAction,
  showVerifyCvvAction,
} from '../QuickCheckoutActions';
import type { PaymentEvent } from '../QuickCheckoutModels';
import {
  celebrateOrder,
  confirmEvent,
  eventOfOrder,
  isBasketsOrder,
  logInTurn,
  refreshReferral,
} from './afterOrder';
import { logPurchaseFailedEvents } from './checkoutLogs';
import { selectPayer, storeIdOfOrder } from './failureRecord';
import {
  logAnalytics,
  logConfirmOrder,
  logEnhancedConversionData,
  logFirstUserEvent,
  logYvRevenue,
} from './placedOrderLogs';
import { swipeBack } from './swipeBack';

type Redirection = Omit<ReturnType<typeof handlePaymentRedirectionAction>, 'type'>;

/** What analytics hears of the outcome. */
function* outcomeRecord({ response, eventData }: Redirection): Generator<unknown, PaymentEvent> {
  const { pblOrderResponse } = yield* select((state) => state.orderManagementState);
  const payer = pblOrderResponse ? {} : yield* select(selectPayer);
  const { store_id, cart_id, is_instant_checkout } = eventData ?? {};
  const cartID = cart_id ?? (yield* select(selectBasketID));
  return {
    ...payer,
    storeID: store_id ?? (yield* storeIdOfOrder(cartID)),
    cartID,
    ...(is_instant_checkout && { is_instant_checkout }),
    ...response?.eventObject,
  };
}

/** The basket has become this order. */
function* closeBasket(orderId: LooseNumber, record: PaymentEvent, message: unknown) {
  const { is_instant_checkout } = record;
  logEvent(ANALYTICS_SCREENS.QC, ANALYTICS_EVENTS.CARD_ORDER_SUCCESS, {
    ...record,
    status: message,
  });
  yield* logInTurn(
    () => logConfirmOrder({ is_instant_checkout }),
    logEnhancedConversionData,
    logYvRevenue,
    () => logAnalytics(orderId, record),
  );
  const eventId = yield* eventOfOrder();
  if (!isCustomerApp()) {
    yield* put(resetStoreIDAction());
    yield* put(resetMenuResponseAction());
    yield* put(getRecentOrders());
  }
  yield* put(makeGetOrderListAction());
  yield* put(orderPlacedSuccessfully());
  if (eventId !== null) yield* confirmEvent(orderId, eventId);
}

function* finishOrder({ response }: Redirection, record: PaymentEvent, orderId: LooseNumber) {
  const { storeID } = record;
  const isUserLoggedIn = yield* select(selectHasUserLoggedIn);
  if (yield* isBasketsOrder(orderId)) yield* closeBasket(orderId, record, response?.message);
  else yield* put(makeGetOrderListAction());
  resetStackAndNavigateToOrders({ isUserLoggedIn, cartID: orderId, storeID });
  yield* beside(logFirstUserEvent, { orderId, storeID });
  yield* refreshReferral();
  yield* celebrateOrder();
}

/** The bank wants the CVV again: the checkout marks its field, the link's page opens a dialog. */
function* askForCvv(orderId: LooseNumber) {
  if (yield* isBasketsOrder(orderId)) {
    yield* put(resetCvvAction());
    yield* put(showCVVErrorAction(true));
  } else {
    yield* put(showVerifyCvvAction(true));
  }
  yield* swipeBack();
}

function* endWithoutOrder({ response }: Redirection, record: PaymentEvent) {
  const { message, outcome, paymentMode, userCancellation } = response ?? {};
  // A page of the bank's is open, or nothing is known yet.
  if (!message && !userCancellation && !outcome) return;
  const isUnexplained = !message && !userCancellation;
  if (isUnexplained && outcome === Constants.FAILED && record.is_instant_checkout) goBack();
  const more = isUnexplained && {
    errorMessage: LOCALIZATION_STRINGS.WENT_WRONG,
    response: JSON.stringify(response),
  };
  yield* logInTurn(() => logPurchaseFailedEvents(paymentMode, { ...record, ...more }));
  yield* swipeBack();
}

/** What a payment by card or by the device's wallet came to. Whoever sent it has told the payer why. */
export function* handlePaymentRedirection(redirection: Redirection) {
  const { response } = redirection;
  const record = yield* outcomeRecord(redirection);
  const { cartID } = record;
  yield* put(setPBLOrderProcessing(false));
  if (!cartID) return;
  if (response?.outcome === Constants.SUCCESS || response?.status === Constants.SUCCEEDED)
    yield* finishOrder(redirection, record, cartID);
  else if (response?.outcome === 'challenged') yield* askForCvv(cartID);
  else yield* endWithoutOrder(redirection, record);
}
