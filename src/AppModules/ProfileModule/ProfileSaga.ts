import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { PROFILE_TYPE } from './ProfileActions';

export const profileWorkers = late(() => import('./ProfileWorkers'));

export function* ProfileSaga() {
  yield* latest(
    PROFILE_TYPE.GET_CARD_DETAILS,
    profileWorkers('makeGetCardDetailsCall'),
    'background',
  );
}
