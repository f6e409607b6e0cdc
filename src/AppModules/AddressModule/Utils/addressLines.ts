/*
 * Turns an address into display text. `addressParts` first levels the different key names and
 * makes a missing part empty, so the lines can be put together without further checks. The full
 * line prefers a template for the building type and falls back to the parts when that yields
 * nothing.
 */
import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNotEmptyString, isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { FullAddressMapping } from '../AddressConfigModels';
import { addressParts, joinParts } from './addressParts';

type Address = ServerRecord | Missing;

const FLAT_LENGTH = 10;

export function getAddressWithoutCityName(address: Address): string {
  if (!address) return '';
  // Just these four keys are passed on, so an order's `houseno` or `address1` doesn't show here.
  const { house_number, flat: flatName, address_line1, postcode: code } = address;
  const { house, flat, street, postcode } = addressParts({
    house_number,
    flat: flatName,
    address_line1,
    postcode: code,
  });
  return house + (flat && `${flat}, `) + (street && `${street}, `) + postcode;
}

/** The short line of a saved address, with the town last. */
export function getFormattedAddress(address: Address): string {
  const town = address?.address_line2;
  return getAddressWithoutCityName(address) + (isValidString(town) ? `, ${town}` : '');
}

/** One of the two lines of a suggestion. */
export function getAddressLine(address: Address, line: number): string {
  const { house, street, area, town, postcode } = addressParts(address ?? {});
  // Of an area such as 'Camden, London' the last piece, 'London', is kept.
  return line === 1 ? house + street : joinParts(area.split(', ').at(-1) ?? '', town, postcode);
}

/** Null for a building type without a template of its own. */
export function replacePlaceholders(
  templates: FullAddressMapping | Missing,
  address: Address,
): string | null {
  const type = isValidNotEmptyString(address?.building_type) ? address.building_type : 'Default';
  const template = templates?.[type];
  if (!address || typeof template !== 'string') return null;
  // Splitting at the commas removes the gaps that empty placeholders leave: '12 High St, , NW1'
  // becomes '12 High St, NW1'. Pieces are trimmed at their end alone, which keeps the blank after
  // a comma.
  return template
    .replace(/\$\{(.*?)\}/g, (_placeholder, name: string) =>
      isValidString(address[name]) ? String(address[name]).trim() : '',
    )
    .split(',')
    .map((piece) => piece.trimEnd())
    .filter(Boolean)
    .join(',')
    .trim();
}

/** The whole address on one line: by the country's template where there is one. */
export function getFormattedFullAddress(
  address: Address,
  templates?: FullAddressMapping | null,
): string {
  const { house, flat, street, area, town, postcode } = addressParts(address ?? {});
  const shortFlat = flat.length > FLAT_LENGTH ? `${flat.slice(0, FLAT_LENGTH)}...` : flat;
  // `||` also falls back when a template comes out empty.
  return (
    replacePlaceholders(templates, address) ||
    house + joinParts(shortFlat, street, area, town, postcode)
  );
}
