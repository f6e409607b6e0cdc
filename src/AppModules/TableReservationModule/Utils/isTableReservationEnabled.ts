import { TABLE_BOOKING_PAGE } from '#/K3VBaseModule/Navigation/SideMenuConstants';

export const isTableReservationEnabled = (bookingPage: unknown): boolean =>
  Number(bookingPage) === TABLE_BOOKING_PAGE;
