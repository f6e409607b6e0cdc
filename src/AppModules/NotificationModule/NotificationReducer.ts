/*
 * Keeps the service's rows, their paging, the load state, the ids under deletion and the newest
 * campaign id. A page request only sets LOADING; its outcome then replaces or extends the rows. A
 * deletion first notes the id and leaves the row in the list, so a failed one brings the row back
 * just by dropping the id.
 */
import type { AppAction } from '#/App/allActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { NOTIFICATION_TYPE } from './NotificationActions';
import type { InboxNotification, NotificationState } from './NotificationModels';

type Rows = readonly InboxNotification[];

const initialState: NotificationState = {
  notificationsList: null,
  currentPage: 1,
  totalPage: 0,
  moeNotificationId: '',
  loadState: UI_STATE_TYPES.INITIAL,
  deletingIds: [],
};

/** The first page starts the list over; further ones extend it. */
export const getNotificationList = (
  current: Rows | Missing,
  page: Rows,
  pageNumber: number,
): Rows => (pageNumber === 1 ? page : [...(current ?? []), ...page]);

/**
 * The comparison is strict, so the id must have the same type as in the row: '7' doesn't remove a
 * row with the id 7. A list that hasn't arrived yet becomes an empty one.
 */
export const deleteFilterNotificationList = (list: Rows | Missing, id: LooseNumber): Rows =>
  (list ?? []).filter((row) => row.id !== id);

export function notificationReducer(state = initialState, action: AppAction): NotificationState {
  switch (action.type) {
    case NOTIFICATION_TYPE.GET_NOTIFICATION:
      return { ...state, loadState: UI_STATE_TYPES.LOADING };
    case NOTIFICATION_TYPE.GET_NOTIFICATION_SUCCESS: {
      const { data, current_page, last_page } = action.payload;
      // With 10 rows held, a page 2 of 10 rows makes 20, while a page 1 leaves only its own. Rows
      // that come twice are kept here and dropped in selectInboxRows.
      return {
        ...state,
        notificationsList: getNotificationList(state.notificationsList, data, current_page),
        currentPage: current_page,
        totalPage: last_page,
        loadState: UI_STATE_TYPES.SUCCESS,
      };
    }
    case NOTIFICATION_TYPE.NOTIFICATIONS_NOT_LOADED:
      return { ...state, loadState: UI_STATE_TYPES.FAILURE };
    // Both cases mean that the service holds nothing for the device. That counts as SUCCESS, since
    // selectInboxLook needs it to call the inbox empty rather than failed.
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
      return { ...state, deletingIds: [...state.deletingIds, action.id] };
    case NOTIFICATION_TYPE.NOTIFICATION_DELETED:
      // Row and id go in the same step. If the id went first, the row would show again for a
      // moment.
      return {
        ...state,
        notificationsList: deleteFilterNotificationList(state.notificationsList, action.id),
        deletingIds: state.deletingIds.filter((id) => id !== action.id),
      };
    case NOTIFICATION_TYPE.NOTIFICATION_NOT_DELETED:
      return { ...state, deletingIds: state.deletingIds.filter((id) => id !== action.id) };
    case NOTIFICATION_TYPE.UPDATE_LATEST_CAMPAIGN_ID:
      return { ...state, moeNotificationId: action.id };
    default:
      return state;
  }
}
