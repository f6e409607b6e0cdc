/*
 * Binds the review requests to their workers. Posting, editing and deleting run under `every`;
 * loading, ignoring and fetching a receipt run under `latest`.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { every, latest } from '#/K3VBaseModule/Store/policies';
import { REVIEW_TYPE as TYPE } from './ReviewActions';

/**
 * The workers come through a dynamic import and are picked by name, so the strings below must
 * match the exports of `ReviewWorkers`.
 */
export const reviewWorkers = late(() => import('./ReviewWorkers'));

export function* ReviewSaga() {
  const workers = reviewWorkers;
  // Each tells how it ended, also when the customer has gone on to another order.
  yield* every(TYPE.POST_REVIEW, workers('makePostReviewCall'));
  yield* every(TYPE.EDIT_REVIEW, workers('makeEditReviewCall'));
  yield* every(TYPE.DELETE_REVIEW, workers('makeDeleteReviewCall'));
  yield* latest(TYPE.GET_REVIEWS, workers('makeGetReviewsCall'), 'anyone');
  yield* latest(TYPE.GET_REVIEW_RATING, workers('makeGetReviewRatingCall'), 'background');
  yield* latest(TYPE.IGNORE_REVIEW, workers('makeIgnoreReviewCall'), 'background');
  yield* latest(TYPE.FETCH_ORDER_RECEIPT_DETAILS, workers('fetchOrderDetailsForRatings'));
}
