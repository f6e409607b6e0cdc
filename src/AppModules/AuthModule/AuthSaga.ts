import { late } from '#/K3VBaseModule/Store/late';
import { leading } from '#/K3VBaseModule/Store/policies';
import { AUTH_TYPE } from './AuthActions';
import { makeLogoutAction } from './Workers/makeLogoutAction';

export const authWorkers = late(() => import('./AuthWorkers'));

export function* AuthSaga() {
  // Signing out must work without a network, so its code is always there.
  yield* leading(AUTH_TYPE.INITIATE_LOGOUT_ACTION, makeLogoutAction);
  yield* leading(
    AUTH_TYPE.IN_VALIDATE_ACCESS_TOKEN,
    authWorkers('inValidatedAccessToken'),
    'background',
  );
  yield* leading(
    AUTH_TYPE.UPDATE_NOTIFICATION_CONSENT,
    authWorkers('makeUpdateNotificationConsentCall'),
  );
}
