/*
 * Checks where the navigation service leads in different builds, by the actions it sends instead
 * of by a real navigator. A test sets the open routes in `mockRoutes`, gets the service from
 * `service()` and reads what `mockDispatch` has received. Navigator and store share that one mock,
 * so the order between their calls can be checked too.
 */
import { type Build, loadBuild } from '#/testing/loadBuild';
import type * as Service from './NavigationService';

/**
 * Jest lifts `jest.mock` above these lines and lets its factories use outer variables only when
 * their names begin with "mock".
 */
const mockDispatch = jest.fn();
const mockShowError = jest.fn();
/**
 * Read anew at each call of the fake container, so a test may replace it after the service is
 * loaded.
 */
let mockRoutes: { name: string }[] = [];

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  createNavigationContainerRef: () => ({
    isReady: () => true,
    canGoBack: () => mockRoutes.length > 1,
    getRootState: () => ({ routes: mockRoutes }),
    getCurrentRoute: () => mockRoutes.at(-1),
    goBack: () => mockDispatch('goBack'),
    // Takes the action apart, so a replace is recorded as "REPLACE" and its payload, without the
    // other fields.
    dispatch: ({ type, payload }: { type: string; payload: object }) => mockDispatch(type, payload),
  }),
}));
jest.mock('#/K3VBaseModule/Messages/FlashMessages', () => ({ showErrorMessage: mockShowError }));

interface Situation extends Build {
  readonly takeawayList?: readonly object[];
  readonly hasHistory?: boolean;
}

const mockBrowserBack = jest.fn();

/**
 * The build is set first and the service required last, since its answers depend on flavour and
 * platform. The browser page is changed in place, as the service holds the same object.
 */
function service({ takeawayList = [], hasHistory = true, ...build }: Situation): typeof Service {
  loadBuild(build);
  Object.assign(require('#/platform/page/browserPage').browserPage, {
    goBack: mockBrowserBack,
    hasHistory: () => hasHistory,
  });
  const { setStore } = require('#/K3VBaseModule/Store/getStore');
  const state = { takeawayListReducer: { takeawayList } };
  setStore({ getState: () => state, dispatch: mockDispatch });
  return require('./NavigationService');
}

beforeEach(() => {
  // A single route means that `canGoBack` is false, which sends `goBack` on to its fallbacks.
  mockRoutes = [{ name: 'basket' }];
  jest.clearAllMocks();
});

describe('back with nothing below', () => {
  const list = [{ id: 1 }];

  // The customer app goes by platform alone. Otherwise a filled takeaway list decides before the
  // platform is asked, so "market" gives the same screen on both.
  it.each([
    ['customer', 'phone', [], 'home'],
    ['customer', 'site', [], 'menu_screen'],
    ['market', 'phone', list, 'takeaway_list_screen'],
    ['market', 'site', list, 'takeaway_list_screen'],
    ['franchise', 'phone', [], 'location_search_modal'],
  ] as const)(
    'in %s on %s, with the takeaways %o, leads to %s',
    (flavour, kind, takeawayList, name) => {
      const { goBack } = service({ flavour, kind, takeawayList });
      goBack();
      expect(mockDispatch).toHaveBeenCalledTimes(1);
      expect(mockDispatch).toHaveBeenCalledWith('REPLACE', expect.objectContaining({ name }));
    },
  );

  it('on a site without takeaways leads to the page before', () => {
    const { handleSafeGoBack } = service({ flavour: 'market', kind: 'site' });
    expect(handleSafeGoBack()).toBe(true);
    expect(mockBrowserBack).toHaveBeenCalledTimes(1);
    expect(mockDispatch).not.toHaveBeenCalled();
  });

  it('on a site leads to its start from a page that a link has opened in a new tab', () => {
    const { handleSafeGoBack } = service({ flavour: 'market', kind: 'site', hasHistory: false });
    handleSafeGoBack();
    const start = expect.objectContaining({ name: 'home_screen' });
    expect(mockDispatch.mock.calls).toEqual([['REPLACE', start]]);
    // Which has nothing behind it.
    mockRoutes = [{ name: 'home_screen' }];
    // The start is now in front itself, so no second replace is added to the one call.
    handleSafeGoBack();
    expect(mockDispatch).toHaveBeenCalledTimes(1);
  });

  it('on a page about a takeaway leads to its menu, over the search', () => {
    const { setBackActionAsMenuScreen } = service({ flavour: 'market', kind: 'phone' });
    // The route's own id 9 wins over the argument 7, and the empty list puts the search below the
    // menu.
    setBackActionAsMenuScreen(null, 7, { params: { storeId: 9, town: 'leeds' } }, []);
    const [type, { routes }] = mockDispatch.mock.calls[0] ?? [];
    expect(type).toBe('RESET');
    expect(routes).toMatchObject([
      { name: 'location_search_modal', params: { viewType: 'search_takeaway' } },
      { name: 'menu_screen', params: { storeID: 9, town: 'leeds' } },
    ]);
  });
});

it('goes one step back where there is one', () => {
  mockRoutes = [{ name: 'menu_screen' }, { name: 'basket' }];
  service({ flavour: 'market', kind: 'phone' }).goBack();
  expect(mockDispatch.mock.calls).toEqual([['goBack']]);
});

it('opens a side-menu entry in place of a missing route, and tells of none', () => {
  const { handleNavigation } = service({ flavour: 'market', kind: 'phone' });
  // Navigation calls are shown by the name in their payload; a store action comes without a second
  // argument and so appears whole.
  const opened = () => mockDispatch.mock.calls.map(([type, payload]) => payload?.name ?? type);
  handleNavigation(null, null, 'social_login_modal');
  expect(opened()).toEqual(['home']);
  // The side menu's active entry is set in the store before the screen is opened.
  handleNavigation(undefined, null, 'wallet');
  expect(opened()).toEqual([
    'home',
    { type: 'set_active_side_menu', activeMenu: 'wallet' },
    'wallet',
  ]);
  handleNavigation(null);
  expect(mockShowError).toHaveBeenCalledWith('Route Name is not updated properly');
});

it('finds the screen under all overlays', () => {
  mockRoutes = [{ name: 'menu_screen' }, { name: 'basket' }, { name: 'driver_tip_modal' }];
  const { getCurrentPageWithoutModalFromNavigation, checkIfScreenInStack } = service({
    flavour: 'market',
    kind: 'site',
  });
  // The search runs from the top down: the tip overlay is skipped and the basket is the first page
  // met.
  expect(getCurrentPageWithoutModalFromNavigation()).toBe('basket');
  expect(checkIfScreenInStack('menu_screen')).toBe(true);
  mockRoutes = [{ name: 'alert_modal' }];
  expect(getCurrentPageWithoutModalFromNavigation()).toBeNull();
});
