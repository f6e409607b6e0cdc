import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

/** The first of these fields that holds something; addresses name theirs in several ways. */
function read(address: ServerRecord, ...keys: readonly string[]): string {
  const key = keys.find((name) => isValidString(address[name]));
  return key ? String(address[key]) : '';
}

/** An address on one line, as headers show it: the street, or the next best that it has. */
export function getTakeawayHeaderAddress(address: ServerRecord | null | undefined): string {
  if (!address) return '';
  const place =
    read(address, 'address_line1', 'address1') ||
    read(address, 'address_line2', 'address2') ||
    read(address, 'area').toUpperCase() ||
    read(address, 'postcode', 'postCode') ||
    read(address, 'country') ||
    read(address, 'instructions');
  const line = `${read(address, 'house_number', 'doorNo', 'houseno')} ${place}`;
  return line.trim().replace(/^,\s*/, '');
}
