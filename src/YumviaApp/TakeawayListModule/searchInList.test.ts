/*
 * Drives the takeaway list through a started app's store: a test loads a list, dispatches searches
 * and filters, lets time pass and reads the reducer. The list for a postcode is loaded once, and
 * the text searches then work on that loaded copy, without a request of their own. Results lie in
 * different fields of the same state, depending on the kind of search. The site tests at the end
 * load cuisines and towns instead, and also look at banners and at the page that was opened.
 */
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { inTheUK } from '#/testing/links';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { launchList } from '#/testing/takeawayList';
import { POSTCODE } from '../../../service/data/samplePlaces';
import { searchElementMethodAction, updateCheckedCuisines } from './TakeawayFilterActions';
import {
  getAllLocationList,
  getCuisinesList,
  getCuisinesListBasedOnLocation,
  updateTAOrderTypeAction,
} from './TakeawayListActions';
import { SEARCH_TYPE } from './TakeawayListConstants';
import { selectTakeawayListLook } from './TakeawayListSelectors';
import { getTakeawayListAction } from './TakeawaySearchActions';

const start = async (launch?: Launch) => inTheUK(await startApp(launch));
const list = (app: App) => app.store.getState().takeawayListReducer;

/**
 * State is read only after the wait, so the answer of the service is in it. What comes back is the
 * state of that moment; after another dispatch, call `list` again.
 */
async function after(app: App, action: Parameters<App['store']['dispatch']>[0]) {
  app.store.dispatch(action);
  await app.pass(3000);
  return list(app);
}

describe('typing into the list', () => {
  // `takeawayList` is taken once, after the load, so each `type` searches everything that was
  // loaded and not what the last text left over.
  async function inYork(postCode: string = POSTCODE.york) {
    const app = await start();
    const { takeawayList } = await after(app, getTakeawayListAction({ postCode }));
    async function type(text: string) {
      const { TAKEAWAY_FILTER } = SEARCH_TYPE;
      // Read at each call, so a filter type that changed since the load is the one sent along.
      const { filterType } = list(app);
      const action = searchElementMethodAction(
        takeawayList,
        text,
        TAKEAWAY_FILTER,
        undefined,
        filterType,
      );
      return (await after(app, action)).filteredTakeaways ?? [];
    }
    return { app, type };
  }

  it('finds names, shows nonsense as empty, and brings the list back, with no request', async () => {
    const { app, type } = await inYork();
    // Taken before the first text, as the measure for the list that has to come back at the end.
    const whole = list(app).filteredTakeaways;
    const found = await type('PIZZ');
    expect(found.length).toBeGreaterThan(0);
    // A takeaway without a name counts as a wrong find, because the default name fails the
    // pattern.
    expect(found.filter(({ name = '' }) => !/pizz/i.test(name))).toEqual([]);
    await type('qqq');
    expect(selectTakeawayListLook(app.store.getState())).toBe('empty');
    expect(await type('')).toEqual(whole);
    // The one request is the load in `inYork`; the three searches add none.
    expect(app.service.local.requests('takeaway/list')).toHaveLength(1);
  });

  it('keeps to the filters that are on', async () => {
    const { app, type } = await inYork();
    app.store.dispatch(updateCheckedCuisines([], ['FreeDelivery']));
    // A takeaway without a delivery charge becomes NaN and fails the comparison. So does an empty
    // result, as its set has no 0 in it.
    const charges = (await type('a')).map(({ delivery }) => Number(delivery?.charge));
    expect(new Set(charges)).toEqual(new Set([0]));
  });

  it('shows the whole list again once the user who had narrowed it has signed out', async () => {
    const { app } = await inYork();
    const whole = list(app).filteredTakeaways;
    await app.signIn();
    app.store.dispatch(updateCheckedCuisines(['Pizza'], []));
    const narrowed = await after(app, updateTAOrderTypeAction({ orderType: 'collection' }));
    // With no whole list the bound is 0, and no length is below that, so this cannot pass on an
    // empty start.
    expect(narrowed.filteredTakeaways?.length).toBeLessThan(whole?.length ?? 0);
    expect((await after(app, onLogoutAction())).filteredTakeaways).toEqual(whole);
  });

  it('finds every takeaway of a brand, whatever is ticked in the main list', async () => {
    const { app } = await inYork();
    // These ticks would hide a branch that has no pizza or no free delivery; the brand search must
    // find it all the same.
    app.store.dispatch(updateCheckedCuisines(['Pizza'], ['FreeDelivery']));
    const branded = list(app).brandsFilteredTakeawaylist?.national ?? [];
    // Without this, an empty brand list would skip the loop and the test would pass unproved.
    expect(branded.length).toBeGreaterThan(1);
    for (const { id, name = '' } of branded) {
      const { OTHER_LIST_FILTER } = SEARCH_TYPE;
      const search = searchElementMethodAction(branded, name, OTHER_LIST_FILTER, null, 'Nearby');
      // Other branches may match the same name, so the id only has to be among those found.
      expect((await after(app, search)).filteredTakeawayListIds).toContain(id);
    }
  });

  it('leaves the order type that the user has pressed, though nobody serves it', async () => {
    const { app, type } = await inYork(POSTCODE.collectionOnly);
    await after(app, updateTAOrderTypeAction({ orderType: 'delivery' }));
    // A text finds takeaways even under an order type that none of them serves. Once the text is
    // gone, that order type decides again and leaves nothing.
    expect(await type('a')).not.toEqual([]);
    expect(await type('')).toEqual([]);
    expect(app.store.getState().addressState.selectedTAOrderType).toBe('delivery');
  });

  it('brings all branches back where no place is asked for', async () => {
    const settings = { 'switches.skip_location_for_takeaway_listing': true };
    const app = await launchList(undefined, { kind: 'site', settings });
    const { takeawayList, filterType } = app.list();
    const names = () => app.list().filteredTakeaways?.map(({ name }) => name);
    const whole = names();
    // The search below asks for delivery. If every branch delivered, that could drop none, and the
    // last check would prove nothing.
    expect(takeawayList?.some(({ show_delivery }) => !show_delivery)).toBe(true);
    for (const text of ['york', '']) {
      const { TAKEAWAY_FILTER } = SEARCH_TYPE;
      // `as const` makes this a tuple, which TypeScript needs to spread it into a fixed list of
      // parameters.
      const search = [takeawayList, text, TAKEAWAY_FILTER, 'delivery', filterType] as const;
      await app.press(searchElementMethodAction(...search));
    }
    expect(names()).toEqual(whole);
  });

  it('finds cuisines among cuisines', async () => {
    const { app } = await inYork();
    const search = searchElementMethodAction(list(app).cuisinesArray, 'ind', 'cuisines_filter');
    // An array must match in length too, so Indian is the only cuisine found; its other fields are
    // free.
    expect((await after(app, search)).filteredElementArray).toMatchObject([{ name: 'Indian' }]);
  });
});

describe("a site's pages", () => {
  it('show one cuisine of a town', async () => {
    const app = await start({ kind: 'site' });
    const { advancedTakeaways } = await after(app, getCuisinesListBasedOnLocation('york', 'pizza'));
    expect(advancedTakeaways?.length).toBeGreaterThan(0);
    // A takeaway with no cuisines at all lands in this list of wrong ones as well.
    expect(advancedTakeaways?.filter(({ cuisines }) => !cuisines?.includes('Pizza'))).toEqual([]);
    expect(app.banners).toEqual([]);
  });

  it('list all towns, and those of a cuisine', async () => {
    const app = await start({ kind: 'site' });
    const { allLocationList } = await after(app, getAllLocationList());
    // Towns are grouped by first letter and kept in Base64, so York is compared as "WW9yaw==". The
    // match is exact: York is the only town under Y.
    expect(allLocationList).toContainEqual({ title: 'Y', data: [btoa('York')] });
    // The cuisine comes percent-encoded, as in an address: this one reads "Fish & Chips". The
    // field then holds the towns that have it.
    const { globalCuisinesList } = await after(app, getCuisinesList('Fish%20%26%20Chips'));
    expect(globalCuisinesList).toContain('York');
  });

  it('lead from an unknown cuisine to all of them', async () => {
    const app = await start({ kind: 'site' });
    const { allCuisinesList } = await after(app, getCuisinesList('gravel'));
    expect(allCuisinesList?.length).toBeGreaterThan(15);
    expect(app.opened()).toBe('cuisines_location_list');
    expect(app.banners).toEqual([enGb.INVALID_CUISINE]);
  });
});
