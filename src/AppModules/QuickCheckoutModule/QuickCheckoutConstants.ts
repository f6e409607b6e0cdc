/** How an order is paid. */
export const PAYMENT_TYPE = {
  WALLET: 'WALLET',
  /** A saved card, with its CVV. */
  CARD_FROM_LIST: 'CARD_FROM_LIST',
  NEW_CARD: 'NEW_CARD',
  /** Paid like a new card; what users without an account start with. */
  CARD: 'CARD',
  CASH: 'CASH',
  APPLE_PAY: 'APPLE_PAY',
  /** The wallet's balance, and a saved card for the rest. */
  PARTIAL_PAYMENT: 'PARTIAL_PAYMENT',
  GOOGLE_PAY: 'GOOGLE_PAY',
  /** No way works. */
  OTHERS: 'OTHERS',
  /** The card to which a wallet's balance moves. */
  WALLET_TO_CARD: 'WALLET_TO_CARD',
} as const;

/** What the card gateway calls the device's wallets. */
export const CHECKOUT_PAYMENT_TYPE = { GOOGLE_PAY: 'googlepay', APPLE_PAY: 'applepay' } as const;

/** The checkout gateway's words for how a payment stands. */
export const CHECKOUT_STATUS = {
  AUTHORIZED: 'Authorized',
  AUTHORISED: 'Authorised',
  APPROVED: 'Approved',
  PENDING: 'Pending',
  DECLINED: 'Declined',
} as const;

/** The Adyen gateway's; a pending payment waits for the shopper at an address. */
export const ADYEN_STATUS = {
  AUTHORIZED: 'Authorized',
  AUTHORISED: 'Authorised',
  PENDING: ['Pending', 'ChallengeShopper', 'IdentifyShopper', 'RedirectShopper'],
  REFUSED: 'Refused',
} as const;

/** Words in which takeaways, slot lists and choices say how they are set. */
export const CONSTANTS = {
  YES: 'YES',
  NO: 'NO',
  ENABLED: 'ENABLED',
  DISABLED: 'DISABLED',
  TRUE: 'TRUE',
  IMMEDIATELY: 'IMMEDIATELY',
  PRE_ORDER: 'PRE ORDER',
  SKIP_CART: 'SKIPCART',
  ADVANCED: 'ADVANCED',
  /** Drivers come through the platform's own delivery service. */
  VANTOR_DELIVERY: 'VANTOR_DELIVERY',
  /** What a date that can't be read is written as. */
  INVALID_DATE: 'Invalid date',
} as const;

export const QUICK_CHECKOUT_SCREEN_KEYS = {
  QC_ADDRESS: 'QC_ADDRESS',
  PAYMENT: 'PAYMENT',
  DELIVERY_TIME: 'DELIVERY_TIME',
  AMOUNT: 'AMOUNT',
} as const;

export const CHECKBOX_CONSTANTS = { CHECKED: 'checked', UNCHECKED: 'unchecked' } as const;

/** What only adults may buy. */
export const LEGAL_AGE_CUISINES = {
  ALCOHOL: 'alcohol',
  TOBACCO: 'tobacco',
  CIGARETTE: 'cigarette',
} as const;

export const LEGAL_AGE_CUISINES_ARRAY: readonly string[] = Object.values(LEGAL_AGE_CUISINES);

/** Codes of a card payment that failed. */
export const TRANSACTION_FAILURE_CODE = {
  AVS_MISSING: 1005,
  EXCEEDS_AMOUNT: 1006,
  REDIRECT_NEW_CARD: 1010,
} as const;

export const FEES = { COMMISSION_FEE: 0.5, NO_FEE: 0 } as const;

/** In miles; takeaways up to this distance come first in the best-match order. */
export const BEST_MATCH_MIN_DISTANCE_VALUE = 3;

export const PAYMENT_BALANCE = '0.00';

/** Asks for the order behind a payment link. */
export const INSTANT_PAY = 'instantPay';

/** The fields of an advanced discount, as its flat record ends them. */
export const ADVANCED_DISCOUNTS_CONSTANTS = {
  TITLE: 'title',
  DESCRIPTION: 'description',
  PLATFORM: 'platform',
} as const;

export const NON_NUMERIC_REGEX_FOR_CVV = /[^0-9]/g;
export const SHORTEST_CVV = 3;

/** Kinds of questions that a takeaway asks at checkout. */
export const CUSTOM_CHECKOUT_FIELD_TYPES = {
  TEXT: 'text',
  DROPDOWN: 'select',
  CHECKBOX: 'checkbox',
  RADIO: 'radio',
} as const;

/** In days. */
export const DEFAULT_PREORDER_WEEK = 7;

export const USER_TYPES = { LOGGED_IN: 'LOGGED_IN', GUEST: 'GUEST' } as const;

/** What can be done with an order that a payment link names. */
export const PBL_ORDER_STATUS = {
  READY_TO_PAY: 'READY_TO_PAY',
  EXPIRED_ORDER: 'EXPIRED_ORDER',
  ALREADY_PAID: 'ALREADY_PAID',
  INVAILD_ORDER: 'INVAILD_ORDER',
} as const;
