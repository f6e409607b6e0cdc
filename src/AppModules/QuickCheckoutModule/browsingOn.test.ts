import { handleAsGuestAction } from '#/AppModules/AuthModule/AuthActions';
import {
  getCardDetailsAction,
  saveGuestProfileAction,
} from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { reCaptchaSuccessToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import {
  act,
  addElsewhere,
  atCheckout,
  attempts,
  type Customer,
  cartOf,
  payPress,
  replaceBasket,
} from '#/testing/checkout';
import { fillBasket, openMenu } from '#/testing/menus';
import type { App } from '#/testing/startApp';
import { speak } from '#/testing/walks/dialect';
import { pressInSheet } from '#/testing/walletSheet';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import {
  handleAddressValidationBeforeCheckout,
  setOrderInstructionsAction,
  setToggleWalletPayment,
  updateUserPaymentMode,
} from '../BasketModule/BasketCheckoutActions';
import { createGroupOrder, proceedToGOPaymentAction } from '../BasketModule/BasketGroupActions';
import { giftCardAction } from '../GiftCardModule/GiftCardActions';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import { getWalletBalanceAction } from '../WalletModule/WalletActions';
import { handlePaymentOptionClick } from './QuickCheckoutActions';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const basket = (app: App) => app.store.getState().basketState;

interface Way {
  readonly customer?: Customer;
  readonly prepare?: (app: App) => Promise<void> | void;
  readonly press: (app: App) => Promise<void> | void;
  /** The request that pays. */
  readonly endpoint: string;
  readonly paid: string;
}

const dispatch =
  (...actions: Parameters<App['store']['dispatch']>[0][]) =>
  (app: App) =>
    actions.forEach((action) => void app.store.dispatch(action));

async function takeCard(app: App) {
  await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
  await act(app, handlePaymentOptionClick({ paymentType: 'CARD_FROM_LIST', cardId: 7001 }));
}
const payByCard = dispatch(payPress('CARD_FROM_LIST', '123'));

async function payWithoutAccount(app: App) {
  const { paymentOfPress } = await import('./Utils/paymentOfPress');
  dispatch(
    updateUserPaymentMode('GOOGLE_PAY'),
    handleAddressValidationBeforeCheckout(paymentOfPress(app.store.getState(), 'GOOGLE_PAY', true)),
  )(app);
}

const GUEST = { first_name: 'Ann', last_name: 'Lee', email: 'a@b.test', phone: '07700900123' };
const passCaptcha = (app: App) =>
  dispatch(reCaptchaSuccessToken(app.service.backEnd.captcha.issue()))(app);

const WAYS: Readonly<Record<string, Way>> = {
  'in cash': { press: dispatch(payPress()), endpoint: '/confirm', paid: 'CASH 460' },
  'in cash as a guest': {
    customer: { email: null },
    prepare: (app) =>
      act(app, handleAsGuestAction(true), saveGuestProfileAction(GUEST), payPress()),
    press: passCaptcha,
    endpoint: '/confirm',
    paid: 'CASH 460',
  },
  'from the wallet': {
    prepare: (app) =>
      act(app, getWalletBalanceAction(), handlePaymentOptionClick({ paymentType: 'WALLET' })),
    press: dispatch(payPress('WALLET')),
    endpoint: 'wallet/order',
    paid: 'WALLET 460',
  },
  'from the wallet and a card': {
    customer: { dishes: ['Fries', 'Fries', 'Cola'] },
    async prepare(app) {
      await takeCard(app);
      await act(app, getWalletBalanceAction(), setToggleWalletPayment(true));
      await act(app, updateUserPaymentMode('CARD_FROM_LIST'));
    },
    press: payByCard,
    endpoint: 'wallet/order',
    paid: 'PARTIAL_PAYMENT 760',
  },
  'by a saved card': {
    prepare: takeCard,
    press: payByCard,
    endpoint: 'optomany',
    paid: 'CARD 460',
  },
  'by the device’s wallet': {
    prepare: (app) => void pressInSheet(app, 'Pay'),
    press: dispatch(payPress('GOOGLE_PAY')),
    endpoint: 'checkout/order',
    paid: 'GOOGLE_PAY 460',
  },
  'by the device’s wallet, without an account': {
    customer: { email: null },
    prepare: (app) => void pressInSheet(app, 'Pay'),
    press: payWithoutAccount,
    endpoint: 'checkout/order',
    paid: 'GOOGLE_PAY 460',
  },
  'through the payment SDK': {
    prepare(app) {
      const { appConfiguratorState } = app.store.getState();
      const switches = { ...appConfiguratorState, payment_gateway: 'stripe' };
      app.store.dispatch(setAppConfiguratorAction(switches));
      pressInSheet(app, 'Pay');
    },
    press: dispatch(payPress('GOOGLE_PAY')),
    endpoint: 'payment-intents',
    paid: 'GOOGLE_PAY 460',
  },
  'for a group': {
    async prepare(app) {
      await act(app, createGroupOrder('https://yumvia.test/york/ouse-bridge/ordernow', 'Lunch'));
      await fillBasket(app, ['Fries', 'Cola']);
      await act(app, updateChangeOrdertypeAction('collection'), updateUserPaymentMode('CASH'));
      await act(app, payPress());
    },
    press: (app) => dispatch(proceedToGOPaymentAction(basket(app).actionParams))(app),
    endpoint: '/confirm',
    paid: 'CASH 460',
  },
};

/** What the other takeaway takes says nothing of the order that is paid. */
const ONLY_CASH = { 'takeaways.tavola.card_payment': 'NO' };

/** Presses, turns to another takeaway at once, and orders there while the payment is on its way. */
async function payAndOrderElsewhere(app: App, { press, endpoint }: Way) {
  await press(app);
  await app.pass(100);
  await openMenu(app, CUSTOMER_STORE_ID);
  for (let waited = 0; waited < 20 && !app.service.local.requests(endpoint).length; waited++)
    await app.pass(250);
  return replaceBasket(app, 'Garlic Bread');
}

/** The takeaways that the requests to pay have named. */
const namedTakeaways = ({ service }: App) =>
  service.local
    .requests('')
    .filter(({ path }) => /(cart|order).*(confirm|payment)$|paylorn-payment$/.test(path))
    .map(({ headers }) => headers.store);

/** Whether analytics was told of it as bought. */
async function isReported(orderId: string) {
  const { recordedCalls } = await import('#/platform/services/recorder');
  const told = recordedCalls().map(({ details }) => JSON.stringify(details));
  return told.some((text) => /purchase"|yvrevenue/.test(text) && text.includes(orderId));
}

describe.each([
  ['slow', 'normal', []],
  ['lost', 'lost', [enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED]],
] as const)(
  'an order whose answer is %s opens, and a new basket elsewhere stays',
  (_, mode, says) => {
    it.each(Object.entries(WAYS))('when it is paid %s', async (_name, way) => {
      const app = await atCheckout(way.customer, { settings: ONLY_CASH });
      await way.prepare?.(app);
      const paidId = cartOf(app);
      app.moves.length = 0;
      app.banners.length = 0;
      app.service.local.setFault({ delayMs: 300 });
      app.service.local.setFault({ path: way.endpoint, mode, delayMs: 12_000 });
      const newId = await payAndOrderElsewhere(app, way);
      expect(attempts(app)).toEqual([]);
      await app.pass(20_000);

      expect([attempts(app), app.banners]).toEqual([[`${way.paid} paid`], says]);
      expect(app.service.backEnd.ledger.all()).toMatchObject([{ orderId: Number(paidId) }]);
      expect(namedTakeaways(app)).toEqual([String(V3_STORE_ID)]);
      const tracking = app.moves.at(-1)?.payload?.routes?.at(-1);
      expect([tracking?.name, String(valueAt(tracking, ['params', 'orderId']))]).toEqual([
        'order_tracking',
        paidId,
      ]);
      expect(valueAt(tracking, ['params', 'storeID'])).toBe(V3_STORE_ID);
      expect([cartOf(app), basket(app).viewBasketResponse?.item]).toMatchObject([newId, [{}]]);
      expect(basket(app).showOrderProcessingLoader).toBe(false);
      expect(await isReported(newId)).toBe(false);
    });
  },
);

it('a guest who takes minutes for the captcha still gets the order for which he has pressed', async () => {
  const app = await atCheckout({ email: null });
  speak(app, ['writes no time as zeros']);
  await act(app, handleAsGuestAction(true), saveGuestProfileAction(GUEST), payPress());
  const paidId = cartOf(app);
  await openMenu(app, CUSTOMER_STORE_ID);
  const newId = await replaceBasket(app, 'Garlic Bread');
  await app.pass(3 * 60_000);
  await passCaptcha(app);
  await app.pass(4000);
  expect(app.service.backEnd.ledger.all()).toMatchObject([
    { orderId: Number(paidId), outcome: 'paid' },
  ]);
  expect([app.opened(), app.banners, cartOf(app)]).toEqual([
    expect.stringContaining('order_tracking'),
    [],
    newId,
  ]);
});

it('a guest pays no more than he has pressed for, though only the service knows that order by then', async () => {
  const app = await atCheckout({ email: null });
  await act(app, handleAsGuestAction(true), saveGuestProfileAction(GUEST), payPress());
  await addElsewhere(app);
  await openMenu(app, CUSTOMER_STORE_ID);
  await replaceBasket(app, 'Garlic Bread');
  await passCaptcha(app);
  await app.pass(4000);
  expect([attempts(app), app.banners]).toEqual([[], [enGb.PAYMENT_FAILED]]);
  expect(basket(app).showOrderProcessingLoader).toBe(false);
});

it('an order hears who has paid it, and no notes or gift card of a basket filled meanwhile', async () => {
  const app = await atCheckout({ email: null });
  const { captcha, purses } = app.service.backEnd;
  const setGiftCardCode = purses.giftCards.sell(2).code;
  await act(
    app,
    setAppConfiguratorAction({ gift_card: true, store_specific_gift_card_redemption: true }),
    giftCardAction({ setGiftCardCode }, captcha.issue()),
  );
  const paidId = Number(cartOf(app));
  pressInSheet(app, 'Pay');
  app.service.local.setFault({ path: 'guest/consumer/profile', delayMs: 9000 });
  await payWithoutAccount(app);
  await app.pass(4000);
  await openMenu(app, CUSTOMER_STORE_ID);
  await replaceBasket(app, 'Garlic Bread');
  await act(app, setOrderInstructionsAction('Ring twice'));
  await app.pass(10_000);
  const { cart } = app.service.backEnd.orders.placed(paidId) ?? {};
  expect(attempts(app)).toEqual(['GOOGLE_PAY 260 paid']);
  expect(cart).toMatchObject({ comments: '', giftCard: setGiftCardCode, phone: '07700900555' });
});

it('a CVV that the bank refuses is told, and no question of a basket filled meanwhile', async () => {
  const app = await atCheckout();
  await takeCard(app);
  app.service.local.setFault({ path: 'optomany', delayMs: 10_000 });
  await act(app, payPress('CARD_FROM_LIST', '999'));
  await openMenu(app, CUSTOMER_STORE_ID);
  await replaceBasket(app, 'Garlic Bread');
  await app.pass(10_000);
  expect([attempts(app), app.banners]).toEqual([
    ['CARD 460 challenged'],
    ['The security code (CVV) is not right.'],
  ]);
  expect(basket(app)).toMatchObject({ showCVVError: false, showOrderProcessingLoader: false });
});

it('pays nothing, and says so, when a new basket takes its place before the money moves', async () => {
  const app = await atCheckout();
  app.service.local.setFault({ path: 'item/tag', delayMs: 5000 });
  app.store.dispatch(payPress());
  await app.pass(200);
  await openMenu(app, CUSTOMER_STORE_ID);
  const newId = await replaceBasket(app, 'Garlic Bread');
  await app.pass(20_000);
  expect([attempts(app), app.banners, cartOf(app)]).toEqual([[], [enGb.PAYMENT_FAILED], newId]);
  expect(basket(app)).toMatchObject({ showOrderProcessingLoader: false });
  expect(basket(app).viewBasketResponse?.item).toHaveLength(1);
});
