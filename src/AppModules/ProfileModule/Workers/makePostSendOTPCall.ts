/*
 * Requests a one-time code and brings the store in line with the result. The worker raises the
 * progress flag, fills the gaps in the request from the store, sends it, and then either opens the
 * code entry or stores an error text. The completed params, not the raw action, go to the request,
 * the follow-up steps and the analytics events alike, so all of them speak of the same number and
 * type.
 */
import { BUSINESS_CRITICAL_EXCEPTIONAL_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { ERROR_CODE } from '#/K3VBaseModule/Network/NetworkConstants';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectOtpPhoneNumber } from '#/K3VBaseModule/Selectors/UserSelectors';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isNonEmptyString, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import {
  otpLengthAction,
  otpLimitExceededAction,
  type postSendOtpAction,
  type SendOtpParams,
  showHideVerifyOtpAction,
  verifyOtpErrorMsgAction,
} from '../OtpActions';
import { profileShowProgressAction } from '../ProfileActions';
import { ProfileNetwork } from '../ProfileNetwork';
import { selectIsPBLProfileUpdate, selectIsUpdateProfile } from '../ProfileSelectors';
import { checkNetworkInterruptionError } from '../Utils/checkNetworkInterruptionError';
import {
  getCountryISO,
  getMobileNumberWithUKCountry,
  getNumberTypeForOTP,
} from '../Utils/phoneNumbers';
import { textOfFailure } from './handleUpdateProfileError';

const DEFAULT_LENGTH = 4;

/** Who asks by his basket names no number: it is the one that was looked up before. */
function* complete({ phone: given, otpType, country_code, ...rest }: SendOtpParams) {
  // Only null or undefined falls back to the stored number; an empty string is kept as given.
  const phone = given ?? (yield* select(selectOtpPhoneNumber));
  const appRegion = (yield* select(selectCountryIso)) ?? '';
  // The converted number serves only to work out the type; the request itself carries phone
  // unconverted.
  const full = phone && getMobileNumberWithUKCountry(phone);
  return {
    ...rest,
    phone,
    otpType: isNonEmptyString(otpType) ? otpType : getNumberTypeForOTP(full, appRegion),
    country_code: country_code ?? getCountryISO(phone, appRegion),
  };
}

/** What an event may tell of the request: its token proves that a person asks. */
const toldOf = ({ recaptchaToken: _token, ...told }: SendOtpParams) => told;

function* followSent(params: SendOtpParams, length: unknown) {
  // An explicit false in the params wins over the store, since ?? gives way only to null and
  // undefined.
  const isUpdateProfile = params.isUpdateProfile ?? (yield* select(selectIsUpdateProfile));
  const isFromPayByLink = params.isFromPayByLink ?? (yield* select(selectIsPBLProfileUpdate));
  // The length goes in before the code entry is shown, so whatever appears on the next action
  // finds it there. A length of '6' that passes the guard is stored as 6; one that does not
  // becomes 4.
  yield* put(otpLengthAction(isValidElement(length) ? Number(length) : DEFAULT_LENGTH));
  yield* put(showHideVerifyOtpAction(true, isUpdateProfile, Date.now(), isFromPayByLink));
  // Whoever has ordered is offered no merge.
  yield* besideLate(
    () => import('#/AppModules/OrderManagementModule/Workers/makeGetOrderListCall'),
    'makeGetOrderListCall',
    {},
  );
  trackEvent(SEGMENT_EVENTS.OTP_SCREEN_OPENED, toldOf(params));
}

function* followFailed(params: SendOtpParams, failure: unknown) {
  // The params are spread last, so they win where the failure has a field of the same name.
  trackEvent(SEGMENT_EVENTS.OTP_POST_FAILED, { ...Object(failure), ...toldOf(params) });
  // The code screen may be open already, and says that a code is on its way.
  yield* put(verifyOtpErrorMsgAction(textOfFailure(failure)));
  const isOverLimit = isApiError(failure) && failure.code === ERROR_CODE.OTP_ATTEMPTS_FAILURE;
  // The limit flag is set for a resend only. A first request over the limit goes to the network
  // check below, like other failures, and shows its stored error text.
  if (params.isResend && isOverLimit) {
    logEvent(undefined, BUSINESS_CRITICAL_EXCEPTIONAL_EVENTS.PHONE_NO_VALIDATION_EXPIRED);
    yield* put(otpLimitExceededAction(true));
  } else checkNetworkInterruptionError(failure);
}

/** Has a one-time code sent to a phone number. */
export function* makePostSendOTPCall({
  type: _type,
  ...given
}: ReturnType<typeof postSendOtpAction>) {
  yield* put(profileShowProgressAction(true));
  const params = yield* complete(given);
  try {
    // Success is read from message here, not from outcome as in the sibling workers.
    const answer = yield* apiCall(ProfileNetwork.makePostSendOTPCall, params);
    if (answer?.message === Constants.SUCCESS) yield* followSent(params, answer.length);
    else {
      // An answer that is no success throws nothing, so its text is stored and shown here;
      // followFailed never sees it.
      yield* put(verifyOtpErrorMsgAction(textOfFailure(answer?.message)));
      showFailedPress(answer?.message);
    }
  } catch (failure) {
    reportUnexpected(failure);
    yield* followFailed(params, failure);
  }
  // Not when cancelled: then a newer request is under way, which needs the flag.
  yield* put(profileShowProgressAction(false));
}
