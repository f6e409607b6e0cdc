/*
 * Runs the whole app against its local service to check what choosing a country leaves behind. One
 * case lets the change succeed, one has a search still running, and one makes the service
 * unreachable; a last test loads the country list. Each test starts its own app in the UK, so no
 * basket or fault carries over.
 */
import { COUNTRY_DATA, getCountryList } from '#/K3VBaseModule/Config/CountryData';
import { inTheUK } from '#/testing/links';
import { startApp } from '#/testing/startApp';
import { POSTCODE } from '../../../service/data/samplePlaces';
import { searchTakeawaysAction } from '../TakeawayListModule/TakeawaySearchActions';
import { chooseCountryAction, getCountryListAction } from './LandingActions';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * The second country of the built-in list. It may be undefined to the type checker, hence the `if
 * (ireland)` before each use.
 */
const [, ireland] = COUNTRY_DATA.data;

describe('another country', () => {
  async function choose(isAway: boolean) {
    const app = inTheUK(await startApp());
    app.store.dispatch({ type: 'get_country_list_success', payload: COUNTRY_DATA });
    app.store.dispatch({ type: 'create_basket_success', payload: { resource_id: '9' } });
    // Set only after the start, which needs the service itself.
    if (isAway) app.service.local.setFault({ mode: 'away' });
    if (ireland) app.store.dispatch(chooseCountryAction(ireland));
    await app.until(() => app.service.local.requests('location/initial').length);
    // The id is also null before the worker has begun, so waiting for this alone could end too
    // early. The request comes first as a sign that the change is under way.
    await app.until((state) => !state.landingState.switchingCountryId);
    return { app, iso: app.store.getState().appState.s3ConfigResponse?.country?.iso };
  }
  const basketOf = ({ app }: Awaited<ReturnType<typeof choose>>) =>
    app.store.getState().basketState.createBasketResponse;

  it('empties the basket and starts with the search for a place', async () => {
    const after = await choose(false);
    expect(after.iso).toBe('IE');
    await after.app.until(() => after.app.opened());
    expect(after.app.opened()).toBe('[location_search_modal]');
    expect(basketOf(after)).toBeNull();
  });

  it('isn’t followed by the takeaways of a search that was still running', async () => {
    const app = inTheUK(await startApp());
    app.store.dispatch({ type: 'get_country_list_success', payload: COUNTRY_DATA });
    // The search is answered after 3000 ms, but the country is chosen about 500 ms in. The later
    // wait of 8000 ms goes well past that answer, so a list that slipped through would show in the
    // state.
    app.service.local.setFault({ delayMs: 3000, path: 'takeaway' });
    app.store.dispatch(searchTakeawaysAction({ postCode: POSTCODE.york, redirectTAList: true }));
    await app.pass(500);
    if (ireland) app.store.dispatch(chooseCountryAction(ireland));
    await app.until(() => app.opened());
    await app.pass(8000);
    const { takeawayList, search } = app.store.getState().takeawayListReducer;
    expect({ takeawayList, search }).toEqual({ takeawayList: null, search: null });
    expect(app.opened()).toBe('[location_search_modal]');
  });

  it('changes nothing while it cannot be had', async () => {
    const after = await choose(true);
    expect(after.iso).toBe('GB');
    expect(after.app.opened()).toBe('');
    expect(basketOf(after)).toEqual({ resource_id: '9' });
  });
});

it('the list of countries is the one of the service', async () => {
  const app = inTheUK(await startApp());
  app.store.dispatch(getCountryListAction());
  await app.until(({ landingState }) => 'data' in landingState.countryList);
  const list = getCountryList(app.store.getState().landingState.countryList);
  // Checks only that these three are there; the service may list more, in any order.
  expect(list.map(({ iso }) => iso)).toEqual(expect.arrayContaining(['GB', 'IE', 'AU']));
});
