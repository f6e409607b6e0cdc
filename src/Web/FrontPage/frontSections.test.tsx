/*
 * Tries the front page in a started app with a back end of its own. Each test first sets the scene
 * (sign-in, menu, orders, faults), then draws the widgets and lets the app's time pass, so that
 * late parts and answers arrive. After that it presses what a visitor would press and checks the
 * last navigation, or that something has gone. Time has to pass inside the page's act, or React's
 * updates might not be drawn before the next check.
 */
import { setGuestUserTokenAction } from '#/AppModules/AuthModule/AuthActions';
import { drawInApp } from '#/testing/drawInApp';
import { openMenu } from '#/testing/menus';
import { placeOrder } from '#/testing/orders';
import { startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';

/**
 * Ids of orders that the tests place themselves. NEXT is needed where two are under way at once.
 */
const [NEW, NEXT] = [770001, 770002];
/** What a customer has had here, and a guest. */
const [EARLIER, GUESTS] = [880002, 880101];

/** The front page's late part, on a takeaway's own site. */
async function openFront(email?: string, broken = '') {
  // A path in "broken" makes requests to it fail. The menu isn't opened in that case, and the
  // fault is set before anything is drawn, so the sections meet it on their first request.
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  if (email) await app.signIn(email);
  if (!broken) await openMenu(app, CUSTOMER_STORE_ID);
  if (broken) app.service.local.setFault({ mode: 'error', path: broken });
  const { FrontSections } = await import('./FrontSections');
  const page = await drawInApp(app, <FrontSections />);
  await page.act(() => app.pass(25_000));
  return { ...page, app };
}

test('a dish leads into the menu, hours and reviews to their own pages', async () => {
  // getByText throws when nothing matches, so the bare line with the price is a check as well.
  const { app, ...page } = await openFront('demo@yumvia.test');
  page.getByText('£4.50');
  page.fireEvent.press(page.getByText('Margherita'));
  expect(app.moves.at(-1)?.payload).toMatchObject({
    name: 'menu_screen_for_item',
    params: { categoryName: 'pizza', itemName: 'margherita' },
  });
  // The links are pressed in the order they are drawn, hours before reviews, and the expected
  // string of opened screens relies on that.
  for (const link of page.getAllByText('View all')) page.fireEvent.press(link);
  expect(app.opened()).toBe('menu_screen_for_item takeaway_details order_review_all');
  expect(page.getAllByTestId(/review_name/i)).toHaveLength(2);
});

test('what can’t be had is simply not there', async () => {
  // A failed request must leave neither an empty section with a heading nor a message in the app's
  // banners.
  const { app, ...page } = await openFront('demo@yumvia.test', 'consumer');
  const headings = page.queryAllByRole('heading').map(({ props }) => props.children);
  expect([headings, app.banners]).toEqual([[], []]);
});

test('the page says whose it is before the takeaway’s record has come', async () => {
  // The menu is not opened here, so the heading has to get its name from the site. The pattern
  // asks for at least one character.
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  const { TakeawayFront } = await import('./TakeawayFront');
  const page = await drawInApp(app, <TakeawayFront screenName="front" />);
  page.getByRole('heading', { name: /./ });
});

test.each([
  ['of a customer', EARLIER, 'newcomer@yumvia.test'],
  ['of a guest', GUESTS, undefined],
])('the order under way %s stands by itself, opens, and goes once it is there', async (...row) => {
  // The email decides which case is played: with one, the customer signs in and owns the order;
  // without one, a guest's token is stored and the order has no customer.
  const [, earlier, email] = row;
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  if (email) await app.signIn(email);
  await openMenu(app, CUSTOMER_STORE_ID);
  const ofGuest = { orderId: `${NEW}`, token: `${NEW}`, underWayUntil: Date.now() + 60_000 };
  if (!email) app.store.dispatch(setGuestUserTokenAction('of a later one', [ofGuest]));
  const customerId = app.service.backEnd.people.byEmail(email ?? '')?.id ?? null;
  placeOrder(app, NEW, earlier, () => ({ customerId }));
  const { FrontOrder } = await import('./FrontOrder');
  const { FrontSections } = await import('./FrontSections');
  const page = await drawInApp(
    app,
    <>
      <FrontOrder />
      <FrontSections />
    </>,
  );
  const wait = (ms: number) => page.act(() => app.pass(ms));
  await wait(5000);
  page.fireEvent.press(page.getByText('Order status'));
  expect(app.moves.at(-1)?.payload).toMatchObject({
    name: 'order_tracking',
    params: { orderId: NEW },
  });
  // The order under way must not be listed as a previous one too.
  expect(page.queryByText('Previous orders')).toBeNull();

  // Four steps take the order to its end. The words are there for the reader; the loop uses only
  // their number.
  for (const _ of ['accepted', 'cooking', 'sent', 'delivered']) app.service.backEnd.desk.next(NEW);
  await wait(30_000);
  expect(page.queryByText('Order status')).toBeNull();
  // Once delivered, the order moves to the customer's previous orders, while a guest gets no such
  // list.
  expect(page.queryAllByText('Previous orders')).toHaveLength(email ? 1 : 0);
  // The count is taken after the status has gone. Two more minutes must not add a request, which
  // shows that asking for the order has stopped.
  const asked = app.service.local.requests('order').length;
  await wait(120_000);
  expect(app.service.local.requests('order')).toHaveLength(asked);
});

test('after a guest’s latest order comes the one that he still waits for', async () => {
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  await openMenu(app, CUSTOMER_STORE_ID);
  // The latest order comes first in the list. Both are marked as under way for an hour, 3,600,000
  // ms, far longer than the 65 seconds that pass here, so neither drops out by running out of
  // time.
  const orders = [NEXT, NEW].map((id) => {
    placeOrder(app, id, GUESTS);
    return { orderId: `${id}`, token: `${id}`, underWayUntil: Date.now() + 3_600_000 };
  });
  app.store.dispatch(setGuestUserTokenAction('of a later one', orders));
  const { FrontOrder } = await import('./FrontOrder');
  const page = await drawInApp(app, <FrontOrder />);
  const wait = (ms: number) => page.act(() => app.pass(ms));
  await wait(5000);
  // With the first order finished, the same button has to lead to the other one.
  app.service.backEnd.desk.finish(NEXT);
  await wait(60_000);
  page.fireEvent.press(page.getByText('Order status'));
  expect(app.moves.at(-1)?.payload).toMatchObject({ params: { orderId: NEW } });
});

test('a guest of the marketplace finds the way back to his order, until it is there', async () => {
  // No flavour is given and no takeaway's menu is opened, so the way back depends on the stored
  // guest order alone.
  const app = await startApp({ kind: 'site' });
  placeOrder(app, NEW, GUESTS);
  const order = { orderId: `${NEW}`, token: `${NEW}`, underWayUntil: Date.now() + 3_600_000 };
  app.store.dispatch(setGuestUserTokenAction('of a later one', [order]));
  const { SearchFront } = await import('./SearchFront');
  const page = await drawInApp(app, <SearchFront screenName="front" />);
  const wait = (ms: number) => page.act(() => app.pass(ms));
  await wait(5000);
  page.fireEvent.press(page.getByText('Order status'));
  expect(app.moves.at(-1)?.payload).toMatchObject({ params: { orderId: NEW } });
  app.service.backEnd.desk.finish(NEW);
  await wait(30_000);
  expect(page.queryByText('Order status')).toBeNull();
});
