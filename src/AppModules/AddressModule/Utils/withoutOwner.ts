import type { AddressRecord } from '../AddressModels';

/** The place that stays when its owner signs out. What he told the drivers is not for the next user. */
export function withoutOwner(address: AddressRecord): AddressRecord {
  const { delivery_instructions: _, ...place } = address;
  return place.id ? { ...place, id: null } : place;
}
