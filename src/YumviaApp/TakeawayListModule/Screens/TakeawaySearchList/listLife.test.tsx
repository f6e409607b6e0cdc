/*
 * Plays the life of the takeaway list against a launched app with a local service: polling, a
 * night in the background, failed and slow answers, name search, filters and the page of all
 * branches. Each test launches its own app, sets faults or delays on the service by path, draws
 * the screen through drawList and moves time on with app.pass. Checks read both the drawn page and
 * the store, often comparing the held lists before and after. Faults have to be set before the
 * request they are meant for.
 */
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { playSight } from '#/testing/playSight';
import { launchList, typeName } from '#/testing/takeawayList';
import { setFilterType, updateCheckedCuisines } from '../../TakeawayFilterActions';
import {
  stopTakeawayButtonLoadingAction,
  TAKEAWAY_SEARCH_LIST_TYPE,
} from '../../TakeawayListActions';
import { getTakeawayListAction, setSelectedAddressAction } from '../../TakeawaySearchActions';
import type { ListRoute } from './listRoute';

// Jest lifts this call above the imports, so the screens get a map that draws nothing.
jest.mock('#/platform/ui/map', () => ({ MapView: () => null }));

type App = Awaited<ReturnType<typeof launchList>>;

/**
 * The counts in the polling test rest on this being the interval between two polls.
 */
const POLL_MS = 30_000;
const EMPTY = 'Sorry, we couldn’t find any takeaways';
const HOME: ListRoute = { key: 'list', name: 'home' };
/**
 * The name makes isLocateUs true, which is what separates this route from HOME in the selectors.
 */
const ALL_BRANCHES: ListRoute = { key: 'all', name: 'locate_us' };

/**
 * Draws the screen in a window of the given size. With isTwice the same list stands there two
 * times, as when two screens are open at once.
 */
async function drawList(
  app: App,
  { isTwice = false, isSmallScreenMode = false, isLargeScreenMode = false, route = HOME } = {},
) {
  const { default: TakeawaySearchList } = await import('./TakeawaySearchList');
  const { MyResponsiveContext } = await import('#/K3VBaseModule/UI/Theme/ResponsiveContext');
  const { INITIAL_MODES } = await import('#/K3VBaseModule/Utils/ScreenModes');
  const list = <TakeawaySearchList navigation={inFront} route={route} />;
  const inWindow = (modes: { isSmallScreenMode?: boolean; isLargeScreenMode?: boolean }) => (
    <MyResponsiveContext value={{ ...INITIAL_MODES, ...modes }}>
      {list}
      {isTwice && list}
    </MyResponsiveContext>
  );
  const page = await drawInApp(app, inWindow({ isSmallScreenMode, isLargeScreenMode }));
  // Renders the same tree with other modes, so the screen is not mounted anew and whatever it
  // holds has to cope with the change. The small mode falls back to its initial value.
  return { ...page, widen: () => page.rerender(inWindow({ isLargeScreenMode: true })) };
}

test('two lists poll the pending orders once, until the user signs out', async () => {
  const app = await launchList('DL8 3QX');
  await app.signIn();
  const page = await drawList(app, { isTwice: true });
  const polls = () =>
    app.actions.filter(({ type }) => type === ORDER_MANAGEMENT_TYPE.REFRESH_PENDING_ORDER_DETAILS);
  await page.act(() => app.pass(1000));
  // The orders that have just been listed are asked for at once.
  app.actions.length = 0;
  // Two intervals pass, so two polls are due for both lists together; a timer for each list would
  // make it four.
  await page.act(() => app.pass(2 * POLL_MS));
  expect(polls()).toHaveLength(2);

  await page.act(() => app.press(onLogoutAction()));
  await page.act(() => app.pass(2 * POLL_MS));
  // The actions were not cleared after the sign-out, so a count that is still two means that
  // another minute brought no poll.
  expect(polls()).toHaveLength(2);
});

test('whoever is back in the morning finds today’s takeaways, as he had sorted and narrowed them', async () => {
  // The evening is 23:00 UTC on 4 March; ten hours later it is 09:00 on 5 March, so the held list
  // is from the day before.
  const app = await launchList(undefined, { time: '2026-03-04T23:00:00Z' });
  const { remakeListsActions } = await import('../../Utils/chooseListOrderType');
  await app.signIn();
  const selectedAddress = { id: 1, postcode: 'YO1 9TA' };
  // Searches, then sorts by rating and narrows to a cuisine and a filter, and builds the lists
  // from those choices. It runs once for the evening and once more at the end, as the measure for
  // what the return to the app brought.
  async function find() {
    await app.press(getTakeawayListAction({ postCode: 'YO1 9TA', selectedAddress }));
    await app.pass(5000);
    await app.press(setFilterType('Rating'), updateCheckedCuisines(['Pizza'], ['4StarAbove']));
    await app.press(...remakeListsActions(app.store.getState()));
  }
  // Gathers what a refresh has to build anew, from the list and from the top ten, together with
  // the sort order that it has to keep.
  function held() {
    const { filteredTakeaways, filteredStores, offersData, cuisinesArray, ...list } = app.list();
    const { recommendationTA, brandsFilteredTakeawaylist, filterType } = list;
    const shown = [filteredTakeaways, filteredStores, offersData, brandsFilteredTakeawaylist];
    const { top10List } = app.store.getState().top10State;
    return { shown, cuisinesArray, recommendationTA, top10List, filterType };
  }
  const sleepUntilMorning = async () => {
    await playSight('background');
    // The clock jumps while the app is in the background. This moves the date without firing the
    // timers in between, so the return itself has to notice that time has passed.
    jest.setSystemTime(Date.now() + 10 * 3_600_000);
    await playSight('active');
    await app.pass(5000);
  };
  await find();
  const page = await drawList(app);
  const lastNight = held();
  // He has chosen another one in a menu since.
  const chosen = { id: 2, postcode: 'YO1 7HH' };
  await page.act(() => app.press(setSelectedAddressAction(chosen)));
  // Cleared here, so that the later check sees just what the morning brings.
  app.moves.length = 0;

  app.service.local.setFault({ path: 'takeaway/list', mode: 'away' });
  await page.act(sleepUntilMorning);
  // A refresh that fails leaves last night's list standing instead of emptying it.
  expect(held()).toEqual(lastNight);

  // With no mode given the path answers again, and the next return to the app gets a second
  // chance.
  app.service.local.setFault({ path: 'takeaway/list' });
  await page.act(() => playSight('active'));
  await page.act(() => app.pass(5000));
  const today = held();
  // Proves that the list was really replaced; otherwise the refresh could pass by doing nothing.
  expect(today.shown).not.toEqual(lastNight.shown);
  // The refresh is silent: no banner, no move to another screen, and the address chosen since
  // stays, although the list is still that of YO1 9TA.
  expect([app.banners, app.moves, app.address().selectedAddress]).toEqual([[], [], chosen]);
  page.unmount();
  // The same search and choices made by hand on the same morning have to give the same lists as
  // the refresh did.
  await find();
  expect(today).toEqual(held());
});

test('a search that failed before the list opened is shown as failed, and can be tried again', async () => {
  const app = await launchList();
  app.service.local.setFault({ mode: 'error', path: 'takeaway/list' });
  // The search fails before there is a screen to hear of it, so the screen has to learn of the
  // failure from the store.
  await app.press(getTakeawayListAction({ postCode: 'DL8 3QX' }));
  const page = await drawList(app);
  // The empty text would claim that the place was searched and has nothing, which a failed request
  // cannot tell.
  expect(page.queryByText(EMPTY)).toBeNull();

  app.service.local.setFault({ path: 'takeaway/list' });
  page.fireEvent.press(page.getByText('Try again'));
  expect(page.queryByText(EMPTY)).toBeNull();
  await page.act(() => app.pass(1000));
  // This place has no takeaways, so the empty text is the right end here and shows that the second
  // search was answered.
  expect(page.getByText(EMPTY)).toBeTruthy();
});

test('a place with nothing but a grocery store shows that store', async () => {
  const settings = { 'country.zedara_integration_check.status': 'ENABLED' };
  const app = await launchList(undefined, { settings });
  // The only entry is a grocery store, so a screen that counted takeaways alone would call the
  // place empty.
  const store = { id: 7, name: 'Corner Shop', businessType: 'grocery', show_delivery: 1 };
  const body = { data: [store], value: {}, list_types: { grocery: 1 } };
  app.service.local.setFault({ path: 'takeaway/list', mode: 'replaced', body });
  await app.press(getTakeawayListAction({ postCode: 'DL8 3QX' }));
  const page = await drawList(app, { isSmallScreenMode: true });
  expect(page.queryByText(EMPTY)).toBeNull();
  expect(page.getByText('Corner Shop')).toBeTruthy();
});

test.each([
  [0, true],
  [6000, false],
])('recommendations that take %i ms stand above the cards: %s', async (delayMs, isShown) => {
  const app = await launchList();
  await app.signIn();
  // The search below sets off the recommendations too, so the delay decides whether they arrive
  // before or after the cards.
  app.service.local.setFault({ path: 'recommendations', delayMs });
  await app.press(getTakeawayListAction({ postCode: 'YO1 9TA' }));
  const page = await drawList(app, { isSmallScreenMode: true });
  // Nine seconds outlast the longer delay of six, so in both cases the recommendations are in the
  // store by now.
  await page.act(() => app.pass(9000));
  // Without this check a missing answer would look the same as one that was held back for being
  // late.
  expect(app.list().recommendationTA?.length).toBeGreaterThan(0);
  // Late, they would push the cards away under a finger.
  expect(page.queryByText('RECOMMENDED NEAR YOU') !== null).toBe(isShown);
});

test('a list that filters leave empty says that they are on', async () => {
  const app = await launchList('YO1 9TA');
  const page = await drawList(app, { isSmallScreenMode: true });
  page.fireEvent.press(page.getByRole('button', { name: 'Search' }));
  await typeName(app, page, 'Tavola');
  // Found while no filter is on, so the name itself has matches.
  expect(page.queryByText(EMPTY)).toBeNull();
  await page.act(() => app.press(updateCheckedCuisines([], ['FreeDelivery'])));
  // A name that contains “Tavola” contains “Tavol” as well, so an empty list now is the work of
  // the filter and not of the text.
  await typeName(app, page, 'Tavol');
  expect(page.getByText(`${EMPTY} ${enGb.FILTERS_HIDE_SOME}`)).toBeTruthy();
});

test('where no place is known yet, the list asks for one instead of finding nothing', async () => {
  const app = await launchList();
  await app.press(stopTakeawayButtonLoadingAction());
  const page = await drawList(app);
  // Nothing has been searched for, so there is no result that could be called empty.
  expect(page.queryByText(EMPTY)).toBeNull();
  page.fireEvent.press(page.getByRole('button', { name: 'Choose address' }));
  expect(app.opened()).toBe('location_search_modal');
});

test('a name that is searched for outlasts a sign-out, but leaves all takeaways to the next list', async () => {
  const app = await launchList('YO1 9TA');
  await app.signIn();
  const shown = () => app.list().filteredTakeaways?.length;
  const all = shown();
  const page = await drawList(app, { isSmallScreenMode: true });
  page.fireEvent.press(page.getByRole('button', { name: 'Search' }));
  await typeName(app, page, 'Ouse');
  const found = shown();
  // If the name narrowed nothing, the two checks that follow would hold without proving anything.
  expect(found).not.toBe(all);
  await page.act(() => app.press(onLogoutAction()));
  expect(shown()).toBe(found);
  page.unmount();
  // Closing the page brings the whole list back; the text must not go on narrowing a list whose
  // search field is gone.
  await app.pass(100);
  expect(shown()).toBe(all);
});

test('letters that are typed fast bring one list, and none once the field is cleared', async () => {
  const app = await launchList('YO1 9TA', { kind: 'site' });
  const names = () => app.list().filteredTakeaways?.map(({ name = '' }) => name) ?? [];
  const all = names();
  const page = await drawList(app, { isLargeScreenMode: true });
  const field = () => page.getByPlaceholderText(enGb.SEARCH_FOR_TAKEAWAY);
  const searches = () =>
    app.actions.filter(({ type }) => type === TAKEAWAY_SEARCH_LIST_TYPE.SEARCH_ELEMENT).length;
  function typeFast() {
    // Starts the count afresh, so searches() tells of this round of typing alone.
    app.actions.length = 0;
    for (const text of ['p', 'pi', 'piz']) page.fireEvent.changeText(field(), text);
    // The field shows the letters at once, while the search for them still waits.
    expect(field().props.value).toBe('piz');
    expect(searches()).toBe(0);
  }

  typeFast();
  await page.act(() => app.pass(100));
  // Three changes, one search: each letter replaces the one that was waiting, and only “piz” is
  // sent.
  expect(searches()).toBe(1);
  expect(names().filter((name) => !/piz/i.test(name))).toEqual([]);

  typeFast();
  // The last letters are still waiting when the field is cleared. That search has to be dropped,
  // or it would narrow the list again under an empty field.
  page.fireEvent.press(page.getByRole('button', { name: 'Close' }));
  expect(field().props.value).toBe('');
  await page.act(() => app.pass(100));
  expect(searches()).toBe(0);
  expect(names()).toEqual(all);

  typeFast();
  // The same holds when the page closes in the middle of typing: no search may arrive after it.
  page.unmount();
  await app.pass(100);
  expect(searches()).toBe(0);
  expect(names()).toEqual(all);
});

test('a name that is searched for holds under other cuisines, filters and another order', async () => {
  const app = await launchList('YO1 9TA', { kind: 'site' });
  const names = () => app.list().filteredTakeaways?.map(({ name }) => name);
  const page = await drawList(app, { isLargeScreenMode: true });
  await typeName(app, page, 'pizz');
  const found = names();
  for (const [role, name] of [
    ['checkbox', 'Pizza'],
    ['radio', 'Customer rating'],
    ['checkbox', '4 stars and up'],
  ] as const) {
    page.fireEvent.press(page.getByRole(role, { name }));
    await page.act(() => app.pass(100));
    // Compared without regard to order, since sorting by rating may move the cards. Were the name
    // forgotten, other takeaways would join the list. toSorted copies, so the order of the names
    // at hand stays as it was.
    expect(names()?.toSorted()).toEqual(found?.toSorted());
  }
});

test('the page of all branches, however slow, leaves the visitor his place and its takeaways', async () => {
  const settings = { 'switches.enable_locate_us_page': true };
  const app = await launchList('YO1 9TA', { kind: 'site', settings });
  // The three things that belong to the visitor's place and that the page of branches must not
  // touch.
  const held = () => [
    app.list().filteredTakeaways,
    app.list().selectedPostcode,
    app.address().selectedAddress,
  ];
  const before = held();
  app.service.local.setFault({ path: 'takeaway/list', delayMs: 8000 });
  const page = await drawList(app, { isSmallScreenMode: true, route: ALL_BRANCHES });
  // Longer than the eight seconds of the answer, so a repeated request out of impatience would
  // show in the count below.
  await page.act(() => app.pass(20_000));
  expect(app.asked('takeaway/list')).toHaveLength(1);

  const all = app.list().branches.filteredTakeaways;
  // Branches that do not deliver are among them, so the list is not cut down to one order type.
  expect(all?.some(({ show_delivery }) => !show_delivery)).toBe(true);
  expect(all?.length).toBeGreaterThan(app.list().takeawayList?.length ?? 0);
  page.fireEvent.press(page.getByRole('button', { name: 'Search' }));
  // The first round clears the name by typing. The second leaves “Leeds” in place and widens the
  // window, and the list must be whole again all the same.
  for (const isWidened of [false, true]) {
    await typeName(app, page, 'Leeds');
    expect(app.list().branches.filteredTakeaways?.length).toBeLessThan(all?.length ?? 0);
    // A large page has no field for a name.
    if (isWidened) await page.act(() => page.widen());
    else await typeName(app, page, '');
    expect(app.list().branches.filteredTakeaways).toEqual(all);
  }
  expect(held()).toEqual(before);
});

test('the page of all branches has them, though the switch to a list by place comes late', async () => {
  const settings = {
    'switches.enable_locate_us_page': true,
    'switches.skip_location_for_takeaway_listing': true,
  };
  // At the launch the main list is that of all branches, so the page needs none of its own.
  const app = await launchList(undefined, { kind: 'site', settings });
  const page = await drawList(app, { isSmallScreenMode: true, route: ALL_BRANCHES });
  const byPlace = setAppConfiguratorAction({ skip_location_for_takeaway_listing: false });
  // From here on the main list goes by place. The page now needs a separate list, which
  // useFirstShow requests when it sees the change.
  await page.act(() => app.press(byPlace));
  await page.act(() => app.pass(5000));
  expect(app.list().branches.filteredTakeaways?.length).toBeGreaterThan(0);
});

test.each([true, false])(
  '“Locate Us” asks for the branches once a press, with a list of them all: %s',
  async (isSimple) => {
    const settings = {
      'switches.enable_locate_us_page': true,
      'switches.skip_location_for_takeaway_listing': isSimple,
    };
    const app = await launchList('YO1 9TA', { flavour: 'franchise', kind: 'site', settings });
    const { Footer } = await import('#/Web/Footer/Footer');
    // The second round repeats the press after the first list has arrived: each press must add one
    // request, so the total is one and then two. If both the link and the opening screen asked,
    // the first round would already count two.
    for (const times of [1, 2]) {
      const footer = await drawInApp(app, <Footer />);
      footer.fireEvent.press(footer.getByText('Locate Us'), { preventDefault() {} });
      const page = await drawList(app, { isSmallScreenMode: true, route: ALL_BRANCHES });
      await page.act(() => app.pass(3000));
      expect(app.asked('takeaway/list')).toHaveLength(times);
    }
  },
);
