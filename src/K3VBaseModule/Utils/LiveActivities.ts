/*
 * Passes orders to the native live activities, which show or remove them one by one. Without
 * native support both functions do nothing.
 */
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { device } from '#/platform/device/info';
import { liveActivities } from '#/platform/device/liveActivities';
import { isValidElement } from './Guards';
import { isIOS } from './Platform';

type LiveValue = string | number | null;

export interface LiveOrder {
  readonly id?: LooseNumber | null;
  readonly orderType?: LiveValue;
  readonly duration?: LiveValue;
  readonly status?: LiveValue;
  readonly orderMode?: LiveValue;
  readonly statusText?: LiveValue;
  readonly dynamicStatusText?: LiveValue;
  readonly order_placed_on?: LiveValue;
  readonly delivery_time?: LiveValue;
  readonly deliveryPin?: LiveValue;
  readonly deliveryPinText?: LiveValue;
}

export function startLiveActivityIOS(orders: readonly LiveOrder[] | Missing): void {
  const activities = liveActivities();
  if (!activities) return;
  for (const order of orders ?? []) {
    // A missing duration counts as running, and so does a text without a number, since NaN <= 0 is
    // false. Both 0 and "0" end the activity.
    const isOver = isValidElement(order.duration) && Number(order.duration) <= 0;
    // Both native methods get the same eleven arguments in the same order, so a change to the list
    // affects showing and removing alike.
    activities[isOver ? 'removeLiveActivity' : 'startLiveOrderTracking'](
      isValidElement(order.id) ? String(order.id) : -1,
      order.orderType,
      order.duration,
      order.status,
      order.orderMode,
      order.statusText,
      order.dynamicStatusText,
      order.order_placed_on,
      order.delivery_time,
      order.deliveryPin,
      order.deliveryPinText,
    );
  }
}

/** From this version on, an iPhone shows running orders on its lock screen. */
const FIRST_IOS = 16.1;

export function endLiveActivities(): void {
  // Reads major and minor version only: "16.0.2" gives 16 and is refused, "16.1.2" gives 16.1 and
  // passes.
  if (isIOS() && Number.parseFloat(device.osVersion) >= FIRST_IOS)
    liveActivities()?.appIsTerminated();
}
