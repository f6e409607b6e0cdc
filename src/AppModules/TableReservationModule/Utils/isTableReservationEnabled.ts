import { TABLE_BOOKING_PAGE } from '#/K3VBaseModule/Navigation/SideMenuConstants';

export const isTableReservationEnabled = (bookingPage: unknown): boolean =>
  bookingPage === TABLE_BOOKING_PAGE;
