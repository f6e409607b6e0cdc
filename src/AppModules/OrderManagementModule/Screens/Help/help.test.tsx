/*
 * Runs the help screens in a started app with a signed-in customer, against a service whose desk,
 * orders and faults the tests steer. `open` prepares the app, its workers and a new order, then
 * returns `draw`, which a test may call again for a fresh page. The tests follow which help is
 * offered at which stage, how a claim for missing items reaches service and chat, a cancellation
 * that comes after an acceptance, and what is said of refunds. Time moves on through `app.pass` or
 * `wait`, so a test decides how far requests and timers get.
 */
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { DINNER, placeOrder } from '#/testing/orders';
import { startApp } from '#/testing/startApp';
import { updateRefundMethodAction } from '../../OrderHelpActions';
import {
  getOrderDetailWithDriverInfoAction,
  makeGetOrderListAction,
  viewOrderAction,
} from '../../OrderManagementActions';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`, so the prefix has to stay.
 */
const mockOpenChat = jest.fn();
jest.mock('#/platform/services/supportChat', () => ({ openSupportChat: mockOpenChat }));
let mockChat = Promise.resolve();
// The promise is read when the function is called, so a test can put a pending one in its place
// and decide itself when the chat closes.
jest.mock('#/platform/services/chatPage', () => ({ untilChatCloses: () => mockChat }));

const NEW = 770001;
const OTHER = 880003;

/** Opened by its address: nothing of the order is held yet. */
async function open(screen: 'OrderHelpView' | 'CancelOrderScreen' | 'ReportMissingItemsScreen') {
  const app = inTheUK(await startApp());
  await app.signIn();
  // The workers are loaded before anything is drawn, so that they are there to answer what a
  // screen dispatches on mount.
  const { orderPageWorkers } = await import('../../OrderManagementSaga');
  await app.load(orderPageWorkers);
  placeOrder(app, NEW);
  const screens = {
    OrderHelpView: () => import('./OrderHelpView'),
    CancelOrderScreen: () => import('./CancelOrderScreen'),
    ReportMissingItemsScreen: () => import('./ReportMissingItemsScreen'),
  };
  const { default: Screen } = await screens[screen]();
  async function draw(orderId: number) {
    const page = await drawInApp(
      app,
      <Screen navigation={inFront} route={{ params: { orderId } }} />,
    );
    return { ...page, wait: (ms = 2000) => page.act(() => app.pass(ms)) };
  }
  return { app, draw, desk: app.service.backEnd.desk };
}

test('the help offers what fits the order by now', async () => {
  const { app, draw, desk } = await open('OrderHelpView');
  const UNDER_WAY = ['Where’s my order?', 'Change my order notes', 'I can’t reach the takeaway'];
  desk.hold(NEW);
  let page = await draw(NEW);
  await page.wait();
  for (const title of UNDER_WAY) expect(page.getByText(title)).toBeTruthy();
  expect(page.queryByText('Cancel order')).toBeNull();

  // For some minutes it can be cancelled, unless it is accepted.
  desk.speedUp(NEW, 9);
  page = await draw(NEW);
  await page.wait();
  page.fireEvent.press(page.getByText('Cancel order'));
  expect(app.opened()).toBe('cancel_order_screen');
  const { recordedCalls } = await import('#/platform/services/recorder');
  const event = { method: 'cancel_order', screen_name: 'order_help_view', category: 'click' };
  expect(recordedCalls('marketing').at(-1)?.details).toMatchObject([
    'help_clicked',
    { attributes: event },
  ]);
  // One step on, the same press no longer opens the form but tells the customer to call the
  // takeaway.
  desk.next(NEW);
  page = await draw(NEW);
  await page.wait();
  page.fireEvent.press(page.getByText('Cancel order'));
  expect(page.getByText(/^To cancel your order, please call the takeaway on /)).toBeTruthy();
  expect(page.getByText('Call takeaway')).toBeTruthy();

  // An order of another stage is the counterpart: the three options for an order under way are
  // gone, and missing items can be reported.
  page = await draw(DINNER);
  await page.wait();
  for (const title of UNDER_WAY) expect(page.queryByText(title)).toBeNull();
  expect(page.getByText('Missing items')).toBeTruthy();

  // The page of another order may lie below, and asks for that one again and again.
  app.store.dispatch(getOrderDetailWithDriverInfoAction(NEW));
  await page.wait();
  expect(page.getByText('Missing items')).toBeTruthy();
});

test('what is missing is claimed once, of this order alone', async () => {
  const { app, draw } = await open('ReportMissingItemsScreen');
  // Another receipt was looked at before.
  app.store.dispatch(viewOrderAction(OTHER));
  await app.pass(1000);
  const CLAIM = 'refund/request';
  // The delay keeps the receipt away for a second, which leaves time to see the progress bar
  // before the wait of three seconds brings the items.
  app.service.local.setFault({ path: `orders/${DINNER}`, delayMs: 1000 });
  const page = await draw(DINNER);
  expect(page.getByRole('progressbar')).toBeTruthy();
  await page.wait(3000);
  const [first, second] = app.service.backEnd.orders.placed(DINNER)?.record.item ?? [];
  // The ticked state is part of the query, and `getByRole` throws when nothing matches, so finding
  // the box already proves its state.
  const box = (checked: boolean) =>
    page.getByRole('checkbox', { name: new RegExp(`${first?.name}`), checked });
  const submit = (disabled = false) => page.getByRole('button', { name: 'SUBMIT', disabled });
  expect(page.getByText(`${second?.name}`)).toBeTruthy();
  // Nothing is ticked yet, so there is nothing to submit.
  expect(submit(true)).toBeTruthy();
  page.fireEvent.press(box(false));

  // The same receipt comes again, as after a return to the page.
  app.store.dispatch(viewOrderAction(DINNER));
  await page.wait(3000);
  // The tick survives because `useMissingLines` compares the receipt's items and claims by content
  // and keeps its lines when they are equal.
  expect(box(true)).toBeTruthy();

  app.service.local.setFault({});
  // The fault lasts for one request: the first claim fails and the later one gets through.
  app.service.local.setFault({ path: CLAIM, mode: 'error', times: 1 });
  const chat = Promise.withResolvers<void>();
  mockChat = chat.promise;
  // Two presses in a row must make one claim. The counts at the end rest on this: one failed claim
  // and one good one make two requests and two chats, where an unguarded double press would add
  // more.
  page.fireEvent.press(submit());
  page.fireEvent.press(submit());
  await page.wait();
  // Nobody would see it below the chat.
  expect(app.banners).toHaveLength(0);
  chat.resolve();
  await page.wait();
  expect(app.banners).toHaveLength(1);
  // After a failure the ticks are still there, so the same lines can be sent again.
  page.fireEvent.press(submit());
  await page.wait(5000);
  const receipt = app.store.getState().orderManagementState.viewOrderResponse;
  expect(receipt?.refund_request).toMatchObject([{ name: first?.name }]);
  expect(app.service.local.requests(CLAIM)).toHaveLength(2);
  expect(mockOpenChat).toHaveBeenCalledTimes(2);
  // The last chat opens with a numbered list that names what is missing.
  expect(mockOpenChat.mock.lastCall?.[0].question).toMatch(/^1\. .+ - \(Missing\)\n/);
  // From now on it is only looked at.
  expect(page.queryByText('All items')).toBeNull();
  expect(submit(true)).toBeTruthy();
});

test('an order that was just accepted is not said to be cancelled', async () => {
  const { app, draw, desk } = await open('CancelOrderScreen');
  desk.hold(NEW);
  // The first request fails so that the retry shows; the second is slow, so that a reason can be
  // chosen before the order is there.
  app.service.local.setFault({ path: `orders/${NEW}`, mode: 'error', times: 1 });
  const page = await draw(NEW);
  await page.wait();
  app.service.local.setFault({ path: `orders/${NEW}`, delayMs: 1000, times: 1 });
  page.fireEvent.press(page.getByText('Try again'));
  const cancel = (disabled = false) => page.getByRole('button', { name: 'CANCEL ORDER', disabled });
  page.fireEvent.press(page.getByText('I made a mistake in my order'));
  // A reason alone isn't enough: the button waits for the order too.
  expect(cancel(true)).toBeTruthy();
  await page.wait(3000);
  // The desk moves the order on after the page has loaded it, so the form still offers a
  // cancellation that the service will turn down.
  desk.next(NEW);
  page.fireEvent.press(cancel());
  page.fireEvent.press(cancel());
  // In place of the form, which nobody comes back to.
  expect(app.opened()).toBe('= order_tracking');
  await page.wait();
  // The second press must not send a second request.
  expect(app.service.local.requests(`${NEW}/help`)).toHaveLength(1);
  expect(app.banners.at(-1)).toMatch(/so it can’t be cancelled here/);
});

test.each([
  ['was sent to the wallet by choice, and stays there', 'DISABLED', /in your .*wallet, ready for/],
  ['is in the wallet, and can go on to the card', 'ENABLED', /move what you paid by card back/],
])('the help knows of a refund that it %s', async (_, status, answer) => {
  const { app, draw, desk } = await open('OrderHelpView');
  app.service.local.setSetting('country.enable_paylorn_wallet_to_card.status', status);
  app.store.dispatch(
    s3ConfigSuccessAction({
      ...app.store.getState().appState.s3ConfigResponse,
      enable_paylorn_wallet_to_card: { status },
    }),
  );
  // The list is older than the refund.
  app.store.dispatch(makeGetOrderListAction());
  // The list must arrive before the desk cancels, or it would already know of the refund and the
  // test would show nothing about the newer details.
  await app.pass(1000);
  desk.cancel(NEW, { by: 'client', reasonId: '1', reason: 'Closed' });
  const page = await draw(NEW);
  await page.wait();
  page.fireEvent.press(page.getByText('Where’s my refund?'));
  // In this case the customer's own choice of the wallet is sent as well; the other case leaves
  // the refund where it can still move on.
  if (status === 'DISABLED')
    app.store.dispatch(updateRefundMethodAction(NEW, '{}', 'WALLET', 'Robin'));
  await page.wait();
  // `getByText` throws when the answer is missing, so this call is the check itself.
  page.getByText(answer);
});
