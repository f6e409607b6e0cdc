import { call } from 'typed-redux-saga';
import { setAppUniqueIdAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { selectDeviceUniqueId } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';
import { device } from '#/platform/device/info';

const makeId = async () => (isWeb() ? randomSessionToken() : device.uniqueId());

/** The device's unique id, made once and kept. */
export function* getDeviceUniqueId() {
  const held = yield* select(selectDeviceUniqueId);
  if (held) return held;
  const made = yield* call(makeId);
  // Whoever asked at the same time may have been quicker; both must name the same device.
  const meanwhile = yield* select(selectDeviceUniqueId);
  if (meanwhile) return meanwhile;
  yield* put(setAppUniqueIdAction(made));
  return made;
}
