import { updateConsentProfileResponseAction } from '#/AppModules/ProfileModule/ProfileActions';
import { ProfileConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import { unsubcribeNameReplace } from '#/AppModules/ProfileModule/Utils/consentEvents';
import {
  fetchEmailSubscriptionStatus,
  fetchSMSSubscriptionStatus,
} from '#/AppModules/ProfileModule/Utils/subscriptions';
import { SEGMENT_CONSTANTS, SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import {
  setUserEmailSubscription,
  setUserSMSSubscription,
} from '#/K3VBaseModule/Analytics/UserAttributes';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import {
  selectAppConfig,
  selectProfileResponseState,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { updateConsentSuccessAction } from '../AuthActions';
import type { ConsentRecord } from '../AuthModels';
import { AuthNetwork } from '../AuthNetwork';
import type {
  updateConsentAction,
  updateEmailConsentAction,
  updateSMSConsentAction,
} from '../ConsentActions';
import { refusalOf } from '../Utils/refusalOf';

const { TOGGLE_SUBSCRIPTION_YES: YES, TOGGLE_SUBSCRIPTION_NO: NO } = ProfileConstants;
const yesNo = (isOn: boolean) => (isOn ? YES : NO);

function* save(consent: ConsentRecord) {
  const answer = yield* apiCall(AuthNetwork.makeUpdateConsentCall, consent);
  if (answer?.outcome !== Constants.SUCCESS) throw refusalOf(answer);
  yield* put(updateConsentSuccessAction(true));
  return answer;
}

/** One choice may hold for every takeaway of the brand. */
function* tellScope(type: string | undefined, isOn: boolean) {
  if (isCustomerApp() || type !== 'ALL') return;
  const { SUBSCRIBE_ALL_STORE_MSG, UNSUBSCRIBE_ALL_MSG } = LOCALIZATION_STRINGS;
  const name = (yield* select(selectAppConfig)) ?? '';
  showInfoMessage(
    unsubcribeNameReplace(isOn ? SUBSCRIBE_ALL_STORE_MSG : UNSUBSCRIBE_ALL_MSG, name),
  );
}

/** Whether the user gets offers by e-mail. */
export function* makeUpdateEmailConsentCall(consent: ReturnType<typeof updateEmailConsentAction>) {
  try {
    const isOn = consent.action === 'OPT-IN';
    const profile = yield* select(selectProfileResponseState);
    const { status } = yield* save({
      ...consent,
      user_click_email: yesNo(isOn),
      user_click_sms: yesNo(fetchSMSSubscriptionStatus(profile)),
    });
    setUserEmailSubscription(yesNo(isOn));
    trackEvent(SEGMENT_EVENTS.EMAIL_OPT_IN_UPDATED, { [SEGMENT_CONSTANTS.EMAIL_OPT]: isOn });
    yield* tellScope(status?.type, isOn);
    const key = ProfileConstants.EMAIL_POLICY_KEY;
    yield* put(updateConsentProfileResponseAction({ key, value: yesNo(isOn) }));
  } catch (failure) {
    showFailedPress(failure);
  }
}

/** Whether the user gets offers by text message. */
export function* makeUpdateSMSConsentCall(consent: ReturnType<typeof updateSMSConsentAction>) {
  try {
    const isOn = consent.action === 'OPT-IN';
    const profile = yield* select(selectProfileResponseState);
    const { status } = yield* save({
      ...consent,
      user_click_sms: yesNo(isOn),
      user_click_email: yesNo(fetchEmailSubscriptionStatus(profile)),
    });
    setUserSMSSubscription(yesNo(isOn));
    trackEvent(SEGMENT_EVENTS.SMS_OPT_IN_UPDATED, { [SEGMENT_CONSTANTS.SMS_OPT]: isOn });
    yield* tellScope(status?.type, isOn);
    const key = ProfileConstants.SMS_POLICY_KEY;
    yield* put(updateConsentProfileResponseAction({ key, value: yesNo(isOn) }));
  } catch (failure) {
    showFailedPress(failure);
  }
}

/** Any one consent, sent as it is. */
export function* makeUpdateConsentCall(consent: ReturnType<typeof updateConsentAction>) {
  try {
    yield* save(consent);
  } catch (failure) {
    showFailedPress(failure);
  }
}
