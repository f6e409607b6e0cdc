import { getFormattedTime } from '#/AppModules/EventOrderModule/Utils/getFormattedTime';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { getDateFormatBasedOnCountry } from '#/K3VBaseModule/Utils/CountryFields';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { boolValue, isValidDateString } from '#/K3VBaseModule/Utils/Guards';
import { now, readTime, twoDigits } from '#/K3VBaseModule/Utils/TimeValue';
import { ORDER_STATUS } from '../OrderManagementConstants';
import type { OrderRecord } from '../OrderManagementModels';
import { DEFAULT_TIME } from '../OrderScreenConstants';

const MOMENT = DATE_FORMAT.YYYY_MM_DD_HH_MM_SS;

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The customer chose the time; the service writes zeros where he didn't. */
export const isPreOrderOrder = (preOrderTime: unknown): boolean => isValidDateString(preOrderTime);

/** What says for when an order is. */
export type OrderTimes = Pick<
  OrderRecord,
  'status' | 'delivery_time' | 'pre_order_time' | 'asap_order_time' | 'isEventOrder'
>;

/** The customer's time, until the takeaway accepts the order and may name another; an event has its own. */
export function plannedTime(order: OrderTimes): Text {
  const { status, delivery_time, pre_order_time, asap_order_time, isEventOrder } = order;
  if (boolValue(isEventOrder))
    return isValidDateString(asap_order_time) ? asap_order_time : pre_order_time;
  const isAccepted = String(status) >= ORDER_STATUS.ACCEPTED;
  const isNamed = isAccepted && isPreOrderOrder(pre_order_time) && isValidDateString(delivery_time);
  return isNamed ? delivery_time : pre_order_time;
}

/** What the timer of an order shows; `target` is a moment of the device's clock. */
export function CountDownTimerHelper(
  target: number,
  status: Text,
  preOrderTime: Text,
  showTimerForPreorder = false,
  countryId: LooseNumber = 1,
): string {
  const left = target - Date.now();
  const days = Math.floor(left / DAY);
  const hours = Math.floor((left - days * DAY) / HOUR);
  const minutes = Math.floor((left - Math.floor(left / HOUR) * HOUR) / MINUTE);
  const seconds = Math.floor((left - Math.floor(left / MINUTE) * MINUTE) / SECOND);
  const isPreOrder = isPreOrderOrder(preOrderTime);

  if (!showTimerForPreorder && hours >= 2 && isPreOrder) return LOCALIZATION_STRINGS.PREORDER;
  const isWaiting = Boolean(status && status < ORDER_STATUS.ACCEPTED);
  const isOver = Boolean(status && status >= ORDER_STATUS.DELIVERED);
  // "11:45:13" would read as a time of day, and what nobody has accepted yet has nothing to count.
  if (isPreOrder && (isWaiting || (left > HOUR && !isOver))) {
    const day = LOCALIZATION_STRINGS.formatDate(
      readTime(preOrderTime, MOMENT),
      getDateFormatBasedOnCountry(countryId),
    );
    return `${day} ${getFormattedTime(preOrderTime?.split(' ')[1])}`;
  }
  if (left < 0 || isOver) return DEFAULT_TIME;
  if (days >= 1) return `${twoDigits(days)} ${days > 1 ? 'Days' : 'Day'}`;
  const short = `${twoDigits(minutes)}:${twoDigits(seconds)}`;
  return hours >= 1 ? `${twoDigits(hours)}:${short}` : short;
}

/** The device's day counts. */
export function getFormattedDate(time: Text): string {
  const day = readTime(time, MOMENT);
  if (day.isSame(now(), 'day')) return LOCALIZATION_STRINGS.TODAY;
  if (day.isSame(now().add(1, 'day'), 'day')) return LOCALIZATION_STRINGS.TOMORROW;
  return LOCALIZATION_STRINGS.formatDate(day, DATE_FORMAT.DD_MMM);
}

/** Milliseconds; the delivery time is what the takeaway's clock will show. */
export const getTimeDifferenceBetweenCurrentTimeFromDeliveryTime = (
  timeZone: Text,
  deliveryTime: Text,
): number | undefined =>
  timeZone && deliveryTime ? readTime(deliveryTime, MOMENT, timeZone).diff(now()) : undefined;

/** Whole minutes or seconds; the text "0" once the time is over, unless the raw seconds are wanted. */
export function getFormattedDeliveryTimeInMinutes(
  timeZone: Text,
  deliveryTime: Text,
  isInSeconds = false,
  isRaw = false,
): number | '0' {
  if (!timeZone) return '0';
  const left =
    getTimeDifferenceBetweenCurrentTimeFromDeliveryTime(timeZone, deliveryTime) ?? Number.NaN;
  if (isInSeconds && isRaw) return Math.floor(left / SECOND);
  if (Number.isNaN(left) || left < 0) return '0';
  return Math.floor(left / (isInSeconds ? SECOND : MINUTE));
}

/** Whether the order is one to follow: due within a day, or served in the last one. */
export function isOrderPlacedInLast24Hours({
  delivery_time,
  time_zone,
  wait,
  pre_order_time,
}: OrderRecord): boolean {
  const left = getTimeDifferenceBetweenCurrentTimeFromDeliveryTime(time_zone, delivery_time);
  if (left === undefined) return false;
  const minutes = Math.floor(left / MINUTE);
  return left >= 0 && isPreOrderOrder(pre_order_time)
    ? minutes <= Number.parseInt(String(wait), 10)
    : Math.abs(minutes) < 24 * 60;
}

/** Rounded down. */
export const getTimeDifferenceInSeconds = (later: Text, earlier: Text): number =>
  Math.floor(
    readTime(later, MOMENT, 'UTC').diff(readTime(earlier, MOMENT, 'UTC'), 'seconds', true),
  );
