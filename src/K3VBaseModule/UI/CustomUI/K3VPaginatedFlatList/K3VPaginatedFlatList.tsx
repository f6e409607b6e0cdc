/*
 * Wraps each item in a `SwipeRow` inside a `FlashList` and sees to it that an open row closes when
 * another opens, when a swipe begins or when the list is dragged, as the props ask. Rows register
 * a handle under their key, and the list remembers the key of the last one opened. Both live in
 * refs, so opening a row doesn't draw the list again.
 */
import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { type ReactNode, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ListCell } from '#/platform/ui/listCell';
import { K3VRefreshControl } from '../K3VRefreshControl/K3VRefreshControl';
import { SwipeRow, type SwipeRowHandle } from './SwipeRow';
import type { SwipeRules } from './useSwipe';

interface RowInfo<Item> {
  readonly item: Item;
  readonly index: number;
}

/** The rows on screen by their keys. */
export type RowMap = Readonly<Partial<Record<string, SwipeRowHandle>>>;

export interface K3VPaginatedFlatListProps<Item>
  extends SwipeRules,
    Omit<
      FlashListProps<Item>,
      'renderItem' | 'onRefresh' | 'refreshControl' | 'onEndReached' | 'onEndReachedThreshold'
    > {
  readonly screenName?: string;
  readonly refreshAutomationId?: string;
  /**
   * `rows` is the live map, so a handler that reads it later finds the rows mounted then. An entry
   * may be undefined.
   */
  readonly renderItem: (row: RowInfo<Item>, rows: RowMap) => ReactNode;
  /** What a swipe uncovers behind the row. */
  readonly renderHiddenItem?: (row: RowInfo<Item>, rows: RowMap) => ReactNode;
  readonly closeOnRowOpen?: boolean;
  readonly closeOnRowBeginSwipe?: boolean;
  readonly closeOnScroll?: boolean;
  readonly closeOnRowPress?: boolean;
  readonly swipeRowStyle?: StyleProp<ViewStyle>;
  readonly onRefresh?: () => void;
  /** Called a little before the last row shows. */
  readonly onPageEnd?: () => void;
}

/** Else what comes above the first row would come above the window. */
const KEEPS_OFFSET = { disabled: true };

/** A list with pull to refresh, paging, and rows that a swipe opens. */
export function K3VPaginatedFlatList<Item>({
  screenName,
  refreshAutomationId,
  renderItem,
  renderHiddenItem,
  closeOnRowOpen = true,
  closeOnRowBeginSwipe = false,
  closeOnScroll = true,
  closeOnRowPress = true,
  swipeRowStyle,
  onRefresh,
  onPageEnd,
  rightOpenValue,
  leftOpenValue,
  disableLeftSwipe,
  disableRightSwipe,
  swipeToOpenPercent,
  swipeToClosePercent,
  keyExtractor = (_, index) => String(index),
  ...list
}: K3VPaginatedFlatListProps<Item>) {
  const rows = useRef<Partial<Record<string, SwipeRowHandle>>>({});
  // Not cleared when a row closes by itself; closing that row once more just leaves it at rest.
  const openKey = useRef<string | undefined>(undefined);

  // Without a key it closes whichever row was last opened; with one it spares that row. A row that
  // has left the screen has no handle any more, hence the `?.`.
  function closeOther(key?: string) {
    if (openKey.current === undefined || openKey.current === key) return;
    rows.current[openKey.current]?.closeRow();
    openKey.current = undefined;
  }

  function drawRow(row: RowInfo<Item>) {
    // The key also goes on `SwipeRow`: when the list reuses a cell for another item, a new row
    // mounts, closed and registered under its own key. Otherwise it would take over the old one's
    // offset. With the default index keys, an open row belongs to its position, not its item.
    const key = keyExtractor(row.item, row.index);
    return (
      <SwipeRow
        key={key}
        {...{ rightOpenValue, leftOpenValue, disableLeftSwipe, disableRightSwipe }}
        {...{ swipeToOpenPercent, swipeToClosePercent, closeOnRowPress }}
        style={swipeRowStyle}
        hidden={renderHiddenItem?.(row, rows.current)}
        onBegin={() => closeOnRowBeginSwipe && closeOther(key)}
        onOpen={() => {
          // Must come before the new key is stored. With "a" open and "b" opening, this closes
          // "a"; the other way round, "a" would be forgotten and stay open.
          if (closeOnRowOpen) closeOther(key);
          openKey.current = key;
        }}
        register={(handle) => {
          // Gets undefined when the row unmounts.
          rows.current[key] = handle;
        }}
      >
        {renderItem(row, rows.current)}
      </SwipeRow>
    );
  }

  // Props before the spread are defaults a caller can replace; those after it are fixed. The
  // caller's own `onScrollBeginDrag` still runs, after the open row is closed. The threshold
  // counts in visible lengths: a list 800 high asks for the next page within 560 of its end.
  return (
    <FlashList
      CellRendererComponent={ListCell}
      maintainVisibleContentPosition={KEEPS_OFFSET}
      {...list}
      keyExtractor={keyExtractor}
      renderItem={drawRow}
      onScrollBeginDrag={(event) => {
        if (closeOnScroll) closeOther();
        list.onScrollBeginDrag?.(event);
      }}
      onEndReached={onPageEnd}
      onEndReachedThreshold={0.7}
      refreshControl={
        // The screens show their own loading state, so the spinner goes at once.
        <K3VRefreshControl
          screenName={screenName}
          id={refreshAutomationId}
          refreshing={false}
          onRefresh={onRefresh}
        />
      }
    />
  );
}
