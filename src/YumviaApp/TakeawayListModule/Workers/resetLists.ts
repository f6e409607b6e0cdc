import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { select } from '#/K3VBaseModule/Store/effects';
import { FILTER_TYPE } from '../TakeawayListConstants';
import { selectGroceryList, selectTakeawayListState } from '../TakeawayListSelectors';
import { remakeListsActions } from '../Utils/chooseListOrderType';
import { filterTakeawayData } from '../Utils/sorting';
import { getFilterTakeawayList } from './getFilterTakeawayList';
import { sortBasedOnCuisinesSelected } from './sortBasedOnCuisinesSelected';

/** The cuisines and the order type that the lists were made by have gone with the user. */
export function* resetListsAfterSignOut() {
  for (const request of yield* select(remakeListsActions))
    yield* sortBasedOnCuisinesSelected(request);
}

export function* resetZedaraList() {
  const stores = yield* select(selectGroceryList);
  const nearestFirst = filterTakeawayData(FILTER_TYPE.DISTANCE_VALUE, stores);
  yield* getFilterTakeawayList({
    takeAwayList: nearestFirst,
    checkByOrderType: true,
    orderType: ORDER_TYPE.DELIVERY,
    manualChange: true,
    isNotRestaurant: true,
  });
}

/** The device has told a new position, by which a listing without a place is ordered. */
export function* resetTakeawayListFilterForSimpleListing() {
  const { takeawayList } = yield* select(selectTakeawayListState);
  if (takeawayList?.length) yield* getFilterTakeawayList({ takeAwayList: takeawayList });
}
