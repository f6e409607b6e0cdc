/*
 * Drives the order tracking page against a local back end and checks the text it draws. The page
 * tests start with withOrder, which signs a customer in and places order NEW for that customer,
 * then call follow, which opens the page and draws it. From there a test moves the order on
 * through the back end's desk or lets time pass with wait, and reads the page again. The last test
 * draws nothing: it checks the translation tables against the service's coupons.
 */
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { es } from '#/K3VBaseModule/Localization/Tables/es';
import { fr } from '#/K3VBaseModule/Localization/Tables/fr';
import { zh } from '#/K3VBaseModule/Localization/Tables/zh';
import { zhHant } from '#/K3VBaseModule/Localization/Tables/zh-hant';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { openOrderPage, placeOrder } from '#/testing/orders';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { findCoupon } from '../../../../service/data/coupons';

// No native player runs here.
jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));
jest.mock('#/platform/ui/map', () => ({ MapView: () => null }));

const NEW = 770001;
const NEXT = 770002;

/** Whoever signs in has ordered just now. */
async function withOrder({ email, ...launch }: Launch & { email?: string } = {}) {
  const app = await startApp(launch);
  app.store.dispatch(appInitialSetupAction());
  // Signing in waits until the start-up answer is in the store, so the two don't run into each
  // other.
  await app.until(({ appState }) => appState.policyLookupResponse !== null);
  await app.signIn(email);
  // The id exists only after the sign-in, so it is read here, and the order is placed with it
  // afterwards.
  const customerId = Number(app.store.getState().profileState.profileResponse?.id);
  placeOrder(app, NEW, undefined, () => ({ customerId }));
  return app;
}

/** The page of an order, once it is there. */
async function follow(app: App, orderId = NEW) {
  await openOrderPage(app, orderId);
  const { default: OrderStatus } = await import('../Screens/OrderStatus/OrderStatus');
  const route = { key: 'order', name: 'order_tracking', params: { orderId } } as const;
  const page = await drawInApp(app, <OrderStatus navigation={inFront} route={route} />);
  // Time passes inside act, so that React has applied what timers and polls changed before a test
  // reads the page.
  const wait = (ms = 2000) => page.act(() => app.pass(ms));
  await wait();
  return { ...page, wait };
}

test('what was substituted shows as ordered and as delivered, with what is paid back', async () => {
  const app = await withOrder();
  const { desk, orders } = app.service.backEnd;
  // Relies on the lines of a placed order: first one Margherita, then two Fries. The expected
  // texts below carry these names and counts.
  const [pizza, fries] = orders.placed(NEW)?.record.item ?? [];
  desk.substitute(NEW, Number(pizza?.id), 'Chilli Oil');
  desk.markSoldOut(NEW, Number(fries?.id));
  const page = await follow(app);
  page.fireEvent.press(page.getByText(new RegExp(enGb.CLICK_HERE_FOR_MORE_INFO)));
  // An arrow stands between both.
  expect(textsOf(page.toJSON())).toEqual(
    expect.arrayContaining([
      '1x Margherita1x Chilli Oil',
      '2x Fries2x Out of stock',
      expect.stringContaining('refunding you £19.75. Need help? Chat with us'),
    ]),
  );
});

// A row holds the service, the titles of its four steps in the order they come, and the text at
// the end. The loop picks the third and fourth title by index, so their places matter.
test.each([
  [
    'delivery',
    [
      enGb.DELIVERY_ORDER_PLACED,
      enGb.LA_PREPARING_YOUR_ORDER,
      enGb.LA_OUT_FOR_DELIVERY,
      enGb.LA_ORDER_DELIVERED,
    ],
    enGb.ORDER_DELIVERED,
  ],
  [
    'collection',
    [
      enGb.COLLECTION_ORDER_PLACED,
      enGb.LA_PREPARING_YOUR_ORDER,
      enGb.LA_READY_FOR_COLLECTION,
      enGb.LA_ORDER_COLLECTED,
    ],
    enGb.ORDER_COLLECTED,
  ],
  [
    'restaurant',
    [
      enGb.COLLECTION_ORDER_PLACED,
      enGb.LA_PREPARING_YOUR_ORDER,
      enGb.ORDER_IS_READY_ORDER_STATUS,
      enGb.TITLE_WISH,
    ],
    enGb.ORDER_SERVED,
  ],
] as const)('by %s, each step says how the order is doing', async (service, steps, end) => {
  const app = await withOrder();
  const { desk, orders } = app.service.backEnd;
  placeOrder(app, NEXT, undefined, () => ({ service }));
  const order = orders.placed(NEXT);
  // Beside the map of a driver there is no such text.
  if (order) orders.keep({ ...order, hasOutsideDriver: true });
  // Held before the page opens, so that the steps come from desk.next in the loop and not from the
  // time that passes.
  desk.hold(NEXT);
  const page = await follow(app, NEXT);
  // Splits the text block into its first line and the rest: 'A\nB\nC' gives first 'A' and others
  // 'B C'. When no text matches, first is an empty string, so an expectation fails instead of the
  // helper throwing.
  const news = () => {
    const [first, ...others] = textsOf(page.toJSON())
      .find((text) => text.includes('Questions about your order?'))
      ?.split('\n') ?? [''];
    return { first, others: others.join(' ') };
  };
  // Before the first step there is no title, so the block begins with the question itself.
  expect(news().first).toMatch(/^Questions/);
  for (const step of steps) {
    desk.next(NEXT);
    // Long enough for the page to ask for the order again and show its new step.
    await page.wait(31_000);
    expect(news().first).toBe(step);
    // A planned time shows until the food is there for the customer. For a delivery that is true
    // at the first three steps and false at the fourth; for collection and restaurant it is
    // already false at the third.
    const isAwaited = step !== steps[3] && (service === 'delivery' || step !== steps[2]);
    expect(/Planned for \d/.test(news().others)).toBe(isAwaited);
  }
  expect(page.getByText(end)).toBeTruthy();
});

// The last column is the pair of what shows: the planned time at the start, and the message about
// a delay after the wait.
test.each([
  ['should have been there says so, without news from the takeaway', 'DISABLED', [true, true]],
  ['was promised for a day knows no time, nor that it is late', 'ENABLED', [false, false]],
])('an order that %s', async (_, byDay, told) => {
  const byDayAlone = 'takeaways.night-owl-pizza.set_preorder_to_select_date_only';
  const app = await withOrder({ settings: { [byDayAlone]: byDay } });
  // One step on and then held: the order has begun but brings no further news, so lateness can
  // come from the clock alone.
  app.service.backEnd.desk.next(NEW);
  app.service.backEnd.desk.hold(NEW);
  const page = await follow(app);
  const says = (text: string) => page.queryByText(new RegExp(text)) !== null;
  // Read before the wait, because it stands for the page as it opened; the message about a delay
  // is read after it.
  const isPlanned = says('Planned for');
  expect(says(enGb.TA_HELP_COOKING_DELAY_MSG)).toBe(false);
  await page.wait(90 * 60_000);
  expect([isPlanned, says(enGb.TA_HELP_COOKING_DELAY_MSG)]).toEqual(told);
});

test('a customer without offers opts in, and hears of nothing before it is saved', async () => {
  const app = await withOrder({ email: 'no-offers@yumvia.test' });
  const page = await follow(app);
  const isAsked = () => page.queryByText(enGb.RECEIVE_OFFERS_TITLE) !== null;
  const profile = () => app.store.getState().profileState.profileResponse;
  const { recordedCalls } = await import('#/platform/services/recorder');
  // Splitting by the name gives one part more than there are matches, hence the minus one: no
  // match gives 0, two matches give 2.
  const logged = () => JSON.stringify(recordedCalls()).split('"auto_otp_in_out"').length - 1;
  // Emptying the banners with splice makes each call return just those of its own press.
  const accept = async () => {
    page.fireEvent.press(page.getByRole('button', { name: enGb.ACCEPT }));
    await page.wait();
    return app.banners.splice(0);
  };
  // The box starts ticked, so this press takes e-mail out of the consent. That is why the profile
  // ends with 'YES' for SMS and 'NO' for e-mail.
  page.fireEvent.press(page.getByRole('checkbox', { name: enGb.EMAIL }));

  // Two ways to fail: first an answer arrives that confirms nothing, then the answer is lost. Each
  // fault holds for one request, so the third press gets through.
  app.service.local.setFault({ path: 'consent/bulk', mode: 'replaced', body: {}, times: 1 });
  expect(await accept()).toEqual([enGb.GENERIC_ERROR_MSG]);
  app.service.local.setFault({ path: 'consent/bulk', mode: 'lost', times: 1 });
  expect(await accept()).toEqual([enGb.GENERIC_ERROR_MSG]);
  // After both failures the question still stands, the profile is unchanged and no event is
  // recorded.
  expect([isAsked(), profile()?.is_subscribed_sms, logged()]).toEqual([true, 'NO', 0]);

  expect(await accept()).toEqual([enGb.CONSENT_SUCCESS]);
  expect([isAsked(), profile()?.is_subscribed_sms]).toEqual([false, 'YES']);
  expect(profile()?.is_subscribed_email).toBe('NO');
  expect(logged()).toBeGreaterThan(0);
});

test('the game invites once for an order, also after a restart', async () => {
  // Declared with let because restart gives a new app; isInvited reads the variable at the time of
  // its call and so follows the new one.
  let app = await withOrder({ settings: { 'switches.show_guess_score_option': true } });
  // The close button stands for the invitation. The page is unmounted at the end, so that the next
  // call draws a fresh one and can't find a leftover of this one.
  const isInvited = async (orderId: number) => {
    const page = await follow(app, orderId);
    const close = page.queryByRole('button', { name: enGb.CLOSE });
    if (close) page.fireEvent.press(close);
    await page.wait();
    page.unmount();
    return close !== null;
  };
  expect(await isInvited(NEW)).toBe(true);
  expect(await isInvited(NEW)).toBe(false);

  app = await app.restart();
  expect(await isInvited(NEW)).toBe(false);
  placeOrder(app, NEXT);
  // A second order is invited again, which shows that what was remembered belongs to the order and
  // not to the game as a whole.
  expect(await isInvited(NEXT)).toBe(true);
});

test('the order’s experience is asked for as many minutes as the service says', async () => {
  const app = await withOrder();
  const page = await follow(app);
  const isAsked = () => page.queryByText(enGb.HOW_WAS_YOUR_ORDERING_EXPERIENCE) !== null;
  // With the two seconds that follow has waited, the question is still there after a little over 9
  // minutes and gone after a little over 11, so the limit lies between.
  await page.wait(9 * 60_000);
  expect(isAsked()).toBe(true);
  await page.wait(2 * 60_000);
  expect(isAsked()).toBe(false);
});

test('the promoted code is one that the back end takes, in every language', () => {
  // The code stands between two asterisks: 'Use *CODE* today' splits into 'Use ', 'CODE' and '
  // today'.
  const codes = [enGb, es, fr, zh, zhHant].map((texts) => texts.COUPON_PROMOTION_LABEL.split('*'));
  for (const [, code = '', rest] of codes) {
    // Without the second asterisk there would be two parts and rest would be undefined, so this
    // checks that the code is closed.
    expect(rest).toBeDefined();
    expect(findCoupon(code)).toBeDefined();
  }
});
