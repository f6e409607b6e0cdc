export { makeDeleteReviewCall, makeEditReviewCall } from './Workers/changeReview';
export { fetchOrderDetailsForRatings } from './Workers/fetchOrderDetailsForRatings';
export { makeGetReviewRatingCall, makeGetReviewsCall } from './Workers/loadReviews';
export { makeIgnoreReviewCall } from './Workers/makeIgnoreReviewCall';
export { makePostReviewCall } from './Workers/makePostReviewCall';
