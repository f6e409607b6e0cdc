/*
 * Pays with saved card 7001; the list of paid attempts must be exactly 'CARD 460 paid'.
 */
import { breakEveryRequest } from '#/testing/road';
import { checkPaid, payLeg, WITH_EVERY_PAYMENT } from './paying';

breakEveryRequest(payLeg('CARD_FROM_LIST', { cardId: 7001, cvv: '123' }), {
  requests: [
    ...WITH_EVERY_PAYMENT,
    'POST /consumer/optomany/order/*/payment',
    'GET /consumer/payment',
  ],
  check: checkPaid('CARD 460'),
});
