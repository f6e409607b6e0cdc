/*
 * Builds the plain actions that carry a device token, the result of its registration and the
 * messages of the marketing inbox to the reducer and the sagas. The types are literal constants,
 * so a switch on `action.type` narrows an action to the fields of its creator.
 */
import type { InboxNotification } from '#/AppModules/NotificationModule/NotificationModels';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

export const PUSH_NOTIFICATION_TYPE = {
  POST_DEVICE_REGISTRATION: 'post_device_registration',
  DEVICE_REGISTRATION_SUCCESS: 'device_registration_success',
  DEVICE_REGISTRATION_FAILURE: 'device_registration_failure',
  RESET_DEVICE_REGISTRATION_ERROR: 'reset_device_registration_error',
  REFRESH_ON_PUSH_NOTIFICATION_RECEIVED: 'refresh_on_push_notification_received',
  SAVE_BRAZE_NOTIFICATION: 'save_braze_notification',
  DELETE_ALL_BRAZE_NOTIFICATION: 'delete_all_braze_notification',
  ADD_BRAZE_NOTIFICATION: 'ADD_BRAZE_NOTIFICATION',
  DELETE_BRAZE_NOTIFICATION: 'DELETE_BRAZE_NOTIFICATION',
  SET_WEB_DEVICE_TOKEN: 'set_web_device_token',
  NO_DEVICE_TOKEN: 'no_device_token',
} as const;

/**
 * The reducer keeps the token and the saga posts it, so sending the same token again repeats the
 * registration. Signing out and a returning connection rely on that.
 */
export const deviceRegistrationAction = (token: string | null) => ({
  type: PUSH_NOTIFICATION_TYPE.POST_DEVICE_REGISTRATION,
  token,
});

/**
 * Ends the waiting, not the chance: a token that comes later still counts, as the selector looks
 * for one first.
 */
export const noDeviceTokenAction = () => ({ type: PUSH_NOTIFICATION_TYPE.NO_DEVICE_TOKEN });

export const resetErrorAction = () => ({
  type: PUSH_NOTIFICATION_TYPE.RESET_DEVICE_REGISTRATION_ERROR,
});

/**
 * Stores a token without registering it, since the saga posts only on the registration action.
 */
export const setWebDeviceToken = (token: string | null) => ({
  type: PUSH_NOTIFICATION_TYPE.SET_WEB_DEVICE_TOKEN,
  token,
});

export const refreshOnPushNotificationReceived = (payload: ServerRecord) => ({
  type: PUSH_NOTIFICATION_TYPE.REFRESH_ON_PUSH_NOTIFICATION_RECEIVED,
  payload,
});

/**
 * Replaces the whole list, while the add action below puts one message in front of it.
 */
export const saveOnPushNotificationReceived = (payload: readonly InboxNotification[]) => ({
  type: PUSH_NOTIFICATION_TYPE.SAVE_BRAZE_NOTIFICATION,
  payload,
});

export const addOnPushNotificationReceived = (payload: InboxNotification) => ({
  type: PUSH_NOTIFICATION_TYPE.ADD_BRAZE_NOTIFICATION,
  payload,
});

/**
 * The id is lifted out of the message because the reducer removes by `action.id`.
 */
export const deleteThirdPartyNotification = (payload: InboxNotification) => ({
  type: PUSH_NOTIFICATION_TYPE.DELETE_BRAZE_NOTIFICATION,
  id: payload.id,
  payload,
});

export const deleteAllPushNotificationReceived = (
  notifications?: readonly InboxNotification[],
) => ({ type: PUSH_NOTIFICATION_TYPE.DELETE_ALL_BRAZE_NOTIFICATION, notifications });

export const deviceRegistrationSuccessAction = (payload: string) => ({
  type: PUSH_NOTIFICATION_TYPE.DEVICE_REGISTRATION_SUCCESS,
  payload,
});

export const deviceRegistrationFailureAction = (payload: boolean) => ({
  type: PUSH_NOTIFICATION_TYPE.DEVICE_REGISTRATION_FAILURE,
  payload,
});
