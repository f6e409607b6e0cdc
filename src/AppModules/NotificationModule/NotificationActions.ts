import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';

export const NOTIFICATION_TYPE = {
  GET_NOTIFICATION: 'get_notification',
  GET_NOTIFICATION_SUCCESS: 'get_notification_success',
  /** The service doesn't know the device. */
  GET_NOTIFICATION_FAILURE: 'get_notification_failure',
  NOTIFICATIONS_NOT_LOADED: 'notifications_not_loaded',
  DELETE_NOTIFICATION: 'delete_notification',
  DELETE_ALL_NOTIFICATION: 'delete_all_notification',
  DELETE_ALL_NOTIFICATION_SUCCESS: 'delete_all_notification_success',
  GET_MOE_NOTIFICATION: 'get_moe_notification',
  UPDATE_LATEST_CAMPAIGN_ID: 'update_latest_campaign_id',
} as const;

export const getNotificationsAction = (host: Text, token: Text, page: number) => ({
  type: NOTIFICATION_TYPE.GET_NOTIFICATION,
  host,
  token,
  page,
});

export const deleteNotificationAction = (id: LooseNumber, host: Text, token: Text) => ({
  type: NOTIFICATION_TYPE.DELETE_NOTIFICATION,
  id,
  host,
  token,
});

export const clearAllNotificationAction = (host: Text, token: Text) => ({
  type: NOTIFICATION_TYPE.DELETE_ALL_NOTIFICATION,
  host,
  token,
});

export const getMoeNotificationAction = () => ({ type: NOTIFICATION_TYPE.GET_MOE_NOTIFICATION });
