import type { CountryRecord as AppCountry } from '#/K3VBaseModule/Config/CountryModels';
import { ANIMATION_ADDRESSES } from './animations.ts';
import { AUSTRALIAN_ADDRESSES } from './countryAddresses.ts';
import { fieldRules } from './countryRules.ts';
import { LANGUAGES, type LanguageCode } from './languages.ts';
import { ORDER_WIDGETS } from './orderWidgets.ts';
import { pictureUrl } from './pictureUrls.ts';

type FieldChoices = Parameters<typeof fieldRules>[0];

interface CountrySeed {
  readonly id: number;
  readonly name: string;
  readonly shortName: string;
  readonly iso: string;
  readonly code: number;
  readonly phoneCode: number;
  readonly miles: boolean;
  /** `value` is what a takeaway's record gives as its currency. */
  readonly currency: readonly [value: number, name: string, symbol: string, iso: string];
  readonly languages: readonly [LanguageCode, ...LanguageCode[]];
  readonly at: readonly [latitude: string, longitude: string];
  readonly franchise: readonly [id: number, storeId: number];
  readonly fields: FieldChoices;
  /** Without it the apps use their built-in address form. */
  readonly addresses?: AppCountry['address_2_0'];
}

const ENGLISH_LABELS = ['House/Door No', 'Apartment', 'Street', 'City'] as const;
const SPANISH_LABELS = ['Número', 'Interior', 'Calle', 'Ciudad'] as const;

const SEEDS: readonly [CountrySeed, ...CountrySeed[]] = [
  {
    id: 1,
    name: 'United Kingdom',
    shortName: 'UK',
    iso: 'GB',
    code: 826,
    phoneCode: 44,
    miles: true,
    currency: [1, 'Pound', '£', 'GBP'],
    languages: ['en-gb', 'en-us', 'zh', 'zh-hant', 'es', 'fr'],
    at: ['53.062790', '-2.202990'],
    franchise: [2465, 794891],
    fields: {
      postcode: 'uk',
      phone: 'uk',
      labels: ['House/Door No.', 'Flat', 'Address', 'City'],
      area: '',
      search: ['postcode', 'Enter your Postcode'],
    },
  },
  {
    id: 2,
    name: 'Ireland',
    shortName: 'IRE',
    iso: 'IE',
    code: 372,
    phoneCode: 353,
    miles: false,
    currency: [0, 'Euro', '€', 'EUR'],
    languages: ['en-gb', 'en-us', 'es', 'fr'],
    at: ['53.142400', '-7.692100'],
    franchise: [2462, 852293],
    fields: {
      postcode: 'uk',
      phone: 'uk',
      labels: ENGLISH_LABELS,
      area: 'County',
      search: ['address', 'Enter Your Area'],
    },
  },
  {
    id: 3,
    name: 'Australia',
    shortName: 'AUS',
    iso: 'AU',
    code: 36,
    phoneCode: 61,
    miles: false,
    currency: [6, 'AU Dollar', '$', 'AUD'],
    languages: ['en-au', 'en-gb', 'zh', 'zh-hant'],
    at: ['-26.1772288', '133.4170119'],
    franchise: [2459, 852235],
    addresses: AUSTRALIAN_ADDRESSES,
    fields: {
      postcode: 'fourDigits',
      phone: 'au',
      labels: ENGLISH_LABELS,
      area: 'State',
      search: ['address', 'Enter Your Area'],
    },
  },
  {
    id: 4,
    name: 'New Zealand',
    shortName: 'NZ',
    iso: 'NZ',
    code: 554,
    phoneCode: 64,
    miles: false,
    currency: [7, 'NZ Dollar', '$', 'NZD'],
    languages: ['en-gb', 'en-au', 'zh', 'zh-hant'],
    at: ['-42.6656729', '172.4344171'],
    franchise: [2460, 852289],
    fields: {
      postcode: 'fourDigits',
      phone: 'nz',
      labels: ENGLISH_LABELS,
      area: 'State',
      search: ['address', 'Enter Your Area'],
    },
  },
  {
    id: 7,
    name: 'United States',
    shortName: 'USA',
    iso: 'US',
    code: 840,
    phoneCode: 1,
    miles: true,
    currency: [3, 'US Dollar', '$', 'USD'],
    languages: ['en-us', 'es', 'fr'],
    at: ['37.09024', '-95.712891'],
    franchise: [2461, 852291],
    fields: {
      postcode: 'zip',
      phone: 'tenDigits',
      labels: ENGLISH_LABELS,
      area: 'State',
      search: ['address', 'Enter Your Area.'],
    },
  },
  {
    id: 8,
    name: 'Mexico',
    shortName: 'MEX',
    iso: 'MX',
    code: 484,
    phoneCode: 52,
    miles: false,
    currency: [9, 'Mexican Peso', '$', 'MXN'],
    languages: ['es', 'en-us'],
    at: ['23.634501', '-102.552784'],
    franchise: [2463, 852301],
    fields: {
      postcode: 'zip',
      phone: 'tenDigits',
      labels: SPANISH_LABELS,
      area: 'Estado',
      search: ['address', 'Introduce tu zona'],
    },
  },
  {
    id: 9,
    name: 'Guatemala',
    shortName: 'GUA',
    iso: 'GT',
    code: 320,
    phoneCode: 502,
    miles: false,
    currency: [10, 'Quetzal', 'Q', 'GTQ'],
    languages: ['es', 'en-us'],
    at: ['15.783471', '-90.230759'],
    franchise: [2464, 852302],
    fields: {
      postcode: 'zip',
      phone: 'eightDigits',
      labels: SPANISH_LABELS,
      area: 'Departamento',
      search: ['address', 'Introduce tu zona'],
    },
  },
];

function languages([first, ...others]: CountrySeed['languages']) {
  return {
    default: { ...LANGUAGES[first], default: true },
    options: others.map((code) => LANGUAGES[code]),
  };
}

/** Everything that a country decides, as the app asks for it when it starts. */
function countryRecord(seed: CountrySeed) {
  const { id, name, iso, code } = seed;
  const flag = iso.toLowerCase();
  const [value, currency, symbol, currencyIso] = seed.currency;
  const [latitude, longitude] = seed.at;
  const [franchiseId, store_id] = seed.franchise;

  return {
    api_version: 'v2022_05_05',
    country: {
      id,
      name,
      code,
      iso,
      flag,
      alias: name.toLowerCase(),
      short_name: seed.shortName,
      phone_code: seed.phoneCode,
      syncInitialConfig: 0,
      distance_type: seed.miles ? 'miles' : 'kms',
      distance_label: seed.miles ? 'mi' : 'km',
    },
    region: { id },
    currency: { id: value + 1, value, name: currency, symbol, iso: currencyIso },
    ...fieldRules(seed.fields),
    ...(seed.addresses && { address_2_0: seed.addresses }),
    map: { latitude, longitude, zoom_level: '5', available: true },
    config: {
      host: `yumvia.${flag === 'gb' ? 'uk' : flag}.test`,
      franchise: { id: franchiseId, store_id, name: 'Yumvia' },
      links: {
        app_store: {
          ios: 'https://apps.yumvia.test/ios',
          android: 'https://apps.yumvia.test/android',
        },
      },
      images: {
        logo_url: pictureUrl('brand', 'yumvia'),
        website_logo_url: pictureUrl('brand', 'yumvia'),
      },
    },
    franchise: { id: franchiseId },
    language: languages(seed.languages),
    password: { min_length: '8', max_length: '20' },
    phoneNumberValidation: { status: false },
    promotion_campaigns: { opt_in_opt_out_email: 'NO', opt_in_opt_out_sms: 'NO' },
    global_tip: { status: 'ENABLED' },
    // Percentages.
    driver_tip: [5, 10, 15],
    fallback: null,
    product_id: 4,

    animation_data: ANIMATION_ADDRESSES,
    // The others leave the page to the apps.
    ...(flag === 'gb' && { dynamic_order_tracking_config: ORDER_WIDGETS }),
    gamification_data: {
      stadium_url: pictureUrl('promotion', 'stadium-tall'),
      stadium_web_url: pictureUrl('promotion', 'stadium'),
      guess_score_image: pictureUrl('promotion', 'guess-the-score'),
    },
    marketing_promotion_banner: {
      status: 'DISABLED',
      url: pictureUrl('promotion', 'two-for-one-tall'),
    },
    animated_cuisines_banner: {
      status: 'ENABLED',
      takeaway_list_cuisines_position: 3,
      url: pictureUrl('promotion', 'what-are-you-in-the-mood-for'),
      web_url: pictureUrl('promotion', 'what-are-you-in-the-mood-for-wide'),
    },
    groceries_position: { status: 'ENABLED', position: 5 },
    zedara_integration_check: { status: 'DISABLED' },
    enable_paylorn_wallet_to_card: { status: 'DISABLED' },
  } satisfies AppCountry;
}

export type CountryRecord = ReturnType<typeof countryRecord>;

const FIRST = countryRecord(SEEDS[0]);
export const COUNTRIES: readonly CountryRecord[] = [FIRST, ...SEEDS.slice(1).map(countryRecord)];

/** By id; the first country for one that isn't served. */
export const countryOf = (id: number): CountryRecord =>
  COUNTRIES.find(({ country }) => country.id === id) ?? FIRST;

/** By its English name, its two-letter code or its short name, in any letter case. */
export function findCountry(word: string | undefined): CountryRecord | undefined {
  const wanted = word?.trim().toLowerCase();
  return COUNTRIES.find(({ country }) =>
    [country.alias, country.flag, country.short_name.toLowerCase()].some((name) => name === wanted),
  );
}
