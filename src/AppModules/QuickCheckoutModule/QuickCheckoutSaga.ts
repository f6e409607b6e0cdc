import { PROFILE_TYPE } from '#/AppModules/ProfileModule/ProfileActions';
import { latest } from '#/K3VBaseModule/Store/policies';
import { resetGuestData } from './Workers/resetGuestData';

export function* QuickCheckoutSaga() {
  yield* latest(PROFILE_TYPE.RESET_ALL_GUEST_DETAILS, resetGuestData);
}
