/*
 * Fetches the customer's total savings and stores the answer once it has proved usable. A failure
 * ends in a message, and the total stored before stays.
 */
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put } from '#/K3VBaseModule/Store/effects';
import { TotalSavingNetwork } from '../TotalSavingNetwork';
import { totalSavingSuccessAction } from '../TotalSavingsActions';

/** What the customer has saved on all orders. */
export function* makeGetTotalSavingsCall() {
  try {
    const savings = usableRecord(yield* apiCall(TotalSavingNetwork.makeGetTotalSavingCall));
    // Thrown so that an unusable answer takes the same way out as a failed call.
    if (!savings) throw unreadableAnswer();
    yield* put(totalSavingSuccessAction(savings));
  } catch (failure) {
    showErrorMessage(failure);
  }
}
