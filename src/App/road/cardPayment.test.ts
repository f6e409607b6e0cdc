import { breakEveryRequest } from '#/testing/road';
import { checkPaid, payLeg } from './paying';

breakEveryRequest(payLeg('CARD_FROM_LIST', { cardId: 7001, cvv: '123' }), {
  requests: [
    'POST /consumer/item/tag/order/*',
    'GET /consumer/cart/*/view',
    'PUT /consumer/cart/*',
    'GET /consumer/orders/*/receipt',
    'GET /consumer/orders',
    'GET /consumer/menu/recent/order',
    'POST /logs.yumvia.test',
    'POST /consumer/optomany/order/*/payment',
    'GET /consumer/payment',
  ],
  check: checkPaid('CARD 460'),
});
