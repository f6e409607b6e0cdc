/*
 * Gathers the fixed words, route names and addresses that navigation code compares with or leads
 * to. The route lists read `route_name` from `SCREEN_OPTIONS` once, as the module loads, so a
 * route renamed in the table is followed here without an edit, while the bare words that end
 * `seoFriendlyRouteName` must be kept in step by hand. The lists are typed as plain strings so
 * that `includes` takes a name that no guard has checked. Some address words stand under two keys,
 * such as 'contact-us', 'reviews' and 'locations', so a word alone doesn't tell which key was
 * meant. The redirect paths and partner addresses serve the fallbacks in `RouterFallbacks`.
 */
import { WEB_HOST } from '#/K3VBaseModule/Config/Environments';
import { SCREEN_OPTIONS } from './RouteTable';

/** The words by which the parts of an incoming address are recognised. */
export const ROUTER_LIST_IDENTIFIER = {
  UK_TAKEAWAY_LOCATION_PAGE: 'location',
  UK_TAKEAWAY_LIST_PAGE: 'list',
  TAKEAWAY_INFO_PAGE: 'info',
  TAKEAWAY_MENU_PAGE: 'ordernow',
  TAKEAWAY_REVIEWS_PAGE: 'reviews',
  TAKEAWAY_IMAGES_PAGE: 'images',
  YUMVIA_TOTAL_SAVINGS_PAGE: 'totalSavings',
  YV_TERMS_AND_USE: 'terms-and-use',
  /** By which the policies' texts know that page. */
  OLD_TERMS_OF_USE: 'terms-of-use',
  YV_TERMS_AND_CONDITION: 'terms-and-condition',
  YV_CONTACT_US: 'contact-us',
  YV_PRIVACY: 'privacy',
  YV_ABOUT_US: 'about-us',
  YV_THRID_PART_OFFER: 'thirdpartyoffer',
  YV_REFERRAL: 'referral',
  YV_ALLERGY: 'allergy',
  PAY_BY_LINK: 'paybylink',
  PAY_YUMVIA_COM: WEB_HOST.PAY_LIVE,
  SIT_PAY_YUMVIA_COM: WEB_HOST.PAY_SIT,
  YV_NOTIFICATION: 'notification',
  YV_SIGN_UP: 'sign_up',
  CA_CONTACT_US: 'contact-us',
  CA_REVIEW: 'reviews',
  CA_TAKEAWAY_MENU_PAGE: 'order-now',
  YV_BASKET: 'basket',
  TABLE_BOOKING: 'book-table',
  CUISINES: 'cuisine',
  FAVOURITES_TAKEAWAY: 'favouritesTakeAway',
  ORDER_TRACKING: 'order-tracking',
  VIEW_ORDER: 'view-order',
  ORDER_HELP_VIEW: 'view-order-help',
  ORDER_HISTORY: 'orderHistory',
  WALLET: 'wallet',
  PROFILE: 'profile',
  ORDER_STATUS: 'orderstatus',
  CUISINES_LIST: 'cuisines',
  LOGIN: 'login',
  SOCIAL_LOGIN: 'social-login',
  FORGOT_PASSWORD: 'forgot-password',
  EMAIL_VERIFICATION: 'email-verification',
  SIGN_UP: 'sign-up',
  ACCOUNT: 'account',
  AUTOMATION: 'automation',
  RESET_PASSWORD: 'reset-password',
  SOCIAL: 'social',
  WEBVIEW_PAYMENT: 'payment',
  SAVED_CARD_DETAILS: 'saved-card-details',
  DELIVERY_ADDRESS: 'delivery-address',
  REFERRAL_SCREEN: 'referral-screen',
  OFFERS: 'offers',
  SUPPORT: 'Support',
  CHECKOUT: 'checkout',
  ORDER_REVIEW: 'order_review',
  POST_REVIEW: 'post_review',
  ADD_ADDRESS_FORM_SCREEN: 'add-address-form',
  LOCATIONS: 'locations',
  NEW_MENU_ITEM_SCREEN: 'item',
  FILTER_SCREEN: 'takeaway-filter-screen',
  lOYALTY_POINTS: 'loyalty-points',
  WHERE_IS_MY_ORDER_SCREEN: 'where-is-my-order-screen',
  REPORT_MISSING_ITEMS: 'report-missing-item_screen',
  CANCEL_ORDER_SCREEN: 'cancel-order-screen',
  ADDRESS_SELECTION_SCREEN: 'address_selection_screen_modal',
  GROCERY_LIST: 'grocery',
  LOCATIONS_TA: 'locations',
  GROUP_ORDERING: 'group_ordering_modal',
  YV_COOKIES: 'cookies',
  EXTRA_SCREEN: 'extra',
  ABOUT: 'about',
  EMAIL_AUTH: 'email-auth',
  RECEIPT: 'receipt',
  BRAND: 'brand',
  BRANDS: 'brands',
  GIFT_CARDS: 'giftcards',
  GIFT_CARDS_PURCHASE: 'purchase',
  GIFT_CARDS_BALANCE: 'check-balance',
  TOP_10_LIST: 'top10-list',
  TOP_10_TA_LIST_SCREEN: 'top10',
  GROUP_ORDER: 'group_order',
  CAMPAIGN: 'campaign',
  COOKIE_DOCUMENT: 'cookie-document',
  LOCATE_US: 'locate-us',
} as const;

/**
 * A person whom the server signs out while on one of these stays there. They are for anybody, and a link
 * may have led to them when his session had long ended.
 */
export const routesToKeepAfterLogout: readonly string[] = [
  SCREEN_OPTIONS.MENU_SCREEN,
  SCREEN_OPTIONS.MENU_SCREEN_FOR_DEEP_LINKING,
  SCREEN_OPTIONS.MENU_SCREEN_FOR_ITEM,
  SCREEN_OPTIONS.NEW_MENU_ITEM_SCREEN,
  SCREEN_OPTIONS.NEW_MENU_SUBCAT_ITEMS_SCREEN,
  SCREEN_OPTIONS.DINE_IN,
  SCREEN_OPTIONS.TAKEAWAY_DETAILS,
  SCREEN_OPTIONS.VIEW_ALL_REVIEWS,
  SCREEN_OPTIONS.GALLERY,
  SCREEN_OPTIONS.CONTACT_US,
  SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN,
  SCREEN_OPTIONS.LOCATION_FROM_WEB_SEARCH,
  SCREEN_OPTIONS.REGION_BASED_TA,
  SCREEN_OPTIONS.SERVICABLE_LOCATION_LIST,
  SCREEN_OPTIONS.LOCATE_US,
  SCREEN_OPTIONS.GROCERY,
  SCREEN_OPTIONS.OFFERS,
  SCREEN_OPTIONS.CUISINES_LOCATION_LIST,
  SCREEN_OPTIONS.CUISINE_BASED_TA_LIST_SCREEN,
  SCREEN_OPTIONS.BRANDED_TAKEAWAY_LIST,
  SCREEN_OPTIONS.BRAND_HOME_PAGE,
  SCREEN_OPTIONS.TOP_10_LIST,
  SCREEN_OPTIONS.TOP_10_TA_LIST_SCREEN,
  SCREEN_OPTIONS.GIFT_CARDS,
  SCREEN_OPTIONS.GIFT_CARD_PURCHASE_SCREEN,
  SCREEN_OPTIONS.GIFT_CARD_VIEW_BALANCE_SCREEN,
  SCREEN_OPTIONS.TERMS_OF_USE,
  SCREEN_OPTIONS.TERMS_AND_CONDITIONS,
  SCREEN_OPTIONS.PRIVACY_POLICY,
  SCREEN_OPTIONS.COOKIES,
  SCREEN_OPTIONS.COOKIE_DOCUMENT,
  SCREEN_OPTIONS.ALLERGY_INFORMATION,
  SCREEN_OPTIONS.ABOUT_US,
  SCREEN_OPTIONS.SUPPORT,
  SCREEN_OPTIONS.NOT_FOUND,
  SCREEN_OPTIONS.NOT_FOUND_404,
  SCREEN_OPTIONS.LOCATION_REQUEST_SCREEN,
  SCREEN_OPTIONS.EMAIL_AUTH,
  SCREEN_OPTIONS.RESET_PASSWORD,
  SCREEN_OPTIONS.UNIVERSAL_PBL_PAGE_PAYMENT,
  SCREEN_OPTIONS.UNSUBSCRIBE,
].map(({ route_name }) => route_name);

/** Routes and search pages whose web addresses are kept readable for search engines. */
export const seoFriendlyRouteName: readonly string[] = [
  SCREEN_OPTIONS.CUISINES_LOCATION_LIST.route_name,
  SCREEN_OPTIONS.TAKEAWAY_DETAILS.route_name,
  SCREEN_OPTIONS.MENU_SCREEN.route_name,
  SCREEN_OPTIONS.REGION_BASED_TA.route_name,
  SCREEN_OPTIONS.CUISINE_BASED_TA_LIST_SCREEN.route_name,
  SCREEN_OPTIONS.VIEW_ALL_REVIEWS.route_name,
  'cuisines',
  'locations',
  'location',
  'LOCATION_AREA',
];

/**
 * Holds values of `route_name`, not keys of the route table, so it must be asked with the name of
 * the route in front. `HOME_SCREEN` and `HOME` are separate entries of that table, and each has to
 * be listed for its own name to match.
 */
export const showQuickReviewFeedbackRoutes: readonly string[] = [
  SCREEN_OPTIONS.MENU_SCREEN.route_name,
  SCREEN_OPTIONS.HOME_SCREEN.route_name,
  SCREEN_OPTIONS.HOME.route_name,
  SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name,
];

/** The menu's routes below a category. */
export const categoryJsonRoute: readonly string[] = [
  SCREEN_OPTIONS.NEW_MENU_SUBCAT_ITEMS_SCREEN.route_name,
  SCREEN_OPTIONS.NEW_MENU_ITEM_DETAIL_SCREEN.route_name,
];

/** Text key of the header title of a filtered takeaway list, by the route that shows the list. */
export const filterHeaderTitle: Readonly<Record<string, 'NATIONAL_BRANDS' | undefined>> = {
  [SCREEN_OPTIONS.BRANDED_TAKEAWAY_LIST.route_name]: 'NATIONAL_BRANDS',
};

/**
 * Paths are compared whole, with the leading slash and in lower case: '/menu' matches `MENU`, but
 * '/menu/' and 'menu' don't. `ORDER_NOW` is where `redirectUrlFallback` leads, so
 * `isRedirectUrlCheck` must go on answering false for it; otherwise the page would be replaced by
 * itself again and again. `ORDERNOW` differs from it by the hyphen alone: '/ordernow' is led on to
 * '/order-now', which then stays.
 */
export const redirectURL = {
  ORDERNOW: '/ordernow',
  ORDER_NOW: '/order-now',
  MENU: '/menu',
  CUISINES: '/cuisines',
  CUSTOMER_CUSTOME_SCREEN: '/customercustomscreen',
} as const;

const BUSINESS_SITE = `https://${WEB_HOST.FOR_BUSINESS}`;

/** The web path that leads to the partner sign-up page, and that page by country. */
export const becomePartnerUrl: {
  /**
   * A path within the site, unlike the full addresses beside it. It shares the object with the
   * country codes, so whoever goes through the keys must leave `URL` out, and it needs its own
   * line in the type to be known as always present.
   */
  readonly URL: string;
  /**
   * Undefined is part of the type because a country may have no page: `becomePartnerUrlFallback`
   * then finds no address here and, unless the configuration gives one, stays where it is. Codes
   * are matched in capitals, so 'GB' finds a page and 'gb' doesn't. The addresses are written out
   * because the code doesn't yield the path: AU stands under 'aus', IE under 'ire', and GB has no
   * country part.
   */
  readonly [iso: string]: string | undefined;
} = {
  URL: '/become-a-partner',
  GB: `${BUSINESS_SITE}/partner-with-yumvia`,
  US: `${BUSINESS_SITE}/us/partner-with-yumvia`,
  AU: `${BUSINESS_SITE}/aus/partner-with-yumvia`,
  NZ: `${BUSINESS_SITE}/nz/partner-with-yumvia`,
  IE: `${BUSINESS_SITE}/ire/partner-with-yumvia`,
};

export const SHORT_URL_LENGTH_WITH_SLASH = 5;

/** Host of the universal links of the attribution service. */
export const TRACKIER_UNILINK = WEB_HOST.UNILINK;

/** Older menu paths, which now live at `redirectURL.ORDER_NOW`. */
export const isRedirectUrlCheck = (path: string) =>
  path === redirectURL.ORDERNOW || path === redirectURL.MENU;
