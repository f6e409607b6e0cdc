/*
 * Makes the press handler that takes the customer to the next step towards a usable address. It
 * reads the store at the time of the press, so the handler never works with stale values. After
 * opening a screen it also reports a refused address again if that is still the delivery address.
 */
import { ADDRESS_FORM_TYPE } from '#/AppModules/AddressModule/AddressConstants';
import {
  updateMinOrderDetailsAction,
  updateNonDeliverableIdAction,
} from '#/AppModules/AddressModule/AddressResultActions';
import { completePlace } from '#/AppModules/AddressModule/Utils/completePlace';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectGuestUserProfile, selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isArrayNonEmpty, isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';

const viewType = ADDRESS_FORM_TYPE.QC;

/** Leads to where an address can be chosen or completed. */
export function useAddressPress() {
  const { dispatch, getState } = useAppStore();
  const isWide = useIsWide();

  function open() {
    // The order matters: a guest without a profile is asked for one before any address. Then saved
    // addresses lead to the chooser, a selected place with coordinates and a place_id is
    // completed, and all else goes to the search. A latitude or longitude of 0 counts as missing.
    const state = getState();
    const { addressResponse, minOrderErrorId, selectedAddress } = state.addressState;
    if (selectIsGuestUser(state) && !selectGuestUserProfile(state)) {
      handleNavigation(isWide ? 'profile_modal' : 'profile', {
        verified: false,
        isUpdateProfile: true,
        guestUser: true,
        bypassGuestAcknowledgement: true,
      });
    } else if (isArrayNonEmpty(addressResponse?.data)) {
      if (isValidElement(minOrderErrorId)) dispatch(updateMinOrderDetailsAction(minOrderErrorId));
      handleNavigation('basket_location_request_modal', { viewType });
    } else if (selectedAddress?.latitude && selectedAddress.longitude && selectedAddress.place_id) {
      completePlace(selectedAddress);
    } else handleNavigation('location_search_modal', { viewType });
  }

  return function press() {
    open();
    // Read afresh, since open() may have dispatched. The validity test keeps a missing id from
    // being dispatched.
    const { deliveryAddress, selectedInvalidAddressId: invalidId } = getState().addressState;
    if (isValidElement(invalidId) && isSameId(deliveryAddress?.id, invalidId))
      dispatch(updateNonDeliverableIdAction(invalidId));
  };
}
