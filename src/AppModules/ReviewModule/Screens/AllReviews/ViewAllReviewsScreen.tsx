/*
 * Puts the page of all reviews together: the data comes from useReviewsPage, the drawing from a
 * wide or a narrow layout, and the list's ref and the filter sheet are kept here. A rating chosen
 * in the layout or in the sheet goes through one handler. The hooks all run before the early
 * returns for a takeaway that is missing or failed, so their order is the same in every render.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { BottomSheet } from '#/K3VBaseModule/UI/CustomUI/BottomSheet/BottomSheet';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isGroceryType } from '#/K3VBaseModule/Utils/Takeaways';
import NotFoundScreen from '#/Navigation/NotFound/NotFoundScreen';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { FilterIconBadge } from '#/YumviaApp/TakeawayListModule/Components/FilterIconBadge';
import { ALL_RATINGS, APPLIED_FILTER_COUNT } from '../../ReviewConstants';
import type { RatingFilter } from '../../ReviewModels';
import { SCREEN_NAME } from '../../ReviewViewIds';
import { NarrowReviews } from './NarrowReviews';
import { RatingFilters } from './RatingFilters';
import type { ReviewListRef } from './ReviewList';
import { useReviewsPage } from './useReviewsPage';
import { WideReviews } from './WideReviews';

type Page = ScreenProps<'order_review_all'>;

function useReviewsHeader(navigation: Page['navigation'], onFilterPress: () => void) {
  const { REVIEWS } = useTexts();
  const isWide = useIsWide();
  // Selects a boolean, so going from 2 stars to 4 leaves it true and sets no new header.
  const isFiltered = useAppSelector((state) => state.reviewState.selectedRating !== ALL_RATINGS);
  // A layout effect runs before the screen is painted, so the header doesn't show old options
  // first. The press handler is a dependency: one made anew in each render would set the options
  // each time.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: REVIEWS,
      hideElevation: !isWide,
      headerRight: () => (
        <FilterIconBadge
          screenName={SCREEN_NAME.VIEW_ALL_REVIEWS}
          size={25}
          showFilterCount={isFiltered}
          badgeCount={Number(APPLIED_FILTER_COUNT)}
          handleOnPress={onFilterPress}
        />
      ),
    });
  }, [navigation, REVIEWS, isWide, isFiltered, onFilterPress]);
}

/** Every review of a takeaway; the home page shows the newest itself. */
export default function ViewAllReviewsScreen({ navigation, route }: Page) {
  const { SORT_BY } = useTexts();
  const page = useReviewsPage(route);
  const { store } = page;
  const listRef = useRef<ReviewListRef>(null);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  // React calls the outer function once and keeps the inner one, which gives the header a handler
  // that stays the same. With a single arrow, React would run the toggle itself as the
  // initialiser.
  const [toggleFilter] = useState(() => () => setIsFilterOpen((isOpen) => !isOpen));
  useReviewsHeader(navigation, toggleFilter);

  function handleRatingFilter(rating: RatingFilter) {
    page.chooseRating(rating);
    // The ref is null while a layout shows no list, such as during the first load.
    listRef.current?.scrollToOffset({ offset: 0, animated: false });
    setIsFilterOpen(false);
  }
  const Layout = useIsWide() ? WideReviews : NarrowReviews;
  // The two callbacks differ in what they ask for: retry loads page 1, loadMore the page after the
  // one held.
  const list = {
    listRef,
    storeName: page.storeName,
    hasFailed: page.look === 'failed',
    onRetry: page.retry,
    onEnd: page.loadMore,
  };
  // This look is about finding the takeaway; page.look is about its reviews and is left to the
  // layouts.
  if (page.takeaway.look === 'missing')
    return <NotFoundScreen isFromMenuScreen navigation={navigation} route={route} />;
  if (page.takeaway.look === 'failed') return <FailedView onRetry={page.takeaway.retry} />;
  return (
    <>
      <MetaTagsWeb
        page={isGroceryType(store?.businessType) ? 'grocery_store_reviews' : 'order_review_all'}
        takeAwayName={page.storeName}
        takeAwayTown={store?.town}
        location={store?.city}
        postcode={store?.postcode}
      />
      <Layout page={page} list={list} onChoose={handleRatingFilter} />
      <BottomSheet
        isVisible={isFilterOpen}
        title={SORT_BY}
        onRequestClose={() => setIsFilterOpen(false)}
      >
        <RatingFilters ratings={page.ratings} onChoose={handleRatingFilter} />
      </BottomSheet>
    </>
  );
}
