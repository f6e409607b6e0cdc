/*
 * Fetches the current offers and stores them only if the answer is a usable record.
 */
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put } from '#/K3VBaseModule/Store/effects';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { currentOffersSuccessAction } from '../HomeActions';
import { HomeNetWork } from '../HomeNetwork';

/** The takeaway's offers; when they can't be had, the held ones stay. */
export function* makeGetCurrentOffersCall() {
  try {
    const answer = usableRecord(yield* apiCall(HomeNetWork.makeGetCurrentOffersCall));
    if (answer) yield* put(currentOffersSuccessAction(safeArray(answer.data)));
  } catch (failure) {
    // The failure is reported and ends here, because dashboardSync forks this saga and an error
    // that escaped would abort it.
    reportUnexpected(failure);
  }
}
