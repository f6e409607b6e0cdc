/*
 * Tests the cuisine list from link to store, against a launched app with sample places. Most
 * checks read `app.list()`, the state of the takeaway list, and the page is drawn only where its
 * own effects or texts matter. Each test lets time pass after it starts a search and before it
 * reads the outcome.
 */
import { getAddressFromPlacesId } from '#/AppModules/AddressModule/PlaceActions';
import { deepLinkToPage } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { launchList, typeName } from '#/testing/takeawayList';
import {
  searchElementMethodAction,
  updateCheckedCuisines,
} from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { getCuisinesListBasedOnLocation } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { POSTCODE } from '../../../service/data/samplePlaces';

/**
 * It has no `path`, unlike a route that was opened by a link, and its `town` stays york even where
 * a test's link names no place.
 */
const route = {
  key: 'cuisine',
  name: 'cuisine_based_ta_list_screen',
  params: { selectedCuisines: 'Pizza', town: 'york' },
} as const;

it('searches in the list of its cuisine, and gives the main list back however it is left', async () => {
  const app = await launchList(POSTCODE.york);
  const { default: CuisinesBasedList } = await import('./Screens/CuisinesBasedList');
  const page = await drawInApp(app, <CuisinesBasedList navigation={inFront} route={route} />);
  // A link opens the page before its search begins.
  await page.act(async () => {
    await app.press(deepLinkToPage('https://yumvia.test/cuisine/Pizza/york', false, false));
    await app.pass(5000);
  });
  // A function and not a value, so that each call reads the store as it is after the latest step.
  const shown = () => (app.list().advancedTakeaways ?? []).map(({ name }) => name);
  const pizzas = shown();
  expect(pizzas).toContain('Night Owl Pizza');
  expect(pizzas).not.toContain('Smash Yard');

  const type = (text: string) => typeName(app, page, text);
  // The three steps cover one match, none, and an emptied bar. 'qqq' brings the count to 0, which
  // turns the page to its empty look, and '' must restore the same takeaways in the same order.
  await type('owl');
  expect(shown()).toEqual(['Night Owl Pizza']);
  await type('qqq');
  expect(page.getByText(enGb.SORRY_NO_TAKEAWAY_FOUND)).toBeTruthy();
  await type('');
  expect(shown()).toEqual(pizzas);

  // Unmounting runs the page's cleanup. The search after it is dispatched straight to the store
  // and must land in `filteredTakeaways`, the main list, which shows that the page no longer
  // claims searches for itself.
  page.unmount();
  const { takeawayList } = app.list();
  await app.press(searchElementMethodAction(takeawayList, 'night', 'takeaway_filter', null));
  expect(app.list().filteredTakeaways).toMatchObject([{ name: 'Night Owl Pizza' }]);
});

// No page is drawn here: the link alone must fill the list, using the place given at launch.
it('finds the takeaways of a link that names no place where he searched last', async () => {
  const app = await launchList(POSTCODE.york);
  await app.press(deepLinkToPage('https://yumvia.test/cuisine/pizza'));
  await app.pass(5000);
  const shown = (app.list().advancedTakeaways ?? []).map(({ name }) => name);
  expect(shown).toContain('Night Owl Pizza');
  expect(shown).not.toContain('Smash Yard');
});

it('finds them also in a town that he picked from the suggested places', async () => {
  const app = await launchList();
  // The place must be settled before the link is opened, hence the separate wait after each.
  await app.press(getAddressFromPlacesId({ place_id: 'town-leeds' }, true, null));
  await app.pass(5000);
  await app.press(deepLinkToPage('https://yumvia.test/cuisine/pizza'));
  await app.pass(5000);
  const shown = (app.list().advancedTakeaways ?? []).map(({ name }) => name);
  expect(shown).toContain('Munchara Leeds Kirkgate');
});

it('asks for a place when neither its link nor a search before has named one', async () => {
  const app = await launchList(undefined, { kind: 'site' });
  const { default: CuisinesBasedList } = await import('./Screens/CuisinesBasedList');
  const page = await drawInApp(app, <CuisinesBasedList navigation={inFront} route={route} />);
  await page.act(async () => {
    await app.press(deepLinkToPage('https://yumvia.test/cuisine/Pizza'));
    await app.pass(5000);
  });
  expect(page.getByRole('button', { name: enGb.SELECT_ADDRESS })).toBeTruthy();
});

it('narrows the main list to the cuisine whose tick it shows, and to nothing else', async () => {
  const app = await launchList(POSTCODE.york);
  // Indian and FreeDelivery are ticked first so that the test can show both being replaced: the
  // cuisines end as Pizza alone and the filters as an empty list.
  await app.press(
    updateCheckedCuisines(['Indian'], ['FreeDelivery']),
    getCuisinesListBasedOnLocation('york', 'Pizza'),
  );
  await app.pass(5000);
  const { filteredTakeaways, advancedTakeaways, selectedCuisines, filterList } = app.list();
  // Ids are sorted because the two lists need to hold the same takeaways, not in the same order.
  const idsOf = (list: typeof filteredTakeaways) => list?.map(({ id }) => id).toSorted();
  expect([selectedCuisines, filterList]).toEqual([['Pizza'], []]);
  expect(idsOf(filteredTakeaways)).toEqual(idsOf(advancedTakeaways ?? null));
});
