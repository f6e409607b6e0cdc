import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { TAKEAWAY_SEARCH_LIST_TYPE as TYPE } from './TakeawayListActions';
import type {
  AssociatedTakeaways,
  TakeawayListItem,
  TakeawayListPartition,
} from './TakeawayListModels';

type Takeaways = readonly TakeawayListItem[];

/** "YES" adds the takeaway, "NO" removes it. */
export const postFavouriteTakeawayAction = (storeId: LooseNumber, favourite: string) => ({
  type: TYPE.POST_FAVOURITE_TAKEAWAY,
  storeId,
  favourite,
});

export const updateLocalTakeawayListFavoriteAction = (storeId: LooseNumber, favourite: string) => ({
  type: TYPE.UPDATE_LOCAL_TAKEAWAY_LIST_FAVORITE,
  payload: { storeId, favourite },
});

/** Asks for the ids, which the hearts go by. */
export const getFavouriteTakeawayAction = () => ({ type: TYPE.GET_FAVOURITE_TAKEAWAY });

export const getFavouriteTakeawaySuccessAction = (payload: Takeaways | null | undefined) => ({
  type: TYPE.GET_FAVOURITE_TAKEAWAY_SUCCESS,
  payload,
});

/** Asks for the whole records, which the favourites page shows. */
export const getFavouriteTakeawayListAction = () => ({ type: TYPE.GET_FAVOURITE_TAKEAWAY_LIST });

export const getFavouriteTakeawayListSuccessAction = (
  payload: TakeawayListPartition | null,
  response?: Takeaways | null,
) => ({ type: TYPE.GET_FAVOURITE_TAKEAWAY_LIST_SUCCESS, payload, response });

export const getFavouriteTakeawayListFailureAction = () => ({
  type: TYPE.GET_FAVOURITE_TAKEAWAY_LIST_FAILURE,
});

export const getSearchedFavouriteTakeawaySuccessAction = (
  payload: TakeawayListPartition | null,
) => ({
  type: TYPE.GET_SEARCHED_FAVOURITE_TAKEAWAY_SUCCESS,
  payload,
});

export const resetFavouriteSearchListAction = () => ({ type: TYPE.RESET_FAVOURITE_SEARCH_LIST });

export const getAssociateTakeawayAction = () => ({ type: TYPE.GET_ASSOCIATE_TAKEAWAY });

export const getAssociateTakeawaySuccessAction = (payload: AssociatedTakeaways) => ({
  type: TYPE.GET_ASSOCIATE_TAKEAWAY_SUCCESS,
  payload,
});

// Recommendations

export const filterTARecomendation = (
  taRecommendation: Takeaways | null | undefined,
  filterType: string | null | undefined,
) => ({ type: TYPE.FILTER_TA_RECOMENDATION, taRecommendation, filterType });

/** A list that isn't given stays as it is. */
export const setTARecommendationAction = (lists: {
  readonly takeaway_recommendation_response?: Takeaways | null;
  readonly recommendationTA?: Takeaways | null;
}) => ({ ...lists, type: TYPE.SET_TA_RECOMMENDATION });

export const setFilterTARecommendationAction = (payload: Takeaways | null) => ({
  type: TYPE.SET_FILTER_TA_RECOMMENDATION,
  payload,
});

export const setSearchTARecommendationAction = (payload: Takeaways | null) => ({
  type: TYPE.SET_SEARCH_TA_RECOMMENDATION,
  payload,
});

export const setOrderHistoryStoreRecommendationList = (payload: Takeaways | null) => ({
  type: TYPE.ORDER_HISTORY_STORE_RECOMMENDATION_SUCCESS,
  payload,
});

export const setOrderHistoryStoreRecommendationLoadingAction = (payload: boolean) => ({
  type: TYPE.ORDER_HISTORY_STORE_RECOMMENDATION_LOADING,
  payload,
});
