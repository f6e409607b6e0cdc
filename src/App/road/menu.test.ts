/*
 * Runs menuLeg, whose isThere already wants the items and add-on groups in the store; check adds
 * nothing.
 */
import { breakEveryRequest } from '#/testing/road';
import { menuLeg } from './choosing';

breakEveryRequest(menuLeg, {
  requests: [
    'POST /oauth/client',
    'GET /consumer/store',
    'GET /consumer/store/*/menu/yumvia/v3/friday.json',
    'GET /consumer/store/*/addons/v3/all.json',
    'GET /files.yumvia.test/lookup/slots/production/*.json',
  ],
  check() {},
});
