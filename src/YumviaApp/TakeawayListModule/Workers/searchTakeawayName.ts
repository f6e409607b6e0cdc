import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { FILTER_TYPE, SEARCH_TYPE } from '../TakeawayListConstants';
import type { TakeawayListItem } from '../TakeawayListModels';
import {
  applyFilterKeys,
  filterByOfferBand,
  searchMethod,
  sortBasedOnCuisineAndFilter,
} from '../Utils/filters';
import { filterTakeawayData } from '../Utils/sorting';
import { sortKeyForOrderType } from '../Utils/sortKeyForOrderType';

/** The takeaways whose name contains the text, narrowed and sorted by what the user has chosen. */
export function* searchTakeawayName(
  takeaways: readonly TakeawayListItem[] | Missing,
  text: Text,
  searchType?: Text,
) {
  const held = yield* select((state) => state.takeawayListReducer);
  const orderType = yield* select(selectSelectedTAOrderType);
  const sorted = (key: Text, list: readonly TakeawayListItem[]) =>
    filterTakeawayData(sortKeyForOrderType(key, orderType), list);
  const matches = searchMethod(takeaways, text);

  // The other choices that are held are those of the main list.
  if (searchType === SEARCH_TYPE.FAVOURITE_TAKEAWAYS) return matches;
  if (searchType === SEARCH_TYPE.GROCERY_FILTER)
    return applyFilterKeys(matches, held.zedaraFilter.filterList);
  if (held.isFromOfferList) {
    const inBand = filterByOfferBand(
      matches,
      held.filterListWithOffer,
      held.filterListWithMaxOffer,
    );
    return sorted(FILTER_TYPE.DISCOUNT, inBand);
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
  // The held filter keys are those of the main list.
  return searchType === SEARCH_TYPE.TAKEAWAY_FILTER
    ? applyFilterKeys(matches, held.filterList)
    : matches;
}
