/*
 * Shows a brand's takeaways under a title, first as a short horizontal row and, once the title's
 * button is pressed, as a wrapping grid of the full list. The `showsAll` state drives both the
 * slice of data and the layout. useCarousel receives the row's scroll and layout events and gives
 * back the card width and the arrow states, which the title uses. Both layouts build their cards
 * through one helper, and a press on a card is tracked before the menu page is opened.
 */
import { memo, useCallback, useMemo, useState } from 'react';
import { FlatList, View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { RenderSectionTitle } from '#/YumviaApp/TakeawayListModule/Components/Carousel/RenderSectionTitle';
import { useCarousel } from '#/YumviaApp/TakeawayListModule/Components/Carousel/useCarousel';
import { TakeawayErrorPage } from '#/YumviaApp/TakeawayListModule/Components/TakeawayErrorPage';
import { openMenuPage } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { VIEW_ID } from '#/YumviaApp/TakeawayListModule/TakeawayListViewIds';
import type { BrandDetails } from '../BrandModels';
import { TakeawayListCard } from './TakeawayListCard';

interface TakeawayListCarouselProps {
  readonly screenName: string;
  readonly takeawayListData: readonly TakeawayListItem[] | Missing;
  readonly brandDetails: BrandDetails;
}

/**
 * Has to stay above WIDE_COLUMNS. `hasMore` counts the list after it is cut to this length, so
 * with 3 here a wide screen would not offer the button that reveals the rest.
 */
const FEW = 5;
const WIDE_COLUMNS = 3;
/** On a phone a card, and enough of the next to tell that there is one. */
const NARROW_COLUMNS = 1.15;
/**
 * Kept outside the component so that usePreload gets the same array on each render.
 */
const NEXT_ROUTES = ['menu_screen'] as const;

/** A brand's takeaways: five in a row, or all in a grid. */
export const TakeawayListCarousel = memo(function TakeawayListCarousel({
  screenName,
  takeawayListData,
  brandDetails: { brand },
}: TakeawayListCarouselProps) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const styles = useStyles();
  const isWide = useIsWide();
  const [showsAll, setShowsAll] = useState(false);
  // `slice(0, undefined)` keeps the whole list: of 12 takeaways the row gets 5 and the grid 12.
  // The memo keeps the array's identity until the data or the toggle changes.
  const takeaways = useMemo(
    () => safeArray(takeawayListData).slice(0, showsAll ? undefined : FEW),
    [takeawayListData, showsAll],
  );
  // Called even while the grid is shown, because hooks must run in the same order on each render.
  const row = useCarousel(takeaways, isWide ? WIDE_COLUMNS : NARROW_COLUMNS);
  // Asks whether the cards fit side by side, not whether the list was cut. On a wide screen 3
  // takeaways give false and 4 give true, although all 4 are already in the row; on a phone 2 are
  // enough.
  const hasMore = takeaways.length > (isWide ? WIDE_COLUMNS : 1);
  const brandName = brand?.name;
  usePreload(NEXT_ROUTES, takeaways.length > 0);

  // Stays the same function until the brand, screen or dispatch changes, which lets the memoized
  // cards skip renders when only the carousel's own state moves.
  const select = useCallback(
    (takeaway: TakeawayListItem) => {
      trackEvent(SEGMENT_EVENTS.TAKEAWAY_SELECT, {
        brand_name: brandName,
        takeaway_name: takeaway.name,
        source: screenName,
      });
      dispatch(openMenuPage(takeaway, null, screenName));
    },
    [brandName, screenName, dispatch],
  );

  // A plain function that returns an element. The React key therefore belongs on the wrapper that
  // each layout puts around the card.
  const card = (item: TakeawayListItem) => (
    <TakeawayListCard
      screenName={screenName}
      item={item}
      storeName={item.name}
      storeLogo={item.logo_url}
      minHeight={isWide ? 60 : 80}
      dispatchOpenMenuPage={select}
    />
  );

  function renderTakeaways() {
    if (takeaways.length === 0) return <TakeawayErrorPage />;
    if (showsAll) {
      // A wide slot takes 100 / 3 ≈ 33.33% of the line, so the fourth card wraps. The slots carry
      // their gutters as padding inside that width; a `columnGap` on top would push the third card
      // to the next line.
      return (
        <View style={styles.grid}>
          {takeaways.map((item) => (
            <View
              key={String(item.id)}
              style={[styles.slot, { width: isWide ? `${100 / WIDE_COLUMNS}%` : '100%' }]}
            >
              {card(item)}
            </View>
          ))}
        </View>
      );
    }
    return (
      <FlatList
        ref={row.list}
        horizontal
        data={takeaways}
        keyExtractor={({ id }) => String(id)}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={row.onScroll}
        onLayout={row.onLayout}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => (
          <View style={[styles.slot, { width: row.cardWidth }]}>{card(item)}</View>
        )}
      />
    );
  }

  return (
    <View {...setTestId(screenName, VIEW_ID.BRANDED_PAGE_TA_LIST_SECTION)}>
      <RenderSectionTitle
        screenName={screenName}
        title={texts.formatString(texts.BRANDED_TA_LIST_TITLE, brandName ?? '')}
        textStyle={isWide ? styles.wideTitle : styles.title}
        showRightButton={hasMore}
        buttonText={showsAll ? texts.VIEW_LESS : texts.VIEW_ALL}
        handleButtonClick={hasMore ? () => setShowsAll(!showsAll) : undefined}
        showNavArrows={isWide && !showsAll}
        handlearrowClick={row.step}
        isLeftArrowDisabled={row.isAtStart}
        isRightArrowDisabled={row.isAtEnd}
      />
      {renderTakeaways()}
    </View>
  );
});

/**
 * Row and grid inset the first card alike: 8 from the container plus 8 from the slot makes 16.
 * Neighbouring cards are also 16 apart, 8 from each slot, which matches the grid's `rowGap`.
 */
const useStyles = makeStyles(() => ({
  title: typography('BLACK', 20, 26),
  wideTitle: typography('BLACK', 24, 32),
  row: { paddingHorizontal: 8, paddingVertical: 6 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 8, rowGap: 16 },
  slot: { paddingHorizontal: 8 },
}));
