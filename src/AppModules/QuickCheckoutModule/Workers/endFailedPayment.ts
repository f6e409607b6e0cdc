import { setPBLUncertainAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import {
  asksToSignIn,
  OutcomeMissedError,
  SessionSkipError,
  UserGoneError,
  unreadableAnswer,
} from '#/K3VBaseModule/Network/ApiErrors';
import { selectIsSessionOfUser } from '#/K3VBaseModule/Session/SessionSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { PaidOrder } from '../QuickCheckoutModels';
import { logPurchaseFailedEvents } from './checkoutLogs';
import { handleInvalidCartSaga } from './handleInvalidCartSaga';
import { selectIsHeld } from './paidOrder';
import { failureRecord } from './paymentRecords';
import { reportPaymentErrorWithToast } from './reportPaymentError';
import { swipeBack } from './swipeBack';

interface FailedPayment {
  readonly order: PaidOrder;
  /** Under which analytics files it. */
  readonly mode: string;
  readonly error: unknown;
  /** What analytics hears, where it knows such a payment by names of its own. */
  readonly record?: object;
  /** False when nothing can have been charged yet. */
  readonly wasSent?: boolean;
}

/** The basket went to an account when somebody signed in, here in vain or in another tab. */
function* signInToPay() {
  const page = getCurrentPageFromNavigation() === 'basket' ? 'basket' : 'checkout';
  yield* put(redirectRouteAction(page));
  handleNavigation('social_login_modal');
}

/** The payment may still be on its way; the page of a link, which needs no session, offers a check. */
function* endMissed(order: PaidOrder) {
  if (order.origin !== 'basket') yield* put(setPBLUncertainAction(order.id));
  yield* reportPaymentErrorWithToast(LOCALIZATION_STRINGS.ORDER_MAY_BE_PLACED, order);
}

/**
 * What a charge failed with. By then the money may be gone, so also after a mistake in the code the
 * order is looked up.
 */
export const failureOfCharge = (failure: unknown) =>
  failure instanceof Error && !(failure instanceof UserGoneError) ? unreadableAnswer() : failure;

/** The request to pay has failed: an order that was placed all the same is found. */
export function* endFailedPayment({
  order,
  mode,
  error,
  record = failureRecord(order),
  wasSent = true,
}: FailedPayment) {
  const errorMessage = valueAt(error, ['message']);
  yield* guarded(logPurchaseFailedEvents, order, mode, { errorMessage, ...record });
  // With his session went the answer: it may have been paid, and nobody else may be told.
  const hasPayerGone = error instanceof SessionSkipError && !(yield* select(selectIsSessionOfUser));
  if (!hasPayerGone) yield* handleInvalidCartSaga({ error, order, wasSent });
  else if (wasSent && error instanceof OutcomeMissedError) yield* endMissed(order);
  yield* swipeBack();
  if (asksToSignIn(error) && (yield* select(selectIsHeld, order))) yield* signInToPay();
}
