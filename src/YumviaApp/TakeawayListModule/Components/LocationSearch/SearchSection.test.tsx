/*
 * Checks how a description falls into runs, and how the section with the postcode search behaves
 * in the UK and in the US. The last two tests launch an app, draw the section in it and let time
 * pass with `app.pass` inside `act`, so each expectation belongs to a moment before or after a
 * request.
 */
import { drawInApp } from '#/testing/drawInApp';
import { inTheUS, noteEvents } from '#/testing/places';
import { launchList } from '#/testing/takeawayList';
import { splitDescription } from './splitDescription';

// The third row's double quotes are not read as a cuisine, so only the link's words are left. In
// the fourth a line break inside the link keeps it from matching, and the whole description stays
// one text.
it.each([
  ['No links', [{ text: 'No links' }]],
  [
    "<a href='pizza'>Pizza</a> or <a class='x' href='thai'>Thai</a>.",
    [
      { text: 'Pizza', cuisine: 'pizza' },
      { text: ' or ' },
      { text: 'Thai', cuisine: 'thai' },
      { text: '.' },
    ],
  ],
  ['<a href="pizza">Pizza</a>', [{ text: 'Pizza' }]],
  ["<a href='pizza'>Piz\nza</a><b>!", [{ text: "<a href='pizza'>Piz\nza</a><b>!" }]],
])('splits %j', (description, runs) => {
  // `toEqual` takes a key that is undefined as absent, which the third row needs: its run does
  // carry `cuisine: undefined`.
  expect(splitDescription(description)).toEqual(runs);
});

async function drawSection(app: Awaited<ReturnType<typeof launchList>>) {
  const { SearchSection } = await import('./SearchSection');
  const desc = "Try <a href='Pizza'>a pizza</a>";
  return drawInApp(app, <SearchSection screenName="town" desc={desc} formattedTown="York" />);
}

it('shows a tip for a bad postcode, and keeps a good one until its takeaways are found', async () => {
  const app = await launchList(undefined, { kind: 'site' });
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  handleNavigation('region_based_ta');
  const events = await noteEvents();
  const page = await drawSection(app);
  const field = () => page.getByLabelText('Enter your postcode');
  const button = () => page.getByRole('button', { name: 'SEARCH' });
  const tip = () => page.queryByText('Please enter a valid postcode');

  page.fireEvent.changeText(field(), ' yo!');
  page.fireEvent.press(button());
  await page.act(() => app.pass(1400));
  expect([field().props.value, Boolean(tip())]).toEqual(['YO', true]);
  // A second press with the same bad text must still start no search, so the list stays null.
  page.fireEvent.press(button());
  await page.act(() => app.pass(200));
  expect([tip(), app.list().takeawayList]).toEqual([null, null]);

  page.fireEvent.changeText(field(), 'yo19ta');
  // With the service away the search fails: one banner comes up and the postcode stays in the
  // field for another try.
  app.service.local.setFault({ mode: 'away' });
  page.fireEvent.press(button());
  expect(field().props.value).toBe('YO1 9TA');
  await page.act(() => app.pass(1000));
  expect([field().props.value, app.banners.length]).toEqual(['YO1 9TA', 1]);

  app.service.local.setFault({ mode: 'normal' });
  // Submitting from the keyboard searches as the button does. The button is disabled until the
  // answer is there, and only then is the field emptied.
  page.fireEvent(field(), 'submitEditing');
  expect([field().props.value, button().props.accessibilityState.disabled]).toEqual([
    'YO1 9TA',
    true,
  ]);
  await page.act(() => app.pass(1000));
  expect([field().props.value, button().props.accessibilityState.disabled]).toEqual(['', false]);
  expect(app.opened()).toContain('takeaway_list_screen');
  expect(events.location_select_search).toEqual({ postcode: 'YO1 9TA' });
});

it('has no postcode field abroad, and its links open a cuisine of the town', async () => {
  const app = await launchList();
  inTheUS(app);
  const page = await drawSection(app);
  expect(page.queryByLabelText('Enter your postcode')).toBeNull();
  page.fireEvent.press(page.getByRole('link', { name: 'a pizza' }));
  // The town reaches the route as 'york', made from 'York', while the cuisine keeps its capital.
  expect(app.moves[0]?.payload).toMatchObject({
    name: 'cuisine_based_ta_list_screen',
    params: { selectedCuisines: 'Pizza', town: 'york' },
  });
  await page.act(() => app.pass(1000));
});
