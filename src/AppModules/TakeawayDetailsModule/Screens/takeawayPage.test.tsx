/*
 * Runs the details page and the gallery in a started app against its local service, whose faults
 * the tests switch on and off. `openPage` starts the app, loads the page's workers, draws the page
 * and lets time pass until it has settled. The tests then turn the mounted page to another
 * takeaway, press its buttons or dispatch actions, and check what is on the screen.
 */
import type { ComponentType } from 'react';
import {
  getEventOrderInfo,
  setEventDetails,
} from '#/AppModules/EventOrderModule/EventOrderActions';
import { getStoreConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { type Launch, startApp } from '#/testing/startApp';

// The map is the browser's, which a test without a page can't draw.
jest.mock('#/platform/ui/map', () => ({ MapView: () => null }));

const york = (slug_name: string) => ({ town: 'york', slug_name });
/** Nine photos, five cuisines and a long description. */
const HALL = york('carriage-works-food-hall');
/** So new that there is hardly anything to tell. */
const DELI = york('wheatsheaf-deli');

/**
 * `route: never` lets two pages with different route types pass as one component type.
 */
type Screen = ComponentType<{ navigation: typeof inFront; route: never }>;

async function openPage(name: 'takeaway_details' | 'gallery', params: object, launch?: Launch) {
  const app = await startApp(launch);
  const titles: (string | undefined)[] = [];
  const navigation: typeof inFront = {
    ...inFront,
    // Each title that the page sets is kept in order; `title()` reads the last one.
    setOptions: ({ headerTitle }) => void titles.push(headerTitle),
  };
  // The workers must listen before the page is drawn, as it dispatches its fetch while mounting
  // and nothing would repeat a missed action.
  const { takeawayDetailsWorkers } = await import('../TakeawayDetailsSaga');
  await app.load(takeawayDetailsWorkers);
  const { default: Page }: { default: ComponentType<never> } =
    name === 'gallery'
      ? await import('./Gallery/Gallery')
      : await import('./TakeawayDetails/TakeawayDetails');
  const Shown = Page as Screen;
  // Each call makes a new route object under the same key. `useRouteTakeaway` compares routes by
  // identity, so this is what makes `turnTo` ask again without a remount.
  const at = (next: object) => (
    <Shown navigation={navigation} route={{ key: name, name, params: next } as never} />
  );
  const page = await drawInApp(app, at(params));
  // Passing time inside `act` has React apply the resulting state changes before the next check.
  const wait = (ms: number) => page.act(() => app.pass(ms));
  await wait(5000);
  return {
    ...page,
    app,
    wait,
    title: () => titles.at(-1),
    /** The same screen for another takeaway, as the navigator gives it. */
    turnTo: (next: object) => page.rerender(at(next)),
  };
}

test('a page shows nothing of the takeaway before, however its own request ends', async () => {
  const page = await openPage('takeaway_details', HALL);
  expect(page.title()).toBe('Carriage Works Food Hall');
  expect(page.getByText('Tacos')).toBeTruthy();
  // Nine photos less the four of `IMAGE_COUNT` leave five.
  expect(page.getByText('+5 more')).toBeTruthy();

  // The fault is set before the turn, so that the request of the second takeaway is the one that
  // gets lost.
  page.app.service.local.setFault({ mode: 'lost' });
  page.turnTo(DELI);
  // Checked without any waiting: the first takeaway has to be gone at once, not only when the new
  // request ends.
  expect(page.queryByText('Tacos')).toBeNull();
  expect(page.title()).toBe('About us');
  await page.wait(60_000);
  expect(page.queryByText('Tacos')).toBeNull();
  page.app.takeFailures();

  // The fault has to go before the press, or the retry would be lost as well.
  page.app.service.local.setFault({});
  page.fireEvent.press(page.getByText('Try again'));
  await page.wait(5000);
  expect(page.title()).toBe('Wheatsheaf Deli');
  expect(page.getByText('Opening hours')).toBeTruthy();
  for (const word of ['Info', 'Gallery', 'Food hygiene rating', 'Tacos'])
    expect(page.queryByText(word)).toBeNull();
});

test('a long description opens and folds again', async () => {
  const page = await openPage('takeaway_details', HALL);
  // The page measures the text on a hidden copy, which queries skip unless they are told to
  // include it.
  const copy = page.getByTestId('AK_takeaway_information_description', {
    includeHiddenElements: true,
  });
  const shownLines = () => page.getAllByText(/^Thirty stalls/).at(-1)?.props.numberOfLines;
  // Tests have no real text layout, so the event is sent by hand; the lines are empty objects
  // because only their number matters.
  const layOut = (count: number) =>
    page.fireEvent(copy, 'textLayout', { nativeEvent: { lines: Array(count).fill({}) } });
  // Two lines fit the folded text, so there is nothing to unfold; nine exceed it and bring the
  // button.
  layOut(2);
  expect(page.queryByText('Read more')).toBeNull();
  layOut(9);
  expect(shownLines()).toBe(2);
  page.fireEvent.press(page.getByText('Read more'));
  // A new measurement while the text is open must not fold it: the limit stays at 0, which means
  // none.
  layOut(8);
  expect(shownLines()).toBe(0);
  page.fireEvent.press(page.getByText('Read less'));
  expect(shownLines()).toBe(2);
});

// The flags are texts, and '0' is a truthy one, so a plain truth test would show delivery in both
// cases.
test.each([
  ['1', true],
  ['0', false],
])('the hours of delivery show if it is offered, also where %j says so', async (flag, shows) => {
  const settings = { 'takeaways.tavola.show_delivery': flag };
  const page = await openPage('takeaway_details', {}, { flavour: 'customer', settings });
  expect(page.getByText('Collection')).toBeTruthy();
  expect(page.queryByText('Delivery') !== null).toBe(shows);
});

test('who orders for an event sees the events in place of the week', async () => {
  const settings = { 'takeaways.tavola.is_event_ordering_enabled': true };
  const page = await openPage('takeaway_details', {}, { flavour: 'customer', settings });
  const { app } = page;
  // Seen first, so that its absence at the end proves a change.
  expect(page.getByText('Mon')).toBeTruthy();
  const { eventOrderWorkers } = await import('#/AppModules/EventOrderModule/EventOrderSaga');
  await app.load(eventOrderWorkers);
  // The steps build on each other: the configuration, then the list of events, then the choice of
  // its first entry. The list is read only after time has passed, since before that it may still
  // be empty.
  await page.act(async () => {
    app.store.dispatch(getStoreConfig());
    await app.pass(2000);
    app.store.dispatch(getEventOrderInfo());
    await app.pass(2000);
    const [event] = app.store.getState().eventOrderState.eventOrderList;
    app.store.dispatch(setEventDetails(event?.event_store_id, 'ORDER NOW'));
    await app.pass(2000);
  });
  expect(page.queryByText('Mon')).toBeNull();
  expect(page.getByText('Pre-order hours')).toBeTruthy();
  expect(page.getByText(/Open Kitchen/)).toBeTruthy();
});

describe('the photos', () => {
  test('shimmer only while they load', async () => {
    const page = await openPage('gallery', DELI);
    expect(page.getByText('No photos yet')).toBeTruthy();

    // The fault is limited to the gallery path, so the takeaway itself can still load.
    page.app.service.local.setFault({ mode: 'error', path: 'gallery' });
    page.turnTo(HALL);
    await page.wait(60_000);
    page.app.takeFailures();
    expect(page.queryByRole('progressbar')).toBeNull();
    page.app.service.local.setFault({});
    page.fireEvent.press(page.getByText('Try again'));
    // Checked right after the press, before any time passes, while the new request is still
    // running.
    expect(page.getByRole('progressbar')).toBeTruthy();
    await page.wait(5000);
    // The labels run from 'Gallery 1/9' to 'Gallery 9/9', so one digit is enough in the pattern.
    expect(page.getAllByLabelText(/^Gallery \d\/9$/)).toHaveLength(9);
  });
});
