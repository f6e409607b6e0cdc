import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectPushNotificationToken } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { getMoeNotificationAction, getNotificationsAction } from '../NotificationActions';

/** What the service calls the device whose notifications it keeps. */
export function deviceAddress() {
  const state = getStore().getState();
  const token = selectPushNotificationToken(state);
  return { host: state.appState.storeConfigResponse?.host, token };
}

export function loadPage(page: number) {
  const { host, token } = deviceAddress();
  if (token) getStore().dispatch(getNotificationsAction(host, token, page));
}

/** Asks both sources for their newest rows. */
export function loadInbox() {
  loadPage(1);
  getStore().dispatch(getMoeNotificationAction());
}

/** Leaves somebody alone who has read on to further pages: he would lose his place. */
export function refreshOpenInbox() {
  const isOpen = getCurrentPageFromNavigation() === SCREEN_OPTIONS.NOTIFICATIONS.route_name;
  if (isOpen && getStore().getState().notificationState.currentPage === 1) loadInbox();
}
