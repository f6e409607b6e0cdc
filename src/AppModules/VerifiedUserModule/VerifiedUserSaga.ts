/*
 * Starts the sign-in worker when an order link asks for it, and a newer request takes the place of
 * one still running.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { VERIFIED_USER_TYPE } from './VerifiedUserActions';

export const verifiedUserWorkers = late(() => import('./Workers/proceedVerifiedUser'));

export function* VerifiedUserSaga() {
  yield* latest(VERIFIED_USER_TYPE.GET_VERIFY_USER, verifiedUserWorkers('proceedVerifiedUser'));
}
