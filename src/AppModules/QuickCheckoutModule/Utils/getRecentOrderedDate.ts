import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getCountryBaseDateFormat } from '#/K3VBaseModule/Utils/Dates';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';

/** The day of "YYYY-MM-DD HH:mm" on the takeaway's calendar: "Today", "Tomorrow", "07 Jun". */
export function getRecentOrderedDate(
  dateTime: Text,
  timeZone: Text,
  countryId: LooseNumber | Missing,
  texts: Texts,
  current = now(timeZone),
): string {
  if (!isValidString(dateTime)) return texts.TODAY;
  const time = readTime(dateTime, DATE_FORMAT.YYYY_MM_DD_HH_mm, timeZone);
  if (!time.isValid()) return time.format();
  const isDay = (daysAhead: number) => time.isSame(current.add(daysAhead, 'days'), 'day');
  if (timeZone) {
    if (isDay(0)) return texts.TODAY;
    if (isDay(-1)) return texts.YESTERDAY;
    if (isDay(1)) return texts.TOMORROW;
  }
  return texts.formatDate(time, getCountryBaseDateFormat(countryId));
}
