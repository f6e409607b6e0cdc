/*
 * Translates between the keys of a saved address and those of the address form.
 * extractStateInfoFromRouteParam fills a form from an address and fits the map's span to it, and
 * addressParamsObj turns a form's state back into an address. Both read alternative keys in a
 * fixed order of preference, which decides the value when a record carries more than one of them.
 */
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { addressVisible } from '#/K3VBaseModule/Utils/CountryFields';
import { firstCharacterUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import {
  isValidElement,
  isValidNotEmptyString,
  isValidNumber,
  isValidString,
  safeStringValue,
} from '#/K3VBaseModule/Utils/Guards';
import type { AddressRecord } from '../AddressModels';
import { isPrimaryAddress } from './addressList';

type Coordinate = AddressRecord['latitude'];

/**
 * A coordinate that fails either check becomes '', and addressParamsObj passes such a value on
 * unchanged.
 */
const coordinate = (value: Coordinate) =>
  isValidString(value) && isValidNumber(value) ? value : '';

/** The map shows a street around a position, and a whole region without one. */
const spanAround = (value: Coordinate) => (isValidElement(value) ? 0.001 : 10);

/** A saved address under the keys of a form; what was typed by hand goes first. */
export function extractStateInfoFromRouteParam(
  address: AddressRecord | Missing,
  doorNo: string | null = '',
  flat: string | null = '',
) {
  // No address means no form state at all, even if a door number or flat was typed.
  if (!address) return undefined;
  // An empty typed text falls through to the saved value: '' with a saved '12' gives '12', while
  // '14' gives '14'. postCode also accepts the form's own key, but displayPostcode shows the saved
  // postcode only.
  return {
    doorNo: doorNo || (address.house_number ?? ''),
    flat: flat || (address.flat ?? ''),
    address_line1: address.address_line1 ?? '',
    address_line2: address.address_line2 ?? '',
    area: address.area ?? '',
    postCode: address.postcode ?? address.postCode ?? '',
    displayPostcode: address.postcode ?? '',
    latitude: coordinate(address.latitude),
    longitude: coordinate(address.longitude),
    radius: address.radius,
    latDelta: spanAround(address.latitude),
    longDelta: spanAround(address.longitude),
    togglePrimaryAddressButton: isPrimaryAddress(address),
  };
}

/**
 * The first text that isn't empty is chosen and then trimmed, so the order of the arguments
 * matters: doorNo goes before houseno.
 */
const firstText = (...values: readonly unknown[]) =>
  safeStringValue(values.find(isValidNotEmptyString)).trim();

/** The way back: a form's state, or an order's address, under the keys of a saved address. */
export const addressParamsObj = (
  form: ServerRecord & Pick<AddressRecord, 'latitude' | 'longitude'>,
  country: CountryRecord | Missing,
): AddressRecord => ({
  house_number: firstText(form.doorNo, form.houseno),
  flat: firstText(form.flat),
  postcode: firstText(form.postCode, form.postcode),
  address_line1: firstCharacterUpperCased(firstText(form.address_line1, form.address1)),
  address_line2: firstCharacterUpperCased(firstText(form.address_line2, form.address2)),
  instructions: safeStringValue(form.instructions),
  latitude: form.latitude,
  longitude: form.longitude,
  ...(addressVisible(country, 'area') && {
    area: firstCharacterUpperCased(safeStringValue(form.area)),
  }),
});

/**
 * The form's key goes first here, the reverse of the order used to fill a form, and an empty
 * postCode is passed over for postcode.
 */
export const getPostocdeFromAddressState = (address: AddressRecord | Missing) =>
  address?.postCode || address?.postcode;
