export const USER_TYPES = { LOGGED_IN: 'LOGGED_IN', GUEST: 'GUEST' } as const;

/** What can be done with an order that a payment link names. */
export const PBL_ORDER_STATUS = {
  READY_TO_PAY: 'READY_TO_PAY',
  EXPIRED_ORDER: 'EXPIRED_ORDER',
  ALREADY_PAID: 'ALREADY_PAID',
  INVAILD_ORDER: 'INVAILD_ORDER',
} as const;

/** Takeaways up to this distance come first in the best-match order. */
export const BEST_MATCH_MIN_DISTANCE_VALUE = 3;

/** What only adults may buy. */
export const LEGAL_AGE_CUISINES = {
  ALCOHOL: 'alcohol',
  TOBACCO: 'tobacco',
  CIGARETTE: 'cigarette',
} as const;

export const CONSTANTS = { PRE_ORDER: 'PRE ORDER' } as const;

export const VIEW_ID = {
  ADD_ADDRESS_BUTTON: 'add_address_button',
  PROCEED_BUTTON: 'proceed_button',
  SAVED_ADDRESS_TOUCHABLE: 'saved_address_touchable',
  ADDRESS_SELECTION_RADIO_BUTTON: 'address_selection_radio_button',
  DELIVERY_NOT_AVAILABLE_TEXT: 'delivery_not_available_text',
  ADDRESS_TEXT: 'address_text',
} as const;
