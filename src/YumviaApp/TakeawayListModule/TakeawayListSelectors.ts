import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import {
  selectAddressResponse,
  selectPrimaryAddressSelector,
} from '#/K3VBaseModule/Selectors/SliceSelectors';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import type { ShownList, TakeawayListItem, TakeawayListState } from './TakeawayListModels';
import { isUnderWay, retryOf } from './Utils/listSearch';

const NONE: readonly TakeawayListItem[] = [];

export const selectTakeawayListState = (state: RootState) => state.takeawayListReducer;

const field =
  <Name extends keyof TakeawayListState>(name: Name) =>
  (state: RootState) =>
    state.takeawayListReducer[name];

// The list

export type TakeawayListLook = 'loading' | 'failed' | 'empty' | 'filled';

/** A search stores its lists one by one: until the shown one is there, it is still loading. */
export function lookOf({ search, takeawayList, filteredTakeaways }: ShownList): TakeawayListLook {
  if (isUnderWay(search)) return 'loading';
  if (search?.progress === 'failed') return 'failed';
  if (!takeawayList) return search ? 'empty' : 'loading';
  if (takeawayList.length === 0) return 'empty';
  if (!filteredTakeaways) return 'loading';
  return filteredTakeaways.length > 0 ? 'filled' : 'empty';
}

export const selectTakeawayListLook = (state: RootState) => lookOf(state.takeawayListReducer);

/** A search runs, or the list waits for one. */
export const selectIsSearching = (state: RootState) => isUnderWay(state.takeawayListReducer.search);

/** The action that repeats it. */
export const selectFailedSearch = (state: RootState) => retryOf(state.takeawayListReducer.search);

/** The service knows no such postcode as the searched one. */
export const selectIsPostcodeUnknown = (state: RootState): boolean =>
  state.takeawayListReducer.search?.progress === 'unknownPostcode';

/** The main list holds all branches of a franchise, and a place at most narrows it. */
export const selectListsAllBranches = (state: RootState): boolean =>
  Boolean(state.appConfiguratorState.skip_location_for_takeaway_listing);

/** Nothing has been searched for, in an app that lists by place. */
export const selectIsTakeawayListEmpty = (state: RootState): boolean =>
  !state.takeawayListReducer.takeawayGetSuccess &&
  !state.takeawayListReducer.takeawayList &&
  !selectListsAllBranches(state);

/** Nobody has said yet where to search, so that nothing is known of any place. */
export const selectLacksPlace = (state: RootState): boolean =>
  selectIsTakeawayListEmpty(state) ||
  (state.takeawayListReducer.search?.progress === 'abandoned' && !selectListsAllBranches(state));

export const selectOrderHistoryStoreRecommendationList = (state: RootState) =>
  state.takeawayListReducer.orderHistoryStoreRecommendationList ?? NONE;
export const selectOrderHistoryStoreRecommendationLoading = field(
  'orderHistoryStoreRecommendationLoading',
);

export const getCustomHeaderConfig = (state: RootState) =>
  state.appConfiguratorState.customHeaderConfig || null;

// The searched place

export const selectHasPreviousSelectors = field('hasPreviousSessionLocation');
export const selectURLTown = field('urlTown');
export const selectIsMissingGoogleListingPostcode = field('isMissingGoogleListingPostcode');
export const selectSelectedPostcode = field('selectedPostcode');
export const selectSearchedAddressData = field('searchedAddressData');
export const selectLatitude = field('lat');
export const selectLongitude = field('lng');

/** The address of the last search. */
export const selectSelectedAddress = ({ takeawayListReducer }: RootState) =>
  takeawayListReducer.searchedAddressData?.selectedAddress ??
  takeawayListReducer.selectedAddress ??
  null;

/** The saved address at the searched postcode, while the user has picked none. */
export function selectSearchedAddress(state: RootState) {
  const saved = selectAddressResponse(state)?.data;
  const searched = selectSelectedPostcode(state);
  const isUK = isUKApp(state.appState.s3ConfigResponse?.country?.id);
  if (!isUK || !saved?.length || !searched || state.addressState.selectedAddressId) return null;
  const there = saved.filter(({ postcode }) => postcode === searched);
  return there.find(({ is_primary }) => is_primary === 'YES') ?? there[0];
}

export const selectPrimaryAddress = (state: RootState) =>
  selectPrimaryAddressSelector(state) ?? selectAddressResponse(state)?.data?.[0] ?? null;

// Sort, filters and cuisines: of the main list, or of the cuisine that the home screen opened

/** Null until a search has set both sort keys. */
export function selectFilterType({ takeawayListReducer: list }: RootState) {
  if (list.filterType === null || list.advancedFilterType === null) return null;
  return list.homeScreenFilter ? list.advancedFilterType : list.filterType;
}

export const selectFilterList = ({ takeawayListReducer: list }: RootState) =>
  list.homeScreenFilter ? list.advancedFilterList : list.filterList;

export const selectSelectedCuisinesList = ({ takeawayListReducer: list }: RootState) =>
  list.homeScreenFilter ? list.advancedSelectedCuisines : list.selectedCuisines;

export const selectCuisineSelected = ({ takeawayListReducer: list }: RootState) =>
  list.homeScreenFilter ? list.advancedCuisineSelected : list.cuisinesSelected;

// Groceries

export const selectGroceryList = field('groceryList');
export const selectFilteredStores = field('filteredStores');
const selectZedaraFilter = field('zedaraFilter');
export const selectZedaraSortType = (state: RootState) => selectZedaraFilter(state).sortType;
export const selectZedaraFilterList = (state: RootState) => selectZedaraFilter(state).filterList;

// Brands and the other lists

export const selectBrandsFilteredTakeawaylist = field('brandsFilteredTakeawaylist');

export const selectBrandedTAListEnabled = (state: RootState): boolean =>
  state.appConfiguratorState.show_branded_takeaways ?? false;

export const selectBrandsLandingPageEnabled = (state: RootState): boolean =>
  state.appConfiguratorState.show_brands_landing_page ?? false;

export const selectIsBrandedTAAvailable = (state: RootState): boolean =>
  selectBrandedTAListEnabled(state) &&
  Object.keys(selectBrandsFilteredTakeawaylist(state) ?? {}).length > 0;

export const getSelectedFilterValues = field('selectedFilterValues');
export const getSelectedOtherListFilterSortType = (state: RootState) =>
  getSelectedFilterValues(state).sortType;
export const getSelectedOtherListFilterFilterList = (state: RootState) =>
  getSelectedFilterValues(state).filterList;
export const getSelectedOtherListFilterSelectedCuisines = (state: RootState) =>
  getSelectedFilterValues(state).selectedCuisines;

export const selectFilteredTakeawayListIds = field('filteredTakeawayListIds');

/** Also when the filters keep nothing. */
export const selectIsOtherListFilterApplied = (state: RootState): boolean =>
  Array.isArray(selectFilteredTakeawayListIds(state));

export const selectFilterTypeObjSelected = createSelector(
  [selectZedaraFilter, getSelectedFilterValues],
  (zedaraFilter, selectedFilterValues) => ({ zedaraFilter, selectedFilterValues }),
);
