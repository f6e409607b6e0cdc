import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { FILTER_TYPE, SEARCH_TYPE, type SearchedList } from '../TakeawayListConstants';
import type { TakeawayListItem, TakeawayListState } from '../TakeawayListModels';
import { selectTakeawayListState } from '../TakeawayListSelectors';
import {
  applyFilterKeys,
  filterByOfferBand,
  searchMethod,
  sortBasedOnCuisineAndFilter,
} from '../Utils/filters';
import { filterTakeawayData } from '../Utils/sorting';
import { sortKeyForOrderType } from '../Utils/sortKeyForOrderType';

type Takeaways = readonly TakeawayListItem[];
type Sort = (key: Text, list: Takeaways) => Takeaways;
type Narrow = (matches: Takeaways, held: TakeawayListState, sorted: Sort) => Takeaways;

function byMainChoices(matches: Takeaways, held: TakeawayListState, sorted: Sort) {
  if (held.isFromOfferList) {
    const { filterListWithOffer: from, filterListWithMaxOffer: to } = held;
    return sorted(FILTER_TYPE.DISCOUNT, filterByOfferBand(matches, from, to));
  }
  const { advancedCuisineSelected: cuisines, advancedFilterList: keys } = held;
  if (held.homeScreenFilter && (cuisines.length > 0 || keys.length > 0)) {
    const page = held.selectedAdvancedFilterName;
    const narrowed = sortBasedOnCuisineAndFilter(cuisines, matches, keys, true, page);
    return sorted(held.advancedFilterType, narrowed);
  }
  if (held.cuisinesSelected.length > 0) {
    const narrowed = sortBasedOnCuisineAndFilter(held.cuisinesSelected, matches, held.filterList);
    return sorted(held.filterType, narrowed);
  }
  return applyFilterKeys(matches, held.filterList);
}

const byNothing: Narrow = (matches) => matches;

/** What is chosen for one list must not hide the takeaways of another. */
const NARROWED: Readonly<Record<SearchedList, Narrow>> = {
  [SEARCH_TYPE.TAKEAWAY_FILTER]: byMainChoices,
  [SEARCH_TYPE.GROCERY_FILTER]: (matches, { zedaraFilter }) =>
    applyFilterKeys(matches, zedaraFilter.filterList),
  [SEARCH_TYPE.OTHER_LIST_FILTER]: byNothing,
  [SEARCH_TYPE.FAVOURITE_TAKEAWAYS]: byNothing,
  [SEARCH_TYPE.BRANCHES]: byNothing,
};

/** The takeaways whose name contains the text, narrowed and sorted by what is chosen for their list. */
export function* searchTakeawayName(takeaways: Takeaways, text: Text, list: SearchedList) {
  const orderType = yield* select(selectSelectedTAOrderType);
  const sorted: Sort = (key, found) =>
    filterTakeawayData(sortKeyForOrderType(key, orderType), found);
  const held = yield* select(selectTakeawayListState);
  return NARROWED[list](searchMethod(takeaways, text), held, sorted);
}
