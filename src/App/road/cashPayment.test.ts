/*
 * Pays in cash; exactly one attempt may have succeeded, 'CASH 460 paid'.
 */
import { breakEveryRequest } from '#/testing/road';
import { checkPaid, payLeg, WITH_EVERY_PAYMENT } from './paying';

breakEveryRequest(payLeg('CASH'), {
  requests: [...WITH_EVERY_PAYMENT, 'PUT /consumer/cart/*/confirm'],
  check: checkPaid('CASH 460'),
});
