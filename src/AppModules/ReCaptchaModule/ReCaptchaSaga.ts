/*
 * Ties the start, success and failure of a check to their workers, which are imported through a
 * wrapper shared by the three; address updates and resets have no worker here.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { RECAPTCHA_TYPES } from './ReCaptchaActions';

export const reCaptchaWorkers = late(() => import('./ReCaptchaWorkers'));

export function* ReCaptchaSaga() {
  yield* latest(RECAPTCHA_TYPES.INITIATE_RECAPTCHA_TOKEN, reCaptchaWorkers('watchCheck'));
  yield* latest(RECAPTCHA_TYPES.RECAPTCHA_SUCCESS_TOKEN, reCaptchaWorkers('sendGuardedCall'));
  yield* latest(RECAPTCHA_TYPES.RECAPTCHA_FAILED_TOKEN, reCaptchaWorkers('endFailedCheck'));
}
