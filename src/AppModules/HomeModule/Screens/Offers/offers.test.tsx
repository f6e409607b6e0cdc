/*
 * Runs the offers page inside a launched app and checks the way to a menu, the words shown when
 * there are no offers, and the waiting and retrying around a search. Each test begins with
 * openOffers, which may be given a postcode to search first. Time moves only as far as app.pass
 * takes it, wrapped in act so that React has redrawn before the next check.
 */
import { updateDefaultLanguage } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { noteEvents } from '#/testing/places';
import { launchList } from '#/testing/takeawayList';
import { startTakeawayFindLoadingAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { LANGUAGES } from '../../../../../service/data/languages';
import { POSTCODE } from '../../../../../service/data/samplePlaces';

const route = { key: 'offers', name: 'offers', params: undefined } as const;

async function openOffers(postCode?: string) {
  const app = await launchList(postCode);
  const events = await noteEvents();
  // Imported here and not at the top, so that the page's modules load after launchList has set up
  // the app.
  const { default: Offers } = await import('./Offers');
  const page = await drawInApp(app, <Offers navigation={inFront} route={route} />);
  return { ...page, app, events };
}

it('a card opens its menu; the second time the menu is still there', async () => {
  const { app, events, ...page } = await openOffers(POSTCODE.york);
  // The second band and its second card are taken, so a mix-up with the first of either would
  // show.
  const [, band] = app.list().offersData ?? [];
  const takeaway = band?.data[1];
  // The first press opens a menu that is still loading; on the second press the menu is already
  // held, so isLoading must be false.
  for (const isLoading of [true, false]) {
    // Emptied in each round so that moves[0] belongs to this press and not to the one before.
    app.moves.length = 0;
    page.fireEvent.press(page.getByText(String(takeaway?.name)));
    await page.act(() => app.pass(500));
    expect(app.opened()).toBe('menu_screen');
    expect(app.moves[0]?.payload?.params).toMatchObject({ isLoading, basket_source: 'offers' });
  }
  // The event counts from one: the card at index 1 is reported as position 2.
  expect(events.takeaway_select).toMatchObject({ offer_section: band?.title, position: 2 });
});

it('asks for a place before it says that there is no offer, or whether the postcode is right', async () => {
  const { app, ...page } = await openOffers();
  page.fireEvent.press(page.getByRole('button', { name: enGb.SELECT_ADDRESS }));
  expect(app.opened()).toBe('location_search_modal');
  // Neither search leaves a band to show, so the words alone tell an unknown postcode from a known
  // one without offers.
  for (const [postCode, words] of [
    [POSTCODE.unknown, enGb.UNKNOWN_POSTCODE],
    [POSTCODE.noTakeaway, enGb.NO_OFFERS_FOUND],
  ] as const) {
    // Returning the promise of app.pass makes act wait until the search has had its time.
    await page.act(() => {
      app.store.dispatch(getTakeawayListAction({ postCode }));
      return app.pass(5000);
    });
    // getByText throws when nothing matches, so this line is the check itself.
    page.getByText(words);
  }
});

it('waits only for a search that runs, and lets a failed one be tried again', async () => {
  const { app, ...page } = await openOffers();
  const { dispatch } = app.store;
  // The address button belongs to the error page, so its absence is read as the loader standing
  // there instead.
  const isWaiting = () => page.queryByRole('button', { name: enGb.SELECT_ADDRESS }) === null;
  expect(isWaiting()).toBe(false);
  page.act(() => void dispatch(startTakeawayFindLoadingAction()));
  expect(isWaiting()).toBe(true);

  // Only one request fails; the retry below therefore gets its answer.
  app.service.local.setFault({ path: 'takeaway/list', mode: 'away', times: 1 });
  dispatch(getTakeawayListAction({ postCode: POSTCODE.york }));
  await page.act(() => app.pass(5000));
  page.fireEvent.press(page.getByRole('button', { name: enGb.TRY_AGAIN }));
  await page.act(() => app.pass(5000));
  expect(page.getByText('More than 30% off')).toBeTruthy();

  // The heading must change to Spanish along with the texts, though the bands were first fetched
  // in English.
  dispatch(updateDefaultLanguage(LANGUAGES.es));
  await page.act(() => app.pass(5000));
  expect(page.getByText('Más de 30% de descuento')).toBeTruthy();
});
