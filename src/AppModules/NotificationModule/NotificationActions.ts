/*
 * Builds the plain action objects that drive the inbox. A request, such as GET_NOTIFICATION, is
 * answered by a saga worker, and the outcome comes back as another action that the reducer stores.
 * Requests that go to the service carry host and token themselves, so the worker doesn't look them
 * up in the state. Declaring the type table as const keeps each type a literal, which lets the
 * reducer's switch tell the payloads apart.
 */
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import type { NotificationLogPage } from './NotificationModels';

export const NOTIFICATION_TYPE = {
  GET_NOTIFICATION: 'get_notification',
  GET_NOTIFICATION_SUCCESS: 'get_notification_success',
  GET_NOTIFICATION_FAILURE: 'get_notification_failure',
  NOTIFICATIONS_NOT_LOADED: 'notifications_not_loaded',
  DELETE_NOTIFICATION: 'delete_notification',
  NOTIFICATION_DELETED: 'notification_deleted',
  NOTIFICATION_NOT_DELETED: 'notification_not_deleted',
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

export const getNotificationSuccessAction = (payload: NotificationLogPage) => ({
  type: NOTIFICATION_TYPE.GET_NOTIFICATION_SUCCESS,
  payload,
});

/** The service doesn't know the device, so it holds nothing for it. */
export const getNotificationFailureAction = () => ({
  type: NOTIFICATION_TYPE.GET_NOTIFICATION_FAILURE,
});

/**
 * Unlike the failure action above, this one keeps the rows and page numbers already held; only the
 * load state turns to FAILURE.
 */
export const notificationsNotLoadedAction = () => ({
  type: NOTIFICATION_TYPE.NOTIFICATIONS_NOT_LOADED,
});

export const deleteNotificationAction = (id: LooseNumber, host: Text, token: Text) => ({
  type: NOTIFICATION_TYPE.DELETE_NOTIFICATION,
  id,
  host,
  token,
});

export const notificationDeletedAction = (id: LooseNumber) => ({
  type: NOTIFICATION_TYPE.NOTIFICATION_DELETED,
  id,
});

export const notificationNotDeletedAction = (id: LooseNumber) => ({
  type: NOTIFICATION_TYPE.NOTIFICATION_NOT_DELETED,
  id,
});

/**
 * The reducer doesn't react to this request, so the rows stay visible until the success action
 * follows. Without a token the worker skips the service and still clears the list.
 */
export const clearAllNotificationAction = (host: Text, token: Text) => ({
  type: NOTIFICATION_TYPE.DELETE_ALL_NOTIFICATION,
  host,
  token,
});

export const deleteAllNotificationSuccessAction = () => ({
  type: NOTIFICATION_TYPE.DELETE_ALL_NOTIFICATION_SUCCESS,
});

export const getMoeNotificationAction = () => ({ type: NOTIFICATION_TYPE.GET_MOE_NOTIFICATION });

/** With an empty id the next fetch looks at the whole marketing inbox again. */
export const updateLatestCampaignIdAction = (id: string) => ({
  type: NOTIFICATION_TYPE.UPDATE_LATEST_CAMPAIGN_ID,
  id,
});
