/*
 * Flattens the order sections of the store into rows and draws them in a virtualised list that
 * scrolls inside `HistoryScroller`. `useRows` supplies the rows, `renderRow` picks a view by their
 * kind, and `NoOrders` takes over when there are none. Pulling down goes through `useRefresh`,
 * which asks for the orders again; the answer comes back by way of the store. The list keeps no
 * choice of its own: it gets the chosen id from its parent and passes the callbacks down to the
 * order rows.
 */
import { type ReactElement, useDeferredValue, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { CustomRefreshControl } from '#/K3VBaseModule/UI/CustomUI/CustomRefreshControl/CustomRefreshControl';
import { usePull } from '#/K3VBaseModule/UI/CustomUI/CustomRefreshControl/usePull';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VRefreshControl } from '#/K3VBaseModule/UI/CustomUI/K3VRefreshControl/K3VRefreshControl';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { ELEMENT_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/ElementTypes';
import { K3VUniversalView } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/K3VUniversalView';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { lateWidget } from '#/K3VBaseModule/UI/lateWidget';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { isIOS, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isPortraitMode } from '#/K3VBaseModule/Utils/ScreenModes';
import { makeGetOrderListAction } from '../../OrderManagementActions';
import type { OrderRecord } from '../../OrderManagementModels';
import {
  selectOrderHistoryList,
  selectStoreRecommendationOrderHistory,
  selectStoreRecommendationOrderHistoryPosition,
} from '../../OrderManagementSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { modifiedOrderHistoryList } from '../../Utils/recommendations';
import { selectIsGameOn } from '../../Widgets/ScoreGame/gameSelectors';
import { HistoryScroller } from './HistoryFrame';
import { HistorySkeleton } from './HistorySkeleton';
import { selectHistoryLook } from './historyLook';
import { type HistoryRow, historyRows } from './historyRows';
import { NearbyTakeaways, useHasNearbyTakeaways } from './NearbyTakeaways';
import { OrderHistoryYumviaItem } from './OrderHistoryYumviaItem';

interface HistoryListProps {
  readonly navigation: ScreenNavigation;
  /**
   * Compared with each order's id, and only on a wide screen, so a narrow one marks no row.
   */
  readonly chosenId?: OrderRecord['id'];
  readonly setOrderIdClicked: (order: OrderRecord, isManual: boolean) => void;
  readonly clearChoice: () => void;
}

const SCREEN = SCREEN_NAME.ORDER_HISTORY;
const REFRESH_MS = 1500;
/** The first window is drawn in one go, not row by row. */
const AT_ONCE = { initialDrawBatchSize: 7 };
/** Points beyond the window. */
const DRAWN_AHEAD = 200;
/** Else an order that comes above the first row would come above the window. */
const KEEPS_OFFSET = { disabled: true };

/**
 * Starts from the sections and lets `modifiedOrderHistoryList` place the takeaways among them when
 * recommendations are on. With the switch off, or when that call gives nothing, `||` falls back to
 * the plain sections.
 */
function useRows(): readonly HistoryRow[] {
  const sections = useAppSelector(selectOrderHistoryList);
  const isOn = useAppSelector(selectStoreRecommendationOrderHistory);
  const position = useAppSelector(selectStoreRecommendationOrderHistoryPosition);
  return historyRows((isOn && modifiedOrderHistoryList(sections, position)) || sections);
}

/** The sign of the refresh shows for its time, whatever becomes of the request. */
function useRefresh() {
  const dispatch = useAppDispatch();
  const [isFetching, setIsFetching] = useState(false);
  useEffect(() => {
    // The effect also runs on mount and again when the timer lowers the flag; this line keeps
    // those runs from sending a request.
    if (!isFetching) return;
    dispatch(makeGetOrderListAction());
    const timer = setTimeout(() => setIsFetching(false), REFRESH_MS);
    // Stops the timer if the list is unmounted within the 1500 ms, so that it does not set state
    // afterwards.
    return () => clearTimeout(timer);
  }, [isFetching, dispatch]);
  // Calling `refresh` while the flag is already up changes no state, so the effect does not run
  // again and no second request goes out until the sign has gone.
  return { isFetching, refresh: () => setIsFetching(true) };
}

/**
 * Shown in place of rows, so it must tell apart the reasons for their absence. Loading, filled and
 * failed each return early; what is left is a customer without orders, who gets the empty message
 * with the takeaways above it.
 */
function NoOrders() {
  const styles = useStyles();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const look = useAppSelector(selectHistoryLook);
  const hasTakeaways = useHasNearbyTakeaways();
  if (look === 'loading') return <HistorySkeleton />;
  // All of them are in a state that no section shows.
  if (look === 'filled') return null;
  // The retry sends the same request as a pull does, but without raising the refresh sign.
  if (look === 'failed')
    return (
      <View style={styles.notice}>
        <FailedView onRetry={() => dispatch(makeGetOrderListAction())} />
      </View>
    );
  // `notice` gives the message a height of at least 420. With takeaways above it the style is
  // dropped, as they already take up room.
  return (
    <View style={!hasTakeaways && styles.notice}>
      <NearbyTakeaways />
      <EmptyView
        icon={FONT_ICON.ORDER_TAB_FILL}
        screenName={SCREEN}
        title={texts.EMPTY_ORDER_ERROR_MESSAGE}
        titleId={VIEW_ID.EMPTY_ORDER_ERROR_MESSAGE_TEXT}
        message={texts.ORDER_ERROR_MESSAGE}
        messageId={VIEW_ID.ORDER_ERROR_MESSAGE_TEXT}
      />
    </View>
  );
}

/**
 * The banner's module comes through a dynamic `import()` rather than with the static imports
 * above, and it is rendered only while the game is on.
 */
const FootballBanner = lateWidget(
  async () => (await import('../../Widgets/ScoreGame/FootballBanner')).FootballBanner,
);
/**
 * Applied on a wide site only; elsewhere the banner gets `false` and keeps its own margins.
 */
const BANNER_ON_SITE = { marginHorizontal: 0, marginBottom: 15 };

/** The orders under way, then the others. Only those near the window are drawn. */
export function HistoryList({
  navigation,
  chosenId,
  setOrderIdClicked,
  clearChoice,
}: HistoryListProps) {
  const styles = useStyles();
  const colors = useColors();
  const isWide = useIsWide();
  const modes = useScreenModes();
  const rows = useRows();
  // A new list is painted before more rows are mounted beyond the window.
  const isPainted = useDeferredValue(rows) === rows;
  const { isFetching, refresh } = useRefresh();
  const pull = usePull();
  const hasGame = useAppSelector(selectIsGameOn);
  // On a site this depends on the width class alone: anything below a large screen counts as
  // portrait, even a window wider than it is high. In the app `isPortraitMode` decides.
  const isPortraitView = isWeb() ? !modes.isLargeScreenMode : isPortraitMode(modes);

  function renderRow({ item }: { readonly item: HistoryRow }): ReactElement {
    if (item.kind === 'title')
      return (
        <K3VText role="heading" aria-level={1} style={styles.title}>
          {item.title}
        </K3VText>
      );
    if (item.kind === 'takeaways') return <NearbyTakeaways />;
    // Titles and takeaways have returned by now, so the item is an order, with an id and `isLast`.
    // The row gets just the id and not the record.
    return (
      <OrderHistoryYumviaItem
        orderId={item.id}
        navigation={navigation}
        showDivider={!item.isLast}
        isPortraitView={isPortraitView}
        isChosen={isWide && isSameId(item.id, chosenId)}
        setOrderIdClicked={setOrderIdClicked}
        clearChoice={clearChoice}
      />
    );
  }

  // On iOS the sign of the refresh is `CustomRefreshControl`; the native spinner is made
  // transparent there so that two are not seen at once. `pull` links the list to that sign: it is
  // fed by `onScroll` and gives the sign its `top`. A site has no refresh control at all, so
  // `refresh` is never called there.
  return (
    <>
      {isIOS() && <CustomRefreshControl top={pull.top} />}
      <K3VUniversalView
        {...setTestId(SCREEN, VIEW_ID.ORDERS_LIST_VIEW)}
        type={ELEMENT_TYPE.ANIMATED_FLATLIST}
        data={rows}
        drawDistance={isPainted ? DRAWN_AHEAD : 0}
        overrideProps={AT_ONCE}
        maintainVisibleContentPosition={KEEPS_OFFSET}
        keyExtractor={({ key }) => key}
        getItemType={({ kind }) => kind}
        renderItem={renderRow}
        renderScrollComponent={HistoryScroller}
        ListHeaderComponent={
          hasGame ? (
            <FootballBanner isFromOrderHistory customStyle={isWide && isWeb() && BANNER_ON_SITE} />
          ) : null
        }
        ListEmptyComponent={<NoOrders />}
        onScroll={pull.onScroll}
        refreshControl={
          isWeb() ? undefined : (
            <K3VRefreshControl
              refreshing={isFetching}
              onRefresh={refresh}
              tintColor={isIOS() ? 'transparent' : colors.iconColor}
              colors={[colors.iconColor]}
            />
          )
        }
      />
    </>
  );
}

const useStyles = makeStyles(() => ({
  notice: { flexGrow: 1, minHeight: 420 },
  title: { ...typography('BOLD', 16), paddingTop: 18, paddingBottom: 10 },
}));
