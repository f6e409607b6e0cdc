import { notFound } from './answers.ts';
import { siteOf } from './data/sites.ts';
import { CUSTOMER_STORE_ID, findStore } from './data/stores.ts';
import type { Call } from './endpoints.ts';

/** The takeaway that a call is about: by the header `store`, which holds an id or a site's host. */
export function requestedStore(call: Call) {
  const named = call.req.header('store');
  const store =
    findStore(call.req.query('storeId')) ?? findStore(named) ?? findStore(siteOf(named)?.storeId);
  if (store) return store;
  const own = findStore(CUSTOMER_STORE_ID);
  if (call.req.query('app_name') === 'CUSTOMER' && own) return own;
  throw notFound('This takeaway could not be found.');
}
