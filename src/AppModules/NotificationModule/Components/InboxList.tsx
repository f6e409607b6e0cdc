/*
 * Connects the inbox in the store to a paginated list that can be refreshed, extended and swiped.
 * Rows come from a selector, and the inbox actions change them, so the list keeps no copy of its
 * own. One key function names a row for the list, for its visible item and for the delete button
 * beneath it, and deletion works by that key.
 */
import { StyleSheet } from 'react-native';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import {
  HiddenDelete,
  swipeToDelete,
} from '#/K3VBaseModule/UI/CustomUI/K3VPaginatedFlatList/HiddenDelete';
import { K3VPaginatedFlatList } from '#/K3VBaseModule/UI/CustomUI/K3VPaginatedFlatList/K3VPaginatedFlatList';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { useListFrame } from '#/K3VBaseModule/UI/CustomUI/Screen/Screen';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { ROW_RADIUS, SCREEN_NAME, VIEW_ID } from '../NotificationConstants';
import {
  selectInboxRows,
  selectIsLoadingMore,
  selectIsMoreMissing,
} from '../NotificationSelectors';
import { isFromMarketing, rowKey } from '../Utils/inboxRows';
import { useInboxActions } from '../useInboxActions';
import { NotificationListItem } from './NotificationListItem';

interface InboxListProps {
  readonly heading: string;
  readonly onRowPress: () => void;
}

/** The list asks for a page only once, so one that failed needs a button. */
function ListEnd({ onRetry }: { readonly onRetry: () => void }) {
  const isLoading = useAppSelector(selectIsLoadingMore);
  const isMissing = useAppSelector(selectIsMoreMissing);
  // Loading is checked first, so a retry replaces the failure and its button with the spinner
  // until the outcome is known.
  if (isLoading) return <Spinner style={styles.more} />;
  return isMissing ? <FailedView onRetry={onRetry} /> : null;
}

export function InboxList({ heading, onRowPress }: InboxListProps) {
  const frame = useListFrame({ heading });
  const rows = useAppSelector(selectInboxRows);
  // The same loadMore serves the end of a page and the retry button, and load serves a pull to
  // refresh.
  const { load, loadMore, deleteRow } = useInboxActions();
  // The frame is spread first, so a prop written after it wins if both have the same name. Both
  // ways to delete, the row's own button and the swiped one, end in deleteRow with the same key.
  return (
    <K3VPaginatedFlatList
      {...frame}
      data={rows}
      keyExtractor={rowKey}
      screenName={SCREEN_NAME.NOTIFICATION_LIST}
      refreshAutomationId={VIEW_ID.REFRESH_CONTROL}
      showsVerticalScrollIndicator={false}
      onRefresh={load}
      onPageEnd={loadMore}
      {...swipeToDelete}
      swipeRowStyle={styles.row}
      renderItem={({ item }) => (
        <NotificationListItem
          rowKey={rowKey(item)}
          title={item.title}
          message={item.message}
          created_at={item.created_at}
          icon={isFromMarketing(item) ? FONT_ICON.DISCOUNTS : FONT_ICON.NOTIFICATION}
          onPress={onRowPress}
          onDelete={deleteRow}
        />
      )}
      renderHiddenItem={({ item }) => (
        <HiddenDelete
          screenName={SCREEN_NAME.NOTIFICATION_LIST}
          id={VIEW_ID.NOTIFICATIONS_LIST_ITEM}
          titleId={VIEW_ID.CLEAR_ALL_ITEM_BUTTON}
          radius={ROW_RADIUS}
          onPress={() => deleteRow(rowKey(item))}
        />
      )}
      ListFooterComponent={<ListEnd onRetry={loadMore} />}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 10, borderRadius: ROW_RADIUS },
  more: { paddingVertical: 16 },
});
