import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put } from '#/K3VBaseModule/Store/effects';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { postEmailLookupResponseAction } from '../AuthActions';
import { AuthNetwork } from '../AuthNetwork';
import type { getEmailExisting } from '../AuthRequestActions';

/** Whether an address has an account. Unknown counts as no: the back end refuses one that is taken. */
export function* makeGetEmailLookUpCall(fields: ReturnType<typeof getEmailExisting>) {
  let isExisting = false;
  try {
    const answer = yield* apiCall(AuthNetwork.makeGetEmailLookUpCall, fields);
    isExisting = answer?.outcome ? boolValue(answer.existing) : false;
  } catch (failure) {
    reportUnexpected(failure);
  }
  yield* put(postEmailLookupResponseAction(isExisting));
}
