import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement, isValidNotEmptyString, validateRegex } from '#/K3VBaseModule/Utils/Guards';
import { asUKPostcode, ValidatePostCodeUK } from '#/K3VBaseModule/Utils/Postcodes';
import { writePlainly } from '#/K3VBaseModule/Utils/writePlainly';
import type { AddressFieldSpec } from '../AddressConfigModels';
import { ADDRESS_FIELDS } from '../AddressConstants';

type Field = Pick<AddressFieldSpec, 'type'>;

const KEYS_OF_EVERY_BUILDING = [
  'building_type',
  'instructions',
  'location_accuracy',
  'longitude',
  'latitude',
  'place_id',
];

/** The keys that an address with these form fields is saved with. */
export const getFieldsBasedBuildingType = (fields: readonly Field[] | Missing): string[] => [
  ...KEYS_OF_EVERY_BUILDING,
  ...(fields ?? []).flatMap(({ type }) => type),
];

/** True while the record has no text under the key. */
export const checkFieldValues = (key: string, record: ServerRecord | Missing): boolean =>
  !isValidNotEmptyString(record?.[key]);

/** The key that a field shows: of several, the first with a value. */
export const iterateMultipleValue = (
  { type }: Field,
  record: ServerRecord | Missing,
): string | undefined =>
  typeof type === 'string' ? type : type.find((key) => isValidElement(record?.[key]));

export const isAddressFieldPostCode = (type: unknown): boolean =>
  type === ADDRESS_FIELDS.POSTCODE.toLowerCase();

/** As a typed text is kept. */
export const withSingleBlanks = (text: string): string => text.trim().replace(/\s+/g, ' ');

/** The postcode as its country takes it; keyboards and autofill have their own blanks and small letters. */
export function asPostcode(
  typed: string | Missing,
  pattern: string | Missing,
  isUK: boolean,
): string | undefined {
  if (isUK) return [asUKPostcode(typed ?? '')].find(ValidatePostCodeUK);
  const text = withSingleBlanks(typed ?? '');
  const plain = withSingleBlanks(writePlainly(text, /[^A-Za-z\d -]/g).toUpperCase());
  // "VIC 3220" is none, though many countries' patterns would take it without its blank.
  const squeezed = /[A-Z]/.test(plain) ? plain : plain.replaceAll(' ', '');
  return [text, plain, squeezed].find((form) => validateRegex(pattern, form));
}

export const isValidPostCodeCheck = (...postcode: Parameters<typeof asPostcode>): boolean =>
  asPostcode(...postcode) !== undefined;

export const NOT_IN_FLAT = /[^A-Za-z0-9 \-.,&:\\/]/g;

/** Without the characters that the server refuses in the `flat` line. */
export const cleanUpFaltFiledsValue = (text: string | Missing): string | undefined =>
  isValidElement(text) ? withSingleBlanks(writePlainly(text, NOT_IN_FLAT)) : undefined;
