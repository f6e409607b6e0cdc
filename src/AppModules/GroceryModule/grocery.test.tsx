/*
 * Plays one long visit to the grocery tab in a test app with a local service: searching by name,
 * filtering, changing the order type and moving to another place. The steps build on each other,
 * as filters, typed text and order type stay in the store from one to the next. Results are read
 * from the store's filteredStores as well as from the screen.
 */
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { launchList, typeName } from '#/testing/takeawayList';
import { updateCheckedCuisines } from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { updateTAOrderTypeAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { POSTCODE } from '../../../service/data/samplePlaces';

const route = { key: 'grocery', name: 'grocery', params: { businessType: 'grocery' } } as const;
/**
 * Without this setting GroceryList wouldn't draw the page that is tested here.
 */
const ON = { 'country.zedara_integration_check.status': 'ENABLED' };

it('finds shops by name under the tab’s own filters, and turns to what the next place offers', async () => {
  const app = await launchList(POSTCODE.york, { settings: ON });
  // Imported after launchList, so the screen's modules load once the app has been set up.
  const { default: GroceryList } = await import('./Screens/GroceryList');
  const page = await drawInApp(app, <GroceryList navigation={inFront} route={route} />);
  const names = () => app.list().filteredStores.map(({ name }) => name);
  // The unfiltered names under the first order type, which later steps compare with.
  const whole = names();
  expect(whole.length).toBeGreaterThan(4);

  // The main list's choices have no say here; the badge tells the tab's own.
  await page.act(() =>
    app.press(
      updateCheckedCuisines(['Pizza'], ['FreeDelivery']),
      updateCheckedCuisines([], ['4StarAbove'], true, 'zedaraFilter'),
    ),
  );
  page.fireEvent.press(page.getByRole('button', { name: 'Search' }));
  const type = (text: string) => typeName(app, page, text);
  // The leading space must be dropped before the search, or nothing would match.
  await type(' pan');
  expect(names()).toEqual(['Minster Pantry']);
  // This shop is hidden by 4StarAbove, so its name finds nothing until that filter is lifted.
  await type('nunnery');
  expect(page.getByText(enGb.SORRY_NO_STORE_FOUND)).toBeTruthy();
  // Lifting the filter rebuilds the list without the name. That one shop is left shows that the
  // hook searched again.
  await page.act(() => app.press(updateCheckedCuisines([], [], true, 'zedaraFilter')));
  expect(names()).toEqual(['Nunnery Lane Convenience']);
  page.fireEvent.press(page.getByRole('button', { name: 'Back' }));
  // Back works through timers, so time has to pass before the list is whole again.
  await page.act(() => app.pass(500));
  expect(names()).toEqual(whole);

  // Badge, switch and field still tell of these after another order type, and in another place.
  const collected = ['The Wrapped Teacup', ...whole].filter(
    (name) => name !== 'Nunnery Lane Convenience',
  );
  // Searches for the same place anew, which replaces the list while the tab stays open.
  const searchYork = async () => {
    await page.act(() => app.press(getTakeawayListAction({ postCode: POSTCODE.york })));
    await page.act(() => app.pass(5000));
  };
  await page.act(() =>
    app.press(
      updateCheckedCuisines([], ['4StarAbove'], true, 'zedaraFilter'),
      updateTAOrderTypeAction({ orderType: 'collection' }),
    ),
  );
  // Collection adds The Wrapped Teacup and the star filter removes Nunnery Lane Convenience. Both
  // sides are sorted because the order of the shops isn't the point here.
  expect(names().toSorted()).toEqual(collected.toSorted());
  await searchYork();
  expect(names().toSorted()).toEqual(collected.toSorted());
  page.fireEvent.press(page.getByRole('button', { name: 'Search' }));
  await type('pan');
  // The field still holds "pan" when the new list arrives, so the search has to be repeated on it.
  await searchYork();
  expect(names()).toEqual(['Minster Pantry']);
  page.fireEvent.press(page.getByRole('button', { name: 'Back' }));
  await page.act(() => app.press(updateCheckedCuisines([], [], true, 'zedaraFilter')));

  // Makes the next list request fail once, so that the second attempt, by the button, gets
  // through.
  app.service.local.setFault({ path: 'takeaway/list', mode: 'away', times: 1 });
  await page.act(async () => {
    await app.press(getTakeawayListAction({ postCode: POSTCODE.collectionOnly }));
    await app.pass(5000);
  });
  page.fireEvent.press(page.getByRole('button', { name: enGb.TRY_AGAIN }));
  await page.act(() => app.pass(5000));
  expect(page.getByText(enGb.COLLECTION_ONLY_TXT)).toBeTruthy();
  expect(page.getByText('Harbour Locker Stores')).toBeTruthy();
  expect(app.address().selectedTAOrderType).toBe('collection');
});
