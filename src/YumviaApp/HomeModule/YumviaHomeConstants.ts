export const HOME_CONSTANTS = {
  POSTCODE_TIMEOUT: 1000,
  SEARCH_ADDRESS: 'address',
  ENTER_POSTCODE: 'Enter your Postcode',
  ENTER_AREA: 'Enter your Area',
} as const;

/** Tells analytics which offer's button opened the location search. */
export const PROMOTION_DEALS_CONSTANTS = {
  PROMOTIONS_COUPON: 'promotions_coupon',
  PROMOTIONS_OFFER: 'promotions_offer',
} as const;
