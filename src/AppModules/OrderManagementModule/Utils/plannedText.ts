import { getFormattedTime } from '#/AppModules/EventOrderModule/Utils/getFormattedTime';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT, TB_PENDING_DISPLAY_DATE } from '#/K3VBaseModule/Utils/DateFormats';
import { getOrderTrackingOrdertype } from '#/K3VBaseModule/Utils/Orders';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { ORDER_STATUS, ORDER_TYPE } from '../OrderManagementConstants';
import type { OrderRecord } from '../OrderManagementModels';
import { isPreOrderOrder, type OrderTimes, plannedTime } from './deliveryCountdown';

/** What an order, and its receipt, tell of its time. */
export type TimedOrder = OrderTimes & Pick<OrderRecord, 'sending' | 'time_zone' | 'store'>;

/** Whether the order is still to come; one that is ready to be fetched isn't. */
export const isAwaited = ({ status, sending }: TimedOrder): boolean =>
  String(status) < ORDER_STATUS.SENT ||
  (status === ORDER_STATUS.SENT && getOrderTrackingOrdertype(sending) === ORDER_TYPE.DELIVERY);

/** "Planned for Thu 31 Dec 12:20 PM", as the takeaway's clock will show it; today needs no name. */
export function plannedFor(time: Text, zone: Text, texts: Texts, isDateOnly = false): string {
  const due = readTime(time, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, zone);
  const day = texts.formatDate(due, TB_PENDING_DISPLAY_DATE);
  const clock = getFormattedTime(time?.split(' ')[1]);
  const moment = due.isSame(now(zone), 'day') ? clock : `${day} ${clock}`;
  return texts.formatString(texts.ORDER_PLANNED_FOR, isDateOnly ? day : moment);
}

/** For when an order for later is planned, accepted or not, until it is there; of one for now, nothing. */
export function plannedText(order: TimedOrder, texts: Texts, isDateOnly: boolean): string {
  if (!isPreOrderOrder(order.pre_order_time) || !isAwaited(order)) return '';
  return plannedFor(plannedTime(order), order.time_zone, texts, isDateOnly);
}
