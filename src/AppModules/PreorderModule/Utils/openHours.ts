import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { now, readTime, type TimeValue } from '#/K3VBaseModule/Utils/TimeValue';
import { isKnownZone } from '#/K3VBaseModule/Utils/TimeZones';
import { DAY_OF_WEEK_FROM_DATE } from '../PreorderConstants';
import type { OpenHours, PreorderData } from '../PreorderModels';

const DATE = DATE_FORMAT.YYYY_MM_DD;
const MIDNIGHT = '00:00';
const END_OF_NIGHT = '04:59';

// A calendar asks for it a month at a time, and a date has its weekday without any zone.
export const weekdayKeyOf = (date: string): string =>
  DAY_OF_WEEK_FROM_DATE[new Date(date).getUTCDay()] ?? '';

const dayBeside = (date: string, days: number) =>
  readTime(date, DATE, 'UTC').add(days, 'days').format(DATE);

export const formatDateToHHMM = (time: TimeValue): string => time.format(DATE_FORMAT.HH_mm);

/** Now on the takeaway's clock. */
export function getCurrentDateInTimeZone(timeZone: Text): TimeValue {
  if (timeZone && !isKnownZone(timeZone))
    throw new Error(`Invalid or unsupported timeZone: ${timeZone}`);
  return now(timeZone);
}

/** Such a range continues the trading day before it. */
export const isTakeawaySetToWorkAfterTwelveToFive = ({ open_at, close_at = '' }: OpenHours) =>
  open_at === MIDNIGHT && close_at <= END_OF_NIGHT;

export const sortOpenHours = (ranges: readonly OpenHours[] | Missing): readonly OpenHours[] =>
  [...safeArray(ranges)].sort((one, other) =>
    (one.close_at ?? '').localeCompare(other.close_at ?? ''),
  );

/** What follows a day without pre-orders loses that day's night, but not a whole day's range. */
const standsAlone = ({ open_at = '', close_at = '' }: OpenHours) =>
  close_at > (open_at > MIDNIGHT ? '04:49' : END_OF_NIGHT);

interface DayQuestion {
  readonly date: Text;
  readonly preorderData?: PreorderData | Missing;
  readonly orderType: Text;
}

/** The date's ranges for the order type, by their closing times. */
export function getOpenHoursForADate({ date, preorderData, orderType }: DayQuestion) {
  if (!date || !orderType || !preorderData) return [];
  const holiday = preorderData.holidayOpenHourDetails?.[date];
  const hours = holiday ?? preorderData.storeOpenHourDetails?.[weekdayKeyOf(date)];
  const ranges = sortOpenHours(
    orderType === ORDER_TYPE.DELIVERY ? hours?.openhoursDelivery : hours?.openhoursCollection,
  );
  if (holiday) return ranges;
  const excluded = safeArray(preorderData.excludedDates);
  const followsExcluded = excluded.length > 0 && excluded.includes(dayBeside(date, -1));
  const isAddedDay = preorderData.isEndFDatePatched && date === preorderData.endDate;
  return ranges
    .filter((range) => !followsExcluded || standsAlone(range))
    .filter((range) => !isAddedDay || isTakeawaySetToWorkAfterTwelveToFive(range));
}

/** A night that runs past the last day's midnight makes the day after it the last. */
export function patchTheEndDateBasedOnFiveToFive({
  preorderData,
}: {
  readonly preorderData: PreorderData | Missing;
}): PreorderData | null {
  if (!preorderData) return null;
  const { storeOpenHours: _, ...data } = preorderData;
  if (!data.endDate) return data;
  const endDate = dayBeside(data.endDate, 1);
  const hours = data.storeOpenHourDetails?.[weekdayKeyOf(endDate)];
  const ranges = [...safeArray(hours?.openhoursCollection), ...safeArray(hours?.openhoursDelivery)];
  const isOpen =
    Boolean(data.holidayOpenHourDetails?.[endDate]) ||
    ranges.some(isTakeawaySetToWorkAfterTwelveToFive);
  return isOpen ? { ...data, endDate, isEndFDatePatched: true } : data;
}
