/*
 * Checks that a change the service never heard of still reaches the order when it is paid. The
 * first test loses the update of the notes or the phone number, lets the service answer again and
 * then pays; the second looks at the last update that told the notes. The result is read from the
 * service's side, from the cart kept with the placed order or the requests it received, not from
 * the app's state.
 */
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { act, atCheckout, attempts, cartOf, payPress } from '#/testing/checkout';
import { updateBasketAction } from '../BasketModule/BasketActions';
import {
  lookupCouponAction,
  setOrderInstructionsAction,
  updateCustomFields,
  updateDriverTips,
} from '../BasketModule/BasketCheckoutActions';
import { getCardDetailsAction, getProfileSuccessAction } from '../ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '../ProfileModule/ProfileConstants';
import { handlePaymentOptionClick } from './QuickCheckoutActions';

const CARD = 'CARD_FROM_LIST';
const notes = { comments: 'Ring twice' };
const newPhone = { phone: '07700900999' };

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

// The first two strings only fill the title. The last column is a call that gets through after the
// lost update; its success must not count as having told the change too.
it.each([
  ['notes', 'in cash', 'CASH', notes, undefined],
  ['notes', 'in cash, after a coupon', 'CASH', notes, lookupCouponAction('FIVER')],
  ['a new phone number', 'in cash, after a coupon', 'CASH', newPhone, lookupCouponAction('FIVER')],
  ['a new phone number', 'by card, after a tip', CARD, newPhone, updateDriverTips('10%')],
])('%s whose update was lost go with the order when it is paid %s', async (...row) => {
  const [, , paymentType, change, next] = row;
  const app = await atCheckout();
  await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
  await act(app, handlePaymentOptionClick({ paymentType, cardId: 7001 }));
  await act(app, updateBasketAction('view'));
  // Taken before the payment, so that the placed order can be looked up whatever the basket holds
  // afterwards.
  const id = Number(cartOf(app));

  app.service.local.setFault({ path: 'consumer/cart', mode: 'away' });
  const { profileResponse } = app.store.getState().profileState;
  const tell =
    'comments' in change
      ? setOrderInstructionsAction(change.comments)
      : getProfileSuccessAction({ ...profileResponse, ...change });
  await act(app, tell, updateBasketAction('view'));
  app.service.local.setFault({});
  if (next) await act(app, next);

  await act(app, payPress(paymentType, '123'));
  // Exactly one attempt, with the amount left open because a coupon or a tip alters it.
  expect(attempts(app)).toEqual([expect.stringMatching(/ paid$/)]);
  expect(app.service.backEnd.orders.placed(id)?.cart).toMatchObject(change);
});

it('the answers to the takeaway’s questions go along with the notes, which would write over them', async () => {
  const app = await atCheckout();
  const customerResponse = [{ label: 'Floor', value: '2' }];
  await act(
    app,
    updateCustomFields({ actualData: null, customerResponse }, true),
    setOrderInstructionsAction(notes.comments),
    payPress(),
  );
  // Requests without a body tell the service nothing and are left out. If no update carried the
  // notes, told.at(-1) is undefined and the last check fails.
  const updates = app.service.local.requests('consumer/cart').filter(({ body }) => body);
  const told = updates.filter(({ body }) => valueAt(body, ['comments']) === notes.comments);
  expect(attempts(app)).toEqual(['CASH 460 paid']);
  expect(told.at(-1)?.body).toMatchObject({ additionalInfo: customerResponse });
});
