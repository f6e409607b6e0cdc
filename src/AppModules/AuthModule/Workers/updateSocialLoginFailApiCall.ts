import { fork } from 'typed-redux-saga';
import { getGraphQlQuery } from '#/K3VBaseModule/Logs/getGraphQlQuery';
import { ERROR_SOURCE, YV_LOG_ERROR_CODE } from '#/K3VBaseModule/Logs/LogConstants';
import { makeYVLogApiCall } from '#/K3VBaseModule/Logs/makeYVLogApiCall';
import { withoutSecrets } from '#/K3VBaseModule/Network/redact';
import { reportFailure } from '#/platform/services/reportFailure';

/** Writes a provider's failure into the log of errors; `type` is "SOCIAL_LOGIN_FAILURE". */
export function* updateSocialLoginFailApiCall({
  type,
  error,
}: {
  readonly type: string;
  readonly error: unknown;
}) {
  try {
    const described = { error: withoutSecrets(error) };
    const code = YV_LOG_ERROR_CODE.SOCIAL_LOGIN_FAILURE;
    const graphqlQuery = getGraphQlQuery(type, described, code, ERROR_SOURCE.APP);
    yield* fork(makeYVLogApiCall, { graphqlQuery });
  } catch (failure) {
    // The user has been told of the sign-in's own failure.
    reportFailure(failure);
  }
}
