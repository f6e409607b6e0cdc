/*
 * Asks the partner service whether the customer's stored login for one takeaway is valid, and
 * turns the answer into partner actions. A login known for a different takeaway is withdrawn
 * first, so it can't pass for this one while the request runs. After that each run takes one
 * branch: no answer, valid, existing but not valid, neither, or a thrown failure.
 */
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  type loginPartnerCheckStatusAction,
  loginPartnerCheckStatusFailureAction,
  loginPartnerCheckStatusSuccessAction,
  loginPartnerFailureAction,
  loginPartnerUserExistsAction,
  partnerStoreStatusAction,
  setPartnerLoginStatusAction,
} from '../PartnerLoginActions';
import { PartnerLoginNetwork } from '../PartnerLoginNetwork';
import { messageOf, NETWORK_ERROR } from './loginPartner';

/** Whether the customer is signed in with the partner of that takeaway. */
export function* checkPartnerStatus({ storeId }: ReturnType<typeof loginPartnerCheckStatusAction>) {
  const { storeStatus } = (yield* select()).partnerState;
  // What is known belongs to another takeaway.
  if (storeStatus.storeId !== storeId) yield* put(setPartnerLoginStatusAction(false));
  try {
    const envType = yield* select(selectEnvConfig);
    const answer = yield* apiCall(PartnerLoginNetwork.getPartnerLoginStatus, { storeId, envType });
    // A missing answer or a thrown failure also raises a banner; an answer with neither flag ends
    // in a failure action alone.
    if (!answer) {
      yield* put(loginPartnerCheckStatusFailureAction({ message: NETWORK_ERROR }));
      showFailedPress();
    } else if (answer.data?.isCredentialsValid) {
      yield* put(loginPartnerCheckStatusSuccessAction(answer));
      // Ties the login to this storeId, which the comparison at the start of the next check reads.
      yield* put(partnerStoreStatusAction(storeId, true));
    } else if (answer.data?.isCredentialsExist) {
      yield* put(loginPartnerUserExistsAction(answer));
      yield* put(setPartnerLoginStatusAction(false));
    } else yield* put(loginPartnerCheckStatusFailureAction({ message: 'Invalid credentials' }));
  } catch (failure) {
    yield* put(loginPartnerFailureAction({ message: messageOf(failure) }));
    showFailedPress(failure);
  }
}
