import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { Act, ActionsOf } from '#/K3VBaseModule/Store/actionTypes';
import type * as ReviewActions from './ReviewActions';
import { REVIEW_TYPE } from './ReviewActions';
import { REVIEW_RATINGS } from './ReviewConstants';
import type { RatingCount, RatingFilter, ReviewState, ReviewsPage } from './ReviewModels';

interface PageArrived {
  readonly payload: ReviewsPage;
  readonly rating?: RatingFilter;
  readonly storeId: LooseNumber;
  readonly page: number;
}

type ReviewAction =
  | ActionsOf<typeof ReviewActions>
  | Act<typeof REVIEW_TYPE.GET_REVIEWS_SUCCESS, PageArrived>
  | Act<typeof REVIEW_TYPE.GET_REVIEW_FAIL>
  | Act<typeof REVIEW_TYPE.GET_REVIEW_RATING_SUCCESS, { payload: readonly RatingCount[] }>
  | Act<typeof REVIEW_TYPE.SET_ORDER_RECIPT_DETAILS, { data: ServerRecord }>;

const ALL_RATINGS = 'All';

const initialState: ReviewState = {
  storeId: null,
  reviewResponse: null,
  reviewsList: [],
  isFetching: false,
  ratings: REVIEW_RATINGS,
  selectedRating: ALL_RATINGS,
  selectedRatingResponse: ALL_RATINGS,
  selectedOrderReciptData: {},
};

/** Another takeaway, another filter or the first page starts the list over. */
function storePage(state: ReviewState, { payload, rating, storeId, page }: PageArrived) {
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

export function reviewReducer(state = initialState, action: ReviewAction): ReviewState {
  switch (action.type) {
    case REVIEW_TYPE.GET_REVIEWS:
      return { ...state, isFetching: true };
    case REVIEW_TYPE.GET_REVIEWS_SUCCESS:
      return storePage(state, action);
    case REVIEW_TYPE.GET_REVIEW_FAIL:
      return { ...state, isFetching: false };
    case REVIEW_TYPE.GET_REVIEW_RATING_SUCCESS:
      return { ...state, ratings: action.payload };
    case REVIEW_TYPE.SET_SELECTED_RATING:
      return { ...state, selectedRating: action.selectedRating };
    case REVIEW_TYPE.CLEAR_REVIEWS:
      return { ...initialState, selectedOrderReciptData: state.selectedOrderReciptData };
    case REVIEW_TYPE.SET_ORDER_RECIPT_DETAILS:
      return { ...state, selectedOrderReciptData: action.data };
    case REVIEW_TYPE.RESET_ORDER_RECEIPT:
      return { ...state, selectedOrderReciptData: {} };
    default:
      return state;
  }
}
