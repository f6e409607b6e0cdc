/*
 * Tests a town's page inside a launched app with a real store and a local service. The page starts
 * no search itself, so each test calls begin to dispatch one and then settle to let the answer
 * arrive. The first test follows a town that stays while the next is searched; the second goes
 * from a failed search through a retry to an opened takeaway.
 */
import { drawInApp, inFront } from '#/testing/drawInApp';
import { noteEvents } from '#/testing/places';
import { launchList } from '#/testing/takeawayList';
import { getTakeawayListByPostcodeAction } from '../../TakeawaySearchActions';

async function openTownPage() {
  const app = await launchList();
  // Imported only once the app is launched, because the module reads AppConfig while it loads.
  const { default: RegionBasedTA } = await import('./RegionBasedTA');
  const route = { key: 'town', name: 'region_based_ta', params: { town: 'york' } } as const;
  const page = await drawInApp(app, <RegionBasedTA route={route} navigation={inFront} />);
  const begin = (town: string) =>
    page.act(() => {
      app.store.dispatch(getTakeawayListByPostcodeAction({ town, redirectTAList: false }));
    });
  const settle = () => page.act(() => app.pass(1000));
  return { app, page, begin, settle };
}

it('keeps a town while the next is searched, and then shows nothing of it', async () => {
  const { page, begin, settle } = await openTownPage();
  expect(page.getByRole('progressbar')).toBeTruthy();
  begin('york');
  await settle();
  expect(page.getByText('The best takeaways in York')).toBeTruthy();
  expect(page.getByText('2. How do I find the best takeaways in York?')).toBeTruthy();

  begin('bedale');
  // The search for Bedale is still under way here, so York's sections must stand until it settles.
  expect(page.getByText('10% off or more in York')).toBeTruthy();
  await settle();
  expect(page.queryByText(/ in (York|Bedale)/)).toBeNull();
  expect(page.queryByRole('progressbar')).toBeNull();
});

it('offers a failed search again, and opens a takeaway of the list that comes', async () => {
  const { app, page, begin, settle } = await openTownPage();
  app.service.local.setFault({ mode: 'lost', path: 'takeaway/list' });
  begin('york');
  // The lost request gets ten times the usual wait, after which the page must offer the retry.
  await page.act(() => app.pass(10_000));
  // Lifted before the press, or the second search would be lost as well.
  app.service.local.setFault({ mode: 'normal', path: 'takeaway/list' });
  page.fireEvent.press(page.getByRole('button', { name: 'Try again' }));
  await settle();

  const events = await noteEvents();
  const [card] = page.getAllByTestId(/takeaway_detailed_press/);
  // getAllByTestId throws when nothing matches, so this check only narrows the type.
  if (card) page.fireEvent.press(card);
  await settle();
  expect(app.opened()).toContain('menu_screen');
  expect(events.takeaway_select).toMatchObject({ offer_section: '10% off or more in York' });
});
