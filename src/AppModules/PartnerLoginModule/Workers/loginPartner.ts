/*
 * Signs the customer in with a partner, or changes the login that the partner holds, and reports
 * the outcome to the state and by banner. Both workers build their request in requestOf, send it,
 * and finish in accept, refuse or fail. A refusal is an answer without valid credentials, while
 * fail handles whatever was thrown on the way.
 */
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import {
  type loginPartnerAction,
  loginPartnerFailureAction,
  loginPartnerSuccessAction,
  type loginPartnerUpdateAction,
  loginPartnerUpdateFailureAction,
  partnerStoreStatusAction,
} from '../PartnerLoginActions';
import type { PartnerAnswer } from '../PartnerLoginModels';
import { PartnerLoginNetwork } from '../PartnerLoginNetwork';

type Login = ReturnType<typeof loginPartnerAction> | ReturnType<typeof loginPartnerUpdateAction>;

const REFUSED = { message: 'Invalid credentials' };
/**
 * Shared with the status check, which uses it when there is no answer at all.
 */
export const NETWORK_ERROR = 'Network error';

/**
 * Gives the failure's own text if it has one: an error with the message 'Timeout' yields
 * 'Timeout', while an empty or non-text message yields NETWORK_ERROR.
 */
export function messageOf(failure: unknown): string {
  const message = valueAt(failure, ['message']);
  return isNonEmptyString(message) ? message : NETWORK_ERROR;
}

/** With what the customer has typed, for the takeaway of the card that he pressed. */
function* requestOf({ credentials, storeId }: Login) {
  // Fallback for an action without a storeId; if neither is there, the request carries an empty
  // string.
  const shown = yield* select(selectStoreId);
  return {
    ...credentials,
    storeId: storeId ?? shown ?? '',
    envType: yield* select(selectEnvConfig),
  };
}

function* fail(failure: unknown) {
  yield* put(loginPartnerFailureAction({ message: messageOf(failure) }));
  showFailedPress(failure);
}

function* accept(answer: PartnerAnswer, storeId: LooseNumber) {
  yield* put(loginPartnerSuccessAction(answer));
  // The storeId comes from the request, so the status belongs to the takeaway that was asked
  // about, even when it came from the fallback.
  yield* put(partnerStoreStatusAction(storeId, true));
}

function* refuse(answer: PartnerAnswer | null | undefined) {
  // The state gets the fixed text; the answer's own message goes to the banner.
  yield* put(loginPartnerFailureAction(REFUSED));
  showFailedPress(answer?.message);
}

export function* loginPartner(action: ReturnType<typeof loginPartnerAction>) {
  try {
    const request = yield* requestOf(action);
    const answer = yield* apiCall(PartnerLoginNetwork.makePartnerLoginCall, request);
    if (answer?.data?.isCredentialsValid) yield* accept(answer, request.storeId);
    else yield* refuse(answer);
  } catch (failure) {
    yield* fail(failure);
  }
}

/** The account that the partner knows for the takeaway gets another e-mail or password. */
export function* updatePartnerLogin(action: ReturnType<typeof loginPartnerUpdateAction>) {
  try {
    const request = yield* requestOf(action);
    const answer = yield* apiCall(PartnerLoginNetwork.makePartnerLoginUpdateCall, request);
    if (answer?.data?.isCredentialsValid) yield* accept(answer, request.storeId);
    else if (answer?.data?.isCredentialsExist) {
      // The partner knows an account but did not accept the new details, so the update has its own
      // failure action, which carries the whole answer.
      yield* put(loginPartnerUpdateFailureAction(answer));
      showFailedPress(answer.message);
    } else yield* refuse(undefined);
  } catch (failure) {
    yield* fail(failure);
  }
}
