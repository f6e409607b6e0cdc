/*
 * Connects the slot request and the booking request to their workers, which are loaded through a
 * dynamic import. Slots run under the latest policy, bookings under the leading one.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { latest, leading } from '#/K3VBaseModule/Store/policies';
import { TABLE_RESERVATION_TYPE as TYPE } from './TableReservationActions';

export const tableReservationWorkers = late(() => import('./TableReservationWorkers'));

export function* TableReservationSaga() {
  const workers = tableReservationWorkers;
  yield* latest(
    TYPE.GET_TABLE_RESERVATION_SLOTS,
    workers('makeGetTableReservationSlotsCall'),
    'anyone',
  );
  // A second press would book a second table.
  yield* leading(TYPE.POST_TABLE_RESERVATION, workers('makePostTableReservationCall'), 'anyone');
}
