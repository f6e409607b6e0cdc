import type { RatingCount } from './ReviewModels';

export const REVIEW_RATINGS: readonly RatingCount[] = [5, 4, 3, 2, 1].map((rating) => ({
  rating,
  count: 0,
}));
