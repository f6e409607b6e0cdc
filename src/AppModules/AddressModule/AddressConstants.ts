export const BOOL_CONSTANT = { YES: 'YES', NO: 'NO' } as const;

/** Field labels as the country configuration writes them, and a few words of an address. */
export const ADDRESS_FIELDS = {
  HOUSE_NO: 'House No.',
  HOUSE_NO1: 'House No',
  FLAT: 'Flat',
  POSTCODE: 'Postcode',
  POSTCODE1: 'PostCode',
  ZIPCODE: 'Zip Code',
  EIRCODE: 'Eircode',
  APARTMENT: 'Apartment',
  STREET: 'Street',
  CITY: 'City',
  STATE: 'State',
  FLAT_APARTMENT: 'Flat/Apartment',
  NEIGHBORHOOD: 'Neighborhood',
  NEIGHBORHOOD_MUNICIPALITY: 'Neighborhood , Municipality',
  ADDRESS: 'Address',
  OTHERS: 'others',
  APPROXIMATE: 'APPROXIMATE',
  PRECISE: 'PRECISE',
  House: 'House',
  Office: 'Office',
} as const;

export const COUNTRY_NAME = {
  AUSTRALIA: 'Australia',
  NEW_ZEALAND: 'New Zealand',
  UNITED_STATES: 'United States',
  IRELAND: 'Ireland',
  UNITED_KINGDOM: 'United Kingdom',
} as const;

/** Versions of the menu that the third menu interface serves. */
export const MENU_V3_VERSION: readonly string[] = ['3', '3.1'];
export const MENU_V3_5_VERSION = '3.5';

/** What the address screens were opened for, and from where. */
export const ADDRESS_FORM_TYPE = {
  ADD: 'add',
  EDIT: 'edit',
  ADD_SELECTED_ADDRESS: 'add_selected_address',
  ADDRESS_LOOKUP_WITH_PREFILL: 'address_lookup_with_prefill',
  YES: 'YES',
  SEARCH_TAKEAWAY: 'search_takeaway',
  SEARCH_TAKEAWAY_ADD: 'search_takeaway_add',
  QC: 'QC',
  TA_SEARCH_ADDRESS_SAVE: 'TA_search_address_save',
  ASK_FOR_POSTCODE_MODAL: 'Ask_For_PostCode_Modal',
  CHECKOUT: 'checkout',
  ADDRESS_BOOK: 'address_book',
} as const;

export const POSTCODE_LOOKUP_API_STATUS = {
  NOT_TRIGGERED: 'NOT_TRIGGERED',
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
} as const;

export const DELIVERY_FOR = {
  LOCATION: 'location',
  POSTCODE: 'postcode',
  ADDRESS: 'address',
  AREA: 'area',
} as const;

/** Stands for the id of an address that has none, where one is marked as not delivered to. */
export const PARTIAL_DELIVERY_ADDRESS = 'partial_delivery_address';

/** What the state keeps of a delivery lookup that brought neither a yes nor a no. */
export const NO_DELIVERY_ANSWER = 'Network Error';

/** Begins the ids of the addresses that are kept on the device while nobody is signed in. */
export const GUEST_ADDRESS = 'guest_address';

/** Finds takeaways without a place lookup and at any distance. */
export const VALID_TEST_POSTCODE = 'AA1 1AA';

export const ADDRESS_TYPES = {
  SAVED_ADDRESS: 'saved_address',
  NEAR_BY_ADDRESS: 'naer_by_address',
} as const;

/** Kinds of the parts of a geocoded place. */
export const MAP_CONTAINER_CONSTANTS = {
  POSTAL_CODE: 'postal_code',
  COUNTRY: 'country',
  POSTAL_TOWN: 'postal_town',
  ROUTE: 'route',
  ADMIN_AREA_2: 'administrative_area_level_2',
  ADMIN_AREA_1: 'administrative_area_level_1',
  LOCALITY: 'locality',
  STREET_NUMBER: 'street_number',
  SUB_LOCALITY_1: 'sublocality_level_1',
  SUB_PREMISE: 'subpremise',
} as const;

/** The label of the field for the house or door number. */
export const HOUSE_DOOR_NO = 'HOUSE_DOOR_NO';

/** The building types that an address line doesn't name. */
export const DELIVERY_ADDRESS_BUILDING_TYPE = { HOUSE: 'HOUSE', OTHERS: 'OTHERS' } as const;

export const labelSuggestions = { Home: 'Home', Office: 'Office', Other: 'Other' } as const;

/** How far the pin may be moved from its place, in metres, unless the country says otherwise. */
export const circleRadius = 200;

/** The span of a map for each unit of pixel density, on small screens and on larger ones. */
export const MAP_DELTA_VALUE = 0.00055;
export const MAP_BROWSER_VALUE = 0.0011;

/** The span of the small map on the address form. */
export const MAP_DELTA_VALUES = { deltaLat: 0.0003, deltaLng: 0.0003 } as const;

export const MAP_TYPE = { STANDARD: 'standard', HYBRID: 'hybrid' } as const;

export const WEB_MAP_OPTIONS = {
  fullscreenControl: false,
  streetViewControl: false,
  zoomControl: true,
} as const;

export const PERMISSION_CONSTANTS = {
  ENABLE_GPS: 'Please enable your device GPS for better experience',
  ENABLE_PERMISSION: 'Tap on to enable permissions for better experience',
  // What a failed position request says when the device's location is switched off.
  NO_GPS_MESSAGE_1: 'No location provider available.',
  NO_GPS_MESSAGE_2: 'Location services disabled.',
  NO_GPS_MESSAGE_3: 'Location settings are not satisfied.',
  NO_GPS_MESSAGE_4: 'Location service is turned off',
} as const;
