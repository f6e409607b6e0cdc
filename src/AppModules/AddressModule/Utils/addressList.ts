import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { BOOL_CONSTANT, GUEST_ADDRESS } from '../AddressConstants';
import type { AddressRecord, SavedAddresses } from '../AddressModels';

export const isPrimaryAddress = (address: AddressRecord | null | undefined): boolean =>
  address?.is_primary === BOOL_CONSTANT.YES;

/** For an address that is kept on the device until its owner signs in. */
export const createLocalAddressId = (counter: number): string => `${GUEST_ADDRESS}_${counter}`;

export const isLocalAddress = ({ id }: Pick<AddressRecord, 'id'>): boolean =>
  String(id).startsWith(GUEST_ADDRESS);

/** Puts a new address first; a list has one primary address at most. */
export function addAddressLocally(
  response: SavedAddresses | null | undefined,
  address: AddressRecord,
): SavedAddresses {
  const held = safeArray(response?.data).filter(Boolean);
  if (held.some(({ id }) => isSameId(id, address.id))) return { ...response, data: held };
  const others = isPrimaryAddress(address)
    ? held.map((one) => (isPrimaryAddress(one) ? { ...one, is_primary: BOOL_CONSTANT.NO } : one))
    : held;
  return { ...response, data: [address, ...others] };
}

/**
 * The address of an id. Where that has gone, as another device may have deleted it, the order still goes
 * where it went; if it went nowhere yet, it goes where takeaways were last searched for.
 */
export function extractDeliveryAddressFromAddressList(
  id: LooseNumber | null,
  response: SavedAddresses | null,
  selectedAddress: AddressRecord | null,
  deliveryAddress: AddressRecord | null,
): AddressRecord | null {
  const saved = response?.data;
  if (!saved?.length) return deliveryAddress;
  const known = [...saved, deliveryAddress, selectedAddress];
  return known.find((one) => isSameId(one?.id, id)) ?? deliveryAddress ?? selectedAddress;
}

/** The order goes to its address as the list has it, which another device may have corrected. */
export function asSaved(
  address: AddressRecord | null,
  response: SavedAddresses | null,
): AddressRecord | null {
  const saved = response?.data?.find(({ id }) => isSameId(id, address?.id));
  return saved && !isDeepEqual(saved, address) ? saved : address;
}

export const getAddressId = (given: AddressRecord['id'], current: LooseNumber | null) =>
  given ?? current;
