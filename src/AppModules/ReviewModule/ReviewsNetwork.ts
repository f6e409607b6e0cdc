/*
 * Builds the requests about reviews as plain descriptions: method, address, body, store and
 * whether a login is needed. Nothing is sent here; a caller has to pass the result on. Parameter
 * types for lists, ratings and deletions are derived from the action creators, so a changed action
 * shows up here as a type error.
 */
import { ownStore, storeHeader } from '#/AppModules/OrderManagementModule/OrderManagementNetwork';
import { APP, apiUrl, OPEN_TOKEN } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { ListAnswer, LooseNumber, Outcome } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { editDeleteAction, getReviewRatingsAction, getReviewsAction } from './ReviewActions';
import { REVIEW_API_LIMIT } from './ReviewConstants';
import type {
  EditedReview,
  IgnoredReview,
  RatingCount,
  ReviewPost,
  ReviewsPage,
} from './ReviewModels';

/**
 * The action without its `type`: for `getReviewsAction` that leaves `page`, `storeId` and
 * `rating`. The `never[]` parameters let a creator with any arguments fit.
 */
type Fields<Creator extends (...values: never[]) => unknown> = Omit<ReturnType<Creator>, 'type'>;
type Page = Fields<typeof getReviewsAction>;
type Store = LooseNumber | null;

/**
 * Both list requests ask for pages of this size, 20 reviews.
 */
const limit = REVIEW_API_LIMIT;

/** The requests about reviews. */
export const ReviewsNetwork = {
  // Only a numeric rating is passed as a filter; 'All' becomes undefined, so 5 asks for five stars
  // and 'All' names no rating.
  makeGetReviewsCall: ({ page, storeId, rating }: Page): ApiRequest<ReviewsPage> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/reviews', {
      ...APP,
      page,
      limit,
      rating: typeof rating === 'number' ? rating : undefined,
    }),
    ...storeHeader(storeId),
    isAuthRequired: false,
  }),

  // Here the store goes in the body as `store_id`, not through `storeHeader` as in the consumer
  // request.
  makeGetFranchiseReviewsCall: ({ page, storeId, rating }: Page): ApiRequest<ReviewsPage> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/franchise/reviews', { ...APP, page, ...OPEN_TOKEN, limit }),
    data: { store_id: storeId, ...(isValidString(rating) ? { rating } : {}) },
    isAuthRequired: false,
  }),

  // Sets no `isAuthRequired`, unlike the other requests, so whatever handles the request decides.
  makeGetReviewRatings: ({
    storeId,
  }: Fields<typeof getReviewRatingsAction>): ApiRequest<ListAnswer<RatingCount>> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/review/ratings', { ...APP, ...OPEN_TOKEN }),
    ...storeHeader(storeId),
  }),

  makePostReviewCall: (data: ReviewPost, store: Store): ApiRequest<Outcome> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/v2/review', { ...APP, ...OPEN_TOKEN }),
    data,
    ...ownStore(store),
    isAuthRequired: true,
  }),

  // Takes a whole post as well as an edit; `reviewId` is given apart because it belongs in the
  // address.
  makeEditReviewApiCall: (
    data: ReviewPost | EditedReview,
    store: Store,
    reviewId: LooseNumber,
  ): ApiRequest<Outcome> => ({
    method: NETWORK_METHOD.PUT,
    url: apiUrl('/consumer/v2/review/{reviewId}', { reviewId, ...APP }),
    data,
    ...storeHeader(store),
    isAuthRequired: true,
  }),

  // Picks `id` and `storeID` only; the action's `orderId` isn't sent.
  makeDeleteReviewApiCall: ({
    id,
    storeID,
  }: Fields<typeof editDeleteAction>): ApiRequest<Outcome> => ({
    method: NETWORK_METHOD.DELETE,
    url: apiUrl('/consumer/review/{id}', { id, ...APP }),
    ...storeHeader(storeID),
    isAuthRequired: true,
  }),

  // `storeID` is used twice: it stays in the body with the rest of `data` and also names the store
  // for `ownStore`.
  makeIgnoreReviewCall: (data: IgnoredReview): ApiRequest => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/review', { ...APP, ...OPEN_TOKEN }),
    data,
    ...ownStore(data.storeID),
    isAuthRequired: true,
  }),
};
