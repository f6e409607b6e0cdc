/*
 * Builds the plain action objects that connect the booking screens, the saga and the reducer. The
 * two request actions start the network workers; the success, failure and loader actions carry
 * results into the state, and the reset empties it.
 */
import type { SlotsReply } from './TableReservationModels';

/**
 * The literal types kept by "as const" let the reducer's switch tell the payload of each action.
 */
export const TABLE_RESERVATION_TYPE = {
  GET_TABLE_RESERVATION_SLOTS: 'get_table_reservation_slots',
  GET_TABLE_RESERVATION_SLOTS_SUCCESS: 'get_table_reservation_slots_success',
  GET_TABLE_RESERVATION_SLOTS_FAILURE: 'get_table_reservation_slots_failure',
  POST_TABLE_RESERVATION: 'post_table_reservation',
  POST_TABLE_RESERVATION_SUCCESS: 'post_table_reservation_success',
  RESET_TABLE_BOOKED: 'reset_table_booked',
  TABLE_BOOKING_LOADER: 'booking_loader',
  TABLE_BOOKING_SLOTS_LOADER: 'booking_slots_loader',
} as const;

export const getTableReservationSlotsAction = (date: string) => ({
  type: TABLE_RESERVATION_TYPE.GET_TABLE_RESERVATION_SLOTS,
  date,
});

/**
 * All arguments are strings in a fixed order, so two swapped ones still compile. The date is the
 * booking date from formatSelectedDate, which may be the day after the chosen one.
 */
export const postTableReservationAction = (
  firstname: string,
  lastname: string,
  date: string,
  time: string,
  phone: string,
  email: string,
  message: string,
  people: string,
  countryCode?: string,
) => ({
  type: TABLE_RESERVATION_TYPE.POST_TABLE_RESERVATION,
  firstname,
  lastname,
  date,
  time,
  phone,
  email,
  message,
  people,
  countryCode,
});

export const resetTableBookedAction = () => ({ type: TABLE_RESERVATION_TYPE.RESET_TABLE_BOOKED });

/**
 * Called without an argument it switches the loader off.
 */
export const tableBookingLoader = (bookingLoader = false) => ({
  type: TABLE_RESERVATION_TYPE.TABLE_BOOKING_LOADER,
  bookingLoader,
});

export const tableBookingSlotsLoader = (bookingSlotsLoader = false) => ({
  type: TABLE_RESERVATION_TYPE.TABLE_BOOKING_SLOTS_LOADER,
  bookingSlotsLoader,
});

export const getTableReservationSlotsSuccessAction = (payload: SlotsReply) => ({
  type: TABLE_RESERVATION_TYPE.GET_TABLE_RESERVATION_SLOTS_SUCCESS,
  payload,
});

export const getTableReservationSlotsFailureAction = (errorMsg: string) => ({
  type: TABLE_RESERVATION_TYPE.GET_TABLE_RESERVATION_SLOTS_FAILURE,
  errorMsg,
});

/**
 * True makes the form show its confirmation; false only lowers the flag and leaves the rest of the
 * state, such as the slots, untouched.
 */
export const postTableReservationSuccessAction = (tableReserved: boolean) => ({
  type: TABLE_RESERVATION_TYPE.POST_TABLE_RESERVATION_SUCCESS,
  tableReserved,
});
