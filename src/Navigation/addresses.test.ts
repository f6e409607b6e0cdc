import { findFocusedRoute, type InitialState } from '@react-navigation/native';
import type { BuildKeys } from '#/platform/buildKeyTable';
import type { RootInputs } from './RootStack/RouteDefinition';

type Flavour = BuildKeys['APP_TYPE'];
type PlatformWord = BuildKeys['PLATFORM_WORD'];

// Which screens stand there doesn't matter here.
jest.mock('./LazyScreens', () => new Proxy({}, { get: () => () => null }));
jest.mock('./LazyTabs', () => new Proxy({}, { get: () => () => null }));

/** The navigation modules as one build of the app has them. */
function buildOf(APP_TYPE: Flavour, PLATFORM_WORD: PlatformWord) {
  jest.resetModules();
  jest.doMock('#/platform/buildKeys', () => {
    const { buildKeys } = jest.requireActual('#/platform/buildKeys');
    return { buildKeys: { ...buildKeys, APP_TYPE, PLATFORM_WORD } };
  });
  const linking: typeof import('#/K3VBaseModule/Navigation/LinkingConfig') = require('#/K3VBaseModule/Navigation/LinkingConfig');
  const { getRootRoutes }: typeof import('./RootStack/getRootRoutes') = require('./RootStack/getRootRoutes');
  const { SCREEN_OPTIONS }: typeof import('#/K3VBaseModule/Navigation/RouteTable') = require('#/K3VBaseModule/Navigation/RouteTable');
  const linkingFor = (isWide: boolean, isLandingHome = false) =>
    isWide ? linking.tabletLinking(isLandingHome) : linking.mobileLinking(isLandingHome);
  return {
    ...linking,
    linkingFor,
    routesFor(inputs: Partial<RootInputs>) {
      const { screens, modals, hybrids } = getRootRoutes({ ...NEW_USER, ...inputs });
      return [...screens, ...modals, ...hybrids].map(({ route }) => SCREEN_OPTIONS[route].route_name);
    },
    pathOf(state: InitialState, isWide = false, isLandingHome = false) {
      const { getPathFromState, config } = linkingFor(isWide, isLandingHome);
      return getPathFromState(state, config);
    },
    read(path: string, isWide = false, isLandingHome = false) {
      const { getStateFromPath, config } = linkingFor(isWide, isLandingHome);
      const state = getStateFromPath(path, config);
      return state && findFocusedRoute(state);
    },
  };
}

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

const PARAMS = {
  orderId: '987',
  storeID: 1234,
  town: 'leeds',
  slug_name: 'pizza-palace',
  categoryName: 'pizzas',
  subCategoryName: 'hot',
  itemName: 'fifty % off?',
  itemId: '7',
  policyname: 'analytics',
  selectedCuisines: 'indian',
  locationinfo: 'york',
  token: 'abc',
};

const FLAVOURS: readonly Flavour[] = ['YUMVIA', 'FRANCHISE', 'CUSTOMER'];
const BUILDS = FLAVOURS.flatMap((flavour) =>
  (['web', 'android'] as const).flatMap((word) =>
    [false, true].map((isWide) => ({ flavour, word, isWide })),
  ),
);

describe('addresses', () => {
  it.each(BUILDS)('open the same screen again: $flavour, $word, wide $isWide', (build) => {
    const { routesFor, pathOf, read } = buildOf(build.flavour, build.word);
    const { isWide, word } = build;
    const names = new Set([
      ...routesFor({ isWide }),
      ...routesFor({ isWide, isSignedIn: true, isFromDeepLinking: true }),
    ]);
    const lost = [...names]
      // A phone app's address never leads to an overlay alone.
      .filter((name) => word === 'web' || !name.includes('modal'))
      .map((name) => {
        const path = pathOf({ routes: [{ name, params: PARAMS }] }, isWide);
        return { name, path, opens: read(path, isWide)?.name };
      })
      .filter(({ name, opens }) => name !== opens);
    expect(lost).toEqual([]);
  });
});
