/*
 * Turns the two request actions into descriptions of API requests, without sending anything
 * itself. Both are POST requests that need no signed-in user.
 */
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { Outcome } from '#/K3VBaseModule/Network/ServerModels';
import type {
  getTableReservationSlotsAction,
  postTableReservationAction,
} from './TableReservationActions';
import type { SlotsReply } from './TableReservationModels';

/**
 * Taken from the action creators, so a field renamed there fails to compile here.
 */
type SlotsQuestion = ReturnType<typeof getTableReservationSlotsAction>;
type Booking = ReturnType<typeof postTableReservationAction>;

export const TableReservationNetwork = {
  makeGetTableReservationSlotsCall: ({ date }: SlotsQuestion): ApiRequest<SlotsReply> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/table_booking/slots', { ...APP }),
    data: { date },
    isAuthRequired: false,
  }),
  // The names differ on the way out: message is sent as notes, countryCode as country_code.
  // Without a country code, or with an empty one, the key is left out altogether, since spreading
  // a falsy value adds nothing.
  makePostTableReservationCall: (booking: Booking): ApiRequest<Outcome> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/table_booking', { ...APP }),
    data: {
      firstname: booking.firstname,
      lastname: booking.lastname,
      date: booking.date,
      time: booking.time,
      phone: booking.phone,
      email: booking.email,
      notes: booking.message,
      people: booking.people,
      ...(booking.countryCode && { country_code: booking.countryCode }),
    },
    isAuthRequired: false,
  }),
};
