import { buildOf } from './testing/buildOf';

const TABS = 'takeaway_list_screen';

describe('a call whose route the root stack lacks', () => {
  it.each([
    ['YUMVIA', 'android', 'home', true, { name: TABS, params: { screen: 'home' } }],
    ['YUMVIA', 'android', 'home_screen', true, { name: TABS, params: { screen: 'home' } }],
    ['CUSTOMER', 'web', 'home', true, { name: TABS, params: { screen: 'menu_screen' } }],
    ['CUSTOMER', 'android', 'home', false, { name: 'menu_screen' }],
    ['YUMVIA', 'web', 'home', false, { name: 'home_screen' }],
    ['CUSTOMER', 'android', 'total_savings', true, undefined],
  ] as const)('in %s on %s: %s, tabs %s', (flavour, word, name, hasTabs, target) => {
    const { redirectTarget, routesFor } = buildOf(flavour, word);
    expect(redirectTarget({ name }, routesFor({ isWide: !hasTabs }), hasTabs)).toEqual(target);
  });

  it('opens a site’s start page until the tabs are open', () => {
    const { redirectTarget, routesFor } = buildOf('YUMVIA', 'web');
    const opened = (areTabsOpen: boolean) =>
      redirectTarget({ name: 'home' }, routesFor({}), true, areTabsOpen)?.name;
    expect([opened(false), opened(true)]).toEqual(['home_screen', TABS]);
  });

  it('reaches the menu tab with its parameters', () => {
    const { redirectTarget, routesFor } = buildOf('CUSTOMER', 'android');
    const params = { isFromReOrder: true };
    expect(redirectTarget({ name: 'menu_screen', params }, routesFor({}), true)).toEqual({
      name: TABS,
      params: { screen: 'menu_screen', params },
    });
  });
});
