import { PROFILE_TYPE } from '#/AppModules/ProfileModule/ProfileActions';
import { ProfileConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { setUserPushSubscription } from '#/K3VBaseModule/Analytics/UserAttributes';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { AUTH_TYPE, type updateNotificationConsentAction } from '../AuthActions';
import { AuthNetwork } from '../AuthNetwork';

type Consent = ReturnType<typeof updateNotificationConsentAction>;

function* takeOver({ action, key }: Consent) {
  const isOn = action === 'OPT-IN';
  const { TOGGLE_SUBSCRIPTION_YES, TOGGLE_SUBSCRIPTION_NO } = ProfileConstants;
  const value = isOn ? TOGGLE_SUBSCRIPTION_YES : TOGGLE_SUBSCRIPTION_NO;
  yield* put({ type: PROFILE_TYPE.UPDATE_CONSENT_PROFILE_RESPONSE, payload: { key, value } });
  setUserPushSubscription(value);
  trackEvent(SEGMENT_EVENTS.PUSH_PREFERENCE_CHANGED, { push_preference: isOn });
  const { APP_NOTIFICATIONS_ENABLED, APP_NOTIFICATIONS_DISABLED } = LOCALIZATION_STRINGS;
  showInfoMessage(isOn ? APP_NOTIFICATIONS_ENABLED : APP_NOTIFICATIONS_DISABLED);
}

/** Changes whether the user gets promotions by push; its outcome tells the switch where to stand. */
export default function* makeUpdateNotificationConsentCall(consent: Consent) {
  const { UPDATE_CONSENT_SUCCESS } = AUTH_TYPE;
  yield* put({ type: UPDATE_CONSENT_SUCCESS, payload: null });
  let isSaved = false;
  try {
    const answer = yield* apiCall(AuthNetwork.makeUpdateNotificationCall, consent);
    isSaved = answer?.outcome === Constants.SUCCESS;
    if (isSaved) yield* takeOver(consent);
    else showErrorMessage(LOCALIZATION_STRINGS.NOTIFICATION_SAVE_FAILED);
  } catch (failure) {
    showErrorMessage(failure);
  }
  yield* put({ type: UPDATE_CONSENT_SUCCESS, payload: isSaved });
}
