import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { AddressRecord } from '../AddressModels';

const NAMES_THE_PLACE: readonly string[] = [
  ...['address_line1', 'street'],
  ...['address_line2', 'town', 'city', 'area', 'state', 'country'],
  ...['postcode', 'postCode'],
  ...['latitude', 'longitude', 'radius', 'place_id'],
];

/** The place that stays when its owner signs out. How to find his door is not for the next user. */
export function withoutOwner(address: ServerRecord): AddressRecord {
  const fields = Object.entries(address).filter(([name]) => NAMES_THE_PLACE.includes(name));
  return { ...Object.fromEntries(fields), ...('id' in address && { id: null }) };
}
