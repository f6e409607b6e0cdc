import { lowerCaseTable } from './lowerCaseTable';

/** From an event of the app to the tag manager's name for it. */
export const GOOGLE_TRACK_EVENT_CONSTANTS = {
  ...lowerCaseTable([
    'login_failed',
    'begin_checkout',
    'purchase',
    'first_order',
    'search_takeaway',
    'search_takeaway_success',
    'add_to_cart',
    'remove_from_cart',
    'login',
    'item_category',
    'sign_up',
    'reorder',
    'search_takeaway_failed',
    'select_cuisine',
    'order_success',
    'yvrevenue',
    'order_type',
    'offers',
    'selected_location',
    'selected_cuisine',
    'view_location',
    'view_cuisines',
    'takeaway_info',
    'view_selected_cuisine',
    'view_selected_location',
    'web4_opened',
    'web4_opened_home',
    'cuisine_search',
    'cuisine_category_search',
    'location_search',
    'location_select_search',
    'location_select_takeaway',
    'cuisine_selected_location',
    'popular_cuisine_selection',
    'first_order_banner',
    'offer_banner',
    'app_banner',
    'cheaper_banner',
    'first_order_button',
    'usecode_promotion',
    'offer_button',
    'promotion_search_takeaway_success',
    'offer_search_takeaway_success',
    'cookie_accept',
    'cookie_manage',
    'analytics_cookie_checkbox',
    'cookie_view_list',
    'manage_cookie_accept',
    'ecommerce_purchase',
    'order_tracking',
    'view_item',
    'add_shipping_info',
    'add_payment_info',
    'call_us',
    'location',
    'guest_sign_in_button_pressed',
    'guest_sign_in_success',
    'guest_sign_in_failure',
    'conversion',
  ]),
  ga_begin_checkout: 'begin_checkout',
  takeaway_select: 'select_takeaway',
  sign_out: 'signout',
  card_order_failed_invalid_ccv_number: 'card_payment_failed',
  card_order_success: 'card_payment_success',
  reviews: 'takeaway_reviews',
  coupon_applied: 'coupon_success',
  coupon_not_applied: 'coupon_failed',
  select_item: 'view_item',
} as const;

/** The only events that reach the tag manager. */
export const EXPECTED_GTM_EVENTS: readonly string[] = [
  'login',
  'sign_up',
  'select_item',
  'view_item',
  'add_to_cart',
  'ga_begin_checkout',
  'begin_checkout',
  'add_shipping_info',
  'add_payment_info',
  'purchase',
  'conversion',
  'order_success',
];

/** Before these the tag manager must forget the items of the event before. */
export const TRACK_EVENT_WITH_ITEM_DATA: readonly string[] = [
  'add_to_cart',
  'begin_checkout',
  'view_item',
  'add_shipping_info',
  'add_payment_info',
  'purchase',
];

/** Their data stands beside the event's name. */
export const TRACK_EVENT_WITH_RAW_EVENT_DATA: Readonly<Record<string, boolean>> = {
  [GOOGLE_TRACK_EVENT_CONSTANTS.conversion]: true,
};

/** Words in the page's address by which the tag manager hears of a quick review. */
export const QUICK_REVIEW_EVENT_CONSTANTS = {
  SEARCH_TERM: '?quick_review=',
  SUCCESS: 'success&rating=',
  IGNORED: 'ignored',
} as const;

export const FUNCTIONALITY_STORAGE = 'functionality_storage';
export const ANALYTICS_STORAGE = 'analytics_storage';
export const AD_STORAGE = 'ad_storage';
export const AD_USER_DATA = 'ad_user_data';
export const AD_PERSONALIZATION = 'ad_personalization';

export const COOKIES_CONSENT_VALUES = {
  GRANTED: 'granted',
  DENIED: 'denied',
  DEFAULT: 'default',
  UPDATE: 'update',
  CONSENT: 'consent',
  /** Under this name the browser keeps the visitor's choice. */
  CONSENTMODE: 'consentMode',
} as const;

type Consent = 'granted' | 'denied';

/** What the visitor allows. The cookie pages write their choice into this one record. */
export const COOKIES_CONSENT_OBJ: Record<
  | typeof FUNCTIONALITY_STORAGE
  | typeof ANALYTICS_STORAGE
  | typeof AD_STORAGE
  | typeof AD_USER_DATA
  | typeof AD_PERSONALIZATION,
  Consent
> = {
  [FUNCTIONALITY_STORAGE]: 'granted',
  [ANALYTICS_STORAGE]: 'granted',
  [AD_STORAGE]: 'granted',
  [AD_USER_DATA]: 'granted',
  [AD_PERSONALIZATION]: 'granted',
};
