/*
 * Holds the fixed words, limits and ids that other modules compare with or send. Most tables are
 * marked "as const", which gives the compiler exact literal types but freezes nothing at run time,
 * so a write through a cast would reach every reader. The link addresses are the exception to
 * fixed text: they come from the build settings when the module loads.
 */
import { settings } from '#/platform/build/settings';

export const APP_TYPE_CONSTANTS = {
  YUMVIA: 'YUMVIA',
  FRANCHISE: 'FRANCHISE',
  CUSTOMER: 'CUSTOMER',
} as const;
/**
 * Made from the keys, yet it fits the values too, as each value repeats its key. A value that
 * differed from its key would break that.
 */
export type AppType = keyof typeof APP_TYPE_CONSTANTS;

/**
 * The same object under a second name, not a copy.
 */
export const WEB_APP_TYPE = APP_TYPE_CONSTANTS;

/** First path segment of the request that ends e-mails. */
export const API_TYPE = {
  YUMVIA: 'yumvia',
  FRANCHISE: 'franchise',
  CONSUMER: 'consumer',
} as const;

/**
 * Same keys as CLIENT_TYPE but upper-case values; an exact comparison across the two tables fails.
 */
export const CLIENT_TYPE_CONSTANTS = { RESELLER: 'RESELLER', PLENZO: 'PLENZO' } as const;
export const CLIENT_TYPE = { RESELLER: 'reseller', PLENZO: 'plenzo' } as const;

/**
 * The spelling is mixed: 'App' is not upper-case like its neighbours.
 */
export const PLATFORM = { MOBILE: 'MOBILE', APP: 'App', WEB: 'WEB' } as const;

/** Readers lower-case a takeaway's value first. */
export const BUSINESS_TYPE = {
  GROCERY: 'grocery',
  GIFTS: 'gift',
  RESTAURANT: 'restaurant',
} as const;

export const STORE_STATUS = {
  DELIVERY_ONLY: 'delivery only',
  COLLECTION_ONLY: 'collection only',
  CLOSED: 'closed',
} as const;
/**
 * The union of the texts, such as 'delivery only', not of the keys as in AppType.
 */
export type StoreStatus = (typeof STORE_STATUS)[keyof typeof STORE_STATUS];

export const CANCELLED_BY = { CLIENT: 'client', CONSUMER: 'consumer' } as const;

export const KIOSK_PRODUCT_ID = 29;

/**
 * Only HOME carries a slash; the other two need one put before them when joined to a host.
 */
export const CUSTOMER_SITE_LANDING_PAGE = {
  HOME: '/',
  ORDER_NOW: 'order-now',
  CONTACT: 'contact-us',
} as const;

export const AppConstants = {
  AppInitializationStatus: {
    NOT_STARTED: 'NOT_STARTED',
    SHOW_COUNTRY_PICK: 'SHOW_COUNTRY_PICK',
    FALLBACK_SCREEN: 'FALLBACK_SCREEN',
    COMPLETED: 'COMPLETED',
    FAILED: 'FAILED',
  },
  APP_STATUS: { ACTIVE: 'active', IN_ACTIVE: 'inactive', BACKGROUND: 'background' },
} as const;
/**
 * Taken from the keys, so each status must go on repeating its key as its value.
 */
export type AppInitializationStatus = keyof typeof AppConstants.AppInitializationStatus;

export const THEME_CONSTANTS = { LIGHT: 'light', DARK: 'dark', AUTO: 'auto' } as const;

export const MMKV_CONSTANTS = { DEVICE_THEME: 'deviceTheme' } as const;

/** Seconds. */
export const MAGIC_LINK_RESEND_GAP = 30;
/**
 * A number of sends, unlike the times around it.
 */
export const MAGIC_LINK_RESEND_COUNT = 3;
/** Minutes that the message about too many sends names. */
export const MAGIC_LINK_EXPIRY_TIME = 30;
/** Minutes for which a sent link stays valid. */
export const MAGIC_LINK_EXPIRY_DURATION = 15;
/** Seconds. */
export const MAGIC_LINK_POLLING_GAP = 7;

/**
 * With cancel_on_tap_outside false, a click elsewhere on the page leaves Google's prompt open.
 */
export const gOneTapConfigLocal = {
  use_fedcm_for_prompt: true,
  'data-itp_support': true,
  cancel_on_tap_outside: false,
  auto_select: true,
};

/** Addresses of pages and small outside services. */
export const OUTSIDE_LINKS = settings.links;

export const WEB_CONSTANTS = {
  PROTOCOL: 'https://',
  LEGACY_SLASH_API: '/api',
  VANTOR_SLASH_API: '/vantorapi',
  SHORT_URL: '/takeaway/shorturl',
  SHORT_URL_STATS: '/takeaway/shorturl/stats',
  CACHE_URL: OUTSIDE_LINKS.searchCacheHost,
} as const;

export const RECOMMENDATION_CONSTANTS = { TA_RECOMMENDATION: '/recommendations/takeaway' } as const;

export const whatsAppURL = OUTSIDE_LINKS.whatsAppShare;

/** Name of the cookie that holds the address a home-page visit is sent on to. */
export const HOME_PAGE_URL = 'homePageUrl';

export const PUPPETEER_STYLE_ID = 'puppeteer_styles';
export const PUPPETEER_SCRIPT_ID = 'puppeteer_script';
export const HOME_PAGE_STYLE_ID = 'homepage-styles';

export const DISPLAY_NONE = { display: 'none' } as const;

/**
 * The values travel apart from this text, in the $input variable; the names in the inner braces
 * are the fields asked back in the reply.
 */
export const GRAPH_QL_QUERY =
  'mutation MyMutation($input: YvlogInput!) {  createYvlog(input: $input) {    actionType    createdAt    deviceInfo    customerId    errorCode    errorSource    errorObject    token    product }}';

export const BUTTON_TYPE = {
  K3V_TOUCHABLE_OPACITY: 'k3v_touchable-opacity',
  K3V_TOUCHABLE_NATIVE_FEEDBACK: 'k3v_touchable_native_feedback',
  K3V_TOUCHABLE_WITHOUT_NATIVE_FEEDBACK: 'k3v_touchable_without_native_feedback',
} as const;

/** Test ids of the bottom tabs. */
export const VIEW_ID = {
  HOME_ICON: 'home_icon',
  DISCOUNTS_ICON: 'discounts_icon',
  ORDER_ICON: 'order_icon',
  USER_ICON: 'user_icon',
  ORDER_NOW_ICON: 'order_now_icon',
  TABLE_ICON: 'table_icon',
  REVIEW_ICON: 'review_icon',
  SUPPORT_ICON: 'support_icon',
} as const;

/**
 * Values can't be worked out from their keys: TABLE_BOOKING is 'table_reservation' and ACCOUNT
 * keeps a capital letter.
 */
export const SCREEN_NAME = {
  TAKEAWAY_LIST_SCREEN: 'takeaway_list_screen',
  OFFERS: 'offers',
  ORDER_HISTORY: 'order_history',
  ACCOUNT: 'Account',
  ORDER_NOW: 'order_now',
  TABLE_BOOKING: 'table_reservation',
  REVIEWS: 'reviews',
  EXTRA_SCREEN: 'extra',
  TOP_10_LIST: 'top_10_list',
  TAKEAWAY_DETAILS: 'takeaway_details',
  CUISINES_LOCATION_LIST: 'cuisines_location_list',
} as const;
