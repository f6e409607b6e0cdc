/*
 * Follows the page that tells where an order is, from acceptance to delivery, with the clock and
 * the takeaway's desk in the tests' hands. `accepted` starts the app at a given moment with an
 * order one step on, and its `open` draws the page either in a pane or by its address. Texts show
 * what the customer is told, and the number of lookups shows whether the takeaway is being asked.
 * That number is compared before and after a wait to prove that the asking has stopped.
 */
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { placeOrder } from '#/testing/orders';
import { startApp } from '#/testing/startApp';
import { getOrderDetailWithDriverInfoAction } from '../../OrderManagementActions';

// No native player runs here.
jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));

/**
 * The texts below mark the stages of a request in turn: asked, still being checked, slow, answered
 * with a time, refused.
 */
const NEW = 770001;
const FIRST = 'We’re asking the takeaway for a new delivery time…';
const SOON = /Still checking/;
const SLOW = /longer than usual/;
const NEW_TIME = /running a little late. The new time is/;
const REFUSED = /taking longer than planned/;

/** An order that was accepted at that moment, and its page. */
async function accepted(time: string, change?: Parameters<typeof placeOrder>[3]) {
  const app = inTheUK(await startApp({ time }));
  const { orderWorkers, orderPageWorkers } = await import('../../OrderManagementSaga');
  await app.load(orderWorkers, orderPageWorkers);
  await app.signIn();
  const { default: WhereIsMyOrderScreen } = await import('./WhereIsMyOrderScreen');
  const { desk } = app.service.backEnd;
  placeOrder(app, NEW, undefined, change);
  desk.next(NEW);
  desk.hold(NEW);

  async function open(isFromOrderStatus = true) {
    const close = jest.fn();
    const route = { params: { orderId: NEW } };
    const host = { isFromOrderStatus, closeWindow: close };
    const drawn = await drawInApp(app, <WhereIsMyOrderScreen route={route} {...host} />);
    const wait = (ms = 1000) => drawn.act(() => app.pass(ms));
    // The first second lets the order arrive, unless a test has slowed the service down.
    await wait();
    /** Somebody at the desk takes his time. */
    async function think(seconds: number) {
      // Each round lets the desk look and five seconds pass, so `think(35)` makes seven rounds.
      for (let passed = 0; passed < seconds; passed += 5) {
        desk.look();
        await wait(5000);
      }
    }
    return { ...drawn, close, wait, think };
  }
  return {
    desk,
    open,
    opened: () => app.opened(),
    slowDown: () => app.service.local.setFault({ delayMs: 3000 }),
    lookups: () => app.service.local.requests('chatbot/lookup').length,
    /** As after a push. */
    refresh: () => app.store.dispatch(getOrderDetailWithDriverInfoAction(NEW)),
  };
}

it('asks the takeaway of a late delivery, also across midnight, until it names a time or refuses', async () => {
  // In British summer time this is 00:10 on the next day, so the order's times lie on both sides
  // of midnight.
  const { desk, lookups, open } = await accepted('2026-06-05T23:10:00Z');
  desk.speedUp(NEW, 60);
  const page = await open();
  expect(page.getByText(FIRST)).toBeTruthy();

  await page.think(35);
  expect(page.getByText(SOON)).toBeTruthy();
  await page.think(30);
  expect(page.getByText(SLOW)).toBeTruthy();
  desk.newTime(NEW, 20);
  // Seven seconds are enough for the page to redraw once, which it does every six.
  await page.wait(7000);
  expect(page.getByText(NEW_TIME)).toBeTruthy();
  // After an answer a whole minute must bring no further lookup.
  const asked = lookups();
  await page.wait(60_000);
  expect(lookups()).toBe(asked);

  // That time has passed too.
  desk.speedUp(NEW, 30);
  const again = await open();
  // With the second inside `open` this makes five, past the three of the opening animation, so the
  // text has to come from a request that is really waiting.
  await again.wait(4000);
  expect(again.getByText(FIRST)).toBeTruthy();
  desk.refuseTime(NEW);
  await again.wait(7000);
  expect(again.getByText(REFUSED)).toBeTruthy();
});

it('asks nobody about an order that is due after midnight, and closes once it is there', async () => {
  // It is 23:50 in the UK here, so a due time of 12 something AM is still ahead and not almost a
  // day late.
  const { desk, lookups, open, opened, refresh } = await accepted('2026-06-05T22:50:00Z');
  const page = await open();
  expect(page.getByText(/^All is going well. Your order is due at 12:\d\d AM/)).toBeTruthy();
  expect(lookups()).toBe(0);
  // The names only tell the reader what the steps mean; their number alone moves the order on.
  async function reach(...steps: readonly unknown[]) {
    for (const _ of steps) desk.next(NEW);
    await page.act(async () => void refresh());
    await page.wait();
  }
  await reach('cooking', 'sent');
  expect(page.getByText(/on its way/)).toBeTruthy();
  expect(page.close).not.toHaveBeenCalled();
  await reach('delivered');
  expect(page.close).toHaveBeenCalled();

  // By its address, with nothing below it.
  await open(false);
  expect(opened()).toContain('order_tracking');
});

it.each([
  ['until the customer closes it', true, 0],
  ['until the food has come, also by itself', false, 3],
])('asks the takeaway %s', async (_, isFromOrderStatus, steps) => {
  const { desk, lookups, open, opened } = await accepted('2026-06-05T18:10:00Z');
  desk.speedUp(NEW, 60);
  desk.look();
  const page = await open(isFromOrderStatus);
  await page.think(20);
  // Twenty-one seconds have passed since the drawing. Asked every six, the takeaway has heard the
  // question at 0, 6, 12 and 18, which makes four.
  expect(lookups()).toBe(4);
  // Three steps bring an accepted order by way of cooking and sent to delivered; with none, the
  // customer's leaving is what ends the asking.
  for (let step = 0; step < steps; step++) desk.next(NEW);
  if (steps > 0) await page.think(30);
  expect(opened().includes('order_tracking')).toBe(steps > 0);
  page.unmount();
  const asked = lookups();
  await page.think(60);
  expect(lookups()).toBe(asked);
});

it('asks nobody for a customer who has left before his order was there', async () => {
  const { desk, lookups, open, slowDown } = await accepted('2026-06-05T18:10:00Z');
  desk.speedUp(NEW, 60);
  // Answers now take three seconds while `open` waits for one, so the page is gone before its
  // order arrives, and that late arrival must not start the asking.
  slowDown();
  const page = await open();
  page.unmount();
  await page.think(20);
  expect(lookups()).toBe(0);
});

it('tells for when an order for later is, and who brings it once it is on its way, however early', async () => {
  const slot = '2026-06-06 20:00:00';
  // The slot is in local time, so 20:00 becomes 8 PM, seven hours after the order was accepted at
  // 1 PM.
  const { desk, open } = await accepted('2026-06-06T12:00:00Z', () => ({ slot }));
  const page = await open();
  expect(page.getByText('Planned for 8 PM')).toBeTruthy();
  page.unmount();
  // The order is sent hours before its slot, and the planned time has to give way to the driver.
  for (const _ of ['cooking', 'sent']) desk.next(NEW);
  const later = await open();
  expect(later.getByText(/on its way/)).toBeTruthy();
});

it.each([
  ['collection', 1],
  // Its staff are near.
  ['restaurant', 0],
] as const)('an order for %s has %d ways to call the takeaway', async (service, calls) => {
  const { open } = await accepted('2026-06-05T12:00:00Z', () => ({ service }));
  const page = await open();
  // `queryAllByRole` gives an empty list where `getByRole` would throw, so the count of nought can
  // be tested, and a second button would be noticed too.
  expect(page.queryAllByRole('button', { name: 'Call takeaway' })).toHaveLength(calls);
});
