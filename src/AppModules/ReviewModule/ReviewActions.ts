/*
 * Defines the actions through which screens and workers talk about reviews. A screen dispatches a
 * request, the saga starts the worker bound to its type, and the worker's result comes back as
 * another action that the reducer stores. Results carry the store, page or order they belong to,
 * so that the reducer and the selectors can tell whose they are.
 */
import type { OrderReceipt } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type {
  EditedReview,
  IgnoredReview,
  RatingCount,
  RatingFilter,
  ReviewPost,
  ReviewsPage,
} from './ReviewModels';

/**
 * `as const` keeps each value a literal type; without it the reducer's switch couldn't narrow an
 * action to its own fields.
 */
export const REVIEW_TYPE = {
  GET_REVIEWS: 'get_reviews',
  GET_REVIEWS_SUCCESS: 'get_reviews_success',
  GET_REVIEW_FAIL: 'get_review_fail',
  GET_REVIEW_RATING: 'get_review_rating',
  GET_REVIEW_RATING_SUCCESS: 'get_review_rating_success',
  POST_REVIEW: 'post_review',
  POST_REVIEW_ENDED: 'post_review_ended',
  EDIT_REVIEW: 'edit_review',
  DELETE_REVIEW: 'delete_review',
  CLEAR_REVIEWS: 'clear_reviews',
  IGNORE_REVIEW: 'ignore_review',
  SET_SELECTED_RATING: 'set_selected_rating',
  FETCH_ORDER_RECEIPT_DETAILS: 'fetch_order_receipt_details',
  SET_ORDER_RECIPT_DETAILS: 'set_order_recipt_details',
  RESET_ORDER_RECEIPT: 'reset_order_receipt',
} as const;

/**
 * Page 1 starts the list over, while a later page of the same store and rating is added to it.
 */
export const getReviewsAction = (page: number, storeId: LooseNumber, rating?: RatingFilter) => ({
  type: REVIEW_TYPE.GET_REVIEWS,
  page,
  storeId,
  rating,
});

export const getReviewRatingsAction = (storeId: LooseNumber) => ({
  type: REVIEW_TYPE.GET_REVIEW_RATING,
  storeId,
});

/**
 * The order receipt and the wait for a posted review outlive this.
 */
export const clearReviewsAction = () => ({ type: REVIEW_TYPE.CLEAR_REVIEWS });

/** With `isAutoUpdate` the user didn't ask for it, and hears nothing of it. */
export const postReviewAction = (
  payload: ReviewPost,
  storeID: LooseNumber = '',
  reviewId?: LooseNumber,
  isAutoUpdate?: boolean,
) => ({ type: REVIEW_TYPE.POST_REVIEW, payload, storeID, reviewId, isAutoUpdate });

export const editReviewAction = (payload: EditedReview, storeID?: LooseNumber) => ({
  type: REVIEW_TYPE.EDIT_REVIEW,
  payload,
  storeID,
});

/**
 * Despite its name this only deletes. `orderId` travels with the action but isn't part of the
 * request that is sent.
 */
export const editDeleteAction = ({
  id,
  orderId,
  storeID,
}: {
  readonly id: LooseNumber;
  readonly orderId: LooseNumber;
  readonly storeID?: LooseNumber;
}) => ({ type: REVIEW_TYPE.DELETE_REVIEW, id, orderId, storeID });

export const ignoreReviewAction = (data: IgnoredReview) => ({
  type: REVIEW_TYPE.IGNORE_REVIEW,
  data,
});

/**
 * Records the choice only; the reviews themselves are asked for with `getReviewsAction`.
 */
export const setSelectedRating = (selectedRating: RatingFilter) => ({
  type: REVIEW_TYPE.SET_SELECTED_RATING,
  selectedRating,
});

export const getOrderReceiptDetails = (payload: {
  readonly storeID?: LooseNumber;
  readonly orderId: LooseNumber;
}) => ({ type: REVIEW_TYPE.FETCH_ORDER_RECEIPT_DETAILS, payload });

export const resetOrderRecipt = () => ({ type: REVIEW_TYPE.RESET_ORDER_RECEIPT });

// What workers report; screens don't dispatch these.

export const getReviewsSuccessAction = (fields: {
  readonly payload: ReviewsPage;
  readonly rating?: RatingFilter;
  readonly storeId: LooseNumber;
  readonly page: number;
}) => ({ ...fields, type: REVIEW_TYPE.GET_REVIEWS_SUCCESS });

/**
 * The page number matters: selectors report a failure only for page 1.
 */
export const getReviewFailAction = (page: number) => ({
  type: REVIEW_TYPE.GET_REVIEW_FAIL,
  page,
});

export const getReviewRatingSuccessAction = (
  payload: readonly RatingCount[],
  storeId: LooseNumber,
) => ({ type: REVIEW_TYPE.GET_REVIEW_RATING_SUCCESS, payload, storeId });

export const setOrderReceiptDetailsAction = (data: OrderReceipt) => ({
  type: REVIEW_TYPE.SET_ORDER_RECIPT_DETAILS,
  data,
});

/**
 * Ends the wait only if this is the order being waited for.
 */
export const postReviewEndedAction = (orderId: LooseNumber) => ({
  type: REVIEW_TYPE.POST_REVIEW_ENDED,
  orderId,
});
