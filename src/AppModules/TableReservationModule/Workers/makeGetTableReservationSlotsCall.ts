import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put } from '#/K3VBaseModule/Store/effects';
import {
  type getTableReservationSlotsAction,
  getTableReservationSlotsFailureAction,
  getTableReservationSlotsSuccessAction,
  tableBookingSlotsLoader,
} from '../TableReservationActions';
import { TableReservationNetwork } from '../TableReservationNetwork';

const failed = () =>
  getTableReservationSlotsFailureAction(LOCALIZATION_STRINGS.TABLE_BOOKING_SLOTS_ERROR_MSG);

/** The free times of a day. The form itself tells when they can't be had. */
export function* makeGetTableReservationSlotsCall(
  action: ReturnType<typeof getTableReservationSlotsAction>,
) {
  yield* put(tableBookingSlotsLoader(true));
  try {
    const reply = yield* apiCall(TableReservationNetwork.makeGetTableReservationSlotsCall, action);
    yield* put(reply ? getTableReservationSlotsSuccessAction(reply) : failed());
    yield* put(tableBookingSlotsLoader(false));
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(tableBookingSlotsLoader(false));
    yield* put(failed());
  }
}
