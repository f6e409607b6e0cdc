/*
 * Runs guestLeg, a cash payment without an account. The guest's profile requests join the
 * basket's, and exactly one attempt must be paid.
 */
import { breakEveryRequest } from '#/testing/road';
import { checkPaid, guestLeg } from './paying';

breakEveryRequest(guestLeg, {
  requests: [
    'POST /consumer/item/tag/order/*',
    'PUT /consumer/cart/*',
    'POST /vantor.test/guest/consumer/profile_status',
    'POST /vantor.test/guest/consumer/profile',
    'PUT /consumer/cart/*/v2/guest/confirm',
    'POST /list_takeaway_tracking',
    'POST /logs.yumvia.test',
  ],
  check: checkPaid('CASH 460'),
});
