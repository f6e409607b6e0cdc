import type { RootState } from '#/App/rootReducer';
import { ADDRESS_FORM_TYPE } from '#/AppModules/AddressModule/AddressConstants';
import { resetMinimumOrderValue } from '#/AppModules/AddressModule/AddressResultActions';
import {
  selectedAddressState,
  selectSavedAddress,
} from '#/AppModules/AddressModule/AddressSelectors';
import { resetAddressFromLocationAction } from '#/AppModules/AddressModule/PlaceActions';
import { slotValidationAction } from '#/AppModules/PreorderModule/PreorderActions';
import { selectPhoneNumberTypeToggle } from '#/AppModules/ProfileModule/ProfileSelectors';
import { isAccountVerifiedApiNeedToBeCalled } from '#/AppModules/ProfileModule/Utils/accountVerification';
import { isValidProfileDetails } from '#/AppModules/ProfileModule/Utils/isValidProfileDetails';
import type { NativePayment } from '#/AppModules/QuickCheckoutModule/GatewaySelectors';
import { logBeginCheckoutEvent } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { paymentOfPress } from '#/AppModules/QuickCheckoutModule/Utils/paymentOfPress';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectIsDelivered } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectPrimaryAddressSelector } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectAccountVerified,
  selectGuestUserProfile,
  selectHasUserLoggedIn,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { boolValue, isSameId, isSameString } from '#/K3VBaseModule/Utils/Guards';
import {
  handleAddressValidationBeforeCheckout,
  lookupAccountVerifyAction,
  setICPaymentSelectedAction,
  updatePaymentModeInCheckoutAction,
  updateUserPaymentMode,
} from '../../BasketCheckoutActions';
import { ADDRESS_ERROR_MESSAGE, INSTRUCTION_REGEX_PATTERN } from '../../BasketConstants';
import { selectBasketErrors, selectIsBelowMinimum } from '../../BasketErrorSelectors';
import { selectBanCustomer } from '../../BasketPaymentSelectors';
import {
  selectBasketLoader,
  selectBasketViewResponse,
  selectDeliveryAddress,
  selectMissingItemStatus,
} from '../../BasketSelectors';
import { isForceAddressSelected } from '../../Utils/basketStatus';
import { createCustomClosedMessage } from '../../Utils/closedTexts';
import {
  addressModelScreen,
  completeSearchedPlace,
  handleLocationSearchScreenNavigation,
  hasDeliveryAddress,
  hasSavedAddresses,
} from './addressPrompts';
import { type BasketVisit, deliveryAvailable, isTakeawayClosed, needsAddress } from './visit';

const sayClosed = ({ store }: BasketVisit) =>
  showFailedPress(createCustomClosedMessage({ ...selectStoreConfigResponse(store.getState()) }));

/** Whoever orders has to be known; tells whether something is missing, which it then asks for. */
function lacksProfile({ store, params }: BasketVisit): boolean {
  const state = store.getState();
  const profile = selectUserResponse(state) ?? selectGuestUserProfile(state);
  if (!profile) return false;
  const isSignedIn = Boolean(selectHasUserLoggedIn(state));
  const checksPhone =
    selectPhoneNumberTypeToggle(state) ||
    boolValue(selectS3Response(state)?.phoneNumberValidation?.status);
  const isPhoneValid = !isSignedIn || !checksPhone || profile.isValidPhoneNumber === true;
  if (!isValidProfileDetails(profile, true) || !isPhoneValid) {
    const { isFromReOrder } = params;
    handleNavigation('profile', { verified: false, isUpdateProfile: true, isFromReOrder });
    return true;
  }
  return false;
}

/** The service has yet to tell whose the customer's phone number is, if the app knows one. */
export const selectLacksAccount = (state: RootState): boolean =>
  selectHasUserLoggedIn(state) &&
  Boolean(selectUserResponse(state)?.phone) &&
  isAccountVerifiedApiNeedToBeCalled(selectAccountVerified(state));

/** Tells whether the press has to wait for that answer, which it then asks for. */
function waitsForAccount({ store }: BasketVisit): boolean {
  const state = store.getState();
  if (!selectLacksAccount(state)) return false;
  if (!state.authState.accountLookupLoading)
    store.dispatch(lookupAccountVerifyAction(selectUserResponse(state)?.phone));
  return true;
}

/** Tells whether it is still to be said where the order goes, which it then asks for. */
function lacksAddress(visit: BasketVisit): boolean {
  const { store } = visit;
  const state = store.getState();
  if (!needsAddress(state)) return false;
  if (!hasDeliveryAddress(store)) {
    if (isCustomerApp()) {
      if (!addressModelScreen(visit, false)) sayClosed(visit);
      return true;
    }
    if (hasSavedAddresses(store) && deliveryAvailable(state)) {
      handleNavigation('basket_location_request_modal');
      return true;
    }
  }
  if (selectDeliveryAddress(state)) return false;
  if (selectedAddressState(state) && completeSearchedPlace(store)) return true;
  store.dispatch(resetAddressFromLocationAction());
  handleLocationSearchScreenNavigation(store, {
    viewType: ADDRESS_FORM_TYPE.QC,
    isFromOrderTypeModal: true,
  });
  return true;
}

/**
 * Opens the checkout once nothing is missing; else asks for it, or says what is wrong. Tells whether
 * it waits for the service to say whose the customer's phone number is.
 */
export function handleCheckoutClicked(visit: BasketVisit): boolean {
  const { store, params, isWide, notes } = visit;
  const { dispatch, getState } = store;
  if (isTakeawayClosed(getState())) {
    sayClosed(visit);
    return false;
  }
  if (!isWide) dispatch(updatePaymentModeInCheckoutAction());
  if (lacksProfile(visit)) return false;
  if (waitsForAccount(visit)) return true;
  if (lacksAddress(visit)) return false;
  if (notes && !INSTRUCTION_REGEX_PATTERN.test(notes)) {
    showFailedPress(LOCALIZATION_STRINGS.ENTER_VALID_INSTRUCTION);
    return false;
  }
  const { isFromReOrder = false, reOrderActionParams } = params;
  dispatch(logBeginCheckoutEvent(isFromReOrder));
  handleNavigation('checkout', isFromReOrder ? { isFromReOrder, reOrderActionParams } : undefined);
  dispatch(resetMinimumOrderValue());
  return false;
}

/**
 * The basket may be enough for another saved address, as each has a minimum of its own. Who orders to
 * his usual one has simply too little in it.
 */
function mayGoElsewhere(state: RootState): boolean {
  const id = selectDeliveryAddress(state)?.id;
  const hasOthers = selectSavedAddress(state)?.data?.some((one) => !isSameId(one.id, id));
  const isUsual = isSameId(selectPrimaryAddressSelector(state)?.id, id);
  return selectIsDelivered(state) && selectIsBelowMinimum(state) && Boolean(hasOthers) && !isUsual;
}

/** The service's reason why the basket can't be ordered; for the address, another one is asked for. */
function tellOfError(visit: BasketVisit, error: string) {
  const state = visit.store.getState();
  const isOfAddress =
    isForceAddressSelected(selectBasketViewResponse(state)?.validation) ||
    isSameString(error, convertMessageToAppLanguage(ADDRESS_ERROR_MESSAGE));
  if (isTakeawayClosed(state)) sayClosed(visit);
  else if (!isOfAddress || !addressModelScreen(visit, true)) {
    showFailedPress(error);
    // Only the checkout has a way to change the address, and it stays shut.
    if (mayGoElsewhere(state)) addressModelScreen(visit, true);
  }
  makeHapticFeedback(selectCountryBaseFeatureGateResponse(state), HapticFrom.TEXT_INPUT_ERROR);
}

/** The checkout press, as above; `onBanned` runs for a customer who may not order. */
export function handleCheckoutButtonClicked(visit: BasketVisit, onBanned: () => void): boolean {
  const { dispatch, getState } = visit.store;
  const state = getState();
  if (state.basketState.icPaymentFromBasketSelected) dispatch(setICPaymentSelectedAction(false));
  if (selectMissingItemStatus(state)) {
    // While the takeaway is closed, nobody is asked about its dishes.
    if (isTakeawayClosed(state)) sayClosed(visit);
    return false;
  }
  dispatch(slotValidationAction(selectStoreConfigResponse(state)?.id));
  if (selectBasketLoader(state)) return false;
  const error = selectBasketErrors(state);
  if (error && !selectIsEventOrder(state)) tellOfError(visit, error);
  else if (selectBanCustomer(state)) onBanned();
  else return handleCheckoutClicked(visit);
  return false;
}

/** Pays with the device's wallet, straight from the basket. */
export function handleInstantCheckout({ store, isWide }: BasketVisit, paymentType: NativePayment) {
  const { dispatch, getState } = store;
  dispatch(setICPaymentSelectedAction(true));
  dispatch(updateUserPaymentMode(paymentType));
  const state = getState();
  const error = selectBasketErrors(state);
  if (error) {
    showFailedPress(error);
    return;
  }
  dispatch(
    handleAddressValidationBeforeCheckout({
      ...paymentOfPress(state, paymentType, true),
      isLandscapeTabletWebDevice: isWide,
      isFromBasketScreen: true,
    }),
  );
}
