import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import { type deleteNotificationAction, NOTIFICATION_TYPE } from './NotificationActions';
import type {
  InboxNotification,
  NotificationLogPage,
  NotificationState,
} from './NotificationModels';

type NotificationAction =
  | ReturnType<typeof deleteNotificationAction>
  | Act<typeof NOTIFICATION_TYPE.GET_NOTIFICATION_SUCCESS, { payload: NotificationLogPage }>
  | Act<
      | typeof NOTIFICATION_TYPE.GET_NOTIFICATION_FAILURE
      | typeof NOTIFICATION_TYPE.DELETE_ALL_NOTIFICATION_SUCCESS
    >
  | Act<typeof NOTIFICATION_TYPE.UPDATE_LATEST_CAMPAIGN_ID, { id: string }>;

type Rows = readonly InboxNotification[];

const initialState: NotificationState = {
  notificationsList: null,
  currentPage: 1,
  totalPage: 0,
  moeNotificationId: '',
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
    case NOTIFICATION_TYPE.GET_NOTIFICATION_SUCCESS: {
      const { data, current_page, last_page } = action.payload;
      return {
        ...state,
        notificationsList: getNotificationList(state.notificationsList, data, current_page),
        currentPage: current_page,
        totalPage: last_page,
      };
    }
    case NOTIFICATION_TYPE.GET_NOTIFICATION_FAILURE:
    case NOTIFICATION_TYPE.DELETE_ALL_NOTIFICATION_SUCCESS:
      return { ...state, notificationsList: [], currentPage: 1, totalPage: 0 };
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
