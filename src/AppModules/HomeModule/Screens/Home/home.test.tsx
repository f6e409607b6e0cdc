/*
 * Tests the home as a whole, in an app that talks to a local service whose orders, settings and
 * faults the tests change. Time is moved on by wait and app.pass, mostly in steps of one poll, and
 * the results are read from the page, the request log, the navigation moves and the banners. The
 * waits rest on the tick counts of homePoll, so a change there has to be followed here.
 */
import { drawInApp } from '#/testing/drawInApp';
import { dishNamed } from '#/testing/menus';
import { openHome } from '#/testing/openHome';
import { placeOrder } from '#/testing/orders';
import { type App, startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../../../service/data/stores';
import { dashboardSync } from '../../HomeActions';

const NEW = 770001;
const NEXT = 770002;
/** The demo customer's earlier order here. */
const EARLIER = 880002;
const POLL = 30_000;

/**
 * Counts all requests for the path since the app started, so tests compare it with an earlier
 * count.
 */
const asked = (app: App, path: string) => app.service.local.requests(path).length;

test('the card of an order follows it without a touch, and goes with it', async () => {
  const { app, wait, draws, ...page } = await openHome({}, 'demo@yumvia.test');
  expect(page.queryByText('Order status')).toBeNull();
  placeOrder(app, NEW, EARLIER);
  // With no order pending, the orders are asked for on every fourth tick, so the new one can take
  // four polls to show.
  await wait(4 * POLL);
  expect(page.getByText('Order status')).toBeTruthy();

  // What brings no news draws nothing.
  app.service.backEnd.desk.next(NEW);
  await wait(POLL);
  draws.mockClear();
  const before = asked(app, '/consumer/orders');
  await wait(2 * POLL);
  // A pending order makes every tick ask: two polls, two requests. The orders come anew each time,
  // yet looksSame finds no drawn field changed and nothing is drawn.
  expect(asked(app, '/consumer/orders')).toBe(before + 2);
  expect(draws).not.toHaveBeenCalled();

  // A later one is there already.
  placeOrder(app, NEXT, EARLIER);
  // Takes the later order through to delivered, while the first one is still under way and keeps
  // the card on the home.
  for (const _ of ['accepted', 'cooking', 'sent', 'delivered']) app.service.backEnd.desk.next(NEXT);
  await wait(POLL);
  expect(page.getByText('Order status')).toBeTruthy();
  app.service.backEnd.desk.finish(NEW);
  await wait(POLL);
  expect(page.queryByText('Order status')).toBeNull();
});

test('however often it is mounted, one poll keeps the home, and its failures change nothing', async () => {
  const { app, wait, ...page } = await openHome({}, 'demo@yumvia.test', 2);
  const texts = () => page.getAllByText(/./).map(({ props }) => props.children);
  const before = { texts: texts(), orders: asked(app, '/consumer/orders') };
  app.service.local.setFault({ mode: 'error', path: 'consumer' });
  await wait(4 * POLL);
  // Two homes share one poll, whose four ticks make one request. A poll for each home would count
  // eight ticks on the shared counter and ask twice.
  expect(asked(app, '/consumer/orders')).toBe(before.orders + 1);
  expect(app.banners).toEqual([]);
  app.store.dispatch(dashboardSync(CUSTOMER_STORE_ID));
  await wait(POLL / 2);
  expect(texts()).toEqual(before.texts);

  page.unmount();
  // An empty path is used to count the requests of every kind, so this shows that with the last
  // home gone nothing at all is fetched.
  const last = app.service.local.requests('').length;
  await app.pass(5 * POLL);
  expect(app.service.local.requests('')).toHaveLength(last);
});

test('it says within a minute that the takeaway has closed, and why no order type can be chosen', async () => {
  const { app, wait, ...page } = await openHome({ position: 'refused' });
  const control = () => page.getByLabelText('Order type: Delivery');
  page.fireEvent.press(control());
  await wait(500);
  expect(app.opened()).toBe('order_type_selection_modal');

  // Both types have to close and pre-orders have to end: any one of them left would still let the
  // order type be chosen.
  for (const type of ['delivery', 'collection'])
    app.service.local.setSetting(`takeaways.tavola.store_status.${type}`, 'closed');
  app.service.local.setSetting('takeaways.tavola.preorder', 'DISABLED');
  await wait(2 * POLL);
  expect(page.getByTestId('AK_home_screen_store_closed_text')).toBeTruthy();
  page.fireEvent.press(control());
  await wait(500);
  // The modal is still the one from the first press; that the second was refused shows in the
  // banner.
  expect(app.opened()).toBe('order_type_selection_modal');
  expect(app.banners).toEqual(['This takeaway is closed right now']);
});

test('an offer leads to its category, a dish to its sheet with all that it is chosen with', async () => {
  const { app, wait, ...page } = await openHome();
  page.fireEvent.press(page.getByRole('button', { name: 'Desserts' }));
  expect(app.moves.at(-1)?.payload).toMatchObject({
    name: 'menu_screen',
    params: { categoryName: 'Desserts', catId: 'Desserts' },
  });
  page.fireEvent.press(page.getByText('Margherita'));
  const { next_moves } = dishNamed(app, 'Margherita');
  // Makes sure that the dish has something to be chosen with, or the comparison below would prove
  // little.
  expect(next_moves?.length).toBeGreaterThan(0);
  expect(app.moves.at(-1)?.payload).toMatchObject({ params: { itemDetail: { next_moves } } });
});

test('what most likely comes has its place from the start, but not for good', async () => {
  const app = await startApp({ flavour: 'customer' });
  await app.signIn('demo@yumvia.test');
  app.service.local.setFault({ mode: 'away' });
  const { PreviousOrderSection } = await import('./OrderSections');
  const { DishesSection } = await import('./DishesSection');
  const page = await drawInApp(
    app,
    <>
      <PreviousOrderSection />
      <DishesSection />
    </>,
  );
  // One loader for each of the two sections. The service is away and can't answer, so it is the
  // passing of time that takes them off the page.
  expect(page.getAllByRole('progressbar')).toHaveLength(2);
  await page.act(() => app.pass(20_000));
  expect(page.queryAllByRole('progressbar')).toEqual([]);
});
