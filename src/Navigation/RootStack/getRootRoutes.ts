import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import * as Screens from '../LazyScreens';
import { authScreens } from './authScreens';
import { commonScreens } from './commonScreens';
import { customerScreens } from './customerScreens';
import { franchiseScreens } from './franchiseScreens';
import { hybridScreens, modalScreens } from './overlayScreens';
import { present, type RootInputs, type Row, row } from './RouteDefinition';

function webHome({ isWide, skipLocation }: RootInputs): Row {
  if (!isWeb() || (skipLocation && !isWide)) return false;
  const screen = skipLocation
    ? Screens.TakeawaySearchListLazyWrapper
    : Screens.WebAppComponentLazyWrapper;
  if (skipLocation) return row('HOME_SCREEN', screen, { headerShown: isWide && !isCustomerApp() });
  // Its room is there before the page, which fills it.
  return row('HOME_SCREEN', screen, isWide ? {} : { headerLeft: () => null });
}

/**
 * Every route that exists at the moment. The order counts: where no address decides, the app
 * opens on the first one.
 */
export const getRootRoutes = (inputs: RootInputs) => ({
  screens: present([
    webHome(inputs),
    ...(isCustomerApp() ? customerScreens(inputs) : franchiseScreens(inputs)),
    ...authScreens(inputs),
    ...commonScreens(inputs),
  ]),
  modals: present(modalScreens(inputs)),
  hybrids: present(hybridScreens(inputs)),
});
