/*
 * Keeps the reviews, the star counts, the chosen filter, the order receipt and the order whose
 * review is being posted. A request records its query and leaves the old list in place; the answer
 * then replaces or extends that list. What was asked for and what the list holds are separate
 * fields, so they can differ while a request runs.
 */
import type { AppAction } from '#/App/allActions';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { type getReviewsSuccessAction, REVIEW_TYPE } from './ReviewActions';
import { ALL_RATINGS, REVIEW_RATINGS } from './ReviewConstants';
import type { ReviewState } from './ReviewModels';

const initialState: ReviewState = {
  storeId: null,
  reviewResponse: null,
  reviewsList: [],
  query: null,
  isFetching: false,
  missingPage: null,
  ratings: REVIEW_RATINGS,
  ratingsStoreId: null,
  selectedRating: ALL_RATINGS,
  selectedRatingResponse: ALL_RATINGS,
  selectedOrderReciptData: {},
  postingOrderId: null,
};

/** Another takeaway, another filter or the first page starts the list over. */
function storePage(
  state: ReviewState,
  { payload, rating, storeId, page }: ReturnType<typeof getReviewsSuccessAction>,
) {
  // Compared with the filter the list was loaded with, not with `selectedRating`, which can change
  // before an answer comes. If 20 reviews are held, page 2 of the same query with 20 more makes
  // 40; page 1 leaves just the new 20.
  const isContinued =
    state.selectedRatingResponse === rating && state.storeId === storeId && page !== 1;
  return {
    ...state,
    reviewResponse: payload,
    reviewsList: [...(isContinued ? state.reviewsList : []), ...(payload.data ?? [])],
    isFetching: false,
    selectedRatingResponse: rating,
    storeId,
  };
}

export function reviewReducer(state = initialState, action: AppAction): ReviewState {
  switch (action.type) {
    case REVIEW_TYPE.GET_REVIEWS: {
      const { storeId, rating } = action;
      // Clearing `missingPage` here takes back an earlier failure as soon as a new try begins.
      return { ...state, query: { storeId, rating }, isFetching: true, missingPage: null };
    }
    case REVIEW_TYPE.GET_REVIEWS_SUCCESS:
      return storePage(state, action);
    case REVIEW_TYPE.GET_REVIEW_FAIL:
      return { ...state, isFetching: false, missingPage: action.page };
    case REVIEW_TYPE.GET_REVIEW_RATING_SUCCESS:
      return { ...state, ratings: action.payload, ratingsStoreId: action.storeId };
    case REVIEW_TYPE.SET_SELECTED_RATING:
      return { ...state, selectedRating: action.selectedRating };
    case REVIEW_TYPE.CLEAR_REVIEWS:
      // A review on its way must still count as being posted after the list is cleared, so that it
      // isn't sent twice.
      return {
        ...initialState,
        selectedOrderReciptData: state.selectedOrderReciptData,
        postingOrderId: state.postingOrderId,
      };
    case REVIEW_TYPE.POST_REVIEW:
      // What is saved by itself must not end the wait for what was submitted.
      return action.isAutoUpdate && state.postingOrderId !== null
        ? state
        : { ...state, postingOrderId: action.payload.order_info_id };
    case REVIEW_TYPE.POST_REVIEW_ENDED:
      // While order 15 is awaited, the end of order 12 changes nothing.
      return isSameId(state.postingOrderId, action.orderId)
        ? { ...state, postingOrderId: null }
        : state;
    case REVIEW_TYPE.SET_ORDER_RECIPT_DETAILS:
      return { ...state, selectedOrderReciptData: action.data };
    case REVIEW_TYPE.RESET_ORDER_RECEIPT:
      return { ...state, selectedOrderReciptData: {} };
    default:
      return state;
  }
}
