/*
 * Starts the simulated app at a chosen position and follows what its first location leads to, from
 * the location listener through the address lookup to the list of takeaways. `locate` plays the
 * part of the first screen, and the tests then read the store, the screens opened, the logged
 * events and the requests sent. A saved address nearby, a missing position, a failed lookup or a
 * user who acts in the meantime each turn that path elsewhere. Country, address book, faults and
 * flags have to be set before `locate` runs, as it dispatches as soon as a position is reported.
 */
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { inTheUK } from '#/testing/links';
import { inTheUS, noteEvents } from '#/testing/places';
import { type App, type Launch, startApp } from '#/testing/startApp';
import {
  cancelGetUserAddressFormBackground,
  getUserAddressFormBackground,
  setAppCurrentStateAction,
} from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { getAddressSuccessAction } from './AddressResultActions';

const LOOKUP = 'location/lookup';

const start = async (launch?: Launch) => inTheUK(await startApp(launch));
const list = (app: App) => app.store.getState().takeawayListReducer;

/** As the first screen does it. */
async function locate(app: App, waitMs = 2000) {
  // A position goes on as coordinates and a failure as two nulls, through the same action, so that
  // the action itself decides what to fall back on. With a short `waitMs` the function returns
  // while a delayed request is still open, which the tests on interruptions need.
  const { AdvanceLocationManager } = await import('./Location/locationManagers');
  AdvanceLocationManager.addLocationListener(
    ({ coords }) =>
      app.store.dispatch(
        getUserAddressFormBackground(coords.latitude, coords.longitude, true, true),
      ),
    () => app.store.dispatch(getUserAddressFormBackground(null, null, true, true)),
  );
  await app.pass(0);
  await app.pass(waitMs);
}

async function withAddressBook(launch: Launch) {
  const app = await start(launch);
  await app.signIn();
  const { AddressNetwork } = await import('./AddressNetwork');
  const book = await app.send(AddressNetwork.makeGetAddressCall());
  // The book is fetched directly and put into the store by its success action, so the saved
  // addresses are there before a position is compared with them.
  app.store.dispatch(getAddressSuccessAction(book ?? null));
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

test('a new user in York gets the takeaways there', async () => {
  const app = await start();
  const events = await noteEvents();
  await locate(app);
  const { addressState, yumviaHomeState } = app.store.getState();
  const postcode = addressState.selectedAddress?.postcode;
  expect(postcode).toMatch(/^YO/);
  expect(list(app)).toMatchObject({
    deliveringToAddress: expect.stringMatching(`^\\d+ .+, ${postcode}$`),
    showNewLocationTooltip: false,
    searchLookupResponse: { place_id: addressState.selectedAddress?.place_id },
  });
  expect(list(app).takeawayList?.length).toBeGreaterThan(5);
  expect(yumviaHomeState.postcode).toBe(postcode);
  expect(app.opened()).toBe('= takeaway_list_screen');
  expect(app.actions.map(({ type }) => type)).toContain('order_list');
  expect(events).toMatchObject({
    DELIVERING_TO_NEW_LOCATION: { postCode: postcode },
    search_takeaway: { search: postcode, method: 'auto_search' },
  });
});

test('in the US the search is by coordinates', async () => {
  const app = inTheUS(await startApp({ position: 'asheville' }));
  await locate(app);
  // No postcode is sent along, so the search depends on the coordinates. In the UK test above it
  // is the postcode that is searched for.
  expect(list(app).searchedAddressData).toMatchObject({ searchByAddress: true, postCode: null });
  expect(list(app).takeawayList?.length).toBeGreaterThan(0);
});

test('beside a saved address that one is taken, without a lookup', async () => {
  const app = await withAddressBook({ position: 'saved' });
  const events = await noteEvents();
  await locate(app);
  expect(app.store.getState().addressState.deliveryAddress?.is_primary).toBe('YES');
  expect(list(app).showNewLocationTooltip).toBe(false);
  // The saved record already holds what a lookup would bring, so none may be sent.
  expect(app.service.local.requests(LOOKUP)).toEqual([]);
  expect(events).toHaveProperty('auto_selected_saved_address.diffrenceOfDistance');
});

test('away from his saved addresses the user is told so, and none stays chosen', async () => {
  const app = await withAddressBook({ position: 'saved' });
  // The first round chooses the saved address. Without it the null at the end would hold from the
  // start and show nothing about letting go of an address.
  await locate(app);
  app.service.local.setPosition('york');
  await locate(app);
  expect(list(app).showNewLocationTooltip).toBe(true);
  expect(app.store.getState().addressState.deliveryAddress).toBeNull();
});

test.each([
  ['without a fix', (app: App) => app.service.local.setPosition('off')],
  [
    'when the lookup fails',
    (app: App) => app.service.local.setFault({ path: LOOKUP, mode: 'away' }),
  ],
])('%s the last search is repeated', async (_case, spoil) => {
  const first = await start();
  await locate(first);
  const address = list(first).deliveringToAddress;
  const app = await first.restart();
  // The position or the lookup is spoiled after the restart. The first run thus completes a normal
  // search, and that is the one the second run has to repeat from what was stored.
  spoil(app);
  await locate(app);
  expect(list(app).deliveringToAddress).toBe(address);
  expect(app.opened()).toBe('= takeaway_list_screen');
});

test.each([
  ['phone', false, '= location_search_modal'],
  ['phone', true, ''],
  ['site', false, ''],
] as const)('with nothing to go by: %s, opened by a link: %s', async (kind, byLink, opened) => {
  const app = await start({ kind, position: 'off' });
  const events = await noteEvents();
  // Has to come before the position is asked for: the fallback opens the search on a phone, but
  // not over the page that a link has opened.
  app.store.dispatch(setAppCurrentStateAction(byLink));
  await locate(app);
  expect(app.opened()).toBe(opened);
  expect(events).toEqual({ enter_manually_screen: { type: 'fallback_no_location' } });
});

test.each([
  ['the lookup', LOOKUP],
  ['the search', 'takeaway/list'],
])('manual entry during %s stays where it is', async (_step, path) => {
  const app = await start();
  app.service.local.setFault({ path, delayMs: 3000 });
  await locate(app, 500);
  // Shows that the step is really under way after 500 ms, so that the cancelling hits an open
  // request and not one that has yet to begin. The 5000 ms that follow outlast the delay of 3000.
  expect(app.service.local.requests(path)).toHaveLength(1);
  app.store.dispatch(cancelGetUserAddressFormBackground());
  await app.pass(5000);
  expect(app.opened()).toBe('');
  expect(list(app).search?.progress).not.toBe('running');
});

test.each([LOOKUP, 'takeaway/list'])('a search that begins during %s wins', async (path) => {
  const app = await start();
  // Just one request is slow. In the second case the user's own search uses the same path and has
  // to be answered at once, ahead of the older one.
  app.service.local.setFault({ path, delayMs: 3000, times: 1 });
  await locate(app, 500);
  app.store.dispatch(getTakeawayListAction({ postCode: 'LS6 3AB', redirectTAList: false }));
  await app.pass(500);
  // The new search has had 500 ms to finish and log its actions. What is logged from here on could
  // come from the older one alone, and the last line expects neither an action nor a move.
  app.actions.length = 0;
  await app.pass(5000);
  expect(list(app).selectedPostcode).toBe('LS6 3AB');
  expect([app.opened(), ...app.actions]).toEqual(['']);
});

test('where the time is asked for first, the search opens in place of all that', async () => {
  const app = await start();
  // With this flag a position does not start the usual path: the search modal opens instead and no
  // lookup is sent.
  app.store.dispatch(setAppConfiguratorAction({ home_schedule_popup: true }));
  await locate(app);
  expect(app.opened()).toBe('location_search_modal');
  expect(app.service.local.requests(LOOKUP)).toEqual([]);
});
