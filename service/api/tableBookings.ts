/*
 * Offers and takes table bookings by evening, where the time after midnight counts to the day
 * before. slotsOn works out the free times from the takeaway's settings and the clock, and throws
 * when the takeaway or the day can't be booked. Both routes go through it, so a booking is
 * accepted only for a time that the slots route would offer at that moment.
 */
import * as v from 'valibot';
import { json, success, unprocessable } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import type { Api } from '../endpoints.ts';
import { addDays, clock, localTime } from '../hours.ts';
import { bodyOf, email, number, optionalText, text } from '../input.ts';
import { requestedStore } from '../requestedStore.ts';

const LARGEST_PARTY = 12;
const DAYS_AHEAD = 90;
/** From today on, the one day whose tables are all taken. */
const FULL_DAY = 2;
/** In minutes after midnight; the last table is left in the night. */
const TABLES_FROM = 12 * 60;
const TABLES_UNTIL = 24.5 * 60;
/** A slot that ends before this time belongs to the evening before. */
const NIGHT_ENDS = '05:00';

const date = v.pipe(text, v.isoDate());
const SlotsQuestion = v.object({ date });
const BookingBody = v.object({
  date,
  time: text,
  people: v.pipe(number, v.integer(), v.minValue(1)),
  firstname: text,
  lastname: text,
  phone: text,
  email,
  notes: optionalText,
});

interface SlotsAnswer {
  readonly slots: readonly string[];
  readonly no_of_people: number;
}

/** Tables that are booked ahead. */
export function addTableBookingEndpoints(api: Api, { bookings, now, settings }: BackEnd) {
  /** The free times of an evening, such as "19:00-19:30". */
  function slotsOn(store: StoreSeed, evening: string): readonly string[] {
    const { booking_page, interval_table_booking, time_zone } = settings.takeaway(store);
    const today = localTime(now(), time_zone);
    if (Number(booking_page) !== 1) throw unprocessable('This takeaway takes no table bookings.');
    // ISO dates sort as text, so plain comparison works. Today and the 90th day after it both
    // pass.
    if (evening < today.date || evening > addDays(today.date, DAYS_AHEAD)) {
      throw unprocessable(`Tables can be booked for the next ${DAYS_AHEAD} days.`);
    }
    // An empty list rather than an error; a booking for this day then fails because no time
    // matches.
    if (evening === addDays(today.date, FULL_DAY)) return [];
    const length = Number(interval_table_booking);
    // Only whole slots count. At 60 minutes, 750 / 60 gives 12 slots, the last from minute 1380 to
    // 1440, and the half hour left over isn't offered.
    const count = Math.floor((TABLES_UNTIL - TABLES_FROM) / length);
    // On the current day a slot that starts at this very minute is gone already.
    return Array.from({ length: count }, (_, at) => TABLES_FROM + at * length)
      .filter((from) => evening > today.date || from > today.minutes)
      .map((from) => `${clock(from)}-${clock(from + length)}`);
  }

  api.post('/consumer/table_booking/slots', async (call) => {
    const { date } = await bodyOf(call, SlotsQuestion);
    const slots = slotsOn(requestedStore(call), date);
    return json<SlotsAnswer>({ slots, no_of_people: LARGEST_PARTY });
  });

  api.post('/consumer/table_booking', async (call) => {
    const { date, firstname, lastname, ...wish } = await bodyOf(call, BookingBody);
    const store = requestedStore(call);
    const [, end = ''] = wish.time.split('-');
    // For 2026-06-13 and 00:00-00:30 the evening is 2026-06-12. A time without a dash has an empty
    // end, which sorts first and also moves back a day, but it matches no slot.
    const evening = end < NIGHT_ENDS ? addDays(date, -1) : date;
    if (!slotsOn(store, evening).includes(wish.time)) {
      throw unprocessable('No table is free at this time. Please choose another one.');
    }
    if (wish.people > LARGEST_PARTY) {
      throw unprocessable(`We have tables for up to ${LARGEST_PARTY} people.`);
    }
    // Stored under the evening, which can be the day before the date that was sent.
    bookings.add({ ...wish, store, date: evening, name: `${firstname} ${lastname}` });
    return success();
  });
}
