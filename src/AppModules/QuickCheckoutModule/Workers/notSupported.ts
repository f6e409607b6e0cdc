/*
 * Shows the message that this payment isn't supported, and only then hands over to `swipeBack`.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { swipeBack } from './swipeBack';

export function* sayNotSupported() {
  showPaymentErrorMessage(LOCALIZATION_STRINGS.PAYMENT_NOT_SUPPORTED_MSG);
  yield* swipeBack();
}
