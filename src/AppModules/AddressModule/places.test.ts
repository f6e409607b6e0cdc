/*
 * Checks how places become takeaway searches: suggestions for a typed text, the lookup of a chosen
 * place or position, and the search that follows from it. Each test starts a fresh simulated app,
 * dispatches place actions and reads the address state, the list state and the logged
 * `get_takeaway_list` actions. Many of them slow down or break `location/lookup`, so that a later
 * press, a newer search, a cancel or a step back overtakes the answer. What is stored or shown
 * then has to belong to the user's latest act.
 */
import { inTheUK } from '#/testing/links';
import { inTheUS, noteEvents, suggested } from '#/testing/places';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { speak } from '#/testing/walks/dialect';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import {
  cancelGetAddressFromLatLong,
  getAddressFromLatLong,
  getAddressFromPlacesId,
  getAddressResponseFromPlaceId,
  getAutoCompletePlaces,
  getAutocompleteFuzzySearchAreaAction,
  getNearByPlaces,
  lookUpPlaceAction,
} from './PlaceActions';

const YORK = { latitude: 53.959, longitude: -1.0815 };
const ASHEVILLE = { latitude: 35.5951, longitude: -82.5515 };
const LOOKUP = 'location/lookup';

const start = async (launch?: Launch) => inTheUK(await startApp(launch));
const addresses = (app: App) => app.store.getState().addressState;
const list = (app: App) => app.store.getState().takeawayListReducer;
/**
 * Counts the searches that were dispatched, not the requests on the network, so their parameters
 * can be compared as the lookup handed them over.
 */
const searches = (app: App) => app.actions.filter(({ type }) => type === 'get_takeaway_list');
/**
 * A length of 0 is falsy, so an empty list does not end the waiting. The result is the length
 * itself, with which a later test compares the list.
 */
const takeaways = (app: App) =>
  app.until((state) => state.takeawayListReducer.takeawayList?.length);
/**
 * The delay holds for one lookup; the next is answered at normal speed and can overtake it. With
 * `away` the failure, too, comes after the delay.
 */
const slowLookup = (app: App, mode: 'normal' | 'away' = 'normal') =>
  app.service.local.setFault({ path: LOOKUP, delayMs: 3000, times: 1, mode });

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

describe('suggestions', () => {
  it('are those of the last text, and go when it gets too short', async () => {
    const app = await start();
    app.service.local.setFault({ path: 'autocomplete', delayMs: 3000, times: 1 });
    app.store.dispatch(getAutoCompletePlaces('LS1'));
    await app.pass(100);
    app.store.dispatch(getAutoCompletePlaces('YO1'));
    // The slow answer for "LS1" falls due about 2900 ms into this wait, long after that for "YO1".
    // Suggestions from York show that the late one was dropped.
    await app.pass(5000);
    expect(addresses(app).placesSuggestions?.[0]?.description).toContain('York');

    // The spaces do not count towards the length: two letters are left, which is too short. The
    // old suggestions go and no third request is sent.
    app.store.dispatch(getAutoCompletePlaces(' YO '));
    await app.pass(100);
    expect(addresses(app).placesSuggestions).toBeNull();
    expect(app.service.local.requests('autocomplete')).toHaveLength(2);
  });

  it.each([{ mode: 'away' }, { mode: 'replaced', body: null }] as const)(
    'say once when they stay away, and a typed postcode leads nowhere: %j',
    async (fault) => {
      const app = await start();
      app.service.local.setFault({ path: 'autocomplete', ...fault });
      // The fault has no `times`, so it meets whatever the three texts send. One message has to do
      // for the whole row, or a user would get another with each letter typed.
      for (const typed of ['YO1 7', 'YO1 7E', 'YO1 7EP']) {
        app.store.dispatch(getAutoCompletePlaces(typed));
        await app.pass(300);
      }
      await app.pass(5000);
      expect(app.banners).toEqual([expect.stringContaining('check your connection')]);
    },
  );

  it.each([
    ['customer', 'data'],
    ['market', 'result'],
  ] as const)('of areas are read in the %s app from `%s`', async (flavour, key) => {
    const app = await start({ flavour });
    // The answer carries both keys with different contents, so that reading the wrong one gives a
    // wrong suggestion instead of an empty list.
    const body = { data: [{ place_id: 'data' }], result: [{ place_id: 'result' }] };
    app.service.local.setFault({ path: LOOKUP, mode: 'replaced', body });
    app.store.dispatch(getAutocompleteFuzzySearchAreaAction('Clifton'));
    await app.pass(100);
    expect(app.service.local.requests(LOOKUP)).toMatchObject([{ body: { address: 'Clifton' } }]);
    expect(addresses(app).fussySearchSuggestions).toEqual(body[key]);
  });

  it('nearby are four, of those that can be shown and looked up', async () => {
    const app = await start();
    const whole = [...'abcde'].map((place_id) => ({ place_id, vicinity: 'York' }));
    // Seven entries: the first has no text to show, the second no id to look up, and five are
    // whole. After the two are dropped, the first four of the five remain, "a" to "d".
    const result = [{ place_id: 'x' }, { vicinity: 'York' }, ...whole];
    app.service.local.setFault({ path: 'nearby', mode: 'replaced', body: { result }, times: 1 });
    app.store.dispatch(getNearByPlaces(YORK));
    await app.pass(100);
    expect(addresses(app).nearBySuggestions).toEqual(whole.slice(0, 4));

    // The replaced answer was good for one request, so this one gets the back end's own places.
    // They too have to be four, each with a name to show.
    app.store.dispatch(getNearByPlaces(YORK));
    await app.pass(100);
    expect(addresses(app).nearBySuggestions?.map(({ name }) => Boolean(name))).toEqual(
      Array(4).fill(true),
    );
  });
});

describe('a chosen place', () => {
  it('leads to its takeaways, by postcode, and closes the search', async () => {
    const app = await start();
    const events = await noteEvents();
    const place = await suggested(app, 'YO1');
    const options = {
      isNewUserLocation: true,
      formLocationFetch: true,
      isFromPromotionOffer: true,
    };
    app.store.dispatch(getAddressFromPlacesId(place, true, 'first', options));
    await takeaways(app);

    const { postCode } = addresses(app).addressFromLocation ?? {};
    expect(postCode).toMatch(/^YO1/);
    // The place came with an id and a description; its postcode is known after the lookup. That
    // same postcode has to appear in the search.
    expect(searches(app)).toMatchObject([{ postCode, searchByAddress: false }]);
    expect(addresses(app).selectedAddress).toMatchObject({ googleResponseAddress: place });
    expect(list(app).searchLookupResponse?.place_id).toBe(place.place_id);
    expect(app.opened()).toMatch(/^< takeaway_list_screen/);
    expect(app.store.getState().appState.googleSessionToken).toMatch(/^[\da-f-]{36}$/);
    expect(events).toMatchObject({
      search_takeaway: { country_code: 'GB', search: postCode, method: 'postcode' },
      offer_search_takeaway_success: { postcode_from: 'promotions_offer' },
    });
  });

  it.each([
    ['UK', inTheUK, 'YO1', 'postcode', 'lat'],
    ['US', inTheUS, 'Asheville', 'lat', 'postcode'],
  ])('is named in one way on the %s site', async (_country, settle, text, named, left) => {
    const app = settle(await startApp({ kind: 'site' }));
    // Where a place lies may come as texts, too.
    speak(app, ['writes numbers as texts']);
    app.store.dispatch(getAddressFromPlacesId(await suggested(app, text), true, null));
    await takeaways(app);
    // One search names the place either by postcode or by coordinates, not by both. In the UK that
    // is `postcode` without `lat`, in the US the reverse.
    expect(searches(app)[0]).toHaveProperty(named);
    expect(searches(app)[0]).not.toHaveProperty(left);
  });

  it.each([
    [false, 'normal', 1],
    [true, 'normal', 0],
    [true, 'away', 0],
  ] as const)(
    'closes the search, and is dropped once the user has left that: %s, back end %s',
    async (leaves, mode, count) => {
      const app = await start();
      const place = await suggested(app, 'YO1');
      const options = { fromLocationSearchScreen: true, redirectTaList: false };
      // Stands for the search screen being on top. Whether that is still so when the answer
      // arrives decides if the result is used.
      app.moves.push({ type: 'SEARCH' });
      slowLookup(app, mode);
      app.store.dispatch(getAddressFromPlacesId(place, true, null, options));
      await app.pass(100);
      if (leaves) app.moves.push({ type: 'GO_BACK' });
      await app.pass(10_000);
      // The same moves are expected in all three cases: the one step back is the app's own in the
      // first and the user's in the others. A second one would close whatever screen lies below. A
      // lookup that fails after the user has left shows no message either.
      expect([app.opened(), ...app.banners]).toEqual(['SEARCH GO_BACK']);
      expect(searches(app)).toHaveLength(count);
    },
  );

  it('needs no lookup on the site when it is the test postcode', async () => {
    const app = await start({ kind: 'site' });
    const link = { addressObj: {}, forSearchTA: true, sessiontoken: null, postCode: 'AA1 1AA' };
    app.store.dispatch(lookUpPlaceAction(link));
    await app.pass(100);
    // The search carries the postcode in two spellings, as typed and without its space. It starts
    // without an address, since no lookup is sent for this postcode.
    expect(searches(app)).toMatchObject([{ postCode: 'AA1 1AA', postcode: 'AA11AA' }]);
    expect(app.service.local.requests(LOOKUP)).toEqual([]);
  });

  it('is looked up once for two presses, and gives way to another', async () => {
    const app = await start();
    const [york, leeds] = [await suggested(app, 'YO1'), await suggested(app, 'LS1')];
    slowLookup(app);
    // The second press on York comes while its lookup is open and must not send another, so two
    // requests are made in all. Leeds is answered first, and the late answer for York must not
    // replace it.
    for (const place of [york, york, leeds]) {
      app.store.dispatch(getAddressFromPlacesId(place, false, null));
      await app.pass(100);
    }
    await app.pass(5000);
    expect(addresses(app).addressFromLocation?.place_id).toBe(leeds.place_id);
    expect(app.service.local.requests(LOOKUP)).toHaveLength(2);
    expect(searches(app)).toEqual([]);
  });

  it.each(['normal', 'away'] as const)(
    'does nothing once a newer search has begun: back end %s',
    async (mode) => {
      const app = await start();
      const leeds = await suggested(app, 'LS1');
      slowLookup(app, mode);
      app.store.dispatch(getAddressFromPlacesId(leeds, true, null, { formLocationFetch: true }));
      await app.pass(100);
      app.store.dispatch(getTakeawayListAction({ postCode: 'YO1 9TA', redirectTAList: false }));
      await app.pass(10_000);
      // The one search is the typed one. The overtaken lookup may add none of its own, open
      // nothing, and in the failing case show no message about a place the user has moved on from.
      expect(searches(app)).toHaveLength(1);
      expect(list(app).takeawayList?.length).toBeGreaterThan(0);
      expect([app.opened(), ...app.banners]).toEqual(['']);
    },
  );

  it.each([
    { mode: 'away' },
    { mode: 'error' },
    { mode: 'replaced', body: { data: [{ geometry: { location: { lat: '54', lng: '-1' } } }] } },
  ] as const)('says when it fails, and leaves no list loading: %j', async (fault) => {
    const app = await start();
    const place = await suggested(app, 'YO1');
    // Without a path this slows every request, so the list is still loading when the place is
    // chosen. The failed lookup then has to end that loading too, or the user would wait on a
    // search that was given up.
    app.service.local.setFault({ delayMs: 3000 });
    app.store.dispatch(getTakeawayListAction({ postCode: 'LS6 3AB' }));
    await app.pass(100);
    app.service.local.setFault({ ...fault, path: LOOKUP });
    app.store.dispatch(getAddressFromPlacesId(place, true, null));
    await app.pass(10_000);
    expect(app.banners).toHaveLength(1);
    expect(list(app)).toMatchObject({
      search: { progress: 'failed', retry: { addressObj: place } },
    });
  });

  it('leaves the takeaways that show when it fails', async () => {
    const app = await start();
    app.store.dispatch(getTakeawayListAction({ postCode: 'YO1 9TA' }));
    const shown = await takeaways(app);
    await app.pass(100);
    app.store.dispatch(getAddressFromPlacesId({ place_id: 'nowhere' }, true, null));
    await app.until(() => app.banners.length);
    // The failure concerns the new place alone, so a list that was already complete stays as long
    // as it was.
    expect(list(app).takeawayList).toHaveLength(shown ?? 0);
  });

  it('goes to the modal that asks for a postcode, and closes its picker', async () => {
    const app = await start({ flavour: 'customer', kind: 'site' });
    const place = await suggested(app, 'YO1');
    // Clears what the suggestions have logged. Of the actions that follow, the last two matter in
    // their order: first the address is handed to the modal, then `false` closes the picker.
    app.actions.length = 0;
    app.store.dispatch(getAddressResponseFromPlaceId(place));
    await app.pass(100);
    expect(app.actions.slice(-2)).toMatchObject([
      { payload: { addressText: expect.stringContaining('York'), addressObj: { town: 'York' } } },
      { payload: false },
    ]);
  });
});

describe('a position', () => {
  it('is kept as the current location at first, and later only when asked', async () => {
    const app = await start();
    const townAfter = async (lookup: Parameters<typeof getAddressFromLatLong>[0]) => {
      app.store.dispatch(getAddressFromLatLong(lookup));
      await app.pass(100);
      return addresses(app).currentLocation?.formatted_address;
    };
    // The three calls build on one another. York is stored because no current location is held
    // yet; Asheville then reaches `addressFromLocation` but leaves York in place; and the last
    // call replaces it, as `updateCurrentLocation` is set.
    expect(await townAfter(YORK)).toContain('York');
    expect(await townAfter({ ...ASHEVILLE, isUpdateAddressFromLocation: true })).toContain('York');
    expect(addresses(app).addressFromLocation?.town).toContain('Asheville');
    expect(await townAfter({ ...ASHEVILLE, updateCurrentLocation: true })).toContain('Asheville');
  });

  it('stores nothing once its lookup is cancelled', async () => {
    const app = await start();
    slowLookup(app);
    app.store.dispatch(getAddressFromLatLong(YORK));
    await app.pass(100);
    app.store.dispatch(cancelGetAddressFromLatLong());
    await app.pass(5000);
    expect(addresses(app).currentLocation).toBeNull();
    // The lookup had already been sent when it was cancelled, so the null above means that its
    // answer was ignored, not that it was never asked for.
    expect(app.service.local.requests(LOOKUP)).toHaveLength(1);
  });

  it.each([
    [inTheUK, YORK, { searchByAddress: false, postCode: expect.stringMatching(/^YO/) }],
    [inTheUS, ASHEVILLE, { searchByAddress: true, postCode: null, lat: expect.any(Number) }],
  ])('is searched at as its country does: %#', async (settle, position, search) => {
    const app = settle(await startApp());
    app.store.dispatch(getAddressFromLatLong({ ...position, forSearchTA: true }));
    await takeaways(app);
    expect(searches(app)).toMatchObject([search]);
  });
});
