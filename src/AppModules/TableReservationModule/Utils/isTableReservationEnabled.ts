import { TABLE_BOOKING_PAGE } from '#/Navigation/Menu/SideMenuConstants';

export const isTableReservationEnabled = (bookingPage: unknown): boolean =>
  Number(bookingPage) === TABLE_BOOKING_PAGE;
