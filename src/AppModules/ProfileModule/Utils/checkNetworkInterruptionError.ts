import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { isUnanswered } from '#/K3VBaseModule/Network/ApiErrors';

/** Tells why no code came. */
export const checkNetworkInterruptionError = (failure: unknown): void =>
  showFailedPress(isUnanswered(failure) ? LOCALIZATION_STRINGS.API_INTERRUPT_OTP : failure);
