/*
 * Gives callers a press handler for the tabs and a function that tells where a tab leads. Both go
 * through `tabTarget` with the sign-in state and event of the same render, so they agree on the
 * destination. A press gives haptic feedback, sends its side signals, navigates by the target's
 * name and records the click last.
 */
import type { RootState } from '#/App/rootReducer';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { openAfterSignIn } from '#/K3VBaseModule/Navigation/openAfterSignIn';
import { openStartPage } from '#/K3VBaseModule/Navigation/openStartPage';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import {
  selectHasUserLoggedIn,
  selectMobileAuthRedirection,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { EMITTER_CONSTANT, emitScreenEvent } from '#/K3VBaseModule/Utils/ScreenEvents';
import { selectEvent } from '../Menu/useMenuInputs';
import { TAB_ROUTES } from './tabSet';
import { type Target, tabTarget } from './tabTarget';

const S = SCREEN_OPTIONS;

/**
 * A redirect to group ordering without the flag in its parameters doesn't count.
 */
function isJoiningGroupOrder(state: RootState): boolean {
  const { redirectScreen, redirectParams } = selectMobileAuthRedirection(state);
  return (
    redirectScreen === S.GROUP_ORDERING.route_name && Boolean(redirectParams?.isGroupOrderRedirect)
  );
}

/** What a press on a tab does, and where it leads. */
export function useTabPress() {
  const store = useAppStore();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const event = useAppSelector(selectEvent);
  const targetOf = (route: Target) => tabTarget(route, { isSignedIn, event });

  function onTabPress(route: Target) {
    // Read at the moment of the press, so a change in these values causes no render.
    const state = store.getState();
    const target = targetOf(route);
    makeHapticFeedback(
      state.appState.countryBaseFeatureGateResponse,
      HapticFrom.BOTTOM_TAB_OPTION_SELECTED,
    );
    if (route.name === TAB_ROUTES.home) emitScreenEvent(EMITTER_CONSTANT.CLEAR_SEARCH);
    if (route.name === TAB_ROUTES.account && isJoiningGroupOrder(state)) {
      // Who looks at the account first has given up joining.
      store.dispatch(redirectRouteAction(route.name));
    }
    // Here the name of the pressed tab is handed on, not the target's: a guest whose press on the
    // orders leads to the sign-in should still reach the orders afterwards.
    if (target.name === S.SOCIAL_LOGIN.route_name) openAfterSignIn(route.name);
    else if (target.name === S.HOME_SCREEN.route_name) openStartPage();
    else handleNavigation(target.name, target.params);
    // Records the tab that was pressed, even if the target was another screen.
    trackEvent(SEGMENT_EVENTS.TAB_ICON_CLICKED, { selected: route.name });
  }
  return { onTabPress, targetOf };
}
