/*
 * Runs the app against a local service and checks how the basket copes with late, stale or failed
 * answers and with rules about payment. withLines signs in and fills a basket, a test then places
 * a fault or a setting on the service, and act dispatches actions and lets time pass. Results are
 * read from basketState, from the recorded banners, moves and actions, or from the requests the
 * service kept. A fault has to be set before the action that should meet it.
 */
import { inTheUK } from '#/testing/links';
import { fillBasket, openMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { DEMO_ADDRESSES } from '../../../service/data/addresses';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { removeCoupon, resetBasket, updateBasketAction, viewBasketAction } from './BasketActions';
import {
  applyRedeemAction,
  getCustomFieldsData,
  lookupCouponAction,
  updateUserPaymentMode,
} from './BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from './BasketConstants';
import { removeLegalItems } from './BasketLineActions';

const CART = 'consumer/cart';
const TAKEAWAY = 'takeaways.ouse-bridge-pizza-grill';
const basket = (app: App) => app.store.getState().basketState;
const bill = (app: App) => basket(app).viewBasketResponse;
const names = (app: App) => bill(app)?.item?.map(({ name }) => name) ?? [];

/**
 * The actions go out in one turn with no wait between them, so two passed together overlap. The
 * 3000 ms afterwards outlast the 500 ms delays that are set before some of these calls.
 */
async function act(app: App, ...actions: Parameters<App['store']['dispatch']>[0][]) {
  for (const action of actions) app.store.dispatch(action);
  await app.pass(3000);
}

async function withLines(dishes: readonly string[], settings: Launch['settings'] = {}) {
  const app = inTheUK(await startApp({ settings }));
  await app.signIn();
  await openMenu(app, V3_STORE_ID);
  await fillBasket(app, dishes);
  await app.pass(2000);
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('pays with points, and no longer', async () => {
  const app = await withLines(['Fries']);
  const total = Number(bill(app)?.total?.value);
  await act(app, applyRedeemAction(true));
  const worth = Number(bill(app)?.redeem_amount?.value);
  expect(worth).toBeGreaterThan(0);
  // Points cover the bill at most, so the total stops at zero: a bill of 3.00 with points worth
  // 5.00 leaves 0, not -2.00.
  expect(Number(bill(app)?.total?.value)).toBeCloseTo(Math.max(0, total - worth));
  // Both presses reach the service, the later one last.
  app.service.local.setFault({ path: CART, delayMs: 500, times: 1 });
  // The delay holds back just the first request. If the second one overtook it, the late answer
  // would put the points back on the bill.
  await act(app, applyRedeemAction(true), applyRedeemAction(false));
  expect([Number(bill(app)?.total?.value), bill(app)?.redeem]).toEqual([total, false]);
  app.service.local.setFault({ path: CART, mode: 'error' });
  await act(app, applyRedeemAction(true));
  expect([bill(app)?.redeem, app.banners.length]).toEqual([false, 1]);
});

it.each([
  ['points', CART, applyRedeemAction(true)],
  ['a coupon', 'lookup/coupon', lookupCouponAction('FIVER', V3_STORE_ID)],
])('a late answer about %s leaves the next basket alone', async (_, path, action) => {
  const app = await withLines(['Fries']);
  app.service.local.setFault({ path, delayMs: 1000, times: 1 });
  // Dispatched without act, whose 3000 ms would let the answer in. The reset comes after about 100
  // ms and the answer after about 1000, so it meets a basket that has already been emptied.
  app.store.dispatch(action);
  await app.pass(100);
  app.store.dispatch(resetBasket(true));
  await app.pass(3000);
  expect(basket(app)).toMatchObject({ viewBasketResponse: null, couponApplied: null });
  expect(app.banners).toEqual([]);
});

it('an old look at the basket doesn’t hide what was added since', async () => {
  const app = await withLines(['Fries']);
  const body = bill(app);
  app.service.local.setFault({ path: '/view', mode: 'replaced', body, delayMs: 1500, times: 1 });
  app.store.dispatch(viewBasketAction());
  await fillBasket(app, ['Cola']);
  await app.pass(3000);
  // The stale answer, due 1500 ms after the view, lists just Fries. Bill and cartItems are checked
  // together because they are held apart and must agree.
  expect([names(app), basket(app).cartItems.length]).toEqual([['Fries', 'Cola'], 2]);
});

it('takes out what only adults may buy, and leads to the menu after the last line', async () => {
  const app = await withLines(['Fries', 'Lager']);
  // The default is worked out at each call, so refuse() without lines takes whatever the bill
  // holds by then. The cart id is read at that moment too.
  const refuse = (lines = bill(app)?.item ?? []) =>
    act(app, removeLegalItems(lines, basket(app).createBasketResponse?.resource_id ?? null, 1));
  await refuse(bill(app)?.item?.slice(1));
  expect([names(app), app.banners]).toEqual([['Fries'], []]);
  await refuse();
  expect(basket(app)).toMatchObject({ createBasketResponse: null, cartItems: [] });
  expect([app.moves.at(-1)?.payload, app.banners]).toMatchObject([
    { name: 'menu_screen' },
    ['Your basket is empty'],
  ]);
});

describe('cash', () => {
  const cash = updateUserPaymentMode('CASH');
  const payment = ({ payment_mode, user_selected_card_id }: ReturnType<typeof basket>) => [
    payment_mode,
    user_selected_card_id,
  ];

  // The setting is a ban: ENABLED forbids cash for alcohol and moves the user to NEW_CARD,
  // DISABLED lets CASH stand. The card id is null in both rows, as no saved card has been chosen.
  it.each([
    ['ENABLED', ['NEW_CARD', null]],
    ['DISABLED', ['CASH', null]],
  ])('may not buy alcohol where the takeaway says so (%s)', async (rule, expected) => {
    const app = await withLines(['Fries'], { [`${TAKEAWAY}.DISABLE_CASH_FOR_ALCOHOL`]: rule });
    await act(app, cash);
    await fillBasket(app, ['Lager']);
    await app.pass(1000);
    expect(payment(basket(app))).toEqual(expected);
  });

  it('gives way to the first saved card where an outside driver delivers', async () => {
    const app = await withLines(['Fries']);
    const { makeGetCardDetailsCall } = await import(
      '../ProfileModule/Workers/makeGetCardDetailsCall'
    );
    const { checkDeliveryAddressAvailability } = await import(
      '../AddressModule/Workers/checkDeliveryAddressAvailability'
    );
    await app.run(makeGetCardDetailsCall);
    // Cash still stands here with the cards loaded, which shows that the later switch is due to
    // the address.
    await act(app, cash, updateBasketAction('view'));
    expect(basket(app).payment_mode).toBe('CASH');
    const deliveryAddress = DEMO_ADDRESSES.highMinimum;
    await app.run(checkDeliveryAddressAvailability, { deliveryAddress });
    await act(app, updateBasketAction('view'));
    const [card] = app.store.getState().profileState.savedCardDetails ?? [];
    expect(payment(basket(app))).toEqual(['CARD_FROM_LIST', card?.id]);
  });
});

it('fetches the takeaway’s own questions, and keeps them when that fails', async () => {
  const app = await withLines(['Fries'], { [`${TAKEAWAY}.CUSTOM_CHECKOUT`]: 'ENABLED' });
  await act(app, getCustomFieldsData());
  const { custom_fields, isFieldsMandatory } = basket(app);
  expect([custom_fields?.[0]?.label, isFieldsMandatory]).toEqual(['Name on the table card', true]);
  app.service.local.setFault({ path: 'custom-checkout', mode: 'error' });
  await act(app, getCustomFieldsData());
  expect([basket(app).custom_fields, app.banners.length]).toEqual([custom_fields, 1]);
});

it('checks the chosen time once when the takeaway has become busier', async () => {
  const app = await withLines(['Fries']);
  const checks = () => app.actions.filter(({ type }) => type === 'slot_validation_saga').length;
  const before = checks();
  await act(app, updateBasketAction('view'));
  expect(checks()).toBe(before);
  app.service.local.setSetting(`${TAKEAWAY}.delivery_time`, 90);
  // The first update meets the new 90 and sets off a check; the second meets the same 90 and must
  // not, hence before + 1.
  await act(app, updateBasketAction('view'));
  await act(app, updateBasketAction('view'));
  expect([checks(), basket(app).isOrderWaitingTimeUpdated]).toEqual([before + 1, false]);
});

describe('updates that follow each other quickly', () => {
  const { VIEW, COUPON } = BASKET_UPDATE_TYPE;

  it('go out one by one, and none takes back that a coupon comes off', async () => {
    const app = await withLines(['Fries']);
    await act(app, lookupCouponAction('FIVER', V3_STORE_ID));
    expect(bill(app)?.coupon_code).toBe('FIVER');
    app.service.local.forgetRequests();
    app.service.local.setFault({ path: CART, delayMs: 500, times: 1 });
    app.store.dispatch(updateBasketAction(VIEW));
    await app.pass(50);
    const view = updateBasketAction(VIEW);
    // These arrive about 50 ms into the first view, which was sent with FIVER still on the bill
    // and is held for 500 ms. Its answer must not bring the coupon back.
    await act(app, updateBasketAction(COUPON, null, ''), removeCoupon(), view, view, view);
    expect([bill(app)?.coupon_code, basket(app).couponApplied, app.banners]).toEqual([
      '',
      null,
      [],
    ]);
    // Five updates were asked for, four views and one removal, but three requests go out, so
    // updates that wait can share one.
    expect(app.service.local.requests(CART)).toHaveLength(3);
  });
});
