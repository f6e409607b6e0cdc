/** How long the first screen waits for a precise fix, in milliseconds. */
export const ADDRESS_FETCH_TIMEOUT = 3000;

export const PERMISSION_STATUS = {
  BLOCKED: 'blocked',
  DENIED: 'denied',
  LIMITED: 'limited',
} as const;

export const LOCATION_FETCH_SCREEN_STATE = {
  INITIALIZE_LOCATION_SEARCH: 'INITIALIZE_LOCATION_SEARCH',
  FINDING_CURRENT_LOCATION: 'FINDING_CURRENT_LOCATION',
  SEARCHING_POSTCODE_FROM_LAT_LNG: 'SEARCHING_POSTCODE_FROM_LAT_LNG',
  DELIVERY_TO: 'DELIVERY_TO',
} as const;

/** Of the search's row for the current location. */
export const LOCATION_SEARCH_SCREEN_STATE = {
  ENABLE_LOCATION: 'ENABLE_LOCATION',
  FETCH_LOCATION: 'FETCH_LOCATION',
  FETCHING_YOUR_LOCATION: 'FETCHING_YOUR_LOCATION',
  FETCH_LOCATION_SUCCESS: 'FETCH_LOCATION_SUCCESS',
  FETCH_LOCATION_FAILURE: 'FETCH_LOCATION_FAILURE',
} as const;

/** Test ids of the screens that ask for the location and fetch it. */
export const VIEW_ID = {
  DELIVERY_TO_TEXT: 'delivery_to_text',
  FETCHING_ADDRESS_TEXT: 'fetching_address_text',
  ENABLE_DEVICES_LOCATION_TEXT: 'enable_devices_location_text',
  ENABLE_DEVICES_LOCATION_TEXT_CLICK: 'enable_devices_location_text_click',
  ENTER_MANUALLY_TEXT: 'enter_manually_text',
  ENTER_MANUALLY_TEXT_CLICK: 'enter_manually_text_click',
  WHATS_YOUR_LOCATION_TEXT: 'whtas_your_location_text',
  WE_NEED_YOUR_LOCATION_TEXT: 'we_need_your_location_text',
} as const;
