import { breakEveryRequest } from '#/testing/road';
import { keepsBasket, signInLeg } from './choosing';

breakEveryRequest(signInLeg, {
  requests: [
    'POST /consumer/login',
    'POST /consumer/lookup/consent',
    'GET /consumer/profile',
    'PUT /consumer/cart/*',
    'GET /consumer/menu/recent/order',
    'GET /consumer/orders',
    'GET /consumer/payment',
    'GET /consumer/stores/favourites',
    'GET /consumer/stores/list',
    'GET /consumer/v2/address',
    'GET /lookup/product/1/policy',
    'GET /vantor.test/yumvia/loyalty/v1/franchise/*/configurations',
  ],
  check: keepsBasket,
});
