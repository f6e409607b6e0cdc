import { WEEKDAYS_NAME_SHORT_ARRAY } from '#/AppModules/HomeModule/HomeConstants';
import type { StoreConfiguration, WeekHours } from '#/K3VBaseModule/AppState/StoreModels';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getCurrentMoment } from '#/K3VBaseModule/Utils/Dates';
import { isValidElement, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { type ShortWeekday, WEEKDAYS_FROM_SUN_TO_SAT } from '../OpenHoursConstants';
import { OPEN_HOURS_CONSTANTS } from '../TakeawayDetailsConstants';

const { CLOSED, INVALID_DAY } = OPEN_HOURS_CONSTANTS;

/** 1:30 and "PM"; a text that is no time stays whole, without a half of the day. */
interface TwelveHourTime {
  readonly convertedTime: string;
  readonly amPmStr?: string;
}

export interface OpenHoursTiming {
  readonly startTime: string;
  readonly startTimeAmPm?: string;
  readonly endTime: string;
  readonly endTimeAmPm?: string;
}

export interface OpenHoursCellData {
  readonly isTime: boolean;
  readonly isFirstColumn: boolean;
  readonly titleText: string;
  readonly timings: readonly OpenHoursTiming[];
  /** On the day's name. */
  readonly isToday?: boolean;
  /** On a time. */
  readonly isClosed?: boolean;
}

/** The day, then collection and delivery, as far as they are offered. */
export interface OpenHoursRowData {
  readonly isHeader: boolean;
  readonly columnData: readonly OpenHoursCellData[];
}

type Holidays = StoreConfiguration['holiday_opening_hours'];
type DayHours = readonly Text[] | Missing;

export function timeConvertTo12HrFormat(text: Text): TwelveHourTime {
  if (!isValidString(text)) return { convertedTime: '', amPmStr: '' };
  const [isTime, hours, rest] = /^([01]\d|2[0-3])((?::[0-5]\d){1,2})$/.exec(text) ?? [];
  if (!isTime) return { convertedTime: text };
  const hour = Number(hours);
  return { convertedTime: `${hour % 12 || 12}${rest}`, amPmStr: hour < 12 ? 'AM' : 'PM' };
}

export function getFullDayName(shortDay: string, texts: Texts = LOCALIZATION_STRINGS): string {
  const names: Readonly<Record<string, string>> = {
    MON: texts.SHORT_MONDAY,
    TUE: texts.SHORT_TUESDAY,
    WED: texts.SHORT_WEDNESDAY,
    THU: texts.SHORT_THURSDAY,
    FRI: texts.SHORT_FRIDAY,
    SAT: texts.SHORT_SATURDAY,
    SUN: texts.SHORT_SUNDAY,
  };
  return names[shortDay] ?? INVALID_DAY;
}

export const getIfStoreClosed = (hours: DayHours): boolean =>
  !isValidElement(hours?.[0]) || hours[0] === CLOSED;

/** Of "11:00 - 14:30", "MON 11:00 - 14:30" or, past midnight, "MON 23:00 - TUE 02:00". */
function timingOf(text: string, shortDay: string): OpenHoursTiming {
  const parts = text.trim().split(' ');
  const [start, end] =
    parts[0] === shortDay ? [parts[1], parts[4] ?? parts[3]] : [parts[0], parts[2]];
  const from = timeConvertTo12HrFormat(start);
  const to = timeConvertTo12HrFormat(end);
  return {
    startTime: from.convertedTime,
    startTimeAmPm: from.amPmStr,
    endTime: to.convertedTime,
    endTimeAmPm: to.amPmStr,
  };
}

export function getTimingsFromString(
  hours: DayHours,
  shortDay: string,
  closedByHoliday: boolean,
  texts: Texts = LOCALIZATION_STRINGS,
): OpenHoursCellData {
  const isClosed = closedByHoliday || getIfStoreClosed(hours);
  return {
    isTime: true,
    isFirstColumn: false,
    isClosed,
    titleText: isClosed ? texts.CLOSED : '',
    timings: isClosed
      ? []
      : (hours ?? []).filter(isValidElement).map((text) => timingOf(text, shortDay)),
  };
}

const titleCell = (titleText: string, isFirstColumn = false): OpenHoursCellData => ({
  isTime: false,
  isFirstColumn,
  titleText,
  timings: [],
});

export const OPEN_HOURS_HEADER_DATA = (
  texts: Texts = LOCALIZATION_STRINGS,
): readonly OpenHoursRowData[] => [
  {
    isHeader: true,
    columnData: [
      titleCell(texts.DAY, true),
      titleCell(texts.COLLECTION),
      titleCell(texts.DELIVERY),
    ],
  },
];

/** The dates of today and the next six days, each with its weekday, by the takeaway's clock. */
export function getUpcomingDays(timeZone: Text): ReadonlyMap<string, ShortWeekday> {
  const today = getCurrentMoment(timeZone);
  return new Map(
    WEEKDAYS_FROM_SUN_TO_SAT.map((_, index) => {
      const day = today.add(index, 'days');
      const weekday = WEEKDAYS_FROM_SUN_TO_SAT[day.day()] ?? WEEKDAYS_FROM_SUN_TO_SAT[0];
      return [day.format(DATE_FORMAT.YYYY_MM_DD), weekday];
    }),
  );
}

/** The weekdays that a holiday closes within the coming week. */
export function extractUpcommingHolidays(
  holidays: Holidays | null,
  timeZone: Text,
): readonly ShortWeekday[] {
  const days = getUpcomingDays(timeZone);
  return (holidays ?? [])
    .filter(({ status }) => status === CLOSED)
    .flatMap(({ date }) => days.get(date ?? '') ?? []);
}

const isClosedAllWeek = (hours: WeekHours | undefined) =>
  WEEKDAYS_NAME_SHORT_ARRAY.every((day) => getIfStoreClosed(hours?.[day]));

/**
 * The rows of the table of opening hours, from Monday; with `todayOnly` the header and today.
 * A column that isn't offered, or never open, is left out.
 */
export function getOpenHoursFormattedDate(
  openingHours: StoreConfiguration['opening_hours'] | null,
  timeZone: Text,
  todayOnly = false,
  showDelivery = false,
  showCollection = false,
  holidays: Holidays | null = [],
  texts: Texts = LOCALIZATION_STRINGS,
): readonly OpenHoursRowData[] | null {
  if (!openingHours?.advanced) return null;
  const { Collection, Delivery } = openingHours.advanced;
  const today = WEEKDAYS_FROM_SUN_TO_SAT[getCurrentMoment(timeZone).day()];
  const shut = extractUpcommingHolidays(holidays, timeZone);
  const hasCollection = showCollection && !isClosedAllWeek(Collection);
  const hasDelivery = showDelivery && !isClosedAllWeek(Delivery);

  const week = WEEKDAYS_NAME_SHORT_ARRAY.filter((day) => !todayOnly || day === today).map(
    (day) => ({
      isHeader: false,
      columnData: [
        { ...titleCell(getFullDayName(day, texts), true), isToday: day === today },
        getTimingsFromString(Collection?.[day], day, shut.includes(day), texts),
        getTimingsFromString(Delivery?.[day], day, shut.includes(day), texts),
      ],
    }),
  );
  const isOffered = [true, hasCollection, hasDelivery];
  return [...OPEN_HOURS_HEADER_DATA(texts), ...week].map((row) => ({
    ...row,
    columnData: row.columnData.filter((_, column) => isOffered[column]),
  }));
}
