/*
 * Builds address texts for the geocoder, the address form, the delivery line, the building details
 * and older orders. Most of them pick the first non-empty text among the possible key names and
 * drop empty parts while joining, so a missing field leaves no stray comma. Values that are not
 * texts are passed over by `text`, unlike in `addressParts`, which the delivery line uses.
 */
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNotEmptyString, validateRegex } from '#/K3VBaseModule/Utils/Guards';
import { ValidatePostCodeUK } from '#/K3VBaseModule/Utils/Postcodes';
import { DELIVERY_ADDRESS_BUILDING_TYPE } from '../AddressConstants';
import { addressParts, joinParts } from './addressParts';

type Address = ServerRecord | Missing;

const FLAT_LENGTH = 10;

/** The first of these that is a text, or the empty one. */
const text = (...values: readonly unknown[]): string => values.find(isValidNotEmptyString) ?? '';

/**
 * A value that isn't a non-empty text comes back as it is, so an empty part adds no comma.
 */
export const getAddressWithSeparator = <Value>(value: Value): Value | string =>
  isValidNotEmptyString(value) ? `${value}, ` : value;

/** A form's address, or a saved one, as the geocoder is asked for it. */
export const getValidAddress = (form: Address): string =>
  joinParts(
    text(form?.doorNo, form?.house_number),
    text(form?.flat),
    text(form?.address_line1),
    text(form?.address_line2),
    text(form?.postCode, form?.postcode),
  );

/** A form's address on one line; a postcode shows once it is valid. */
export function formattedAddressObj(form: Address, isUK: boolean, pattern?: string | null): string {
  if (!form) return '';
  const postcode = text(form.postCode);
  // `pattern` counts just outside the UK.
  const isValid = isUK ? ValidatePostCodeUK(postcode) : validateRegex(pattern, postcode);
  return joinParts(
    text(form.doorNo, form.houseno),
    text(form.flat),
    text(form.address_line1, form.address1),
    text(form.address_line2, form.address2),
    isValid ? postcode : '',
  );
}

/** What follows "delivering to". */
export function searchTakeawayAddressFormat(address: Address, isShort = true): string {
  const { house, flat, street, postcode } = addressParts(address ?? {});
  // A shortened flat ends in dots and a blank, without the comma: '12 Flat 12 No... High Street,
  // YO1 7HH'.
  const flatPart =
    flat.length > FLAT_LENGTH ? `${flat.slice(0, FLAT_LENGTH)}... ` : getAddressWithSeparator(flat);
  return house + (isShort ? '' : flatPart) + joinParts(street, postcode);
}

function buildingDetails(address: ServerRecord): string {
  const building = text(address.building_name);
  // The first group is glued together because its pieces bring their own separators: 'Oak' and '3'
  // give 'Oak, 3'. A business name alone therefore keeps its comma at the end.
  return joinParts(
    joinParts(text(address.hotel_name), text(address.room_floor)) +
      getAddressWithSeparator(text(address.business_name)) +
      getAddressWithSeparator(text(address.apartment_name)) +
      text(address.suit_floor_door_no),
    building && `${building} `,
    text(address.apt_suit_floor_door_no),
  );
}

/** How to find the door inside the building; nothing when the address doesn't tell. */
export function addressBuildingTypeFormat(
  address: Address,
  withEntryCode = true,
  texts: Texts = LOCALIZATION_STRINGS,
): string | undefined {
  if (!address) return '';
  const type = text(address.building_type);
  // Plain types, and addresses without a type, show their details without a label in front.
  const isPlain = !type || type.toUpperCase() in DELIVERY_ADDRESS_BUILDING_TYPE;
  const code = withEntryCode ? text(address.entry_code) : '';
  // The line break sets the code below a labelled building; on a plain one it follows directly.
  const codeLine =
    code && (isPlain ? '' : '\n') + texts.formatString(texts.LABELLED, texts.ENTRY_CODE, code);
  const details = buildingDetails(address) + codeLine;
  // Undefined means an address without details, whereas no address at all gives an empty text
  // above.
  if (!details) return undefined;
  // A type without a translation shows as it was given.
  return isPlain ? details : `${texts.findText(type.toUpperCase()) ?? type} : ${details} `;
}

/** The address of an older order. */
export function getExisitngAddressDataWithFormat(address: Address): string {
  const flat = text(address?.flat);
  // The comma belongs to the flat alone; the rest is parted by blanks, as in '3 A, Mill Lane YO1'.
  return [
    text(address?.houseno),
    flat && `${flat},`,
    text(address?.address1),
    text(address?.postcode),
  ]
    .filter(Boolean)
    .join(' ')
    .trim();
}
