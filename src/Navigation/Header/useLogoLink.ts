import { navigateToMenuPage } from '#/AppModules/BasketModule/BasketActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { openStartPage } from '#/K3VBaseModule/Navigation/openStartPage';
import type { PlaceParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useLocationParams } from '#/K3VBaseModule/Navigation/useLocationParams';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nonFormattedPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import type { SearchedLocation } from '#/K3VBaseModule/Utils/SearchQuery';
import { browserPage } from '#/platform/page/browserPage';
import { useOpenTakeawayList } from './useOpenTakeawayList';

const S = SCREEN_OPTIONS;
const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** A place as addresses name it. */
const addressParams = ({ postcode, town, lat, lng }: SearchedLocation) =>
  isValidString(postcode) || isValidString(town)
    ? { postcode: nonFormattedPostCode(postcode), town: seoFriendlyUrl(town) }
    : { lat, lng };

/** Where the header's logo leads: the address behind it on the web, and what a press does. */
export function useLogoLink() {
  const dispatch = useAppDispatch();
  const openList = useOpenTakeawayList();
  const isParticipant = useAppSelector(selectGroupParticipant);
  const hasEvent = useAppSelector(selectSelectedEventOrderFlow);
  const postcode = useAppSelector((state) => state.takeawayListReducer.selectedPostcode);
  const address = useAppSelector((state) => state.addressState.selectedAddress);
  const ownSite = useAppSelector(({ appState }) =>
    textOf(appState.initialConfigWeb?.franchise?.redirect_url),
  );
  const place = useLocationParams(postcode);

  function target() {
    if (hasEvent) return { screen: S.EVENT_ORDER.route_name };
    if (place) return { screen: S.TAKEAWAY_LIST_SCREEN.route_name, params: addressParams(place) };
    return ownSite || '/';
  }

  function openPlace(found: SearchedLocation & PlaceParams) {
    const search = { ...found, postCode: found.postCode || found.postcode };
    const chosen = textOf(address?.postcode);
    openList(
      search,
      (shown) => ({ ...shown, ...addressParams(shown) }),
      chosen ? { ...search, postCode: chosen, postcode: chosen, selectedAddress: address } : search,
    );
  }

  function open() {
    if (isParticipant) dispatch(navigateToMenuPage());
    else if (hasEvent) handleNavigation(S.EVENT_ORDER.route_name);
    else if (place && !isCustomerApp()) openPlace(place);
    else if (ownSite && isWeb() && !isCustomerApp()) browserPage.load(ownSite);
    else if (isCustomerApp() && !isWeb()) handleNavigation(S.MENU_SCREEN.route_name);
    else openStartPage();
  }
  return { target: target(), open };
}
