import type { RootState } from '#/App/rootReducer';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { ALL_RATINGS, REVIEW_RATINGS } from './ReviewConstants';
import type { RatingFilter } from './ReviewModels';

/** The receipt of the order that is being reviewed; it may still be that of the order before. */
export const selectOrderReceiptData = (state: RootState) =>
  state.reviewState.selectedOrderReciptData;

/** Whether a review of this order is on its way, so that it isn't sent twice. */
export const selectIsReviewPosting = (state: RootState, orderId: LooseNumber | Missing) =>
  isSameId(state.reviewState.postingOrderId, orderId);

/** What a takeaway's list of reviews shows; another's list is never shown. */
export function selectReviewsLook(state: RootState, storeId: LooseNumber | Missing) {
  const { reviewResponse, missingPage, ...held } = state.reviewState;
  // Nothing on the screen can stand in for the first page.
  if (missingPage === 1) return 'failed';
  return reviewResponse && isSameId(held.storeId, storeId) ? 'filled' : 'loading';
}

/** The same on the home, which shows the newest of all reviews and never a filtered list. */
export function selectHomeReviewsLook(state: RootState, storeId: LooseNumber | Missing) {
  const { reviewResponse, selectedRatingResponse, missingPage, ...held } = state.reviewState;
  const isOwn = isSameId(held.storeId, storeId) && selectedRatingResponse === ALL_RATINGS;
  if (reviewResponse && isOwn) return 'filled';
  return missingPage === 1 ? 'failed' : 'loading';
}

/** Whether these were asked for last, and not in vain. */
export function selectIsServed(
  { reviewState: { query, missingPage } }: RootState,
  storeId: LooseNumber | Missing,
  rating: RatingFilter,
) {
  return isSameId(query?.storeId, storeId) && query?.rating === rating && missingPage !== 1;
}

/** How many reviews gave how many stars; nothing while only another takeaway's are known. */
export const selectRatingsOf = (state: RootState, storeId: LooseNumber | Missing) =>
  isSameId(state.reviewState.ratingsStoreId, storeId) ? state.reviewState.ratings : REVIEW_RATINGS;
