/*
 * Turns the key of a pressed menu entry into its action. Expanding the menu and signing out are
 * left to the caller, while rating, the brand list and signing in have steps of their own. What
 * remains is taken as a route name and opened, at once or after a sign-in. The login state is read
 * from the store at the press, so a handler kept from an earlier render still decides by the
 * present state.
 */
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { openAfterSignIn } from '#/K3VBaseModule/Navigation/openAfterSignIn';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useLocationParams } from '#/K3VBaseModule/Navigation/useLocationParams';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectHasUserLoggedIn, selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { handleReDirectToStoreReview } from '#/K3VBaseModule/Utils/DeviceActions';
import { resetOtherListFiltersAction } from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { NATIONAL_BRAND } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { selectIsOtherListFilterApplied } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { type AccountOption, isPromotionSection, OTHERS } from './optionLists';
import { useStoreLinks } from './useOptionLists';

/**
 * The two actions that need something of the caller's, such as its open or closed state or a
 * question to the user.
 */
interface OwnActions {
  readonly toggleMore: () => void;
  readonly askToSignOut: () => void;
}

/** What a press on an entry of the account menu does. */
export function useOptionPress({ toggleMore, askToSignOut }: OwnActions) {
  const { dispatch, getState } = useAppStore();
  const postcode = useAppSelector((state) => state.takeawayListReducer.selectedPostcode);
  const place = useLocationParams(postcode);
  const links = useStoreLinks();

  // Profile and country are read at the press, the links come from the latest render.
  function rate() {
    const state = getState();
    const { ios, android } = links;
    const profile = selectUserResponse(state);
    handleReDirectToStoreReview(profile, null, ios, android, selectCountryIso(state));
  }

  function openBrands() {
    // The reset goes out before the navigation, and only when a filter is set, so that an
    // unfiltered list causes no needless dispatch.
    if (selectIsOtherListFilterApplied(getState())) dispatch(resetOtherListFiltersAction());
    handleNavigation(SCREEN_OPTIONS.BRANDED_TAKEAWAY_LIST.route_name, {
      brandName: NATIONAL_BRAND,
      town: place?.town,
      postcode: place?.postcode,
      isBrandedTAList: true,
    });
  }

  // The first match wins, so the special keys must stay above the general case. For the general
  // case, a user who isn't signed in reaches an entry of the promotion section through
  // openAfterSignIn; the other entries open for everyone.
  return ({ key }: Pick<AccountOption, 'key'>) => {
    if (key === OTHERS.MORE) toggleMore();
    else if (key === OTHERS.LOGOUT) askToSignOut();
    else if (key === OTHERS.RATE_US) rate();
    else if (key === SCREEN_OPTIONS.BRANDED_TAKEAWAY_LIST.route_name) openBrands();
    else if (key === SCREEN_OPTIONS.SOCIAL_LOGIN.route_name) {
      // What an earlier sign-in was for, such as joining a group, has been given up.
      dispatch(redirectRouteAction(SCREEN_OPTIONS.ACCOUNT.route_name));
      // Must follow the dispatch: the store then already names the account page as the target when
      // the sign-in opens.
      handleNavigation(key);
    } else if (selectHasUserLoggedIn(getState()) || !isPromotionSection(key)) handleNavigation(key);
    else openAfterSignIn(key);
  };
}
