/*
 * Checks what the takeaway list does after it has been loaded: filtering and sorting, the switch
 * between delivery and collection, and refreshing. Most tests launch with a postcode, which gives
 * them a held list, and then dispatch actions through `press` and read the state again. `asked`
 * gives the requests made to a path, so an empty answer proves that the held list was enough. The
 * refresh tests depend on time: a refresh on focus waits six seconds, and the faults and passes
 * are measured against that.
 */
import { getAddressFromPlacesId } from '#/AppModules/AddressModule/PlaceActions';
import { checkUserBannedAction } from '#/AppModules/ProfileModule/ProfileActions';
import { inTheUK } from '#/testing/links';
import { suggested } from '#/testing/places';
import { launchList } from '#/testing/takeawayList';
import { POSTCODE } from '../../../service/data/samplePlaces';
import {
  getOfferBasedTakeawayListAction,
  setFilterType,
  sortBasedOnCuisines,
  updateCheckedCuisines,
} from './TakeawayFilterActions';
import {
  cancelRefreshTakeawayOnBlur,
  refreshTakeawayData,
  refreshTakeawayOnFocus,
  resetTakeawayAction,
  updateTAOrderTypeAction,
} from './TakeawayListActions';
import type { TakeawayListItem } from './TakeawayListModels';
import { selectTakeawayListLook } from './TakeawayListSelectors';
import { getTakeawayListAction, getTakeawayListByPostcodeAction } from './TakeawaySearchActions';

const SEARCH = 'takeaway/list';
const TO_COLLECTION = updateTAOrderTypeAction({ orderType: 'collection' });

const ids = (takeaways: readonly TakeawayListItem[] | null) => takeaways?.map(({ id }) => id);
/**
 * Compares as numbers and sorts a copy, so the original order is still there to be checked against
 * the result.
 */
const rising = (values: readonly number[]) => [...values].sort((one, other) => one - other);

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

describe('a filter press', () => {
  it('narrows and sorts the held list without a request, and keeps unchanged cards', async () => {
    const app = await launchList(POSTCODE.york);
    const { takeawayList, filteredTakeaways: before } = app.list();
    // The unfiltered `takeawayList` is passed in on each call, so a later filter starts from the
    // full list and not from what the last one left.
    const filter = (cuisines: string[], sortKey: string | null, keys: string[]) =>
      app.press(sortBasedOnCuisines(cuisines, takeawayList, sortKey, null, keys));

    await filter(['pizza'], 'Rating', ['4StarAbove']);
    const shown = app.list().filteredTakeaways ?? [];
    expect(shown.length).toBeGreaterThan(1);
    for (const { cuisines, rating } of shown) {
      expect(cuisines).toContain('Pizza');
      expect(Number(rating)).toBeGreaterThanOrEqual(4);
    }
    expect(app.list().takeawaysCount).toBeGreaterThanOrEqual(shown.length);

    // With no cuisines and no filter keys, the cards must be the very same objects as at the
    // start, in the same order. Equal copies would fail the `===`.
    await filter([], app.list().filterType, []);
    expect(app.list().filteredTakeaways?.every((one, at) => one === before?.[at])).toBe(true);
    expect(app.asked(SEARCH)).toEqual([]);
  });

  it('stores each kind of list in its own place', async () => {
    const app = await launchList(POSTCODE.york);
    const { takeawayList, filteredTakeaways, groceryList } = app.list();
    const two = takeawayList?.filter(({ show_delivery }) => show_delivery === 1).slice(0, 2) ?? [];
    // Both calls share these nine arguments and differ only in the flags behind them, which choose
    // the place where the result is stored.
    const all = [[], two, 'Nearby', null, [], false, null, 'delivery', true] as const;
    await app.press(
      sortBasedOnCuisines(...all, false, true),
      sortBasedOnCuisines(...all, true),
      getOfferBasedTakeawayListAction(20, 101),
    );
    const after = app.list();
    expect([...(after.filteredTakeawayListIds ?? [])].sort()).toEqual(ids(two)?.sort());
    expect(after.filteredStores).not.toHaveLength(0);
    // `arrayContaining` asks for a subset: each filtered store must be among the groceries, but
    // not the other way round.
    expect(ids(groceryList ?? null)).toEqual(
      expect.arrayContaining(ids(after.filteredStores) ?? []),
    );
    // If no list was stored, the fallback 0 lies below 20 and fails the test.
    const discounts = after.advancedTakeaways?.map(({ discount }) => Number(discount)) ?? [0];
    // The first of the rising values is the smallest discount, so this one check covers the whole
    // list.
    expect(rising(discounts)[0]).toBeGreaterThanOrEqual(20);
    // The main list must be the same object as before, as these three results belong elsewhere.
    expect(after.filteredTakeaways).toBe(filteredTakeaways);
  });
});

describe('the order type', () => {
  it('becomes collection where nobody delivers, but not against the user’s press', async () => {
    const app = await launchList(POSTCODE.collectionOnly);
    const both = { selectedTAOrderType: 'collection', nonBasketOrderType: 'collection' };
    expect(app.address()).toMatchObject(both);
    expect(app.list().filteredTakeaways).not.toHaveLength(0);

    // The switch to collection happens only on a search. Once the user presses delivery, that
    // stands, even though it leaves the list empty.
    await app.press(updateTAOrderTypeAction({ orderType: 'delivery' }));
    expect(app.address().selectedTAOrderType).toBe('delivery');
    expect(app.list().filteredTakeaways).toEqual([]);
  });

  it('sorts collection by its own time, and keeps the filters and the stored key', async () => {
    const app = await launchList(POSTCODE.york);
    await app.press(setFilterType('Delivery_time'), updateCheckedCuisines([], ['4StarAbove']));
    await app.press(TO_COLLECTION);
    const { filteredTakeaways, filterType } = app.list();
    // Closed takeaways are left out, because the times are only expected to rise among the open
    // ones.
    const open = filteredTakeaways?.filter((one) => one.store_status?.collection === 'open') ?? [];
    const minutes = open.map(({ collection_time }) => Number(collection_time));
    // If the times were all alike, any order would pass the next check.
    expect(new Set(minutes).size).toBeGreaterThan(1);
    expect(minutes).toEqual(rising(minutes));
    expect(filteredTakeaways?.every(({ rating }) => Number(rating) >= 4)).toBe(true);
    // The stored key still names delivery time, although the cards are now ordered by
    // `collection_time`.
    expect(filterType).toBe('Delivery_time');
    expect(app.asked(SEARCH)).toEqual([]);
  });

  // A delivery fee means nothing under collection, so both sort keys, that of the list and that of
  // the groceries, fall back to the one in use at launch.
  it('gives up the order by delivery fee under collection, for groceries too', async () => {
    const app = await launchList(POSTCODE.york);
    const usual = app.list().filterType;
    await app.press(
      setFilterType('Delivery_fee'),
      setFilterType('Delivery_fee', true, 'zedaraFilter'),
      TO_COLLECTION,
    );
    expect(app.list()).toMatchObject({ filterType: usual, zedaraFilter: { sortType: usual } });
  });

  it.each([
    ['search', SEARCH, getTakeawayListAction({ postCode: POSTCODE.york })],
    ['lookup of a place', 'lookup', getTakeawayListByPostcodeAction({ postCode: POSTCODE.york })],
  ])(
    'leaves the skeleton of a slow %s alone, and holds for what is found',
    async (_, path, asked) => {
      const app = await launchList(POSTCODE.leeds);
      // The fault is keyed by path, so one row slows the search itself and the other the lookup
      // that comes before it.
      app.service.local.setFault({ path, delayMs: 5000 });
      await app.press(asked);
      // This press lands while the answer is still out. It may neither end the skeleton early nor
      // be forgotten when the takeaways arrive.
      await app.press(TO_COLLECTION);
      expect(selectTakeawayListLook(app.store.getState())).toBe('loading');
      await app.pass(12_000);
      expect(app.address().selectedTAOrderType).toBe('collection');
      // A takeaway without delivery shows up only if the found list was filtered for collection,
      // so finding it proves which order type was applied.
      const onlyCollects = app.find(({ show_delivery }) => !show_delivery);
      expect(ids(app.list().filteredTakeaways)).toContain(onlyCollects.id);
    },
  );
});

describe('a refresh', () => {
  it('repeats the last search after a restart, without navigating, and not while a list is held', async () => {
    const first = await launchList(POSTCODE.york);
    // A list is held at this point, so the refresh has nothing to do and sends no request.
    await first.press(refreshTakeawayData());
    expect(first.asked(SEARCH)).toEqual([]);

    const app = await first.restart();
    app.store.dispatch(refreshTakeawayData());
    await app.until((state) => state.takeawayListReducer.filteredTakeaways?.length);
    expect(app.opened()).toBe('');
  });

  it('comes at once for who leaves a page that a bank has returned to', async () => {
    const app = await (await launchList(POSTCODE.york)).restart();
    const { leaveGuestForm } = await import('#/AppModules/ProfileModule/Workers/leaveGuestForm');
    const { resetStackAndNavigateToTakeawayList } = await import('./Workers/backToList');
    // Answers the length, so both a missing list and an empty one count as not found.
    const found = async () => {
      await app.pass(3000);
      return app.store.getState().takeawayListReducer.filteredTakeaways?.length;
    };
    const guest = { email: 'jo@site.test', firstName: 'Jo', lastName: 'Marsh' };
    await app.run(leaveGuestForm, checkUserBannedAction(guest));
    expect(await found()).toBeTruthy();

    // Clears the list that the first half has loaded. Otherwise the second check would pass
    // without any search.
    app.store.dispatch(resetTakeawayAction());
    await app.run(resetStackAndNavigateToTakeawayList);
    expect(await found()).toBeTruthy();
  });

  it('leaves a slow search at a chosen place alone', async () => {
    const app = await launchList();
    const place = await suggested(app, POSTCODE.leeds);
    // Seven seconds outlast the six that a refresh on focus waits, so the refresh comes due while
    // the search is still out. A second request or a changed address would show that it had
    // interfered.
    app.service.local.setFault({ path: SEARCH, delayMs: 7000 });
    await app.press(getAddressFromPlacesId(place, true, null));
    const chosen = app.address().selectedAddress;
    await app.press(refreshTakeawayOnFocus({ hitTakeawayListOnFocus: true }));
    await app.pass(15_000);
    expect(app.list().filteredTakeaways).not.toHaveLength(0);
    expect(app.asked(SEARCH)).toHaveLength(1);
    expect(app.address().selectedAddress).toEqual(chosen);
  });

  it('leaves a search alone that has begun while the code for another one was on its way', async () => {
    const app = await launchList();
    const { takeawayListWorkers } = await import('./TakeawayListSaga');
    await app.load(takeawayListWorkers);
    const downloads = await import('#/K3VBaseModule/Store/download');
    // Slows the download of code by two seconds. The refresh comes due after six seconds and then
    // waits for its code; the search for Leeds starts within that gap, and the refresh must notice
    // it when it goes on.
    jest.spyOn(downloads, 'download').mockImplementation(async (load) => {
      await new Promise((goOn) => setTimeout(goOn, 2000));
      return load();
    });
    app.service.local.setFault({ path: SEARCH, delayMs: 3000 });
    await app.press(refreshTakeawayOnFocus({ hitTakeawayListOnFocus: true }));
    await app.pass(6000);
    await app.press(getTakeawayListAction({ postCode: POSTCODE.leeds }));
    await app.pass(15_000);
    expect(app.list().filteredTakeaways?.length).toBeGreaterThan(0);
  });

  it('brings the chosen place back as it was named', async () => {
    const first = await launchList();
    const place = await suggested(first, POSTCODE.leeds);
    await first.press(getAddressFromPlacesId(place, true, null));
    const chosen = first.address().selectedAddress;
    // The place has to come from what was kept over the restart, since nothing is chosen again
    // here.
    const app = inTheUK(await first.restart());
    app.store.dispatch(refreshTakeawayOnFocus({ hitTakeawayListOnFocus: true }));
    await app.pass(10_000);
    const { addressState, takeawayListReducer } = app.store.getState();
    expect(takeawayListReducer.filteredTakeaways?.length).toBeGreaterThan(0);
    expect(addressState.selectedAddress).toEqual(chosen);
  });

  // `then` is pressed right after the focus, and `times` is the number of lookups six seconds
  // later. A blur in between calls the waiting refresh off for good.
  it.each([
    ['after six seconds', [], 1],
    ['never once the list has lost the focus', [cancelRefreshTakeawayOnBlur()], 0],
  ])('looks for the user’s place %s', async (_, then, times) => {
    const app = await launchList();
    const lookups = () =>
      app.actions.filter(({ type }) => type.endsWith('location_background')).length;
    await app.press(refreshTakeawayOnFocus({ hitTakeawayListOnFocus: true }));
    await app.press(...then);
    expect(lookups()).toBe(0);
    await app.pass(6000);
    expect(lookups()).toBe(times);
  });
});
