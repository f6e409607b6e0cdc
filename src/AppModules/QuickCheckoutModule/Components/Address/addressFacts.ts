/*
 * Answers the checkout's questions about where an order goes, straight from the store: which
 * address to look up, how to write it, which table it is for and whether a delivery can go ahead.
 * The address selectors fall back step by step from a full record to a bare postcode. The
 * yes-or-no selectors build on one another, so a change to the full-address rule also changes
 * which cards look refused. Nothing here changes the state.
 */
import type { RootState } from '#/App/rootReducer';
import { addressFormaterSelector } from '#/AppModules/AddressModule/AddressConfigSelectors';
import { PARTIAL_DELIVERY_ADDRESS } from '#/AppModules/AddressModule/AddressConstants';
import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import { selectAddressForDelivery } from '#/AppModules/AddressModule/AddressSelectors';
import { getFormattedFullAddress } from '#/AppModules/AddressModule/Utils/addressLines';
import { selectBasketViewItems } from '#/AppModules/BasketModule/BasketSelectors';
import { getDineInTableDetails, IsDineInEnabled } from '#/AppModules/DineInModule/DineInSelectors';
import { selectSelectedTableName } from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectIsDelivered, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  isArrayNonEmpty,
  isSameId,
  isSameString,
  isValidElement,
  isValidString,
} from '#/K3VBaseModule/Utils/Guards';
import { selectIsAddressRefused } from '../../CheckoutSelectors';

export const selectIsCollected = (state: RootState): boolean =>
  isSameString(selectOrderType(state), ORDER_TYPE.COLLECTION);

/** Where the order would go, from the chosen address down to the postcode that was searched for. */
export function selectLookupTarget({ addressState }: RootState): AddressRecord | Missing {
  const { deliveryAddress, selectedAddress, selectedPostcode } = addressState;
  // The delivery address wins over the selected one. A postcode is wrapped into a record so that
  // callers can treat it like an address, and undefined means that there is nothing to look up.
  if (deliveryAddress || selectedAddress) return deliveryAddress ?? selectedAddress;
  return isValidString(selectedPostcode) ? { postcode: selectedPostcode } : undefined;
}

/** As the order is sent there. */
export function selectAddressText(state: RootState): string {
  // An address that formats to an empty text also falls back to the postcode, hence || and not ??.
  // The result '' means that no address is known, which is what brings up the banner.
  const { selectedAddress, selectedPostcode } = state.addressState;
  const address = selectAddressForDelivery(state) ?? selectedAddress;
  if (!address) return selectedPostcode ?? '';
  return (
    getFormattedFullAddress(address, addressFormaterSelector(state)) || (selectedPostcode ?? '')
  );
}

/** The order is brought to a table or a seat. */
export const selectHasTable = (state: RootState): boolean =>
  selectIsEventOrder(state) || Boolean(IsDineInEnabled(state));

/**
 * Dine-in is asked first, so its table wins over the name selected for an event. The name may be
 * missing.
 */
export const selectTableName = (state: RootState) =>
  IsDineInEnabled(state)
    ? getDineInTableDetails(state)?.table_name
    : selectSelectedTableName(state);

/** Only an address of the account, or of this device, can take a delivery. */
const selectHasFullAddress = (state: RootState): boolean =>
  isValidElement(state.addressState.deliveryAddress?.id) && !selectIsAddressRefused(state);

/**
 * True for a delivery whose address has no valid id or was refused; orders of another type never
 * need one.
 */
export const selectNeedsFullAddress = (state: RootState): boolean =>
  selectIsDelivered(state) && !selectHasFullAddress(state);

/**
 * Wider than selectIsAddressRefused: a failed lookup or an incomplete address is enough.
 */
export const selectLooksRefused = (state: RootState): boolean =>
  selectIsAddressRefused(state) ||
  Boolean(state.addressState.deliveryLookupNetworkFailure) ||
  selectNeedsFullAddress(state);

/**
 * Without a delivery address id, the refused id is compared with PARTIAL_DELIVERY_ADDRESS instead.
 * With refused id 7, address 7 is out of the area and address 8 isn't.
 */
export function selectIsOutOfArea({ addressState }: RootState): boolean {
  const { selectedInvalidAddressId: invalidId, deliveryAddress } = addressState;
  return isSameId(invalidId, deliveryAddress?.id ?? PARTIAL_DELIVERY_ADDRESS);
}

/**
 * While this holds, the availability check dispatches nothing and the address card can't be
 * pressed.
 */
export const selectIsBasketEmpty = (state: RootState): boolean =>
  !isArrayNonEmpty(selectBasketViewItems(state));
