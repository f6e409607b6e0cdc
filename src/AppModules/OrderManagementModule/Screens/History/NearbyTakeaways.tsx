/*
 * Offers recommended takeaways in a carousel among the orders, or in the empty list.
 * `useHasNearbyTakeaways` holds the one condition for showing them; the component asks it itself
 * and draws nothing when it fails, so it can be mounted unconditionally. Others call the hook to
 * lay out what stands around it.
 */
import { StyleSheet } from 'react-native';
import { resetMenuResponseAction } from '#/AppModules/MenuModule/MenuActions';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { RenderCarouselList } from '#/YumviaApp/TakeawayListModule/Components/Carousel/RenderCarouselList';
import { openMenuPage } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { FILTER_TAKEAWAY_CONSTANTS } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import {
  selectOrderHistoryStoreRecommendationList,
  selectOrderHistoryStoreRecommendationLoading,
} from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { selectStoreRecommendationOrderHistory } from '../../OrderManagementSelectors';
import { SCREEN_NAME } from '../../OrderManagementViewIds';

/**
 * Serves both as the carousel's `titleValue` and as the origin passed on when a menu is opened.
 */
const SOURCE = FILTER_TAKEAWAY_CONSTANTS.ORDER_HISTORY_STORE_RECOMMNEDATION;
const WIDE_COLUMNS = 3;

/** Whether takeaways can be recommended among the orders; they go while others are looked for. */
export function useHasNearbyTakeaways(): boolean {
  const isOn = useAppSelector(selectStoreRecommendationOrderHistory);
  const isLoading = useAppSelector(selectOrderHistoryStoreRecommendationLoading);
  // Selects the length and not the list, so a new list of the same length does not by itself
  // render the caller again.
  const count = useAppSelector((state) => selectOrderHistoryStoreRecommendationList(state).length);
  return isOn && !isLoading && count > 0;
}

/** Takeaways near the customer. */
export function NearbyTakeaways() {
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const isWide = useIsWide();
  const isShown = useHasNearbyTakeaways();
  const takeaways = useAppSelector(selectOrderHistoryStoreRecommendationList);
  // Stands below the hooks, since React needs them called in the same order on every render.
  if (!isShown) return null;

  // The second argument is ignored. The index counts from 0 but the tracked position from 1: the
  // third card has index 2 and is reported as 3, and a call without an index is reported as 1.
  function open(takeaway: TakeawayListItem, _: unknown, index = 0) {
    dispatch(openMenuPage(takeaway, null, SOURCE));
    trackEvent(SEGMENT_EVENTS.ON_CLICK_ORDER_HISTORY_STORE_RECOMMNEDATION, {
      name: takeaway.name,
      ID: takeaway.id,
      position: index + 1,
    });
    dispatch(resetMenuResponseAction());
  }
  // A wide screen shows three columns, with arrows only if something is left over: three takeaways
  // get none, four do. A narrow screen has one column and no arrows.
  return (
    <RenderCarouselList
      screenName={SCREEN_NAME.ORDER_HISTORY}
      title={texts.NEAR_BY_STORES.toUpperCase()}
      titleValue={SOURCE}
      dataList={takeaways}
      numColumns={isWide ? WIDE_COLUMNS : 1}
      showNavArrows={isWide && takeaways.length > WIDE_COLUMNS}
      showCustomActionButton={false}
      handlePersistLogic={open}
      customContainerStyle={isWide ? styles.wide : styles.narrow}
    />
  );
}

// The strip keeps room at its sides; so its cards line up with the orders.
const styles = StyleSheet.create({
  wide: { width: 'auto', marginHorizontal: -16 },
  narrow: { width: 'auto', marginHorizontal: -12 },
});
