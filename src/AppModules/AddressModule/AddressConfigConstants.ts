/*
 * Holds the built-in address settings used where a country's configuration is silent: the form of
 * each building type, one-line templates, map centres and the paths that turn a geocoded place
 * into an address. Small builders assemble the form fields, and `address_2_0` gathers most of the
 * result into one record that the selectors read key by key. Everything is built once at load and
 * shared by reference, so a caller must copy an object before changing it.
 */
import type {
  AddressConfig,
  AddressCountryConfig,
  AddressFieldSpec,
  AddressMapping,
  FullAddressMapping,
  ReviewKeys,
} from './AddressConfigModels';
import { HOUSE_DOOR_NO, labelSuggestions } from './AddressConstants';

/**
 * The two lookaheads refuse zeros alone, so "0", "00" and "0.0" fail while "10" passes. The text
 * must then be letters, digits and spaces, or begin and end with a letter or digit: "12-14" passes
 * by the second branch, "12-" by neither.
 */
const HOUSE_NUMBER: AddressFieldSpec = {
  label: HOUSE_DOOR_NO,
  type: 'house_number',
  required: true,
  onEdit: false,
  reg_ex:
    '^(?!0+$)(?!0.0+$)([0-9a-zA-Z ]{1,}$|[0-9a-zA-Z]{1}[0-9a-zA-Z -.,&:_\\/]{0,}[0-9a-zA-Z]{1}$)',
};

const optional = (label: string, type: AddressFieldSpec['type']): AddressFieldSpec => ({
  label,
  type,
  required: false,
  onEdit: true,
});

/**
 * The details go between the house number and the street, so Hotel yields house number, hotel
 * name, room, street, city, postcode. With no details, as for House, the four required fields
 * remain.
 */
const formWith = (...details: AddressFieldSpec[]): readonly AddressFieldSpec[] => [
  HOUSE_NUMBER,
  ...details,
  { label: 'STREET', type: 'address_line1', required: true, onEdit: false },
  { label: 'CITY', type: 'address_line2', required: true, onEdit: false },
  { label: 'POSTCODE', type: 'postcode', required: true, onEdit: false, onChangeCheck: true },
];

const MORE_INFORMATION = optional('ADDITIONAL_ADDRESS_INFORMATION', 'additional_info');

/**
 * Spreads a copy so that only this list gets `onEdit: false`; the entry inside `address_2_0` keeps
 * true.
 */
export const ADDITIONAL_INFO: readonly AddressFieldSpec[] = [
  { ...MORE_INFORMATION, onEdit: false },
];

export const ADDRESS_COMMON_FIELDS: readonly AddressFieldSpec[] = [
  { ...optional('ADDRESS_LABEL', 'label'), suggestions: Object.values(labelSuggestions) },
  { ...optional('INSTRUCTION_FOR_DELIVERY_PERSON', 'delivery_instructions'), modified_ui: true },
];

// biome-ignore lint/suspicious/noTemplateCurlyInString: countries write their templates this way
const ONE_LINE = '${house_number} ${address_line1}, ${address_line2}, ${postcode}';

export const FULL_ADDRESS_MAPPING: FullAddressMapping = {
  House: ONE_LINE,
  Hotel: ONE_LINE,
  Apartment: ONE_LINE,
  Office: ONE_LINE,
  Others: ONE_LINE,
  Default: ONE_LINE,
};

/**
 * Coordinates stay texts, so whoever calculates with them must convert them first.
 */
const centredAt = (latitude: string, longitude: string): AddressCountryConfig => ({
  latitude,
  longitude,
  FULL_ADDRESS_MAPPING,
});

/**
 * `Required` lets the selectors read any built-in key without a check. The two omitted keys get
 * their defaults in the selectors instead.
 */
type BuiltInConfig = Required<
  Omit<AddressConfig, 'address_validation_and_reverse_mapping' | 'reverse_address_form_obj_keys'>
>;

/** Stands in for what a country's own record leaves out. */
export const address_2_0: BuiltInConfig = {
  dynamic_fields: {
    House: formWith(),
    Apartment: formWith(
      optional('APARTMENT_NAME', 'apartment_name'),
      optional('APT_UNIT_FLOOR', ['suit_floor_door_no']),
      optional('BUILDING_NAME', 'building_name'),
      optional('ENTRY_CODE', 'entry_code'),
    ),
    Office: formWith(
      optional('BUSINESS_NAME', 'business_name'),
      optional('SUITE_FLOOR_DOOR_NO', ['suit_floor_door_no']),
    ),
    Hotel: formWith(optional('HOTEL_NAME', 'hotel_name'), optional('ROOM_FLOOR', ['room_floor'])),
    Others: formWith(
      optional('APT_SUITE_FLOOR_DOOR_NO', ['apt_suit_floor_door_no']),
      optional('BUSINESS_BUILDING_NAME', 'building_name'),
    ),
  },
  additional_info: [MORE_INFORMATION],
  additional_common_fields: ADDRESS_COMMON_FIELDS,
  reversed_mapping_rules: { Hotel: [], House: [], Apartment: [], Office: [] },
  address_country_configs: {
    1: centredAt('51.5281778', '-0.4319289'),
    2: centredAt('53.199234669563985', '-8.121044586318675'),
    3: centredAt('-24.570809962668626', '133.15216080609733'),
    4: centredAt('-43.311799426375636', '171.27353277812793'),
    7: centredAt('39.83309209605415', '-103.42036852643001'),
    10: centredAt('55.378051', '-3.435973'),
    11: centredAt('55.378051', '-3.435973'),
  },
  auto_search_type: 'address',
  map_radius: '200',
  flatExclude: [
    'house_number',
    'address_line1',
    'address_line2',
    'postcode',
    'additional_info',
    'label',
    'delivery_instructions',
    'entry_code',
    'latitude',
    'location_accuracy',
    'longitude',
    'instructions',
    'place_id',
    'building_type',
  ],
};

/**
 * Four fields are shown, but a difference in the postcode alone counts in the comparison.
 */
export const REVERSE_LOOKUP_ADDRESS_FORM_MAPPING_KEYS: ReviewKeys = {
  form_address_keys: ['house_number', 'address_line1', 'address_line2', 'postcode'],
  compare_address_keys: ['postcode'],
};

/**
 * Prefixes each kind of place part, so `parts('route')` gives
 * `['address_components.types.route']`.
 */
const parts = (...types: string[]) => types.map((type) => `address_components.types.${type}`);

/**
 * Each inner list is one alternative. For `town` the two differ just in their last path,
 * `postal_town` against `political`.
 */
export const ADDRESS_MAPPING_DEFAULT: AddressMapping = {
  house_number: {
    map: [
      parts('subpremise', 'premise', 'street_number'),
      parts('plus_code'),
      parts('street_number'),
    ],
  },
  postcode: { map: [parts('postal_code')] },
  town: {
    map: [
      parts('sublocality_level_1', 'neighborhood', 'locality', 'postal_town'),
      parts('sublocality_level_1', 'neighborhood', 'locality', 'political'),
    ],
  },
  street: { map: [parts('route')] },
  state: { map: [['administrative_area_level_2', 'administrative_area_level_1']] },
  flat: { map: [parts('subpremise', 'premise')] },
  instructions: { map: [['formatted_address']] },
};

/** The name that each mapped field has in the app's own addresses. */
export const appaddmap = {
  street: 'address_line1',
  state: 'area',
  postcode: 'postCode',
  town: 'address_line2',
  house_number: 'doorNo',
  flat: 'flat',
} as const;

export const addressSrcKey = { short_name: 'short_name', long_name: 'long_name' } as const;
