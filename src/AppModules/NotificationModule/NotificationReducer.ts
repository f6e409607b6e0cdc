import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import {
  type deleteNotificationAction,
  type getNotificationsAction,
  NOTIFICATION_TYPE,
} from './NotificationActions';
import type {
  InboxNotification,
  NotificationLogPage,
  NotificationState,
} from './NotificationModels';

type NotificationAction =
  | ReturnType<typeof deleteNotificationAction>
  | ReturnType<typeof getNotificationsAction>
  | Act<typeof NOTIFICATION_TYPE.GET_NOTIFICATION_SUCCESS, { payload: NotificationLogPage }>
  | Act<
      | typeof NOTIFICATION_TYPE.GET_NOTIFICATION_FAILURE
      | typeof NOTIFICATION_TYPE.DELETE_ALL_NOTIFICATION_SUCCESS
      | typeof NOTIFICATION_TYPE.NOTIFICATIONS_NOT_LOADED
    >
  | Act<typeof NOTIFICATION_TYPE.UPDATE_LATEST_CAMPAIGN_ID, { id: string }>;

type Rows = readonly InboxNotification[];

const initialState: NotificationState = {
  notificationsList: null,
  currentPage: 1,
  totalPage: 0,
  moeNotificationId: '',
  loadState: UI_STATE_TYPES.INITIAL,
};

/** The first page starts the list over; further ones extend it. */
export const getNotificationList = (
  current: Rows | null | undefined,
  page: Rows | null | undefined,
  pageNumber: number,
): Rows => (pageNumber === 1 ? (page ?? []) : [...(current ?? []), ...(page ?? [])]);

export const deleteFilterNotificationList = (
  list: Rows | null | undefined,
  id: InboxNotification['id'],
): Rows => (list ?? []).filter((row) => row.id !== id);

export function notificationReducer(
  state = initialState,
  action: NotificationAction,
): NotificationState {
  switch (action.type) {
    case NOTIFICATION_TYPE.GET_NOTIFICATION:
      return { ...state, loadState: UI_STATE_TYPES.LOADING };
    case NOTIFICATION_TYPE.NOTIFICATIONS_NOT_LOADED:
      return { ...state, loadState: UI_STATE_TYPES.FAILURE };
    case NOTIFICATION_TYPE.GET_NOTIFICATION_SUCCESS: {
      const { data, current_page, last_page } = action.payload;
      return {
        ...state,
        notificationsList: getNotificationList(state.notificationsList, data, current_page),
        currentPage: current_page,
        totalPage: last_page,
        loadState: UI_STATE_TYPES.SUCCESS,
      };
    }
    case NOTIFICATION_TYPE.GET_NOTIFICATION_FAILURE:
    case NOTIFICATION_TYPE.DELETE_ALL_NOTIFICATION_SUCCESS:
      return {
        ...state,
        notificationsList: [],
        currentPage: 1,
        totalPage: 0,
        loadState: UI_STATE_TYPES.SUCCESS,
      };
    case NOTIFICATION_TYPE.DELETE_NOTIFICATION:
      return {
        ...state,
        notificationsList: deleteFilterNotificationList(state.notificationsList, action.id),
      };
    case NOTIFICATION_TYPE.UPDATE_LATEST_CAMPAIGN_ID:
      return { ...state, moeNotificationId: action.id };
    default:
      return state;
  }
}
