import { call, fork, race, type SagaGenerator } from 'typed-redux-saga';
import { getConfiguration, getStoreId } from '#/K3VBaseModule/Config/Configuration';
import { constructErrorObject } from '#/K3VBaseModule/Logs/constructErrorObject';
import { getGraphQlQuery } from '#/K3VBaseModule/Logs/getGraphQlQuery';
import { YV_LOG_ERROR_CODE, YV_LOG_TYPE } from '#/K3VBaseModule/Logs/LogConstants';
import { makeYVLogApiCall } from '#/K3VBaseModule/Logs/makeYVLogApiCall';
import { initiateNonUserErrMsg } from '#/K3VBaseModule/Messages/MessageActions';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';
import {
  selectIsSessionOfUser,
  selectUserAccessToken,
} from '#/K3VBaseModule/Session/SessionSelectors';
import { untilDeparture, watchDeparture } from '#/K3VBaseModule/Session/userChange';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { reportFailure } from '#/platform/services/reportFailure';
import {
  asksToSignIn,
  errorOfRefusal,
  isBannedCustomer,
  isSessionFailed,
  isUnAuthorizedAccess,
  isUnanswered,
  OutcomeMissedError,
  SessionEndedError,
  SessionSkipError,
  UserGoneError,
} from './ApiErrors';
import {
  clearSessionAndLogout,
  getAccessTokenFromServer,
  getValidAccessTokenFromLocal,
  skipSession,
} from './accessToken';
import { httpClient } from './httpClient';
import type { ApiRequest } from './NetworkModels';
import { addToRequest } from './requestHeaders';

export const includeCommonAccessToken = ({ isAccessTokenRequired }: ApiRequest) =>
  isAccessTokenRequired !== false;

export async function callNetwork({ method, url, data, config }: ApiRequest): Promise<unknown> {
  switch (method) {
    case 'GET':
    case 'DELETE':
    case 'HEAD':
      return httpClient[method === 'GET' ? 'get' : method === 'HEAD' ? 'head' : 'delete'](
        url,
        config,
      );
    case 'POST':
      return httpClient.post(url, data, config);
    case 'PUT':
      return httpClient.put(url, data, config);
    case 'PATCH':
      return httpClient.patch(url, data, config);
    default:
      return undefined;
  }
}

/** Sends with all headers, and leaves what comes back to the caller. */
export function* sendRequest(request: ApiRequest) {
  return yield* call(callNetwork, yield* addToRequest(request));
}

function* handleAPIFailureCall(error: unknown, request: ApiRequest) {
  if (request.ignoreLog === true) return;
  try {
    const profile = yield* select(selectProfileResponseState);
    const held = yield* select(selectStoreId);
    const store_id = held ?? getStoreId(getConfiguration(yield* select()));
    const described = constructErrorObject({ error, networkConfig: request, profile, store_id });
    const { API_FAILURE_ERROR_CODE } = YV_LOG_ERROR_CODE;
    const graphqlQuery = getGraphQlQuery(
      YV_LOG_TYPE.API_FAILURE,
      described,
      API_FAILURE_ERROR_CODE,
    );
    yield* fork(makeYVLogApiCall, { graphqlQuery });
  } catch (failure) {
    // A record that can't be written must not change what the caller gets.
    reportFailure(failure);
  }
}

function* handleFailure(error: unknown, request: ApiRequest) {
  if (error instanceof SessionSkipError) return;
  if (!isUnanswered(error)) yield* handleAPIFailureCall(error, request);
  if (isBannedCustomer(error)) {
    yield* clearSessionAndLogout(false);
    yield* put(initiateNonUserErrMsg(error.message));
  }
}

/**
 * Who signs out leaves calls behind. Neither their answer nor their failure is for whoever comes next,
 * and none is sent again in his name. They end at once: a worker that still waited would drop the next
 * user's press.
 */
function* sendFor(hasUserGone: () => boolean, request: ApiRequest) {
  if (!hasUserGone()) {
    const { answer, departure } = yield* race({
      answer: call(sendRequest, request),
      departure: call(untilDeparture),
    });
    if (!departure) return answer;
    if (departure === 'sessionEnded') throw new OutcomeMissedError();
  }
  throw new UserGoneError();
}

/** An expired session is renewed and the call sent once more; a refused one signs the user out. */
function* handleAPICall(
  request: ApiRequest,
  mayRetry: boolean,
  hasUserGone: (() => boolean) | undefined,
): SagaGenerator<unknown> {
  try {
    const sentWith = yield* select(selectUserAccessToken);
    const isOfUser = yield* select(selectIsSessionOfUser);
    const result = hasUserGone ? yield* sendFor(hasUserGone, request) : yield* sendRequest(request);
    if (!mayRetry || !includeCommonAccessToken(request) || !isSessionFailed(result)) return result;
    // Several calls are often under way at once; only the first one refused has to act.
    const held = yield* select(selectUserAccessToken);
    const isStillHeld = held === sentWith;
    if (!isOfUser && asksToSignIn(errorOfRefusal(result))) return result;
    if (isOfUser && !isUnAuthorizedAccess(result)) {
      if (isStillHeld) yield* clearSessionAndLogout();
      // Not even what anybody may ask: a payment would go on in nobody's name.
      if (isStillHeld || !(yield* select(selectIsSessionOfUser))) throw new SessionEndedError();
    }
    const session = (!isStillHeld && held) || (yield* getAccessTokenFromServer(request));
    if (!session) return yield* skipSession(request, 'handleAPICall');
    return yield* handleAPICall(request, false, hasUserGone);
  } catch (error) {
    yield* handleFailure(error, request);
    throw error;
  }
}

/**
 * The one way to the back end: gives the answer's body, or fails with an `ApiError` or a
 * `SessionSkipError`.
 */
export function* apiCall<Parameters extends readonly unknown[], Answer>(
  build: (...parameters: Parameters) => ApiRequest<Answer>,
  ...parameters: Parameters
) {
  const request: ApiRequest = build(...parameters);
  const hasAnyoneGone = watchDeparture();
  if (includeCommonAccessToken(request)) {
    const held = yield* getValidAccessTokenFromLocal(request);
    const session = held ?? (yield* getAccessTokenFromServer(request));
    if (!session) yield* skipSession(request, 'apiCall');
  }
  const isForUser =
    (request.isAuthRequired || request.isPersonal) && (yield* select(selectIsSessionOfUser));
  const result = yield* handleAPICall(request, true, isForUser ? hasAnyoneGone : undefined);
  // Nobody may take a refusal for an answer.
  if (isSessionFailed(result)) throw errorOfRefusal(result);
  return result as Answer | undefined;
}
