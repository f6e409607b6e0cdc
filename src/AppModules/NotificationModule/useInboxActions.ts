import {
  deleteThirdPartyNotification,
  deviceRegistrationAction,
  resetErrorAction,
} from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { selectRegistrationState } from '#/AppModules/PushNotificationModule/PushNotificationSelectors';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isFailedState } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/loadStates';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  clearAllNotificationAction,
  deleteNotificationAction,
  getMoeNotificationAction,
  getNotificationsAction,
} from './NotificationActions';
import {
  selectInboxOwner,
  selectInboxRows,
  selectIsLoadingMore,
  selectNextPage,
} from './NotificationSelectors';
import { isFromMarketing, rowKey } from './Utils/inboxRows';

/** What can be done in the inbox. Each reads the state when it runs, so no change of it redraws. */
export function useInboxActions() {
  const { dispatch, getState } = useAppStore();

  function load() {
    const { host, token } = selectInboxOwner(getState());
    if (isFailedState(selectRegistrationState(getState()))) {
      // The service may not know the device yet; the list is loaded again once it does.
      dispatch(resetErrorAction());
      dispatch(deviceRegistrationAction(token));
    }
    if (token) dispatch(getNotificationsAction(host, token, 1));
    dispatch(getMoeNotificationAction());
  }

  function loadMore() {
    const { host, token } = selectInboxOwner(getState());
    const page = selectNextPage(getState());
    if (token && page !== -1 && !selectIsLoadingMore(getState()))
      dispatch(getNotificationsAction(host, token, page));
  }

  function deleteRow(key: string) {
    const row = selectInboxRows(getState()).find((candidate) => rowKey(candidate) === key);
    if (!row) return;
    const { id } = row;
    const { host, token } = selectInboxOwner(getState());
    logAction(ANALYTICS_SCREENS.NOTIFICATION, ANALYTICS_EVENTS.CLEAR_ONE_NOTIFICATION, { id });
    if (isFromMarketing(row) && !isWeb()) dispatch(deleteThirdPartyNotification(row));
    else dispatch(deleteNotificationAction(id, host, token));
  }

  function clearAll() {
    const { host, token } = selectInboxOwner(getState());
    logAction(ANALYTICS_SCREENS.NOTIFICATION, ANALYTICS_EVENTS.CLEAR_ALL_NOTIFICATION);
    dispatch(clearAllNotificationAction(host, token));
  }

  return { load, loadMore, deleteRow, clearAll };
}
