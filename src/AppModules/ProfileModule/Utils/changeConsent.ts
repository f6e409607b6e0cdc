import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import {
  updateEmailConsentAction,
  updateNotificationConsentAction,
  updateSMSConsentAction,
} from '#/AppModules/AuthModule/ConsentActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { policyLookupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectPolicyLookupResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getPolicyId } from '#/K3VBaseModule/Utils/Consents';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { ProfileConstants } from '../ProfileConstants';

const { EMAIL_POLICY_KEY, SMS_POLICY_KEY, NOTIFICATION_POLICY_KEY } = ProfileConstants;
const { email, sms, pushNotification } = BASE_PRODUCT_CONFIG.policy_type_id;

/** The ways on which a user may get offers. */
const CHANNELS = {
  email: { key: EMAIL_POLICY_KEY, policyType: email, ask: updateEmailConsentAction },
  sms: { key: SMS_POLICY_KEY, policyType: sms, ask: updateSMSConsentAction },
  pushNotification: {
    key: NOTIFICATION_POLICY_KEY,
    policyType: pushNotification,
    ask: updateNotificationConsentAction,
  },
} as const;

export type ConsentChannel = keyof typeof CHANNELS;

/** Where the channel's switch stands: at what is being saved, else at what the profile says. */
export function selectIsChannelOn(state: RootState, channel: ConsentChannel): boolean {
  const { key } = CHANNELS[channel];
  const { wantedConsent } = state.authState;
  if (wantedConsent?.key === key) return wantedConsent.isOn;
  return state.profileState.profileResponse?.[key] === ProfileConstants.TOGGLE_SUBSCRIPTION_YES;
}

/** The request for the consent; nothing while a part of it is missing. */
function consentOf(state: RootState, channel: ConsentChannel, isOn: boolean) {
  const { key, policyType, ask } = CHANNELS[channel];
  const customerId = state.profileState.profileResponse?.id;
  const storeId = selectStoreId(state);
  const policyId = getPolicyId(selectPolicyLookupResponse(state), policyType);
  const isComplete = isValidString(storeId) || !isCustomerApp();
  if (!isValidString(customerId) || !isValidString(policyId) || !isComplete) return undefined;
  return ask(customerId, storeId, policyId as string | number, isOn ? 'OPT-IN' : 'OPT-OUT', key);
}

/**
 * Switches a channel to its other side, and answers where all stand now. One at a time: each request
 * holds for the others too, as the profile has them.
 */
export function changeConsent({ dispatch, getState }: AppStore, channel: ConsentChannel) {
  const state = getState();
  if (!state.profileState.isProfileAPICompleted || state.authState.wantedConsent) return undefined;
  const consent = consentOf(state, channel, !selectIsChannelOn(state, channel));
  if (!consent) {
    // The start may have failed to bring them; the next press finds them.
    if (!selectPolicyLookupResponse(state)) dispatch(policyLookupAction());
    const { NOTIFICATION_SAVE_FAILED, WENT_WRONG } = LOCALIZATION_STRINGS;
    showFailedPress(channel === 'pushNotification' ? NOTIFICATION_SAVE_FAILED : WENT_WRONG);
    return undefined;
  }
  dispatch(consent);
  const isOn = (other: ConsentChannel) => selectIsChannelOn(getState(), other);
  const stand = {
    email: isOn('email'),
    sms: isOn('sms'),
    pushNotification: isOn('pushNotification'),
  };
  logAction(ANALYTICS_SCREENS.PROFILE, ANALYTICS_EVENTS.UPDATE_CONSENT, stand);
  return stand;
}
