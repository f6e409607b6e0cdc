import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import type { AddressRecord } from '../AddressModels';
import { isAlreadySavedAddress } from './addressComparison';

type Addresses = readonly AddressRecord[] | Missing;

/** The saved address that an order's or a form's address is. */
export function getValidAddress(address: ServerRecord | Missing, saved: Addresses) {
  const match = saved?.find((one) => isAlreadySavedAddress(one, address));
  return isValidElement(match?.postcode) && isValidElement(match.id) ? match : undefined;
}

/** The first address stands in for one that isn't there. */
export const getSelectedAddressIndex = (id: AddressRecord['id'], addresses: Addresses): number =>
  Math.max(0, addresses?.findIndex((address) => isSameId(address.id, id)) ?? 0);
