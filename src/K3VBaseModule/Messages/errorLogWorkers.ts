/*
 * Turns an error or a text into a log record and posts it, after showing it to the user where
 * asked. Display comes first in `showUserErrorMessage`; a generic text then goes on to
 * `logNonUserErrorMsg`, which reads the configuration from the store, settles the wording and
 * hands over to `YvErrorLogCall` for the request. Each generator reports its own failures and
 * doesn't rethrow them, so a failed log can't end the flow that called it.
 */
import { sendRequest } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { getRequiredDataForLog } from './ErrorLogRecord';
import { ErrorModuleNetwork } from './ErrorModuleNetwork';
import { showErrorMessage } from './FlashMessages';
import type { ErrorPayload } from './MessageActions';
import { getFliteredErrMsg, getLocalisedMsg, isGenericText } from './messageTexts';

export const ADDITIONAL_LOGS = {
  PURCHASE_EVENT_LOGGED: 'Purchase event triggered',
  TA_DETAILS_API_FAILED: 'Takeaway details api failed',
  TA_DETAILS_WITH_WRONG_DATA: 'Takeaway details with wrong slug names',
} as const;

/**
 * Taken from the request's own signature, so a change to its second parameter shows up here as a
 * type error.
 */
type Configuration = Parameters<typeof ErrorModuleNetwork.postErrorLog>[1];

interface LogCall {
  readonly errorMessage?: string;
  readonly apiError?: unknown;
  readonly priority?: string;
  readonly configType: Configuration;
}

/**
 * Goes out with the session that is held, or without one. Asking for a session here would never end:
 * a refused session is itself logged.
 */
export function* YvErrorLogCall({ errorMessage, apiError, priority, configType }: LogCall) {
  try {
    const data = getRequiredDataForLog(errorMessage, apiError, priority);
    yield* sendRequest(ErrorModuleNetwork.postErrorLog(data, configType));
  } catch (failure) {
    reportUnexpected(failure);
    console.warn('The error log did not take a record', failure);
  }
}

export function* logNonUserErrorMsg({ payload }: { readonly payload?: ErrorPayload }) {
  try {
    const configType = yield* select(selectEnvConfig);
    // A bare string has no details to read, so an empty record stands in; a missing payload stays
    // undefined, hence the `?.` below.
    const given = typeof payload === 'string' ? {} : payload;
    const text = isArrayNonEmpty(payload) ? String(payload) : payload && getFliteredErrMsg(payload);
    // The localised wording wins, then the text, then the raw message. An `Error` without a worded
    // code gets no text from `getFliteredErrMsg`, so `given.message` is what keeps its message in
    // the log.
    yield* YvErrorLogCall({
      errorMessage: getLocalisedMsg(text) || text || given?.message || '',
      apiError: given?.sendOriginalError ? given : undefined,
      priority: given?.priority,
      configType,
    });
  } catch (failure) {
    reportUnexpected(failure);
    console.warn('An error could not be logged', failure);
  }
}

/** An action carries its error as its payload. */
const payloadOf = (value: unknown) => (valueAt(value, ['payload']) ?? value) as ErrorPayload;

/** Shows an error or a text; what tells the user nothing goes to the log instead. */
export function* showUserErrorMessage(value: unknown) {
  try {
    showErrorMessage(value);
    const payload = payloadOf(value);
    const text = typeof payload === 'string' ? payload : (payload.message ?? '');
    if (isGenericText(text)) yield* logNonUserErrorMsg({ payload });
  } catch (failure) {
    reportUnexpected(failure);
    console.warn('An error could not be shown', failure);
  }
}
