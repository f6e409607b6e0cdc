import {
  selectedTAOrderTypeAction,
  updateNonBasketOrderType,
} from '#/AppModules/AddressModule/AddressActions';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectTAListMilesRestrictionConfig } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  saveFilteredStoreListAction,
  saveFilteredTakeawaysAction,
  setFilterType,
  sortBasedOnCuisines,
} from '../TakeawayFilterActions';
import { handleOrderTypeChangeAction, type updateTAOrderTypeAction } from '../TakeawayListActions';
import { FILTER_TYPE, ZEDARA_FILTER } from '../TakeawayListConstants';
import {
  selectFilterList,
  selectFilterType,
  selectTakeawayListState,
} from '../TakeawayListSelectors';
import { sortBasedOnCuisineAndFilter } from '../Utils/filters';
import { logOrderTypeResponse } from '../Utils/listEvents';
import { filterTakeawayData } from '../Utils/sorting';
import { sortKeyForOrderType } from '../Utils/sortKeyForOrderType';
import { updateFilterType } from '../Utils/sortKeys';
import { splitTakeaways } from './splitTakeaways';

/** Collection has no fee to sort by: the place's own order is stored in its stead. */
function* settleSortKey(orderType: string, isFromGroceryList: boolean) {
  const { zedaraFilter, listDetails } = yield* select(selectTakeawayListState);
  const held: Text = isFromGroceryList ? zedaraFilter.sortType : yield* select(selectFilterType);
  if (held !== FILTER_TYPE.DELIVERY_FEE || orderType !== ORDER_TYPE.COLLECTION) return held;
  const usual = updateFilterType(listDetails);
  const sortKey = usual === held ? FILTER_TYPE.DISTANCE_VALUE : usual;
  yield* put(
    isFromGroceryList ? setFilterType(sortKey, true, ZEDARA_FILTER) : setFilterType(sortKey),
  );
  return sortKey;
}

interface OrderTypeChange {
  readonly payload: { readonly orderType: string; readonly isFromGroceryList?: boolean };
}

/** Sorts and splits the restaurants, or the grocery stores, for another order type. */
export function* changeTAOrderType({ payload }: OrderTypeChange) {
  const { orderType, isFromGroceryList = false } = payload;
  const state = yield* select();
  const { takeawayList, groceryList, cuisinesSelected, selectedPostcode, zedaraFilter } =
    selectTakeawayListState(state);
  const address = selectedAddressState(state);
  const held = isFromGroceryList ? groceryList : takeawayList;

  const sortKey = yield* settleSortKey(orderType, isFromGroceryList);
  const narrowed = isFromGroceryList
    ? sortBasedOnCuisineAndFilter([], held, zedaraFilter.filterList)
    : sortBasedOnCuisineAndFilter(cuisinesSelected, held, selectFilterList(state));
  const partition =
    held &&
    (yield* splitTakeaways({
      takeAwayList: filterTakeawayData(sortKeyForOrderType(sortKey, orderType), narrowed),
      checkByOrderType: true,
      orderType,
      hasMileresriction: false,
      postcode: selectedPostcode ?? address?.postcode ?? address?.postCode,
      mileRestrictionConfig: selectTAListMilesRestrictionConfig(state),
    }));
  yield* put(handleOrderTypeChangeAction(orderType, isFromGroceryList));
  // While a search runs there is no list, and an empty one would end its skeleton.
  if (!partition) return;
  const save = isFromGroceryList ? saveFilteredStoreListAction : saveFilteredTakeawaysAction;
  yield* put(save(partition));
}

/** The user has pressed the switch between delivery and collection. */
export function* handleTAGroceryOrderTypeChange(
  action: ReturnType<typeof updateTAOrderTypeAction>,
) {
  const { groceryList, groceryStoreAvailability: offered } = yield* select(selectTakeawayListState);
  const { orderType } = action.payload;
  yield* changeTAOrderType(action);
  const isServed = orderType === ORDER_TYPE.DELIVERY ? offered?.delivery : offered?.collection;
  if (groceryList?.length && isServed)
    yield* changeTAOrderType({ payload: { orderType, isFromGroceryList: true } });
}

export function* handleOrderTypeChange({
  orderType,
  isFromGroceryList,
}: ReturnType<typeof handleOrderTypeChangeAction>) {
  const state = yield* select();
  const list = selectTakeawayListState(state);
  const { selectedPostcode, selectedAddressId } = state.addressState;
  yield* put(selectedTAOrderTypeAction(orderType));
  yield* put(updateNonBasketOrderType(orderType, selectedPostcode, selectedAddressId, true));
  logOrderTypeResponse(
    list.takeawayList,
    orderType,
    list.selectedPostcode,
    list.searchedAddressData,
    selectCountryId(state),
  );
  if (isFromGroceryList) return;
  const [sortKey, filters] = [selectFilterType(state), selectFilterList(state)];
  yield* put({
    ...sortBasedOnCuisines(list.cuisinesSelected, list.takeawayList, sortKey, null, filters),
    homeScreenFilter: false,
    selectedCuisineFilterName: list.selectedAdvancedFilterName,
    orderType,
  });
}
