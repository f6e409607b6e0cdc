/*
 * Ends the session of a user or a guest and restarts the navigation. The route to restart at is
 * worked out during render, because it needs hooks, and is used later by the returned function.
 * That function first reads who is here, then logs, then clears the store, and only after a frame
 * resets the navigation, calls onDone and shows the message.
 */
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { deleteAllPushNotificationReceived } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { logLogoutAnalytics } from '#/K3VBaseModule/Analytics/UserAttributes';
import { setSideMenuActiveAction } from '#/K3VBaseModule/AppState/StartupActions';
import { setGuestLoginDataAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { navigateReset, type ResetRoute } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useLocationParams } from '#/K3VBaseModule/Navigation/useLocationParams';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectHasUserLoggedIn,
  selectIsGuestUser,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { afterFrame } from '#/K3VBaseModule/Utils/afterFrame';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

const { MENU_SCREEN, HOME_SCREEN, HOME, TAKEAWAY_LIST_SCREEN } = SCREEN_OPTIONS;

/** Where the app begins anew: with the takeaway's menu, or the takeaways of the searched place. */
function useRestartRoute(): ResetRoute {
  const isWide = useIsWide();
  const postcode = useAppSelector((state) => state.takeawayListReducer.selectedPostcode);
  const place = useLocationParams(postcode);
  const skipsLocation = Boolean(
    useAppSelector((state) => state.appConfiguratorState.skip_location_for_takeaway_listing),
  );
  const list = TAKEAWAY_LIST_SCREEN.route_name;
  // On wide screens the menu stands alone; on narrow ones it is nested as the one route inside the
  // list's route.
  if (isCustomerApp()) {
    const menu = { name: MENU_SCREEN.route_name };
    return isWide ? menu : { name: list, state: { routes: [menu] } };
  }
  // With the location skipped, a wide window begins at home and a narrow one with the list.
  // Otherwise only a missing place leads home.
  const beginsAtHome = skipsLocation ? isWide : !place;
  // Native apps never begin at home here: without a place they open the list with empty
  // parameters.
  if (isWeb() && beginsAtHome) return { name: HOME_SCREEN.route_name };
  return { name: list, params: skipsLocation ? {} : (place ?? {}) };
}

/** Signs the user out, or forgets the guest, and begins anew. */
export function useSignOut(onDone: () => void) {
  const { dispatch, getState } = useAppStore();
  const restartRoute = useRestartRoute();

  return function signOut() {
    // Taken before the dispatches, because the log needs the profile and the message must tell who
    // was here before the sign-out.
    const state = getState();
    const isGuest = selectIsGuestUser(state);
    // Covers the log alone; a guest who leaves isn't logged, but everything below runs for him
    // too.
    if (selectHasUserLoggedIn(state))
      logLogoutAnalytics('manual', selectUserResponse(state), selectCountryIso(state));
    dispatch(onLogoutAction());
    // Details that he once gave as a guest would fill the next person's form.
    dispatch(setGuestLoginDataAction(null));
    // The side menu is set to home whichever route the restart leads to.
    dispatch(setSideMenuActiveAction(HOME.route_name));
    dispatch(deleteAllPushNotificationReceived());
    // The restart route is the one of the render in which the press happened, even if the
    // dispatches above have caused another render since.
    afterFrame(() => {
      // The new state holds a single route, so going back can't lead to the account pages of the
      // person who left.
      navigateReset(0, [restartRoute]);
      onDone();
      const { GUEST_PROFILE_DELETED, LOGOUT_SUCCESSFULLY } = LOCALIZATION_STRINGS;
      // The texts are taken from the strings only now, so they are in the language of this moment.
      showInfoMessage(isGuest ? GUEST_PROFILE_DELETED : LOGOUT_SUCCESSFULLY);
    });
  };
}
