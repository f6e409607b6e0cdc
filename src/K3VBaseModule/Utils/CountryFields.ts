/*
 * Answers what a country expects of an address, a phone number, a search or a price. The functions
 * for address fields take a whole record and go through getValidConfig, which chooses between that
 * record and a built-in one for each attribute asked for. The later ones take a single value and a
 * country key, and use the value if it is usable, else the built-in one. In both ways the UK's
 * record usually stands in for an unknown country. The checks by id compare numbers and take the
 * build's home country when no id is given.
 */
import {
  ADDRESS_ATTRIBUTES,
  COUNTRY_BASED_DATE_FORMAT,
  COUNTRY_CONFIG,
  CURRENCY,
  K3VConfig,
  SEARCH_TYPE,
} from '#/K3VBaseModule/Config/CountryConfig';
import type {
  CountryKey,
  CountryRecord,
  FieldRule,
  FieldType,
} from '#/K3VBaseModule/Config/CountryModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { buildKeys } from '#/platform/build/buildKeys';
import { homeCountry } from '#/platform/build/homeCountry';
import { HOME_CONSTANTS } from '#/YumviaApp/HomeModule/YumviaHomeConstants';
import { getLabelName, getLocalisedLabel } from './AddressLabels';
import { DATE_FORMAT } from './DateFormats';
import { isCustomerApp } from './Flavour';
import { isValidElement, isValidString, safeIntValue, validateRegex } from './Guards';
import { removeSpecialCharacters } from './InputText';

type Configuration = CountryRecord | Missing;

/**
 * Stands in for a maximum length that is missing, unreadable, zero or negative.
 */
const DEFAULT_LENGTH = 100;

/**
 * Object.hasOwn keeps inherited names such as toString from passing as a country. Keys must match
 * exactly, capitals included.
 */
const rowOf = (key: string | Missing): CountryRecord | undefined =>
  key && Object.hasOwn(COUNTRY_CONFIG, key) ? COUNTRY_CONFIG[key as CountryKey] : undefined;
const rowOrUK = (key: string | Missing) => rowOf(key) ?? COUNTRY_CONFIG.gb;

// The rule of one field: the country's own record, else the built-in one

export function getValidConfig(
  configuration: Configuration,
  field: FieldType,
  attribute: keyof FieldRule,
  mayBeEmpty = false,
): CountryRecord {
  const value = configuration?.[field]?.[attribute];
  // mayBeEmpty swaps the test for a usable value, so that isValidField can accept a pattern which
  // isValidString would refuse.
  const isUsable = mayBeEmpty ? isValidElement(value) : isValidString(value);
  // The choice holds for this one attribute. A record with its own name but no max_length gives
  // its name, while its length comes from the built-in record, so callers must not read other
  // attributes from the result.
  return configuration && isUsable ? configuration : rowOrUK(configuration?.country?.flag);
}

/**
 * The type parameter ties the result to the attribute, so a name and a length each keep their own
 * type.
 */
const read = <Attribute extends keyof FieldRule>(
  configuration: Configuration,
  field: FieldType,
  attribute: Attribute,
): FieldRule[Attribute] => getValidConfig(configuration, field, attribute)[field]?.[attribute];

/**
 * A rule's own name goes first. Without one the label is found by the name of the record's
 * country, which a null configuration doesn't have, so the result can be undefined.
 */
export function addressLabel(configuration: Configuration, field: FieldType): string | undefined {
  const name = read(configuration, field, 'name');
  if (isValidString(name)) return getLocalisedLabel(name);
  const country = configuration?.country?.name;
  return country ? getLabelName(country, field) : undefined;
}

export function addressEmptyMessage(configuration: Configuration, field: FieldType): string {
  const name = read(configuration, field, 'name');
  return isValidString(name)
    ? LOCALIZATION_STRINGS.ADDRESS_EMPTY_ERROR + getLocalisedLabel(name)
    : LOCALIZATION_STRINGS.ADDRESS_ENTER_FIELD;
}

export function addressInvalidMessage(
  configuration: Configuration,
  field: FieldType,
  language?: string,
): string {
  // The message and the label are looked up apart, so one may come from the record and the other
  // from the built-in rule.
  const message = convertMessageToAppLanguage(read(configuration, field, 'message'), language);
  if (!message) return LOCALIZATION_STRINGS.ADDRESS_INVALID_FIELD;
  // The label is inserted through a function, so a dollar sign in it is not taken for a
  // replacement pattern.
  const label = addressLabel(configuration, field);
  // Phone rules have no name; "for :attribute" alone would reach the user.
  return label
    ? message.replace(ADDRESS_ATTRIBUTES.DELIMITER, () => label)
    : LOCALIZATION_STRINGS.ADDRESS_INVALID_FIELD;
}

/**
 * Only a real true shows the field; a text or a 1 in its place hides it.
 */
export const addressVisible = (configuration: Configuration, field: FieldType): boolean =>
  read(configuration, field, 'available') === true;

export const addressRequired = (configuration: Configuration, field: FieldType): boolean =>
  safeIntValue(read(configuration, field, 'min_length')) > 0;

/**
 * Turns lengths that come as text into numbers: '12' gives 12, while '0' and 'abc' give the
 * fallback.
 */
const positiveOr = (value: unknown, fallback: number) => {
  const length = safeIntValue(value);
  return length > 0 ? length : fallback;
};

export const addressMaxLength = (configuration: Configuration, field: FieldType): number =>
  positiveOr(read(configuration, field, 'max_length'), DEFAULT_LENGTH);

/**
 * Any text is valid. The patterns can't refuse one: forms hand over phone numbers with the calling
 * code, which the patterns of several countries don't accept.
 */
export function isValidField(configuration: Configuration, field: FieldType, value: unknown) {
  // In the customer app the pattern is not looked at, so a field without one can still be valid.
  if (isCustomerApp()) return isValidString(value);
  const pattern = getValidConfig(configuration, field, 'reg_ex', true)[field]?.reg_ex;
  // Outside the customer app a field without a pattern refuses every value, text included.
  if (!isValidElement(pattern)) return false;
  return isValidString(value) || validateRegex(pattern, value);
}

export const isAutoCompletePickerArea = (configuration: Configuration): boolean =>
  read(configuration, 'post_code', 'type') === SEARCH_TYPE.AUTOCOMPLETE;

// A given value, else that of the built-in record under the country's key

const given = <Value, Fallback>(value: Value, fallback: Fallback) =>
  isValidString(value) ? value : fallback;

/**
 * A given '0' counts as given, so it leads to 100 and not to the country's length.
 */
export const getSearchMaxLength = (length: LooseNumber | Missing, key?: string | null): number =>
  positiveOr(given(length, rowOrUK(key).search?.max_length), DEFAULT_LENGTH);

/**
 * One less than the maximum, which has room for a leading zero. Where numbers have none, the longest
 * may be the shortest too.
 */
export const getPhoneMaxLength = (
  length: LooseNumber | Missing,
  key?: string | null,
  shortest?: LooseNumber | Missing,
): number =>
  Math.max(
    positiveOr(given(length, rowOrUK(key).mobile?.max_length), DEFAULT_LENGTH) - 1,
    safeIntValue(shortest),
  );

/**
 * Read from the inside out: the given symbol, then that of the country or the UK, then the pound
 * sign.
 */
export const userCurrency = (symbol: string | Missing, key?: string | null): string =>
  given(given(symbol, rowOrUK(key).currency?.symbol), CURRENCY.POUNDS);

export const iso = (code: string | Missing, key?: string | null): string =>
  given(given(code, rowOrUK(key).country?.iso), '');

/**
 * Uses rowOf and not rowOrUK, so callers can tell an unknown country from one that searches as the
 * UK does.
 */
export const getSearchType = (type: string | Missing, key?: string | null): string | undefined =>
  given(given(type, rowOf(key)?.search?.type), undefined);

/**
 * Makes a check for one kind of search. A given type wins over the country's: 'address' with the
 * key gb is no postcode search.
 */
const searchesBy = (kind: string) => (type: string | Missing, key?: string | null) =>
  given(type, rowOrUK(key).search?.type) === kind;

export const isAddressSearch = searchesBy(SEARCH_TYPE.ADDRESS);
export const isPostCodeSearch = searchesBy(SEARCH_TYPE.POSTCODE);

/**
 * The result is false, not undefined, when neither the value nor the record names a client type.
 */
export const getClientType = (type: string | Missing, key?: string | null): string | false =>
  given(given(type, rowOrUK(key).config?.client_type), false as const);

export const isMuncharaClient = (type: string | Missing, key?: string | null): boolean =>
  getClientType(type, key) === 'MUNCHARA';

/**
 * Either condition is enough, and each falls back to the country's record by itself.
 */
export const isAutoCompleteFind = (
  searchType: string | Missing,
  clientType: string | Missing,
  key?: string | null,
): boolean => isAddressSearch(searchType, key) || isMuncharaClient(clientType, key);

// Countries by their id

/** Without an id, that of the country for which the app or site is built. */
export const countryId = (id: LooseNumber | Missing): number =>
  isValidString(id) ? safeIntValue(id) : homeCountry(buildKeys);

/**
 * The home country is asked for at each call, not when the check is made. Ids may be text, so '7'
 * equals 7.
 */
const isCountry = (expected: number) => (id?: LooseNumber | null) => countryId(id) === expected;

export const isUKApp = isCountry(K3VConfig.country.UK);
export const isUSApp = isCountry(K3VConfig.country.US);
export const isAUSApp = isCountry(K3VConfig.country.AUS);
export const isCanadaApp = isCountry(K3VConfig.country.CA);
export const isNZApp = isCountry(K3VConfig.country.NZ);
export const isIrelandApp = isCountry(K3VConfig.country.IRE);

/**
 * The site must equal an entry of website_url exactly; a longer address with a path gives the UK.
 * The key found there also indexes country, so both tables must use the same keys.
 */
export function getCountryFromDeepLinkPath(site: string | Missing): number {
  const { website_url, country } = K3VConfig;
  const keys = Object.keys(website_url) as (keyof typeof website_url)[];
  return country[keys.find((key) => website_url[key] === site) ?? 'UK'];
}

// Texts

/** Of a typed phone number; a plus sign or blanks before the zeros don't count. */
export const countLeadingZeros = (text: string | Missing): number =>
  /^0*/.exec((text ?? '').replace(/[^a-zA-Z0-9]/g, ''))?.[0].length ?? 0;

export function getPlaceholderText(text = '', language?: string): string {
  // Compares without special characters and capitals, as the text may be punctuated or written in
  // another way.
  const words = removeSpecialCharacters(text).toLowerCase();
  if (words === HOME_CONSTANTS.ENTER_POSTCODE.toLowerCase()) {
    return LOCALIZATION_STRINGS.ENTER_YOUR_POSTCODE;
  }
  // Only the exact code 'en' keeps the text as given; 'en-gb' or no language gives the localised
  // one.
  return language === 'en' ? text : LOCALIZATION_STRINGS.ENTER_YOUR_AREA;
}

export function getDateFormatBasedOnCountry(id: LooseNumber | Missing): string {
  // Compares without conversion, so an id that comes as text finds no entry with a numeric id and
  // gets the default.
  const entry = COUNTRY_BASED_DATE_FORMAT.find((format) => format.id === id);
  return DATE_FORMAT[entry?.format ?? 'DDD_DD_MMM'];
}
