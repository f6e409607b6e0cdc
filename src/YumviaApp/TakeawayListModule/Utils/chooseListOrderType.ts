import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import { selectedTAOrderTypeAction } from '#/AppModules/AddressModule/AddressActions';
import { BUSINESS_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { sortCuisinesAction } from '../Components/Filter/listChoices';
import { ZEDARA_FILTER } from '../TakeawayListConstants';
import type { FilteredList } from '../TakeawayListModels';

const GROCERIES: FilteredList = {
  isZedara: true,
  businessType: BUSINESS_TYPE.GROCERY,
  selectedFilterKey: ZEDARA_FILTER,
};

/** The actions that build the held lists anew, by what is chosen now. */
export function remakeListsActions(state: RootState) {
  const { takeawayList, groceryList } = state.takeawayListReducer;
  const lists: FilteredList[] = [];
  if (takeawayList) lists.push({});
  if (groceryList?.length) lists.push(GROCERIES);
  return lists.map((list) => sortCuisinesAction(state, list));
}

/** For a choice that is made beside the lists, as in the basket: what they show follows it. */
export function chooseListOrderType(
  { dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>,
  orderType: string,
) {
  dispatch(selectedTAOrderTypeAction(orderType));
  for (const action of remakeListsActions(getState())) dispatch(action);
}
