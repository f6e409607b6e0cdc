import { breakEveryRequest } from '#/testing/road';
import { checkPaid, payLeg } from './paying';

breakEveryRequest(payLeg('WALLET'), {
  requests: [
    'POST /consumer/item/tag/order/*',
    'GET /consumer/cart/*/view',
    'PUT /consumer/cart/*',
    'GET /consumer/orders/*/receipt',
    'GET /consumer/orders',
    'GET /consumer/menu/recent/order',
    'POST /logs.yumvia.test',
    'POST /consumer/wallet/order/*/payment',
  ],
  check: checkPaid('WALLET 460'),
});
