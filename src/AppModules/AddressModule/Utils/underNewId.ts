/*
 * Rewrites an address's id wherever a piece of state holds it: in whole addresses, in bare ids and
 * in the saved list. Matches are collected first and only those are written over a shallow copy,
 * so the state passed in isn't mutated.
 */
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { AddressState } from '../AddressModels';
import type { addressIdChangedAction } from '../AddressResultActions';

const ADDRESSES = ['deliveryAddress', 'selectedAddress'] as const;
const IDS = [
  'selectedAddressId',
  'selectedInvalidAddressId',
  'nonDeliverableId',
  'minOrderErrorId',
  'minOrderErrorIdForSelectedAddress',
] as const;

type Holder = Partial<
  Pick<AddressState, 'addressResponse' | (typeof ADDRESSES)[number] | (typeof IDS)[number]>
>;

/** The slice, basket or search that holds an address or a mark by its old id holds it by the new one. */
export function underNewId<Held extends object>(
  held: Held,
  { id, newId }: ReturnType<typeof addressIdChangedAction>,
): Held {
  // Seen as a Holder, whose fields are all optional, any object can be asked for each name; one it
  // lacks reads as undefined.
  const holder: Holder = held;
  const addresses = ADDRESSES.filter((name) => isSameId(holder[name]?.id, id));
  const ids = IDS.filter((name) => isSameId(holder[name], id));
  const { addressResponse: list } = holder;
  // Entries with another id keep their identity. Without a list, data is undefined and no
  // addressResponse is added below.
  const data = list?.data?.map((one) => (isSameId(one.id, id) ? { ...one, id: newId } : one));
  return {
    ...held,
    ...Object.fromEntries(addresses.map((name) => [name, { ...holder[name], id: newId }])),
    ...Object.fromEntries(ids.map((name) => [name, newId])),
    ...(data && { addressResponse: { ...list, data } }),
  };
}
