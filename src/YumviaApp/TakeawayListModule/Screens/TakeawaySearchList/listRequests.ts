import type { RootState } from '#/App/rootReducer';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { isOrderTypeToggleEnabled } from '#/K3VBaseModule/Utils/StoreStatus';
import { searchElementMethodAction, sortBasedOnCuisines } from '../../TakeawayFilterActions';
import { SEARCH_TYPE } from '../../TakeawayListConstants';
import { selectFilterList, selectFilterType } from '../../TakeawayListSelectors';
import { sortKeyForOrderType } from '../../Utils/sortKeyForOrderType';
import { type ListRoute, selectHasOwnBranches } from './listRoute';

export const selectHasOrderTypeToggle = (state: RootState) =>
  isOrderTypeToggleEnabled(selectCountryId(state), selectCountryBaseFeatureGateResponse(state));

const branchesOf = (state: RootState) => state.takeawayListReducer.branches.takeawayList;

/** The action that builds the shown list anew from the held cuisines, filters and sort key. */
export function makeCuisineFilterCall(
  state: RootState,
  orderType = selectSelectedTAOrderType(state),
) {
  const list = state.takeawayListReducer;
  return sortBasedOnCuisines(
    list.cuisinesSelected.length > 0 ? list.cuisinesSelected : list.selectedCuisines,
    list.takeawayList,
    sortKeyForOrderType(selectFilterType(state), orderType),
    SEARCH_TYPE.POST_CODE,
    selectFilterList(state),
    list.homeScreenFilter,
    list.selectedAdvancedFilterName,
    orderType,
  );
}

/** The action that narrows the list to a name, which is found under either order type. */
export const handleSearchAction = (state: RootState, route: ListRoute, text: string) =>
  selectHasOwnBranches(state, route)
    ? searchElementMethodAction(branchesOf(state), text, SEARCH_TYPE.BRANCHES)
    : searchElementMethodAction(
        state.takeawayListReducer.takeawayList,
        text,
        SEARCH_TYPE.TAKEAWAY_FILTER,
        text || !selectHasOrderTypeToggle(state) ? null : selectSelectedTAOrderType(state),
        selectFilterType(state),
      );

/** The action that brings the whole list back, as its own choices leave it. */
export const wholeListAction = (state: RootState, route: ListRoute) =>
  selectHasOwnBranches(state, route)
    ? handleSearchAction(state, route, '')
    : makeCuisineFilterCall(state);
