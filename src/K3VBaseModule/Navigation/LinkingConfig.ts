import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { COUNTRY_ID } from '#/K3VBaseModule/Config/CountryConfig';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { hasPlacePages } from './hasPlacePages';
import { dropParamsOfApp } from './Linking/dropParamsOfApp';
import { getCustomPathFromState, type LinkingConfig } from './Linking/getCustomPathFromState';
import { ownNameRoutes } from './Linking/OwnNamePaths';
import {
  allLocationsCuisines,
  config,
  customerItemScreen,
  type ScreenPaths,
  WITHOUT_ADDRESS,
} from './Linking/ScreenPaths';
import { SCREEN_OPTIONS } from './RouteTable';

export type CountryId = number | string | null | undefined;

const S = SCREEN_OPTIONS;

const placePath = (word: string) => `${word}/:town?/:postcode?`;

const customerTabs = (isLandingHome: boolean): ScreenPaths => ({
  [S.MENU_SCREEN.route_name]: isLandingHome ? 'order-now/:categoryName?' : '',
  [S.ACCOUNT.route_name]: 'account',
  [S.EXTRA_SCREEN.route_name]: 'extra-page',
  ...(isLandingHome ? {} : { [S.CUSTOMER_CUSTOM_SCREEN.route_name]: 'order-now' }),
});

const marketplaceTabs = (isSimpleListing: boolean): ScreenPaths => ({
  [S.HOME.route_name]: isSimpleListing ? '' : placePath('location'),
  [S.OFFERS.route_name]: placePath('offers'),
  [S.ORDER_HISTORY.route_name]: 'orderHistory',
  [S.ACCOUNT.route_name]: 'account',
  [S.GROCERY.route_name]: placePath('grocery'),
  [S.TOP_10_LIST.route_name]: placePath('top10-list'),
  [S.EXTRA_SCREEN.route_name]: 'extra-page',
});

/**
 * On phones any other single word opens the start, too; on the web it may be a short link. The tabs
 * follow only "home": "/york/offers/info" is the page of a takeaway called "Offers".
 */
const startPath = () => ({
  path: ':home(home)?',
  ...(!isWeb() && { alias: [':home'] }),
  // Or the address of each tab would begin with it from then on.
  parse: { home: () => undefined },
});

function sharedPaths(
  isLandingHome: boolean,
  countryId: CountryId,
  isItemInFront: boolean,
): ScreenPaths {
  return {
    ...config(),
    [S.HOME_SCREEN.route_name]: isCustomerApp() && !isLandingHome ? 'about' : '',
    ...(isCustomerApp() && isLandingHome ? { [S.CUSTOMER_CUSTOM_SCREEN.route_name]: 'about' } : {}),
    ...(hasPlacePages(countryId) ? allLocationsCuisines : {}),
    ...customerItemScreen(isItemInFront),
  };
}

function mobilePaths(
  isLandingHome: boolean,
  countryId: CountryId = COUNTRY_ID.UK,
  isSimpleListing = false,
  isItemInFront = false,
): ScreenPaths {
  const shared = sharedPaths(isLandingHome, countryId, isItemInFront);
  if (isCustomerApp()) {
    const start = isLandingHome ? startPath() : { path: '' };
    return {
      [S.TAKEAWAY_LIST_SCREEN.route_name]: { ...start, screens: customerTabs(isLandingHome) },
      ...shared,
    };
  }
  // Orders are only a tab here; offers are a screen of their own too, as the tab may be missing.
  const { [S.ORDER_HISTORY.route_name]: _, ...atRoot } = shared;
  return {
    [S.TAKEAWAY_LIST_SCREEN.route_name]: {
      ...startPath(),
      screens: marketplaceTabs(isSimpleListing),
    },
    ...atRoot,
    [S.OFFERS.route_name]: placePath('offers'),
  };
}

const tabletPaths = (
  isLandingHome: boolean,
  countryId: CountryId = COUNTRY_ID.UK,
  isItemInFront = false,
): ScreenPaths => ({
  ...(isCustomerApp()
    ? customerTabs(isLandingHome)
    : {
        [S.TAKEAWAY_LIST_SCREEN.route_name]: placePath('location'),
        [S.OFFERS.route_name]: placePath('offers'),
        [S.ACCOUNT.route_name]: 'account',
        [S.GROCERY.route_name]: placePath('grocery'),
        [S.TOP_10_LIST.route_name]: placePath('top10-list'),
      }),
  ...sharedPaths(isLandingHome, countryId, isItemInFront),
  // As in the narrow layout, whose links may be opened here.
  ...(!isCustomerApp() && { [S.HOME_SCREEN.route_name]: { path: '', alias: ['home'] } }),
});

const completeConfig = (paths: ScreenPaths): LinkingConfig => ({
  screens: {
    ...Object.fromEntries(ownNameRoutes(paths).map((name) => [name, name])),
    ...paths,
  } as LinkingConfig['screens'],
});

/** Links of other senders have an underscore there. */
const OTHER_SPELLING = [
  /^\/?report-missing-item_screen(?=\/)/,
  '/report-missing-item-screen',
] as const;

function linkingOf(paths: ScreenPaths) {
  const takeNoParams: readonly string[] = [
    ...ownNameRoutes(paths),
    S.ADD_ADDRESS_FORM_SCREEN.route_name,
  ];
  return {
    // Links reach the app through the dispatcher, which does more than open a screen.
    prefixes: [],
    getInitialURL: () => null,
    subscribe: () => () => {},
    config: completeConfig(paths),
    getPathFromState: getCustomPathFromState,
    getStateFromPath(address: string, config: LinkingConfig | undefined) {
      // A phone app without a link starts on the screen that its state asks for.
      const home = () => (isWeb() ? getStateFromPath('/', config) : undefined);
      if (address === '/') return home();
      // Shown again, a path that begins with "//" would name another site.
      const path = address.replace(/^\/{2,}/, '/').replace(...OTHER_SPELLING);
      const state = getStateFromPath(path, config);
      const route = state && findFocusedRoute(state);
      if (!route) return state;
      if (WITHOUT_ADDRESS.includes(route.name)) return home();
      // Only a payment brings the bank's page; without it, one goes on from the basket.
      if (route.name === S.WEBVIEW_PAYMENT.route_name) return getStateFromPath('/basket', config);
      // These screens take no parameters from an address: anybody can write one.
      if (takeNoParams.includes(route.name))
        return getStateFromPath(path.split('?')[0] ?? '', config);
      dropParamsOfApp(route.params);
      return state;
    },
  } satisfies LinkingOptions<ParamListBase>;
}

type MobileInputs = Parameters<typeof mobilePaths>;
type TabletInputs = Parameters<typeof tabletPaths>;

/** For phones and narrow web pages. Build a new one only when an input changes. */
export const mobileLinking = (...inputs: MobileInputs) => linkingOf(mobilePaths(...inputs));
export const mobileConfig = (...inputs: MobileInputs) => completeConfig(mobilePaths(...inputs));

/** For landscape tablets and wide web pages. */
export const tabletLinking = (...inputs: TabletInputs) => linkingOf(tabletPaths(...inputs));
export const tabletConfig = (...inputs: TabletInputs) => completeConfig(tabletPaths(...inputs));

/** Path and query of a link. */
export function removeHostFromUrl(link: string): string {
  const [start] = /^[^/?#]*:\/\/[^/?#]*/.exec(link) ?? [];
  if (start === undefined) return link;
  const rest = link.slice(start.length);
  return rest.startsWith('/') ? rest : `/${rest}`;
}
