/*
 * Calls leaveOrder with made-up stacks of open routes and compares, as one string, what it did.
 * The helper leave plants the route names, hands in a navigation object that records going back,
 * and joins that record with what the app reports as opened. Signed-in users, guests, phone apps
 * and site flavours then run through it, so the expected strings together pin down the order of
 * the branches in leaveOrder.
 */
import { inFront } from '#/testing/drawInApp';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { getTakeawayListSuccessAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import type { leaveOrder } from './orderBack';

type Page = Parameters<typeof leaveOrder>[0];

const ORDER = { id: 1 };

/** Presses back where these routes are open, and tells where that leads. */
async function leave(app: App, names: readonly string[], page: Partial<Page> = {}) {
  // leaveOrder finds the open routes through rootRoutes(), not in its arguments, so they have to
  // be planted on the navigation ref before it is called.
  const { navigationRef } = await import('#/K3VBaseModule/Navigation/NavigationService');
  const routes = names.map((name) => ({ name, key: name }));
  Object.assign(navigationRef, { getRootState: () => ({ routes }) });
  const { leaveOrder } = await import('./orderBack');
  const steps: string[] = [];
  const navigation = {
    ...inFront,
    // One name means nothing lies below: a signed-in user with only order_tracking then gets the
    // list of orders instead of a step back.
    canGoBack: () => names.length > 1,
    goBack: () => void steps.push('back'),
  };
  const route = { key: 'order', name: 'order_tracking' } as const;
  // The page comes last in the spread, so a case can replace the order or isWide, which is false
  // otherwise.
  leaveOrder({ navigation, route, order: ORDER, isWide: false, ...page }, app.store);
  // Going back is written before whatever was opened, and empty parts drop out: a mere step back
  // reads "back", while a step back followed by a replacement reads "back =
  // location_search_modal".
  return [...steps, app.opened()].filter(Boolean).join(' ');
}

it.each<[string, string[], Partial<Page>, string]>([
  [
    'the orders of a wide page',
    ['takeaway_list_screen', 'order_tracking'],
    { isWide: true },
    'order_history',
  ],
  ['the list that it was opened from', ['takeaway_list_screen', 'order_tracking'], {}, 'back'],
  ['the wallet alone', ['wallet', 'transaction_details_screen', 'order_tracking'], {}, '[wallet]'],
  ['the search', ['location_fetch_screen', 'order_tracking'], {}, 'back = location_search_modal'],
  [
    'the event',
    ['home', 'order_tracking'],
    { order: { ...ORDER, isEventOrder: true } },
    'eventorder',
  ],
  // The browser's own way back would be the bank's page.
  ['the orders', ['order_tracking'], {}, 'takeaway_list_screen/order_history'],
])('back leads to %s', async (_, names, page, expected) => {
  const app = await startApp({ kind: 'site' });
  await app.signIn();
  expect(await leave(app, names, page)).toBe(expected);
});

// The branch for event orders asks for the web, so here the order falls through to the last one,
// which can go back because home lies below.
it('back leads a phone’s app from an event’s order to where it came from: the event has ended', async () => {
  const app = await startApp({ flavour: 'customer' });
  const page = { order: { ...ORDER, isEventOrder: true } };
  expect(await leave(app, ['home', 'order_tracking'], page)).toBe('back');
});

// A guest skips both branches for signed-in users and ends at the safe way back, which is handed
// home_screen, or null in the customer flavour.
it.each<[Launch['flavour'], string]>([
  ['market', 'home_screen'],
  ['franchise', 'home_screen'],
  ['customer', 'menu_screen'],
])(
  'back leads a guest of the %s site to its start, not to the bank’s page',
  async (flavour, start) => {
    const app = await startApp({ kind: 'site', flavour });
    expect(await leave(app, ['order_tracking'])).toBe(`= ${start}`);
    expect(await leave(app, ['takeaway_list_screen', 'order_tracking'])).toContain('back');
  },
);

it('back leads a guest to the takeaways that he has searched', async () => {
  const app = await startApp({ kind: 'site' });
  // leaveOrder doesn't read this list itself; the store alone turns the result from the start page
  // to the list.
  app.store.dispatch(getTakeawayListSuccessAction({ payload: [{ id: 1 }] }));
  expect(await leave(app, ['order_tracking'])).toBe('= takeaway_list_screen');
});
