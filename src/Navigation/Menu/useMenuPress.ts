/*
 * Returns the handler for presses on the header's sections. It sorts the route into one of several
 * paths: sign-in, sign-in followed by the route, a route that takes the searched address, the home
 * page, the takeaway list, or plain navigation. The searched address from the store feeds the
 * place routes and the list, and the site's configuration decides where home is on the web.
 */
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { BUSINESS_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { openAfterSignIn } from '#/K3VBaseModule/Navigation/openAfterSignIn';
import { ROUTER_LIST_IDENTIFIER } from '#/K3VBaseModule/Navigation/RouterConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { PlainName } from '#/K3VBaseModule/Navigation/RouteTypes';
import { isLandingHome } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nonFormattedPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import { browserPage } from '#/platform/page/browserPage';
import { useOpenTakeawayList } from '../Header/useOpenTakeawayList';
import { loginRequiredScreens } from './loginRequiredScreens';

const S = SCREEN_OPTIONS;
const PLACE_ROUTES = [S.OFFERS.route_name, S.GROCERY.route_name, S.TOP_10_LIST.route_name];

/** What a press on a section of the wide header does. */
export function useMenuPress() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const openList = useOpenTakeawayList();
  const site = useAppSelector(({ appState }) => appState.initialConfigWeb);
  const searched = useAppSelector((state) => state.takeawayListReducer.searchedAddressData);

  function openPlaceRoute(routeName: (typeof PLACE_ROUTES)[number]) {
    // Only grocery adds a business type; the other two routes get the searched address alone. With
    // no search stored, the spread below adds nothing and the route opens with whatever remains.
    const businessType =
      routeName === S.GROCERY.route_name ? { businessType: BUSINESS_TYPE.GROCERY } : {};
    trackEvent(SEGMENT_EVENTS.OFFERS_CLICKED, {
      postcode: nonFormattedPostCode(searched?.postCode),
      address: searched?.searchAddress || 'none',
      town: searched?.town,
    });
    handleNavigation(routeName, { ...searched, ...businessType });
  }

  function openTakeawayList() {
    if (!searched) {
      handleNavigation(S.TAKEAWAY_LIST_SCREEN.route_name);
      return;
    }
    // A stored search may carry its postcode under either spelling. An existing postCode wins;
    // otherwise a postcode that is a string is copied into it, and a value of another type is
    // ignored.
    const postcode = typeof searched.postcode === 'string' ? searched.postcode : undefined;
    const search = { ...searched, postCode: searched.postCode ?? postcode };
    openList(search, (place) => place);
  }

  function openHome() {
    // On the customer website home is a full page load, not a move within the app: the root
    // address when the site lands on its home page, and the about address otherwise.
    if (isCustomerApp() && isWeb()) {
      browserPage.load(isLandingHome(site) ? '/' : `/${ROUTER_LIST_IDENTIFIER.ABOUT}`);
      return;
    }
    handleNavigation(S.HOME_SCREEN.route_name);
  }

  return (routeName: PlainName, isSelected: boolean) => {
    const placeRoute = PLACE_ROUTES.find((name) => name === routeName);
    // This test must come before the sign-in check. The sign-in route is itself on that check's
    // list, so a signed-out press would otherwise ask to open sign-in after signing in.
    if (routeName === S.SOCIAL_LOGIN.route_name) {
      // After a plain sign-in comes the account, which stands in the same place.
      dispatch(redirectRouteAction(S.ACCOUNT.route_name, {}));
      handleNavigation(routeName);
    } else if (loginRequiredScreens(routeName, isSignedIn)) openAfterSignIn(routeName);
    else if (placeRoute) openPlaceRoute(placeRoute);
    else if (routeName === S.HOME_SCREEN.route_name) openHome();
    else if (routeName === S.TAKEAWAY_LIST_SCREEN.route_name) openTakeawayList();
    else if (routeName !== S.MENU_SCREEN.route_name || !isSelected) handleNavigation(routeName);
  };
}
