/** Who keeps a saved card. */
export const PAYMENT_METHOD = { OPTOMANY: 'OPTOMANY', STRIPE: 'STRIPE' } as const;

/** From which page the saved cards are asked for. */
export const SAVED_CARD_FROM_SCREEN = { PROFILE: 'profile', CART: 'cart' } as const;

/** The server keeps this as first or last name of a profile that has none. */
export const NONAME = 'NoName';

export const ProfileConstants = {
  NOTIFICATION_POLICY_KEY: 'is_subscribed_notification',
  EMAIL_POLICY_KEY: 'is_subscribed_email',
  SMS_POLICY_KEY: 'is_subscribed_sms',
  TOGGLE_SUBSCRIPTION_YES: 'YES',
  TOGGLE_SUBSCRIPTION_NO: 'NO',
} as const;

export const VIEW_ID = {
  APP_NOTIFICATION_TEXT: 'app Notification',
  NOTIFICATIONS_TOGGLE: 'notifications_toggle',
  ADDRESS_VIEW: 'address_view',
  NOTIFICATIONS_LIST_ITEM: 'notifications_list_item',
  NO_ADDRESS_AVAILABLE_VIEW: 'no_address_available_view',
  DELETE_ADDRESS_MODAL: 'delete_address_modal',
  DELETE_ADDRESS: 'delete_address',
  DELETE_TEXT: 'delete_text',
  ADDRESS_BOOK_TITLE: 'address_book_title',
  ADD_ADDRESS_TOUCHABLE: 'add_address_touchable',
  ADD_ADDRESS: 'add_address',
  PLUS: 'plus',
  EDIT_ADDRESS: 'edit_address',
  BACKGROUND_VIEW: 'background_view',
  ADDRESS_TEXT: 'address_text',
  DELETE_TOUCHABLE: 'delete_touchable',
  DELETE_ADDRESS_BTN: 'delete_address_btn',
} as const;

export const SCREEN_NAME = { DELIVERY_ADDRESS: 'Delivery Address' } as const;

/** Marks the primary address, and the primary card. */
export const DeliveryAddressConstants = { YES: 'YES' } as const;
