import { getCardDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import {
  act,
  addElsewhere,
  atCheckout,
  attempts,
  type Customer,
  payPress,
} from '#/testing/checkout';
import { dishNamed } from '#/testing/menus';
import type { App } from '#/testing/startApp';
import { speak } from '#/testing/walks/dialect';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import type { Fault } from '../../../service/faults';
import { updateBasketAction } from '../BasketModule/BasketActions';
import {
  applyRedeemAction,
  setToggleWalletPayment,
  updatePaymentModeInCheckoutAction,
  updateUserPaymentMode,
  updateUserSelectedCardId,
} from '../BasketModule/BasketCheckoutActions';
import { getWalletBalanceAction } from '../WalletModule/WalletActions';
import { handlePaymentOptionClick } from './QuickCheckoutActions';

const TRACKING = expect.stringContaining('order_tracking');
const BANK_PAGE = expect.stringContaining('/bank-check/');
const CARD_PAGE = expect.stringContaining('/card-page/');
const basket = (app: App) => app.store.getState().basketState;

/** The demo customer's cards: id and CVV. */
const PAYS = [7001, '123'] as const;
const DECLINES = [7003, '456'] as const;
const ASKS = [7004, '789'] as const;

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Somebody who has cards, and has chosen one. */
async function withCard(cardId: number, customer?: Customer) {
  const app = await atCheckout(customer);
  await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
  await act(app, handlePaymentOptionClick({ paymentType: 'CARD_FROM_LIST', cardId }));
  app.moves.length = 0;
  return app;
}

/** Presses a button of the bank's page to which the site has sent the payer. */
async function answerPage(app: App, answer: string) {
  const url = String(app.left.at(-1)).replace('https:/', 'http://service.local');
  const headers = { 'content-type': 'application/x-www-form-urlencoded' };
  const body = `answer=${answer}`;
  await app.service.fetch(new Request(url, { method: 'POST', headers, body }));
}

const payByCard = (cvv: string) => payPress('CARD_FROM_LIST', cvv);

describe('a saved card', () => {
  it('pays once, however often it is pressed while the back end is slow', async () => {
    const app = await withCard(PAYS[0]);
    app.service.local.setFault({ path: 'optomany', delayMs: 5000 });
    for (const wait of [300, 900, 2000, 3500]) {
      app.store.dispatch(payByCard(PAYS[1]));
      await app.pass(wait);
    }
    expect([attempts(app), app.opened(), app.banners]).toEqual([['CARD 460 paid'], TRACKING, []]);
    expect(basket(app).createBasketResponse).toBeNull();
  });

  it('leads to the order at its own takeaway, when another one is opened', async () => {
    const app = await withCard(PAYS[0]);
    app.service.local.setFault({ delayMs: 1000 });
    app.store.dispatch(payByCard(PAYS[1]));
    await app.pass(1500);
    const params = { storeID: CUSTOMER_STORE_ID };
    app.store.dispatch(fetchTakeawayDetails({ name: 'menu_screen', params }));
    await app.pass(20_000);
    const tracking = { name: 'order_tracking', params: { storeID: V3_STORE_ID } };
    expect(app.moves).toMatchObject([{ payload: { routes: [{}, tracking] } }]);
  });

  it('says why it was refused, marks a wrong CVV, and pays at the next press', async () => {
    const app = await withCard(DECLINES[0]);
    await act(app, payByCard(DECLINES[1]));
    expect(app.banners).toEqual(['Your card was declined. Please try another one.']);
    await act(app, handlePaymentOptionClick({ paymentType: 'CARD_FROM_LIST', cardId: PAYS[0] }));
    await act(app, payByCard('999'));
    expect(app.banners).toHaveLength(1);
    expect(basket(app)).toMatchObject({ showCVVError: true, showOrderProcessingLoader: false });
    await act(app, payByCard(PAYS[1]));
    expect(attempts(app)).toEqual(['CARD 460 declined', 'CARD 460 challenged', 'CARD 460 paid']);
    expect(app.opened()).toEqual(TRACKING);
  });

  it('has to be chosen', async () => {
    const app = await withCard(PAYS[0]);
    await act(app, updateUserSelectedCardId(null), payByCard(PAYS[1]));
    expect([attempts(app), app.banners]).toEqual([[], [enGb.CHOOSE_PAYMENT]]);
    expect(basket(app).showOrderProcessingLoader).toBe(false);
  });

  it('goes on with its bank’s page', async () => {
    const app = await withCard(ASKS[0]);
    await act(app, payByCard(ASKS[1]));
    const page = { name: 'webview_payment', params: { url: BANK_PAGE } };
    expect(app.moves).toMatchObject([{ payload: page }]);
    expect([attempts(app), app.banners]).toEqual([['CARD 460 pending'], []]);
  });

  const LOST_FIELD = 'Request missing required params';
  const refusal: Fault = { mode: 'replaced', body: { outcome: 'failed', message: LOST_FIELD } };
  const failure: Fault = { mode: 'error', status: 422, message: LOST_FIELD };

  it.each([
    ['paid', { ...refusal, times: 1 }, ['CARD 460 paid'], []],
    ['paid', { ...failure, times: 1 }, ['CARD 460 paid'], []],
    ['refused', refusal, [], [LOST_FIELD]],
    ['refused', failure, [], [LOST_FIELD]],
  ])('is sent once more when a field was lost, and %s', async (_, fault, tried, says) => {
    const app = await withCard(PAYS[0]);
    app.service.local.setFault({ ...fault, path: 'optomany' });
    await act(app, payByCard(PAYS[1]));
    expect([attempts(app), app.banners]).toEqual([tried, says]);
    const sent = app.service.local.requests('optomany').map(({ body }) => body);
    expect(sent).toEqual([sent[0], sent[0]]);
    expect(basket(app).showOrderProcessingLoader).toBe(false);
  });

  it('offers the order without what has sold out, and says no more', async () => {
    const app = await withCard(PAYS[0]);
    app.service.backEnd.dishes.change(V3_STORE_ID, Number(dishNamed(app, 'Cola').id), {
      soldOut: true,
    });
    await act(app, payByCard(PAYS[1]));
    expect([attempts(app), app.banners]).toEqual([['CARD 460 refused'], []]);
    expect(basket(app)).toMatchObject({
      move: { at: 'question', answer: { missing_items: [{ name: 'Cola' }] } },
      showOrderProcessingLoader: false,
    });
  });

  it('leads to the order when its answer is lost', async () => {
    const app = await withCard(PAYS[0]);
    app.service.local.setFault({ path: 'optomany', mode: 'lost' });
    await act(app, payByCard(PAYS[1]));
    expect(app.banners).toEqual([enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED]);
    expect([attempts(app), app.opened()]).toEqual([['CARD 460 paid'], TRACKING]);
  });
});

describe('a new card', () => {
  const chooseNewCard = handlePaymentOptionClick({ paymentType: 'NEW_CARD' });

  it('is entered in a sheet that opens with the press', async () => {
    const app = await atCheckout();
    app.service.local.setFault({ path: '/payment', delayMs: 3000 });
    app.store.dispatch(chooseNewCard);
    await app.pass(2500);
    expect([app.opened(), basket(app).newCardUrl]).toEqual(['new_card_payment_modal', null]);
    await app.pass(3000);
    expect([basket(app).newCardUrl, attempts(app)]).toEqual([CARD_PAGE, ['CARD 460 pending']]);
  });

  it('needs no page once the sheet is closed, and can be chosen again', async () => {
    const app = await atCheckout();
    app.service.local.setFault({ path: '/payment', mode: 'away', delayMs: 3000, times: 1 });
    app.store.dispatch(chooseNewCard);
    await app.pass(2500);
    const { goBack } = await import('#/K3VBaseModule/Navigation/NavigationService');
    goBack();
    await app.pass(3000);
    expect([app.banners, basket(app).showOrderProcessingLoader]).toEqual([[], false]);
    await act(app, chooseNewCard);
    expect(basket(app).newCardUrl).toEqual(CARD_PAGE);
  });

  it('closes the sheet when there is no page, and says why', async () => {
    const app = await atCheckout();
    app.service.local.setSetting('takeaways.ouse-bridge-pizza-grill.card_payment', 'NO');
    await act(app, updateUserPaymentMode('NEW_CARD'), payPress('NEW_CARD'));
    expect(app.opened()).toBe('new_card_payment_modal GO_BACK');
    expect(app.banners).toEqual(['We don’t take cards.']);
    expect(basket(app).showOrderProcessingLoader).toBe(false);
  });

  it('speaks of no order when the page can’t be had: nothing can be charged yet', async () => {
    const app = await atCheckout();
    app.service.local.setFault({ path: '/payment', mode: 'away' });
    app.service.local.setFault({ path: 'consumer/orders', mode: 'away' });
    await act(app, chooseNewCard);
    expect(app.banners).toEqual([enGb.GENERIC_ERROR_MSG]);
  });

  it('takes a site to its page; whoever has paid there finds the order at the next press', async () => {
    const app = await atCheckout({}, { kind: 'site', page: { path: '/checkout' } });
    await act(app, chooseNewCard);
    expect([app.left, app.opened()]).toEqual([[CARD_PAGE], '']);
    const [request] = app.service.local.requests('/payment');
    expect(request?.body).toMatchObject({ redirectUrl: 'http://localhost:4000/checkout' });
    await answerPage(app, 'pay');
    await act(app, payPress('NEW_CARD'));
    expect(attempts(app)).toEqual(['CARD 460 pending', 'CARD 460 paid']);
    expect(app.opened()).toEqual(TRACKING);
  });
});

describe('the wallet', () => {
  const balance = (app: App) => app.store.getState().walletState.walletBalance;
  const taken = (app: App) =>
    app.service.backEnd.ledger.all().map(({ taken: { card, wallet } }) => [card, wallet]);
  const chooseWallet = handlePaymentOptionClick({ paymentType: 'WALLET' });
  const WALLETS = countryBaseFeatureGateSuccessAction({ yumvia_wallet: { status: 'ENABLED' } });

  it('pays alone where it holds enough, and then holds less', async () => {
    const app = await atCheckout();
    await act(app, getWalletBalanceAction(), chooseWallet);
    expect(balance(app)).toBe('6.50');
    await act(app, payPress('WALLET'));
    expect([attempts(app), taken(app)]).toEqual([['WALLET 460 paid'], [[0, 460]]]);
    expect([app.opened(), balance(app)]).toEqual([TRACKING, '1.90']);
  });

  it.each([
    ['shares the total with a card', ['Fries', 'Fries', 'Cola'], 'PARTIAL_PAYMENT 760', [110, 650]],
    ['leaves a card alone when it holds enough', ['Fries', 'Cola'], 'WALLET 460', [0, 460]],
  ])('%s', async (_, dishes, paid, shares) => {
    const app = await withCard(PAYS[0], { dishes });
    await act(app, getWalletBalanceAction(), setToggleWalletPayment(true));
    await act(app, updateUserPaymentMode('CARD_FROM_LIST'), payByCard(PAYS[1]));
    expect([attempts(app), taken(app)]).toEqual([[`${paid} paid`], [shares]]);
    expect([app.opened(), app.banners]).toEqual([TRACKING, []]);
  });

  it('takes over once points bring the total below it, and shares again without them', async () => {
    const app = await atCheckout({ dishes: ['Fries', 'Fries', 'Cola'] });
    await act(app, WALLETS, updateUserPaymentMode(null), getWalletBalanceAction());
    await act(app, setToggleWalletPayment(true), applyRedeemAction(true));
    expect(basket(app)).toMatchObject({ payment_mode: 'WALLET', walletOption: true });
    await act(app, applyRedeemAction(false));
    expect(basket(app)).toMatchObject({ payment_mode: 'NEW_CARD', walletOption: true });
  });

  it('shares a total that has grown beyond it, once the payer has heard of that', async () => {
    const app = await atCheckout();
    await act(app, WALLETS, getWalletBalanceAction(), chooseWallet);
    await addElsewhere(app);
    await act(app, payPress('WALLET'));
    expect([attempts(app), app.banners]).toEqual([[], [enGb.PAYMENT_TOTAL_CHANGED]]);
    expect(basket(app)).toMatchObject({ payment_mode: 'NEW_CARD', walletOption: true });
  });

  it.each([
    ['stands', 'normal', []],
    ['is found when the answer is lost', 'lost', [enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED]],
  ] as const)('may hold enough when a new card is wanted: the order %s', async (_, mode, says) => {
    const app = await atCheckout();
    await act(app, updateUserPaymentMode('NEW_CARD'), setToggleWalletPayment(true));
    app.service.local.setFault({ path: '/payment', mode });
    await act(app, payPress('NEW_CARD'));
    expect([taken(app), app.banners, app.opened()]).toEqual([[[0, 460]], says, TRACKING]);
  });

  const SMALL = ['Fries', 'Cola'];
  const LARGE = ['Fries', ...SMALL];
  it.each([
    ['gives way to a card', SMALL, 'WALLET', 650, 'CARD 460 paid'],
    ['leaves a part to a card', SMALL, 'WALLET', 400, 'PARTIAL_PAYMENT 460 paid'],
    ['leaves it a larger part', LARGE, 'CARD_FROM_LIST', 400, 'PARTIAL_PAYMENT 760 paid'],
  ])('that another device has used %s once its owner agrees', async (...row) => {
    const [, dishes, way, amount, paid] = row;
    const app = await withCard(PAYS[0], { dishes });
    await act(app, WALLETS, getWalletBalanceAction(), updateUserPaymentMode(null));
    await act(app, setToggleWalletPayment(true), updatePaymentModeInCheckoutAction());
    expect(basket(app).payment_mode).toBe(way);
    const { wallets } = app.service.backEnd;
    wallets.add(700001, { type: 'wallet_payment', amount, orderId: 1, name: 'Elsewhere' });
    await act(app, getWalletBalanceAction(), updateBasketAction('view'), payPress(way, PAYS[1]));
    expect([attempts(app), app.banners]).toEqual([[], [enGb.ORDER_HAS_CHANGED]]);
    expect(basket(app)).toMatchObject({
      payment_mode: 'CARD_FROM_LIST',
      showOrderProcessingLoader: false,
    });
    await act(app, payByCard(PAYS[1]));
    expect(attempts(app)).toEqual([paid]);
  });

  it.each([
    ['goes on with a part', 400, '2.50', true, []],
    ['gives way once it is empty', 650, '0.00', false, []],
    ['does so in words', 650, '0.00', false, ['refuses in words']],
  ])('that holds too little by now pays nothing, and %s', async (...row) => {
    const [, amount, left, walletOption, dialect] = row;
    const app = await atCheckout();
    speak(app, dialect);
    await act(app, WALLETS, getWalletBalanceAction(), chooseWallet);
    const { wallets } = app.service.backEnd;
    wallets.add(700001, { type: 'wallet_payment', amount, orderId: 1, name: 'Elsewhere' });
    await act(app, payPress('WALLET'));
    expect([attempts(app), app.banners]).toEqual([
      ['WALLET 460 refused'],
      ['Your wallet doesn’t hold enough.'],
    ]);
    expect(balance(app)).toBe(left);
    expect(basket(app)).toMatchObject({
      payment_mode: 'NEW_CARD',
      walletOption,
      showOrderProcessingLoader: false,
    });
  });
});
