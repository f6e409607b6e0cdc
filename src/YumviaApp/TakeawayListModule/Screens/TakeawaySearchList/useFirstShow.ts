/*
 * Sets off the work that goes with opening the takeaway list: a request if the list is missing,
 * the header's motion, logging, favourites, a pending code entry and the marketing banner. One
 * effect does this on mount from a single reading of the store. Two watchers then request the
 * branches if the switches turn them on later. Which list is meant, the main one or that of the
 * branches, is settled by the selectors in listRoute.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { RootState } from '#/App/rootReducer';
import { dashboardSync } from '#/AppModules/HomeModule/HomeActions';
import { isVisibleOTPModel } from '#/AppModules/ProfileModule/Utils/isVisibleOTPModel';
import { askForNotifications } from '#/AppModules/PushNotificationModule/Utils/askForNotifications';
import { updatePrevStoreConfig } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { TPAAnalytics } from '#/K3VBaseModule/Analytics/MarketingLayer';
import { setTheme, showMarketingBannerAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { enableLocateUsPage } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isAndroid, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useOnChange } from '#/K3VBaseModule/Utils/useOnChange';
import { getFavouriteTakeawayAction } from '../../TakeawayFavouriteActions';
import {
  awaitTakeawaySearchAction,
  getAllTakeawayListForFranchise,
  getBranchesAction,
} from '../../TakeawayListActions';
import { selectTakeawayListLook } from '../../TakeawayListSelectors';
import { isUnderWay } from '../../Utils/listSearch';
import { resetListMotion } from './listMotion';
import {
  isLocateUs,
  type ListRoute,
  selectHasOwnBranches,
  selectIsSimpleListing,
  selectShownList,
} from './listRoute';

const MARKETING_DELAY_MS = 1000;

function reopenCodeEntry(state: RootState) {
  const { showVerifyOTP, otpReceivedDateTime } = state.profileState;
  const gates = selectCountryBaseFeatureGateResponse(state);
  // The flag alone is not enough: the time at which the code was received has to pass the check as
  // well.
  if (showVerifyOTP && isVisibleOTPModel(gates, otpReceivedDateTime))
    handleNavigation(SCREEN_OPTIONS.OTP_SCREEN.route_name);
}

function logSearchText(state: RootState, text: string) {
  const { listDetails, selectedPostcode } = state.takeawayListReducer;
  logEvent(ANALYTICS_SCREENS.TAKEAWAY_LIST, ANALYTICS_EVENTS.SELECTED_COUNTRY_POSTCODE, {
    current_country: selectCountryIso(state),
    search_area: text,
    postcode_address: listDetails?.location?.postcode ?? selectedPostcode,
  });
}

/** Its picture may come after the list, and must not cover what was opened meanwhile. */
function useMarketingBanner() {
  const { dispatch } = useAppStore();
  const navigation = useNavigation();
  const isReady = useAppSelector(({ appState }) => appState.showMarketingBanner) && !isWeb();
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => {
      // If another screen is in front when the second is over, nothing opens and the flag stays
      // set, so a later mount of the list can still show the banner.
      if (!navigation.isFocused()) return;
      handleNavigation(SCREEN_OPTIONS.MARKETING_SCREEN.route_name);
      // Lowers the flag that started the timer, so the banner does not open again.
      dispatch(showMarketingBannerAction(false));
    }, MARKETING_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isReady, navigation, dispatch]);
}

/** What happens once, when the list opens. */
export function useFirstShow(route: ListRoute) {
  const { dispatch, getState } = useAppStore();
  // True on the page of all branches whichever list it shows; hasOwnBranches is true only while
  // the main list is that of a place.
  const listsBranches = useAppSelector((state) => isLocateUs(route) && !!enableLocateUsPage(state));
  const hasOwnBranches = useAppSelector((state) => selectHasOwnBranches(state, route));

  function awaitList(state: RootState) {
    const { search, takeawayList } = selectShownList(state, route);
    // An empty array counts as a list too, so a place without takeaways is not asked for again.
    if (takeawayList) return;
    if (!selectIsSimpleListing(state, route)) {
      // A search that has failed before the screen came would never end this loading.
      if (selectTakeawayListLook(state) === 'loading') dispatch(awaitTakeawaySearchAction());
    } else if (!isUnderWay(search) && isNonCustomerApp() && (!isWeb() || listsBranches)) {
      // Reached only when no request is under way, as one may have been started before the screen
      // opened. Branches with a list of their own are fetched apart, which leaves the list of the
      // visitor's place alone.
      dispatch(hasOwnBranches ? getBranchesAction() : getAllTakeawayListForFranchise());
    }
  }

  // An effect event sees the current props without being a dependency, so the effect below can run
  // once and still use the right route.
  const open = useEffectEvent(() => {
    // Taken before the dispatches, so the steps below judge by the state in which the list was
    // opened.
    const state = getState();
    resetListMotion();
    awaitList(state);
    logScreen(ANALYTICS_SCREENS.TAKEAWAY_LIST);
    dispatch(dashboardSync());
    if (selectHasUserLoggedIn(state)) dispatch(getFavouriteTakeawayAction());
    reopenCodeEntry(state);
    if (route.params?.searchText) logSearchText(state, route.params.searchText);
    if (isAndroid()) askForNotifications();
    dispatch(updatePrevStoreConfig());
    if (isWeb()) dispatch(setTheme(false));
    TPAAnalytics.showInApp();
  });
  useEffect(() => open(), []);
  useMarketingBanner();

  // On a site the switches may arrive after the page.
  useOnChange(hasOwnBranches, () => {
    if (hasOwnBranches) dispatch(getBranchesAction());
  });
  // Both values may turn true in the same render, when the page is switched on while the main list
  // goes by place. The watcher above then fetches the branches, and the second condition keeps
  // this one from sending another request.
  useOnChange(listsBranches, () => {
    if (listsBranches && !hasOwnBranches) dispatch(getAllTakeawayListForFranchise());
  });
}
