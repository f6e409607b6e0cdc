import { showSelectAddressPopupAction } from '#/AppModules/MenuModule/MenuActions';
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { inTheUS } from '#/testing/places';
import { type App, startApp } from '#/testing/startApp';
import { getAddressAction } from '../AddressActions';
import type { SearchParams } from './LocationSearch/searchView';

async function fetchScreen(app: App) {
  const { default: Screen } = await import('./FirstLocation/LocationFetchScreen');
  return drawInApp(app, <Screen />);
}

async function searchScreen(app: App, params: SearchParams) {
  const { default: Screen } = await import('./LocationSearch/LocationSearchScreen');
  const route = { key: 'k', name: 'location_search_modal', params } as const;
  return drawInApp(app, <Screen navigation={inFront} route={route} />);
}

/** Where takeaways are searched by postcode. */
async function postcodeSearch() {
  const app = await startApp();
  const country = { id: 1, iso: 'GB', name: 'United Kingdom' };
  app.store.dispatch(s3ConfigSuccessAction({ country, search: { type: 'postcode' } }));
  const page = await searchScreen(app, { viewType: 'search_takeaway' });
  await page.act(() => app.pass(100));
  return { app, page };
}

const hasTakeaways = (app: App) =>
  Boolean(app.store.getState().takeawayListReducer.takeawayList?.length);

test('a coarse fix is used only once the wait for a precise one is over', async () => {
  const app = await startApp({ position: 'coarse' });
  const page = await fetchScreen(app);
  await page.act(() => app.pass(3100));
  expect(app.service.local.requests('location/lookup')).toEqual([]);
  await page.act(() => app.until(() => hasTakeaways(app)));
});

test('manual entry ends the lookup that would pull the user out of the search', async () => {
  const app = await startApp();
  app.service.local.setFault({ path: 'location/lookup', delayMs: 2000 });
  const page = await fetchScreen(app);
  await page.act(() => app.pass(1000));
  expect(page.getByText('Finding your postcode…')).toBeTruthy();
  page.fireEvent.press(page.getByText('Enter postcode manually'));
  await page.act(() => app.pass(5000));
  expect(hasTakeaways(app)).toBe(false);
});

test('whoever refuses his position on the first page goes on with the search', async () => {
  const app = await startApp({ position: 'refused' });
  const { default: Screen } = await import('./FirstLocation/OnBoardScreen');
  const page = await drawInApp(app, <Screen />);
  page.fireEvent.press(page.getByText('Use my location'));
  await page.act(() => app.until((state) => state.takeawayListReducer.initialLocationFetch));
  expect(app.opened()).toBe('= location_search_modal');
});

test('suggestions that come after the field was cleared are dropped', async () => {
  const app = await startApp();
  app.service.local.setFault({ path: 'location/autocomplete', delayMs: 2000 });
  const page = await searchScreen(app, { viewType: 'search_takeaway' });
  page.fireEvent.changeText(page.getByRole('searchbox'), 'yo19ta');
  await page.act(() => app.pass(1000));
  page.fireEvent.press(page.getByLabelText('Clear'));
  await page.act(() => app.pass(3000));
  expect(app.service.local.requests('location/autocomplete')).toHaveLength(1);
  expect(app.store.getState().addressState.placesSuggestions).toBeNull();
});

test('what an earlier postcode has found goes with it, also when it comes late', async () => {
  const { app, page } = await postcodeSearch();
  const field = page.getByRole('searchbox');
  page.fireEvent.changeText(field, 'yo19ta');
  await page.act(() => app.until(({ addressState }) => addressState.placesSuggestions));
  page.fireEvent.changeText(field, 'York');
  expect(page.queryByText('YO1 9TA')).toBeNull();

  app.service.local.setFault({ path: 'location/autocomplete', delayMs: 2000 });
  page.fireEvent.changeText(field, 'yo19ta');
  await page.act(() => app.pass(1000));
  page.fireEvent.changeText(field, 'York');
  await page.act(() => app.pass(3000));
  expect(app.store.getState().addressState.placesSuggestions).toBeNull();
});

test.each(['York', 'YO1', 'Marygate', '   ', '🍕'])(
  'Enter after "%s" asks for a postcode, until another text is typed',
  async (typed) => {
    const { page } = await postcodeSearch();
    page.fireEvent.changeText(page.getByRole('searchbox'), typed);
    page.fireEvent(page.getByRole('searchbox'), 'submitEditing');
    expect(page.getByText('Please enter a valid postcode')).toBeTruthy();
    page.fireEvent.changeText(page.getByRole('searchbox'), 'YO1 9T');
    expect(page.queryByText('Please enter a valid postcode')).toBeNull();
  },
);

test('Enter after a whole postcode finds its takeaways', async () => {
  const { app, page } = await postcodeSearch();
  page.fireEvent.changeText(page.getByRole('searchbox'), 'yo19ta');
  page.fireEvent(page.getByRole('searchbox'), 'submitEditing');
  await page.act(() => app.until(() => hasTakeaways(app)));
  expect(app.store.getState().takeawayListReducer.selectedPostcode).toBe('YO1 9TA');
});

test.each([false, true])(
  'a postcode that isn’t listed can be chosen (others are suggested: %s)',
  async (suggestsOthers) => {
    const { app, page } = await postcodeSearch();
    app.service.local.setSetting('habits.suggests_other_postcodes', suggestsOthers);
    page.fireEvent.changeText(page.getByRole('searchbox'), 'yo17zz');
    await page.act(() => app.until(({ addressState }) => addressState.placesSuggestions));
    page.fireEvent.press(page.getByText('YO1 7ZZ'));
    await page.act(() => app.until(() => hasTakeaways(app)));
    expect(app.store.getState().takeawayListReducer.selectedPostcode).toBe('YO1 7ZZ');
  },
);

test('suggestions stay while their place is typed on, but not for another one', async () => {
  const app = inTheUS(await startApp());
  const page = await searchScreen(app, { viewType: 'search_takeaway' });
  const held = () => app.store.getState().addressState.placesSuggestions !== null;
  const type = (text: string) => page.fireEvent.changeText(page.getByRole('searchbox'), text);
  type('Ashe');
  await page.act(() => app.until(held));
  type('Ashevi');
  expect(held()).toBe(true);
  type('Ash');
  expect(held()).toBe(true);
  type('Marion');
  expect(held()).toBe(false);
});

test('where places are looked up, Enter asks again after a lost answer, and for more than two letters', async () => {
  const app = inTheUS(await startApp());
  const page = await searchScreen(app, { viewType: 'search_takeaway' });
  const enter = () => page.fireEvent(page.getByRole('searchbox'), 'submitEditing');
  page.fireEvent.changeText(page.getByRole('searchbox'), 'As');
  enter();
  expect(page.getByText('Please enter your address')).toBeTruthy();

  app.service.local.setFault({ path: 'location/autocomplete', mode: 'away', times: 1 });
  page.fireEvent.changeText(page.getByRole('searchbox'), 'Asheville');
  await page.act(() => app.pass(3000));
  expect(app.banners).toHaveLength(1);
  enter();
  await page.act(() => app.until(({ addressState }) => addressState.placesSuggestions));
  expect(page.getAllByText(/Asheville/)).not.toEqual([]);
});

test('the current location replaces the place of the address that is edited', async () => {
  const app = await startApp();
  const page = await searchScreen(app, { viewType: 'edit', addressId: 7, source: 'checkout' });
  await page.act(() => app.pass(2000));
  const open = jest.spyOn(
    await import('#/K3VBaseModule/Navigation/NavigationService'),
    'handleNavigation',
  );
  page.fireEvent.press(page.getByLabelText(/Current location, .*Marygate/));
  expect(open).toHaveBeenCalledWith(
    'add_address_form_modal',
    expect.objectContaining({ source: 'checkout', data: expect.objectContaining({ id: 7 }) }),
  );
});

test.each([
  ['a saved address', '22 Piccadilly', ''],
  ['a suggested place', 'YO1 9TA', 'YO1 9TA'],
  ['a postcode without suggestions', 'YO1 7ZZ', 'YO1 7ZZ'],
])('over a menu %s is handed to the question, and nothing opens', async (_case, line, typed) => {
  const app = inTheUK(await startApp({ kind: 'site' }));
  await app.signIn();
  app.store.dispatch(getAddressAction());
  await app.until(({ addressState }) => addressState.addressResponse?.data?.length);
  app.store.dispatch(showSelectAddressPopupAction(true));
  const { default: Screen } = await import('./LocationSearch/LocationSearchScreen');
  const page = await drawInApp(app, <Screen sourceType="Ask_For_PostCode_Modal" />);
  if (typed) {
    page.fireEvent.changeText(page.getByRole('searchbox'), typed);
    await page.act(() => app.until(({ addressState }) => addressState.placesSuggestions));
  }
  page.fireEvent.press(page.getByText(line));
  await page.act(() => app.until(({ menuState }) => !menuState.showSelectAddressPopup));

  const handed = app.actions.filter(({ type }) => type === 'get_selected_address_from_AFP');
  expect(handed).toHaveLength(1);
  expect(JSON.stringify(handed)).toContain(line);
  expect(app.opened()).toBe('');
});
