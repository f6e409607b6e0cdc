import { call, type FixedTask, join, type SagaGenerator, spawn } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { sessionTimeoutAction } from '#/AppModules/AuthModule/AuthActions';
import { SEGMENT_STRINGS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { logLogoutAnalytics } from '#/K3VBaseModule/Analytics/UserAttributes';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { FAILED_PRESS_MS, forceErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { initiateNonUserErrMsg } from '#/K3VBaseModule/Messages/MessageActions';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { routesToKeepAfterLogout } from '#/K3VBaseModule/Navigation/RouterConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { getuserProfileDetails } from '#/K3VBaseModule/Session/cookieSession';
import { getJWTDeviceDetail } from '#/K3VBaseModule/Session/deviceRecord';
import { getDeviceUniqueId } from '#/K3VBaseModule/Session/getDeviceUniqueId';
import {
  sessionResetRefreshTokenSuccessAction,
  updateRefreshTokenStatusAction,
} from '#/K3VBaseModule/Session/SessionActions';
import type { TokenAnswer, TokenResponse } from '#/K3VBaseModule/Session/SessionModels';
import { SessionManagerNetwork } from '#/K3VBaseModule/Session/SessionNetwork';
import {
  getAccessTokenFromSessionData,
  getAccessTokenWithTokenType,
  selectIsSessionOfUser,
  selectRefreshToken,
  selectUserAccessToken,
  selectUserAccessTokenExpires,
} from '#/K3VBaseModule/Session/SessionSelectors';
import { SESSION_EXPIRE_BEFORE_CHECK } from '#/K3VBaseModule/Session/sessionTimes';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { addTimeDeviceMoment } from '#/K3VBaseModule/Utils/Dates';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { lockAmongTabs } from '#/platform/storage/lockAmongTabs';
import {
  errorOfRefusal,
  isApiError,
  isBannedCustomer,
  isSessionFailed,
  SessionEndedError,
  SessionSkipError,
  unreadableAnswer,
} from './ApiErrors';
import type { ApiRequest } from './NetworkModels';

const SHORTEST_TOKEN = 10;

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

export function* getValidAccessTokenFromLocal(request: ApiRequest) {
  let token: string | null | undefined = yield* select(selectUserAccessToken);
  if (isWeb() && !isValidString(token)) token = (yield* getuserProfileDetails())?.access_token;
  const expiresAt = yield* select(selectUserAccessTokenExpires);
  if (!isValidString(token) || token.length < SHORTEST_TOKEN) return undefined;
  if (isAccessTokenExpired(token, expiresAt)) return undefined;
  if (yield* checkIfPrivateAPICanBeExecuted(request)) return token;
  return yield* skipSession(request, 'getValidAccessTokenFromLocal');
}

/** The token that is now in use, or what kept it from coming. */
type Fetched = { readonly token?: string | null } | { readonly failure: unknown };
let fetching: FixedTask<Fetched> | undefined;

function* fetchSession(): SagaGenerator<Fetched> {
  const isPrivate = isValidString(yield* select(selectRefreshToken));
  const isOfUser = yield* select(selectIsSessionOfUser);
  try {
    yield* put(updateRefreshTokenStatusAction(true));
    return { token: yield* isPrivate ? fetchPrivateAccessToken() : fetchPublicAccessToken() };
  } catch (failure) {
    return { failure: errorOfToken(failure, isOfUser) };
  }
}

/** One fetch at a time: whoever comes second waits for the outcome of the first. */
export function* getAccessTokenFromServer(request: ApiRequest): SagaGenerator<unknown> {
  if (!(yield* checkIfPrivateAPICanBeExecuted(request)))
    return yield* skipSession(request, 'getAccessTokenFromServer');
  // Detached: were it cancelled with its caller, the new tokens would be lost and the old ones are
  // used up, which signs the user out.
  if (!fetching?.isRunning()) fetching = yield* spawn(fetchSession);
  const fetched = yield* join(fetching);
  if ('failure' in fetched) throw fetched.failure;
  return fetched.token;
}

function tokensOf(answer: TokenResponse | undefined): TokenAnswer {
  if (answer?.outcome === Constants.SUCCESS && isValidString(answer.data?.access_token))
    return answer.data;
  throw isSessionFailed(answer) ? answer : unreadableAnswer();
}

/** Here a 401 is about the session, whatever its words. */
const isSessionRefused = (failure: unknown) =>
  isSessionFailed(failure) ||
  (isApiError(failure) && failure.status === 401 && !isBannedCustomer(failure));

/** The server's own words are about the app here, not for its user. */
function errorOfToken(failure: unknown, wasSignedIn: boolean) {
  if (wasSignedIn && isSessionRefused(failure)) return new SessionEndedError();
  if (!isSessionFailed(failure)) return failure;
  return { ...errorOfRefusal(failure), message: LOCALIZATION_STRINGS.WENT_WRONG };
}

const selectSignedInWith = (state: RootState) => selectRefreshToken(state) || null;

/** Whoever signed out or in while the answer was on its way keeps what he has now. */
function* exchange(replaced: string | null, ask: () => Promise<TokenResponse>) {
  try {
    const payload = tokensOf(yield* call(ask));
    if ((yield* select(selectSignedInWith)) === replaced)
      yield* put(sessionResetRefreshTokenSuccessAction(payload));
    return yield* select(selectUserAccessToken);
  } catch (failure) {
    // The basket that waits until he signs in again is the newest of all tabs.
    if (replaced && isSessionRefused(failure))
      yield* call(async () => getStore().persistor?.takeOtherTabsBasket());
    if ((yield* select(selectSignedInWith)) === replaced) {
      if (isBannedCustomer(failure)) yield* clearSessionAndLogout(false);
      else if (isSessionRefused(failure)) yield* clearSessionAndLogout();
    }
    throw failure;
  }
}

/**
 * The tabs of a site share one refresh token, which a renewal uses up. So they take turns: each renews
 * the session that is stored, and stores the new one before the next may look.
 */
export function* fetchPrivateAccessToken() {
  const { persistor } = getStore();
  const replaced = yield* select(selectSignedInWith);
  const unlock = yield* call(lockAmongTabs, 'session');
  try {
    const stored = yield* call(async () => persistor?.storedSession());
    if ((yield* select(selectSignedInWith)) !== replaced)
      return yield* select(selectUserAccessToken);
    const session = { ...(yield* select()).userSessionState, ...stored };
    const authorization = getAccessTokenFromSessionData(session);
    return yield* exchange(replaced, () =>
      SessionManagerNetwork.resetRefreshToken(session.refresh_token ?? '', authorization ?? ''),
    );
  } finally {
    Promise.resolve(persistor?.flush()).then(unlock);
  }
}

export function* fetchPublicAccessToken() {
  const device = getJWTDeviceDetail(yield* getDeviceUniqueId());
  try {
    return yield* exchange(null, () => SessionManagerNetwork.registerPublicSession(device));
  } catch (failure) {
    if (isBannedCustomer(failure)) yield* put(initiateNonUserErrMsg(failure.message));
    throw failure;
  }
}

function* signOut() {
  const accessToken = yield* select(getAccessTokenWithTokenType);
  yield* put(sessionTimeoutAction(accessToken));
  logLogoutAnalytics(SEGMENT_STRINGS.API);
}

function goHome() {
  const route = getCurrentPageFromNavigation();
  if (route && routesToKeepAfterLogout.includes(route)) return;
  const { HOME_SCREEN, HOME } = SCREEN_OPTIONS;
  handleNavigation((isWeb() ? HOME_SCREEN : HOME).route_name);
}

/** When the app finds it as it starts, his language may still be on its way. */
function* tellEnded() {
  yield* call(LOCALIZATION_STRINGS.loadLanguage, LOCALIZATION_STRINGS.getLanguage());
  const message = LOCALIZATION_STRINGS.INVALID_SESSION_MSG;
  forceErrorMessage(message, { isRed: true, duration: FAILED_PRESS_MS });
}

/** Without the warning when the server's own words say why, as for a banned customer. */
export function* clearSessionAndLogout(warn = true) {
  const message = LOCALIZATION_STRINGS.INVALID_SESSION_MSG;
  // Who isn't signed in has nothing to be signed out of: he gets a new session, and keeps his basket.
  const isOfNobody = warn && !(yield* select(selectIsSessionOfUser));
  if (isOfNobody) yield* put(sessionResetRefreshTokenSuccessAction({}));
  else yield* signOut();
  yield* put(initiateNonUserErrMsg({ message, priority: 'HIGH' }));
  if (!isOfNobody) goHome();
  if (!warn) return;
  console.warn(message);
  // Until he signs in again his basket is out of sight.
  if (!isOfNobody) yield* beside(tellEnded);
}
