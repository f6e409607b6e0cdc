import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { getPhoneAndCountryCodeForFullNumber } from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import { makeGuestUserCall } from '#/AppModules/ProfileModule/Workers/makeGuestUserCall';
import type { VerifiedUserState } from '#/AppModules/VerifiedUserModule/VerifiedUserReducer';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import {
  selectAllowVerifiedUser,
  selectDineInQuickOrder,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isEmptyObject, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getPhoneNumberWithCode } from '#/K3VBaseModule/Utils/PhoneNumbers';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { SheetResult } from '#/platform/services/walletSheets/types';
import type { ChosenPayment, PaidOrder } from '../../QuickCheckoutModels';
import { isMissingDataValid, type MissingProfileData } from '../../Utils/missingProfileData';
import { reportPaymentErrorWithToast } from '../reportPaymentError';
import { sendOrder } from '../sendLastUpdate';
import { swipeBack } from '../swipeBack';
import { updateProfileValuesFromPayment } from '../updateProfileValuesFromPayment';
import { endFailedSheet } from './endFailedSheet';
import { keepPayer } from './keepPayer';
import { selectPayingProfile } from './payingProfile';
import { closeProcessingScreen } from './processingScreen';

type Payer = Required<Pick<UserProfile, 'first_name' | 'last_name' | 'email' | 'phone'>>;

export type VerifiedUserData = NonNullable<VerifiedUserState['userData']>;

const firstOf = (...texts: readonly unknown[]): string =>
  texts.map((text) => String(text ?? '').trim()).find(isValidString) ?? '';

/** What the profile tells goes before what the wallet tells. */
function payerOf(profile: UserProfile | null | undefined, result: SheetResult): Payer {
  const { firstName, lastName, email, phoneNumber } = result;
  const first_name = firstOf(profile?.first_name, firstName, profile?.last_name, lastName);
  return {
    email: firstOf(profile?.email, email),
    phone: firstOf(profile?.phone, phoneNumber),
    first_name,
    last_name: firstOf(profile?.last_name, lastName, first_name),
  };
}

/** With it the service opens an account for somebody who has none. */
function* accountDataOf(payer: Payer): Generator<unknown, VerifiedUserData> {
  const countryIso = yield* select(selectCountryIso);
  const whole = getPhoneNumberWithCode({ phone: payer.phone, countryIso });
  const { phone, countryCode } = getPhoneAndCountryCodeForFullNumber(whole, countryIso ?? '');
  return {
    firstName: payer.first_name ?? '',
    lastName: payer.last_name ?? '',
    email: payer.email ?? '',
    ...(countryCode && { mobileNo: `${countryCode}${phone}`, phoneCode: countryCode }),
  };
}

function* askForDetails(profileDataString: string, isWide?: boolean) {
  trackEvent(SEGMENT_EVENTS.MISSING_DATA_MISMATCH, { profileDataString });
  closeProcessingScreen();
  const params = { verified: false, isUpdateProfile: true };
  handleNavigation(isWide ? 'profile_modal' : 'profile', params);
  showPaymentErrorMessage(LOCALIZATION_STRINGS.COULD_NOT_FETCH_DATA);
  yield* swipeBack();
}

/** The order gets what only the wallet has told; answers what went wrong. */
function* tellService(order: PaidOrder, missing: MissingProfileData, payer: Payer) {
  const { first_name: firstname, last_name: lastname, email, phone } = payer;
  try {
    yield* sendOrder(order, {
      ...(missing.name && { firstname, lastname }),
      ...(missing.email && { email }),
      ...(missing.phone && { phone }),
    });
    return undefined;
  } catch (failure) {
    yield* reportPaymentErrorWithToast(failure, order);
    return {
      errorMessage: 'Basket update endpoint failed',
      endpointError: valueAt(failure, ['message']),
    };
  }
}

interface Told {
  readonly missing: MissingProfileData;
  readonly result: SheetResult;
  /** Both as analytics hears them. */
  readonly profileDataString: string;
}

/**
 * Makes the wallet's owner known to the app and the service, as far as they don't know him. Answers
 * what opens an account for him; nothing when the payment has ended here.
 */
export function* completePayer(
  order: PaidOrder,
  payment: ChosenPayment,
  { missing, result, profileDataString }: Told,
): Generator<unknown, VerifiedUserData | undefined> {
  const { isLoggedUser = true } = payment;
  const profile = yield* select(selectPayingProfile);
  const isAtTable = Boolean(yield* select(selectDineInQuickOrder));
  const isNewGuest = !isLoggedUser && !isAtTable && !(yield* select(selectIsGuestUser));
  let payer = payerOf(profile, result);
  if (isNewGuest || isAtTable)
    payer = { ...payer, phone: yield* keepPayer(payer, result, isAtTable ? profile : undefined) };

  const { isIcConvertedGuestUser } = (yield* select()).verifiedUserState;
  const getsAccount =
    (yield* select(selectAllowVerifiedUser)) && (isNewGuest || isIcConvertedGuestUser);
  const accountData = getsAccount ? yield* accountDataOf(payer) : {};

  if (!isMissingDataValid(missing, result)) {
    yield* askForDetails(profileDataString, payment.isLandscapeTabletWebDevice);
    return undefined;
  }
  if (!isLoggedUser) {
    const guest = { ...payer, order, isFromInstantCheckout: true } as const;
    if (!(yield* makeGuestUserCall(guest))) {
      yield* endFailedSheet(order, payment, { errorMessage: 'Guest user call failed' });
      return undefined;
    }
  }
  if (isEmptyObject(missing)) return accountData;
  const trouble = yield* tellService(order, missing, payer);
  if (trouble) {
    yield* endFailedSheet(order, payment, trouble);
    return undefined;
  }
  const told = { isLoggedUser, profileResponse: profile, profileData: payer };
  yield* beside(updateProfileValuesFromPayment, told);
  return accountData;
}
