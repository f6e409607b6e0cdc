import { takeLeading } from 'typed-redux-saga';
import { guarded, late } from '#/K3VBaseModule/Store/late';
import { AUTH_TYPE } from './AuthActions';
import makeLogoutAction from './Workers/makeLogoutAction';

export function* AuthSaga() {
  // Signing out must work without a network, so its code is always there.
  yield* takeLeading(AUTH_TYPE.INITIATE_LOGOUT_ACTION, guarded(makeLogoutAction));
  yield* takeLeading(
    AUTH_TYPE.IN_VALIDATE_ACCESS_TOKEN,
    late(() => import('./Workers/inValidatedAccessToken')),
  );
  yield* takeLeading(
    AUTH_TYPE.UPDATE_NOTIFICATION_CONSENT,
    late(() => import('./Workers/makeUpdateNotificationConsentCall')),
  );
}
