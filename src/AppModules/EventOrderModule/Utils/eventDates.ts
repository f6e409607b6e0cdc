/*
 * Compares an event's dates with today in the takeaway's zone, and finds an event by its
 * event_store_id. The first ten characters are compared as text, which follows the calendar
 * because year, month and day are zero-padded.
 */
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getCurrentMoment, isValidDate } from '#/K3VBaseModule/Utils/Dates';
import type { EventRecord } from '../EventOrderModels';

/** Dates as "YYYY-MM-DD"; all by the takeaway's clock. */

const DAY = 10;
const todayIn = (zone: string) => getCurrentMoment(zone).format('YYYY-MM-DD');

export const isEventToday = (date: string, zone: string): boolean =>
  date.slice(0, DAY) === todayIn(zone);

/**
 * Strictly earlier: today's date hasn't expired.
 */
export const isDateExpired = (date: string, zone: string): boolean =>
  date.slice(0, DAY) < todayIn(zone);

export const getSelectedEventDetails = (
  events: readonly EventRecord[] | Missing,
  eventId: LooseNumber | Missing,
): EventRecord | null => events?.find(({ event_store_id }) => event_store_id === eventId) ?? null;

/** Orders for the event have closed, and it is still to come. */
export function checkEventPreorderIsExpired(
  events: readonly EventRecord[] | Missing,
  eventId: LooseNumber | Missing,
  zone: string,
): boolean {
  const event = getSelectedEventDetails(events, eventId);
  // An unknown event, or a date that isValidDate refuses, counts as not closed.
  if (!event || !isValidDate(event.event_date) || !isValidDate(event.preorder_end_date))
    return false;
  // With pre-orders ending on the 3rd and the event on the 9th, the result is true from the 4th to
  // the 8th.
  const { event_date, preorder_end_date = '' } = event;
  return (
    isDateExpired(preorder_end_date, zone) &&
    !isDateExpired(event_date, zone) &&
    !isEventToday(event_date, zone)
  );
}
