import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  type loginPartnerAction,
  loginPartnerFailureAction,
  loginPartnerSuccessAction,
  type loginPartnerUpdateAction,
  loginPartnerUpdateFailureAction,
} from '../PartnerLoginActions';
import type { PartnerAnswer } from '../PartnerLoginModels';
import { PartnerLoginNetwork } from '../PartnerLoginNetwork';

type Login = ReturnType<typeof loginPartnerAction> | ReturnType<typeof loginPartnerUpdateAction>;

const REFUSED = { message: 'Invalid credentials' };
export const NETWORK_ERROR = 'Network error';

export const messageOf = (failure: unknown): string =>
  failure instanceof Error && failure.message ? failure.message : NETWORK_ERROR;

/** With what the customer has typed, for the takeaway of the card that he pressed. */
function* requestOf({ credentials, storeId }: Login) {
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

function* refuse(answer: PartnerAnswer | null | undefined) {
  yield* put(loginPartnerFailureAction(REFUSED));
  showFailedPress(answer?.message);
}

export function* loginPartner(action: ReturnType<typeof loginPartnerAction>) {
  try {
    const request = yield* requestOf(action);
    const answer = yield* apiCall(PartnerLoginNetwork.makePartnerLoginCall, request);
    if (answer?.data?.isCredentialsValid) yield* put(loginPartnerSuccessAction(answer));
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
    if (answer?.data?.isCredentialsValid) yield* put(loginPartnerSuccessAction(answer));
    else if (answer?.data?.isCredentialsExist) {
      yield* put(loginPartnerUpdateFailureAction(answer));
      showFailedPress(answer.message);
    } else yield* refuse(undefined);
  } catch (failure) {
    yield* fail(failure);
  }
}
