import { notFound } from './answers.ts';
import { siteOf } from './data/sites.ts';
import { CUSTOMER_STORE_ID, findStore, storeBySlug } from './data/stores.ts';
import type { Call } from './endpoints.ts';

const noSuchStore = () => notFound('This takeaway could not be found.');

/** The takeaway of an id in a path or a query. */
export function knownStore(id: unknown) {
  const store = findStore(id);
  if (!store) throw noSuchStore();
  return store;
}

/** The takeaway whose own site has this host. */
export function storeOfHost(host: string) {
  const site = siteOf(host);
  if (site) return site.kind === 'customer' ? findStore(site.storeId) : undefined;
  return host ? storeBySlug(host.replace(/\.test$/, '')) : undefined;
}

/** The takeaway that a call is about: by the header `store`, which holds an id or a site's host. */
export function requestedStore(call: Call) {
  const named = call.req.header('store');
  const store =
    findStore(call.req.query('storeId')) ?? findStore(named) ?? findStore(siteOf(named)?.storeId);
  if (store) return store;
  const own = findStore(CUSTOMER_STORE_ID);
  if (call.req.query('app_name') === 'CUSTOMER' && own) return own;
  throw noSuchStore();
}
