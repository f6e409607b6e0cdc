import { accountVerifiedAction, otpPhoneNumberAction } from '#/AppModules/AuthModule/AuthActions';
import { getCountryISO } from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import { initiateReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { boolValue, isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { BasketNetwork } from '../BasketNetwork';

/**
 * Asks whose a phone number is, and sends a code to a new one. Answers the service's word for an
 * order that is placed again: null for a failure, nothing for a refusal.
 */
export function* makeLookupAccountVerifyAction({
  phone,
  isFromReOrder,
}: {
  readonly phone?: string | null;
  readonly isFromReOrder?: boolean;
}) {
  try {
    const answer = yield* apiCall(BasketNetwork.makeLookupAccountVerify, { phone });
    if (!answer) {
      showFailedPress(LOCALIZATION_STRINGS.WENT_WRONG);
      return null;
    }
    const account = answer.account_verified ?? answer;
    if (account.outcome?.toLowerCase() !== 'success') return undefined;
    yield* put(otpPhoneNumberAction(phone ?? null));
    yield* put(accountVerifiedAction(account));
    if (isNonEmptyString(phone) && !boolValue(account.existing) && boolValue(account.verify)) {
      const country_code = getCountryISO(phone, (yield* select(selectCountryIso)) ?? '');
      const otpType = account.type || 'SMS';
      yield* put(initiateReCaptchaToken('SENTOTP', { otpType, country_code }));
    }
    return isFromReOrder ? answer : undefined;
  } catch (failure) {
    showFailedPress(failure);
    return null;
  }
}
