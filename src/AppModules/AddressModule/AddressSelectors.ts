import type { RootState } from '#/App/rootReducer';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';

export const selectAddressState = (state: RootState) => state.addressState;

export const selectPostCodeDelivery = (state: RootState) =>
  state.addressState.selectedPostcode ?? undefined;

/** The saved entry of the delivery address, which may be newer than the copy that was chosen. */
export function selectAddressForDelivery({ addressState }: RootState) {
  const { addressResponse, selectedAddressId, deliveryAddress } = addressState;
  const id = selectedAddressId ?? deliveryAddress?.id;
  if (!isValidElement(id)) return deliveryAddress;
  return addressResponse?.data?.find((saved) => isSameId(saved.id, id)) ?? deliveryAddress;
}

export const currentAddressLocation = (state: RootState) => state.addressState.currentLocation;

export const selectTAOrderType = (state: RootState) => state.addressState.selectedTAOrderType;

export const selectSavedAddress = (state: RootState) => state.addressState.addressResponse;

/** An account's address book is empty only when the back end has said so. */
export function selectAddressBookLook(state: RootState): 'loading' | 'failed' | 'empty' | 'filled' {
  const { addressResponse, hasAddressFetchFailed } = state.addressState;
  if (addressResponse?.data?.length) return 'filled';
  if (addressResponse?.data || !selectHasUserLoggedIn(state)) return 'empty';
  return hasAddressFetchFailed ? 'failed' : 'loading';
}

/** Where takeaways were last searched for. */
export const selectedAddressState = (state: RootState) => state.addressState.selectedAddress;

/** The app was opened by a link or a notification. */
export const selectAppState = (state: RootState) => state.yumviaHomeState.isAppOpen;
