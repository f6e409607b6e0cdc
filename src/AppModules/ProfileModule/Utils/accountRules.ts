import { isLoyalityPointEnabled } from '#/K3VBaseModule/Navigation/SideMenu';
import { SIDE_MENU_CONSTANTS } from '#/K3VBaseModule/Navigation/SideMenuConstants';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { settings } from '#/platform/build/settings';
import type { UserProfile } from '../ProfileModels';

/** Whether the account menu offers the points; `status` and `statusMessage` are the takeaway's. */
export function isLoyalPointsVisible(
  profile: UserProfile | Missing,
  status: Text,
  statusMessage: Text,
): boolean {
  const points = profile?.loyalty_point_available;
  return (
    isCustomerApp() &&
    status === SIDE_MENU_CONSTANTS.ENABLED &&
    isValidElement(points) &&
    isLoyalityPointEnabled(status, statusMessage, Number(points))
  );
}

/** The maker's staff open the configurator by taps on the app's version. */
export const isVersionClickEnabled = (
  isSignedIn: boolean,
  profile: UserProfile | Missing,
): boolean =>
  isSignedIn &&
  settings.accounts.staffEmailDomains.some((domain) => profile?.email?.endsWith(`@${domain}`));
