/** Which flavours show an entry of the side menu. */
export const FeatureVisible = {
  ALL: 'ALL',
  YUMVIA: 'YUMVIA',
  FRANCHISE: 'FRANCHISE',
  IS_NOT_CUSTOMER_APP: 'IS_NOT_CUSTOMER_APP',
  CUSTOMER_APP: 'CUSTOMER',
} as const;

export const SIDE_MENU_CONSTANTS = {
  YUMVIA_VERSION: 'Yumvia ©',
  MAKER_VERSION: 'Quintell ©',
  COPYRIGHT_SYMBOL: ' ©',
  ENABLED: 'ENABLED',
  DISABLED: 'DISABLED',
} as const;

export const SCREEN_NAME = {
  SIDE_MENU: 'side_menu',
  INVALIDS_SESSION: 'invalid_session',
  CODE_PUSH_SYNC_SCREEN: 'code_push_sync_screen',
} as const;

export const VIEW_ID = {
  APP_VERSION_TEXT: 'app_version_text',
  JOIN_BETA_TEXT: 'join_beta_text',
  DOWNLOADING_STATUS_TEXT: 'downloading_status_text',
  DOWNLOADING_PERCENTAGE_TEXT: 'downloading_percentage_text',
} as const;

/** The value of a takeaway's `booking_page` that switches its table booking on. */
export const TABLE_BOOKING_PAGE = 1;
