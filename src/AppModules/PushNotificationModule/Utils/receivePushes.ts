/*
 * Turns an incoming push into a notification and into fresh order data, depending on whether the
 * app is in front. Marketing pushes are shown by neither path. For the others both paths refresh
 * the order list and, after a substitution, the open receipt. In front the push is also shown from
 * here, whereas in the background that happens only to news without data.
 */
import { refreshOpenInbox } from '#/AppModules/NotificationModule/Utils/refreshOpenInbox';
import {
  fetchViewOrderDetailsAction,
  makeGetOrderListAction,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { currentPalette } from '#/K3VBaseModule/UI/Theme/Colors';
import { isSameId, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { pushService } from '#/platform/services/push';
import type { LocalNotification, PushData, PushMessage } from '#/platform/services/push/types';
import {
  isAboutSubstitution,
  isBrazeNotification,
  isShowPromotionNotification,
  parseDataFromRemoteMessage,
  parseNotificationResponse,
} from './pushMessages';

type Shown = Pick<LocalNotification, 'id' | 'title' | 'message' | 'data'>;

const show = (notification: Shown) =>
  pushService().show({
    color: currentPalette().secondary_color,
    ...notification,
  });

/**
 * Does nothing for a push that names no order, such as news whose data defaults to an empty
 * object.
 */
function refreshOrder({ order_info_id, status }: PushData) {
  if (isValidString(order_info_id))
    getStore().dispatch(makeGetOrderListAction(order_info_id, status));
}

/** An item was replaced in the order that is open: its receipt has changed. */
function refreshOpenReceipt(data: PushData) {
  const { orderDetailsResponse, viewOrderResponse } = getStore().getState().orderManagementState;
  // The viewed order goes before the order details. The ids are compared with `isSameId` because a
  // push carries '4711' as text where the store may hold the number 4711.
  const open = viewOrderResponse?.id ?? orderDetailsResponse?.data?.id;
  const id = data.order_info_id;
  if (isValidString(id) && isAboutSubstitution(data) && isSameId(open, id))
    getStore().dispatch(fetchViewOrderDetailsAction(undefined, false, id));
}

export function receiveInFront(message: PushMessage) {
  // Stands before the marketing check, so a marketing push refreshes the inbox too.
  refreshOpenInbox();
  if (isBrazeNotification(message)) return;
  const notification = parseDataFromRemoteMessage(message);
  show(notification);
  refreshOrder(notification.data);
  refreshOpenReceipt(notification.data);
}

/** The system itself shows a push that has data. */
export function receiveInBackground(message: PushMessage) {
  if (isBrazeNotification(message)) return;
  // Even an empty object counts as data. Only a push without any gets as far as the consent in the
  // profile.
  if (message.data) {
    refreshOrder(message.data);
    // Its page is in front again as soon as the phone is unlocked.
    refreshOpenReceipt(message.data);
  } else if (isShowPromotionNotification(selectProfileResponseState(getStore().getState())))
    show(parseNotificationResponse(message));
}
