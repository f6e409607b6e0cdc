import type { PreorderData } from '#/AppModules/PreorderModule/PreorderModels';
import { json, notFound } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { bigCityStores } from '../data/bigCity.ts';
import { md5, siteByDigest } from '../data/sites.ts';
import { slotFile } from '../data/slotFile.ts';
import { findStore, STORES } from '../data/stores.ts';
import type { Api } from '../endpoints.ts';

/** By the digest of its id or of its site's host. */
function storeByDigest(digest: string) {
  const site = siteByDigest(digest);
  if (site) return findStore(site.storeId);
  return [...STORES, ...bigCityStores()].find(({ id }) => md5(String(id)) === digest);
}

/** For which times each takeaway takes orders. */
export function addSlotFiles(api: Api, { now, settings }: BackEnd) {
  api.get('/lookup/slots/:folder/:file', (call) => {
    const store = storeByDigest(call.req.param('file').replace(/\.json$/, ''));
    if (!store) throw notFound('There is no takeaway with these slots.');
    return json<PreorderData>(slotFile(store, settings.takeaway(store), now()));
  });
}
