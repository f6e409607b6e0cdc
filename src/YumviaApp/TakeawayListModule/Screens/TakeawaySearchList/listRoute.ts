import type { RootState } from '#/App/rootReducer';
import type { CommonParams, TakeawayListParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import { enableLocateUsPage } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectSearchedAddressData } from '../../TakeawayListSelectors';

/** Any of the routes that show the list. */
export interface ListRoute extends Omit<ScreenRoute, 'params'> {
  readonly params?: CommonParams & TakeawayListParams;
}

export const isLocateUs = (route: ListRoute) => route.name === SCREEN_OPTIONS.LOCATE_US.route_name;

/** All branches of a franchise, without a search for a place. */
export const selectIsSimpleListing = (state: RootState, route: ListRoute): boolean =>
  Boolean(
    state.appConfiguratorState.skip_location_for_takeaway_listing ||
      (isLocateUs(route) && enableLocateUsPage(state)),
  );

/** The place that the page's address names, else the one that was searched for. */
export function selectListPlace(state: RootState, { params }: ListRoute) {
  const searched = selectSearchedAddressData(state);
  return {
    town: params?.town ?? searched?.town,
    postcode: params?.postcode ?? searched?.postcode ?? '',
  };
}
