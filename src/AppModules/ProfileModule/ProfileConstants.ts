/** Who keeps a saved card. */
export const PAYMENT_METHOD = { OPTOMANY: 'OPTOMANY', STRIPE: 'STRIPE' } as const;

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
} as const;
