import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { setSideMenuActiveAction } from '#/K3VBaseModule/AppState/StartupActions';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import type { CommonParams } from './RouteParams';
import { isOverlay, isRouteName, type RouteName, SCREEN_OPTIONS } from './RouteTable';
import type { Destination, ParamsArgument, ParamsOf, PlainName } from './RouteTypes';
import { isCachedCopy } from './WebPageFunctions';

/** What a screen's own navigation handle can tell and do here. */
export interface ScreenHandle {
  canGoBack(): boolean;
  goBack(): void;
  getState?(): { readonly routes: readonly { readonly name: string }[] } | undefined;
}

/** A route to open by a reset; for the one that holds the tabs, `state` says what they show. */
export type ResetRoute = Destination & { readonly state?: { readonly routes: Destination[] } };

type ActionSource = NavigationAction | ((state: NavigationState) => NavigationAction);

export const LOCATION_SEARCH = {
  name: SCREEN_OPTIONS.LOCATION_SEARCH_SCREEN.route_name,
  params: { viewType: 'search_takeaway', formLocationFetch: true },
} satisfies Destination;

const homeRoute = () =>
  isWeb() ? SCREEN_OPTIONS.MENU_SCREEN.route_name : SCREEN_OPTIONS.HOME.route_name;

const takeawayListOf = () => getStore().getState().takeawayListReducer.takeawayList ?? [];

/** The one navigation container, for code outside screens. Until it is there, nothing moves. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export function dispatch(action: ActionSource) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

export const rootRoutes = () =>
  (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];

/** Goes to the route where it is already open, else opens it on top. */
export function navigate<Name extends RouteName>(routeName: Name, ...params: ParamsArgument<Name>) {
  goTo(routeName, params[0]);
}

function goTo(routeName: RouteName, params?: object | null) {
  dispatch(CommonActions.navigate(routeName, params ?? undefined, { pop: true }));
}

/** Opens the route above the page in front; if it is that page, it takes the new parameters. */
export function openAbove<Name extends RouteName>(
  routeName: Name,
  ...params: ParamsArgument<Name>
) {
  dispatch(CommonActions.navigate(routeName, params[0] ?? undefined));
}

/** Opens the route on top, even where it is open further down. */
export function push<Name extends RouteName>(routeName: Name, ...params: ParamsArgument<Name>) {
  dispatch(StackActions.push(routeName, params[0] ?? undefined));
}

export function replace<Name extends RouteName>(routeName: Name, ...params: ParamsArgument<Name>) {
  dispatch(StackActions.replace(routeName, params[0] ?? undefined));
}

/** Goes back to the route as it was left; where it isn't open, it takes the place of the page in front. */
export function backTo<Name extends RouteName>(routeName: Name, ...params: ParamsArgument<Name>) {
  dispatch(StackActions.popTo(routeName, params[0] ?? undefined, { merge: true }));
}

/** Opens these routes in place of all others, with the one at `index` on top. */
export function navigateReset(index: number, routes: readonly ResetRoute[]) {
  dispatch(CommonActions.reset({ index, routes: routes.slice(0, index + 1) }));
}

/** Opens the route in place of all others but the first, which stays below it as it is. */
export function navigateAboveFirst(above: ResetRoute, fallbackFirst: PlainName) {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const first = state?.routes[0];
  dispatch(
    CommonActions.reset(
      first
        ? { ...state, index: 1, routes: [first, above] }
        : { index: 1, routes: [{ name: fallbackFirst }, above] },
    ),
  );
}

/** Opens the route in place of so many on top, or of all when there are fewer. */
export function replaceTop(count: number, route: ResetRoute) {
  const state = navigationRef.isReady() && navigationRef.getRootState();
  if (!state) return;
  const below = state.routes.slice(0, -count);
  dispatch(CommonActions.reset({ ...state, index: below.length, routes: [...below, route] }));
}

/** Opens these routes above all that are open, as one step of the browser's history. */
export function navigateAbove(above: readonly ResetRoute[]) {
  const state = navigationRef.isReady() && navigationRef.getRootState();
  if (!state) return;
  const routes = [...state.routes, ...above];
  dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes }));
}

/** Also a press handler, so it takes no notice of arguments. */
export function goBack() {
  if (!navigationRef.isReady()) return;
  if (navigationRef.canGoBack()) navigationRef.goBack();
  else handleSafeGoBack();
}

export function handleNavigation(
  routeName: null | undefined,
  params?: CommonParams | null,
  sideMenuEntry?: PlainName | null,
): void;
export function handleNavigation<Name extends RouteName>(
  routeName: Name,
  ...params: ParamsArgument<Name>
): void;
export function handleNavigation(
  routeName: RouteName | null | undefined,
  params?: object | null,
  sideMenuEntry?: PlainName | null,
) {
  if (routeName !== null && routeName !== undefined) {
    goTo(routeName, params);
  } else if (!sideMenuEntry) {
    showErrorMessage('Route Name is not updated properly');
  } else if (sideMenuEntry === SCREEN_OPTIONS.SOCIAL_LOGIN.route_name) {
    goTo(SCREEN_OPTIONS.HOME.route_name, params);
  } else {
    getStore().dispatch(setSideMenuActiveAction(sideMenuEntry));
    goTo(sideMenuEntry, params);
  }
}

/** On a search engine's copy of a page the page stays as it was copied. */
export function handleReplace<Name extends RouteName>(
  routeName: Name,
  ...params: ParamsArgument<Name>
) {
  if (!isCachedCopy()) replace(routeName, ...params);
}

export const handleGoBack = () => goBack();

export const handleNavigationReset = (index: number, routes: readonly ResetRoute[]) =>
  navigateReset(index, routes);

export function handleBack<Name extends RouteName>(
  screen: ScreenHandle | null | undefined,
  fallbackRoute: Name,
  ...fallbackParams: ParamsArgument<Name>
): true | undefined {
  if (screen?.canGoBack()) {
    screen.goBack();
    return true;
  }
  if (!isCachedCopy()) dispatch(StackActions.replace(fallbackRoute, fallbackParams[0] ?? {}));
}

/** A page opened from a link doesn't stay below the screen that it leads to. */
export function leaveFor(routeName: PlainName) {
  if (rootRoutes().length > 1) handleNavigation(routeName);
  else handleReplace(routeName);
}

/**
 * Always true, so that a hardware back handler which calls it keeps the app open. With a fallback, the
 * browser's own way back isn't taken.
 */
export function handleSafeGoBack(
  screen?: ScreenHandle | null,
  fallbackRoute?: PlainName | null,
): true {
  const start = fallbackRoute ?? SCREEN_OPTIONS.HOME_SCREEN.route_name;
  if (screen?.canGoBack()) screen.goBack();
  else if (isCustomerApp()) leaveFor(fallbackRoute ?? homeRoute());
  else if (takeawayListOf().length > 0)
    handleReplace(SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name);
  else if (!isWeb()) handleReplace(LOCATION_SEARCH.name, LOCATION_SEARCH.params);
  else if (!fallbackRoute && browserPage.hasHistory()) browserPage.goBack();
  // A link has opened the page in a new tab.
  else if (getCurrentPageFromNavigation() !== start) handleReplace(start);
  return true;
}

/** Back from a takeaway's information page leads to its menu when the page was opened directly. */
export function setBackActionAsMenuScreen(
  screen: ScreenHandle | null | undefined,
  storeId: string | number | null | undefined,
  route: { readonly params?: ParamsOf<'takeaway_details'> } | null | undefined,
  takeawayList: readonly unknown[] | null | undefined,
) {
  if (screen?.canGoBack()) {
    screen.goBack();
    return;
  }
  const ownStoreId = route?.params?.storeId;
  const storeID = isValidString(ownStoreId) ? ownStoreId : storeId;
  if (isCustomerApp()) {
    leaveFor(homeRoute());
  } else if (storeID === null || storeID === undefined) {
    handleSafeGoBack();
  } else {
    const below: ResetRoute = takeawayList?.length
      ? { name: SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name }
      : LOCATION_SEARCH;
    const menu = SCREEN_OPTIONS.MENU_SCREEN.route_name;
    navigateReset(1, [below, { name: menu, params: { storeID, ...route?.params } }]);
  }
}

export const checkIfScreenInStack = (routeName: RouteName) =>
  rootRoutes().some(({ name }) => name === routeName);

export const getPreviousRouteName = (screen: ScreenHandle | null | undefined) =>
  screen ? screen.getState?.()?.routes.at(-2)?.name : null;

export const keyInFront = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

export function getCurrentPageFromNavigation(): RouteName | '' {
  const name = navigationRef.isReady() && navigationRef.getCurrentRoute()?.name;
  return isRouteName(name) ? name : '';
}

export const getCurrentPageWithoutModalFromNavigation = () =>
  rootRoutes().findLast(({ name }) => !isOverlay(name))?.name ?? null;

/** Only the marketplace app reports to the attribution service. */
export const isTPAnalyticsEnabled = () => isYumviaApp();
