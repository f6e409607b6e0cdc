/*
 * Turns presses on the tiles into navigation, with analytics along the way. A press that needs an
 * account is sent to the sign-in with its module, so that the choice isn't lost. The store is read
 * at each press, not at render, so a sign-in since the last render counts.
 */
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { setSideMenuActiveAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { openAfterSignIn } from '#/K3VBaseModule/Navigation/openAfterSignIn';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { MODULE } from '../../SupportConstants';
import { openSupport } from '../../Utils/openSupport';

const { HOME, SUPPORT } = SCREEN_OPTIONS;
const SCREEN = ANALYTICS_SCREENS.SUPPORT;
const PAUSE_MS = 500;

/** What the tiles do. Order now doesn't wait for the others. */
export function useSupportPresses() {
  const store = useAppStore();

  function open(module: (typeof MODULE)[keyof typeof MODULE]) {
    // The help centre on the web is the one case that needs no account.
    const isOpenToAll = isWeb() && module === MODULE.HELP_CENTER;
    if (!isOpenToAll && !selectHasUserLoggedIn(store.getState())) {
      // Returns before the logging below, so a press that ends at the sign-in isn't logged here.
      openAfterSignIn(SUPPORT.route_name, { module });
      return;
    }
    // The help centre is logged as it opens, from wherever that is.
    if (module !== MODULE.HELP_CENTER) logEvent(SCREEN, module);
    openSupport(module, store.getState());
  }

  function orderNow() {
    store.dispatch(setSideMenuActiveAction(HOME.route_name));
    handleNavigation(HOME.route_name);
    logEvent(SCREEN, ANALYTICS_EVENTS.ORDER_NOW);
  }
  // Each wrapper keeps its own pause of 500 ms. If My tickets is pressed and Live chat 200 ms
  // later, the second is dropped, while Order now at that same moment goes through.
  return {
    open: useLeadingPress(open, PAUSE_MS),
    orderNow: useLeadingPress(orderNow, PAUSE_MS),
  };
}
