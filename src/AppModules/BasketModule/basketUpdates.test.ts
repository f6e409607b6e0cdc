/*
 * Follows updates of the basket from the dispatched action to the body that reaches the service
 * and back into the state. withBasket gives a signed-in app with one line, act dispatches and lets
 * 2000 ms pass, and updates lists the bodies of the PUT requests for the whole basket. Coupons,
 * tips, order times and phone checks are tried with answers that are slow, refused or lost.
 * Because the state, the sent bodies and the banners are checked side by side, a test can tell a
 * wrong request from an answer that was handled wrongly.
 */
import {
  countryBaseFeatureGateSuccessAction,
  s3ConfigSuccessAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { inTheUK } from '#/testing/links';
import { dishNamed, openMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { DEMO_ADDRESSES } from '../../../service/data/addresses';
import { countryOf } from '../../../service/data/countries';
import { storeBySlug } from '../../../service/data/stores';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { selectDeliveryAddressAction } from '../AddressModule/AddressActions';
import { setUserSelelctedPreorderSlot } from '../PreorderModule/PreorderActions';
import { updateBasketAction } from './BasketActions';
import {
  setMissingItemOnScheduleAction,
  updateBasketOnScheduleAction,
} from './BasketChangeActions';
import {
  lookupAccountVerifyAction,
  lookupCouponAction,
  updateDriverTips,
} from './BasketCheckoutActions';
import { addOnItemButtonTappedAction } from './BasketLineActions';

const CART = 'consumer/cart';
const basket = (app: App) => app.store.getState().basketState;
const bill = (app: App) => basket(app).viewBasketResponse;

/** What the updates of the whole basket said, the newest last. */
const updates = (app: App) =>
  app.service.local
    .requests(CART)
    .filter(({ method, path }) => method === 'PUT' && !path.includes('/item/'))
    .map(({ body }) => body);

async function act(app: App, ...actions: Parameters<App['store']['dispatch']>[0][]) {
  for (const action of actions) app.store.dispatch(action);
  await app.pass(2000);
}

async function withBasket(launch?: Launch) {
  const app = inTheUK(await startApp(launch));
  await app.signIn();
  await openMenu(app, V3_STORE_ID);
  const { id, ...dish } = dishNamed(app, 'Fries');
  await act(app, addOnItemButtonTappedAction(id, 2, 'ADD', { id, ...dish }, false, []));
  // Two portions make one line, so the length is 1. A setup that failed stops here rather than in
  // the middle of a test.
  expect(bill(app)?.item).toHaveLength(1);
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

describe('an update', () => {
  // The slot may be written with a 24-hour or a 12-hour clock: 08:15 PM becomes 20:15, and both
  // rows expect the same text with seconds added.
  it.each(['2026-06-05 20:15', '2026-06-05 08:15 PM'])(
    'says who orders, for when (%s) and where to',
    async (slot) => {
      const app = await withBasket();
      const { home } = DEMO_ADDRESSES;
      // Address and slot must be in the state before the update, whose action says nothing but
      // 'view'; the body is filled from the state.
      await act(
        app,
        selectDeliveryAddressAction(home),
        setUserSelelctedPreorderSlot(slot, V3_STORE_ID),
      );
      await act(app, updateBasketAction('view'));
      const { id, email } = app.store.getState().profileState.profileResponse ?? {};
      expect(updates(app).at(-1)).toMatchObject({
        basket: true,
        customers_id: id,
        email,
        sending: 'to',
        customer_address_id: home.id,
        postcode: home.postcode,
        comments: '',
        pre_order_time: '2026-06-05 20:15:00',
        preorder_time: null,
      });
      expect(basket(app)).toMatchObject({ basketLoader: false, updateBasketCallSuccess: true });
    },
  );

  it('ends its loaders when it fails, and leaves the basket as it was', async () => {
    const app = await withBasket();
    const before = bill(app);
    app.service.local.setFault({ path: CART, mode: 'error', status: 500 });
    await act(app, updateBasketAction('view'));
    // toBe asks for the very same object, so a failed update may not even swap the bill for an
    // equal copy.
    expect(bill(app)).toBe(before);
    expect(basket(app)).toMatchObject({ basketLoader: false, updateBasketCallSuccess: false });
  });
});

it('takes an empty text for an empty list', async () => {
  const app = await withBasket();
  const { fetch } = app.service;
  // The fetch taken above still does the work. Its answer is read as text so that the lists can be
  // swapped before the app parses them.
  app.service.fetch = async (request: Request) => {
    const answer = await (await fetch(request)).text();
    // The pattern runs to the first closing bracket, so "warnings":[] turns into "warnings":"".
    // The new Response has status 200 whatever the service said.
    return new Response(
      answer.replace(/"(errors|warnings|validation|cart_discounts)":\[[^\]]*]/g, '"$1":""'),
    );
  };
  await act(app, updateBasketAction('view'));
  const { selectBasketErrors, selectBasketWarnings } = await import('./BasketErrorSelectors');
  expect(selectBasketErrors(app.store.getState())).toBeUndefined();
  expect(selectBasketWarnings(app.store.getState())).toBeUndefined();
  // Each further update asks whether the basket holds a deal.
  const sent = updates(app).length;
  // This update starts from a bill that already holds the empty texts. Code that used one as a
  // list could throw before sending, and the count would stay at sent.
  await act(app, updateBasketAction('view'));
  expect(updates(app)).toHaveLength(sent + 1);
});

describe('a coupon', () => {
  const apply = (code: string) => lookupCouponAction(code, V3_STORE_ID);

  it('that holds comes off the bill', async () => {
    const app = await withBasket();
    await act(app, apply('FIVER'));
    expect(bill(app)).toMatchObject({ coupon_code: 'FIVER', coupon: { value: '5.00' } });
    expect(basket(app).couponApplied).toBe('FIVER');
  });

  it('that is refused changes nothing, and leaves the reason for its dialog', async () => {
    const app = await withBasket();
    await act(app, apply('FIVER'));
    // FIVER is already on the bill, and the refusal of LASTYEAR must leave it there. The reason
    // goes into the state and not into a banner.
    await act(app, apply('LASTYEAR'));
    expect(basket(app).lookupCouponErrorResponse).toMatch(/expired/);
    expect([bill(app)?.coupon_code, app.banners]).toEqual(['FIVER', []]);
  });

  it('whose update fails says so, and the row goes back to what the service holds', async () => {
    const app = await withBasket();
    // One failure per call. The path is that of the cart, so the lookup of the coupon still
    // succeeds and the update after it breaks.
    const fail = () => app.service.local.setFault({ path: CART, mode: 'error', times: 1 });
    fail();
    await act(app, apply('FIVER'));
    expect([basket(app).couponApplied, app.banners.length]).toEqual([null, 1]);

    await act(app, apply('FIVER'));
    fail();
    await act(app, updateBasketAction('coupon', null, ''), { type: 'remove_coupon' });
    // The removal failed, so the service still holds FIVER and the row shows it again. Banners add
    // up over the test, hence 2.
    expect([basket(app).couponApplied, app.banners.length]).toEqual(['FIVER', 2]);

    // The service has taken it off, as the next answer tells.
    app.service.local.setFault({ path: CART, mode: 'lost', times: 1 });
    await act(app, updateBasketAction('coupon', null, ''), { type: 'remove_coupon' });
    await act(app, updateBasketAction('view'));
    expect([bill(app)?.coupon_code, basket(app).couponApplied]).toEqual(['', null]);
  });

  it('is still awaited when it takes the place of one that is being looked up', async () => {
    const app = await withBasket();
    // An answer needs 3000 ms, while the checks come after about 500 and 1000, so both lookups are
    // still open. The flag and the awaited code must then belong to the newer one.
    app.service.local.setFault({ path: 'lookup/coupon', delayMs: 3000 });
    for (const code of ['LASTYEAR', 'FIVER']) {
      app.store.dispatch(apply(code));
      await app.pass(500);
      expect(basket(app)).toMatchObject({ isCouponLoading: true, unanswered: { coupon: code } });
    }
  });

  it('that its user takes off goes without a word, also while an earlier answer brings it back', async () => {
    const app = await withBasket();
    await act(app, apply('FIVER'));
    const { takeCouponOff } = await import('./Components/Coupon/takeCouponOff');
    app.service.local.setFault({ path: CART, delayMs: 800 });
    // This view goes out with FIVER still on the bill and is answered after about 800 ms. The
    // coupon is taken off at 400, so an answer that still names it arrives after the user's
    // choice.
    app.store.dispatch(updateBasketAction('view'));
    await app.pass(400);
    takeCouponOff(app.store.dispatch);
    await app.pass(5000);
    expect([bill(app)?.coupon_code, basket(app).couponApplied, app.banners]).toEqual([
      '',
      null,
      [],
    ]);
  });
});

describe('a tip', () => {
  it('goes out after the one before, and an update waits for it', async () => {
    const app = await withBasket();
    app.service.local.setFault({ path: CART, delayMs: 800, times: 1 });
    app.store.dispatch(updateDriverTips('10%'));
    await app.pass(100);
    // The request with 10% is still open, so these three wait. The later 2.50 takes the place of
    // the waiting 15%, which is missing from the bodies below, and the view goes last and carries
    // 2.50.
    await act(app, updateDriverTips('15%'), updateDriverTips('2.50'), updateBasketAction('view'));
    expect(updates(app).slice(-3)).toMatchObject([
      { driver_tip: '10%' },
      { driver_tip: '2.50' },
      { driver_tip: '2.50', check_validation: true },
    ]);
    expect(bill(app)?.driver_tip).toMatchObject({ value: '2.50' });
  });

  it('chosen while an update waits for its turn isn’t taken off by it', async () => {
    const app = await withBasket();
    app.service.local.setFault({ path: CART, delayMs: 800 });
    // Each pair is an action and the pause after it, so the dispatches fall at 0, 100, 200 and
    // 1200 ms. With answers held for 800 ms, the last tip arrives while earlier work is still
    // going on.
    for (const [action, ms] of [
      [updateDriverTips('10%'), 100],
      [updateBasketAction('view'), 100],
      [updateDriverTips('15%'), 1000],
      [updateDriverTips('2.50'), 5000],
    ] as const) {
      app.store.dispatch(action);
      await app.pass(ms);
    }
    expect(bill(app)?.driver_tip).toMatchObject({ value: '2.50' });
  });

  it('stays while a takeaway is looked at that takes neither tips nor cards', async () => {
    const settings = { 'takeaways.riverside-pho-boat.global_tip.driver_tip': false };
    const app = await withBasket({ settings });
    const gates = { showTips_UI: { status: 'ENABLED' } };
    await act(app, s3ConfigSuccessAction(countryOf(1)), countryBaseFeatureGateSuccessAction(gates));
    await act(app, updateDriverTips('10%'));
    const before = bill(app);
    // The open menu is now that of a takeaway whose setting refuses tips, but the basket still
    // belongs to the first one, so its own tip and payment must be sent.
    await openMenu(app, Number(storeBySlug('riverside-pho-boat')?.id));
    // Run twice, since a first update that dropped the tip from the state would show in the body
    // of the second.
    for (let time = 0; time < 2; time++) await act(app, updateBasketAction('view'));
    expect(updates(app).at(-1)).toMatchObject({ driver_tip: '10%', payment_mode: 'CARD' });
    expect(bill(app)?.total).toEqual(before?.total);
  });

  it('that fails says so and leaves the old one', async () => {
    const app = await withBasket();
    await act(app, updateDriverTips('10%'));
    const before = bill(app);
    app.service.local.setFault({ path: CART, mode: 'away' });
    await act(app, updateDriverTips('15%'));
    expect([bill(app), app.banners.length]).toEqual([before, 1]);
  });
});

it('takes out the lines that the new time can’t serve, and leads to the menu after the last', async () => {
  const app = await withBasket();
  const cola = dishNamed(app, 'Cola');
  await act(app, addOnItemButtonTappedAction(cola.id, 1, 'ADD', cola, false, []));
  const [fries, drink] = bill(app)?.item ?? [];
  const leaveOut = (...lines: (typeof fries)[]) =>
    act(
      app,
      setMissingItemOnScheduleAction(lines.flatMap((line) => line ?? [])),
      updateBasketOnScheduleAction(),
    );

  await leaveOut(fries);
  // cartItems and resourceIDs are kept side by side and have to lose the same line, or a later
  // change to Cola could aim at the wrong id.
  expect(basket(app)).toMatchObject({
    cartItems: [{ id: cola.id, quantity: 1 }],
    resourceIDs: [{ resourceID: drink?.id }],
    missingItemsOnSchedule: null,
  });
  await leaveOut(drink);
  expect(basket(app)).toMatchObject({ createBasketResponse: null, cartItems: [] });
  expect(app.moves.at(-1)?.payload).toMatchObject({ name: 'menu_screen' });
  expect(app.banners).toEqual(['Your basket is empty']);
});

it('asks whose a phone number is, and has a code sent to a new one', async () => {
  const app = await withBasket();
  const { phone } = app.store.getState().profileState.profileResponse ?? {};
  // Looks through the recorded actions. The user's own number needs no code, so the list stays
  // empty until the other number is asked about.
  const codes = () => app.actions.filter(({ type }) => type === 'initiate_recaptcha_token');
  await act(app, lookupAccountVerifyAction(phone));
  expect(codes()).toEqual([]);
  await act(app, lookupAccountVerifyAction('07912345678'));
  expect(codes()).toMatchObject([{ reCaptchaParams: { otpType: 'SMS', country_code: 'GB' } }]);
  expect(app.store.getState().authState.otpPhoneNumber).toBe('07912345678');
});
