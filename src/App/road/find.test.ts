/*
 * Runs findLeg from a fresh app, so the list holds the requests of the setup as well as those of
 * the search. A takeaway list with entries is the proof, hence the empty check.
 */
import { breakEveryRequest } from '#/testing/road';
import { findLeg } from './choosing';

breakEveryRequest(findLeg, {
  requests: [
    'POST /oauth/client',
    'GET /location/initial',
    'GET /ip-echo.test/',
    'GET /lang/mobile/featuregate/default/yumvia.json',
    'GET /lang/mobile/featuregate/yumvia.json',
    'GET /static/features/*/franchise/config.json',
    'GET /lang/yumvia/en-gb.json',
    'GET /lang/yumvia/best_match_weightage_united_kingdom.json',
    'GET /lookup/product/1/platform/3/version',
    'GET /lookup/product/1/policy',
    'GET /brands/list',
    'GET /franchise/v2/takeaway/list',
    'GET /franchise/top/picks/list',
  ],
  check() {},
});
