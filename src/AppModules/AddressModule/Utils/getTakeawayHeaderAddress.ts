import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { addressParts, removeCommaInPrefix } from './addressParts';

/** An address on one line, ready for a header: the street, or the next best that it has. */
export function getTakeawayHeaderAddress(address: ServerRecord | Missing): string {
  if (!address) return '';
  const { house, street, town, area, postcode, country, instructions } = addressParts(address);
  const place = street || town || area.toUpperCase() || postcode || country || instructions;
  return removeCommaInPrefix(house + place) ?? '';
}
