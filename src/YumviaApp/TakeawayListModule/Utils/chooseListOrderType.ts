import type { AppStore } from '#/App/createAppStore';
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

/** For a choice that is made beside the lists, as in the basket: what they show follows it. */
export function chooseListOrderType(
  { dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>,
  orderType: string,
) {
  dispatch(selectedTAOrderTypeAction(orderType));
  const { takeawayList, groceryList } = getState().takeawayListReducer;
  if (takeawayList) dispatch(sortCuisinesAction(getState(), {}));
  if (groceryList?.length) dispatch(sortCuisinesAction(getState(), GROCERIES));
}
