import {
  findFocusedRoute,
  getPathFromState,
  getStateFromPath,
  type InitialState,
  type ParamListBase,
  type PathConfigMap,
} from '@react-navigation/native';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isOverlay, SCREEN_OPTIONS } from '../RouteTable';

type Route = InitialState['routes'][number];
/** Screen names with their paths, in the form that the navigation kit reads. */
export type LinkingConfig = { readonly screens: PathConfigMap<ParamListBase> };

const S = SCREEN_OPTIONS;
const PLACE = ['lat', 'lng'];

/** The query parameters that stay in a site's address, by the route on top; "referral" always does. */
export const ExpectedParams = (): Readonly<Record<string, readonly string[] | undefined>> => ({
  [S.TAKEAWAY_LIST_SCREEN.route_name]: PLACE,
  [S.OFFERS.route_name]: PLACE,
  [S.TOP_10_LIST.route_name]: PLACE,
  [S.TOP_10_TA_LIST_SCREEN.route_name]: PLACE,
  [S.MENU_SCREEN.route_name]: ['shimmer', 'prerendering', 'group_id', 'group_order'],
  [S.HOME_SCREEN.route_name]: isCustomerApp() ? ['preview', 't', 'prerendering'] : [],
  [S.CHAT.route_name]: ['data'],
});

/** The query with only the named parameters, or the empty text when none is left. */
export function removeRetainUrlParams(query: string, kept: readonly string[] = []): string {
  const parameters = query
    .replace(/^\?/, '')
    .split('&')
    .filter((parameter) => {
      const [name = '', value] = parameter.split('=');
      // A position that isn't known comes as its bare name.
      const isEmpty = value === 'null' || (value === undefined && PLACE.includes(name));
      return (name === 'referral' || kept.includes(name)) && !isEmpty;
    });
  return parameters.length > 0 ? `?${parameters.join('&')}` : '';
}

/**
 * The address as the browser shows it. It stays encoded: a "%", "#" or "?" in a name would
 * otherwise read back as something else.
 */
export function removeQueryParamsFromUrl(address: string, topRoute: string): string {
  const [path = ''] = address.split('?');
  const whole = address.slice(path.length);
  const query = isWeb() ? removeRetainUrlParams(whole, ExpectedParams()[topRoute]) : whole;
  return `${path.replace(/(.)\/$/, '$1')}${query}`;
}

/** What is open below an overlay; the address stays that of this screen. */
function belowOverlays(routes: readonly Route[]): Route | undefined {
  const top = routes.at(-1);
  if (!top || !isOverlay(top.name)) return undefined;
  const below = routes[routes.findIndex(({ name }) => isOverlay(name)) - 1];
  // An item that was opened without its category has none.
  const hasOwnAddress =
    isCustomerApp() &&
    top.name === S.NEW_MENU_ITEM_DETAIL_SCREEN.route_name &&
    top.params &&
    'itemName' in top.params &&
    below?.name !== S.BASKET.route_name;
  return hasOwnAddress ? undefined : below;
}

const NESTED_TARGET = ['screen', 'params', 'initial', 'state', 'path', 'pop', 'merge'];

/** The parameters of the route that holds the tabs, but for those that say which tab to open. */
export const withoutTabTarget = (params: object = {}) =>
  Object.fromEntries(Object.entries(params).filter(([key]) => !NESTED_TARGET.includes(key)));

/** Screens are handed records and functions, which no address can carry. */
const plainParams = (params: object = {}, kept: readonly string[] = []) =>
  Object.fromEntries(
    Object.entries(params).filter(([key, value]) => Object(value) !== value || kept.includes(key)),
  );

/** Parameters given to the route that holds the tabs are meant for the tab that is open. */
function withTabParams(route: Route, config: LinkingConfig | undefined): Route {
  // The single takeaway's custom page shows the same tabs under another name.
  const isOtherName =
    route.name === S.CUSTOMER_CUSTOM_SCREEN.route_name &&
    (route.state || !config?.screens[route.name]);
  const name = isOtherName ? S.TAKEAWAY_LIST_SCREEN.route_name : route.name;
  if (name !== S.TAKEAWAY_LIST_SCREEN.route_name || !route.state) return { ...route, name };
  const routes = route.state.routes.map((tab) => ({
    ...tab,
    params: plainParams({ ...tab.params, ...withoutTabTarget(route.params) }),
  }));
  return { ...route, name, state: { ...route.state, routes } as InitialState };
}

/** The address that opened a route, while the route still shows what that address names. */
function openedAt(route: Route, config: LinkingConfig | undefined): string | undefined {
  const focused = findFocusedRoute({ routes: [route] });
  if (!focused?.path) return undefined;
  const read = getStateFromPath(focused.path, config);
  const named = read && findFocusedRoute(read);
  const isSame =
    named?.name === focused.name && JSON.stringify(named.params) === JSON.stringify(focused.params);
  return isSame ? focused.path : undefined;
}

/**
 * The page of a payment link has the link's own address: loaded anew, it opens again, and a bank's
 * page leads back to it. Parameters wouldn't do, since anybody can write them into an address.
 */
function linkOf({ name, params }: Route): string | undefined {
  if (name !== S.PBL_PAGE_PAYMENT.route_name || !params) return undefined;
  const { appLink, url = appLink } = params as { appLink?: unknown; url?: unknown };
  return typeof url === 'string' ? /^(?:https?:\/\/[^/]+)?(\/[^/].*)$/.exec(url)?.[1] : undefined;
}

/** The web address of what is open. */
export function getCustomPathFromState(
  state: InitialState | undefined,
  config?: LinkingConfig,
): string {
  const top = state?.routes.at(-1);
  if (!top) return '/';
  const below = belowOverlays(state?.routes ?? []);
  const opened = below && openedAt(below, config);
  if (opened) return opened;
  const shown = below ?? top;
  const link = linkOf(shown);
  if (link) return link;
  // This tab has no path: its name would read back as a parameter, and grow with each reload.
  const isHomeTab = findFocusedRoute({ routes: [shown] })?.name === S.HOME.route_name;
  if (isHomeTab && isCustomerApp() && !isWeb()) return '/';
  const route = withTabParams(shown, config);
  const holdsTabs = route.name === S.TAKEAWAY_LIST_SCREEN.route_name;
  // A push names an order without its takeaway. The kit converts only parameters that are there.
  const params = {
    storeID: undefined,
    ...plainParams(route.params, holdsTabs ? NESTED_TARGET : []),
  };
  const address = getPathFromState({ routes: [{ ...route, params }] }, config);
  return removeQueryParamsFromUrl(address.replace(/\/(#|%23)(?=\?|$)/, ''), shown.name);
}
