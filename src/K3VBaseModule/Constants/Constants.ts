/*
 * Gathers the words, sizes and patterns that screens, network code and search-engine texts share.
 * Several tables come with a union type made from their values, so a function can accept exactly
 * those values and the compiler rejects a misspelt one. Other tables hold words set outside this
 * code, such as font names and the results of typeof, and these must keep their exact spelling and
 * case. Addresses and host names are taken from OUTSIDE_LINKS when the module loads.
 */
import { OUTSIDE_LINKS } from './AppConstants';

/** Status words of the back end and of payment services; always compared exactly. */
export const Constants = {
  SUCCESS: 'success',
  FAILED: 'failed',
  ENABLED: 'ENABLED',
  DISABLED: 'DISABLED',
  NA: 'NA',
  SESSION_SKIPPED: 'SESSION_SKIPPED',
  CHALLENGED: 'challenged',
  BANNED: 'BANNED',
  ACTIVE: 'ACTIVE',
  SUCCEEDED: 'Succeeded',
  CANCELLED: 'cancelled',
} as const;

/**
 * EVENT_NAME is a nested object among plain strings, so a union made from this table's values
 * would not be a union of strings.
 */
export const NETWORK_CONSTANTS = {
  API_ERROR: 'API_ERROR',
  NETWORK_ERROR: 'NETWORK_ERROR',
  AUTHORIZATION_ERROR: 'AUTHORIZATION_ERROR',
  EVENT_NAME: { API_ERROR_RESPONSE: 'APIErrorResponse' },
  ERROR: 'Error',
  ERROR_STATUS: 'ErrorStatus',
} as const;

/** How far the data of a screen is. */
export const UI_STATE_TYPES = {
  INITIAL: 0,
  LOADING: 1,
  FAILURE: 2,
  SUCCESS: 3,
  EMPTY: 4,
} as const;
/**
 * The union of the numbers 0 to 4. INITIAL is 0 and so counts as false; compare with the constant
 * instead of testing for truth.
 */
export type LoadState = (typeof UI_STATE_TYPES)[keyof typeof UI_STATE_TYPES];

export const MESSAGE_ICON = {
  DANGER: 'danger',
  SUCCESS: 'success',
  WARNING: 'warning',
  INFO: 'info',
} as const;
/**
 * Accepts the lower-case values, so 'danger' fits and the key 'DANGER' doesn't.
 */
export type MessageIcon = (typeof MESSAGE_ICON)[keyof typeof MESSAGE_ICON];

/**
 * Each weight is a font family of its own, so text gets bolder by changing the family, as
 * CountryFlag does with BOLD. Note the small b in 'Lato-Semibold'.
 */
export const FONT_FAMILY = {
  MEDIUM: 'Lato-Medium',
  REGULAR: 'Lato-Regular',
  SEMI_BOLD: 'Lato-Semibold',
  LIGHT: 'Lato-Light',
  THIN: 'Lato-Thin',
  BOLD: 'Lato-Bold',
  BLACK: 'Lato-Black',
  HEAVY: 'Lato-Heavy',
} as const;

export const DIMENSION_MODES = {
  IS_LARGE_SCREEN_MODE: 'isLargeScreenMode',
  IS_TABLET_LANDSCAPE_MODE: 'isTabletLandscapeMode',
  IS_TABLET_PORTRAIT_MODE: 'isTabletPortraitMode',
  IS_SMALL_SCREEN_MODE: 'isSmallScreenMode',
} as const;
/**
 * The union of the camel-case values, such as 'isTabletPortraitMode', not of the upper-case keys.
 */
export type DimensionMode = (typeof DIMENSION_MODES)[keyof typeof DIMENSION_MODES];

/**
 * Overlaps with TABLET_PORTRAIT_MAXIMUM: a width of 1050 is above this limit and still below 1080,
 * so width alone can't tell the two modes apart.
 */
export const LARGE_SCREEN_WIDTH = 1024;
export const TABLET_PORTRAIT_MAXIMUM = 1080;
/**
 * With SMALL_SCREEN_WIDTH this leaves a band from 530 to 728 that lies between the two limits.
 */
export const TABLET_SCREEN_WIDTH = 728;
export const SMALL_SCREEN_WIDTH = 530;

/**
 * Read-only tuples to the compiler, so a parameter typed as a mutable array rejects them; spread
 * one into a new array there.
 */
export const SAFE_AREA_CONSTRAINTS = {
  POSITION: ['top', 'left', 'right', 'bottom'],
  POSITION_NO_BOTTOM: ['top', 'left', 'right'],
  POSITION_NO_TOP_BOTTOM: ['left', 'right'],
} as const;

/** Where haptic feedback is given; also the keys of the country's haptic options. */
export const HapticFrom = {
  ITEM_ADDED: 'item_added',
  ADDON_ADDED: 'addon_added',
  ORDER_PLACED: 'order_placed',
  TAKEAWAY_ITEM_CLICKED: 'takeaway_item_clicked',
  ADD_TO_BASKET_WITHOUT_ITEM_SELECTED: 'add_to_basket_without_item_selected',
  ADD_ON_NOT_SELECTED: 'add_on_not_selected',
  TEXT_INPUT_ERROR: 'text_input_error',
  BOTTOM_TAB_OPTION_SELECTED: 'bottom_tab_option_selected',
  CUISINE_CLICKED: 'cuisine_clicked',
  FILTER_OPTION_CLICKED: 'filter_option_clicked',
  SORT_OPTION_CLICKED: 'sort_option_clicked',
  NONE: 'none',
} as const;
/**
 * Made from the values, which double as option keys, so renaming a value also changes which option
 * is looked up. 'none' belongs to the union, and a switch over it needs a case for that too.
 */
export type HapticSource = (typeof HapticFrom)[keyof typeof HapticFrom];

/**
 * Camel-case names of the feedback itself, while HapticFrom names the place that asks for it; the
 * two are not interchangeable.
 */
export const HapticType = {
  NOTIFICATION_SUCCESS: 'notificationSuccess',
  IMPACT_LIGHT: 'impactLight',
} as const;

/** Test ids that the UI kit joins with a screen's name. */
export const VIEW_ID = {
  ADDON_BUTTON: 'addon_button',
  ADDON_TEXT: 'addon_text',
  TIMER_TEXT: 'timer_text',
  MODAL_TITLE_TEXT: 'title',
  MODAL_DESCRIPTION_TEXT: 'description',
  MODAL_NEGATIVE_BUTTON: 'negativeButton',
  MODAL_POSITIVE_BUTTON: 'positiveButton',
  DELETE_POPUP_MODAL_CLOSE_ICON: 'delete_popup_modal_close_icon',
  CURRENT_LOCATION_SECTION: 'current_location_section',
  PREFIX: 'prefix',
  ERROR_MESSAGE: 'error_message',
  LABEL: 'label',
  FRANCHISE_HOME_PAGE_SHIMMER_1: 'franchise_home_page_1',
  FRANCHISE_HOME_PAGE_SHIMMER_2: 'franchise_home_page_2',
  FRANCHISE_HOME_PAGE_SHIMMER_3: 'franchise_home_page_3',
  FRANCHISE_HOME_PAGE_SHIMMER_4: 'franchise_home_page_4',
  PREFIX_VIEW: 'prefix_view',
  DELIVERY_TEXT: 'delivery_text',
  COLLECTION_TEXT: 'collection_text',
  CLOSE_TEXT: 'close_text',
  WAIT_TIME: 'wait_time',
  STORE_STATUS_INDICATOR: 'store_status_indicator',
  CHECKOUT_SECTION: 'checkout_section',
  CHECKOUT_SECTION_CARD: 'checkout_section_card',
  DELIVERY_NOT_AVAILABLE_TEXT: 'delivery_not_available_text',
  ENTER_ADDRESS_BUTTON: 'enter_address_button',
  ADD_ADDRESS_MESSAGE: 'add_address_message',
  ADD_ADDRESS_TEXT: 'add_address_text',
  ADD_ADDRESS_HELP_TEXT: 'add_address_help_text',
  ADD_ADDRESS_BUTTON: 'add_address_button',
  ADD_ADDRESS_SECTION_HEADER: 'add_address_section_header',
  GIFT_CARD_WEBVIEW_COMPONENT: 'gift_card_webview_component',
  SEARCH_ICON: 'search_icon',
  SEARCH_BAR_TEXT_INPUT: 'search_bar_text_input',
  GPS_ICON: 'gps_icon',
  CLOSED_ICON_TOUCHABLE: 'closed_icon_touchable',
  SEARCH_WITH_GPS_CONTAINER: 'search_with_gps_container',
  SEARCH_HEADER_CONTAINER: 'search_header_container',
  SEARCH_INPUT_CONTAINER: 'search_input_container',
  GIFT_CARD_REDEEM_NOW_BUTTON: 'gift_card_redeem_now_button',
  GIFT_CARD_REDEEM_STEPS_TEXT: 'gift_card_redeem_steps_text',
  GIFT_CARD_REDEEM_STEPS_TEXT_COUNT: 'gift_card_redeem_steps_text_count',
  HOW_TO_REDEEM_TEXT: 'how_to_redeem_text',
  GIFT_CARD_POPUP_MODAL_CLOSE_ICON: 'gift_card_redeem_popup_close_icon',
} as const;

/** Reasons that the back end gives for an order's ready time. */
export const ORDER_TIME_MESSAGE = {
  DEFAULT_COLLECTION_TIME: 'default collection time',
  DEFAULT_DELIVERY_TIME: 'default delivery time',
  ZONE_SPECIFIC_DELIVERY_TIME: 'zone specific delivery time',
  ITEM_PREP_TIME: 'item prep time',
  ORDER_TIME_BASED_ON_ORDER_SIZE: 'order time based on order size',
  DEFAULT: 'default',
  PREP_TIME: 'prep_time',
  ORDER_SIZE: 'order_size',
  ORDER_VOLUME: 'order_volume',
  DEFAULT_PREP_TIME: 'default_prep_time',
  DEFAULT_ORDER_SIZE: 'default_order_size',
  DEFAULT_ORDER_VOLUME: 'default_order_volume',
  PREP_TIME_ORDER_SIZE: 'prep_time_order_size',
  PREP_TIME_ORDER_VOLUME: 'prep_time_order_volume',
  ORDER_SIZE_VOLUME: 'order_size_volume',
  DEFAULT_PREP_TIME_ORDER_SIZE: 'default_prep_time_order_size',
  DEFAULT_PREP_TIME_ORDER_VOLUME: 'default_prep_time_order_volume',
  DEFAULT_ORDER_SIZE_VOLUME: 'default_order_size_volume',
  PREP_TIME_ORDER_SIZE_VOLUME: 'prep_time_order_size_volume',
  DEFAULT_PREP_TIME_ORDER_SIZE_VOLUME: 'default_prep_time_order_size_volume',
} as const;

export const STORE_TYPE = { TAKEAWAY: 'TAKEAWAY', TAKEOUT: 'TAKEOUT', GIFT: 'GIFT' } as const;
/**
 * Each of these keys has a word table in STORE_TYPE_MAPPING: GIFT turns "takeaway food" into
 * "store flowers". That object also holds three plain strings, so index it with a StoreType when a
 * word table is expected.
 */
export type StoreType = keyof typeof STORE_TYPE;

/** Words that the site's search-engine texts replace, by store type. */
export const STORE_TYPE_MAPPING = {
  TAKEOUT: {
    Takeaway: 'Restaurant',
    takeaway: 'restaurant',
    Takeout: 'Restaurant',
    takeout: 'restaurant',
  },
  GIFT: {
    Takeaway: 'Store',
    takeaway: 'store',
    restaurant: 'store',
    Restaurant: 'Store',
    Food: 'Flowers',
    food: 'flowers',
    tasty: 'your favourite',
  },
  TAKEAWAY: { Takeaway: 'Takeaway', takeaway: 'takeaway' },
  RESTAURANTS_WITH_AMP: 'Restaurants & Restaurants',
  RESTAURANTS_WITH_AND: 'Restaurants and Restaurants',
  RESTAURANTS: 'Restaurants',
} as const;

/**
 * DefaultImages compares a site's name with YUMVIA to choose the marketplace pictures. The other
 * two names are in mixed case.
 */
export const FRANCHISE_APP_NAMES = {
  YUMVIA: 'YUMVIA',
  TARNBY: 'Tarnby',
  MUNCHARA: 'Munchara',
} as const;

/** Structured data for search engines. */
export const LOCAL_SCHEMA = {
  YUMVIA_SCHEMA: 'Yumvia',
  TARNBY_SCHEMA: 'Tarnby',
  RESTAURANT: 'Restaurant',
  YUMVIA_ESTABLISHMENT: 'FoodEstablishment',
  LOGO_URL: OUTSIDE_LINKS.productLogo,
  CUISINE_URL: OUTSIDE_LINKS.tarnbyCuisines,
  LOCATION_BANNER: OUTSIDE_LINKS.locationBanner,
} as const;

/** Marks a review as written through the marketplace. */
export const reviewProductId = { YUMVIA: 4 } as const;

/** Client sites whose home and menu pages have titles of their own. */
export const CUSTOM_META: readonly string[] = OUTSIDE_LINKS.customTitleHosts;

/**
 * Matches anywhere in the user agent, so "Googlebot-Image/1.0" counts too. Case matters, which is
 * why both spellings of Googlebot are listed. Without the g flag, test() remembers no position
 * between calls, and one shared object gives the same answer each time.
 */
export const googleBotUserAgent =
  /Googlebot|GoogleOther|Google-InspectionTool|Storebot-Google|googlebot/;

export const ZOHO_SALES_ID = 'zsiqcustomcss';

/**
 * React Native's Platform.OS gives 'ios' and 'android', so neither value here equals it without a
 * change of case.
 */
export const OS_PLATFORM = { iOS: 'iOS', ANDROID: 'ANDROID' } as const;

/** Time-outs in milliseconds. */
export const NETINFO_CONSTANTS = {
  APP_TIMEOUT: 10_000,
  WEB_TIMEOUT: 20_000,
  REACHABILITY_URL: OUTSIDE_LINKS.reachabilityProbe,
} as const;

export const ANIMATION_CONSTANTS = {
  CONFETTI: 'confetti',
  PULL_TO_REFRESH: 'pullToRefresh',
  GOAL_POST_ANIMATION: 'goalPostAnimation',
} as const;

export const CASE = {
  UPPER_CASE: 'UPPER_CASE',
  LOWER_CASE: 'LOWER_CASE',
  CAMEL_CASE: 'CAMEL_CASE',
} as const;

/**
 * The words that typeof gives. It also answers 'object' for null and for arrays, so a match with
 * OBJECT still needs a null check before a property is read.
 */
export const DATA_TYPE = {
  OBJECT: 'object',
  STRING: 'string',
  FUNCTION: 'function',
  BOOLEAN: 'boolean',
  NUMBER: 'number',
} as const;

export const NAVIGATION = { NAVIGATE: 'NAVIGATE', REPLACE: 'REPLACE', RESET: 'RESET' } as const;

/**
 * FROM ends in a space, so a price or name can follow directly.
 */
export const COMMON_TEXT = { FROM: 'From ', LAT: 'lat', LNG: 'lng' } as const;

/**
 * The two values of document.visibilityState in a browser.
 */
export const VISIBILITY_STATE_CONSTANTS = { VISIBLE: 'visible', HIDDEN: 'hidden' } as const;

/**
 * MINUTE is shortened to 'min', so a comparison with 'minute' fails.
 */
export const TIME_TYPE = { HOUR: 'hour', DAY: 'day', MINUTE: 'min' } as const;

/**
 * The key name that a keyboard event reports, not a key code.
 */
export const ON_ENTER_PRESS = 'Enter';
