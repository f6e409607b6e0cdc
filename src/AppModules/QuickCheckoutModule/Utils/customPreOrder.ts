/*
 * Works out which dates and slots can still be pre-ordered, and which slot to propose first. A
 * date is first judged open or closed by `checkIsHoliday`, from excluded dates, holiday hours,
 * weekly hours and excluded weekdays. Its slots then come from the holiday's own list or else from
 * the week, and become entries with a full date and time. For today, slots that the waiting time
 * rules out are dropped. The functions keep no state, but their results change with the clock,
 * which is read in the takeaway's time zone.
 */
import {
  isCollectionOrderType,
  isDeliveryOrderType,
} from '#/AppModules/OrderManagementModule/Utils/orderTypeWords';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isArrayNonEmpty, isNonEmptyString, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { now } from '#/K3VBaseModule/Utils/TimeValue';
import { getDayFromDate, getNextDate } from './preOrderTimes';

// Which dates and times a takeaway's own record of pre-orders offers. Dates are "YYYY-MM-DD"; all
// times are the takeaway's clock's, so their texts can be compared.

type Slots = readonly string[];

interface DaySlots {
  readonly deliverySlots?: Slots;
  readonly collectionSlots?: Slots;
}

/** By weekday, as "monday". */
export type WeekSlots = Readonly<Record<string, DaySlots | undefined>>;

export interface CustomPreOrder {
  readonly preorder?: unknown;
  readonly currentDate: string;
  /** The days that can be ordered for, both included. */
  readonly startDate?: string;
  readonly endDate?: string;
  readonly storeOpenHours?: WeekSlots;
  /** By date; a list names days on which the takeaway is closed. */
  readonly holidayOpenHours?: Readonly<Record<string, DaySlots | undefined>> | readonly string[];
  readonly excludedDates?: readonly string[];
  readonly excludedDeliveryDays?: readonly string[];
  readonly excludedCollectionDays?: readonly string[];
  /** In minutes. */
  readonly deliveryWaitTime?: LooseNumber;
  readonly collectionWaitTime?: LooseNumber;
  readonly preOrderCurrentSlots?: Readonly<Record<string, readonly unknown[] | undefined>>;
}

export interface SlotEntry {
  /** "YYYY-MM-DD HH:mm" */
  readonly value: string;
  /** As the list has it. */
  readonly time?: string;
}

type EntriesByDate = Readonly<Record<string, readonly SlotEntry[]>>;

/**
 * An order type that isn't collection gets the delivery slots; a missing week or day gives an
 * empty list.
 */
const weekSlotsOf = (week: WeekSlots | Missing, date: string, orderType: Text): Slots => {
  const day = week?.[getDayFromDate(date)];
  return (isCollectionOrderType(orderType) ? day?.collectionSlots : day?.deliverySlots) ?? [];
};

/** "06:30 PM" and "18:30" are the same. */
function slotAt(date: string, time: string): string {
  // The half of the day is optional. With it, 12 counts as 0 before the afternoon's 12 is added:
  // "12:15 AM" becomes 00:15, "12:15 PM" 12:15 and "06:30 PM" 18:30.
  const [, hours = '', minutes = '', half] = /^(\d{1,2}):(\d{2})\s*([AP]M)?/i.exec(time) ?? [];
  const isLate = half?.toUpperCase() === 'PM';
  const hour = half ? (Number(hours) % 12) + (isLate ? 12 : 0) : Number(hours);
  // Without the padding "9:00" would sort after "18:30", and the comparisons of texts would go
  // wrong.
  return `${date} ${String(hour).padStart(2, '0')}:${minutes}`;
}

const entriesOf = (date: string, slots: Slots): readonly SlotEntry[] =>
  slots.map((time) => ({ value: slotAt(date, time), time }));

/** When the first order of today could be ready. */
function thresholdOf(data: CustomPreOrder, orderType: Text, zone: string): string {
  // The wait belongs to the order type, so a day can be over for delivery and still open for
  // collection.
  const wait = isCollectionOrderType(orderType) ? data.collectionWaitTime : data.deliveryWaitTime;
  // The date is part of the text, so a wait that runs past midnight rules out the rest of today:
  // at 23:50 with 30 minutes, the threshold already carries tomorrow's date. Its seconds are the
  // reason why slots get ":00" before they are compared.
  return now(zone).add(safeFloatValue(wait), 'minutes').format(DATE_FORMAT.YYYY_MM_DD_HH_MM_SS);
}

const todayIn = (zone: string) => now(zone).format(DATE_FORMAT.YYYY_MM_DD);

export const getHolidayOPenHoursDates = (
  hours: CustomPreOrder['holidayOpenHours'] | Missing,
): readonly string[] => (Array.isArray(hours) ? hours : Object.keys(hours ?? {}));

/** The slots that come after the threshold. */
export const getFilteredSlots = (
  slots: Slots | Missing,
  date: string,
  threshold: string,
): readonly string[] => (slots ?? []).filter((time) => `${slotAt(date, time)}:00` > threshold);

interface DateQuestion {
  readonly data: CustomPreOrder;
  readonly date: string;
  readonly orderType: Text;
  readonly timezone: string;
}

/**
 * Only today is measured against the clock; another date keeps its full list.
 */
const stillToCome = (slots: Slots, { data, date, orderType, timezone }: DateQuestion) =>
  date === todayIn(timezone)
    ? getFilteredSlots(slots, date, thresholdOf(data, orderType, timezone))
    : slots;

/** The date's own slots; null without any holidays, nothing for a day that is none. */
export function getHolidayOPenHoursSlots(question: DateQuestion): Slots | null | undefined {
  const { data, date, orderType } = question;
  const hours = data.holidayOpenHours;
  if (getHolidayOPenHoursDates(hours).length === 0) return null;
  // A list of holidays holds no hours, so a date found in it has no slots of its own.
  const day = hours && !Array.isArray(hours) ? new Map(Object.entries(hours)).get(date) : undefined;
  if (!day) return undefined;
  return stillToCome(
    (isDeliveryOrderType(orderType) ? day.deliverySlots : day.collectionSlots) ?? [],
    question,
  );
}

interface HolidayQuestion extends Omit<DateQuestion, 'data'> {
  /** The date's weekday, as "monday". */
  readonly day: string;
  readonly customPreorderData: CustomPreOrder;
}

/** Whether nothing can be ordered for the date. */
export function checkIsHoliday({ day, customPreorderData: data, ...rest }: HolidayQuestion) {
  const question = { ...rest, data };
  const { date, orderType } = question;
  if (data.excludedDates?.includes(date)) return true;
  // Returns in either case, so a holiday with slots left is open even when its weekday is
  // excluded.
  if (getHolidayOPenHoursDates(data.holidayOpenHours).includes(date))
    return !isArrayNonEmpty(getHolidayOPenHoursSlots(question));
  const hours = data.storeOpenHours?.[day];
  const slots = isDeliveryOrderType(orderType) ? hours?.deliverySlots : hours?.collectionSlots;
  // Today counts as closed once its last slot can't be reached any more.
  if (stillToCome(slots ?? [], question).length === 0) return true;
  const excluded = isCollectionOrderType(orderType)
    ? data.excludedCollectionDays
    : data.excludedDeliveryDays;
  return excluded?.includes(day) ?? false;
}

const isClosed = (question: DateQuestion): boolean =>
  checkIsHoliday({
    ...question,
    day: getDayFromDate(question.date),
    customPreorderData: question.data,
  });

function datesBetween(start: Text, end: Text): readonly string[] {
  const dates: string[] = [];
  if (!isNonEmptyString(start) || !isNonEmptyString(end)) return dates;
  // The texts sort as the dates do. A start after the end gives an empty list.
  for (let date = start; date <= end; date = getNextDate(date)) dates.push(date);
  return dates;
}

/** The date on which the calendar opens. */
export const getCalendarIntialDate = (
  start: Text,
  end: Text,
  orderType: Text,
  data: CustomPreOrder,
  timezone: string,
): string | undefined =>
  datesBetween(start, end).find((date) => !isClosed({ data, date, orderType, timezone }));

/** A trading day runs until five in the morning. */
export const getFiveToFiveSolts = <Entry extends SlotEntry>(entries: readonly Entry[] | Missing) =>
  (entries ?? []).filter(({ value }) => value.slice(11, 13) < '05');

/** A holiday's own slots go before those of its weekday. */
function slotsOf(question: DateQuestion, week: WeekSlots | Missing): Slots {
  const own = getHolidayOPenHoursSlots(question);
  // A holiday without slots also falls through to the weekday's, so callers must check separately
  // that the date isn't closed.
  return isArrayNonEmpty(own) ? own : weekSlotsOf(week, question.date, question.orderType);
}

/** Adds what tomorrow offers; on the last day only the hours that still belong to it. */
export function appendTodayAndTomorrow(
  entries: EntriesByDate,
  week: WeekSlots | Missing,
  data: CustomPreOrder,
  timezone: string,
  orderType: Text,
): EntriesByDate {
  const { currentDate: today, endDate } = data;
  // Counted from the record's `currentDate`, not from the clock.
  const date = getNextDate(today);
  const tomorrow = { data, date, orderType, timezone };
  const offered = entriesOf(date, slotsOf(tomorrow, week));
  if (offered.length === 0 || isClosed(tomorrow)) return { ...entries };
  // Any end date other than today lets tomorrow in with all its slots.
  if (endDate !== today) return { ...entries, [date]: offered };
  const early = getFiveToFiveSolts(offered);
  // The early hours are the tail of today's trading, so they are offered only if today is open. Of
  // 00:30, 04:59 and 05:00, the first two are added.
  const isAdded = early.length > 0 && !isClosed({ ...tomorrow, date: today });
  return isAdded ? { ...entries, [date]: early } : { ...entries };
}

/** The first slot of the first day that is open. */
export function getCoustomPreorderDate(
  week: WeekSlots | Missing,
  data: CustomPreOrder,
  orderType: Text,
  timezone: string,
): SlotEntry | null {
  const date = getCalendarIntialDate(data.startDate, data.endDate, orderType, data, timezone);
  if (!date) return null;
  // Whether the date is open was judged by the record's `storeOpenHours`, but the weekly slots
  // come from `week`. If the two differ, there may be no slot here, which gives null.
  return entriesOf(date, slotsOf({ data, date, orderType, timezone }, week))[0] ?? null;
}

/** The slot to propose: tomorrow's first, if there is one. */
export function setCustomPreOrderDate(
  week: WeekSlots | Missing,
  data: CustomPreOrder | Missing,
  orderType: Text,
  timezone: string,
): SlotEntry | null | undefined {
  if (!data || Object.keys(week ?? {}).length === 0) return null;
  const tomorrow = { data, date: getNextDate(data.currentDate), orderType, timezone };
  // With tomorrow closed, the search starts again at the record's first date, which may be today.
  if (isClosed(tomorrow)) return getCoustomPreorderDate(week, data, orderType, timezone);
  return entriesOf(tomorrow.date, slotsOf(tomorrow, week))[0];
}

/** What a date still offers, under its name; empty without a slot. */
export function getSoltsBasedOnDate(
  week: WeekSlots | Missing,
  date: string,
  orderType: Text,
  data: CustomPreOrder,
  timezone: string,
): EntriesByDate {
  const question = { data, date, orderType, timezone };
  // Applied to whatever date is asked for: later dates sort after it and keep their slots, past
  // ones lose them.
  const threshold = thresholdOf(data, orderType, timezone);
  const own = getHolidayOPenHoursSlots(question);
  // A function, so that the weekly hours are looked at only when the holiday has no slots of its
  // own.
  const weekly = () =>
    isClosed(question) ? [] : getFilteredSlots(weekSlotsOf(week, date, orderType), date, threshold);
  const slots = isArrayNonEmpty(own)
    ? own.filter((time) => `${slotAt(date, time)}:00` >= threshold)
    : weekly();
  return slots.length > 0 ? { [date]: slots.map((time) => ({ value: slotAt(date, time) })) } : {};
}

/** The slot to show first. */
export function preOrderFormatedDate(
  week: WeekSlots | Missing,
  data: CustomPreOrder | Missing,
  orderType: Text,
  timezone: string,
): SlotEntry | '' | null | undefined {
  // Only the first date listed is used, and only its name: its slots are worked out anew below, so
  // one that has passed meanwhile isn't shown.
  const [first] = Object.entries(data?.preOrderCurrentSlots ?? {});
  if (!data || !first) return setCustomPreOrderDate(week, data, orderType, timezone);
  const [date, offered] = first;
  // A listed date without slots gives an empty text, and no other date is proposed in its place.
  if (!isArrayNonEmpty(offered)) return '';
  return getSoltsBasedOnDate(week, date, orderType, data, timezone)[date]?.[0];
}

/**
 * A missing date counts as an empty text, which sorts before every date: an end without a start
 * passes, a start without an end doesn't.
 */
export const isValidCustomDates = (data: CustomPreOrder | Missing): boolean =>
  Boolean(data?.preorder) && (data?.startDate ?? '') <= (data?.endDate ?? '');

export const checkIfHolidaySlotSelected = <Row extends { readonly date?: string }>(
  rows: readonly Row[] | Missing,
  date: Text,
  key: keyof Row,
) => (isNonEmptyString(date) ? (rows?.find((row) => row.date === date)?.[key] ?? null) : null);

const hasAny = (dates: object | Missing) => Object.keys(dates ?? {}).length > 0;

/**
 * Custom dates count for every order type, the other two only for their own.
 */
export const isPreOrderDateAvailable = (
  orderType: Text,
  collectionDates: object | Missing,
  deliveryDates: object | Missing,
  customDates: object | Missing,
): boolean =>
  hasAny(customDates) ||
  (isCollectionOrderType(orderType) && hasAny(collectionDates)) ||
  (isDeliveryOrderType(orderType) && hasAny(deliveryDates));
