import type { RatingCount } from './ReviewModels';

export const REVIEW_API_LIMIT = '20';

/** The filter that lets every review through. */
export const ALL_RATINGS = 'All';

/** In the server's words: the order has a review already. */
export const REVIEW_DUPLICATE = 'The order info id has already been taken.';

/** What the filter button shows while the reviews are filtered. */
export const APPLIED_FILTER_COUNT = '1';

export const REVIEW_RATINGS: readonly RatingCount[] = [5, 4, 3, 2, 1].map((rating) => ({
  rating,
  count: 0,
}));
