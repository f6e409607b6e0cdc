import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName, type RouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { getSearchType, isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { replaceWindowRoute } from '#/K3VBaseModule/Utils/WebPage';
import { restart } from '#/platform/device/restart';
import { browserPage } from '#/platform/page/browserPage';
import { postcodeInput } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { getAllCuisinesList, getAllLocationList, getCuisinesList } from '../TakeawayListActions';
import { getTakeawayListByAddressAction } from '../TakeawaySearchActions';
import type { SearchedPlace } from '../TakeawaySearchModels';

const UNKNOWN_CUISINE = 400;
const SIGN_IN_DELAY = 1000;

/** For a route whose parameters only the caller knows. */
function open(route: string | Missing, params: object) {
  if (isRouteName(route)) handleNavigation(route, params);
  else handleNavigation(null);
}

export function navigationToMenuPage(replaces = false) {
  const menu = SCREEN_OPTIONS.MENU_SCREEN.route_name;
  const params = { isFromReOrder: false, isFromRecentTakeAway: false };
  if (replaces) handleReplace(menu, params);
  else open(SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name, { screen: menu, ...params });
}

export function navigateToLoginScreen() {
  setTimeout(() => handleNavigation(SCREEN_OPTIONS.SOCIAL_LOGIN.route_name), SIGN_IN_DELAY);
}

/** Opens a tab of the route where the app has tabs, and else a screen of its own. */
export function navigationBasedOnStackType(
  route: RouteName | '' = '',
  params: object = {},
  hasTabs = false,
  tab: RouteName | '' = '',
  fallbackRoute: RouteName | '' = '',
) {
  if (route && tab && hasTabs) setTimeout(() => open(route, { ...params, screen: tab }));
  else open(fallbackRoute, params);
}

export function searchByAddress(
  address: SearchedPlace,
  sessionToken: Text,
  country: CountryRecord | Missing,
  redirects?: boolean,
) {
  const { dispatch } = getStore();
  const searchType = getSearchType(country?.search?.type, country?.country?.flag);
  const { DELIVERY } = ORDER_TYPE;
  dispatch(
    getTakeawayListByAddressAction(
      address,
      searchType,
      DELIVERY,
      sessionToken,
      redirects,
      true,
      true,
    ),
  );
  dispatch(postcodeInput(address.description ?? ''));
}

/** The site's pages of cuisines and towns exist in the UK only; elsewhere it starts afresh. */
export function handleCuisineLocationRedirection(
  error: unknown,
  list: readonly unknown[] | Missing,
  cuisine: Text,
  countryId: LooseNumber | Missing,
  message?: Text,
  route?: RouteName | null,
) {
  if (!isWeb()) return;
  if (!isUKApp(countryId)) {
    replaceWindowRoute();
    handleNavigation(SCREEN_OPTIONS.HOME.route_name);
    restart();
    return;
  }
  const { dispatch } = getStore();
  if (valueAt(error, ['code']) === UNKNOWN_CUISINE || list?.length === 0) {
    dispatch(getAllCuisinesList());
  } else if (isNonEmptyString(cuisine)) {
    dispatch(getCuisinesList(cuisine));
    browserPage.setFragment('');
  } else {
    setTimeout(() => dispatch(getAllLocationList()), 1);
  }
  open(route, isNonEmptyString(cuisine) ? { selectedCuisines: cuisine } : {});
  if (message) showErrorMessage(message);
}
