/*
 * Joins what the route, the store and useReviews know into the one object that the screen and its
 * layouts read. It also acts on its own: it resets the filter, asks for the counts per star, and
 * replaces the page with the menu where a takeaway shows no reviews.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useRouteTakeaway } from '#/AppModules/TakeawayDetailsModule/Screens/useRouteTakeaway';
import { menuParams } from '#/AppModules/TakeawayDetailsModule/Utils/openMenu';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import {
  isSameId,
  isValidElement,
  isValidNumber,
  isValidString,
} from '#/K3VBaseModule/Utils/Guards';
import { getTakeawayNameFromRoute, showCustomerReview } from '#/K3VBaseModule/Utils/Takeaways';
import { getRatings } from '#/YumviaApp/TakeawayListModule/Utils/takeawayFields';
import { getReviewRatingsAction, setSelectedRating } from '../../ReviewActions';
import { ALL_RATINGS } from '../../ReviewConstants';
import { selectRatingsOf, selectReviewsLook } from '../../ReviewSelectors';
import { getTotalReviewsCount } from '../../Utils/reviewScores';
import { useReviews } from './useReviews';

/** Whose reviews a route means, what is known of that takeaway, and the reviews themselves. */
export function useReviewsPage(route: ScreenRoute<'order_review_all'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const takeaway = useRouteTakeaway(route);
  const held = useAppSelector(selectStoreConfigResponse);
  // Until the route's takeaway is found, the one before it is held.
  const store = takeaway.look === 'found' ? held : null;
  // An id in the route lets the reviews load before the takeaway is found; without one they wait
  // for the store's id.
  const { rating, noOfReviews, storeName, ...params } = route.params ?? {};
  const storeId = params.storeId ?? store?.id;
  const filter = useAppSelector((state) => state.reviewState.selectedRating);
  // chooseRating changes the filter in the store, which comes back in here as a new rating and
  // makes the hook load page 1.
  const reviews = useReviews(storeId, filter, route);

  // The filter ends with the page.
  useEffect(() => () => void dispatch(setSelectedRating(ALL_RATINGS)), [storeId, route, dispatch]);

  // Waits for focus, since a page lying beneath another must not replace what is on top.
  useEffect(() => {
    if (isFocused && store && !showCustomerReview(store.feedback))
      handleReplace('menu_screen', menuParams(store));
  }, [isFocused, store]);

  // Kept as a boolean, so a new store object with the same id doesn't ask for the counts again.
  const isRouteStore = isSameId(store?.id, params.storeId);
  useEffect(() => {
    if (isRouteStore && isValidElement(storeId)) dispatch(getReviewRatingsAction(storeId));
  }, [isRouteStore, storeId, dispatch]);

  // The first usable name wins: the route's parameter, then what is drawn from the route, then the
  // takeaway's own.
  const name = [storeName, getTakeawayNameFromRoute(route), store?.name].find(isValidString) ?? '';
  // Rating and count prefer the route's figures, so they can show early: a route with 120 reviews
  // gives 120, whatever the takeaway's total says.
  return {
    ...reviews,
    store,
    takeaway,
    look: useAppSelector((state) => selectReviewsLook(state, storeId)),
    storeName: name,
    ratings: useAppSelector((state) => selectRatingsOf(state, storeId)),
    rating: getRatings(rating ?? store?.rating),
    count: isValidNumber(noOfReviews) ? noOfReviews : getTotalReviewsCount(store?.total_reviews),
  } as const;
}

export type ReviewsPage = ReturnType<typeof useReviewsPage>;
