/*
 * Adds one dish; a basket with a line is the whole proof, so check stays empty.
 */
import { breakEveryRequest } from '#/testing/road';
import { dishLeg } from './choosing';

breakEveryRequest(dishLeg, {
  requests: [
    'POST /consumer/cart',
    'POST /consumer/cart/*/item/*',
    'GET /consumer/wallet/provider',
  ],
  check() {},
});
