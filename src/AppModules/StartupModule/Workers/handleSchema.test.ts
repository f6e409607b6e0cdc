/*
 * Tests which blocks of structured data the head of a marketplace page holds on each route.
 * openMarketplace puts a Map in place of the real head, so the test can read the ids and the
 * parsed JSON. All steps share one app, one store and one head, and each builds on what the one
 * before has left, so their order matters.
 */
import {
  getSchemaAction,
  setInitialWebConfig,
  storeConfigResponseAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { startApp } from '#/testing/startApp';

type Block = Readonly<Record<string, unknown>>;

/**
 * Has two Monday slots and no rating; the expectations on hours and aggregateRating rest on both.
 */
const store = {
  name: 'Bella',
  slug_name: 'bella',
  town: 'York',
  currency: 1,
  show_delivery: 1,
  opening_hours: { advanced: { Delivery: { MON: ['11:00 - 14:00', '17:00 - 23:00'] } } },
};

/** A site's page whose head shows the structured data that was written into it. */
async function openMarketplace() {
  const head = new Map<string, Block>();
  const { pageDocument } = jest.requireActual('#/platform/page/pageDocument');
  const own = {
    ...pageDocument,
    // Parsing at this point makes a block of invalid JSON throw instead of being kept as text.
    writeScript: (id: string, _type: string, json: string) => void head.set(id, JSON.parse(json)),
    removeFromHead: (id: string) => void head.delete(id),
  };
  // jest.doMock is not hoisted and affects only modules loaded afterwards, so it has to come
  // before startApp.
  jest.doMock('#/platform/page/pageDocument', () => ({ pageDocument: own }));
  const app = await startApp({ kind: 'site' });
  const show = async (route: string, list?: unknown) => {
    app.store.dispatch(getSchemaAction(route, list));
    await app.pass(1000);
    // Sorted, so that the expectations don't depend on the order in which the blocks are written.
    return [...head.keys()].sort();
  };
  return { app, head, show };
}

it('describes each page of the marketplace', async () => {
  const { app, head, show } = await openMarketplace();
  app.store.dispatch(setInitialWebConfig({ franchise: { name: 'Yumvia' } }));
  const everywhere = ['org_schema', 'search_schema', 'website_schema'];
  await show('home_screen');
  expect(await show('home_screen')).toEqual(['faq_schema', ...everywhere]);

  // The middle entry has no banner, so three takeaways give two list elements.
  const list = [{ banner_url: 'https://a.test/1.png' }, {}, { banner_url: 'https://a.test/2.png' }];
  expect(await show('takeaway_list_screen', list)).toEqual([
    ...everywhere.slice(0, 2),
    'top_restaurants_schema',
    'website_schema',
  ]);
  expect(head.get('top_restaurants_schema')?.itemListElement).toHaveLength(2);

  app.store.dispatch(storeConfigResponseAction(store));
  expect(await show('takeaway_details')).toEqual([
    ...everywhere.slice(0, 2),
    'takeaway_breadcrumbs_schema',
    'takeaway_schema',
    'website_schema',
  ]);
  // The slots 11:00 to 14:00 and 17:00 to 23:00 come out as one span, from the first opening to
  // the last closing.
  expect(head.get('takeaway_schema')).toMatchObject({
    name: 'Bella',
    openingHours: ['Mo 11:00-23:00'],
  });
  // Nobody has rated it yet.
  expect(head.get('takeaway_schema')).not.toHaveProperty('aggregateRating');
  // The path runs from the franchise's name over the store's town to the store and its info page.
  const steps = head.get('takeaway_breadcrumbs_schema')?.itemListElement as { item: Block }[];
  expect(steps.map(({ item }) => item.name)).toEqual(['Yumvia', 'York', 'Bella', 'Bella - Info']);

  // The same store, now rated: the numbers 4.5 and 12 are expected as strings.
  app.store.dispatch(storeConfigResponseAction({ ...store, rating: 4.5, total_reviews: 12 }));
  await show('takeaway_details');
  expect(head.get('takeaway_schema')).toMatchObject({
    aggregateRating: { ratingValue: '4.5', reviewCount: '12' },
  });

  // Back on the list, nobody tells of its takeaways anew.
  expect(await show('takeaway_list_screen')).toContain('top_restaurants_schema');

  // The menu comes when its visitor has gone on to sign in.
  const { navigationRef } = jest.requireActual('#/K3VBaseModule/Navigation/NavigationService');
  // The current route is now 'login' while the schema of the menu screen is asked for, so only the
  // three general blocks may remain.
  Object.assign(navigationRef, {
    isReady: () => true,
    getCurrentRoute: () => ({ name: 'login' }),
  });
  expect(await show('menu_screen')).toEqual(everywhere);
});
