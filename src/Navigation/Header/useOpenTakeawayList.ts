import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { PlaceParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import type { TakeawaySearch } from '#/YumviaApp/TakeawayListModule/TakeawaySearchModels';

type Search = TakeawaySearch & PlaceParams;

const LIST = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;

/** Opens the takeaways of a place, and looks for them unless it is the place whose list is held. */
export function useOpenTakeawayList() {
  const { dispatch, getState } = useAppStore();
  return (
    search: Search,
    paramsOf: (search: Search) => PlaceParams,
    /** Looked for in place of a list that isn't held. */
    anew = search,
  ) => {
    const { selectedPostcode, takeawayList } = getState().takeawayListReducer;
    const isHeld = selectedPostcode && selectedPostcode === search.postCode && takeawayList;
    const shown = isHeld ? search : anew;
    if (!isHeld) dispatch(getTakeawayListAction(shown));
    dispatch(redirectRouteAction(LIST));
    handleNavigation(LIST, paramsOf(shown));
  };
}
