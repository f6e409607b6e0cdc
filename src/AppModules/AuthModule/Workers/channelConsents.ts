/*
 * Saves consent choices on the server and then brings analytics, the profile and the switch into
 * line. The e-mail and text message workers share `change`, which goes through `saveChannel` to
 * `save`; the general worker calls `save` itself and leaves the profile alone. Failures travel as
 * exceptions up to the worker or to `change`, which shows them.
 */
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
import { getAppName } from '#/K3VBaseModule/Utils/EnvironmentHosts';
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
import { isConsentKept } from './isConsentKept';

const { TOGGLE_SUBSCRIPTION_YES: YES, TOGGLE_SUBSCRIPTION_NO: NO } = ProfileConstants;
const yesNo = (isOn: boolean) => (isOn ? YES : NO);

function* save(consent: ConsentRecord) {
  const answer = yield* apiCall(AuthNetwork.makeUpdateConsentCall, consent);
  // A missing answer is refused like one without the mark of success, so callers can read the
  // returned answer without a check.
  if (answer?.outcome !== Constants.SUCCESS) throw refusalOf(answer);
  return answer;
}

/** One choice may hold for every takeaway of the brand. */
function* tellScope(type: string | undefined, isOn: boolean) {
  // Only the type 'ALL' outside the customer app brings a message; a missing type stays silent.
  if (isCustomerApp() || type !== 'ALL') return;
  const { SUBSCRIBE_ALL_STORE_MSG, UNSUBSCRIBE_ALL_MSG } = LOCALIZATION_STRINGS;
  const name = (yield* select(selectAppConfig)) ?? getAppName() ?? '';
  showInfoMessage(
    unsubcribeNameReplace(isOn ? SUBSCRIBE_ALL_STORE_MSG : UNSUBSCRIBE_ALL_MSG, name),
  );
}

type Consent = ReturnType<typeof updateEmailConsentAction | typeof updateSMSConsentAction>;

/** The request holds for both channels, so the other one is sent as it stands. */
function* saveChannel({ action, ...consent }: Consent) {
  // The other channel's value comes from the profile as it stands before the request. For an
  // e-mail 'OPT-IN', `user_click_email` is YES and `user_click_sms` repeats what the profile says.
  const profile = yield* select(selectProfileResponseState);
  const isOn = action === 'OPT-IN';
  const isMail = consent.key === ProfileConstants.EMAIL_POLICY_KEY;
  try {
    const { status } = yield* save({
      ...consent,
      action,
      user_click_email: yesNo(isMail ? isOn : fetchEmailSubscriptionStatus(profile)),
      user_click_sms: yesNo(isMail ? fetchSMSSubscriptionStatus(profile) : isOn),
    });
    return status?.type;
  } catch (failure) {
    // A request that threw may still count as kept. The undefined returned then lets `change` go
    // on as after a success, but without a scope, so `tellScope` says nothing.
    if (yield* isConsentKept({ action, key: consent.key }, failure)) return undefined;
    throw failure;
  }
}

/** What was saved is told, and stands in the profile. */
function* change(consent: Consent, tell: (isOn: boolean) => void) {
  const isOn = consent.action === 'OPT-IN';
  // Turns true only after the profile update is dispatched, so an exception in any earlier step
  // reports false.
  let isSaved = false;
  try {
    const scope = yield* saveChannel(consent);
    tell(isOn);
    yield* tellScope(scope, isOn);
    yield* put(updateConsentProfileResponseAction({ key: consent.key, value: yesNo(isOn) }));
    isSaved = true;
  } catch (failure) {
    showFailedPress(failure);
  }
  // Last: from here on the switch shows what the profile says.
  yield* put(updateConsentSuccessAction(isSaved));
}

/** Whether the user gets offers by e-mail. */
export function* makeUpdateEmailConsentCall(consent: ReturnType<typeof updateEmailConsentAction>) {
  // The callback runs once the choice is saved, so a refused one never reaches analytics.
  yield* change(consent, (isOn) => {
    // The user attribute takes the yes or no constant, the event below the plain boolean.
    setUserEmailSubscription(yesNo(isOn));
    trackEvent(SEGMENT_EVENTS.EMAIL_OPT_IN_UPDATED, { [SEGMENT_CONSTANTS.EMAIL_OPT]: isOn });
  });
}

/** Whether the user gets offers by text message. */
export function* makeUpdateSMSConsentCall(consent: ReturnType<typeof updateSMSConsentAction>) {
  yield* change(consent, (isOn) => {
    setUserSMSSubscription(yesNo(isOn));
    trackEvent(SEGMENT_EVENTS.SMS_OPT_IN_UPDATED, { [SEGMENT_CONSTANTS.SMS_OPT]: isOn });
  });
}

/** Any one consent, sent as it is. */
export function* makeUpdateConsentCall(consent: ReturnType<typeof updateConsentAction>) {
  try {
    // The answer isn't needed here: no scope is told and no other channel filled in.
    yield* save(consent);
    yield* put(updateConsentSuccessAction(true));
  } catch (failure) {
    showFailedPress(failure);
  }
}
