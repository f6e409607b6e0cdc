import type { RootState } from '#/App/rootReducer';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { sortBasedOnCuisines } from '../../TakeawayFilterActions';
import { OTHER_LIST_FILTER } from '../../TakeawayListConstants';
import type { FilteredList } from '../../TakeawayListModels';
import {
  getSelectedOtherListFilterSelectedCuisines,
  selectFilterList,
  selectFilterType,
  selectSelectedCuisinesList,
  selectTakeawayListState,
} from '../../TakeawayListSelectors';
import { isAmong } from '../../Utils/cuisineLists';
import { sortKeyForOrderType } from '../../Utils/sortKeyForOrderType';
import { NEARBY, updateFilterType } from '../../Utils/sortKeys';

// What the user has chosen for a list: the main one, or one with a record under its own key.

type Names = readonly string[];

const NONE: Names = [];

export const selectSortKeyOf = (state: RootState, { selectedFilterKey: key }: FilteredList) =>
  key ? selectTakeawayListState(state)[key].sortType : selectFilterType(state);

export const selectFiltersOf = (state: RootState, { selectedFilterKey: key }: FilteredList) =>
  key ? selectTakeawayListState(state)[key].filterList : selectFilterList(state);

export function selectCuisinesOf(state: RootState, { selectedFilterKey: key }: FilteredList) {
  if (!key) return selectSelectedCuisinesList(state);
  return key === OTHER_LIST_FILTER ? getSelectedOtherListFilterSelectedCuisines(state) : NONE;
}

/** The filter of the cuisine that the home screen opened has no say in a list with its own record. */
export const selectIsHomeFilterOf = (state: RootState, list: FilteredList) =>
  !list.selectedFilterKey && selectTakeawayListState(state).homeScreenFilter;

/** Whether there is anything to reset. */
export function selectHasChoices(state: RootState, list: FilteredList): boolean {
  const { listDetails } = selectTakeawayListState(state);
  const usual = list.selectedFilterKey ? NEARBY : updateFilterType(listDetails);
  return (
    (selectSortKeyOf(state, list) ?? usual) !== usual ||
    (selectCuisinesOf(state, list).length > 0 && !list.isFromGroceryList) ||
    selectFiltersOf(state, list).length > 0
  );
}

function takeawaysOf(state: RootState, list: FilteredList) {
  const { groceryList, takeawayList } = selectTakeawayListState(state);
  if (list.businessType === SCREEN_OPTIONS.GROCERY.route_name) return groceryList;
  return list.isOtherList ? list.otherTakeawayList : takeawayList;
}

/** How many takeaways the choices leave in the list; nothing before it is there. */
export function selectCountOf(state: RootState, list: FilteredList): number | undefined {
  const { filteredTakeaways, filteredTakeawayListIds, advancedTakeaways, ...groceries } =
    selectTakeawayListState(state);
  if (list.isZedara) return groceries.groceryList ? groceries.filteredStores.length : undefined;
  if (list.isOtherList) return (filteredTakeawayListIds ?? list.otherTakeawayList)?.length;
  return (selectIsHomeFilterOf(state, list) ? advancedTakeaways : filteredTakeaways)?.length;
}

/** The action that narrows and sorts a list by the choices that are held for it. */
export function sortCuisinesAction(state: RootState, list: FilteredList) {
  const { selectedPostcode, selectedAdvancedFilterName } = selectTakeawayListState(state);
  const orderType = selectSelectedTAOrderType(state);
  return {
    ...sortBasedOnCuisines(
      selectCuisinesOf(state, list),
      takeawaysOf(state, list),
      sortKeyForOrderType(selectSortKeyOf(state, list), orderType),
      selectedPostcode,
      selectFiltersOf(state, list),
    ),
    homeScreenFilter: selectIsHomeFilterOf(state, list),
    selectedCuisineFilterName: selectedAdvancedFilterName,
    orderType,
    isNotRestaurant: list.isZedara ?? false,
    isOtherList: list.isOtherList ?? false,
  };
}

/** Without the name, or with it at the end. */
export const toggled = (names: Names, name: string): Names =>
  isAmong(names, name) ? names.filter((held) => !isAmong([held], name)) : [...names, name];
