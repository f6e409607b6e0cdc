import { SCREEN_NAME } from '#/AppModules/OrderManagementModule/OrderManagementViewIds';
import { updateConsentProfileResponseAction } from '#/AppModules/ProfileModule/ProfileActions';
import { ProfileConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectPolicyLookupResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { resetLoginLoadingAction } from '../AuthActions';
import type { BulkConsentRecord } from '../AuthModels';
import { AuthNetwork } from '../AuthNetwork';
import { getYumviaStoreId } from '../Utils/getYumviaStoreId';
import { refusalOf } from '../Utils/refusalOf';
import { makeConsentLookupCall } from './makeConsentLookupCall';

/** Records consents to several policies at once, and fails unless the back end says that it has. */
export function* saveConsents(record: BulkConsentRecord) {
  const store_id = isCustomerApp() ? record.store_id : yield* select(getYumviaStoreId);
  const answer = yield* apiCall(AuthNetwork.makeBulkUpdateConsentCall, { ...record, store_id });
  if (answer?.outcome !== Constants.SUCCESS) throw refusalOf(answer);
}

/** For the card with offers beside an order; from elsewhere it completes a sign-in. */
export function* makeBulkUpdateConsentApiCall(record: BulkConsentRecord, isFromSignUp = false) {
  try {
    yield* saveConsents(record);
    if (record.from !== SCREEN_NAME.ORDER_STATUS_SCREEN) {
      yield* makeConsentLookupCall('email', isFromSignUp);
      return;
    }
    const policyLookupResponse = yield* select(selectPolicyLookupResponse);
    const value = ProfileConstants.TOGGLE_SUBSCRIPTION_YES;
    const key = record.policy_id;
    yield* put(updateConsentProfileResponseAction({ policyLookupResponse, key, value }));
  } catch (failure) {
    yield* put(resetLoginLoadingAction());
    showFailedPress(failure);
  }
}
