/*
 * Finds the words for the fields of an address form in two ways. A label that the configuration
 * gives is matched by its text and translated; where it gives none, the country and the kind of
 * field pick the words. Both ways go through tables that hold the names of strings, and the text
 * itself is looked up at the moment of the call.
 */
import { ADDRESS_FIELDS, COUNTRY_NAME } from '#/AppModules/AddressModule/AddressConstants';
import { CONFIG_TYPE } from '#/K3VBaseModule/Config/CountryConfig';
import type { StringKey } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';

/**
 * Keyed by the text of the configuration's label. Variants share a string: `HOUSE_NO` and
 * `HOUSE_NO1` both lead to 'HOUSE_NO'.
 */
const LABELS = {
  [ADDRESS_FIELDS.HOUSE_NO]: 'HOUSE_NO',
  [ADDRESS_FIELDS.HOUSE_NO1]: 'HOUSE_NO',
  [ADDRESS_FIELDS.FLAT]: 'FLAT',
  [ADDRESS_FIELDS.APARTMENT]: 'APARTMENT',
  [ADDRESS_FIELDS.STATE]: 'STATE',
  [ADDRESS_FIELDS.STREET]: 'STREET',
  [ADDRESS_FIELDS.POSTCODE]: 'POST_CODE',
  [ADDRESS_FIELDS.POSTCODE1]: 'POST_CODE',
  [ADDRESS_FIELDS.ZIPCODE]: 'ZIPCODE',
  [ADDRESS_FIELDS.EIRCODE]: 'EIRCODE',
  [ADDRESS_FIELDS.NEIGHBORHOOD]: 'NEIGHBORHOOD',
  [ADDRESS_FIELDS.NEIGHBORHOOD_MUNICIPALITY]: 'NEIGHBORHOOD_MUNICIPALITY',
  [ADDRESS_FIELDS.CITY]: 'CITY',
  [ADDRESS_FIELDS.FLAT_APARTMENT]: 'FLAT_APARTMENT',
  [ADDRESS_FIELDS.ADDRESS]: 'ADDRESS',
} as const;

/** The configuration's label in the app's language; a label that isn't known, as it is. */
export function getLocalisedLabel(label: string): string {
  const trimmed = label.trim();
  // `Object.hasOwn` keeps inherited names such as "constructor" from passing as labels. Spaces
  // around a label don't hinder the match, but an unknown label goes back with its spaces.
  return Object.hasOwn(LABELS, trimmed)
    ? LOCALIZATION_STRINGS[LABELS[trimmed as keyof typeof LABELS]]
    : label;
}

type LabelKeys = Readonly<Record<string, StringKey>>;

const OCEANIA_AND_IRELAND: LabelKeys = {
  [CONFIG_TYPE.HOUSE_NUMBER]: 'HOUSE_DOOR_NO',
  [CONFIG_TYPE.FLAT]: 'APARTMENT',
  [CONFIG_TYPE.POSTCODE]: 'POST_CODE',
  [CONFIG_TYPE.ADDRESS_LINE1]: 'STREET',
  [CONFIG_TYPE.ADDRESS_LINE2]: 'CITY',
  [CONFIG_TYPE.AREA]: 'STATE',
};
/**
 * The spread has to come first, so that 'ZIPCODE' replaces the 'POST_CODE' it brings along.
 */
const UNITED_STATES: LabelKeys = { ...OCEANIA_AND_IRELAND, [CONFIG_TYPE.POSTCODE]: 'ZIPCODE' };
/**
 * Has no entry for `AREA`, so `getLabelName` gives undefined for that field in these countries.
 */
const ANY_OTHER: LabelKeys = {
  [CONFIG_TYPE.HOUSE_NUMBER]: 'HOUSE_DOOR_NO',
  [CONFIG_TYPE.FLAT]: 'STREET',
  [CONFIG_TYPE.POSTCODE]: 'POST_CODE',
  [CONFIG_TYPE.ADDRESS_LINE1]: 'ADDRESS',
  [CONFIG_TYPE.ADDRESS_LINE2]: 'CITY',
};

const BY_COUNTRY: Readonly<Record<string, LabelKeys>> = {
  [COUNTRY_NAME.AUSTRALIA]: OCEANIA_AND_IRELAND,
  [COUNTRY_NAME.NEW_ZEALAND]: OCEANIA_AND_IRELAND,
  [COUNTRY_NAME.IRELAND]: OCEANIA_AND_IRELAND,
  [COUNTRY_NAME.UNITED_STATES]: UNITED_STATES,
};

/** The label of a field for which the configuration has none. */
export function getLabelName(countryName: string, field: string): string | undefined {
  // A country without a table of its own falls back to `ANY_OTHER`. So `FLAT` leads to 'APARTMENT'
  // for Ireland but to 'STREET' for a country that isn't listed.
  const key = (BY_COUNTRY[countryName] ?? ANY_OTHER)[field];
  return key && LOCALIZATION_STRINGS[key];
}
