/*
 * Adds a delivery address at the checkout; afterwards the basket must still hold its two lines.
 */
import { breakEveryRequest } from '#/testing/road';
import { addressLeg, keepsBasket } from './choosing';

breakEveryRequest(addressLeg, {
  requests: [
    'POST /consumer/v2/address',
    'GET /consumer/v2/address',
    'POST /consumer/lookup/delivery_charge',
    'PUT /consumer/cart/*',
  ],
  check: keepsBasket,
});
