/** The direction in which an item's quantity changes. */
export const ADD_BUTTON_CONSTANT = { ADD: 'ADD', MINUS: 'MINUS' } as const;

export const ADD_BUTTON_VIEW_ID = {
  PLUS_BUTTON: 'PlusButton',
  MINUS_BUTTON: 'MinusButton',
  ADD_BUTTON: 'AddButton',
  COUNT_TEXT: 'CountText',
  REMOVE_BUTTON: 'RemoveButton',
} as const;

/** How an order that is paid by link shows: as the link's own page, or in the app. */
export const PBL_VIEW_TYPE = { WEB: 'web', NATIVE: 'native' } as const;

/** The kinds of update of the whole basket. */
export const BASKET_UPDATE_TYPE = {
  VIEW: 'view',
  COUPON: 'coupon',
  ADDRESS: 'address',
  ORDER_TYPE: 'order_type',
  ALLERGY_INFO: 'allergy_info',
  SWIPE_CHECKOUT: 'swipe_checkout',
  NEW_BASKET: 'new_basket',
  GIFT_CARD: 'gift_card',
  CUSTOM_BASKET_FIELDS: 'custom_basket_fields',
} as const;

/** Offer codes, kinds of price rows, coupon words and tip choices. */
export const BasketConstants = {
  CHECKOUT_CLICKED: 'CHECKOUT_CLICKED',
  COUPON_APPLIED: 'coupon_applied',
  BOGOF: 'BOGOF',
  BOGOH: 'BOGOH',
  FREE_ITEM: 'FREEITEM',
  FREE: 'FREE',
  NONE: 'NONE',
  DISCOUNT: 'discount',
  CASH_DISCOUNT: 'cash_discount',
  COUPON_PLATFORM: 'MOBILE',
  COUPON_EXPIRED: 'has expired',
  COUPON_NOT_APPLICABLE_POSTCODE: 'is not applicable for this postcode',
  COUPON_NOT_EXIST: 'does not exists',
  COUPON_AVAILABLE: 'Coupon is available',
  PERCENT: 'PERCENT',
  AMOUNT: 'AMOUNT',
  OTHERS: 'Other',
  NO_TIP: 'No Tip',
  ONLINE: 'online',
  DESKTOP: 'DESKTOP',
} as const;

/** The screen part of the basket's test ids. */
export const SCREEN_NAME = {
  BASKET_SCREEN: 'basket_screen',
  FREE_ITEM_LIST: 'free_item_list',
  BASKET_LIST: 'basket_list',
  HOME_SCREEN: 'home_screen',
  DRIVER_TIP_SCREEN: 'driver_tip_screen',
  PBL_SCREEN: 'universal_pbl_screen',
} as const;

/** What the server accepts in an instruction or an allergy note. */
export const INSTRUCTION_REGEX_PATTERN = /^[A-Za-z0-9\s\\~#%@&*^£$[\]{},.?:\-<>/'"!();’”“€=+]+$/;

/** In characters, unless the app's switches say otherwise. */
export const DEFAULT_MAX_INSTRUCTIONS_LIMIT = 250;
