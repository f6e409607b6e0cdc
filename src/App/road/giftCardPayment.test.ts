/*
 * Pays for one meal with a gift card and a saved card together. The card payment comes from
 * payLeg; start is replaced by one that sells a gift card, and goOn applies that card before it
 * pays. The check compares the service's ledger with the cards sold on the way.
 */
import { updateLoaderState } from '#/AppModules/GiftCardModule/GiftCardActions';
import { initiateReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { atCheckout, orderMeal } from '#/testing/checkout';
import { breakRequestsInTurn } from '#/testing/road';
import type { App } from '#/testing/startApp';
import { GIFT_CARDS } from '../../../service/data/giftCards';
import { DEFAULT_SWITCHES } from '../../../service/data/switches';
import { payLeg, WITH_EVERY_PAYMENT } from './paying';

const { goOn: pay, ...payByCard } = payLeg('CARD_FROM_LIST', { cardId: 7001, cvv: '123' });

/**
 * The service's list begins with the GIFT_CARDS, so leaving out that many entries gives the cards
 * sold by start.
 */
const soldCards = ({ service }: App) =>
  service.backEnd.purses.giftCards.all().slice(GIFT_CARDS.length);

const isApplied = ({ store }: App) =>
  Boolean(store.getState().basketState.viewBasketResponse?.gift_card?.value);

breakRequestsInTurn(
  {
    ...payByCard,
    /** A customer with a meal of 4.60 has been given a card of 2.00. */
    async start(held) {
      // An app that is handed in gets another meal, so several gift cards may be sold in one run.
      const app = held
        ? await orderMeal(held)
        : await atCheckout({}, { settings: { 'switches.show_google_recaptcha_for_app': false } });
      const { purses, settings } = app.service.backEnd;
      app.store.dispatch(setAppConfiguratorAction(settings.switches(DEFAULT_SWITCHES)));
      purses.giftCards.sell(2);
      return app;
    },
    async goOn(app) {
      // A card that is already on the basket isn't applied a second time; goOn then goes straight
      // to paying.
      if (!isApplied(app)) {
        const setGiftCardCode = soldCards(app).at(-1)?.code ?? '';
        app.store.dispatch(initiateReCaptchaToken('GIFTCARD', { setGiftCardCode }));
        await app.pass(20_000);
        // As its popup does when it closes.
        app.store.dispatch(updateLoaderState(false));
      }
      // Without the gift card the saved card would be charged the full 460, so nothing is paid
      // until the card counts.
      if (isApplied(app)) await pay(app);
    },
    says: ({ giftCardstate }) =>
      typeof giftCardstate.giftCardResp === 'object' && giftCardstate.giftCardResp.error,
  },
  {
    requests: [
      ...WITH_EVERY_PAYMENT,
      'POST /gifts.yumvia.test/giftcard/lookup',
      'POST /consumer/optomany/order/*/payment',
      'GET /consumer/payment',
    ],
    check(app) {
      const { giftCards } = app.service.backEnd.purses;
      const paid = app.service.backEnd.ledger.all().filter(({ outcome }) => outcome === 'paid');
      // Of a meal of 460 the gift card covers 200, which leaves 260 for the saved card. There must
      // be one paid entry for each card sold, in the same order.
      expect(paid.map(({ giftCard, taken }) => [giftCard, taken])).toEqual(
        soldCards(app).map(({ code }) => [code, { card: 260, giftCard: 200, wallet: 0, cash: 0 }]),
      );
      expect(soldCards(app).map(({ code }) => giftCards.left(code))).toEqual(paid.map(() => 0));
    },
  },
);
