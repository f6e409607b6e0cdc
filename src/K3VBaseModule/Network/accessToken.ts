import {
  call,
  cancelled,
  delay,
  put,
  putResolve,
  type SagaGenerator,
  select,
} from 'typed-redux-saga';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { SEGMENT_STRINGS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logLogoutAnalytics } from '#/K3VBaseModule/Analytics/UserAttributes';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { initiateNonUserErrMsg } from '#/K3VBaseModule/Messages/MessageActions';
import { handleNavigation, navigationRef } from '#/K3VBaseModule/Navigation/NavigationService';
import { routesToKeepAfterLogout } from '#/K3VBaseModule/Navigation/RouterConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { getuserProfileDetails } from '#/K3VBaseModule/Session/cookieSession';
import { getJWTDeviceDetail } from '#/K3VBaseModule/Session/deviceRecord';
import { extractSessionInfo } from '#/K3VBaseModule/Session/extractSessionInfo';
import { SESSION_MANAGER_TYPES } from '#/K3VBaseModule/Session/SessionActions';
import type { TokenAnswer } from '#/K3VBaseModule/Session/SessionModels';
import { SessionManagerNetwork, type TokenResponse } from '#/K3VBaseModule/Session/SessionNetwork';
import {
  getAccessTokenWithTokenType,
  selectRefreshToken,
  selectUserAccessToken,
  selectUserAccessTokenExpires,
} from '#/K3VBaseModule/Session/SessionSelectors';
import { SESSION_EXPIRE_BEFORE_CHECK } from '#/K3VBaseModule/Session/sessionTimes';
import { getDeviceUniqueId } from '#/K3VBaseModule/Startup/getDeviceUniqueId';
import { addTimeDeviceMoment } from '#/K3VBaseModule/Utils/Dates';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isBannedCustomer, isSessionFailed, SessionSkipError } from './ApiErrors';
import type { ApiRequest } from './NetworkModels';

const SHORTEST_TOKEN = 10;
const WAIT_STEP_MS = 50;
const SUCCESS = 'success';

let isRefreshing = false;
/** An answer whose workflow was cancelled before the tokens were stored; the old ones are used up. */
let pendingSession: { readonly answer: TokenAnswer; readonly replaces: unknown } | undefined;

export function* checkIfPrivateAPICanBeExecuted({ isAuthRequired }: ApiRequest) {
  return isAuthRequired !== true || isValidString(yield* select(selectRefreshToken));
}

export function isAccessTokenExpired(token: unknown, expiresAt: unknown) {
  if (!isValidString(token)) return true;
  return (
    isValidString(expiresAt) && Number(expiresAt) < addTimeDeviceMoment(SESSION_EXPIRE_BEFORE_CHECK)
  );
}

/** Nobody but the error log hears of a call that had to be left out. */
export function* skipSession(request: ApiRequest, step: string) {
  yield* put(
    initiateNonUserErrMsg({
      sendOriginalError: true,
      apiError: `Error from ${step}`,
      networkConfig: request,
      message: 'SESSION_SKIPPED',
    }),
  );
  throw new SessionSkipError();
}

function* storeSession(payload: TokenAnswer) {
  yield* putResolve({ type: SESSION_MANAGER_TYPES.SESSION_RESET_REFRESH_TOKEN_SUCCESS, payload });
  return extractSessionInfo(payload);
}

function* takePendingSession() {
  const pending = pendingSession;
  pendingSession = undefined;
  // Signed out meanwhile, or signed in as somebody else: these tokens are not for this session.
  if (!pending || pending.replaces !== (yield* select(selectRefreshToken))) return undefined;
  return (yield* storeSession(pending.answer)).access_token;
}

export function* getValidAccessTokenFromLocal(request: ApiRequest) {
  const pending = yield* takePendingSession();
  if (pending) return pending;

  let token: string | null | undefined = yield* select(selectUserAccessToken);
  if (isWeb() && !isValidString(token)) token = (yield* getuserProfileDetails())?.access_token;
  const expiresAt = yield* select(selectUserAccessTokenExpires);
  if (!isValidString(token) || token.length < SHORTEST_TOKEN) return undefined;
  if (isAccessTokenExpired(token, expiresAt)) return undefined;
  if (yield* checkIfPrivateAPICanBeExecuted(request)) return token;
  return yield* skipSession(request, 'getValidAccessTokenFromLocal');
}

/** One fetch at a time: whoever comes second waits and uses what the first one got. */
export function* getAccessTokenFromServer(request: ApiRequest): SagaGenerator<unknown> {
  if (!(yield* checkIfPrivateAPICanBeExecuted(request)))
    return yield* skipSession(request, 'getAccessTokenFromServer');
  if (isRefreshing) {
    while (isRefreshing) yield* delay(WAIT_STEP_MS);
    return yield* getValidAccessTokenFromLocal(request);
  }
  isRefreshing = true;
  try {
    yield* putResolve({ type: SESSION_MANAGER_TYPES.UPDATE_REFRESH_TOKEN_STATUS, payload: true });
    const isPrivate = isValidString(yield* select(selectRefreshToken));
    return yield* isPrivate ? fetchPrivateAccessToken() : fetchPublicAccessToken();
  } finally {
    isRefreshing = false;
  }
}

function* handleRefusedToken(failure: unknown) {
  if (isBannedCustomer(failure)) yield* clearSessionAndLogout(false);
  else if (isSessionFailed(failure)) yield* clearSessionAndLogout(true);
}

export function* fetchPrivateAccessToken() {
  const authorization = yield* select(getAccessTokenWithTokenType);
  const refreshToken = yield* select(selectRefreshToken);
  let answer: TokenResponse | undefined;
  try {
    answer = yield* call(
      SessionManagerNetwork.resetRefreshToken,
      refreshToken ?? '',
      authorization ?? '',
    );
    if (answer?.outcome !== SUCCESS || !answer.data) throw answer;
    // A sign-out while the answer was on its way must not be undone by it.
    if ((yield* select(selectRefreshToken)) !== refreshToken) throw new SessionSkipError();
    return yield* storeSession(answer.data);
  } catch (failure) {
    yield* handleRefusedToken(failure);
    throw failure;
  } finally {
    if ((yield* cancelled()) && answer?.outcome === SUCCESS && answer.data)
      pendingSession = { answer: answer.data, replaces: refreshToken };
  }
}

export function* fetchPublicAccessToken() {
  try {
    const device = getJWTDeviceDetail(yield* getDeviceUniqueId());
    const answer = yield* call(SessionManagerNetwork.registerPublicSession, device);
    if (answer?.outcome !== SUCCESS || !answer.data) throw answer;
    return yield* storeSession(answer.data);
  } catch (failure) {
    yield* handleRefusedToken(failure);
    if (isBannedCustomer(failure)) yield* put(initiateNonUserErrMsg(failure.message));
    throw failure;
  }
}

export function* clearSessionAndLogout(warn = true) {
  const accessToken = yield* select(getAccessTokenWithTokenType);
  yield* putResolve({
    type: AUTH_TYPE.INITIATE_LOGOUT_ACTION,
    fromSessionTimeout: true,
    accessToken,
  });
  logLogoutAnalytics(SEGMENT_STRINGS.API);
  const message = LOCALIZATION_STRINGS.INVALID_SESSION_MSG;
  yield* put(initiateNonUserErrMsg({ message, priority: 'HIGH' }));

  const route = navigationRef.getCurrentRoute()?.name;
  if (!route || !routesToKeepAfterLogout.includes(route)) {
    const { HOME_SCREEN, HOME } = SCREEN_OPTIONS;
    handleNavigation((isWeb() ? HOME_SCREEN : HOME).route_name);
  }
  if (warn) console.warn(message);
}
