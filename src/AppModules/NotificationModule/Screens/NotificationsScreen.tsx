import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { NotificationToggle } from '#/AppModules/PushNotificationModule/NotificationToggle';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { getNextPage } from '#/K3VBaseModule/Network/paging';
import {
  getNetworkStatus,
  selectBrazeNotificationList,
} from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import { InboxList } from '../Components/InboxList';
import { InboxNotice } from '../Components/InboxNotice';
import { InboxSkeleton } from '../Components/InboxSkeleton';
import { LoadFailure } from '../Components/LoadFailure';
import { clearAllNotificationAction, getMoeNotificationAction } from '../NotificationActions';
import { SCREEN_NAME, VIEW_ID } from '../NotificationConstants';
import { getAllNotificationList, withoutRepeats } from '../Utils/inboxRows';
import { deviceAddress, loadInbox, loadPage } from '../Utils/loadInbox';
import { saysOffline } from '../Utils/saysOffline';
import { useNotificationStyles } from '../useNotificationStyles';

const { LOADING, FAILURE } = UI_STATE_TYPES;
const openHome = () => handleNavigation(SCREEN_OPTIONS.HOME.route_name);

function ClearAll({ onPress }: { readonly onPress: () => void }) {
  const texts = useTexts();
  const styles = useNotificationStyles();
  return (
    <K3VTouchableOpacity
      screenName={SCREEN_NAME.NOTIFICATION_LIST}
      id={VIEW_ID.CLEAR_ALL_ITEM}
      onPress={onPress}
      style={styles.clearAll}
    >
      <K3VText style={styles.clearAllText}>{texts.CLEAR_ALL}</K3VText>
    </K3VTouchableOpacity>
  );
}

function Inbox() {
  const texts = useTexts();
  const inbox = useAppSelector(({ notificationState }) => notificationState);
  const fromMarketing = useAppSelector(selectBrazeNotificationList);
  const isConnected = useAppSelector(getNetworkStatus);
  const { notificationsList, currentPage, totalPage, loadState } = inbox;
  // A device that the service doesn't know still has what came from the marketing service.
  const rows = withoutRepeats(getAllNotificationList(notificationsList ?? [], fromMarketing) ?? []);

  function loadMore() {
    const next = getNextPage(currentPage, totalPage);
    if (next !== -1 && loadState !== LOADING) loadPage(next);
  }

  if (rows.length > 0) {
    const isLoadingMore = loadState === LOADING && currentPage < totalPage;
    return (
      <InboxList
        rows={rows}
        isLoadingMore={isLoadingMore}
        onPageEnd={loadMore}
        onRowPress={openHome}
      />
    );
  }
  if (loadState === FAILURE || !isConnected) return <LoadFailure onRetry={loadInbox} />;
  if (loadState === LOADING && !notificationsList) return <InboxSkeleton />;
  return (
    <InboxNotice
      icon={FONT_ICON.NOTIFICATION}
      text={texts.NO_NOTIFICATION_TEXT}
      button={texts.ORDER_NOW}
      onPress={openHome}
    />
  );
}

/** What the app has sent to this device, and the marketing service's messages. */
export default function NotificationsScreen({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const styles = useNotificationStyles();
  const isWide = isLandscapeMode(useScreenModes());
  const [isConfirming, setIsConfirming] = useState(false);
  const isConnected = useAppSelector(getNetworkStatus);
  const hasRows = useAppSelector(
    ({ notificationState, pushNotificationState }) =>
      Boolean(notificationState.notificationsList?.length) ||
      pushNotificationState.brazeNotificationList.length > 0,
  );

  useEffect(() => logScreen(ANALYTICS_SCREENS.NOTIFICATION), []);
  useFocusEffect(
    useCallback(() => {
      // Offline only the device itself can be asked; this runs again when the connection is back.
      if (isConnected) loadInbox();
      else dispatch(getMoeNotificationAction());
    }, [isConnected, dispatch]),
  );
  useEffect(() => {
    navigation.setOptions({
      headerRight: () => (hasRows ? <ClearAll onPress={() => setIsConfirming(true)} /> : null),
    });
  }, [navigation, hasRows]);

  const close = () => setIsConfirming(false);
  function clearAll() {
    close();
    if (saysOffline()) return;
    logAction(ANALYTICS_SCREENS.NOTIFICATION, ANALYTICS_EVENTS.CLEAR_ALL_NOTIFICATION);
    const { host, token } = deviceAddress();
    dispatch(clearAllNotificationAction(host, token));
  }

  return (
    <View style={styles.page}>
      <K3VModal
        isVisible={isConfirming}
        requestClose={close}
        title={texts.DELETE_ALL}
        description={texts.DELETE_ALL_CONFIRM_TEXT}
        positiveButtonText={texts.YES}
        positiveButtonClicked={clearAll}
        negativeButtonText={texts.NO}
        negativeButtonClicked={close}
      />
      <NotificationToggle />
      <View style={styles.column}>
        {isWide && (
          <K3VText role="heading" aria-level={1} style={styles.heading}>
            {texts.NOTIFICATIONS}
          </K3VText>
        )}
        <Inbox />
      </View>
    </View>
  );
}
