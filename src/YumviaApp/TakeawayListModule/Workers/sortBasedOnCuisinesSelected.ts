import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { reportFailure } from '#/platform/services/reportFailure';
import {
  getFilteredTakeawaysCountAction,
  type getOfferBasedTakeawayListAction,
  type sortBasedOnCuisines,
} from '../TakeawayFilterActions';
import { FILTER_TYPE } from '../TakeawayListConstants';
import type { TakeawayListItem } from '../TakeawayListModels';
import { selectGroceryList, selectTakeawayListState } from '../TakeawayListSelectors';
import { filterByOfferBand, sortBasedOnCuisineAndFilter } from '../Utils/filters';
import { filterTakeawayData } from '../Utils/sorting';
import { sortKeyForOrderType } from '../Utils/sortKeyForOrderType';
import { getFilterTakeawayList } from './getFilterTakeawayList';
import { getAdvanceFilterTakeawayList } from './otherLists';

export type FilterRequest = Partial<ReturnType<typeof sortBasedOnCuisines>> & {
  /** The cuisine came from a link: say so when nobody here serves it. */
  readonly fromFooter?: boolean;
};

/** Sorts what the filters have left, and stores it as the list that the request is for. */
export function* filterTakeawayListPostCuisinesSort(
  request: FilterRequest,
  takeaways: readonly TakeawayListItem[] | Missing,
) {
  const { filterType, orderType, manualChange, isNotRestaurant, isOtherList } = request;
  if (!filterType || !takeaways) return;
  try {
    const { cuisineTAFilter } = yield* select(selectTakeawayListState);
    const sorted = filterTakeawayData(sortKeyForOrderType(filterType, orderType), takeaways);
    if (!isNotRestaurant) yield* put(getFilteredTakeawaysCountAction(sorted.length));
    if (request.homeScreenFilter || cuisineTAFilter) {
      yield* getAdvanceFilterTakeawayList(sorted, true, orderType);
      return;
    }
    yield* getFilterTakeawayList({
      takeAwayList: sorted,
      checkByOrderType: true,
      orderType,
      manualChange,
      isNotRestaurant,
      isOtherList,
    });
  } catch (failure) {
    reportFailure(failure);
  }
}

/** The user's cuisines, filters or order type have changed. */
export function* sortBasedOnCuisinesSelected(request: FilterRequest) {
  const { takeawayList, isNotRestaurant } = request;
  if (!takeawayList) return;
  if (yield* select((state) => state.appConfiguratorState.skip_location_for_takeaway_listing)) {
    yield* getFilterTakeawayList({ takeAwayList: takeawayList });
    return;
  }
  const groceries = yield* select(selectGroceryList);
  const narrowed = sortBasedOnCuisineAndFilter(
    request.cuisines,
    isNotRestaurant && groceries?.length ? groceries : takeawayList,
    request.filterList,
    request.homeScreenFilter,
    request.selectedCuisineFilterName,
    request.fromFooter,
    isNotRestaurant,
  );
  yield* filterTakeawayListPostCuisinesSort(request, narrowed);
}

export function* getOfferBasedTakeawayList({
  offer,
  offerMax,
  orderType,
}: ReturnType<typeof getOfferBasedTakeawayListAction>) {
  const { takeawayList } = yield* select(selectTakeawayListState);
  if (!takeawayList) return;
  const inBand = filterByOfferBand(takeawayList, offer, offerMax);
  const sorted = filterTakeawayData(FILTER_TYPE.DISCOUNT, inBand);
  yield* getAdvanceFilterTakeawayList(sorted, true, orderType);
}
