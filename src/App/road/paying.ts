import { handleAsGuestAction } from '#/AppModules/AuthModule/AuthActions';
import {
  getCardDetailsAction,
  saveGuestProfileAction,
} from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { handlePaymentOptionClick } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { reCaptchaSuccessToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { act, atCheckout, attempts, payPress } from '#/testing/checkout';
import type { Leg } from '#/testing/road';
import type { App } from '#/testing/startApp';

/** What is asked for whichever way a customer pays. */
export const WITH_EVERY_PAYMENT = [
  'POST /consumer/item/tag/order/*',
  'PUT /consumer/cart/*',
  'GET /consumer/orders/*/receipt',
  'GET /consumer/orders',
  'GET /consumer/menu/recent/order',
  'POST /list_takeaway_tracking',
  'POST /logs.yumvia.test',
];

/** The app shows the order, or, after a new start, lists it and has no basket any more. */
function hasOrdered({ opened, store }: App) {
  const { basketState, orderManagementState } = store.getState();
  const isListed = Boolean(orderManagementState.pendingOrderArrayID?.length);
  return opened().includes('order_tracking') || (isListed && !basketState.createBasketResponse);
}

/** Somebody at the checkout chooses how to pay, and pays. */
export const payLeg = (
  paymentType: string,
  choice: { readonly cardId?: number; readonly cvv?: string } = {},
): Leg => ({
  start: () => atCheckout(),
  async goOn(app) {
    if (choice.cardId)
      await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
    await act(app, handlePaymentOptionClick({ paymentType, cardId: choice.cardId }));
    app.store.dispatch(payPress(paymentType, choice.cvv));
  },
  isThere: hasOrdered,
  secret: choice.cvv ? { text: choice.cvv, goesTo: /\/order\/\d+\/payment/ } : undefined,
});

const GUEST = { first_name: 'Ann', last_name: 'Lee', email: 'a@b.test', phone: '07700900123' };

/** Somebody without an account pays in cash. */
export const guestLeg: Leg = {
  async start() {
    const app = await atCheckout({ email: null });
    await act(app, handleAsGuestAction(true), saveGuestProfileAction(GUEST));
    return app;
  },
  async goOn(app) {
    const isAsked = () => app.store.getState().reCaptchaState.isReCaptchaOpen;
    app.store.dispatch(payPress());
    for (let seconds = 0; seconds < 20 && !isAsked(); seconds++) await app.pass(1000);
    if (isAsked()) app.store.dispatch(reCaptchaSuccessToken(app.service.backEnd.captcha.issue()));
  },
  isThere: hasOrdered,
};

/** One order came of it, for what the checkout showed. */
export const checkPaid = (paid: string) => (app: App) => {
  expect(attempts(app).filter((attempt) => attempt.endsWith(' paid'))).toEqual([`${paid} paid`]);
  const { backEnd } = app.service;
  expect(backEnd.ledger.all().filter(({ slot }) => slot !== null)).toEqual([]);
};
