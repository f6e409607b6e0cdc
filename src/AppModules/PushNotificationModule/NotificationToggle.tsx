/*
 * Offers a switch for promotions by push, and only outside the web, to a signed-in user whose
 * current route is the notifications screen. The exported component decides whether the switch is
 * there at all. The inner one reads the consent from the store and sends a change back through it,
 * so no copy of the value is kept here.
 */
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { ProfileSwitchRow } from '#/AppModules/ProfileModule/Components/ProfileSwitchRow';
import { VIEW_ID } from '#/AppModules/ProfileModule/ProfileViewIds';
import { changeConsent, selectIsChannelOn } from '#/AppModules/ProfileModule/Utils/changeConsent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/**
 * Kept apart from the conditions below, so its store subscription and styles exist only while the
 * switch is shown.
 */
function ConsentSwitch() {
  const store = useAppStore();
  const texts = useTexts();
  const styles = useStyles();
  // The value also ends the toggle's id, so the id changes whenever the consent does.
  const isOn = useAppSelector((state) => selectIsChannelOn(state, 'pushNotification'));
  return (
    <View style={styles.notificationSwitchContainer}>
      <ProfileSwitchRow
        viewId={VIEW_ID.APP_NOTIFICATION_TEXT}
        title={texts.TURN_ON_FOR_PROMOTIONAL_UPDATES}
        toggleId={`${VIEW_ID.NOTIFICATIONS_TOGGLE}_${isOn}`}
        toggleValue={isOn}
        toggleChange={() => changeConsent(store, 'pushNotification')}
        headerTextStyle={styles.notificationSwitchHeaderText}
      />
    </View>
  );
}

/** Whether a signed-in user gets promotions by push. */
export function NotificationToggle() {
  // Both hooks run before the platform is looked at, because hooks must be called in the same
  // order on each render.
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
