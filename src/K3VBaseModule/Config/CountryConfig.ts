/*
 * Holds the built-in rules of the countries: currency, postcode, phone numbers, address fields,
 * search and map. Five records are written out here from the builders of CountryRules, and the
 * spread of EXTENDED_COUNTRIES adds the others; since it comes last, its row would win over one
 * with the same key. K3VConfig keeps more general defaults, among them the symbols looked up by a
 * store's currency code. The au record reads its host from K3VConfig, and the five records share
 * api_version, so both constants must stay above COUNTRY_CONFIG.
 */
import { COUNTRY_IDS } from '#/platform/build/homeCountry';
import { KIOSK_PRODUCT_ID } from '../Constants/AppConstants';
import { AppConfig } from './AppConfig';
import { COUNTRY_HOSTS } from './CountryHosts';
import type { CountryKey, CountryRecord } from './CountryModels';
import {
  addressRules,
  analytics,
  irishPhoneRules,
  mapCentre,
  PHONE_PATTERN,
  POSTCODE_PATTERN,
  phoneRules,
  postcodeRule,
  searchRule,
  socialMedia,
} from './CountryRules';
import { EXTENDED_COUNTRIES } from './ExtendedCountries';

/** The sections of a country record. */
export const CONFIG_TYPE = {
  API_VERSION: 'api_version',
  COUNTRY: 'country',
  CURRENCY: 'currency',
  POSTCODE: 'post_code',
  MOBILE: 'mobile',
  PHONE: 'phone',
  SEARCH: 'search',
  CONFIG: 'config',
  HOUSE_NUMBER: 'house_number',
  FLAT: 'flat',
  ADDRESS_LINE1: 'address_line1',
  ADDRESS_LINE2: 'address_line2',
  AREA: 'area',
  MAP: 'map',
  ANALYTICS: 'analytics',
  SOCIAL_MEDIA: 'social_media',
} as const;

/**
 * Property names of a field rule, for reading a rule by key. DELIMITER is the exception: it is no
 * property but the placeholder that stands inside the messages, as in 'The :attribute format is
 * invalid', so it must stay the same text as in CountryRules.
 */
export const ADDRESS_ATTRIBUTES = {
  REGEX: 'reg_ex',
  MIN_LENGTH: 'min_length',
  MAX_LENGTH: 'max_length',
  MESSAGE: 'message',
  AVAILABLE: 'available',
  NAME: 'name',
  DELIMITER: ':attribute',
} as const;

/**
 * Adds the one property that searchRule sets and the other rule builders don't.
 */
export const SEARCH_ATTRIBUTES = { ...ADDRESS_ATTRIBUTES, TYPE: 'type' } as const;

/**
 * Values for the type of a search rule. Of the five records below, gb passes POSTCODE, while the
 * others take the default of searchRule, which is the same text as ADDRESS.
 */
export const SEARCH_TYPE = {
  POSTCODE: 'postcode',
  ADDRESS: 'address',
  AUTOCOMPLETE: 'autocomplete',
  FUZZY_SEARCH: 'fuzzySearch',
  CLIENT_TYPE: 'client_type',
  NAME: 'name',
} as const;

/**
 * The same numbers as country.id in the records below, so they have to change together. They are
 * not consecutive: the United States has 7, not 5. Nor are they currency ids; 7 as a currency id
 * belongs to the Australian dollar.
 */
export const COUNTRY_ID = { UK: 1, IRE: 2, AUS: 3, NZ: 4, US: 7, MEX: 8, GUA: 9 } as const;

/**
 * Symbols shared by the currency table of K3VConfig and the country records. That table is keyed
 * by the currency's value, not by its id: Australia's currency has id 7 and value 6, and entry 6
 * is AUD, whereas entry 7 is NZD. Looking up by id would therefore show another country's currency
 * code.
 */
export const CURRENCY = {
  DOLLAR: '$',
  EURO: '€',
  POUNDS: '£',
  RUPEES: '₹',
  QUETZAL: 'Q',
  NAIRA: '₦',
} as const;

/** Names of date formats by country; any other country uses the first. */
export const COUNTRY_BASED_DATE_FORMAT = [
  { id: 1, format: 'DDD_DD_MMM' },
  { id: 7, format: 'MM_DD_YYYY' },
] as const;

/**
 * String.raw keeps the backslash of \s, which an ordinary string would drop, leaving a plain
 * letter s. Both cases are spelled out, so no ignore-case flag is needed, and the blank before the
 * last three characters is optional: 'AB1 2CD' and 'ab12cd' both match. Only the first
 * alternative, the one beginning with the letters GIR, demands its blank. Unlike the Irish and
 * Australian defaults in K3VConfig, the pattern has no anchors, so it also finds a postcode inside
 * a longer text.
 */
export const UK_REGEX_PATTERN = String.raw`([Gg][Ii][Rr] 0[Aa]{2})|((([A-Za-z][0-9]{1,2})|(([A-Za-z][A-Ha-hJ-Yj-y][0-9]{1,2})|(([A-Za-z][0-9][A-Za-z])|([A-Za-z][A-Ha-hJ-Yj-y][0-9][A-Za-z]?))))\s?[0-9][A-Za-z]{2})`;

/** What holds where neither the country's record nor the store gives a value. */
export const K3VConfig = {
  country: COUNTRY_IDS,
  website_url: {
    UK: COUNTRY_HOSTS.UK.host,
    IRE: COUNTRY_HOSTS.IRE.host,
    AUS: COUNTRY_HOSTS.AUS.host,
    NZ: COUNTRY_HOSTS.NZ.host,
    US: COUNTRY_HOSTS.US.host,
  },
  default: {
    iso: 'GBP',
    currency: CURRENCY.POUNDS,
    timeZone: 'Europe/London',
    postcodeRegex: {
      UK: UK_REGEX_PATTERN,
      IRE: '^([AC-FHKNPRTV-Yac-fhknprtv-y][0-9]{2}|[Dd]6[Ww])[ -]?[0-9AC-FHKNPRTV-Yac-fhknprtv-y]{4}$',
      AUS_NZ: '^[0-9]{4}$',
    },
    postcodeLength: { UK: 8 },
    phoneRegex: { UK: PHONE_PATTERN.UK_IE },
    phoneLength: { UK: 14 },
  },
  password: { min_length: '8', max_length: '100' },
  // In Ireland the field also takes the name of an area.
  maxPostCode: { UK: 8, IRE: 45, AUS_NZ: 4, US: 10 },
  product: { KIOSK: KIOSK_PRODUCT_ID },
  /** By the currency code of a store. */
  currency: {
    0: { symbol: CURRENCY.EURO, iso: 'EUR' },
    1: { symbol: CURRENCY.POUNDS, iso: 'GBP' },
    2: { symbol: CURRENCY.RUPEES, iso: 'INR' },
    3: { symbol: CURRENCY.DOLLAR, iso: 'USD' },
    4: { symbol: 'ع.د', iso: 'IQD' },
    5: { symbol: CURRENCY.DOLLAR, iso: 'CAD' },
    6: { symbol: CURRENCY.DOLLAR, iso: 'AUD' },
    7: { symbol: CURRENCY.DOLLAR, iso: 'NZD' },
    9: { symbol: CURRENCY.DOLLAR, iso: 'MXN' },
    10: { symbol: CURRENCY.QUETZAL, iso: 'GTQ' },
    173: { symbol: CURRENCY.NAIRA, iso: 'NGN' },
    224: { symbol: CURRENCY.EURO, iso: 'EUR' },
  } as Readonly<Record<string, { readonly symbol: string; readonly iso: string } | undefined>>,
} as const;

/**
 * Read from the build's settings once, on import, and shared by the five records written out
 * below. The snake-case name is that of the record's field, so the records can take it as a
 * shorthand property; renaming it means writing the key out in each of them.
 */
const api_version = AppConfig.API_VERSION;

/** Stands in wherever the service's record of a country lacks a rule. */
export const COUNTRY_CONFIG: Readonly<Record<CountryKey, CountryRecord>> = {
  au: {
    api_version,
    country: {
      id: 3,
      name: 'Australia',
      code: 36,
      iso: 'AU',
      syncInitialConfig: 0,
      alias: 'australia',
    },
    currency: { id: 7, value: 6, name: 'AU Dollar', symbol: CURRENCY.DOLLAR, iso: 'AUD' },
    post_code: postcodeRule(
      'Postcode',
      [2, 45],
      POSTCODE_PATTERN.WITHOUT_BLANKS,
      POSTCODE_PATTERN.FOUR_DIGITS,
    ),
    ...phoneRules([PHONE_PATTERN.AU, 9, 15]),
    ...addressRules(),
    ...searchRule(),
    ...mapCentre('-26.1772288', '133.4170119'),
    analytics,
    config: { host: K3VConfig.website_url.AUS, franchise: { id: 2465, store_id: 794891 } },
  },
  ie: {
    api_version,
    country: {
      id: 2,
      name: 'Ireland',
      code: 372,
      iso: 'IE',
      syncInitialConfig: 0,
      alias: 'ireland',
    },
    currency: { id: 1, value: 0, name: 'Euro', symbol: CURRENCY.EURO, iso: 'EUR' },
    post_code: postcodeRule(
      'Postcode',
      [2, 45],
      POSTCODE_PATTERN.WITH_BLANKS,
      POSTCODE_PATTERN.UK_LOWER_CASE,
    ),
    ...irishPhoneRules(),
    ...addressRules(),
    ...searchRule(),
    ...mapCentre('53.1424', '-7.6921'),
    analytics,
  },
  nz: {
    api_version,
    country: {
      id: 4,
      name: 'New Zealand',
      code: 554,
      iso: 'NZ',
      syncInitialConfig: 0,
      alias: 'new zealand',
    },
    currency: { id: 8, value: 7, name: 'NZ Dollar', symbol: CURRENCY.DOLLAR, iso: 'NZD' },
    post_code: postcodeRule(
      'Postcode',
      [2, 45],
      POSTCODE_PATTERN.WITH_BLANKS,
      POSTCODE_PATTERN.FOUR_DIGITS,
    ),
    ...phoneRules([PHONE_PATTERN.NZ, 9, 12]),
    ...addressRules(),
    ...searchRule(),
    ...mapCentre('-42.6656729', '172.4344171', '5'),
    analytics,
  },
  gb: {
    api_version,
    country: {
      id: 1,
      name: 'United Kingdom',
      code: 826,
      iso: 'GB',
      syncInitialConfig: 0,
      alias: 'united kingdom',
    },
    currency: { id: 2, value: 1, name: 'Pound', symbol: CURRENCY.POUNDS, iso: 'GBP' },
    post_code: postcodeRule(
      'Postcode',
      [2, 45],
      POSTCODE_PATTERN.WITH_BLANKS,
      POSTCODE_PATTERN.UK_LOWER_CASE,
    ),
    ...phoneRules([PHONE_PATTERN.UK_IE, 10, 14], [PHONE_PATTERN.UK_MOBILE, 10, 11]),
    ...addressRules(
      { house_number: 'House/Door No.', flat: 'Flat', address_line1: 'Address' },
      { areaShown: false },
    ),
    ...searchRule('Enter your Postcode', SEARCH_TYPE.POSTCODE),
    ...mapCentre('53.062790', '-2.202990', '3', false),
    analytics,
    ...socialMedia('gb'),
  },
  us: {
    api_version,
    country: {
      id: 7,
      name: 'United States',
      code: 840,
      iso: 'US',
      syncInitialConfig: 0,
      alias: 'united states',
    },
    currency: { id: 4, value: 3, name: 'US Dollar', symbol: CURRENCY.DOLLAR, iso: 'USD' },
    post_code: postcodeRule('Zip Code', [5, 10], POSTCODE_PATTERN.ZIP, POSTCODE_PATTERN.ZIP),
    ...phoneRules([PHONE_PATTERN.TEN_DIGITS, 10, 17]),
    ...addressRules(),
    ...searchRule('Enter Your Area.'),
    ...mapCentre('37.09024', '-95.712891'),
    analytics,
    ...socialMedia('us'),
  },
  ...EXTENDED_COUNTRIES,
};
