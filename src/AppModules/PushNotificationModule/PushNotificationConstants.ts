export const NOTIFICATION_TYPE = { TRACKING: 'TRACKING' } as const;

/** Android's permission to show notifications. */
export const ANDROID_NOTIFIY_PERM_KEY = 'android.permission.POST_NOTIFICATIONS';
