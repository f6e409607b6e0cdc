import { SessionEndedError } from './ApiErrors';
import { apiCall } from './apiCall';
import type { ApiRequest } from './NetworkModels';

/**
 * For what anybody may ask, signed in or not: who is signed out by the back end while he waits still gets
 * his answer.
 */
export function* askForAnyone<Parameters extends readonly unknown[], Answer>(
  build: (...parameters: Parameters) => ApiRequest<Answer>,
  ...parameters: Parameters
) {
  try {
    return yield* apiCall(build, ...parameters);
  } catch (failure) {
    if (!(failure instanceof SessionEndedError)) throw failure;
    return yield* apiCall(build, ...parameters);
  }
}
