/*
 * Checks where `redirectTarget` sends a name, with the root's route names taken from a real build
 * of the same flavour. The table covers start names, with and without tabs, and a name that is
 * neither a start nor a tab and so gives undefined.
 */
import { buildOf } from './testing/buildOf';

const TABS = 'takeaway_list_screen';

describe('a call whose route the root stack lacks', () => {
  it.each([
    ['market', 'phone', 'home', true, { name: TABS, params: { screen: 'home' } }],
    ['market', 'phone', 'home_screen', true, { name: TABS, params: { screen: 'home' } }],
    ['customer', 'site', 'home', true, { name: TABS, params: { screen: 'menu_screen' } }],
    ['customer', 'phone', 'home', false, { name: 'menu_screen' }],
    ['market', 'site', 'home', false, { name: 'home_screen' }],
    ['customer', 'phone', 'total_savings', true, undefined],
  ] as const)('in %s on %s: %s, tabs %s', (flavour, kind, name, hasTabs, target) => {
    const { redirectTarget, routesFor } = buildOf(flavour, kind);
    // A wide layout stands for one without tabs. As the fourth argument is left out, the tabs
    // count as open whenever there are any.
    expect(redirectTarget({ name }, routesFor({ isWide: !hasTabs }), hasTabs)).toEqual(target);
  });

  it('opens a site’s start page until the tabs are open', () => {
    const { redirectTarget, routesFor } = buildOf('market', 'site');
    const opened = (areTabsOpen: boolean) =>
      redirectTarget({ name: 'home' }, routesFor({}), true, areTabsOpen)?.name;
    expect([opened(false), opened(true)]).toEqual(['home_screen', TABS]);
  });

  it('reaches the menu tab with its parameters', () => {
    const { redirectTarget, routesFor } = buildOf('customer', 'phone');
    const params = { isFromReOrder: true };
    // The parameters move one level down, beside `screen`, so that they reach the tab and not the
    // list screen.
    expect(redirectTarget({ name: 'menu_screen', params }, routesFor({}), true)).toEqual({
      name: TABS,
      params: { screen: 'menu_screen', params },
    });
  });
});
