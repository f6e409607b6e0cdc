import { call } from 'typed-redux-saga';
import {
  getCurrentPageFromNavigation,
  handleReplace,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { select } from '#/K3VBaseModule/Store/effects';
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

/** The landing itself has nothing to press. */
function leaveLanding() {
  if (LANDINGS.includes(getCurrentPageFromNavigation())) handleReplace(SOCIAL_LOGIN.route_name);
}

const selectAccount = () => select(({ authState }) => authState.profileResponseWithoutConsent);

/** Signs in with what a provider's page on the web has given. */
export function* handleSocialAuthentication(action: Return) {
  const { loginType, token } = action;
  const accountBefore = yield* selectAccount();
  if (loginType)
    yield* makePostSocialLoginCall({ loginType, token: token || false, ...extrasOf(action) });
  if ((yield* selectAccount()) === accountBefore) yield* call(leaveLanding);
}
