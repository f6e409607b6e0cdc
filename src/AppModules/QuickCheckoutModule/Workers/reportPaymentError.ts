import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { YvErrorLogCall } from '#/K3VBaseModule/Messages/errorLogWorkers';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { isApiError, UserGoneError } from '#/K3VBaseModule/Network/ApiErrors';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { beside } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { buildKeys } from '#/platform/build/buildKeys';
import type { OrderName } from '../QuickCheckoutModels';

function getAppTypeForErrorLog() {
  if (isYumviaApp()) return 'YUMVIA';
  return isCustomerApp() ? 'CUSTOMER' : 'FRANCHISE';
}

export function* logPaymentFailureError(message: unknown, order: OrderName | Missing) {
  const apiError = {
    orderId: order?.id,
    paymentMode: yield* select((state) => state.basketState.payment_mode),
    message,
    storeId: order?.storeId,
    appType: getAppTypeForErrorLog(),
    platform: buildKeys.PLATFORM_WORD,
  };
  const configType = yield* select(getConfiguration);
  yield* YvErrorLogCall({ errorMessage: 'payment_failure_log', apiError, configType });
}

/** The server's text where there is one; a mistake in the code tells the payer nothing. */
function reasonOf(failure: unknown): string {
  const text = isNonEmptyString(failure) ? failure : valueAt(failure, ['message']);
  return isNonEmptyString(text) && !(failure instanceof Error)
    ? text
    : LOCALIZATION_STRINGS.PAYMENT_FAILED;
}

/** Says why an order isn't placed. Takes a text, a failure or an answer; the log takes its time. */
export function* reportPaymentErrorWithToast(failure: unknown, order: OrderName | Missing) {
  if (failure instanceof Error) reportUnexpected(failure);
  // Whoever was signed out has been told why.
  if (!(failure instanceof UserGoneError))
    showPaymentErrorMessage(isApiError(failure) ? failure : reasonOf(failure));
  yield* beside(logPaymentFailureError, failure ?? LOCALIZATION_STRINGS.PAYMENT_FAILED, order);
}
