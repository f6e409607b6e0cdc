export const BOOL_CONSTANT = { YES: 'YES', NO: 'NO' } as const;

/** Field labels as the country configuration writes them. */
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
