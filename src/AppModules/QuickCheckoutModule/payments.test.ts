/*
 * Drives whole checkouts against a local service and compares what was charged, what the customer
 * was told and where the app led him. A test usually starts from atCheckout, whose basket of Fries
 * (300) and Cola (160) costs 460, then bends the service with a fault, a setting or changed data,
 * and presses to pay. The results are read from the service's ledger through attempts, and from
 * the app's banners, moves and basket state. Order matters throughout: a fault or change has to be
 * in place before the press that is to meet it, and some actions are dispatched without waiting so
 * that they overlap.
 */
import {
  handleAsGuestAction,
  onLogoutAction,
  sessionTimeoutAction,
} from '#/AppModules/AuthModule/AuthActions';
import { loginAction } from '#/AppModules/AuthModule/AuthRequestActions';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { updateUserSelectedPreorderSlotAction } from '#/AppModules/PreorderModule/PreorderActions';
import { saveGuestProfileAction } from '#/AppModules/ProfileModule/ProfileActions';
import { reCaptchaSuccessToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, addElsewhere, atCheckout, attempts, cartOf, payPress } from '#/testing/checkout';
import { dishNamed, fillBasket, openMenu } from '#/testing/menus';
import type { App, Launch } from '#/testing/startApp';
import { timeOf } from '#/testing/timeOf';
import { pressInSheet } from '#/testing/walletSheet';
import { DEMO_EMAIL, DEMO_ID, DEMO_PASSWORD } from '../../../service/data/people';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { updateBasketAction } from '../BasketModule/BasketActions';
import { answerItemQuestionAction } from '../BasketModule/BasketChangeActions';
import {
  handleAddressValidationBeforeCheckout,
  lookupCouponAction,
  setOrderInstructionsAction,
  updateUserPaymentMode,
} from '../BasketModule/BasketCheckoutActions';
import { createGroupOrder, proceedToGOPaymentAction } from '../BasketModule/BasketGroupActions';
import { handlePaymentOptionClick } from './QuickCheckoutActions';

const TRACKING = expect.stringContaining('order_tracking');
const basket = (app: App) => app.store.getState().basketState;

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('takes one order of several presses, and shows it while the logs still wait', async () => {
  const app = await atCheckout();
  app.service.local.setFault({ path: 'item/tag', delayMs: 1000 });
  app.service.local.setFault({ path: 'confirm', delayMs: 2000 });
  app.service.local.setFault({ path: 'logs', delayMs: 15_000 });
  // The presses fall at 0, 300 and 1200 ms, and the loader is looked at after 300, 1200 and 1800
  // ms. The last look still comes before the confirmation's delay of 2000 ms can be over, so the
  // loader has to stay up through all three.
  for (const wait of [300, 900, 600]) {
    app.store.dispatch(payPress());
    await app.pass(wait);
    expect(basket(app).showOrderProcessingLoader).toBe(true);
  }
  // It is now 4300 ms: the two delays before the order, 3000 ms together, have passed, but not the
  // 15,000 ms of the logs.
  await app.pass(2500);
  expect(app.opened()).toEqual(TRACKING);
  const logs = app.service.local.requests('').filter(({ host }) => host.startsWith('logs'));
  // A status of undefined belongs to a request that has no answer yet. The list also shows that
  // just one was sent.
  expect(logs.map(({ status }) => status)).toEqual([undefined]);
  expect(basket(app)).toMatchObject({ createBasketResponse: null, viewBasketResponse: null });
  // Gives a second order, had one of the later presses started it, time to reach the ledger.
  await app.pass(5000);
  expect(attempts(app)).toEqual(['CASH 460 paid']);
  expect(app.banners).toEqual([]);
});

// The three waits let the other takeaway open at different stages of a payment whose requests are
// each held up by 1000 ms.
it.each([300, 1500, 3500])('goes on after %i ms, when another takeaway is opened', async (wait) => {
  const app = await atCheckout();
  app.service.local.setFault({ delayMs: 1000 });
  app.store.dispatch(payPress());
  await app.pass(wait);
  const params = { storeID: CUSTOMER_STORE_ID };
  app.store.dispatch(fetchTakeawayDetails({ name: 'menu_screen', params }));
  await app.pass(20_000);
  expect([attempts(app), app.banners]).toEqual([['CASH 460 paid'], []]);
  // Matching an array also checks its length, so this is the one move made. It must lead to the
  // takeaway that was paid, V3_STORE_ID, and not to the one opened meanwhile.
  expect(app.moves).toMatchObject([
    { payload: { routes: [{}, { name: 'order_tracking', params: { storeID: V3_STORE_ID } }] } },
  ]);
});

it('waits for a coupon, with which the order costs nothing, and places it without a charge', async () => {
  const app = await atCheckout();
  await act(app, updateUserPaymentMode('CARD'));
  app.service.local.setFault({ path: 'coupon', delayMs: 2000 });
  // The press follows the lookup at once, while the coupon's answer is still 2000 ms away. A
  // payment that didn't wait would charge the card 460; FIVER brings the total down to 0.
  await act(app, lookupCouponAction('FIVER'), payPress('CARD'));
  expect(attempts(app)).toEqual(['FREE 0 paid']);
});

it.each([
  ['is free already', 0],
  ['becomes free meanwhile', 2000],
])('places no order that %s, when its payer only looks for a new card', async (_, delayMs) => {
  const app = await atCheckout();
  await act(app, updateUserPaymentMode('CARD'));
  app.service.local.setFault({ path: 'coupon', delayMs });
  app.store.dispatch(lookupCouponAction('FIVER'));
  // Without a delay, 2000 ms pass first and the coupon is already applied when the card is chosen.
  // With a delay of 2000 ms no time passes, so the choice falls while the lookup is still running.
  await app.pass(delayMs ? 0 : 2000);
  await act(app, handlePaymentOptionClick({ paymentType: 'NEW_CARD' }));
  expect([attempts(app), app.opened(), app.banners]).toEqual([[], '', []]);
  // Only this real press may place the order; the choice of a new card above must leave the ledger
  // empty.
  await act(app, payPress('NEW_CARD'));
  expect(attempts(app)).toEqual(['FREE 0 paid']);
});

const guest = { first_name: 'Ann', last_name: 'Lee', email: 'a@b.test', phone: '07700900123' };

/** Somebody without an account who has given his details. */
async function atCheckoutAsGuest(launch?: Launch) {
  const app = await atCheckout({ email: null }, launch);
  await act(app, handleAsGuestAction(true), saveGuestProfileAction(guest));
  return app;
}

/**
 * Gets a new token from the service at each call. Dispatching it lets the guest's payment, held
 * since the press, go on, so it has to come after that press.
 */
const passCaptcha = (app: App) => reCaptchaSuccessToken(app.service.backEnd.captcha.issue());

it('lets a guest order once he has passed the captcha', async () => {
  const app = await atCheckoutAsGuest();
  await act(app, payPress());
  // Nothing is charged yet: the press alone leaves a guest waiting for the captcha.
  expect(attempts(app)).toEqual([]);
  await act(app, passCaptcha(app));
  expect([attempts(app), app.opened(), app.banners]).toEqual([['CASH 460 paid'], TRACKING, []]);
});

/** Stands for the device's wallet, of which a free order opens no sheet. */
async function completeFree(app: App) {
  // Both must have settled before the payment below, or the order would not be free yet and the
  // wallet's sheet would be needed.
  await act(app, updateUserPaymentMode('GOOGLE_PAY'), lookupCouponAction('FIVER'));
  const payment = { paymentType: 'GOOGLE_PAY', isFromInstantCheckout: true };
  await act(app, handleAddressValidationBeforeCheckout(payment));
}

it('knows a guest whose order is free, though he would have paid with his phone', async () => {
  const app = await atCheckoutAsGuest();
  await completeFree(app);
  await act(app, passCaptcha(app));
  expect([attempts(app), app.opened(), app.banners]).toEqual([['FREE 0 paid'], TRACKING, []]);
});

it('asks who orders for free, before the service does', async () => {
  const app = await atCheckout({ email: null });
  await completeFree(app);
  // The empty ledger shows that the sign-in is asked for by the app itself, with no attempt
  // refused by the service first.
  expect([attempts(app), app.opened(), app.banners]).toEqual([[], 'social_login_modal', []]);
});

const notes = { comments: 'Ring twice' };
const newPhone = { phone: '07700900999' };

// Each row names the earlier update and how long it takes. The change is made after 100 ms and the
// page is loaded anew 1000 ms later. An earlier update of 500 ms is answered by then, so the one
// with the change is already on its way; one of 5000 ms is not, so the change still waits behind
// it.
it.each([
  ['notes', 'on its way', 'view', 500, setOrderInstructionsAction(notes.comments), notes],
  [
    'new phone number',
    'behind another',
    'gift_card',
    5000,
    saveGuestProfileAction({ ...guest, ...newPhone }),
    newPhone,
  ],
])('takes a guest’s %s along whose update was %s as he loaded the page anew', async (...row) => {
  const [, , earlier, earlierMs, change, expected] = row;
  const app = await atCheckoutAsGuest({ kind: 'site' });
  await act(app, updateBasketAction('view'));
  const id = cartOf(app);
  const path = 'consumer/cart';
  app.service.local.setFault({ path, delayMs: earlierMs });
  app.store.dispatch(updateBasketAction(earlier));
  await app.pass(100);
  // Set after the earlier request has left, so that one keeps its own delay. The update with the
  // change meets this fault and gets nowhere before the restart.
  app.service.local.setFault({ path, delayMs: 3000, mode: 'away' });
  app.store.dispatch(change);
  app.store.dispatch(updateBasketAction('view'));
  await app.pass(1000);
  const next = await app.restart();
  // Lifts the fault, so that the page loaded anew can send what the old one didn't get through.
  next.service.local.setFault({});
  await act(next, appInitialSetupAction());
  await openMenu(next, V3_STORE_ID);
  const { checkoutWorkers } = await import('#/AppModules/QuickCheckoutModule/QuickCheckoutSaga');
  await next.load(checkoutWorkers);
  await act(next, payPress());
  await act(next, passCaptcha(next));
  // The cart id was read before the restart. Looking the order up by it shows that the same basket
  // was paid, and not one filled anew.
  expect(next.service.backEnd.orders.placed(Number(id))?.cart).toMatchObject(expected);
});

it('asks a guest to sign in whose basket has gone to an account, and keeps it', async () => {
  const app = await atCheckoutAsGuest();
  const { carts } = app.service.backEnd;
  // Another tab has signed in.
  carts.keep({ ...carts.get(cartOf(app)), customerId: DEMO_ID });
  await act(app, payPress());
  await act(app, passCaptcha(app));
  expect([app.opened(), app.banners]).toEqual(['social_login_modal', ['Please sign in first.']]);
  // The refusal must not cost him his two dishes, which he pays for once he has signed in.
  expect(basket(app).cartItems).toHaveLength(2);

  await act(app, loginAction(DEMO_EMAIL, DEMO_PASSWORD));
  await act(app, payPress());
  // The refused entry is the guest's own attempt: here it was the service that turned him away,
  // unlike the free order above, where the app asked first.
  expect(attempts(app)).toEqual(['CASH 460 refused', 'CASH 460 paid']);
});

// Two faults separate the cases. With 'lost' the ledger holds a paid order though the app got no
// answer; with 'away' the ledger stays empty. The app sees a failure either way and has to find
// out which it was before it lets anybody pay again.
describe('an answer that never comes', () => {
  it('leads to the order when there is one', async () => {
    const app = await atCheckout();
    app.service.local.setFault({ path: 'confirm', mode: 'lost' });
    await act(app, payPress());
    expect(attempts(app)).toEqual(['CASH 460 paid']);
    expect(app.banners).toEqual([enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED]);
    // cartOf gives its id as text, so an app without a cart reads 'undefined' here.
    expect([app.opened(), cartOf(app)]).toEqual([TRACKING, 'undefined']);
  });

  // Each row has the way to pay, a part of the address whose answer is caught, and what the ledger
  // holds by then. A new card is only pending, because its payment would go on at a page of its
  // own.
  it.each([
    ['WALLET', 'wallet/order', ['WALLET 460 paid']],
    ['CASH', '/confirm', ['CASH 460 paid']],
    ['NEW_CARD', '/v1/cart/', ['CARD 460 pending']],
    ['GOOGLE_PAY', 'checkout/order', ['GOOGLE_PAY 460 paid']],
  ])(
    'tells nobody after a sign-out, and whose session has ended that it may be placed: %s',
    async (way, path, paid) => {
      // A departure by choice is met with silence, while a session that ended by itself earns the
      // warning that the order may be placed.
      for (const [departure, told] of [
        [onLogoutAction(), []],
        [sessionTimeoutAction(), [enGb.ORDER_MAY_BE_PLACED]],
      ] as const) {
        const app = await atCheckout();
        pressInSheet(app, 'Pay');
        const { fetch } = app.service;
        // The service handles the request first and the departure is dispatched before the answer
        // is handed on. The app thus learns of a payment that did happen only after the session is
        // gone.
        app.service.fetch = async (request) => {
          const answer = await fetch(request);
          if (request.url.includes(path)) app.store.dispatch(departure);
          return answer;
        };
        await act(app, updateUserPaymentMode(way), payPress(way));
        expect([attempts(app), app.banners]).toEqual([paid, told]);
        expect(app.opened()).not.toEqual(TRACKING);
        // A page address kept here would let the next person on this device go on with the card
        // payment.
        expect(basket(app).newCardUrl).toBeNull();
      }
    },
  );

  it('leads a guest to his order', async () => {
    const app = await atCheckoutAsGuest();
    app.service.local.setFault({ path: 'confirm', mode: 'lost' });
    await act(app, payPress());
    await act(app, passCaptcha(app));
    expect([attempts(app), app.opened()]).toEqual([['CASH 460 paid'], TRACKING]);
    expect(app.banners).toEqual([enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED]);
  });

  it('keeps the basket when there is none, and the next press pays', async () => {
    const app = await atCheckout();
    // The fault strikes once, so the second press gets through without a reset.
    app.service.local.setFault({ path: 'confirm', mode: 'away', times: 1 });
    await act(app, payPress());
    expect([attempts(app), app.banners]).toEqual([[], [enGb.GENERIC_ERROR_MSG]]);
    expect(basket(app).showOrderProcessingLoader).toBe(false);
    await act(app, payPress());
    expect(attempts(app)).toEqual(['CASH 460 paid']);
  });
});

it('pays for no other time than the page showed, until that has changed', async () => {
  const app = await atCheckout();
  const { getPreorderSlotFromAPI } = await import(
    '#/AppModules/PreorderModule/Workers/getPreorderSlotFromAPI'
  );
  // Loads the times on offer, so that the app has others to choose from when the chosen one is
  // gone.
  await app.run(getPreorderSlotFromAPI, { storeConfigId: { storeId: V3_STORE_ID } });
  const slot = '2026-06-05 19:30';
  await act(app, updateUserSelectedPreorderSlotAction({ value: slot }, null, V3_STORE_ID));
  // Ninety minutes later 19:30 can no longer be had, though the page still shows it.
  await app.pass(90 * 60_000);
  await act(app, payPress());
  // Read before the second press, because the order must be paid for the time that was on show
  // when he pressed.
  const next = timeOf(app);
  expect([attempts(app), app.banners]).toEqual([[], [enGb.SLOT_UNAVAILABLE]]);
  expect(next).not.toBe(slot);
  await act(app, payPress());
  // The ledger writes a slot with its seconds, so a time ending in 20:30 is expected as 20:30:00.
  // An empty time is compared as it is, without the seconds.
  expect(app.service.backEnd.ledger.all()).toMatchObject([
    { outcome: 'paid', slot: next && `${next}:00` },
  ]);
});

it('locks a group for its payment, and shows what was added while its creator was asked', async () => {
  const app = await atCheckout();
  await act(app, createGroupOrder('https://yumvia.test/york/ouse-bridge/ordernow', 'Lunch'));
  // Empties the list in place, so that the checks below count only banners from here on.
  app.banners.length = 0;
  await fillBasket(app, ['Fries', 'Cola']);
  await act(app, updateChangeOrdertypeAction('collection'), updateUserPaymentMode('CASH'));
  // Presses, checks that the creator is asked, and returns his consent without dispatching it. The
  // gap between the two is where another member's dish can arrive.
  const proceed = async () => {
    await act(app, payPress());
    expect(basket(app).showGroupOrderPrompt).toBe(true);
    return proceedToGOPaymentAction(basket(app).actionParams);
  };
  const isAgreed = await proceed();
  await addElsewhere(app);
  await act(app, isAgreed);
  expect([attempts(app), app.banners]).toEqual([[], [enGb.PAYMENT_TOTAL_CHANGED]]);
  // An abandoned payment has to release the group, or nobody could change or pay for the basket
  // afterwards.
  expect(basket(app).groupOrderData?.status).toBe('ACTIVE');

  app.service.local.setFault({ path: 'confirm', mode: 'error', status: 422, message: 'No oven.' });
  await act(app, await proceed());
  // The first banner is the changed total from above, already checked, so it is left out.
  expect(app.banners.slice(1)).toEqual(['No oven.']);
  expect(basket(app).groupOrderData?.status).toBe('ACTIVE');

  app.service.local.setFault({});
  await act(app, await proceed());
  // The basket's 460 and the 300 added elsewhere make 760. The two tries before this one left
  // nothing in the ledger.
  expect(attempts(app)).toEqual(['CASH 760 paid']);
});

// Without the Fries, 160 of the 460 is left to pay; without both dishes there is nothing to pay,
// and the last press adds no entry.
it.each([
  ['goes on as its creator’s own basket when a dish has sold out', ['Fries'], ['CASH 160 paid']],
  ['ends when every dish has sold out', ['Fries', 'Cola'], []],
])('a group %s', async (_, soldOut, paid) => {
  const app = await atCheckout();
  await act(app, createGroupOrder('https://yumvia.test/york/ouse-bridge/ordernow', 'Lunch'));
  // Noted now, because the group's state is read from this cart at the end, after the payment may
  // have moved on to a basket of the creator's own.
  const groupId = cartOf(app);
  await fillBasket(app, ['Fries', 'Cola']);
  await act(app, updateChangeOrdertypeAction('collection'), updateUserPaymentMode('CASH'));
  const { carts, dishes } = app.service.backEnd;
  for (const name of soldOut)
    dishes.change(V3_STORE_ID, Number(dishNamed(app, name).id), { soldOut: true });
  await act(app, payPress());
  await act(app, proceedToGOPaymentAction(basket(app).actionParams));
  await act(app, answerItemQuestionAction('payment', 'yes'));
  expect(carts.get(groupId).group?.status).toBe('LOCKED');
  await act(app, payPress());
  // The first try must be in the ledger, whatever became of it; only what follows is compared
  // exactly.
  expect(attempts(app)).toEqual([expect.anything(), ...paid]);
});

it('says why a payment was refused, and keeps the basket for another one', async () => {
  const app = await atCheckout();
  // Changed at the service after the checkout has opened, so the app still lets him choose cash
  // and hears of it only from the refusal.
  app.service.local.setSetting('takeaways.ouse-bridge-pizza-grill.cash_payment', 'NO');
  await act(app, payPress());
  expect([attempts(app), app.opened()]).toEqual([['CASH 460 refused'], '']);
  expect(app.banners).toEqual(['We don’t take cash.']);
  expect(basket(app)).toMatchObject({ showOrderProcessingLoader: false });
  expect(basket(app).viewBasketResponse?.item).toHaveLength(2);
});

/** As the takeaway's page does when it opens. */
async function askForTimes(app: App) {
  const { updateStoreID } = await import('#/YumviaApp/TakeawayListModule/Workers/updateStoreID');
  await app.run(updateStoreID, { storeID: V3_STORE_ID });
  const { getPreorderSlotFromAPI } = await import(
    '#/AppModules/PreorderModule/Workers/getPreorderSlotFromAPI'
  );
  await app.run(getPreorderSlotFromAPI, { storeConfigId: { storeId: V3_STORE_ID } });
}

const STORE = 'takeaways.ouse-bridge-pizza-grill';
const CLOSED = { [`${STORE}.store_status`]: { delivery: 'closed', collection: 'closed' } };
const NOT_LATER = { [`${STORE}.preorder`]: 'DISABLED' };
const LATER = '2026-06-05 20:30';

it.each([
  ['closes', null, CLOSED, 'Lo sentimos, ahora mismo estamos cerrados.'],
  ['ends pre-orders', LATER, NOT_LATER, 'Lo sentimos, no aceptamos pedidos para más tarde.'],
])('a takeaway that %s refuses once, and the next press pays for another time', async (...row) => {
  const [, slot, change, refusal] = row;
  const app = await atCheckout();
  await askForTimes(app);
  if (slot)
    await act(app, updateUserSelectedPreorderSlotAction({ value: slot }, null, V3_STORE_ID));
  const { LOCALIZATION_STRINGS: texts } = await import(
    '#/K3VBaseModule/Localization/LocalizationStrings'
  );
  // Changes the language in mid-checkout, so that both banners below have to come in Spanish: the
  // reason for the refusal and the app's own text about the time.
  await texts.loadLanguage('es');
  texts.setLanguage('es');
  for (const [name, value] of Object.entries(change)) app.service.local.setSetting(name, value);

  await act(app, payPress());
  // A chosen slot that was lost is named as unavailable. Without one, the customer is told instead
  // that he hasn't ordered yet.
  expect([attempts(app), app.banners]).toEqual([
    ['CASH 460 refused'],
    [refusal, slot ? texts.SLOT_UNAVAILABLE : expect.stringMatching(/^Aún no has hecho el pedido/)],
  ]);
  const next = timeOf(app);
  expect(next).not.toBe(slot);
  await act(app, payPress());
  expect(app.service.backEnd.ledger.all()).toMatchObject([
    { outcome: 'refused' },
    { outcome: 'paid', slot: next && `${next}:00` },
  ]);
});

// Fries at 300 and the wrap at 550 make 850. If the wrap isn't sold yet, 300 remains; if the
// takeaway is closed, the whole order stays and gets a later time, with no question about dishes.
it.each([
  ['goes without what isn’t sold yet', {}, ['Chicken Wrap'], [], 'CASH 300 paid'],
  [
    'waits for a closed takeaway',
    CLOSED,
    undefined,
    [expect.stringContaining('now set for: Today, 11:30 AM')],
    'CASH 850 paid',
  ],
])('a checkout left open since lunch asks first: the order %s', async (...row) => {
  const [, change, items, says, paid] = row;
  const time = '2026-06-05T14:00:00+01:00';
  const app = await atCheckout({ dishes: ['Fries', 'Chicken Wrap'] }, { time });
  await askForTimes(app);
  // From 14:00, 21 hours lead to 11:00 the next morning, which is why the closed takeaway's order
  // moves to 11:30 of that day.
  await app.pass(21 * 60 * 60 * 1000);
  for (const [name, value] of Object.entries(change)) app.service.local.setSetting(name, value);

  await act(app, payPress());
  expect(basket(app).basketUnAvailableItemsAndStatus?.items).toEqual(items);
  expect([attempts(app), app.banners]).toEqual([[], says]);
  // Only the row with a dish that can't be had raises a question, which must be answered before
  // the next press can pay.
  if (items) await act(app, answerItemQuestionAction('menu', 'yes'));
  await act(app, payPress());
  expect(attempts(app)).toEqual([paid]);
});
