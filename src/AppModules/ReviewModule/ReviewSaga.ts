import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { REVIEW_TYPE as TYPE } from './ReviewActions';

export const reviewWorkers = late(() => import('./ReviewWorkers'));

export function* ReviewSaga() {
  const workers = reviewWorkers;
  yield* latest(TYPE.GET_REVIEWS, workers('makeGetReviewsCall'), 'anyone');
  yield* latest(TYPE.POST_REVIEW, workers('makePostReviewCall'));
  yield* latest(TYPE.GET_REVIEW_RATING, workers('makeGetReviewRatingCall'), 'background');
  yield* latest(TYPE.EDIT_REVIEW, workers('makeEditReviewCall'));
  yield* latest(TYPE.DELETE_REVIEW, workers('makeDeleteReviewCall'));
  yield* latest(TYPE.IGNORE_REVIEW, workers('makeIgnoreReviewCall'), 'background');
  yield* latest(TYPE.FETCH_ORDER_RECEIPT_DETAILS, workers('fetchOrderDetailsForRatings'));
}
