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
  endWithoutBasket,
  eventOfOrder,
  forgetSuggestions,
  logInTurn,
  refreshReferral,
} from './afterOrder';
import { logPurchaseFailedEvents } from './checkoutLogs';
import { selectIsHeld } from './paidOrder';
import { outcomeRecord } from './paymentRecords';
import {
  logAnalytics,
  logConfirmOrder,
  logEnhancedConversionData,
  logFirstUserEvent,
  logYvRevenue,
} from './placedOrderLogs';
import { reportPaymentErrorWithToast } from './reportPaymentError';
import { swipeBack } from './swipeBack';

type Redirection = Parameters<typeof handlePaymentRedirectionAction>[0];

const eventOf = ({ response, eventData }: Redirection): PaymentEvent => ({
  isInstantCheckout: eventData?.isInstantCheckout,
  ...response?.eventObject,
});

/** The basket has become this order. */
function* closeBasket(redirection: Redirection) {
  const { response, order } = redirection;
  const event = eventOf(redirection);
  logEvent(ANALYTICS_SCREENS.QC, ANALYTICS_EVENTS.CARD_ORDER_SUCCESS, {
    ...outcomeRecord(order, event),
    status: response?.message,
  });
  yield* logInTurn(
    () => logConfirmOrder(order, { isInstantCheckout: event.isInstantCheckout }),
    logEnhancedConversionData,
    () => logYvRevenue(order),
    () => logAnalytics(order, order.payer),
  );
  const eventId = yield* eventOfOrder();
  if (!isCustomerApp()) {
    yield* put(resetStoreIDAction());
    yield* put(resetMenuResponseAction());
  }
  yield* put(makeGetOrderListAction());
  yield* put(orderPlacedSuccessfully());
  if (eventId !== null) yield* confirmEvent(order.id, eventId);
}

function* finishOrder(redirection: Redirection) {
  const { order } = redirection;
  const isUserLoggedIn = yield* select(selectHasUserLoggedIn);
  const isHeld = yield* select(selectIsHeld, order);
  if (isHeld) yield* closeBasket(redirection);
  else yield* endWithoutBasket(order);
  if (order.origin === 'basket' && !isCustomerApp()) yield* put(getRecentOrders());
  resetStackAndNavigateToOrders({ isUserLoggedIn, cartID: order.id, storeID: order.storeId });
  yield* beside(logFirstUserEvent, order);
  yield* refreshReferral();
  yield* celebrateOrder();
  if (isHeld) yield* forgetSuggestions();
}

/** The bank wants the CVV again: the checkout marks its field, the link's page opens a dialog. */
function* askForCvv({ response, order }: Redirection) {
  if (order.origin !== 'basket') {
    yield* put(showVerifyCvvAction(true));
  } else if (yield* select(selectIsHeld, order)) {
    yield* put(resetCvvAction());
    yield* put(showCVVErrorAction(true));
  } else {
    yield* reportPaymentErrorWithToast(response?.message, order);
  }
  yield* swipeBack();
}

function* endWithoutOrder(redirection: Redirection) {
  const { response, order, eventData } = redirection;
  const { message, outcome, paymentMode, userCancellation } = response ?? {};
  // A page of the bank's is open, or nothing is known yet.
  if (!message && !userCancellation && !outcome) return;
  const isUnexplained = !message && !userCancellation;
  if (isUnexplained && outcome === Constants.FAILED && eventData?.isInstantCheckout) goBack();
  const more = isUnexplained && {
    errorMessage: LOCALIZATION_STRINGS.WENT_WRONG,
    response: JSON.stringify(response),
  };
  const record = outcomeRecord(order, { ...eventOf(redirection), ...more });
  yield* logInTurn(() => logPurchaseFailedEvents(order, paymentMode, record));
  yield* swipeBack();
}

/** What a payment by card or by the device's wallet came to. Whoever sent it has told the payer why. */
export function* handlePaymentRedirection(redirection: Redirection) {
  const { response } = redirection;
  yield* put(setPBLOrderProcessing(false));
  if (response?.outcome === Constants.SUCCESS || response?.status === Constants.SUCCEEDED)
    yield* finishOrder(redirection);
  else if (response?.outcome === 'challenged') yield* askForCvv(redirection);
  else yield* endWithoutOrder(redirection);
}
