import type { RootState } from '#/App/rootReducer';
import { type LoadState, UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';

/** Whether the service knows this device; `EMPTY` for one that gets no token to be known by. */
export function selectRegistrationState({ pushNotificationState: push }: RootState): LoadState {
  if (!push.deviceToken)
    return push.isAwaitingToken ? UI_STATE_TYPES.LOADING : UI_STATE_TYPES.EMPTY;
  if (push.fcmDeviceRegistrationResponse) return UI_STATE_TYPES.SUCCESS;
  return push.deviceRegistrationError ? UI_STATE_TYPES.FAILURE : UI_STATE_TYPES.LOADING;
}
