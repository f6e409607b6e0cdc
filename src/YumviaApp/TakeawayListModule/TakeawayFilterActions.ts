import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { TAKEAWAY_SEARCH_LIST_TYPE as TYPE } from './TakeawayListActions';
import type { SEARCH_TYPE, SearchedList } from './TakeawayListConstants';
import type {
  CuisineRecord,
  OtherFilterKey,
  TakeawayListItem,
  TakeawayListPartition,
} from './TakeawayListModels';

type Takeaways = readonly TakeawayListItem[];
type Names = readonly string[];

/** `searchType` says which list of takeaways is searched, or that cuisines are. */
export const searchElementMethodAction = (
  arrayList: Takeaways | readonly CuisineRecord[] | null | undefined,
  searchString: string,
  searchType: SearchedList | typeof SEARCH_TYPE.CUISINES_FILTER,
  orderType: string | null = 'delivery',
  filterType: string | null = null,
) => ({ type: TYPE.SEARCH_ELEMENT, arrayList, searchString, searchType, orderType, filterType });

export const setFilterType = (
  filter: string | null | undefined,
  OtherFilters = false,
  selectedFilterKey?: OtherFilterKey,
) => ({ type: TYPE.SET_FILTER_TYPE, filter, OtherFilters, selectedFilterKey });

/** With true, it resets the grocery list and the other lists in place of the main one. */
export const resetAction = (resetOtherFilters = false) => ({
  type: TYPE.RESET_ACTION,
  resetOtherFilters,
});

export const resetAdvanceFilterAction = () => ({ type: TYPE.ADVANCED_RESET_ACTION });

/** Leaves the list of one cuisine or offer band altogether. */
export const resetAdvanceFilter = () => ({ type: TYPE.FITLER_RESET });

export const getOfferBasedTakeawayListAction = (
  offer: number,
  offerMax: number,
  orderType: string | null = 'delivery',
) => ({ type: TYPE.FILTER_TAKEAWAY_BASED_ON_OFFER, offer, offerMax, orderType });

export const resetOtherListFiltersAction = () => ({
  type: TYPE.RESET_SELECTED_FILTERED_TA_LIST_IDS_AND_FILTERS,
});

export const resetTakeawayListByFilterSimple = () => ({
  type: TYPE.RESET_TAKEAWAY_LIST_BY_FILTER_SIMPLE_LISTING,
});

export const resetZedaraList = (businessType?: string) => ({
  type: TYPE.RESET_ZEDARA_LIST,
  businessType,
});

export const setTakeawayScrollTop = (payload: boolean) => ({
  type: TYPE.SET_TAKEAWAY_SCROLL_TOP,
  payload,
});

/** Only a change that the user didn't make may switch the list to collection. */
export const sortBasedOnCuisines = (
  cuisines: Names | null | undefined,
  takeawayList: Takeaways | null | undefined,
  filterType: string | null | undefined,
  postCode: string | null | undefined,
  filterList: Names | null | undefined,
  homeScreenFilter?: boolean | null,
  selectedCuisineFilterName?: string | null,
  orderType: string | null = 'delivery',
  manualChange = true,
  isNotRestaurant = false,
  isOtherList = false,
) => ({
  type: TYPE.FILTER_CUISINES,
  cuisines,
  takeawayList,
  filterType,
  postCode,
  filterList,
  homeScreenFilter,
  selectedCuisineFilterName,
  orderType,
  manualChange,
  isNotRestaurant,
  isOtherList,
});

export const updateCheckedCuisines = (
  cuisinesArray: Names,
  filterList?: Names | null,
  OtherFilters = false,
  selectedFilterKey?: OtherFilterKey,
) => ({
  type: TYPE.UPDATE_CHECKED_CUISINES,
  cuisinesArray,
  filterList,
  OtherFilters,
  selectedFilterKey,
});

export const updateAdvancedCheckedCuisines = (cuisinesArray: Names, filterList?: Names | null) => ({
  type: TYPE.UPDATE_CHECKED_ADVANCE_CUISINES,
  cuisinesArray,
  filterList,
});

export const resetCuisines = () => ({ type: TYPE.RESET_CUISINES_ACTION });

export const resetAdvanceCuisines = () => ({ type: TYPE.RESET_ADVANCE_CUISINES_ACTION });

export const updateCuisineTAFilter = (payload: boolean) => ({
  type: TYPE.CUISINE_BASED_TA_FILTER,
  payload,
});

// What sorting, filtering and searching leave

export const saveFilteredTakeawaysAction = (payload: TakeawayListPartition) => ({
  type: TYPE.SAVE_FILTERED_TAKEAWAYS,
  payload,
});

/** The grocery and gift stores. */
export const saveFilteredStoreListAction = (payload: TakeawayListPartition) => ({
  type: TYPE.SAVE_FILTERED_STORELIST,
  payload,
});

export const saveAdvancedFilteredTakeawaysAction = (payload: TakeawayListPartition) => ({
  type: TYPE.SAVE_ADVANCED_FILTERED_TAKEAWAYS,
  payload,
});

export const saveMapFilteredTakeawaysAction = (payload: TakeawayListPartition) => ({
  type: TYPE.SAVE_MAP_FILTERED_TAKEAWAYS,
  payload,
});

export const setFilteredTakeawayListIdsAction = (payload: readonly LooseNumber[] | null) => ({
  type: TYPE.SET_FILTERED_TAKEAWAY_LIST_IDS,
  payload,
});

export const getFilteredTakeawaysCountAction = (payload: number | null) => ({
  type: TYPE.GET_FILTERED_TAKEAWAYS_COUNT,
  payload,
});

export const getSearchedTakeawayCountAction = (payload: number | null) => ({
  type: TYPE.GET_SEARCHED_TAKEAWAY_COUNT,
  payload,
});

export const searchElementSuccessAction = (payload: readonly CuisineRecord[] | null) => ({
  type: TYPE.SEARCH_ELEMENT_SUCCESS,
  payload,
});
