import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put } from '#/K3VBaseModule/Store/effects';
import { appBase } from '../AppNetwork';

/** Loads what the home screens show where; they run it when they need it. */
export default function* makeAppConfigCall() {
  try {
    const payload = usableRecord(yield* apiCall(appBase.makeAppConfigCall));
    if (payload) yield* put({ type: TYPES_CONFIG.APP_CONFIG_SUCCESS, payload });
  } catch {
    // The home screens keep their own order.
  }
}
