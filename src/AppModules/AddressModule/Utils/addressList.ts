import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { BOOL_CONSTANT } from '../AddressConstants';
import type { AddressRecord, SavedAddresses } from '../AddressModels';

const isPrimary = ({ is_primary }: AddressRecord) => is_primary === BOOL_CONSTANT.YES;

/** Puts a new address first; a list has one primary address at most. */
export function addAddressLocally(
  response: SavedAddresses | null | undefined,
  address: AddressRecord,
): SavedAddresses {
  const held = Array.isArray(response?.data) ? (response.data as readonly AddressRecord[]) : [];
  if (held.some(({ id }) => id === address.id)) return { ...response, data: held };
  const others = isPrimary(address)
    ? held.map((one) => (isPrimary(one) ? { ...one, is_primary: BOOL_CONSTANT.NO } : one))
    : held;
  return { ...response, data: [address, ...others] };
}

/** The saved address of an id, else the one that takeaways were last searched for. */
export function extractDeliveryAddressFromAddressList(
  id: LooseNumber | null,
  response: SavedAddresses | null,
  selectedAddress: AddressRecord | null,
  deliveryAddress: AddressRecord | null,
): AddressRecord | null {
  const saved = response?.data;
  if (!saved?.length) return deliveryAddress ?? null;
  return saved.find((one) => String(one.id) === String(id)) ?? selectedAddress ?? null;
}
