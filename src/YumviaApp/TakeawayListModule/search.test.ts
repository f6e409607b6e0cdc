/*
 * Checks searches for takeaways from the action to the finished list: what is asked of the
 * service, which states the list goes through, what is stored and which screen opens. `start`
 * builds the app and wraps it so that `search` dispatches an action, lets time go by and answers
 * the looks in between, such as loading and then filled. The groups cover searches that succeed,
 * overlap, find nothing or fail, and the top 10 built beside the list. Clearing `moves` or setting
 * a fault has to come before the search that it concerns.
 */
import { setBrandTAFectingAction } from '#/AppModules/BrandModule/BrandActions';
import { setInitialWebConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { follow, inTheUK } from '#/testing/links';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { setAppCurrentStateAction } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { POSTCODE } from '../../../service/data/samplePlaces';
import { updateCheckedCuisines } from './TakeawayFilterActions';
import { getAllTakeawayListForFranchise, goBackToTAListAction } from './TakeawayListActions';
import { selectTakeawayListLook } from './TakeawayListSelectors';
import {
  getTakeawayListAction,
  getTakeawayListByAddressAction,
  getTakeawayListByPostcodeAction,
  getTakeawayListFromUserAddress,
  retryTakeawaySearchAction,
} from './TakeawaySearchActions';
import type { TakeawaySearch } from './TakeawaySearchModels';

/**
 * Taken from the store itself, so it follows whatever the store accepts.
 */
type Action = Parameters<App['store']['dispatch']>[0];

const SEARCH = 'takeaway/list';
const LIST = 'takeaway_list_screen';

const at = (postCode: string, more?: TakeawaySearch) =>
  getTakeawayListAction({ postCode, ...more });
const york = at(POSTCODE.york);
const lookUp = (postCode: string) => getTakeawayListByPostcodeAction({ postCode });
const byName = (value: string) => getTakeawayListByAddressAction({ type: 'name', value });

async function start(launch?: Launch) {
  const app = inTheUK(await startApp(launch));
  const look = () => selectTakeawayListLook(app.store.getState());
  // Holds a look only when it differs from the one before, so state changes that leave the look
  // alone add nothing.
  const looks: string[] = [];
  app.store.subscribe(() => looks.at(-1) !== look() && looks.push(look()));
  const list = () => app.store.getState().takeawayListReducer;
  return {
    ...app,
    list,
    towns: () => [...new Set(list().filteredTakeaways?.map(({ town }) => town))],
    top10: () => app.store.getState().top10State,
    /** Answers the looks that the list went through. */
    async search(action: Action, ms = 5000) {
      // Emptied in place, because the subscriber above writes to this same array. The next state
      // change then records the current look even if it is an old one, so a search that alters
      // nothing still answers a single look.
      looks.length = 0;
      app.store.dispatch(action);
      await app.pass(ms);
      // A copy, since the next search empties the array.
      return [...looks];
    },
  };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('waits on a site for the country, which says what a postcode is', async () => {
  // Started without `inTheUK`, unlike the tests that use `start`, so the country is unknown at
  // first.
  const app = await startApp({ kind: 'site' });
  app.store.dispatch(york);
  await app.pass(3000);
  inTheUK(app);
  await app.until(({ takeawayListReducer }) => takeawayListReducer.takeawayList?.length);
  // Matching an array of one also proves that nothing was sent during the three seconds without a
  // country.
  expect(app.service.local.requests(SEARCH)).toMatchObject([{ query: { postcode: 'YO1 9TA' } }]);
});

describe('a search that finds takeaways', () => {
  it('goes from the skeleton straight to measured cards, open ones first', async () => {
    const app = await start();
    // An `empty` between the two would mean that the list was shown before its takeaways were in.
    expect(await app.search(york)).toEqual(['loading', 'filled']);
    const { filteredTakeaways, cuisinesArray, selectedPostcode, brandsNameList } = app.list();
    const { getStatusOrder } = await import('./Utils/takeawayStatus');
    const status = filteredTakeaways?.map((one) => getStatusOrder(one, 'delivery')) ?? [];
    expect(status).toEqual([...status].sort());
    // Guards the check above: with a single status, any order would count as sorted.
    expect(new Set(status).size).toBeGreaterThan(1);
    expect(filteredTakeaways?.every((one) => one.distanceInMiles !== undefined)).toBe(true);
    expect(cuisinesArray?.length).toBeGreaterThan(15);
    expect(selectedPostcode).toBe(POSTCODE.york);
    // The order of the keys counts here: the brands as named, then `national` at the end.
    expect(Object.keys(app.list().brandsFilteredTakeawaylist ?? {})).toEqual([
      ...brandsNameList,
      'national',
    ]);
    expect(app.opened()).toBe(`= ${LIST}`);
  });

  it('keeps the place and its town over a restart, and none of the takeaways', async () => {
    const app = await start();
    await app.search(getTakeawayListByPostcodeAction({ town: 'york' }));
    // The place is kept so that the search can be repeated; the takeaways are null because they
    // have to be fetched anew.
    expect((await app.restart()).store.getState().takeawayListReducer).toMatchObject({
      searchedAddressData: { town: 'york', selectedAddress: { area: 'York' } },
      takeawayList: null,
      filteredTakeaways: null,
    });
  });

  it("puts the town and the postcode, and nothing else, into a site's address", async () => {
    const app = await start({ kind: 'site' });
    app.store.dispatch(setInitialWebConfig({ features: { searchType: 'postcode' } }));
    // The postcode comes in with an encoded space. It is stored as a proper postcode but goes into
    // the address without any space.
    await app.search(lookUp('YO1%209TA'));
    expect(app.moves.at(-1)?.payload).toMatchObject({ name: LIST });
    // `toEqual` and not `toMatchObject`, so that one more parameter in the address fails the test.
    expect(app.moves.at(-1)?.payload?.params).toEqual({ town: 'york', postcode: 'YO19TA' });
    expect(app.list().userSearchedAddress).toMatchObject({ postCode: POSTCODE.york });
    expect(app.list().searchLookupResponse?.place_id).toBeDefined();
  });

  it.each([
    ['a chosen place', getTakeawayListByAddressAction({ place_id: 'town-leeds' })],
    ['a saved address', getTakeawayListFromUserAddress({ latitude: 53.8, longitude: -1.55 })],
  ])('goes by the position of %s, and stays on its screen', async (_, action) => {
    const app = await start();
    expect(await app.search(action)).toEqual(['loading', 'filled']);
    expect(app.towns()).toEqual(['Leeds']);
    expect(app.list().searchedAddressData).toMatchObject({ searchByAddress: true });
    // An empty string means that nothing was opened: these searches fill the list without moving
    // to it.
    expect(app.opened()).toBe('');
  });

  it('applies the filters that are on; when they leave nothing, it stays with delivery', async () => {
    const app = await start();
    await app.search(york);
    const all = app.list().filteredTakeaways?.length ?? 0;
    app.store.dispatch(updateCheckedCuisines([], ['FreeDelivery']));
    await app.search(york);
    const charges = app.list().filteredTakeaways?.map(({ delivery }) => Number(delivery?.charge));
    // A set of just 0 means that each card left has free delivery. The next line makes sure that
    // the filter has really removed some.
    expect(new Set(charges)).toEqual(new Set([0]));
    expect(charges?.length).toBeLessThan(all);

    // The one takeaway found charges 5, so the free delivery filter leaves nothing. Takeaways were
    // found all the same, so this is no reason to switch to collection, unlike a place where
    // nobody delivers.
    const body = { data: [{ id: 1, name: 'Dear', delivery: { charge: 5 } }], value: {} };
    app.service.local.setFault({ path: SEARCH, mode: 'replaced', body });
    expect(await app.search(york)).toEqual(['loading', 'empty']);
    expect(app.store.getState().addressState.selectedTAOrderType).not.toBe('collection');
  });

  it('switches to collection where nobody delivers', async () => {
    const app = await start();
    expect(await app.search(at(POSTCODE.collectionOnly))).toEqual(['loading', 'filled']);
    expect(app.store.getState().addressState.selectedTAOrderType).toBe('collection');
  });

  it('leaves a page in front that it has just opened on a phone', async () => {
    const app = await start();
    await app.search(at(POSTCODE.york, { isBrandTAListRedirect: true, brandName: 'x' }));
    expect(app.opened()).toBe('brands');
  });

  it('leaves a page in front that a notification opens meanwhile', async () => {
    const app = await start();
    // The answer comes at 700 ms, and the state changes at 300 ms, while the search is under way.
    // The list is still filled, but it must not come to the front.
    app.service.local.setFault({ path: SEARCH, delayMs: 700 });
    await app.search(york, 300);
    app.store.dispatch(setAppCurrentStateAction(true));
    await app.pass(5000);
    expect(app.list().filteredTakeaways).not.toHaveLength(0);
    expect(app.opened()).toBe('');
  });

  // The two ways to reach an unlisted postcode. They run against both values of the setting, as
  // neither may put another place's name to it.
  const searchFor = (app: Awaited<ReturnType<typeof start>>) =>
    app.search(lookUp(POSTCODE.withoutSuggestion));
  const followLink = (app: App) => follow(app, '/list/yo17zz');
  it.each([
    ['a search', searchFor, false],
    ['a search', searchFor, true],
    ['a link', followLink, false],
    ['a link', followLink, true],
  ])('%s for an unlisted postcode names no other place (%#)', async (_, search, isOther) => {
    const app = await start({ settings: { 'habits.suggests_other_postcodes': isOther } });
    const named = () => app.store.getState().addressState.selectedAddress;
    // Leaves a named place behind first, so that a name which is not replaced would show up as
    // Leeds.
    await app.search(getTakeawayListByPostcodeAction({ town: 'leeds' }));
    expect(named()).toEqual({ area: 'Leeds' });
    await search(app);
    expect(app.list().selectedPostcode).toBe(POSTCODE.withoutSuggestion);
    // Exactly the postcode and no area: anything left over from Leeds would fail the comparison.
    expect(named()).toEqual({ postcode: POSTCODE.withoutSuggestion });

    // A page that was loaded without a list below it, and a start without a position, go by it.
    app.store.dispatch(goBackToTAListAction());
    await app.pass(5000);
    expect(app.opened()).not.toContain('location_search_modal');
    expect(app.list().searchedAddressData?.postCode).toBe(POSTCODE.withoutSuggestion);
    expect(app.list().filteredTakeaways).not.toHaveLength(0);
  });

  it("orders a cuisine's page by distance", async () => {
    const app = await start();
    const page = { postCode: POSTCODE.york, isCusineBasedList: true, cuisines: ['Pizza'] };
    await app.search(getTakeawayListByPostcodeAction(page));
    expect(app.opened()).toBe('cuisine_based_ta_list_screen');
    // Only open takeaways are compared, as closed ones stand apart from the order by distance.
    const open = app.list().advancedTakeaways?.filter((it) => it.store_status?.delivery === 'open');
    const distances = open?.map(({ distanceInMiles }) => Number(distanceInMiles)) ?? [];
    expect(distances.length).toBeGreaterThan(1);
    // Each distance is held against the one before it, and the first against 0. For 0.4, 0.9 and
    // 1.2 that makes 0.4 >= 0, 0.9 >= 0.4 and 1.2 >= 0.9.
    expect(distances.every((away, index) => away >= (distances[index - 1] ?? 0))).toBe(true);
  });

  it('recommends to a signed-in user, and stands when that or the picks fail', async () => {
    const app = await start();
    await app.signIn();
    await app.search(york);
    expect(app.list().recommendationTA?.length).toBeGreaterThan(0);
    const recommended = app.list().recommendationTA;

    // They are asked for beside the list, and come with it.
    app.service.local.setFault({ path: SEARCH, delayMs: 1000 });
    // Side by side, the two requests are done after about 1000 ms, within the 1200 allowed below.
    // One after the other they would take 1900 and come too late.
    app.service.local.setFault({ path: 'recommendations', delayMs: 900 });
    app.store.dispatch(york);
    await app.pass(1200);
    expect(app.list().recommendationTA).toEqual(recommended);

    // Both extras fail, yet the list is filled, their places are emptied and no banner appears:
    // the search does not depend on them.
    for (const path of ['recommendations', 'top/picks'])
      app.service.local.setFault({ path, mode: 'error', status: 500 });
    expect(await app.search(york)).toEqual(['loading', 'filled']);
    expect(app.list().recommendationTA).toBeNull();
    expect(app.top10()).toEqual({ top10List: [], top10ListFetching: false });
    expect(app.banners).toEqual([]);
  });
});

describe('of two searches the later one wins', () => {
  it.each([
    ['a slow answer', york, SEARCH],
    ['a slow search by name', byName('pizza'), SEARCH],
    ['a slow place lookup', lookUp(POSTCODE.york), 'location/lookup'],
    ['a slow list of all branches', getAllTakeawayListForFranchise(), SEARCH],
  ])('over %s', async (_, first, path) => {
    const app = await start();
    // The overtaken request once gets its answer late and once fails late. Neither may change the
    // list, open a screen or raise a banner.
    for (const mode of ['normal', 'away'] as const) {
      app.moves.length = 0;
      // With `times: 1` only the first search is slow, so the one for Leeds is not held up by the
      // fault.
      app.service.local.setFault({ path, mode, delayMs: 3000, times: 1 });
      await app.search(first, 500);
      // Starts at 500 ms and lets five seconds go by, so the slow request has ended well before
      // the checks.
      await app.search(at(POSTCODE.leeds));
      expect(app.towns()).toEqual(['Leeds']);
      expect(app.opened()).toBe(`= ${LIST}`);
      expect(app.banners).toEqual([]);
    }
  });

  it("over a link's slow place search", async () => {
    const app = await start();
    app.service.local.setFault({ path: 'autocomplete', delayMs: 8000, times: 1 });
    await follow(app, '/list/yo19ta');
    // Ten seconds, because the link's place search needs eight and must have ended before the
    // towns are read.
    await app.search(at(POSTCODE.leeds), 10_000);
    expect(app.towns()).toEqual(['Leeds']);
  });
});

describe('a search that finds nothing leaves nothing of the last place', () => {
  const ASK = '= location_search_modal';
  const UNKNOWN = { progress: 'unknownPostcode' };
  // The columns are the action, the screen that it opens and the progress that is stored. A known
  // place without takeaways stores none, while the others tell why there was no search.
  it.each([
    ['a place without takeaways', at(POSTCODE.noTakeaway), `= ${LIST}`, null],
    ['an unknown postcode', lookUp(POSTCODE.unknown), `= ${LIST}`, UNKNOWN],
    ['an unreadable postcode', lookUp('?!'), '', UNKNOWN],
    ['no place at all', getTakeawayListAction({}), ASK, { progress: 'abandoned' }],
  ])('%s', async (_, action, opened, search) => {
    const app = await start();
    // Fills the list, the brands and the top 10 first, so that there is something to clear away.
    await app.search(york);
    app.moves.length = 0;
    expect(await app.search(action)).toEqual(['loading', 'empty']);
    expect(app.list()).toMatchObject({
      search,
      filteredTakeaways: null,
      offersData: [],
      takeAwayListLocation: null,
    });
    expect(app.list().brandsFilteredTakeawaylist).toEqual({});
    expect(app.top10()).toEqual({ top10List: [], top10ListFetching: false });
    expect(app.opened()).toBe(opened);
    expect(app.banners).toEqual([]);
  });
});

describe('a search that fails says so, and can be repeated', () => {
  it.each([
    ['the connection', york, { path: SEARCH, mode: 'away' }],
    ['the server', york, { path: SEARCH, mode: 'error', status: 500 }],
    ['the answer', york, { path: SEARCH, mode: 'garbled' }],
    ['the place lookup', lookUp(POSTCODE.york), { path: 'location/lookup', mode: 'away' }],
    ['the list of all branches', getAllTakeawayListForFranchise(), { path: SEARCH, mode: 'away' }],
  ] as const)('when it is %s', async (_, action, fault) => {
    const app = await start();
    // A successful search comes first, so that the empty towns below prove that a failure removes
    // the old list.
    await app.search(at(POSTCODE.leeds));
    app.service.local.setFault(fault);
    expect((await app.search(action)).at(-1)).toBe('failed');
    expect(app.banners).toHaveLength(1);
    expect(app.towns()).toEqual([]);

    app.moves.length = 0;
    // The fault has no `times` and still holds, so the retry fails too. Only the last two looks
    // count, since the old `failed` may be recorded before `loading`.
    expect((await app.search(retryTakeawaySearchAction())).slice(-2)).toEqual([
      'loading',
      'failed',
    ]);
    // A retry stays where the user is, even when it fails again.
    expect(app.opened()).toBe('');

    app.service.local.setFault({ mode: 'normal' });
    expect((await app.search(retryTakeawaySearchAction())).slice(-2)).toEqual([
      'loading',
      'filled',
    ]);
    // Asks only that York is among the towns, since the list of all branches may hold others too.
    expect(app.towns()).toContain('York');
  });

  it('and leads a phone to the location search', async () => {
    const app = await start();
    app.service.local.setFault({ path: SEARCH, mode: 'away' });
    expect(await app.search(york)).toEqual(['loading', 'failed']);
    expect(app.banners).toEqual([enGb.GENERIC_ERROR_MSG]);
    expect(app.opened()).toBe('= location_search_modal');
  });
});

it("a brand's search that finds no place ends its own wait, and leaves the list alone", async () => {
  const app = await start();
  await app.search(york);
  // Sets the brand page's own wait, which the search must end itself because no list arrives to do
  // it.
  app.store.dispatch(setBrandTAFectingAction(true));
  const search = getTakeawayListByPostcodeAction({ postCode: '?!', brand_name: 'x' });
  // The look is recorded once and never turns to `loading`, so the list on screen is untouched.
  expect(await app.search(search)).toEqual(['filled']);
  expect(app.store.getState().brandHomeState.brandTAFetching).toBe(false);
});

it("a brand's name can't add to the query", async () => {
  await start();
  const { FilterTakeawayNetwork: network } = await import('./TakeawayListNetwork');
  // `searchUrl` is encoded already and passes through as it is, while the brand's name is encoded
  // here. Its `&` becomes `%26`; left bare, it would begin a new parameter.
  const search = { searchUrl: '&town=St%20Ives', brand_name: 'Salt & Vinegar' };
  expect(network.makePostGetTakeawayListCallInisFranchiseAppSearch(search).url).toMatch(
    /&app_name=FRANCHISE&town=St%20Ives&brand=Salt%20%26%20Vinegar$/,
  );
});

describe('the top 10', () => {
  it('are at most ten found takeaways a list, the popular ones in front', async () => {
    const app = await start();
    await app.search(york);
    const lists = app.top10().top10List ?? [];
    expect(lists.map(({ slug_name }) => slug_name).slice(0, 2)).toEqual([
      'popular-spots',
      'top-rated',
    ]);
    // The longest list has exactly ten, so none exceeds the limit and at least one reaches it.
    expect(Math.max(...lists.map(({ store_list = [] }) => store_list.length))).toBe(10);
    expect(lists[0]?.store_list?.[0]).toMatchObject({ town: 'York' });
    expect(app.top10().top10ListFetching).toBe(false);
  });

  it('stay empty after a search that builds none, also when the last picks come late', async () => {
    const app = await start();
    // The picks for York are due at 3000 ms, long after the next search has begun at 500 ms. That
    // one goes by town and builds no top 10, so the late picks must not fill it.
    app.service.local.setFault({ path: 'top/picks', delayMs: 3000 });
    await app.search(york, 500);
    await app.search(getTakeawayListAction({ town: 'leeds' }));
    expect(app.top10()).toEqual({ top10List: [], top10ListFetching: false });
  });
});
