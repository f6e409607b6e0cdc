/*
 * Holds the fixed names and limits of table booking: screen names, view ids, calendar keys and the
 * reCAPTCHA key taken from the build settings.
 */
import { settings } from '#/platform/build/settings';

/** The largest party when the takeaway sets no limit. */
export const maxPeopleForTableReservation = 99;

export const SCREEN_NAME = {
  TABLE_RESERVATION: 'Table_Reservation',
  LIST_POPUP: 'ListPopup',
  BOOK_TABLE: 'Book_table',
} as const;

export const VIEW_ID = {
  FIRST_NAME: 'FirstName',
  LAST_NAME: 'LastName',
  EMAIL_ID: 'EmailId',
  SELECT_DATE: 'SelectDate',
  MOBILE_NO: 'MobileNo',
  SELECT_TIME: 'SelectTime',
  NO_OF_PEOPLE: 'NOofPeople',
  COMMENTS: 'Comments',
  LIST_ITEM: 'ListItem',
  LIST_POPUP_TITLE: 'ListPopupTitle',
  TIME_CONTAINER: 'time_container',
  DATE_CONTAINER: 'date_container',
  CALENDER_BUTTON: 'calender_button',
  SLOTS_LIST: 'slots_list',
  TIME_BUTTON: 'time_button',
  SUBMIT_BUTTON: 'submit_button',
  BOOK_TABLE: 'book_table',
} as const;

/**
 * buildUrl chooses the address or file by these values, so a new calendar needs a branch there
 * too.
 */
export const CALENDAR_TYPES = { GOOGLE: 'google', APPLE: 'apple', OUTLOOK: 'outlook' } as const;

/**
 * Derived from the values above, it is 'google' | 'apple' | 'outlook' and grows with them.
 */
export type CalendarType = (typeof CALENDAR_TYPES)[keyof typeof CALENDAR_TYPES];

/** The site's key of the tick that tells people from machines. */
export const ReCAPTCHA_KEY = settings.accounts.tableBookingReCaptcha;
