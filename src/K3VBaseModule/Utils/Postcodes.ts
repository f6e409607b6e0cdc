/*
 * Formats, checks and finds postcodes, and sets up the field in which they are typed. Typed text
 * goes through validatePostcode first, which brings it into the form that isValidPostCode tests;
 * the check does no formatting itself. The field's keyboard, length and label depend on the
 * country id, resolved by getTakeawayCountryId so that a missing id means the app's own country.
 */
import { K3VConfig, UK_REGEX_PATTERN } from '#/K3VBaseModule/Config/CountryConfig';
import { COUNTRY_DATA } from '#/K3VBaseModule/Config/CountryData';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { countryId, isAutoCompletePickerArea, isUKApp } from './CountryFields';
import { isValidString, validateRegex } from './Guards';
import { postcodeValidationFormatter } from './InputText';
import { plainKeyboard } from './plainKeyboard';

type CountryIdInput = number | string | null | undefined;

const { UK, IRE, AUS, NZ, US } = K3VConfig.country;

// The form of a postcode

const UK_POSTCODE =
  /(([A-Z]{1,2}[0-9][A-Z0-9]?|ASCN|STHL|TDCU|BBND|[BFS]IQQ|PCRN|TKCA) ?[0-9][A-Z]{2}|BFPO ?[0-9]{1,4}|(KY[0-9]|MSR|VG|AI)[ -]?[0-9]{4}|[A-Z]{2} ?[0-9]{2}|GE ?CX|GIR ?0A{2}|SAN ?TA1)/;
const FORCES = 'BFPO';

/** "sw1a1aa" as "SW1A 1AA"; a text that holds no UK postcode only in capitals. */
export function formatPostcodeFormatUK<Value>(value: Value): Value | string {
  if (!isValidString(value)) return value;
  const text = String(value).toUpperCase();
  const compact = text.replaceAll(' ', '');
  // Forces numbers have one to four figures, so the general cut below would make "BF PO1" of
  // BFPO1. A bare "BFPO" has nothing to set apart and passes on.
  if (compact.length > FORCES.length && compact.startsWith(FORCES)) {
    return `${FORCES} ${compact.slice(FORCES.length)}`;
  }
  // The pattern also accepts short codes such as AB12, which the cut would turn into "A B12"; the
  // length check keeps them whole.
  if (!UK_POSTCODE.test(compact) || compact.length < 5) return text;
  // The last three characters form the second half: SW1A1AA has seven and is cut after four, M11AE
  // has five and is cut after two. The cap of four matters only for longer texts.
  const outward = Math.min(compact.length - 3, 4);
  return `${compact.slice(0, outward)} ${compact.slice(outward)}`;
}

/** A typed text, cleaned and formatted. */
export const asUKPostcode = (text: string): string =>
  formatPostcodeFormatUK(postcodeValidationFormatter(text)).toUpperCase();

/** The first UK postcode in a text. */
export function extractSingleUKPostcode(text: string): string | null {
  // Not tied to the start or end, so a postcode is found inside an address. At most one space may
  // stand between its halves, and BFPO numbers are not found.
  const found = /([A-Za-z][A-HJ-Ya-hj-y]?[0-9][0-9A-Za-z]?[ ]?[0-9][A-Za-z]{2}|GIR[ ]?0AA)/i.exec(
    text,
  )?.[0];
  if (!found) return null;
  // Both forms found above end in a three-character half, so counting from the end is exact,
  // whether or not a space was typed.
  const compact = found.replace(/\s/g, '').toUpperCase();
  return `${compact.slice(0, -3)} ${compact.slice(-3)}`;
}

/**
 * The new RegExp starts from the beginning even if the given pattern has a global flag and was
 * used before.
 */
export const isValidFormat = (pattern: RegExp | string, value: unknown): boolean =>
  isValidString(value) && new RegExp(pattern).test(String(value));

/**
 * isValidPostCode looks here without a fallback, so an id without an entry, or one given as text,
 * fails the check.
 */
const POSTCODE_PATTERNS: Readonly<Record<number, string>> = {
  [UK]: UK_REGEX_PATTERN,
  [IRE]: K3VConfig.default.postcodeRegex.IRE,
  [AUS]: K3VConfig.default.postcodeRegex.AUS_NZ,
  [NZ]: K3VConfig.default.postcodeRegex.AUS_NZ,
};

export const ValidatePostCodeUK = (postcode: string | null | undefined): boolean =>
  validateRegex(UK_REGEX_PATTERN, postcode);

/** Only countries whose takeaways are searched by postcode have a check. */
export const isValidPostCode = (postcode: unknown, id: CountryIdInput): boolean =>
  typeof id === 'number' && validateRegex(POSTCODE_PATTERNS[id], postcode);

/**
 * Takes out inner spaces too and leaves the case alone; null gives an empty string.
 */
export const nonFormattedPostCode = (postcode: string | null | undefined): string =>
  (postcode ?? '').replace(/\s/g, '');

/** The postcode as the country's check and the delivery lookup take it. */
export function validatePostcode(postcode: string | null | undefined, id: CountryIdInput): string {
  // Outside the UK, inner spaces stay as typed; only the ends and the case change.
  const text = (postcode ?? '').trim();
  return isUKApp(id)
    ? formatPostcodeFormatUK(postcodeValidationFormatter(text))
    : text.toUpperCase();
}

// The postcode field

export interface PostcodeFieldSettings {
  readonly keyboardType: 'default' | 'numeric' | 'visible-password';
  readonly autoCapitalize?: 'none' | 'words';
}

const AREA_NAME: PostcodeFieldSettings = { keyboardType: 'default', autoCapitalize: 'words' };
const FIGURES: PostcodeFieldSettings = { keyboardType: 'numeric', autoCapitalize: 'none' };
/**
 * The UK has no entry and so gets the plain keyboard.
 */
const FIELD_SETTINGS: Readonly<Record<number, PostcodeFieldSettings>> = {
  [IRE]: AREA_NAME,
  [AUS]: FIGURES,
  [NZ]: FIGURES,
  [US]: FIGURES,
};

export function getPostCodeKeyboardType(
  configuration: CountryRecord | null | undefined,
): PostcodeFieldSettings {
  // Must come before the lookup by country, or a US picker would get a numeric keyboard for area
  // names.
  if (isAutoCompletePickerArea(configuration)) return AREA_NAME;
  return (
    FIELD_SETTINGS[getTakeawayCountryId(configuration?.country?.id)] ?? {
      keyboardType: plainKeyboard(),
    }
  );
}

const MAX_LENGTHS: Readonly<Record<number, number>> = {
  [UK]: K3VConfig.maxPostCode.UK,
  [IRE]: K3VConfig.maxPostCode.IRE,
  [AUS]: K3VConfig.maxPostCode.AUS_NZ,
  [NZ]: K3VConfig.maxPostCode.AUS_NZ,
  [US]: K3VConfig.maxPostCode.US,
};

export const getPostCodeMaxLength = (id: CountryIdInput): number =>
  MAX_LENGTHS[getTakeawayCountryId(id)] ?? 10;

export function getPostcodeDisplayLabel(id: CountryIdInput): string {
  // Resolved once, so that a missing id gets the label of the app's own country.
  const country = getTakeawayCountryId(id);
  if (country === IRE) return LOCALIZATION_STRINGS.AREA;
  return country === AUS || country === NZ
    ? LOCALIZATION_STRINGS.AREA_POSTCODE
    : LOCALIZATION_STRINGS.POST_CODE;
}

// The country of a takeaway

/** Without an id, that of the app's own country. */
export const getTakeawayCountryId = (id: CountryIdInput): number => countryId(id);
/**
 * In a UK app a missing id counts as a UK takeaway; a caller that needs "no" there must check for
 * the id first.
 */
export const isUKTakeaway = (id: CountryIdInput): boolean => getTakeawayCountryId(id) === UK;
export const isUSTakeaway = (id: CountryIdInput): boolean => getTakeawayCountryId(id) === US;
export const isIRETakeaway = (id: CountryIdInput): boolean => getTakeawayCountryId(id) === IRE;

/**
 * Falls back to the first country of COUNTRY_DATA, and to an empty string if that list is empty.
 */
export const getTakeawayCountryName = (name: string | null | undefined): string =>
  isValidString(name) ? name : (COUNTRY_DATA.data[0]?.name ?? '');

/** The flag's name: the country's code in lower case. */
export const getCountryNameIso = (iso: string | null | undefined): string =>
  isValidString(iso) ? iso.toLowerCase() : 'gb';
