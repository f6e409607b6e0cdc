/*
 * Connects the pre-order actions that need work beyond the reducer to their workers, which are
 * reached through a dynamic import. Each worker is named by a string that must match an export of
 * PreorderWorkers.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { PREORDER_TYPE as TYPE } from './PreorderActions';

export const preorderWorkers = late(() => import('./PreorderWorkers'));

export function* preorderSaga() {
  yield* latest(
    TYPE.GET_PREORDER_SLOTS_FORM_API_SAGA,
    preorderWorkers('getPreorderSlotFromAPI'),
    'background',
  );
  yield* latest(
    TYPE.CONSTRUCT_PREORDER_DATA,
    preorderWorkers('constructPreOrderData'),
    'background',
  );
  yield* latest(
    TYPE.SLOT_VALIDATION_SAGA,
    preorderWorkers('validateSlotAndResetIfExpired'),
    'background',
  );
  // This is the action that the order-time modal dispatches for the user's answer.
  yield* latest(
    TYPE.UPDATE_USER_SELECTED_PREORDER_SLOT,
    preorderWorkers('updateUserSelectedPreorderSlotSaga'),
    'anyone',
  );
  yield* latest(TYPE.GET_PREORDER_VOLUME_SLOTS, preorderWorkers('getPreOrderVolume'), 'background');
}
