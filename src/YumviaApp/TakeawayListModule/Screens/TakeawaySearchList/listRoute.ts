import type { RootState } from '#/App/rootReducer';
import type { CommonParams, TakeawayListParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import { enableLocateUsPage } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import type { ShownList } from '../../TakeawayListModels';
import { selectListsAllBranches, selectSearchedAddressData } from '../../TakeawayListSelectors';

/** Any of the routes that show the list. */
export interface ListRoute extends Omit<ScreenRoute, 'params'> {
  readonly params?: CommonParams & TakeawayListParams;
}

export const isLocateUs = (route: ListRoute) => route.name === SCREEN_OPTIONS.LOCATE_US.route_name;

/** Where the main list is that of a place, the page of all branches has one of its own. */
export const selectHasOwnBranches = (state: RootState, route: ListRoute): boolean =>
  isLocateUs(route) && Boolean(enableLocateUsPage(state)) && !selectListsAllBranches(state);

/** All branches of a franchise, without a search for a place. */
export const selectIsSimpleListing = (state: RootState, route: ListRoute): boolean =>
  selectListsAllBranches(state) || selectHasOwnBranches(state, route);

export const selectShownList = (state: RootState, route: ListRoute): ShownList =>
  selectHasOwnBranches(state, route)
    ? state.takeawayListReducer.branches
    : state.takeawayListReducer;

export const selectHasTakeaways = (state: RootState, route: ListRoute): boolean =>
  Boolean(selectShownList(state, route).takeawayList?.length);

/** The place that the page's address names, else the one that was searched for. */
export function selectListPlace(state: RootState, { params }: ListRoute) {
  const searched = selectSearchedAddressData(state);
  return {
    town: params?.town ?? searched?.town,
    postcode: params?.postcode ?? searched?.postcode ?? '',
  };
}
