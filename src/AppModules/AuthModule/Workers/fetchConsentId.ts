import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put } from '#/K3VBaseModule/Store/effects';
import { consentIdAction } from '../AuthActions';
import { AuthNetwork } from '../AuthNetwork';
import { policyIdsOf } from '../Utils/policyIdsOf';
import { readPolicies } from './readPolicies';

/** The record of the user's consent to the terms; nothing when he has given none. */
export function* fetchConsentId() {
  const { terms_and_conditions } = BASE_PRODUCT_CONFIG.policy_type_id;
  const [policy_id] = policyIdsOf(yield* readPolicies(), [terms_and_conditions]);
  const answer = yield* apiCall(AuthNetwork.makeConsentLookupCall, { policy_id });
  return answer?.data?.id;
}

/** Stores it where a sign-in went another way, silently. */
export function* makeConsentIDLookupCall() {
  try {
    const consentId = yield* fetchConsentId();
    if (consentId) yield* put(consentIdAction(consentId));
  } catch (failure) {
    reportUnexpected(failure);
  }
}
