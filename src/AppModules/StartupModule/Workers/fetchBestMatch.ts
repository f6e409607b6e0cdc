/*
 * Fetches the best-match weights with the current configuration and stores them. A failure is
 * reported and goes no further, so the caller carries on.
 */
import { updateBestMatchResponseAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidObject } from '#/K3VBaseModule/Utils/Guards';
import { appBase } from '../AppNetwork';

export function* fetchBestMatch() {
  try {
    const config = yield* select(getConfiguration);
    const bestMatchResponse = yield* apiCall(appBase.makeS3BestMatchWeightageCall, {
      config,
    });
    // An answer that is no valid object is dropped without a report, and the weights held stay.
    if (isValidObject(bestMatchResponse))
      yield* put(updateBestMatchResponseAction(bestMatchResponse));
  } catch (failure) {
    // The weights of the last start stay.
    reportUnexpected(failure);
  }
}
