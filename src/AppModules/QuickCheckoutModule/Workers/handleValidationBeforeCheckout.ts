import type { SagaGenerator } from 'typed-redux-saga';
import type { handleAddressValidationBeforeCheckout } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import type { PressedPayment } from '#/AppModules/BasketModule/BasketPaymentModels';
import { makeUpdateBasketCall } from '#/AppModules/BasketModule/Workers/makeUpdateBasketCall';
import { selectHoldsUnsold } from '#/AppModules/MenuModule/Workers/basketAgainstMenu';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectIsAtTable } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectGuestUserProfile } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { selectIsFree } from '../CheckoutSelectors';
import { showPaymentLoaderAction } from '../QuickCheckoutActions';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import type { PaidOrder } from '../QuickCheckoutModels';
import { isRefusedOrder } from '../Utils/refusedOrder';
import { hasAddress } from './Checks/addressCheck';
import {
  hasAnswered,
  hasChosenTip,
  hasOneAccount,
  hasProfile,
  isKnown,
  mayPayCash,
} from './Checks/customerChecks';
import {
  hasEventSeat,
  isEventOpen,
  isGuestRegistered,
  isPayable,
  keepsItemRules,
  keepsSlot,
} from './Checks/orderChecks';
import { handleInvalidCartSaga } from './handleInvalidCartSaga';
import { selectHeldOrder } from './paidOrder';
import { isPaymentUnderWay } from './payOnce';
import { debouncedPaymentCall } from './payStep';
import { renewTakeaway } from './renewTakeaway';

const CHECKS = [
  hasChosenTip,
  hasAnswered,
  isKnown,
  hasProfile,
  hasOneAccount,
  mayPayCash,
  hasAddress,
  isGuestRegistered,
  isPayable,
  keepsItemRules,
];

/** A popup may ask about missing dishes, and an event may want a seat, or be over. */
function* isOrderable(order: PaidOrder) {
  // The checkout may have been left open for hours, or this press has ended the look after a refusal.
  const isOutdated = isRefusedOrder(order.id) || (yield* select(selectHoldsUnsold));
  if (isOutdated && !(yield* renewTakeaway(order))) return false;
  const { missingItemsOnSchedule } = yield* select((state) => state.basketState);
  if (isArrayNonEmpty(missingItemsOnSchedule)) return false;
  return (yield* isEventOpen()) && (yield* hasEventSeat());
}

/** What a guest at a table has typed goes with the order. */
function* bringDetailsToTable() {
  const isAtTable = yield* select(selectIsAtTable);
  if (isAtTable && (yield* select(selectGuestUserProfile)))
    yield* makeUpdateBasketCall({ updateType: BASKET_UPDATE_TYPE.VIEW });
}

/** The sheet of a device's wallet tells who orders, but a free order opens none. */
function* withoutSheet(payment: PressedPayment): SagaGenerator<PressedPayment> {
  if (!payment.isFromInstantCheckout || !(yield* select(selectIsFree))) return payment;
  const paymentType = PAYMENT_TYPE.CARD;
  return { ...payment, paymentType, isFromInstantCheckout: false, paymentPayload: {} };
}

/** The pay button was pressed: pays unless something is missing, of which the payer then hears. */
export function* handleValidationBeforeCheckout(
  pressed: ReturnType<typeof handleAddressValidationBeforeCheckout>,
) {
  if (isPaymentUnderWay()) return;
  const order = pressed.order ?? (yield* select(selectHeldOrder));
  if (!order) {
    showPaymentErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
    return;
  }
  const payment = yield* withoutSheet({ ...pressed, order });
  // Some checks ask the service, which may take its time.
  yield* put(showPaymentLoaderAction(true));
  try {
    if (!(yield* isOrderable(order))) return;
    yield* bringDetailsToTable();
    for (const mayGoOn of CHECKS) if (!(yield* mayGoOn(payment))) return;
    if (payment.proceedCheckout && (yield* keepsSlot(payment)))
      yield* debouncedPaymentCall(payment);
  } catch (failure) {
    // The basket may have been paid on a page of the bank's.
    yield* handleInvalidCartSaga({ error: failure, order, wasSent: false });
  } finally {
    if (!isPaymentUnderWay()) yield* put(showPaymentLoaderAction(false));
  }
}
