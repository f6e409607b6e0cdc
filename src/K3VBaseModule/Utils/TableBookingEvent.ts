/*
 * Turns a booking form and the takeaway's settings into a calendar entry. Date and time are joined
 * and read in the takeaway's time zone, and the end follows from that start. Title and description
 * are put together from the same store fields, with blanks for what is missing.
 */
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from './DateFormats';
import { formatDateString } from './Dates';
import { safeIntValue } from './Guards';
import { getPhoneNoTableBooking } from './PhoneNumbers';
import { readTime, type TimeValue } from './TimeValue';

interface BookingState {
  readonly storeConfigResponse?: StoreConfiguration | null;
  /**
   * The zone in which the form's date and time are read; a wrong one shifts both start and end.
   */
  readonly timeZone?: string | null;
  readonly countryId?: LooseNumber | null;
  readonly countryIso?: string | null;
}

interface BookingForm {
  readonly firstName?: string;
  readonly emailId?: string;
  readonly mobileNo?: string | null;
  /** In 12 hours, as the slots are. */
  readonly selectedTime: string;
  readonly noOfPersons?: LooseNumber;
  /**
   * Has to be written year, month, day, as in 2026-07-05, because it is parsed twice with that
   * order.
   */
  readonly formattedSelectedDate: string;
}

export interface TableBookingEvent {
  readonly date: string;
  readonly email?: string;
  readonly phone?: string | null;
  readonly time: string;
  readonly title: string;
  /**
   * Contains <br> tags for its line breaks, so a plain text view would show them.
   */
  readonly description: string;
  readonly location: string;
  readonly startTime: TimeValue;
  /**
   * The start plus the store's booking interval in minutes. The interval may come as text: '90'
   * turns 19:30 into 21:00.
   */
  readonly endTime: TimeValue;
  readonly people?: LooseNumber;
}

/** The calendar entry of a booked table. */
export function formEventData(
  { storeConfigResponse: store, timeZone, countryId, countryIso }: BookingState,
  form: BookingForm,
): TableBookingEvent {
  const { formattedSelectedDate: date, selectedTime: time, noOfPersons: people } = form;
  // The table is booked by the takeaway's clock, wherever the guest's device is.
  const startTime = readTime(`${date} ${time}`, DATE_FORMAT.YYYY_MM_DD_hh_mm_A, timeZone);
  const name = store?.name ?? '';
  // Missing parts become empty text, but the commas between them stay.
  const location = `${store?.number ?? ''} ${store?.street ?? ''}, ${store?.town ?? ''}, ${store?.postcode ?? ''}`;
  // Only the description uses this form, 05 Jul 2026 for 2026-07-05; the date field keeps the
  // form's own spelling.
  const day = formatDateString(date, DATE_FORMAT.YYYY_MM_DD, DATE_FORMAT.DD_MMM_YYYY);
  return {
    date,
    email: form.emailId,
    phone: getPhoneNoTableBooking(form.mobileNo, countryId, countryIso),
    time,
    title: `Reservation at ${name}`,
    description:
      `Hello ${form.firstName ?? ''},<br><br>You have a reservation with ${name} and the details are,` +
      `<br><br>Table for ${people ?? ''} on ${day} at ${time} at the ${location}.` +
      ` If you have any queries about the reservation, please contact us at ${store?.phone ?? ''}` +
      `<br><br>Thanks!<br><br>Location - ${location}`,
    location,
    startTime,
    endTime: startTime.add(safeIntValue(store?.interval_table_booking), 'minutes'),
    people,
  };
}
