/*
 * Keeps the customer's notes apart from the answers to the takeaway's questions, which the service
 * joins into one text. withAnswers prepares a basket that has both, and the tests then pay it,
 * reload it, relaunch the app or change the notes elsewhere. Each time the notes have to come out
 * as they were written, in the app's state or in the cart of the paid order. Since the joining
 * text varies with the cart, two of the tests run once for each entry of BETWEEN.
 */
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { act, attempts, cartOf, orderMeal, payPress } from '#/testing/checkout';
import { type App, startApp } from '#/testing/startApp';
import { countryOf } from '../../../service/data/countries';
import { BETWEEN } from '../../../service/pricing/commentsOf';
import type { Cart } from '../../../service/state/carts';
import { updateBasketAction, viewBasketAction } from '../BasketModule/BasketActions';
import {
  lookupCouponAction,
  setOrderInstructionsAction,
  updateCustomFields,
  updateDriverTips,
} from '../BasketModule/BasketCheckoutActions';
import { getCardDetailsAction } from '../ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '../ProfileModule/ProfileConstants';
import { handlePaymentOptionClick } from './QuickCheckoutActions';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const cart = ({ service }: App, id: string) => service.backEnd.carts.get(id);
const notesIn = ({ store }: App) => store.getState().basketState.orderInstructions;
/**
 * Writes straight into the service's cart, so the app learns of the change only when it next loads
 * the basket.
 */
const changeElsewhere = (app: App, change: Partial<Cart>) =>
  app.service.backEnd.carts.keep({ ...cart(app, cartOf(app)), ...change });

/**
 * Somebody has written notes, and answered what the takeaway asks. The service writes the answers behind
 * the notes; what it puts between them changes from cart to cart.
 */
async function withAnswers(notes: string, cartsBefore = 0) {
  const app = await startApp();
  app.store.dispatch(s3ConfigSuccessAction(countryOf(1)));
  await app.signIn();
  // Uses up cart ids before the meal is ordered, because the text between notes and answers
  // depends on the cart.
  for (let carts = 0; carts < cartsBefore; carts++) app.service.backEnd.carts.newId();
  await orderMeal(app);
  const customerResponse = [{ label: 'Hall', value: 'North Hall' }];
  // The notes have to be with the service before the answers are, so that there is something for
  // the answers to be written behind.
  await act(app, setOrderInstructionsAction(notes), updateBasketAction('view', notes));
  await act(app, updateCustomFields({ actualData: null, customerResponse }, true));
  return app;
}

const paidOrder = ({ service }: App, id: string) => service.backEnd.orders.placed(id);

/**
 * Endings that could blur with the joining text: none, a full stop, a comma, and no notes at all.
 */
const NOTES = ['Ring twice', 'Ring twice.', 'No nuts,', ''];

// The notes repeat in a cycle of four while the kinds run on: kind 5 gives 5 % 4 = 1, which is
// 'Ring twice.' with its full stop.
it.each([...BETWEEN.keys()].map((kind) => [kind, NOTES[kind % NOTES.length] ?? ''] as const))(
  'are paid in cash at the first press (%i: "%s")',
  async (kind, notes) => {
    const app = await withAnswers(notes, kind);
    const id = cartOf(app);
    await act(app, payPress());
    expect([attempts(app), app.banners]).toEqual([['CASH 460 paid'], []]);
    const order = paidOrder(app, id);
    // The cart holds notes and answers separately, while the order's record has them joined in one
    // text.
    expect(order?.cart).toMatchObject({ comments: notes, answers: [{ value: 'North Hall' }] });
    expect(order?.record.comments).toContain('Additional Info: Hall: North Hall');
  },
);

it('are paid by card, and a second try tells nothing more than the first', async () => {
  const app = await withAnswers('Ring twice');
  const id = cartOf(app);
  await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
  await act(app, handlePaymentOptionClick({ paymentType: 'CARD_FROM_LIST', cardId: 7001 }));
  // This CVV is challenged, so the order stays unpaid and is sent a second time. If the joined
  // text were taken for notes, the second try would add to it.
  await act(app, payPress('CARD_FROM_LIST', '999'));
  expect(notesIn(app)).toBe('Ring twice');
  await act(app, payPress('CARD_FROM_LIST', '123'));
  expect(attempts(app)).toEqual(['CARD 460 challenged', 'CARD 460 paid']);
  expect(paidOrder(app, id)?.cart.comments).toBe('Ring twice');
});

it.each([...BETWEEN.keys()])('are read apart wherever they come from (%i)', async (kind) => {
  const app = await withAnswers('Ring twice.', kind);
  await act(app, updateBasketAction('custom_basket_fields'));
  // None of these tells notes, and each is answered with some.
  await act(app, viewBasketAction(), lookupCouponAction('FIVER'), updateDriverTips('10%'));
  expect(notesIn(app)).toBe('Ring twice.');

  // Notes that really differ must be taken over, so the app can't simply hold on to its own.
  changeElsewhere(app, { comments: 'No nuts' });
  await act(app, viewBasketAction());
  expect(notesIn(app)).toBe('No nuts');
  // After a relaunch nothing of the earlier session's memory is left to tell notes from answers.
  // The checkout's workers are loaded by hand before the basket is viewed.
  const next = await app.restart();
  const { checkoutWorkers } = await import('./QuickCheckoutSaga');
  await next.load(checkoutWorkers);
  await act(next, viewBasketAction());
  expect(notesIn(next)).toBe('No nuts');
  const id = cartOf(next);
  await act(next, payPress());
  expect(paidOrder(next, id)?.cart.comments).toBe('No nuts');
});

it('are paid whatever the service makes of those that it is told', async () => {
  const app = await withAnswers('Knock & wait');
  const { viewBasketResponse } = app.store.getState().basketState;
  // The basket comes back as the app knows it, except that the notes are in capitals and the
  // ampersand is escaped. A plain comparison with 'Knock & wait' would see a change and hold up
  // the payment.
  app.service.local.setFault({
    mode: 'replaced',
    path: `consumer/cart/${cartOf(app)}`,
    // The answers go ahead of the whole order; then it is confirmed.
    times: 2,
    body: { outcome: 'success', basket: { ...viewBasketResponse, comments: 'KNOCK &amp; WAIT' } },
  });
  await act(app, payPress());
  expect([attempts(app), app.banners]).toEqual([['CASH 460 paid'], []]);
});
