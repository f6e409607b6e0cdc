import { device } from '#/platform/device/info';

/** Who keeps a saved card. */
export const PAYMENT_METHOD = { OPTOMANY: 'OPTOMANY', STRIPE: 'STRIPE' } as const;

/** From which page the saved cards are asked for. */
export const SAVED_CARD_FROM_SCREEN = { PROFILE: 'profile', CART: 'cart' } as const;

/** What the account is asked for by export and deletion, as the server knows this device. */
const DEVICE_INFO = JSON.stringify({ os_Info: device.version, platform: device.model });

export const ProfileConstants = {
  EMAIL: 'Email',
  SMS: 'SMS',
  APP_NOTIFICATION: 'App_notifiation',
  NOTIFICATION_POLICY_KEY: 'is_subscribed_notification',
  EMAIL_POLICY_KEY: 'is_subscribed_email',
  SMS_POLICY_KEY: 'is_subscribed_sms',
  TOGGLE_SUBSCRIPTION_YES: 'YES',
  TOGGLE_SUBSCRIPTION_NO: 'NO',
  DEVICE_INFO,
  EXPORT: 'EXPORT',
  DELETE: 'DELETE',
  /** The server keeps this as first or last name of a profile that has none. */
  NONAME: 'NoName',
  /** Minutes for which a sent code can be typed in. */
  DEFAULT_OTP_EXPIRE_TIME: 15,
  /** Where adding a card on a site ends once the card is saved. */
  ADD_CARD_URL: '/saved_card?status=success',
  VERIFIED_USER: 'verifiedUser',
} as const;

/** Marks the primary address, and the primary card. */
export const DeliveryAddressConstants = { YES: 'YES' } as const;

/** A saved card shows the mark of the brand that its type names. */
export const CARD_TYPE = { VISA: 'visa', MASTERCARD: 'mastercard' } as const;

/** What the phone-number library calls a number that gets its code by a call. */
export const NUMBER_TYPE = { LANDLINE: 'FIXED_LINE' } as const;

export const AUTO_COMPLETE_TYPES = {
  email: 'email',
  given_name: 'given-name',
  family_name: 'family-name',
  tel: 'tel',
} as const;
