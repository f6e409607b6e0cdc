import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { joinParts } from './addressParts';

const PLACE_KEYS = ['address_line1', 'address_line2', 'area', 'country', 'city'];

/** A place as the request for an address names it. Places without a postcode come with zeros. */
export function getARPFormattedAddress(address: ServerRecord | Missing): string {
  const place = PLACE_KEYS.map((key) => address?.[key]).find(isValidString) ?? '';
  const postcode = isValidString(address?.postCode) ? String(address.postCode) : '';
  return joinParts(String(place), postcode.startsWith('0000') ? '' : postcode);
}
