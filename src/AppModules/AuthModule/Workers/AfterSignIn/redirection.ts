import type { RootState } from '#/App/rootReducer';
import { navigateReset, navigationRef } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import {
  selectMobileAuthRedirection,
  selectPrevRouteURLData,
} from '#/K3VBaseModule/Selectors/UserSelectors';

const { SOCIAL_LOGIN, ORDER_TRACKING } = SCREEN_OPTIONS;

/** Where a sign-in leads to: the screen that was asked for, and the one on which it was. */
export const selectRedirection = (state: RootState) => ({
  ...selectMobileAuthRedirection(state),
  ...selectPrevRouteURLData(state),
});

export type Redirection = ReturnType<typeof selectRedirection>;

/** A guest followed his order, and signed in there. */
export const isFromTracking = ({ redirectScreen, prevRouteURLName }: Redirection) =>
  redirectScreen === SOCIAL_LOGIN.route_name && prevRouteURLName === ORDER_TRACKING.route_name;

/** The tracking page is the guest's, so nobody may go back to it. */
export function leaveOrderTracking(redirection: Redirection) {
  const current = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const { name, params } = current ?? {};
  if (isFromTracking(redirection) && isRouteName(name)) navigateReset(0, [{ name, params }]);
}
