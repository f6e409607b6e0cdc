/*
 * Gives the takeaway list's state its starting values: no search made, no place chosen and no
 * filter set. In general null stands for something that has not arrived or been decided yet, while
 * an empty array or record stands for a choice of nothing. The smaller constants are building
 * blocks of the full state, and being exported they can also put one part back to its start
 * without touching the rest.
 */
import type { ShownList, TakeawayListState } from './TakeawayListModels';
import { NEARBY } from './Utils/sortKeys';

export const INITIAL_GROCERY_FILTER: TakeawayListState['zedaraFilter'] = {
  sortType: NEARBY,
  filterList: [],
};

/**
 * Carries `selectedCuisines` as well, which `OtherListFilter` requires and the grocery filter does
 * not have.
 */
export const INITIAL_OTHER_FILTER: TakeawayListState['selectedFilterValues'] = {
  sortType: NEARBY,
  filterList: [],
  selectedCuisines: [],
};

/**
 * `takeawayList` has to be null here: an empty array would read as a search that ended and found
 * nothing.
 */
export const NO_LIST: ShownList = {
  search: null,
  takeawayList: null,
  filteredTakeaways: null,
  searchedTakeawayCount: null,
};

/**
 * `NO_LIST` is used twice: its four fields are spread into the top level for the main list, and
 * the object itself stands under `branches`. That object is shared, so a change must replace
 * `branches` and not write into it.
 */
export const initialTakeawayListState: TakeawayListState = {
  ...NO_LIST,
  listOrigin: null,
  takeawayGetSuccess: false,
  findTakeawaybtnLoading: false,
  branches: NO_LIST,
  allTakeawayLocations: null,
  listDetails: null,
  takeAwayListLocation: null,
  listTypes: {},
  cuisinesResponse: null,
  offersData: null,
  takeawayListScrollTop: false,
  urlTown: null,
  IsSingleTakeawayRedirect: false,

  selectedPostcode: null,
  searchedAddressData: null,
  searchAddress: null,
  isSavedAddress: null,
  isNewUserLocation: false,
  isMissingGoogleListingPostcode: false,
  userSearchedAddress: null,
  searchLookupResponse: null,
  lat: null,
  lng: null,
  initialLocationFetch: null,
  addressCurrentLocation: null,
  deliveringToAddress: null,
  showNewLocationTooltip: null,
  hasPreviousSessionLocation: null,

  filterType: null,
  filterList: [],
  cuisinesSelected: [],
  selectedCuisines: [],
  cuisinesArray: null,
  takeawaysCount: null,
  filteredElementArray: null,
  cuisineTAFilter: false,
  cuisineSearch: false,

  homeScreenFilter: false,
  selectedAdvancedFilterName: null,
  advancedFilterType: null,
  advancedFilterList: [],
  advancedCuisineSelected: [],
  advancedSelectedCuisines: [],
  advancedTakeaways: null,
  filterListWithOffer: null,
  filterListWithMaxOffer: null,
  isFromOfferList: false,

  groceryList: null,
  filteredStores: [],
  groceryStoreAvailability: null,
  zedaraFilter: INITIAL_GROCERY_FILTER,
  brandsNameList: [],
  brandsFilteredTakeawaylist: null,
  selectedFilterValues: INITIAL_OTHER_FILTER,
  filteredTakeawayListIds: null,

  favouriteTakeaways: null,
  favouriteTakeawayList: null,
  favouriteTakeawayListResponse: null,
  hasFavouriteListFailed: false,
  searchedFavouriteTakeawayList: null,
  associateTakeawayResponseObject: {},
  takeaway_recommendation_response: null,
  recommendationTA: null,
  search_takeaway_response: null,
  orderHistoryStoreRecommendationList: null,
  orderHistoryStoreRecommendationLoading: false,

  globalCuisinesList: null,
  cuisineOfTowns: null,
  allCuisinesList: null,
  allLocationList: null,
  hasIndexFailed: false,
  takeawayLiveTrackingEventID: null,
};
