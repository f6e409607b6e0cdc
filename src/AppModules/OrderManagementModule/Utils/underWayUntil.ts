import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isValidDateString } from '#/K3VBaseModule/Utils/Guards';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import type { OrderRecord } from '../OrderManagementModels';
import { plannedTime } from './deliveryCountdown';
import { isPrevious } from './orderList';

const DAY = 24 * 3_600_000;

/** Before anything is known of the order but that it has been placed. */
export const underWayByNow = () => Date.now() + DAY;

/** Not every takeaway closes its orders, so one is over a day after its time at the latest. */
export function underWayUntil(order: OrderRecord): number {
  if (isPrevious(order)) return 0;
  const times = [plannedTime(order), order.delivery_time, order.order_placed_on];
  const due = readTime(
    times.find(isValidDateString),
    DATE_FORMAT.YYYY_MM_DD_HH_MM_SS,
    order.time_zone,
  );
  return due.isValid() ? due.valueOf() + DAY : underWayByNow();
}
