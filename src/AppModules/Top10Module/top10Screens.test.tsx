/*
 * Draws the two top-10 screens in a launched app with a local service and checks what a user would
 * see. The first test goes from a tab without a search through the picks to a menu and the lists'
 * own pages; its steps share one app, so their order matters. The second makes one search fail and
 * tries again.
 */
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { noteEvents } from '#/testing/places';
import { launchList } from '#/testing/takeawayList';
import { setFilteredTakeawayListIdsAction } from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { POSTCODE } from '../../../service/data/samplePlaces';

const tab = { key: 'top10', name: 'top_10_list', params: undefined } as const;

it('shows the picks once there are any, and waits for none that nobody asked for', async () => {
  const app = await launchList();
  const events = await noteEvents();
  const { default: Top10List } = await import('./Screens/Top10List');
  const { default: ListScreen } = await import('./Screens/Top10TakeawayListScreen');
  const screen = <Top10List navigation={inFront} route={tab} />;
  const page = await drawInApp(app, screen);
  // Nothing has been searched yet, so the page must ask for a place instead of showing the
  // placeholder.
  expect(page.getByText(enGb.LOCATION_HEADLINE)).toBeTruthy();

  // The search has to finish before the picks are built from its result, so time is passed for
  // both.
  await page.act(async () => {
    await app.press(getTakeawayListAction({ postCode: POSTCODE.york }));
    await app.pass(5000);
  });
  const lists = app.store.getState().top10State.top10List ?? [];
  expect(page.getByText('Top 10: popular spots')).toBeTruthy();
  // Too short for the tab.
  expect(lists.map(({ slug_name }) => slug_name)).toContain('new-spots');
  // The list is in the store, yet the tab leaves it out.
  expect(page.queryByText('NEW SPOTS')).toBeNull();

  const first = lists[0]?.store_list?.[0];
  // Emptied so that an earlier move cannot pass for the one that the press causes.
  app.moves.length = 0;
  // A takeaway may be in several lists; the first match is pressed, in the carousel that comes
  // first.
  page.fireEvent.press(page.getAllByText(String(first?.name))[0] ?? page.root);
  await page.act(() => app.pass(500));
  expect(app.opened()).toBe('menu_screen');
  // Positions count from 0, so the first card reports 0.
  expect(events.top_10_popular_spots_clicked).toMatchObject({
    restaurant_id: first?.id,
    position: 0,
  });

  // A filter of a list's own page ends with the return to the tab.
  await app.press(setFilteredTakeawayListIdsAction([1]));
  // Drawing the tab anew mounts it again, which is when the filter is expected to go.
  await drawInApp(app, screen);
  expect(app.list().filteredTakeawayListIds).toBeNull();

  const own = { key: 'list', name: 'top_10_ta_list_screen' } as const;
  const open = (listType: string) =>
    drawInApp(app, <ListScreen navigation={inFront} route={{ ...own, params: { listType } }} />);
  // The list that the tab left out has a page, while an unknown name gets the empty message.
  expect((await open('new-spots')).getByText(/new spots/i)).toBeTruthy();
  expect((await open('gone')).getByText(enGb.SORRY_NO_TAKEAWAY_FOUND)).toBeTruthy();
});

it('a list’s own page offers another try after a search that failed', async () => {
  const app = await launchList();
  const { default: ListScreen } = await import('./Screens/Top10TakeawayListScreen');
  const params = { listType: 'new-spots' };
  const route = { key: 'list', name: 'top_10_ta_list_screen', params } as const;
  const page = await drawInApp(app, <ListScreen navigation={inFront} route={route} />);
  // The fault holds for one request, so the first search is lost and the retry gets through.
  app.service.local.setFault({ path: 'takeaway/list', mode: 'lost', times: 1 });
  await page.act(async () => {
    await app.press(getTakeawayListAction({ postCode: POSTCODE.york }));
    await app.pass(5000);
  });
  page.fireEvent.press(page.getByRole('button', { name: enGb.TRY_AGAIN }));
  await page.act(() => app.pass(5000));
  expect(page.getByText(/new spots/i)).toBeTruthy();
  // A failed search must not leave the message of an empty one behind.
  expect(page.queryByText(enGb.SORRY_NO_TAKEAWAY_FOUND)).toBeNull();
});
