import { mobileLinking, tabletLinking } from '#/K3VBaseModule/Navigation/LinkingConfig';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { RootInputs } from './RootStack/RouteDefinition';
import { useRootInputs } from './RootStack/useRootInputs';
import { stateForVisitor } from './stateForVisitor';
import { TAB_ROUTES } from './Tabs/tabSet';
import { useTabKinds } from './Tabs/useTabKinds';

function linkingFor(
  isWide: boolean,
  isLandingHome: boolean,
  countryId: RootInputs['countryId'],
  skipLocation: boolean,
  isItemInFront: boolean,
) {
  if (isWide) return tabletLinking(isLandingHome, countryId, isItemInFront);
  // On phones the takeaway's menu is a tab beside the home screen, as it is on a landing home.
  const isLandingLike = isLandingHome || (isCustomerApp() && !isWeb());
  return mobileLinking(isLandingLike, countryId, skipLocation, isItemInFront);
}

/** How addresses and screens belong together for this visitor, in this layout. */
export function useLinking(isItemInFront: boolean) {
  const inputs = useRootInputs(false);
  const tabKinds = useTabKinds();
  const tabRoutes = inputs.isWide ? [] : tabKinds.map((kind) => TAB_ROUTES[kind]);
  const { isWide, isLandingHome, countryId, skipLocation } = inputs;
  // The kit reads a new table of paths whole, so only what the table goes by may bring one.
  const linking = linkingFor(isWide, isLandingHome, countryId, skipLocation, isItemInFront);
  if (!isWeb()) return linking;
  return {
    ...linking,
    getStateFromPath(path: string, config: typeof linking.config | undefined) {
      return stateForVisitor(linking.getStateFromPath(path, config), inputs, tabRoutes);
    },
  };
}
