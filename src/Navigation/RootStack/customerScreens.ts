/*
 * Lists the routes of a single takeaway's app and picks the component for its landing route. Wide
 * layouts get menu, extra page and order history as routes, while narrow ones get the tabs under
 * `TAKEAWAY_LIST_SCREEN`. The first row matters: a native build has no web home before it and
 * opens there.
 */
import * as Screens from '../LazyScreens';
import { TabNavigationLazyWrapper } from '../LazyTabs';
import { type RootInputs, type Row, row } from './RouteDefinition';

/** What the single takeaway's app shows where its start page stands. */
export function getMSLanding(isWide: boolean, isLandingHome: boolean) {
  // The landing page wins over the width, so with both flags true the menu is not used.
  if (isLandingHome) return Screens.WebAppComponentLazyWrapper;
  return isWide ? Screens.MenuScreenLazyWrapper : TabNavigationLazyWrapper;
}

/** The app of a single takeaway. In narrow layouts its menu is a tab. */
export function customerScreens(inputs: RootInputs): readonly Row[] {
  const { isWide, isSignedIn, isLandingHome, searchedAddress } = inputs;
  const wideHeader = { headerShown: isWide };
  const noHeader = { headerShown: false };
  // Is `false` when signed out; `present` drops it later, so both layouts can list it as it is.
  const orders = isSignedIn && row('ORDER_HISTORY', Screens.OrderHistoryScreenLazyWrapper);

  return [
    ...(isWide
      ? [
          row('MENU_SCREEN', Screens.MenuScreenLazyWrapper, wideHeader),
          row('EXTRA_SCREEN', Screens.ExtraPageLazyWrapper),
          orders,
        ]
      : [
          row('TAKEAWAY_LIST_SCREEN', TabNavigationLazyWrapper, wideHeader, {
            initialParams: searchedAddress ?? undefined,
          }),
          orders,
        ]),
    row('DINE_IN', Screens.DineInLazyWrapper, noHeader),
    row('TABLE_BOOKING', Screens.TableReservationScreenLazyWrapper),
    row('CUSTOMER_CUSTOM_SCREEN', getMSLanding(isWide, isLandingHome), wideHeader),
    row('EVENT_ORDER', Screens.EventOrderWrapper, noHeader),
    row('TABLE_SELECTION', Screens.TableSelectionWrapper, noHeader),
    row('SLOT_SELECTION', Screens.SlotSelectionWrapper, noHeader),
  ];
}
