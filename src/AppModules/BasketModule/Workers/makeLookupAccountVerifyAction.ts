import {
  accountLookupEndedAction,
  accountVerifiedAction,
  otpPhoneNumberAction,
} from '#/AppModules/AuthModule/AuthActions';
import { getCountryISO } from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import { initiateReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { boolValue, isNonEmptyString, isSameString } from '#/K3VBaseModule/Utils/Guards';
import { BasketNetwork } from '../BasketNetwork';

function* lookUp(phone: string | null | undefined) {
  const answer = yield* apiCall(BasketNetwork.makeLookupAccountVerify, { phone });
  if (!answer) {
    showFailedPress(LOCALIZATION_STRINGS.WENT_WRONG);
    return false;
  }
  const account = answer.account_verified ?? answer;
  if (!isSameString(account.outcome, 'success')) {
    showFailedPress(LOCALIZATION_STRINGS.PHONE_NUMBER_NOT_CHECKED);
    return false;
  }
  yield* put(otpPhoneNumberAction(phone ?? null));
  yield* put(accountVerifiedAction(account));
  if (isNonEmptyString(phone) && !boolValue(account.existing) && boolValue(account.verify)) {
    const country_code = getCountryISO(phone, (yield* select(selectCountryIso)) ?? '');
    const otpType = account.type || 'SMS';
    yield* put(initiateReCaptchaToken('SENTOTP', { otpType, country_code }));
  }
  return true;
}

/** Asks whose a phone number is, and sends a code to a new one. Tells whether the service has said it. */
export function* makeLookupAccountVerifyAction({ phone }: { readonly phone?: string | null }) {
  let isAnswered = false;
  try {
    isAnswered = yield* lookUp(phone);
  } catch (failure) {
    showFailedPress(failure);
  }
  // Not when cancelled: then a newer one is under way.
  yield* put(accountLookupEndedAction());
  return isAnswered;
}
