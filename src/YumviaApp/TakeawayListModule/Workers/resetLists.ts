import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { select } from '#/K3VBaseModule/Store/effects';
import { FILTER_TYPE } from '../TakeawayListConstants';
import { selectGroceryList, selectTakeawayListState } from '../TakeawayListSelectors';
import { filterTakeawayData } from '../Utils/sorting';
import { getFilterTakeawayList } from './getFilterTakeawayList';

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
