/** The direction in which an item's quantity changes. */
export const ADD_BUTTON_CONSTANT = { ADD: 'ADD', MINUS: 'MINUS' } as const;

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

/** Texts of the service's refusals that mean more than a message to show. */
export const BASKET_ERROR_MESSAGE = {
  INVALID_CART: 'Request Order resource cannot be found',
  INVALID_ORDER_ITEM: 'Request OrderItem resource cannot be found',
  INVALID_ITEM: 'Request Item resource cannot be found',
  EXCLUDE_FREE: "Trying to get property 'exclude_free' of non-object",
  /** Looked for within the message in lower case. */
  API_PARAMS_MISSING_ERROR: 'request missing required params',
  PHONE_NO_REQUIRED: 'The phone field is required.',
  ADD_VALID_PHONE_NUMBER: 'Please add a valid phone number.',
  INVALID_ORDER_ID_FOR_USER: 'Request OrderArchive resource cannot be found',
  INVALID_ORDER_ID_FOR_GUEST_USER:
    'User is not authorized to access this resource with an explicit deny',
} as const;

/** In any case; the basket then asks for another address. */
export const ADDRESS_ERROR_MESSAGE = 'Sorry, we are unable to deliver to this address';

/** Which of the basket's discounts are wanted. */
export const CART_DISCOUNTS_FILTER = {
  COMPLETE: 'onlyTrue',
  INCOMPLETE: 'onlyFalse',
  NOT_FROM_DEALS: 'notFromDeals',
  ALL_BUT_INCOMPLETE: 'notFalse',
} as const;

/** Why an order can't be paid in cash. */
export const DISABLE_CASH_FOR = {
  ALCOHOL: 'alcohol',
  TPI_DELIVERY: 'tpi_delivery',
  /** The look-up's word for a driver of an outside firm. */
  DELIVERY_BY_TPI_DRIVER: '1',
} as const;

/** The headings that the basket's comments may carry. */
export const BASKET_INSTRUCTION = {
  ADDITIONAL_INFO: 'Additional Info',
  INSTRUCTION: 'Instruction',
} as const;

/** The coupon is for signed-in users only. */
export const COUPON_NEEDS_SIGNIN_ERROR_CODE = 4032;

/** Of a coupon's row: the order is free of tax. */
export const TAX_EXEMPT_MSG_CODE = 3301;

/** Minutes after midnight: the end of a business day, and of the calendar's. */
export const TIME_SLOT = { CUT_OFF_5: 300, HR_24: 1440 } as const;

/** The basket's source where no other is known. */
export const DEEP_LINKING = 'deep_linking';

/** Says that a suggestion was added from the basket. */
export const BASKET = 'basket';

/** Beside the header, what the basket's list leaves free of the window's height. */
export const TOTAL_VERTICAL_MARGIN_BASKET = 52;
