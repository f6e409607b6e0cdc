/*
 * Builds the sections of a country record from short argument lists, so that a record states
 * little more than what sets the country apart. postcodeRule returns a bare rule to be assigned to
 * post_code, while the other exported builders return objects already keyed by section name, to be
 * spread into the record. Patterns stay source text throughout; nothing is compiled or tested
 * here.
 */
import { settings } from '#/platform/build/settings';
import type { LooseNumber } from '../Network/ServerModels';
import type { CountryRecord, FieldRule, PostcodeRule, SocialMedia } from './CountryModels';

/** The field rules from which the built-in country records are put together. */

const FORMAT_MESSAGE = 'The :attribute format is invalid';
const PHONE_MESSAGE = 'Valid phone number required for :attribute';
const MOBILE_MESSAGE = 'Valid mobile number required for :attribute';

/**
 * UK_LOWER_CASE takes lower-case letters only, so without an ignore-case flag 'ab1 2cd' matches
 * and 'AB1 2CD' doesn't. Its pieces join into one alternation, so each piece after the first must
 * begin with a bar.
 */
export const POSTCODE_PATTERN = {
  WITH_BLANKS: '[a-zA-Z0-9 ]{2,45}$',
  WITHOUT_BLANKS: '[a-zA-Z0-9]{2,45}$',
  ZIP: '[0-9]{5}(-[0-9]{4})?$',
  PIN: '^[1-9]{1}[0-9]{5}$',
  FOUR_DIGITS: '[0-9]{4}$',
  UK_LOWER_CASE:
    '([a-z]{1}[a-y]{0,1}[0-9]{1,2})([ ]{0,})([0-9]{1}[a-z]{2}$)' +
    '|([a-z]{1}[0-9]{1}[a-w]{1})([ ]{0,})([0-9]{1}[a-z]{2}$)' +
    '|([a-z]{1}[a-y][0-9]{1}[a-y])([ ]{0,})([0-9]{1}[a-z]{2}$)' +
    '|((gir)([ ]{0,})(0aa)$)|((bfpo)([ ]{0,})[0-9]{1,4}$)' +
    '|((bfpo)([ ]{0,})(c/o([ ]{0,})[0-9]{1,3})$)|(([a-z]{4})([ ]{0,})(1zz)$)',
} as const;

/**
 * Lengths in the patterns and in the records go together. UK_IE is a 0, a digit from 1 to 9 and 8
 * to 12 more, which makes 10 to 14 characters, the limits that gb and ie pass with it.
 */
export const PHONE_PATTERN = {
  AU: String.raw`(^(\+?[6][1][1-9]{1}))(\d{7,10}$)|(^(0([1-9]{1})))(\d{7,10}$)`,
  NZ: String.raw`(^(\+?[6][4][1-9]{1}))(\d{7,11}$)|(^(0([1-9]{1})))(\d{7,11}$)`,
  UK_IE: '^0[1-9]{1}[0-9]{8,12}$',
  UK_MOBILE: '^0[7|8|9]{1}[0-9]{8,9}$',
  TEN_DIGITS: '^(0?1[- ]?)?(([0-9]{3})[- ]?([0-9]{3})[- ]?([0-9]{4}))$',
  IN: '^[9][1][6-9]{1}[0-9]{9}$',
} as const;

/**
 * Inside the brackets, blank-hyphen-stop is a range, so signs between the two in ASCII, such as
 * the apostrophe, brackets and plus, are accepted too. The plain variant differs only in the
 * unescaped slash and matches the same texts.
 */
const TEXT_PATTERN = String.raw`^[a-zA-Z0-9 -.,&:_\/]+$`;
const TEXT_PATTERN_PLAIN = '^[a-zA-Z0-9 -.,&:_/]+$';
/**
 * The lookaheads refuse numbers made of zeros, such as '0', '000' or '0.0'. Otherwise a text with
 * punctuation must begin and end with a letter or digit: '12-14' passes, '12-' doesn't.
 */
const HOUSE_PATTERN = String.raw`^(?!0+$)(?!0.0+$)([0-9a-zA-Z ]{1,}$|[0-9a-zA-Z]{1}[0-9a-zA-Z -.,&:_\/]{0,}[0-9a-zA-Z]{1}$)`;
const HOUSE_PATTERN_PLAIN =
  '^(?!0+$)(?!0.0+$)([0-9a-zA-Z ]{1,}$|[0-9a-zA-Z]{1}[0-9a-zA-Z -.,&:_/]{0,}[0-9a-zA-Z]{1}$)';

/**
 * Without a keyboard the key is left out rather than set to undefined, so it can't overwrite
 * another value when rules are merged by spreading.
 */
export const postcodeRule = (
  name: string,
  [min_length, max_length]: readonly [LooseNumber, LooseNumber],
  reg_ex: string,
  fusion_reg_ex: string,
  keyboard?: string,
): PostcodeRule => ({
  reg_ex,
  fusion_reg_ex,
  min_length,
  max_length,
  message: FORMAT_MESSAGE,
  available: true,
  name,
  ...(keyboard === undefined ? {} : { keyboard }),
});

/**
 * Pattern, shortest length and longest length travel together, so a country can't change one and
 * forget the others.
 */
type Limits = readonly [pattern: string, min: number, max: number];

/**
 * One set of limits serves both fields unless a second is given: au gets 9 to 15 for phone and
 * mobile alike, while gb passes 10 to 14 for phone and 10 to 11 for mobile.
 */
export const phoneRules = (
  phone: Limits,
  mobile: Limits = phone,
  mobileMessage = MOBILE_MESSAGE,
): Pick<CountryRecord, 'phone' | 'mobile'> => ({
  phone: { reg_ex: phone[0], min_length: phone[1], max_length: phone[2], message: PHONE_MESSAGE },
  mobile: {
    reg_ex: mobile[0],
    min_length: mobile[1],
    max_length: mobile[2],
    message: mobileMessage,
  },
});

/**
 * The undefined lets the default apply, so mobile takes the phone limits; it is there to reach the
 * third argument, which gives mobile the phone message.
 */
export const irishPhoneRules = () =>
  phoneRules([PHONE_PATTERN.UK_IE, 10, 14], undefined, PHONE_MESSAGE);

/**
 * The defaults describe a field that is shown and must be filled.
 */
const textRule = (name: string, reg_ex: string, min_length = 1, available = true): FieldRule => ({
  reg_ex,
  min_length,
  max_length: 100,
  message: FORMAT_MESSAGE,
  available,
  name,
});

interface AddressLabels {
  readonly house_number?: string;
  readonly flat?: string;
  readonly address_line1?: string;
  readonly address_line2?: string;
  readonly area?: string;
}

interface AddressOptions {
  readonly areaShown?: boolean;
  readonly plainText?: boolean;
  readonly plainHouse?: boolean;
}

/**
 * Labels are filled in one by one, so gb can rename three fields and still get 'City' and 'State'.
 * Only flat has a minimum of 0 and may stay empty. areaShown changes nothing but the available
 * flag: a hidden area keeps its minimum of 1.
 */
export const addressRules = (
  labels: AddressLabels = {},
  { areaShown = true, plainText = false, plainHouse = false }: AddressOptions = {},
) => {
  const pattern = plainText ? TEXT_PATTERN_PLAIN : TEXT_PATTERN;
  return {
    house_number: textRule(
      labels.house_number ?? 'House/Door No',
      plainHouse ? HOUSE_PATTERN_PLAIN : HOUSE_PATTERN,
    ),
    flat: textRule(labels.flat ?? 'Apartment', pattern, 0),
    address_line1: textRule(labels.address_line1 ?? 'Street', pattern),
    address_line2: textRule(labels.address_line2 ?? 'City', pattern),
    area: textRule(labels.area ?? 'State', pattern, 1, areaShown),
  };
};

/**
 * Two sections that addressRules doesn't make; both must be filled.
 */
export const districtRules = () => ({
  municipality: textRule('Municipality', TEXT_PATTERN_PLAIN),
  neighborhood: textRule('State', TEXT_PATTERN_PLAIN),
});

/**
 * The default type is written as text because importing SEARCH_TYPE would make a cycle:
 * CountryConfig imports this module.
 */
export const searchRule = (name = 'Enter Your Area', type = 'address', plainText = false) => ({
  search: {
    reg_ex: plainText ? TEXT_PATTERN_PLAIN : TEXT_PATTERN,
    min_length: 3,
    max_length: 100,
    message: FORMAT_MESSAGE,
    name,
    type,
  },
});

const LONG_DATE = { date: 'DD/MM/YYYY', time: 'H:mm:ss', date_time: 'DD/MM/YYYY H:mm:ss' };
const SHORT_DATE = { date: 'DD/MM/YY', time: 'hh:mm:ss A', date_time: 'DD/MM/YY hh:mm:ss A' };

/**
 * Only the long date of ms_date_format varies by country; the rest is fixed.
 */
export const dateFormats = (
  longDate: string,
): Pick<CountryRecord, 'date_format' | 'ms_date_format'> => ({
  date_format: { long_format: LONG_DATE, short_format: SHORT_DATE },
  ms_date_format: {
    long_format: { date: longDate, time: 'HH:i:ss', date_time: 'd/M/Y h:i:s A' },
    short_format: { date: 'd/m/Y', time: 'HH:i:s', date_time: 'd/m/Y HH:i:s' },
  },
});

export const ADDRESS_TEMPLATE_LINES =
  'No : <house_number>,\r\n<address_line1>,\r\n<address_line2>,\r\n<area>,\r\n,\r\n<country> - <post_code>';

// Accounts of a deployment; the service's own record brings them.
export const analytics = { gtm: '', google_verification: '' };

/**
 * The defaults suit au; nz asks for zoom '5', and gb passes false to mark its map as not
 * available.
 */
export const mapCentre = (
  latitude: string,
  longitude: string,
  zoom_level = '3',
  available = true,
): CountryRecord => ({ map: { latitude, longitude, zoom_level, available } });

export function socialMedia(iso: string): { readonly social_media: SocialMedia } {
  // With a text as its first argument, replace swaps only the first placeholder in a page's
  // address. A page without one stays as it is.
  const pages = Object.entries(settings.links.socialMedia).map(([name, page]) => [
    name,
    page.replace('{country}', iso),
  ]);
  // The names in the settings become the keys, so they have to be those that SocialMedia declares.
  return { social_media: Object.fromEntries(pages) };
}
