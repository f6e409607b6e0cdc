/*
 * Saves the user's choice about push messages and then brings the app into line with it. save
 * turns the request into a yes or no, takeOver carries a saved choice to the profile, the push
 * subscription and the analytics, and the exported worker puts the outcome into the store for the
 * switch. The order matters: nothing is taken over before the save is known to have held.
 */
import { updateConsentProfileResponseAction } from '#/AppModules/ProfileModule/ProfileActions';
import { ProfileConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { setUserPushSubscription } from '#/K3VBaseModule/Analytics/UserAttributes';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { updateConsentSuccessAction } from '../AuthActions';
import { AuthNetwork } from '../AuthNetwork';
import type { updateNotificationConsentAction } from '../ConsentActions';
import { isConsentKept } from './isConsentKept';

type Consent = ReturnType<typeof updateNotificationConsentAction>;

function* save(consent: Consent) {
  try {
    const answer = yield* apiCall(AuthNetwork.makeUpdateNotificationCall, consent);
    return answer?.outcome === Constants.SUCCESS;
  } catch (failure) {
    // A thrown error doesn't prove that the choice was not saved, so isConsentKept gives the
    // verdict instead of a plain false.
    return yield* isConsentKept(consent, failure);
  }
}

function* takeOver({ action, key }: Consent) {
  // Anything but 'OPT-IN' is treated as switched off.
  const isOn = action === 'OPT-IN';
  const { TOGGLE_SUBSCRIPTION_YES, TOGGLE_SUBSCRIPTION_NO } = ProfileConstants;
  const value = isOn ? TOGGLE_SUBSCRIPTION_YES : TOGGLE_SUBSCRIPTION_NO;
  yield* put(updateConsentProfileResponseAction({ key, value }));
  setUserPushSubscription(value);
  trackEvent(SEGMENT_EVENTS.PUSH_PREFERENCE_CHANGED, { push_preference: isOn });
  const { APP_NOTIFICATIONS_ENABLED, APP_NOTIFICATIONS_DISABLED } = LOCALIZATION_STRINGS;
  showInfoMessage(isOn ? APP_NOTIFICATIONS_ENABLED : APP_NOTIFICATIONS_DISABLED);
}

/** Changes whether the user gets promotions by push; its outcome tells the switch where to stand. */
export function* makeUpdateNotificationConsentCall(consent: Consent) {
  // Null clears the previous outcome, so that two equal outcomes in a row still show as a change.
  yield* put(updateConsentSuccessAction(null));
  // Declared outside the try because the last put needs it also after a failure. If takeOver
  // throws once the save has held, it stays true and the switch follows the saved choice.
  let isSaved = false;
  try {
    isSaved = yield* save(consent);
    if (isSaved) yield* takeOver(consent);
    else showFailedPress(LOCALIZATION_STRINGS.NOTIFICATION_SAVE_FAILED);
  } catch (failure) {
    showFailedPress(failure);
  }
  yield* put(updateConsentSuccessAction(isSaved));
}
