import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { updateNotificationConsentAction } from '#/AppModules/AuthModule/ConsentActions';
import { ProfileSwitchRow } from '#/AppModules/ProfileModule/Components/ProfileSwitchRow';
import { ProfileConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import { VIEW_ID } from '#/AppModules/ProfileModule/ProfileViewIds';
import {
  fetchEmailSubscriptionStatus,
  fetchNotificationSubscriptionStatus,
  fetchSMSSubscriptionStatus,
} from '#/AppModules/ProfileModule/Utils/subscriptions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import {
  selectHasUserLoggedIn,
  selectProfileResponseState,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getPolicyId } from '#/K3VBaseModule/Utils/Consents';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

const { pushNotification } = BASE_PRODUCT_CONFIG.policy_type_id;

/** The request for the consent; nothing while a part of it is missing. */
function consentOf({ appState, profileState }: RootState, isOn: boolean) {
  const customerId = profileState.profileResponse?.id;
  const storeId = appState.storeConfigResponse?.id;
  const policyId = getPolicyId(appState.policyLookupResponse, pushNotification);
  const isComplete = isValidString(storeId) || !isCustomerApp();
  if (!isValidString(customerId) || !isValidString(policyId) || !isComplete) return undefined;
  return updateNotificationConsentAction(
    customerId,
    storeId,
    policyId as string | number,
    isOn ? 'OPT-IN' : 'OPT-OUT',
    ProfileConstants.NOTIFICATION_POLICY_KEY,
  );
}

function ConsentSwitch() {
  const store = useAppStore();
  const texts = useTexts();
  const styles = useStyles();
  const profile = useAppSelector(selectProfileResponseState);
  const wanted = useAppSelector(({ authState }) => authState.wantedPushConsent);

  // Once a change is settled, the profile says what holds.
  const isOn = wanted ?? fetchNotificationSubscriptionStatus(profile);
  function change() {
    const state = store.getState();
    if (!state.profileState.isProfileAPICompleted || wanted !== null) return;
    const consent = consentOf(state, !isOn);
    if (!consent) {
      showFailedPress(texts.NOTIFICATION_SAVE_FAILED);
      return;
    }
    store.dispatch(consent);
    logAction(ANALYTICS_SCREENS.PROFILE, ANALYTICS_EVENTS.UPDATE_CONSENT, {
      email: fetchEmailSubscriptionStatus(profile),
      sms: fetchSMSSubscriptionStatus(profile),
      pushNotification: !isOn,
    });
  }

  return (
    <View style={styles.notificationSwitchContainer}>
      <ProfileSwitchRow
        viewId={VIEW_ID.APP_NOTIFICATION_TEXT}
        title={texts.TURN_ON_FOR_PROMOTIONAL_UPDATES}
        toggleId={`${VIEW_ID.NOTIFICATIONS_TOGGLE}_${isOn}`}
        toggleValue={isOn}
        toggleChange={change}
        headerTextStyle={styles.notificationSwitchHeaderText}
      />
    </View>
  );
}

/** Whether a signed-in user gets promotions by push. */
export function NotificationToggle() {
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const isInbox = useRoute().name === SCREEN_OPTIONS.NOTIFICATIONS.route_name;
  return !isWeb() && isSignedIn && isInbox ? <ConsentSwitch /> : null;
}

const useStyles = makeStyles((colors) => ({
  notificationSwitchContainer: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    backgroundColor: colors.yellowLight,
  },
  notificationSwitchHeaderText: typography('BOLD'),
}));
