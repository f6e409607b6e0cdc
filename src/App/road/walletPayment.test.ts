import { breakEveryRequest } from '#/testing/road';
import { checkPaid, payLeg, WITH_EVERY_PAYMENT } from './paying';

breakEveryRequest(payLeg('WALLET'), {
  requests: [...WITH_EVERY_PAYMENT, 'POST /consumer/wallet/order/*/payment'],
  check: checkPaid('WALLET 460'),
});
