/*
 * Saves the user's details and decides what has to follow. A successful answer goes to
 * followSaved, which updates the store, asks for a code if the number still needs proof, and
 * refreshes cards and profile as needed. A number that is already taken goes to proveNumber if the
 * configuration has numbers proved; other failures end in handleUpdateProfileError. The worker
 * reads the old phone and the verification type before it sends anything, because both later paths
 * depend on the state as it was then.
 */
import { call } from 'typed-redux-saga';
import { accountVerifiedAction, otpPhoneNumberAction } from '#/AppModules/AuthModule/AuthActions';
import type { AccountVerified } from '#/AppModules/AuthModule/AuthModels';
import {
  convertProfileResponseToAnalytics,
  setUserProfileInfo,
} from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { isApiError, isBannedCustomer, UserGoneError } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { ERROR_CODE } from '#/K3VBaseModule/Network/NetworkConstants';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsLoginWithEmailEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectAccountVerified } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import { duplicatePhoneNumberAction } from '../OtpActions';
import { type updateProfileAction, updateProfileSavedAction } from '../ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '../ProfileConstants';
import { ProfileNetwork } from '../ProfileNetwork';
import { selectUserProfile } from '../ProfileSelectors';
import { getOTPType, isExistingUser, isVerifyOtp } from '../Utils/accountVerification';
import { getHashKeyForAndroid } from '../Utils/getHashKeyForAndroid';
import { askForCode } from './codeScreen';
import { handleUpdateProfileError, textOfFailure } from './handleUpdateProfileError';
import { makeGetCardDetailsCall } from './makeGetCardDetailsCall';
import { makeGetProfileCall, outdateReads } from './makeGetProfileCall';
import { profileVisit } from './profileVisit';

type Update = ReturnType<typeof updateProfileAction>;

const detailsOf = ({ email, phone, first_name, last_name }: Update) => ({
  email,
  phone,
  first_name,
  last_name,
});

/** A new number may bring other cards with it. */
function* refreshSavedCardDetails() {
  const store = yield* select(selectStoreConfigResponse);
  // Outside the customer app the store's provider is left out, and getPaymentProvider gets
  // undefined.
  yield* makeGetCardDetailsCall({
    fromScreen: SAVED_CARD_FROM_SCREEN.PROFILE,
    provider: getPaymentProvider(isCustomerApp() ? store?.payment_provider : undefined),
  });
}

function* tellAnalytics(action: Update) {
  const countryIso = yield* select(selectCountryIso);
  const details = detailsOf(action);
  trackEvent(
    SEGMENT_EVENTS.UPDATED_PROFILE_DETAILS,
    convertProfileResponseToAnalytics(details, countryIso),
  );
  // The subscriptions stay as they are: without them, the user would count as having left.
  const { phone_number: _number, ...profile } = (yield* select(selectUserProfile)) ?? {};
  // The details come last so that what was just saved wins over the stored profile, which may not
  // have been read again yet.
  setUserProfileInfo({ ...profile, ...details }, countryIso);
}

function* followSaved(action: Update, answer: AccountVerified, phoneBefore: unknown) {
  const { phone, country_code, isUpdateProfile, isFromPayByLink, isFromReOrder } = action;
  yield* outdateReads();
  yield* put(updateProfileSavedAction());
  yield* put(otpPhoneNumberAction(phone));
  yield* put(accountVerifiedAction(answer, isUpdateProfile));
  // Kept outside the action because the code may be typed much later, by which time this action is
  // gone.
  profileVisit.isFromReOrder = isFromReOrder;
  const isToProve = isVerifyOtp(answer);
  // All three must hold for a code to be asked for here. An answer that needs proof but belongs to
  // an existing user sends none, and yet still counts as to be proved in the steps below.
  if (isToProve && !isExistingUser(answer) && isNonEmptyString(phone)) {
    const otpType = answer.type;
    const send = { phone, otpType, isUpdateProfile, isFromPayByLink, country_code };
    yield* askForCode(send, { isUpdateProfile, isFromReOrder });
  }
  // Compared with the number from before the request, so a change of name alone does not fetch the
  // cards again.
  if (phone !== phoneBefore) yield* refreshSavedCardDetails();
  // While a number waits for its proof the profile is not read here; makeVerifyOTPCall sees to
  // that once the code is accepted.
  if (!isToProve) yield* makeGetProfileCall();
  yield* tellAnalytics(action);
  // The code may have been sent already, and leads back to the order.
  yield* put(duplicatePhoneNumberAction(false, isToProve && isUpdateProfile));
}

/** Another account has the number: who proves by a code that it is his has it all the same. */
function* proveNumber(action: Update, otpType: string) {
  const { phone, country_code, isUpdateProfile, isFromReOrder } = action;
  // The number must be in the store before the code is asked for, as makePostSendOTPCall falls
  // back to it when a request names none.
  yield* put(otpPhoneNumberAction(phone));
  const hashKey = yield* call(getHashKeyForAndroid);
  yield* askForCode(
    { phone, otpType, isResend: true, isUpdateProfile, hashKey, country_code },
    { isUpdateProfile, isFromReOrder },
  );
  yield* put(duplicatePhoneNumberAction(true, isUpdateProfile));
}

/** Saves name, e-mail and phone number. */
export function* makeUpdateProfileCall(action: Update) {
  const otpType = getOTPType(yield* select(selectAccountVerified));
  // Taken before the request, since followSaved needs the old number and the stored profile may
  // have changed by then.
  const phoneBefore = yield* select((state) => state.profileState.profileResponse?.phone);
  try {
    const isLoginWithEmailEnable = yield* select(selectIsLoginWithEmailEnabled);
    const answer = yield* apiCall(ProfileNetwork.makeUpdateProfileCall, {
      action,
      isLoginWithEmailEnable,
    });
    if (answer?.outcome === Constants.SUCCESS) yield* followSaved(action, answer, phoneBefore);
    else yield* handleUpdateProfileError(LOCALIZATION_STRINGS.PROFILE_UPDATE_FAILED, action.params);
  } catch (failure) {
    // The request layer has signed a banned customer out, and told him.
    if (isBannedCustomer(failure) || failure instanceof UserGoneError) return;
    reportUnexpected(failure);
    const isTaken = isApiError(failure) && failure.code === ERROR_CODE.DUPLICATE;
    // A configuration without verify_otp counts as true, so a taken number leads to the code
    // unless the setting is explicitly false.
    const provesNumbers = yield* select((state) => state.appConfiguratorState.verify_otp ?? true);
    if (isTaken && provesNumbers) yield* proveNumber(action, otpType);
    else yield* handleUpdateProfileError(textOfFailure(failure), action.params);
  }
}
