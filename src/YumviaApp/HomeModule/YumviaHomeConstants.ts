/** Tells analytics which offer's button opened the location search. */
export const PROMOTION_DEALS_CONSTANTS = {
  PROMOTIONS_COUPON: 'promotions_coupon',
  PROMOTIONS_OFFER: 'promotions_offer',
} as const;
