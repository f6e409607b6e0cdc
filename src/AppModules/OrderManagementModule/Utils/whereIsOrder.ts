import type { OrderHelpPicture } from '#/AppModules/SupportModule/Images/orderHelpPictures';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isSameId, isValidString, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { ORDER_STATUS } from '../OrderManagementConstants';
import type { DeliveryTimeRequest, OrderRecord } from '../OrderManagementModels';
import { getDriverName } from './helpContacts';
import {
  deliverTimeRequestOrder,
  getUpdatedDeliveryTime,
  isDeliveryOrderTimeCompeleted,
  isDeliveryTimeUpdateOrder,
  isNonDeliveryTimeRequestOrder,
} from './helpRules';
import { isCollectionOrderType, isSeated } from './orderTypeWords';

const MOMENT = DATE_FORMAT.YYYY_MM_DD_HH_MM_SS;

type Requests = readonly DeliveryTimeRequest[] | Missing;

/** Asked again, the takeaway may answer otherwise. */
export const newestRequestOf = (requests: Requests, order: OrderRecord | Missing) =>
  requests?.findLast(({ orderId }) => isSameId(orderId, order?.id));

/** Milliseconds until the promised time; below zero once it has passed. */
function timeLeftOf({ delivery_time: due }: OrderRecord, zone: Text): number | undefined {
  const left = isValidString(due) ? readTime(due, MOMENT, zone).diff(now(zone)) : Number.NaN;
  return Number.isNaN(left) ? undefined : left;
}

/** An accepted delivery that should be there by now. */
export const isLateDelivery = (order: OrderRecord, zone: Text): boolean =>
  isDeliveryOrderTimeCompeleted(order, safeIntValue(order.status), timeLeftOf(order, zone)) ===
  true;

/** The takeaway of a late delivery has been asked when it comes, and hasn't answered yet. */
export function isWaitingForTime(order: OrderRecord, requests: Requests, zone: Text): boolean {
  const newest = newestRequestOf(requests, order);
  return isLateDelivery(order, zone) && !!newest?.requestedTime && !newest.updated_delivery_time;
}

export interface OrderStatusData {
  readonly picture: OrderHelpPicture;
  readonly message?: string;
  /** Stands before a phone number. */
  readonly additional?: string;
  readonly isDriversPhone?: boolean;
}

/** Whoever sits at a table needn't phone: the staff are near. */
function messageAtTable(order: OrderRecord, zone: Text, texts: Texts): string {
  const status = safeIntValue(order.status);
  if (status === Number(ORDER_STATUS.SENT)) return texts.ORDER_IS_READY_ORDER_STATUS;
  if (status === Number(ORDER_STATUS.PLACED) || !((timeLeftOf(order, zone) ?? 0) > 0))
    return texts.ASK_STAFF;
  const due = texts.formatDate(readTime(order.delivery_time, MOMENT, zone), DATE_FORMAT.HH_mm_a);
  return texts.formatString(texts.TA_CONTACT_HELP_ON_TIME, due);
}

/** What the customer reads about an order that he asks after. */
export function getOrderStatusData(
  order: OrderRecord,
  requests: Requests,
  zone: Text,
  texts: Texts,
): OrderStatusData | undefined {
  if (!isValidString(order.status) || !isValidString(order.sending)) return undefined;
  if (isSeated(order))
    return { picture: 'helpCheckingWithTA', message: messageAtTable(order, zone, texts) };
  const status = safeIntValue(order.status);
  const timeIn = (time: Text) =>
    texts.formatDate(readTime(time, MOMENT, zone), DATE_FORMAT.HH_mm_a);
  const details = { data: order };
  const hasRefused = isNonDeliveryTimeRequestOrder(newestRequestOf(requests, order)) === true;

  if (status === Number(ORDER_STATUS.PLACED))
    return {
      picture: 'helpCheckingWithTA',
      message: texts.ORDER_NOT_ACCEPTED,
      additional: texts.TA_CONTACT_HELP,
    };
  if (isDeliveryTimeUpdateOrder(requests, details) && !hasRefused) {
    const time = getUpdatedDeliveryTime(deliverTimeRequestOrder(requests, details));
    return {
      picture: 'helpDelayOnDelivery',
      message: texts.formatString(texts.YOUR_ORDER_RUNNING_DELAYED_MSG, timeIn(time)),
    };
  }
  if (status === Number(ORDER_STATUS.ACCEPTED)) {
    const left = timeLeftOf(order, zone) ?? 0;
    return {
      picture: 'helpOnTimeReady',
      message:
        left > 0
          ? texts.formatString(texts.TA_CONTACT_HELP_ON_TIME, timeIn(order.delivery_time))
          : undefined,
      additional: left < 0 && hasRefused ? texts.TA_HELP_COOKING_DELAY_MSG : texts.TA_CONTACT_HELP,
    };
  }
  if (status !== Number(ORDER_STATUS.SENT)) return undefined;
  if (isCollectionOrderType(order.sending))
    return { picture: 'helpCheckingWithTA', message: texts.TA_HELP_ON_TIME_COLLECTION };
  const name = getDriverName(order);
  return {
    picture: 'helpOnTimeDelivery',
    additional: name
      ? texts.formatString(texts.TA_HELP_ON_TIME_DELIVERY, name)
      : texts.TA_HELP_ON_TIME_DELIVERY_NO_NAME,
    isDriversPhone: true,
  };
}
