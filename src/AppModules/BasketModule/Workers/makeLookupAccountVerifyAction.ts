import { call } from 'typed-redux-saga';
import {
  accountLookupEndedAction,
  accountVerifiedAction,
  otpPhoneNumberAction,
} from '#/AppModules/AuthModule/AuthActions';
import { initiateReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { download } from '#/K3VBaseModule/Store/download';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { boolValue, isNonEmptyString, isSameString } from '#/K3VBaseModule/Utils/Guards';
import { BasketNetwork } from '../BasketNetwork';

/** The numbering plans of all countries come with it, and only a new number needs them. */
const loadPhoneNumbers = () => import('#/AppModules/ProfileModule/Utils/phoneNumbers');

function* lookUp(phone: string | null | undefined) {
  const answer = yield* apiCall(BasketNetwork.makeLookupAccountVerify, { phone });
  if (!answer) throw unreadableAnswer();
  const account = answer.account_verified ?? answer;
  if (!isSameString(account.outcome, 'success'))
    throw { ...unreadableAnswer(), message: LOCALIZATION_STRINGS.PHONE_NUMBER_NOT_CHECKED };
  const isNew =
    isNonEmptyString(phone) && !boolValue(account.existing) && boolValue(account.verify);
  const numbers = isNew ? yield* call(() => download(loadPhoneNumbers)) : undefined;
  yield* put(otpPhoneNumberAction(phone ?? null));
  yield* put(accountVerifiedAction(account));
  if (numbers) {
    const country_code = numbers.getCountryISO(phone, (yield* select(selectCountryIso)) ?? '');
    const otpType = account.type || 'SMS';
    yield* put(initiateReCaptchaToken('SENTOTP', { otpType, country_code }));
  }
}

/** Asks whose a phone number is, and sends a code to a new one. Tells whether the service has said it. */
export function* makeLookupAccountVerifyAction({
  phone,
  isQuiet = false,
}: {
  readonly phone?: string | null;
  readonly isQuiet?: boolean;
}) {
  let isAnswered = false;
  try {
    yield* lookUp(phone);
    isAnswered = true;
  } catch (failure) {
    if (isQuiet) reportUnexpected(failure);
    else showFailedPress(failure);
  }
  // Not when cancelled: then a newer one is under way.
  yield* put(accountLookupEndedAction());
  return isAnswered;
}
