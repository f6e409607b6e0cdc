/*
 * Works out the minutes an order needs from the weekday and the time it would start. That time is
 * the opening of the asked date or, when there is none, the present one; the window that holds it
 * gives the minutes. Times are compared as text, which needs two-digit hours.
 */
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { PreorderData } from '../PreorderModels';
import {
  formatDateToHHMM,
  getCurrentDateInTimeZone,
  getOpenHoursForADate,
  weekdayKeyOf,
} from './openHours';

interface OpeningQuestion {
  readonly customDate?: Text;
  readonly preorderData?: PreorderData | Missing;
  readonly orderType: Text;
  readonly timeZone?: Text;
}

/** When the date's first range opens; today, the first that hasn't closed yet. */
export function getOpenSlot({ customDate, preorderData, orderType, timeZone }: OpeningQuestion) {
  const ranges = getOpenHoursForADate({ date: customDate, preorderData, orderType });
  if (ranges.length === 0) return null;
  const current = getCurrentDateInTimeZone(timeZone);
  const isToday = customDate === current.format(DATE_FORMAT.YYYY_MM_DD);
  const from = isToday ? formatDateToHHMM(current) : '';
  // At 14:30 a range until 14:00 is passed over and 17:00-23:00 gives 17:00; at 18:00 the answer
  // is still 17:00, although that has passed.
  return ranges.find(({ close_at = '' }) => close_at >= from)?.open_at ?? null;
}

export function getDefaultDelay(
  orderType: Text,
  deliveryTime: LooseNumber | Missing,
  collectionTime: LooseNumber | Missing,
): LooseNumber | null {
  if (orderType === ORDER_TYPE.DELIVERY) return deliveryTime ?? null;
  return orderType === ORDER_TYPE.COLLECTION ? (collectionTime ?? null) : null;
}

/** The minutes that the takeaway asks for at this time of the week, else its usual ones. */
export function getScheduledWaitingTime({
  storeConfig,
  ...question
}: OpeningQuestion & { readonly storeConfig: StoreConfiguration | Missing }): LooseNumber | null {
  const { orderType, timeZone, customDate } = question;
  const current = getCurrentDateInTimeZone(timeZone);
  const date = customDate || current.format(DATE_FORMAT.YYYY_MM_DD);
  // Without a customDate there are no ranges, so the present time counts. The seconds make it
  // comparable with the windows: 14:59:00 still lies within one that ends at 14:59:59.
  const time = `${getOpenSlot(question) ?? formatDateToHHMM(current)}:00`;
  const windows = storeConfig?.order_time?.[orderType ?? '']?.[weekdayKeyOf(date)];
  const window = safeArray(windows).find(
    ({ start_at, end_at }) => start_at <= time && time <= end_at,
  );
  // A window that holds the time but names no minutes gives null, not the usual delay.
  return window
    ? (window.fulfillment_time ?? null)
    : getDefaultDelay(orderType, storeConfig?.delivery_time, storeConfig?.collection_time);
}
