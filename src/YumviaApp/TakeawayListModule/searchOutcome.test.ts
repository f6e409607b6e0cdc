/*
 * Follows a takeaway search from its dispatch to what it leaves behind: the page opened, the
 * events tracked and the state after a failure. `start` wraps the app with a spy on the analytics,
 * a way to fake the open routes and a search that waits for its end. Faults set on the local
 * service before a search choose how it ends. Routes, too, must be set before the search, since it
 * picks its target from them.
 */
import { setInitialWebConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { inTheUK } from '#/testing/links';
import { type Launch, startApp } from '#/testing/startApp';
import { POSTCODE } from '../../../service/data/samplePlaces';
import { getCuisinesList } from './TakeawayListActions';
import { retryTakeawaySearchAction, searchTakeawaysAction } from './TakeawaySearchActions';
import type { SearchRecord } from './TakeawaySearchModels';

const LIST = 'takeaway_list_screen';
const SITE: Launch = { kind: 'site' };

// `void` keeps the spy from becoming the hook's return value.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

async function start(launch?: Launch) {
  const app = inTheUK(await startApp(launch));
  const { navigationRef } = await import('#/K3VBaseModule/Navigation/NavigationService');
  // The spy still calls the real `trackEvent`; it only records the calls.
  const events = jest.spyOn(require('#/K3VBaseModule/Analytics/AnalyticsHub'), 'trackEvent');
  if (launch?.kind === 'site')
    app.store.dispatch(setInitialWebConfig({ features: { searchType: 'postcode' } }));
  return {
    ...app,
    events: () => events.mock.calls,
    // Replaces the method on the shared navigation object, so code that asks for the root state
    // gets these routes with no screen mounted.
    show: (routes: readonly object[]) =>
      Object.assign(navigationRef, { getRootState: () => ({ routes }) }),
    // `more` is spread last, so a given `postCode` takes the place of York's.
    async search(more?: SearchRecord) {
      app.store.dispatch(
        searchTakeawaysAction({ postCode: POSTCODE.york, redirectTAList: true, ...more }),
      );
      await app.pass(5000);
    },
  };
}

describe('a search leads back to where it was made', () => {
  const PICKER = { name: 'location_search_modal' };
  // Index 1 makes the second route the open tab; home at index 0 is there but not in front.
  const tab = (name: string) => ({
    name: LIST,
    state: { type: 'tab', index: 1, routes: [{ name: 'home' }, { name }] },
  });

  it.each([
    ['the list’s tab', tab('home'), `${LIST}/home`],
    ['any other second tab', tab('orders'), `${LIST}/home`],
    ['the top-10 tab', tab('top_10_list'), `${LIST}/top_10_list`],
    ['the grocery tab', tab('grocery'), `${LIST}/grocery`],
    ['the offers tab', tab('offers'), `${LIST}/offers`],
    ['the wide top-10 page', { name: 'top_10_list' }, 'top_10_list'],
    ['the wide grocery page', { name: 'grocery' }, 'grocery'],
  ])('on a site: %s', async (_, page, opened) => {
    const app = await start(SITE);
    // The picker lies on top, so the page to return to is the one beneath it.
    app.show([page, PICKER]);
    await app.search();
    expect(app.opened()).toBe(opened);
    expect(app.moves[0]?.payload?.params).toMatchObject({ town: 'york', postcode: 'YO19TA' });
  });
});

describe('a search tells the analytics', () => {
  const FOUND = { country_code: 'GB', value: POSTCODE.york, method: 'postcode' };

  // The second row sets both flags: the coupon then wins over the offer, in the event's name and
  // in `postcode_from`.
  it.each([
    ['search_takeaway_success', {}, {}],
    [
      'promotion_search_takeaway_success',
      { isFromPromotionCoupon: true, isFromPromotionOffer: true },
      { postcode_from: 'promotions_coupon' },
    ],
    [
      'offer_search_takeaway_success',
      { isFromPromotionOffer: true },
      { postcode_from: 'promotions_offer' },
    ],
  ])('%s, and how long the list took', async (event, search, more) => {
    const app = await start();
    app.service.local.setFault({ path: 'takeaway/list', delayMs: 700 });
    await app.search({ ...search, startTime: Date.now() });
    const { takeawayList, groceryList } = app.store.getState().takeawayListReducer;
    // The event counts takeaways and groceries together.
    const result = Number(takeawayList?.length) + Number(groceryList?.length);
    // Exactly these two events, in this order. A precision of -3 allows a difference below 10^3 /
    // 2 = 500, so durations between 200 and 1200 pass.
    expect(app.events()).toMatchObject([
      [event, { ...FOUND, result, ...more }],
      ['takeaway_list_success', { duration: expect.closeTo(700, -3) }],
    ]);
  });

  // York has takeaways, so in the last two rows only the service's mode makes the search fail. The
  // cause is the same text in each row; `type` alone tells the failures apart.
  it.each([
    ['no_result', POSTCODE.noTakeaway, 'normal'],
    ['failed', POSTCODE.unknown, 'normal'],
    ['failed', POSTCODE.york, 'error'],
    ['connection_error', POSTCODE.york, 'away'],
  ] as const)('%s for %s with the service %s', async (type, postCode, mode) => {
    const app = await start();
    app.service.local.setFault({ path: 'takeaway/list', mode });
    await app.search({ postCode });
    const cause = 'No Takeaway for the postcode';
    // Events of other names may come as well; among those starting with `search_` there must be
    // just this one.
    expect(app.events().filter(([name]) => String(name).startsWith('search_'))).toMatchObject([
      ['search_takeaway_failed', { country_code: 'GB', cause, search: postCode, type }],
    ]);
  });
});

it('a site’s retry stays on the list while it fails, and then puts the place into the address', async () => {
  const app = await start(SITE);
  app.service.local.setFault({ path: 'takeaway/list', mode: 'away' });
  await app.search();
  // Forgets the moves of the first search, so that `moves[0]` below can only come from a retry.
  app.moves.length = 0;
  app.store.dispatch(retryTakeawaySearchAction());
  await app.pass(5000);
  expect(app.opened()).toBe('');

  app.service.local.setFault({ mode: 'normal' });
  // The retry is given no place: York has to come from the search that failed before.
  app.store.dispatch(retryTakeawaySearchAction());
  await app.pass(5000);
  expect(app.opened()).toBe(LIST);
  // `toEqual` allows no further parameters, unlike the looser match used for the searches above.
  expect(app.moves[0]?.payload?.params).toEqual({ town: 'york', postcode: 'YO19TA' });
});

it('an unknown cuisine is said, and leads to all cuisines', async () => {
  const app = await start(SITE);
  app.store.dispatch(getCuisinesList('moon%20food'));
  await app.pass(2000);
  expect(app.opened()).toBe('cuisines_location_list');
  expect(app.banners).toEqual([enGb.INVALID_CUISINE]);
  expect(app.store.getState().takeawayListReducer.allCuisinesList).not.toHaveLength(0);
});
