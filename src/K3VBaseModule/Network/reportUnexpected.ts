import { HttpFailure } from '#/platform/network/http';
import { reportFailure } from '#/platform/services/reportFailure';
import { isApiError, SessionSkipError } from './ApiErrors';

/**
 * The first line of a `catch` that doesn't show its failure: a request may fail, but anything else
 * is a mistake in the code, of which the developers must hear.
 */
export function reportUnexpected(failure: unknown) {
  const isFailedRequest =
    isApiError(failure) || failure instanceof SessionSkipError || failure instanceof HttpFailure;
  if (!isFailedRequest) reportFailure(failure);
}
