/*
 * Works out where the site logo leads, once as a link target and once as an action for a press.
 * Both start from the same event flag and place: an event order comes first, then the searched
 * place, then the start. The action also weighs the group participant flag, the app flavour and
 * the list already in the store, and it may start a search before it navigates.
 */
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { openStartPage } from '#/K3VBaseModule/Navigation/openStartPage';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useLocationParams } from '#/K3VBaseModule/Navigation/useLocationParams';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import type { LinkTarget } from '../NavLink/linkTarget';

const LIST = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;
const EVENT = SCREEN_OPTIONS.EVENT_ORDER.route_name;

type Place = ReturnType<typeof useLocationParams> & { readonly postCode?: string | null };

function linkTo(place: Place | null, hasEvent: boolean): LinkTarget {
  if (hasEvent) return { screen: EVENT };
  const { postcode, town, lat, lng } = place ?? {};
  // Either half is enough, and a missing one is filled in. A town alone gives postcode '', and a
  // postcode with a null town gives town '-'.
  if (postcode || isValidString(town)) {
    return { screen: LIST, params: { postcode: postcode ?? '', town: town ?? '-' } };
  }
  // Coordinates count only as a pair; one without the other leads to '/', as does having no place.
  return isValidString(lat) && isValidString(lng) ? { screen: LIST, params: { lat, lng } } : '/';
}

/** The way from a page's logo back to the takeaways of the searched place, or to the start. */
export function useSiteLogo(screenName: string) {
  const dispatch = useAppDispatch();
  const isParticipant = useAppSelector(selectGroupParticipant);
  const hasEvent = useAppSelector(selectSelectedEventOrderFlow);
  const selectedPostcode = useAppSelector((state) => state.takeawayListReducer.selectedPostcode);
  const hasList = useAppSelector((state) => Boolean(state.takeawayListReducer.takeawayList));
  const place = useLocationParams(selectedPostcode) as Place | null;

  function openList(found: Place) {
    // The search reads it by another name than the link.
    const postCode = isValidString(found.postCode) ? found.postCode : found.postcode;
    const search = { ...found, postCode: postCode ?? undefined, town: found.town ?? undefined };
    // Searches again unless the store already holds a list for this very postcode. If 'AB1' is
    // both selected and found and a list exists, the search is skipped; a place without a postcode
    // can't match, so it is searched.
    if (!selectedPostcode || selectedPostcode !== postCode || !hasList) {
      dispatch(getTakeawayListAction(search));
    }
    dispatch(redirectRouteAction(LIST));
    // From the offers the list goes through handleReplace, with its name repeated in the params.
    if (screenName === SCREEN_OPTIONS.OFFERS.route_name) {
      handleReplace(LIST, { screen: LIST, ...search });
    } else {
      handleNavigation(LIST, search);
    }
  }

  function open() {
    if (isParticipant) return;
    if (hasEvent) handleNavigation(EVENT);
    else if (place && !isCustomerApp()) openList(place);
    else openStartPage();
  }
  return { target: linkTo(place, hasEvent), open };
}
