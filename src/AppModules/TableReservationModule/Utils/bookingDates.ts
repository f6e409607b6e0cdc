import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isBefore5AM } from '#/K3VBaseModule/Utils/Dates';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';

const TIME = /^(\d{1,2}):(\d{2})$/;

const dayAfter = (date: string) =>
  readTime(date, DATE_FORMAT.YYYY_MM_DD, 'UTC').add(1, 'day').format(DATE_FORMAT.YYYY_MM_DD);

/**
 * The date under which a slot of the chosen day is booked: one that ends in the night belongs to
 * the next calendar date.
 */
export function formatSelectedDate(date: string, slot: string | Missing): string {
  const [, hour, minute] = TIME.exec(slot?.split('-')[1]?.trim() ?? '') ?? [];
  return hour && minute && isBefore5AM(hour, minute) ? dayAfter(date) : date;
}

/** The day on which the guests come. A slot that runs over midnight begins on the chosen day. */
export function dayOfArrival(date: string, slot: string): string {
  const [start = '', end = ''] = slot.split('-');
  return end < start ? date : formatSelectedDate(date, slot);
}
