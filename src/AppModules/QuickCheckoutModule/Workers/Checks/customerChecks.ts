import type { RootState } from '#/App/rootReducer';
import {
  toggleDriverTipIsMandotryAnimate,
  updateCustomFieldsErrors,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import type { PaymentAction } from '#/AppModules/BasketModule/BasketPaymentModels';
import {
  isCashPaymentAvailable,
  isMandatoryFieldsFilled,
  selectIsDriverTipMandatorySelector,
  selectLacksQuestions,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { getCustomFields } from '#/AppModules/BasketModule/Workers/getCustomFields';
import {
  selectAssociatedAccounts,
  selectEncodedAccount,
  selectIsNumberUnsaved,
  selectPhoneNumberTypeToggle,
} from '#/AppModules/ProfileModule/ProfileSelectors';
import { isValidProfileDetails } from '#/AppModules/ProfileModule/Utils/isValidProfileDetails';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectDineInQuickOrder } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsAtTable } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectGuestUserProfile,
  selectIsGuestUser,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { boolValue, isArrayNonEmpty, isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { browserPage } from '#/platform/page/browserPage';
import { pvxPaymentGatewayFromConfig } from '../../GatewaySelectors';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { isGoingToLoginOnCheckout } from '../../Utils/paymentAnswers';

// Each check tells whether the payment may go on; if not, it has said or opened what is missing.

export function* hasChosenTip() {
  if (!(yield* select(selectIsDriverTipMandatorySelector))) return true;
  yield* put(toggleDriverTipIsMandotryAnimate(true));
  return false;
}

/** The takeaway's own questions. */
export function* hasAnswered() {
  if (yield* select(selectIsAtTable)) return true;
  // Their first request may have been lost.
  if (yield* select(selectLacksQuestions)) yield* getCustomFields();
  if (yield* select(selectLacksQuestions)) return false;
  if (yield* select(isMandatoryFieldsFilled)) return true;
  yield* put(updateCustomFieldsErrors());
  showPaymentErrorMessage(LOCALIZATION_STRINGS.ADDITIONAL_INFO_ERROR);
  return false;
}

export function* isKnown({ paymentType, isLandscapeTabletWebDevice }: PaymentAction) {
  const mustSignIn = isGoingToLoginOnCheckout({
    isUserLoggedIn: Boolean(yield* select(selectUserResponse)),
    isGuestUser: Boolean(yield* select(selectIsGuestUser)),
    paymentType,
    gateway: yield* select(pvxPaymentGatewayFromConfig),
    isDineInQuickOrder: Boolean(yield* select(selectDineInQuickOrder)),
  });
  if (!mustSignIn) return true;
  yield* put(redirectRouteAction(isLandscapeTabletWebDevice ? 'basket' : 'checkout'));
  handleNavigation('social_login_modal');
  browserPage.scrollToTop();
  return false;
}

function selectIsPhoneRefused(state: RootState): boolean {
  const profile = selectIsGuestUser(state)
    ? selectGuestUserProfile(state)
    : selectUserResponse(state);
  const isChecked =
    selectPhoneNumberTypeToggle(state) ||
    boolValue(selectS3Response(state)?.phoneNumberValidation?.status);
  const isInvalid = Boolean(isChecked) && profile?.isValidPhoneNumber === false;
  return isInvalid || selectIsNumberUnsaved(state);
}

/** A wallet sheet brings what the profile lacks; at a table nobody is asked for more. */
export function* hasProfile({ isFromInstantCheckout, isLandscapeTabletWebDevice }: PaymentAction) {
  const profile = (yield* select(selectIsGuestUser))
    ? yield* select(selectGuestUserProfile)
    : yield* select(selectUserResponse);
  if (isFromInstantCheckout || !profile || (yield* select(selectIsAtTable))) return true;
  if (isValidProfileDetails(profile, true) && !(yield* select(selectIsPhoneRefused))) return true;
  const missing = { verified: false, isUpdateProfile: true };
  handleNavigation(isLandscapeTabletWebDevice ? 'profile_modal' : 'profile', missing);
  return false;
}

/** Accounts with the same phone number are still to be made one. */
export function* hasOneAccount() {
  const isPending =
    isNonEmptyString(yield* select(selectEncodedAccount)) &&
    isArrayNonEmpty(yield* select(selectAssociatedAccounts));
  if (isPending) handleNavigation('merge_account_modal', {});
  return !isPending;
}

export function* mayPayCash({ paymentType }: PaymentAction) {
  if (paymentType !== PAYMENT_TYPE.CASH || (yield* select(isCashPaymentAvailable))) return true;
  showPaymentErrorMessage(LOCALIZATION_STRINGS.PAYMENT_NOT_AVAILABLE_AT_MOMENT);
  return false;
}
