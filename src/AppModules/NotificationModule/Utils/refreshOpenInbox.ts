import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { getMoeNotificationAction, getNotificationsAction } from '../NotificationActions';
import { selectCurrentPage, selectInboxOwner } from '../NotificationSelectors';

/** For news from outside the screen. Who has read on to further pages keeps his place instead. */
export function refreshOpenInbox() {
  const { dispatch, getState } = getStore();
  const isOpen = getCurrentPageFromNavigation() === SCREEN_OPTIONS.NOTIFICATIONS.route_name;
  if (!isOpen || selectCurrentPage(getState()) !== 1) return;
  const { host, token } = selectInboxOwner(getState());
  if (token) dispatch(getNotificationsAction(host, token, 1));
  dispatch(getMoeNotificationAction());
}
