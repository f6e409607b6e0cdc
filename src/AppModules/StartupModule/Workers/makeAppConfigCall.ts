import { appConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put } from '#/K3VBaseModule/Store/effects';
import { appBase } from '../AppNetwork';

/** Loads what the home screens show where; they run it when they need it. */
export function* makeAppConfigCall() {
  try {
    const payload = usableRecord(yield* apiCall(appBase.makeAppConfigCall));
    if (payload) yield* put(appConfigSuccessAction(payload));
  } catch (failure) {
    // The home screens keep their own order.
    reportUnexpected(failure);
  }
}
