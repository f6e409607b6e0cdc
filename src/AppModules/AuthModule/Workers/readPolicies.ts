/*
 * Gives the policies from the store if they are there, and otherwise fetches and stores them, so
 * that a later call finds them held.
 */
import { appBase } from '#/AppModules/StartupModule/AppNetwork';
import { policyLookupSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectPolicyLookupResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';

/** The product's policies, fetched where the start has not brought them. */
export function* readPolicies() {
  const held = yield* select(selectPolicyLookupResponse);
  if (held) return held;
  // An unusable answer is not stored, so the next call asks again; callers must be ready for an
  // empty result.
  const policies = usableRecord(yield* apiCall(appBase.makePolicyLookupCall));
  if (policies) yield* put(policyLookupSuccessAction(policies));
  return policies;
}
