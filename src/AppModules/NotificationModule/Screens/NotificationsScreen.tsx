/*
 * Shows the inbox in the one look that selectInboxLook gives: the list, a skeleton, a failure with
 * a retry, or the empty view. It asks for rows when it gains focus and again when the connection
 * returns while it is focused. A press on a row and the empty view's order callback both lead to
 * the home screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import { NotificationToggle } from '#/AppModules/PushNotificationModule/NotificationToggle';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { getNetworkStatus } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { Screen } from '#/K3VBaseModule/UI/CustomUI/Screen/Screen';
import { ClearAll } from '../Components/ClearAll';
import { EmptyInbox } from '../Components/EmptyInbox';
import { InboxList } from '../Components/InboxList';
import { InboxSkeleton } from '../Components/InboxSkeleton';
import { selectInboxLook } from '../NotificationSelectors';
import { useInboxActions } from '../useInboxActions';

const openHome = () => handleNavigation(SCREEN_OPTIONS.HOME.route_name);

/** What the service has sent to this device, and the marketing service's messages. */
export default function NotificationsScreen({ navigation }: ScreenProps) {
  const texts = useTexts();
  const look = useAppSelector(selectInboxLook);
  const isConnected = useAppSelector(getNetworkStatus);
  const { load } = useInboxActions();

  // The empty dependency list ties the log entry to mounting, so coming back to a screen that is
  // still mounted doesn't log it again.
  useEffect(() => logScreen(ANALYTICS_SCREENS.NOTIFICATION), []);
  // The header is drawn by the navigator, outside this component's tree. Setting it in an effect
  // keeps the navigator from being updated during a render.
  useEffect(() => navigation.setOptions({ headerRight: () => <ClearAll /> }), [navigation]);
  // The effect runs again whenever its callback changes. Without useCallback each render would
  // make a new one and load again, and for the same reason load must keep its identity between
  // renders.
  useFocusEffect(
    useCallback(() => {
      if (isConnected) load();
    }, [isConnected, load]),
  );

  // The toggle stays in place in all four looks. The list stands instead of Screen, not inside it,
  // and so gets the heading as a prop of its own.
  return (
    <AccountWrapper screenName="notifications">
      <NotificationToggle />
      {look === 'filled' ? (
        <InboxList heading={texts.NOTIFICATIONS} onRowPress={openHome} />
      ) : (
        <Screen heading={texts.NOTIFICATIONS}>
          {look === 'loading' && <InboxSkeleton />}
          {look === 'failed' && <FailedView onRetry={load} />}
          {look === 'empty' && <EmptyInbox onOrder={openHome} />}
        </Screen>
      )}
    </AccountWrapper>
  );
}
