/*
 * Ties the sign-in, sign-out and consent actions to the workers that carry them out. AuthSaga
 * makes its registrations one after another, each through a policy (leading, latest or every) that
 * governs how repeated actions are handled. Most workers are named by a string and come from
 * modules behind a dynamic import, while signing out and forgetting a session use code that is
 * imported up front.
 */
import { call } from 'typed-redux-saga';
import { forgetCookieSession } from '#/K3VBaseModule/Session/cookieSession';
import { noteDeparture } from '#/K3VBaseModule/Session/userChange';
import { late } from '#/K3VBaseModule/Store/late';
import { every, latest, leading } from '#/K3VBaseModule/Store/policies';
import { AUTH_TYPE } from './AuthActions';
import { makeLogoutAction } from './Workers/makeLogoutAction';

/**
 * The import stands inside a function, so this line alone loads nothing. The names passed to
 * authWorkers further down must match the exports of AuthWorkers.ts: renaming a worker there means
 * changing its string here too.
 */
export const authWorkers = late(() => import('./AuthWorkers'));
/**
 * Kept apart from authWorkers, so the social sign-in code is a separate import, used by just the
 * two HANDLE_SOCIAL actions.
 */
export const socialWorkers = late(() => import('./Social/SocialWorkers'));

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
  // Written in place from functions imported at the top, so it doesn't depend on a dynamic import.
  yield* every(AUTH_TYPE.NOT_AGREED_GDPR_ACTION, function* forgetSession() {
    // The two calls run in order: forgetCookieSession starts once noteDeparture has finished, and
    // would not run if that threw.
    yield* call(noteDeparture);
    yield* call(forgetCookieSession);
  });
  yield* leading(AUTH_TYPE.POST_REGISTER, authWorkers('makePostRegisterCall'));
  yield* leading(AUTH_TYPE.POST_LOGIN, authWorkers('makePostLoginCall'));
  yield* leading(AUTH_TYPE.POST_SOCIAL_LOGIN, authWorkers('makePostSocialLoginCall'));
  yield* leading(AUTH_TYPE.HANDLE_SOCIAL_LOGIN, socialWorkers('handleSocialLogin'));
  yield* leading(
    AUTH_TYPE.HANDLE_SOCIAL_AUTHENTICATION,
    socialWorkers('handleSocialAuthentication'),
  );
  yield* leading(AUTH_TYPE.POST_FORGOT_PASSWORD, authWorkers('makePostForgotPasswordCall'));
  yield* leading(AUTH_TYPE.POST_UPDATE_PASSWORD, authWorkers('makePostUpdatePasswordCall'));
  yield* leading(AUTH_TYPE.POST_GUEST_LOGIN, authWorkers('guestCheckoutCall'));

  // Another address takes over from one that is still being looked up, or sent a link.
  yield* latest(AUTH_TYPE.POST_EMAIL_LOOKUP, authWorkers('makeGetEmailLookUpCall'));
  // A second request for a link, perhaps with a corrected address, takes the place of the first.
  // Under leading, the correction would be dropped while the first was still running.
  yield* latest(AUTH_TYPE.SENT_LOGIN_LINK, authWorkers('makeSentLoginLinkCall'));
  yield* leading(AUTH_TYPE.AUTH_LOGIN_LINK, authWorkers('makeAuthLoginLinkCall'), 'anyone');
  yield* leading(AUTH_TYPE.VERIFY_LOGIN_LINK, authWorkers('makeVerifyLoginLinkCall'), 'background');

  yield* leading(AUTH_TYPE.BULK_UPDATE_CONSENT, authWorkers('makeBulkUpdateConsentCall'));
  yield* leading(
    AUTH_TYPE.RECEIVE_OFFER_UPDATE_CONSENT,
    authWorkers('makeBulkUpdateConsentApiCall'),
  );
  yield* leading(AUTH_TYPE.UPDATE_CONSENT, authWorkers('makeUpdateConsentCall'));
  yield* leading(AUTH_TYPE.UPDATE_EMAIL_CONSENT, authWorkers('makeUpdateEmailConsentCall'));
  yield* leading(AUTH_TYPE.UPDATE_SMS_CONSENT, authWorkers('makeUpdateSMSConsentCall'));
  yield* leading(
    AUTH_TYPE.CONSUMER_PROMOTION,
    authWorkers('makeGetConsumerPromotionCall'),
    'background',
  );
}
