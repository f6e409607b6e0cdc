/*
 * Sends consents to several policies in one request, then acts on where they were given. The
 * request and the check of its outcome sit in saveConsents, which throws unless the back end
 * reports success, so what follows it can count on the consents being recorded. A choice from the
 * order status screen then goes into the profile, a message and the events; from elsewhere the
 * consent lookup takes over and ends the sign-in.
 */
import { SCREEN_NAME } from '#/AppModules/OrderManagementModule/OrderManagementViewIds';
import { updateConsentProfileResponseAction } from '#/AppModules/ProfileModule/ProfileActions';
import { ProfileConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import { logAutoOptInOut, logSMSOptSegment } from '#/AppModules/ProfileModule/Utils/consentEvents';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import { selectPolicyLookupResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getPolicyId } from '#/K3VBaseModule/Utils/Consents';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { resetLoginLoadingAction } from '../AuthActions';
import type { BulkConsentRecord } from '../AuthModels';
import { AuthNetwork } from '../AuthNetwork';
import { getYumviaStoreId } from '../Utils/getYumviaStoreId';
import { refusalOf } from '../Utils/refusalOf';
import { makeConsentLookupCall } from './makeConsentLookupCall';

/** Records consents to several policies at once, and fails unless the back end says that it has. */
export function* saveConsents(record: BulkConsentRecord) {
  // The customer app sends the store id that its caller gave; otherwise the one from the store's
  // state replaces it, even where the record already carries one.
  const store_id = isCustomerApp() ? record.store_id : yield* select(getYumviaStoreId);
  const answer = yield* apiCall(AuthNetwork.makeBulkUpdateConsentCall, { ...record, store_id });
  // A missing answer has no outcome either, so it fails here like a refusal.
  if (answer?.outcome !== Constants.SUCCESS) throw refusalOf(answer);
}

/** The card with offers goes by the profile, and only what was saved is told. */
function* takeOffersChoice({ policy_id: key }: BulkConsentRecord) {
  const policyLookupResponse = yield* select(selectPolicyLookupResponse);
  const value = ProfileConstants.TOGGLE_SUBSCRIPTION_YES;
  yield* put(updateConsentProfileResponseAction({ policyLookupResponse, key, value }));

  showInfoMessage(LOCALIZATION_STRINGS.CONSENT_SUCCESS, undefined, true);
  const { sms, email } = BASE_PRODUCT_CONFIG.policy_type_id;
  // The record holds policy ids, but the events go by kind of policy: the lookup response turns
  // the kind into its id, which is then sought among those just saved.
  const isChosen = (kind: number) =>
    key.some((id) => id === getPolicyId(policyLookupResponse, kind));
  logSMSOptSegment(isChosen(sms));
  logAutoOptInOut(ANALYTICS_SCREENS.ORDER_STATUS, isChosen(sms), isChosen(email));
}

/** For the card with offers beside an order; from elsewhere it completes a sign-in. */
export function* makeBulkUpdateConsentApiCall(record: BulkConsentRecord, isFromSignUp = false) {
  try {
    yield* saveConsents(record);
    if (record.from === SCREEN_NAME.ORDER_STATUS_SCREEN) yield* takeOffersChoice(record);
    else yield* makeConsentLookupCall('email', isFromSignUp);
  } catch (failure) {
    // The loading state ends before the failure is shown, so the user can press again.
    yield* put(resetLoginLoadingAction());
    showFailedPress(failure);
  }
}
