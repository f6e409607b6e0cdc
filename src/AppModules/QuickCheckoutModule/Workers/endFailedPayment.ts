import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { asksToSignIn, SessionSkipError } from '#/K3VBaseModule/Network/ApiErrors';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectIsSessionOfUser } from '#/K3VBaseModule/Session/SessionSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { logPurchaseFailedEvents } from './checkoutLogs';
import { failureRecordOf } from './failureRecord';
import { handleInvalidCartSaga } from './handleInvalidCartSaga';
import { swipeBack } from './swipeBack';

interface FailedPayment {
  /** Under which analytics files it. */
  readonly mode: string;
  readonly error: unknown;
  /** In place of the basket's. */
  readonly record?: object;
  /** What was being paid, unless it is the basket. */
  readonly orderId?: LooseNumber | Missing;
  readonly storeID?: LooseNumber | Missing;
  /** False when nothing can have been charged yet. */
  readonly wasSent?: boolean;
}

/** The basket went to an account when somebody signed in, here in vain or in another tab. */
function* signInToPay() {
  const page = getCurrentPageFromNavigation() === 'basket' ? 'basket' : 'checkout';
  yield* put(redirectRouteAction(page));
  handleNavigation('social_login_modal');
}

/** The request to pay has failed: an order that was placed all the same is found. */
export function* endFailedPayment({
  mode,
  error,
  record,
  orderId,
  storeID,
  wasSent = true,
}: FailedPayment) {
  yield* guarded(function* () {
    const errorMessage = valueAt(error, ['message']);
    yield* logPurchaseFailedEvents(mode, {
      errorMessage,
      ...(record ?? (yield* failureRecordOf())),
    });
  });
  // With his session went the answer: it may have been paid, and nobody else may be told.
  const hasPayerGone = error instanceof SessionSkipError && !(yield* select(selectIsSessionOfUser));
  if (!hasPayerGone) yield* handleInvalidCartSaga({ error, orderId, storeID, wasSent });
  yield* swipeBack();
  const basketId = yield* select(selectBasketID);
  if (asksToSignIn(error) && isSameId(orderId ?? basketId, basketId)) yield* signInToPay();
}
