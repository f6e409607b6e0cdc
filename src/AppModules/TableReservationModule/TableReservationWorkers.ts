export { makeGetTableReservationSlotsCall } from './Workers/makeGetTableReservationSlotsCall';
export { makePostTableReservationCall } from './Workers/makePostTableReservationCall';
