/*
 * Lists the routes of marketplace and franchise apps, with the location steps first because the
 * app opens on the first route that exists. Those steps drop out as the inputs change, which moves
 * the start on to the takeaway list. Below them, width decides what the list route holds, and
 * sign-in, flavour and country add further rows.
 */
import { BUSINESS_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import * as Screens from '../LazyScreens';
import { TabNavigationLazyWrapper } from '../LazyTabs';
import { type RootInputs, type Row, row } from './RouteDefinition';

/** Marketplace and franchise apps. */
export function franchiseScreens(inputs: RootInputs): readonly Row[] {
  const { isWide, isSignedIn, skipLocation, searchedAddress } = inputs;
  const wideHeader = { headerShown: isWide };
  // Holds for native builds only, and there only while `skipLocation` is off; a web page gets
  // neither location step.
  const asksForLocation = !isWeb() && !skipLocation;
  // Removes the fetch step only. A phone opened by a link but with `initialLocationFetched` still
  // false keeps `LOCATION_REQUEST_SCREEN` as its first route.
  const isOpened = inputs.isFromDeepLinking || inputs.isAppOpen;

  // The request must stand before the fetch: a fresh phone has both rows and starts on the
  // request, and once the location is fetched, on the second. In narrow layouts the tabs take the
  // searched address as starting parameters, with null turned into undefined because the row
  // accepts no null.
  return [
    asksForLocation &&
      !inputs.initialLocationFetched &&
      row('LOCATION_REQUEST_SCREEN', Screens.LocationRequestScreenLazyWrapper, {
        headerShown: false,
      }),
    asksForLocation &&
      !isOpened &&
      row('LOCATION_FETCH_SCREEN', Screens.LocationFetchScreenLazyWrapper, { headerShown: false }),
    ...(isWide
      ? [
          row('TAKEAWAY_LIST_SCREEN', Screens.TakeawaySearchListLazyWrapper),
          row('OFFERS', Screens.OffersLazyWrapper),
          row('GROCERY', Screens.GroceryLazyWrapper, undefined, {
            initialParams: { businessType: BUSINESS_TYPE.GROCERY },
          }),
          row('TOP_10_LIST', Screens.Top10ListLazyWrapper, wideHeader),
          isSignedIn && row('ORDER_HISTORY', Screens.OrderHistoryScreenLazyWrapper),
        ]
      : [
          row('TAKEAWAY_LIST_SCREEN', TabNavigationLazyWrapper, wideHeader, {
            initialParams: searchedAddress ?? undefined,
          }),
          row('OFFERS', Screens.OffersLazyWrapper),
        ]),
    row('TRANSACTION_DETAILS_SCREEN', Screens.TransactionDetailScreenLazyWrapper, wideHeader),
    row('MENU_SCREEN', Screens.MenuScreenLazyWrapper, wideHeader),
    row('MENU_SCREEN_FOR_DEEP_LINKING', Screens.MenuScreenForDeepLinkingLazyWrapper, wideHeader),
    isYumviaApp() && isSignedIn && row('WALLET', Screens.WalletInfoScreenLazyWrapper, wideHeader),
    isYumviaApp() &&
      isSignedIn &&
      row(
        'REFERRAL_SCREEN',
        Screens.ReferralScreenLazyWrapper,
        isWide ? { transition: 'none' } : {},
      ),
    row('LOCATION_PICKER', Screens.LanguageScreenLazyWrapper, wideHeader),
    isYumviaApp() &&
      row('REGION_BASED_TA', Screens.RegionBasedTALazyWrapper, {
        headerShown: !inputs.isMobileBrowser,
      }),
    isYumviaApp() &&
      isUKApp(inputs.countryId) &&
      row('PROMOTION_DEALS', Screens.PromotionsDealsScreenLazyWrapper, wideHeader),
    row('CHAT', Screens.Chat, { headerShown: true, removeHeader: true }),
    row('TOP_10_TA_LIST_SCREEN', Screens.Top10TakeawayListScreenLazyWrapper, wideHeader),
  ];
}
