import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isBetweenTime, type TimeValue } from '#/K3VBaseModule/Utils/Dates';
import { isValidDateString, isValidElement, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';
import type { MenuAvailability, Weekday } from '../MenuModels';

type Moment = TimeValue | Missing;
type Scheduled = Pick<MenuAvailability, 'schedule'>;

const { YYYY_MM_DD: DATE, HH_mm_ss: CLOCK } = DATE_FORMAT;

/** By the calendar of the moment's own zone, the first and the last day included. */
export function filterScheduleByDate({ schedule }: Scheduled, moment?: Moment): boolean {
  const { start_date, end_date } = schedule?.[0] ?? {};
  if (!isValidDateString(start_date) || !isValidDateString(end_date)) return true;
  const dayOf = (text: string) => readTime(text, DATE, 'UTC');
  const day = dayOf((moment ?? now()).format(DATE));
  return day.isSameOrAfter(dayOf(start_date)) && day.isSameOrBefore(dayOf(end_date));
}

/** Both ends included. A window that ends before it starts runs past midnight. */
export function filterScheduleByTime({ schedule }: Scheduled, moment?: Moment): boolean {
  const { start_time: start, end_time: end } = schedule?.[0] ?? {};
  if (!isValidElement(start) || !isValidElement(end)) return true;
  const isOvernight = readTime(end, CLOCK, 'UTC').isBefore(readTime(start, CLOCK, 'UTC'));
  return isOvernight
    ? isBetweenTime(start, '23:59:59', moment) || isBetweenTime('00:00:00', end, moment)
    : isBetweenTime(start, end, moment);
}

const flagOfType = ({ collection, delivery }: MenuAvailability, orderType: Text) =>
  orderType?.toLowerCase() === ORDER_TYPE.COLLECTION ? collection : delivery;

const flagOfDay = (entry: MenuAvailability, day: string) => entry[day as Weekday];

const isInSchedule = (entry: MenuAvailability, moment: Moment) =>
  !entry.schedule || (filterScheduleByDate(entry, moment) && filterScheduleByTime(entry, moment));

/** Whether a category or a subcategory is sold. */
export const isValidMenuItem = (
  entry: MenuAvailability,
  orderType: Text,
  day: string,
  moment?: Moment,
): boolean =>
  flagOfType(entry, orderType) === 1 && flagOfDay(entry, day) === 1 && isInSchedule(entry, moment);

const isOn = (flag: LooseNumber | Missing) => String(flag) === '1';

/**
 * The items that are sold. Most have no weekday flags, and are sold on every day. The flags of those that
 * don't come from the menu may be texts.
 */
export const filterArray = <Item extends MenuAvailability>(
  items: readonly Item[] | Missing,
  orderType: Text,
  day: string,
  moment?: Moment,
): Item[] =>
  safeArray(items).filter(
    (item) =>
      item &&
      isOn(flagOfType(item, orderType)) &&
      isOn(flagOfDay(item, day) ?? 1) &&
      isInSchedule(item, moment),
  );

/** For items outside the filtered menu, whose flags may come as texts. */
export function isItemAvailableForSelectedOrderType(
  orderType: Text,
  collection: LooseNumber | Missing,
  delivery: LooseNumber | Missing,
): boolean {
  const type = orderType?.toLowerCase();
  const isFetched = type === ORDER_TYPE.COLLECTION || type === ORDER_TYPE.RESTAURANT;
  return isOn(isFetched ? collection : delivery);
}
