import { findFocusedRoute, type InitialState } from '@react-navigation/native';
import { type Flavour, type Kind, loadBuild } from '#/testing/loadBuild';
import type { RootInputs } from '../RootStack/RouteDefinition';
import type { TabInputs } from '../Tabs/tabSet';

const NEW_USER: RootInputs = {
  isWide: false,
  isMobileBrowser: true,
  isFromDeepLinking: false,
  isAppOpen: false,
  isLandingHome: false,
  initialLocationFetched: false,
  searchedAddress: null,
  skipLocation: false,
  isSignedIn: false,
  isGuest: false,
  countryId: 1,
  isDineInQuickOrder: false,
  paymentMessage: '',
};

const NO_SWITCHES: TabInputs = {
  hasGrocery: false,
  hasOffers: true,
  isUK: true,
  showsTop10: false,
  hasTop10List: false,
  hasExtraPage: false,
};

// Which screens stand on the routes doesn't matter here.
const anyScreens = () => new Proxy({}, { get: () => () => null });

function load(flavour: Flavour, kind: Kind) {
  loadBuild({ flavour, kind });
  jest.doMock('#/Navigation/LazyScreens', anyScreens);
  jest.doMock('#/Navigation/LazyTabs', anyScreens);

  const linking: typeof import('#/K3VBaseModule/Navigation/LinkingConfig') = require('#/K3VBaseModule/Navigation/LinkingConfig');
  const routeTable: typeof import('#/K3VBaseModule/Navigation/RouteTable') = require('#/K3VBaseModule/Navigation/RouteTable');
  const rootRoutes: typeof import('../RootStack/getRootRoutes') = require('../RootStack/getRootRoutes');
  const { redirectTarget }: typeof import('../redirectAction') = require('../redirectAction');

  const { stateForVisitor }: typeof import('../stateForVisitor') = require('../stateForVisitor');
  const { tabSet, TAB_ROUTES }: typeof import('../Tabs/tabSet') = require('../Tabs/tabSet');
  const { tabTarget }: typeof import('../Tabs/tabTarget') = require('../Tabs/tabTarget');

  const records = [false, true].map((isLandingHome) => ({
    wide: linking.tabletLinking(isLandingHome),
    narrow: linking.mobileLinking(isLandingHome),
  }));
  function linkingFor(isWide: boolean, isLandingHome: boolean) {
    const record = records[Number(isLandingHome)];
    if (!record) throw new Error('No such linking record');
    return isWide ? record.wide : record.narrow;
  }

  return {
    redirectTarget,
    tabTarget,
    /** The tabs by kind; what isn't given is as where no switch is set. */
    tabsFor: (inputs: Partial<TabInputs>) => tabSet({ ...NO_SWITCHES, ...inputs }).join(' '),
    /** Names of the root stack's routes; what isn't given is as for a new user on a phone. */
    routesFor(inputs: Partial<RootInputs>): string[] {
      const { screens, modals, hybrids } = rootRoutes.getRootRoutes({ ...NEW_USER, ...inputs });
      return [...screens, ...modals, ...hybrids].map(
        ({ route }) => routeTable.SCREEN_OPTIONS[route].route_name,
      );
    },
    pathOf(state: InitialState, isWide = false, isLandingHome = false) {
      const { getPathFromState, config } = linkingFor(isWide, isLandingHome);
      return getPathFromState(state, config);
    },
    /** What an address opens for somebody: the routes from the root to the one in front. */
    openedBy(path: string, inputs: Partial<RootInputs> = {}) {
      const visitor = { ...NEW_USER, ...inputs };
      const { getStateFromPath, config } = linkingFor(visitor.isWide, visitor.isLandingHome);
      const tabs = visitor.isWide ? [] : tabSet(NO_SWITCHES).map((kind) => TAB_ROUTES[kind]);
      const state = stateForVisitor(getStateFromPath(path, config), visitor, tabs);
      const [top] = state?.routes ?? [];
      return [top?.name, top?.state?.routes[0]?.name].filter(Boolean).join(' ');
    },
    /** The route that an address opens while an item's overlay is in front. */
    readOverItem(path: string) {
      const { getStateFromPath, config } = linking.tabletLinking(false, 1, true);
      const state = getStateFromPath(path, config);
      return state && findFocusedRoute(state);
    },
    /** The route that an address opens. */
    read(path: string, isWide = false, isLandingHome = false) {
      const { getStateFromPath, config } = linkingFor(isWide, isLandingHome);
      const state = getStateFromPath(path, config);
      return state && findFocusedRoute(state);
    },
  };
}

const builds = new Map<string, ReturnType<typeof load>>();

/** The navigation modules as one build of the app has them. */
export function buildOf(flavour: Flavour, kind: Kind) {
  const key = `${flavour} ${kind}`;
  const build = builds.get(key) ?? load(flavour, kind);
  builds.set(key, build);
  return build;
}
