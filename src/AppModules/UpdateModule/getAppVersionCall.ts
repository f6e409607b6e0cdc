import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put } from '#/K3VBaseModule/Store/effects';
import { getVersionUpdateSuccessAction } from './UpdateActions';
import { AppUpdate } from './UpdateNetwork';

/** Asks which versions are published; the next launch acts on the answer. */
export function* getAppVersionCall() {
  try {
    const payload = yield* apiCall(AppUpdate.makeGetAppVersion);
    if (payload) yield* put(getVersionUpdateSuccessAction(payload));
  } catch (failure) {
    // What an earlier launch learnt stays good.
    reportUnexpected(failure);
  }
}
