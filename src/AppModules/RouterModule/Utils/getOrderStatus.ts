import { ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { OrderDetails } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { PBL_ORDER_STATUS } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getCurrentMoment } from '#/K3VBaseModule/Utils/Dates';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { readTime, type TimeValue } from '#/K3VBaseModule/Utils/TimeValue';

const { READY_TO_PAY, EXPIRED_ORDER, ALREADY_PAID, INVAILD_ORDER } = PBL_ORDER_STATUS;

/** Payment code of an order that is paid. */
const PAID = 3;
const MINUTES_TO_PAY = 45;

/** In milliseconds. */
export const getTimeDifferenceBetweenCurrentTimeFromOrderPlaced = (
  timeZone: string | undefined,
  placedAt: TimeValue | undefined,
): number | undefined =>
  timeZone && placedAt ? getCurrentMoment(timeZone).diff(placedAt) : undefined;

/** Whole minutes since then; a clock that runs late gives none. */
export function getFormattedDeliveryTimeInMinutes(
  timeZone: string | undefined,
  placedAt: TimeValue | undefined,
): number {
  const passed = getTimeDifferenceBetweenCurrentTimeFromOrderPlaced(timeZone, placedAt) ?? 0;
  return Math.max(0, Math.floor(passed / 60_000));
}

/** Whether an order that waits to be paid by link can be paid in the app. */
export function getOrderStatus(answer: OrderDetails | null | undefined) {
  const { order_placed_on, time_zone, payment, status } = answer?.data ?? {};
  if (!isNonEmptyString(order_placed_on) || !isNonEmptyString(time_zone)) return INVAILD_ORDER;
  if (Number.parseInt(String(payment), 10) === PAID) return ALREADY_PAID;
  const placedAt = readTime(order_placed_on, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, time_zone);
  if (getFormattedDeliveryTimeInMinutes(time_zone, placedAt) >= MINUTES_TO_PAY)
    return EXPIRED_ORDER;
  return status === ORDER_STATUS.PENDING ? READY_TO_PAY : INVAILD_ORDER;
}
