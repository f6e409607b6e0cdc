/*
 * Checks that a reset whose routes were written for one layout still opens in the other, in both
 * directions. The order must stay in front, and the history below it must move into the tabs or
 * out of them.
 */
import { CommonActions, StackRouter } from '@react-navigation/native';
import { startApp } from '#/testing/startApp';

const ORDER = { name: 'order_tracking', params: { orderId: 1 } };
const HISTORY = { name: 'order_history', params: { orderId: 1 } };
const IN_TABS = { name: 'takeaway_list_screen', state: { routes: [HISTORY] } };
const OF_WIDE = ['profile_modal', 'menu_screen', 'order_history', 'order_tracking'];
const OF_NARROW = ['takeaway_list_screen', 'order_tracking'];

it.each([
  ['wide', OF_WIDE, [IN_TABS, ORDER], [HISTORY, ORDER]],
  ['narrow', OF_NARROW, [HISTORY, ORDER], [IN_TABS, ORDER]],
])(
  'a paid order opens though the site has become %s meanwhile',
  async (_, names, below, opened) => {
    await startApp({ flavour: 'customer', kind: 'site' });
    const { keepPages } = await import('./keepPages');
    const stack = StackRouter({});
    const options = { routeNames: names, routeParamList: {}, routeGetIdList: {} };
    const state = stack.getInitialState(options);
    // This payload has routes but no `routeNames`, so keepPages takes it for a press and not for a
    // page of history.
    const reset = CommonActions.reset({ index: 1, routes: below });
    // The spread of keepPages comes last, so that its handlers replace the stack's own.
    const router = { ...stack, ...keepPages(stack) };
    expect(router.getStateForAction(state, reset, options)?.routes).toMatchObject(opened);
  },
);
