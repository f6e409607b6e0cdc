/*
 * Lists the wallet's transactions and covers what surrounds them: first load, failure, empty
 * wallet, further pages and pull to refresh. The store's look decides whether rows are passed on
 * at all; without them the list falls back to its empty component, which tells loading, failure
 * and emptiness apart. Reaching the end asks for the next page, and the footer shows how that
 * went. Scrolling is reported to the shared scroll state on narrow windows only.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectWalletToCardFlag } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectWalletTransactionList } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VRefreshControl } from '#/K3VBaseModule/UI/CustomUI/K3VRefreshControl/K3VRefreshControl';
import { ELEMENT_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/ElementTypes';
import { K3VUniversalView } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/K3VUniversalView';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { ListViewSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { WalletRow } from '../../Components/WalletRow';
import { loadNextPage, loadWallet } from '../../Utils/loadWallet';
import { isOfTransfer, isTransferred } from '../../Utils/transfers';
import { getWalletDetailsAction, startWalletRefresh } from '../../WalletActions';
import type { WalletTransaction } from '../../WalletModels';
import { selectWalletEnd, selectWalletLook } from '../../WalletSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../WalletViewIds';
import { useRowPresses } from './useRowPresses';
import type { WalletScroll } from './useWalletScroll';

const screenName = SCREEN_NAME.WALLET_SCREEN;
/**
 * One constant array, so that the list doesn't get new data on each render while there is nothing
 * to show.
 */
const NO_ROWS: readonly WalletTransaction[] = [];

/**
 * Stands in for the rows whenever the look isn't 'filled'. Its retry starts again from the first
 * page, unlike the one in the footer, which asks for the next page.
 */
function NoRows() {
  const texts = useTexts();
  const store = useAppStore();
  const look = useAppSelector(selectWalletLook);
  if (look === 'loading') return <ListViewSkeletonLoader />;
  if (look === 'failed') return <FailedView onRetry={() => loadWallet(store)} />;
  return (
    <EmptyView
      icon={FONT_ICON.PAY}
      screenName={screenName}
      message={texts.NO_TRANSACTIONS}
      messageId={VIEW_ID.NO_TRANSACTION_TEXT}
    />
  );
}

/** The list asks for a page only once, so one that failed needs a button. */
function ListEnd({ onRetry }: { readonly onRetry: () => void }) {
  const styles = useStyles();
  // Other values, such as 'last', leave the end bare.
  const end = useAppSelector(selectWalletEnd);
  if (end === 'loading') return <Spinner style={styles.more} />;
  return end === 'failed' ? <FailedView onRetry={onRetry} /> : null;
}

function Line() {
  return <View style={useStyles().line} />;
}

function useHistoryPages() {
  const store = useAppStore();
  return {
    // Marks the load as a refresh before it asks for the first page, where loadWallet would switch
    // walletLoading on instead.
    refresh() {
      store.dispatch(startWalletRefresh());
      store.dispatch(getWalletDetailsAction());
    },
    // May be called at any time: loadNextPage does nothing while a page is loading or when no more
    // follow.
    loadMore: () => loadNextPage(store),
  };
}

interface WalletListProps {
  /**
   * Null on a wide window, where the screen draws the header above the list.
   */
  readonly header: ReactElement | null;
  readonly scroll: WalletScroll;
}

/** Only the rows near the window are drawn. */
export function WalletList({ header, scroll }: WalletListProps) {
  const styles = useStyles();
  const colors = useColors();
  const isWide = useIsWide();
  // Rows are held back until the look is 'filled', even if the store has some.
  const hasRows = useAppSelector(selectWalletLook) === 'filled';
  const rows = useAppSelector(selectWalletTransactionList);
  const transfer = useAppSelector(({ walletState }) => walletState.transferTriggeredTransaction);
  const isRefreshing = useAppSelector(({ walletState }) => walletState.isRefreshing);
  const isNamedByTakeaway = useAppSelector(selectWalletToCardFlag);
  const { open, copyOrderId } = useRowPresses();
  const { refresh, loadMore } = useHistoryPages();
  // A row is pending when it already counts as transferred while the transfer itself is still
  // under way. For a transfer of order 880003 and '2.40', a refund of that order with amount 2.4
  // and the completed status is pending; with the eligible status it isn't.
  const isMoving = (row: WalletTransaction) =>
    transfer !== null && isTransferred(row) && isOfTransfer(row, transfer);
  // A change of width gives a new key and so a new list, because the scroller and the style differ
  // between the two layouts. Rows are keyed by position, since several can share one order, such
  // as a payment and its refund. The footer's extra space comes after the page state and lengthens
  // the content, which lets a short list scroll far enough to move the banner away. Without the
  // scroll handler a wide list leaves the sticky bar hidden.
  return (
    <K3VUniversalView
      // The frame around the rows can't change in a list.
      key={String(isWide)}
      {...setTestId(screenName, VIEW_ID.WALLET_TRANSACTION_LIST)}
      type={ELEMENT_TYPE.ANIMATED_FLATLIST}
      listRef={scroll.list}
      data={hasRows ? rows : NO_ROWS}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => (
        <WalletRow
          transaction={item}
          isPending={isMoving(item)}
          isNamedByTakeaway={isNamedByTakeaway}
          onPress={open}
          onLongPress={copyOrderId}
        />
      )}
      ItemSeparatorComponent={Line}
      ListHeaderComponent={header}
      ListEmptyComponent={<NoRows />}
      ListFooterComponent={
        hasRows ? (
          <>
            <ListEnd onRetry={loadMore} />
            <View style={{ height: scroll.footerSpace }} />
          </>
        ) : null
      }
      showsVerticalScrollIndicator={false}
      renderScrollComponent={isWide ? undefined : scroll.Scroller}
      onScroll={isWide ? undefined : scroll.onScroll}
      onEndReached={loadMore}
      style={isWide ? styles.wide : undefined}
      refreshControl={
        <K3VRefreshControl
          refreshing={isRefreshing}
          onRefresh={refresh}
          tintColor={colors.textMain}
        />
      }
    />
  );
}

const useStyles = makeStyles((colors) => ({
  wide: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  line: { height: 1, marginHorizontal: 20, backgroundColor: colors.shadowGrey },
  more: { paddingVertical: 16 },
}));
