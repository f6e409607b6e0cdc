import { View } from 'react-native';
import { deleteThirdPartyNotification } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VPaginatedFlatList } from '#/K3VBaseModule/UI/CustomUI/K3VPaginatedFlatList/K3VPaginatedFlatList';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { deleteNotificationAction } from '../NotificationActions';
import { MARKETING_STATUS, SCREEN_NAME, VIEW_ID } from '../NotificationConstants';
import type { InboxNotification } from '../NotificationModels';
import { rowKey } from '../Utils/inboxRows';
import { deviceAddress, loadInbox } from '../Utils/loadInbox';
import { saysOffline } from '../Utils/saysOffline';
import { useNotificationStyles } from '../useNotificationStyles';
import { NotificationListItem } from './NotificationListItem';

interface InboxListProps {
  readonly rows: readonly InboxNotification[];
  readonly isLoadingMore: boolean;
  readonly onPageEnd: () => void;
  readonly onRowPress: () => void;
}

const SCREEN = SCREEN_NAME.NOTIFICATION_LIST;
const isFromMarketing = ({ status }: InboxNotification) => status === MARKETING_STATUS;

function deleteRow(row: InboxNotification) {
  const { id } = row;
  const isOnDevice = isFromMarketing(row) && !isWeb();
  if (!isOnDevice && saysOffline()) return;
  logAction(ANALYTICS_SCREENS.NOTIFICATION, ANALYTICS_EVENTS.CLEAR_ONE_NOTIFICATION, { id });
  const { host, token } = deviceAddress();
  getStore().dispatch(
    isOnDevice ? deleteThirdPartyNotification(row) : deleteNotificationAction(id, host, token),
  );
}

/** What a swipe uncovers. The row has a button for the same, so nobody else needs this one. */
function HiddenDelete({ onPress }: { readonly onPress: () => void }) {
  const styles = useNotificationStyles();
  const texts = useTexts();
  return (
    <View aria-hidden style={styles.hiddenRow}>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.NOTIFICATIONS_LIST_ITEM}
        focusable={false}
        onPress={onPress}
        style={styles.hiddenButton}
      >
        <K3VText screenName={SCREEN} id={VIEW_ID.CLEAR_ALL_ITEM_BUTTON} style={styles.hiddenText}>
          {texts.APP_DELETE}
        </K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}

export function InboxList({ rows, isLoadingMore, onPageEnd, onRowPress }: InboxListProps) {
  const styles = useNotificationStyles();
  return (
    <K3VPaginatedFlatList
      data={rows}
      keyExtractor={rowKey}
      screenName={SCREEN}
      refreshAutomationId={VIEW_ID.REFRESH_CONTROL}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      onRefresh={loadInbox}
      onPageEnd={onPageEnd}
      rightOpenValue={-100}
      disableRightSwipe
      swipeToOpenPercent={5}
      swipeToClosePercent={5}
      closeOnRowBeginSwipe
      swipeRowStyle={styles.swipeRow}
      renderItem={({ item }) => (
        <NotificationListItem
          title={item.title}
          message={item.message}
          created_at={item.created_at}
          icon={isFromMarketing(item) ? FONT_ICON.DISCOUNTS : FONT_ICON.NOTIFICATION}
          onPress={onRowPress}
          onDelete={() => deleteRow(item)}
        />
      )}
      renderHiddenItem={({ item }) => <HiddenDelete onPress={() => deleteRow(item)} />}
      ListFooterComponent={isLoadingMore ? <Spinner style={styles.more} /> : undefined}
    />
  );
}
