import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { VERSION_UPDATE_API } from './UpdateActions';
import { AppUpdate } from './UpdateNetwork';

/** Asks which versions are published; the next launch acts on the answer. */
export default function* getAppVersionCall() {
  try {
    const payload = yield* apiCall(AppUpdate.makeGetAppVersion);
    if (payload) yield* put({ type: VERSION_UPDATE_API.GET_VERSION_UPDATE_SUCCESS, payload });
  } catch {
    // What an earlier launch learnt stays good.
  }
}
