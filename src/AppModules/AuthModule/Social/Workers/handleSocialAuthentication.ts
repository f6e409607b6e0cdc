import { call } from 'typed-redux-saga';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  getCurrentPageFromNavigation,
  handleReplace,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isRecord } from '#/K3VBaseModule/Utils/records';
import { LOGIN_TYPE } from '../../AuthConstants';
import type { handleSocialAuthenticationAction } from '../../AuthRequestActions';
import { makePostSocialLoginCall } from '../../Workers/makePostSocialLoginCall';

type Return = ReturnType<typeof handleSocialAuthenticationAction>;

const { SOCIAL_LOGIN, SOCIAL_LOGIN_AUTHENTICATION, SOCIAL_LOGIN_AUTHENTICATION_V1 } =
  SCREEN_OPTIONS;
const LANDINGS: readonly string[] = [
  SOCIAL_LOGIN_AUTHENTICATION.route_name,
  SOCIAL_LOGIN_AUTHENTICATION_V1.route_name,
];

function extrasOf({ loginType, params }: Return) {
  if (isWeb() && loginType === LOGIN_TYPE.FACEBOOK)
    return { additionalQueryParams: '&native_revamp=yes' };
  const { firstName: first_name, lastName: last_name } = isRecord(params.name) ? params.name : {};
  const isNamed = isNonEmptyString(first_name) && isNonEmptyString(last_name);
  return loginType === LOGIN_TYPE.APPLE && isNamed ? { first_name, last_name } : {};
}

/** The landing has nothing to press; who has signed in, or still has to agree to the terms, is elsewhere. */
function leaveLanding() {
  if (LANDINGS.includes(getCurrentPageFromNavigation())) handleReplace(SOCIAL_LOGIN.route_name);
}

/** Signs in with what a provider's page on the web has given. */
export function* handleSocialAuthentication(action: Return) {
  const { loginType, token } = action;
  // Called, so that all that follows the sign-in has ended too before the landing is left.
  if (loginType)
    yield* call(makePostSocialLoginCall, {
      loginType,
      token: token || false,
      ...extrasOf(action),
    });
  else showFailedPress(LOCALIZATION_STRINGS.LOGIN_FAILED);
  yield* call(leaveLanding);
}
