/*
 * Tells which times a takeaway can't take, in two forms: the order counts of one date, and a slot
 * file. Both routes start by finding the takeaway, by id or by digest. The counts aren't tallies
 * of orders: a closed or busy time is listed with the full MOST_AT_ONCE, and other times have no
 * entry.
 */
import * as v from 'valibot';
import type { PreorderData } from '#/AppModules/PreorderModule/PreorderModels';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { json, notFound } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { bigCityStores } from '../data/bigCity.ts';
import { BUSY_MINUTES, busyTimes, MOST_AT_ONCE, type VolumeKind } from '../data/busyTimes.ts';
import { md5, siteByDigest } from '../data/sites.ts';
import { slotFile } from '../data/slotFile.ts';
import { findStore, STORES } from '../data/stores.ts';
import { TOWNS } from '../data/towns.ts';
import type { Api } from '../endpoints.ts';
import { localTime } from '../hours.ts';
import { bodyOf, text } from '../input.ts';
import { knownStore } from '../requestedStore.ts';

/** By the digest of its id or of its site's host. */
function storeByDigest(digest: string) {
  // The site's digest is tried first, then the md5 of each id written as text; a digest that fits
  // neither gives undefined.
  const site = siteByDigest(digest);
  if (site) return findStore(site.storeId);
  return [...STORES, ...bigCityStores()].find(({ id }) => md5(String(id)) === digest);
}

const VolumeQuestion = v.object({ store_id: text, pre_order_time: text });

/** For which times each takeaway takes orders. */
export function addSlotFiles(api: Api, { closedSlots, now, settings }: BackEnd) {
  api.post('/consumer/lookup/preorder_volume', async (call) => {
    const { store_id, pre_order_time } = await bodyOf(call, VolumeQuestion);
    // Turns the date's parts around, so 12-06-2026 becomes 2026-06-12, the form the listed times
    // begin with.
    const date = pre_order_time.split('-').toReversed().join('-');
    const store = knownStore(store_id);
    const today = localTime(now(), TOWNS[store.town].timeZone).date;
    // Closed slots go into both kinds, busy times only into the kind asked for. The prefix then
    // keeps the times of the asked date.
    const ordersFor = (kind: VolumeKind) =>
      [...closedSlots.of(store.id).keys(), ...busyTimes(kind, today)]
        .filter((time) => time.startsWith(date))
        .map((delivery_time) => ({ delivery_time, order_count: MOST_AT_ONCE }));
    // Its min equals the order_count above, so each listed time falls into this range.
    const range = [{ min: MOST_AT_ONCE, max: 99, prep_time: BUSY_MINUTES }];
    return json<{ readonly data: ServerRecord }>({
      data: {
        min_collection: MOST_AT_ONCE,
        min_to: MOST_AT_ONCE,
        collection_wait: 0,
        delivery_wait: 0,
        orders: {
          pre_order: {
            [date]: { collection: ordersFor('collection'), to: ordersFor('to') },
          },
        },
        order_volume_range: { collection: range, to: range },
      },
    });
  });

  api.get('/lookup/slots/:folder/:file', (call) => {
    const store = storeByDigest(call.req.param('file').replace(/\.json$/, ''));
    if (!store) throw notFound('There is no takeaway with these slots.');
    return json<PreorderData>(slotFile(store, settings.takeaway(store), now()));
  });
}
