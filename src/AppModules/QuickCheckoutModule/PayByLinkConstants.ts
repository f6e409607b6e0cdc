import { lowerCaseTable } from '#/K3VBaseModule/Analytics/lowerCaseTable';

/** Keys of the checkout page's blocks; the log of a shop's journeys uses some of them too. */
export const CHECKOUT_DETAILS = {
  DELIVERY: 'delivery',
  RESTAURANT: 'Restaurant',
  COLLECTION: 'collection',
  GET_IT_BY: 'get_it_by',
  BOX: 'box',
  GUEST_PROFILE: 'guest_profile',
  ADDITIONAL_INFO: 'additional_info',
  PAYMENT_OPTIONS: 'payment_options',
} as const;

/** The element part of the test ids on the pages of payment links. */
export const PBL_VIEW_ID = {
  ...lowerCaseTable([
    'WALLET_ID',
    'CHECKOUT_BUTTON_ID',
    'PBL_OPTION_ID',
    'PBL_EXPIRED_ID',
    'LOTTIE_VIEW_ID',
    'LOTTIE_BUTTON_ID',
    'LOTTIE_TEXT_ID',
    'BOTTOM_BUTTON_VIEW_ID',
    'PAY_BUTTON_ID',
    'TITLE_VIEW_ID',
    'TITLE_TEXT_ID',
    'ORDER_ID',
  ]),
  WEBVIEW_COMPONENT_ID: 'web_component_id',
  SCROLL_VIEW_ID: 'scrollViewId',
  CART_FLAT_LIST_ID: 'cart_flat_list_id',
  TOTAL_SUMMARY: 'total_summary_id',
  BUY_WITH_BUTTON_ID: 'bottom_button_id',
  PBL_SUCCESS_TEXT: 'pbl_success_id',
  PBL_AMOUNT_TEXT: 'pbl_amount_id',
  PBL_ORDER_ID_TEXT: 'pbl_order_id',
} as const;

/** In ms; before a new payer is signed in, and between the tries. */
export const VERIFIED_USER_DELAY = 7000;

/** What every web view with a payment or shop page says it is. */
export const userAgent =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 9_3 like Mac OS X) AppleWebKit/601.1.46 (KHTML, like Gecko) Version/9.0 Mobile/13E233 Safari/601.1';
