/*
 * Serves the lists of takeaways, the details of one takeaway, the brands and the tracking of
 * visits. Each list route picks its stores in its own way, by a search or by what the caller may
 * see, and hands them to one shared function that shapes the answer. Stores become wire records
 * through the converter in the settings, so changes held there show in lists and brand pages
 * alike. Names that come in are turned into slugs before a store is looked up.
 */
import * as v from 'valibot';
import type { BrandDetails, BrandRow } from '#/AppModules/BrandModule/BrandModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { ListAnswer } from '#/K3VBaseModule/Network/ServerModels';
import type {
  TakeawaySearchResponse,
  TrackingAnswer,
} from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { json, notFound } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { brandBySlug } from '../data/brands.ts';
import { cuisinesOf } from '../data/cuisines.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import { STORES, slugOf, storeBySlug } from '../data/stores.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, number, optionalText, queryOf, text } from '../input.ts';
import type { Settings } from '../settings.ts';
import { listDetails, searchTakeaways, type TakeawaySearch, visibleTo } from '../takeawaySearch.ts';
import { configurationOf } from './store.ts';

const DetailsBody = v.object({ slug_name: text, town: optionalText });
const BrandQuery = v.object({ brand: text });
const TrackingBody = v.object({ type: optionalText, id: v.nullish(number) });

/**
 * The keys are the distinct brand names, which is why the brands' list can use them as its names
 * too. Stores without a brand are left out.
 */
function countBrands(stores: readonly StoreSeed[]) {
  const brands: Record<string, number> = {};
  // A first sighting reads undefined, which has to become 0 or the sum would be NaN. Brands A,
  // none, A, B end as A: 2 and B: 1.
  for (const { brand } of stores) if (brand) brands[brand] = (brands[brand] ?? 0) + 1;
  return brands;
}

/**
 * Rows, cuisines and counts are all made from the same stores, so the numbers agree with the list
 * they come with. Without a place, as when no search was made, the value stays undefined.
 */
function listAnswer({ stores, place }: TakeawaySearch, settings: Settings) {
  const count = (kind: string) => stores.filter((store) => store.kind === kind).length;
  return json<TakeawaySearchResponse>({
    outcome: 'success',
    data: stores.map(settings.takeaway),
    // The app adds the groceries' tile by itself.
    cuisines: cuisinesOf(stores.filter(({ kind }) => kind !== 'grocery')),
    value: place && listDetails(place),
    list_types: { brands: countBrands(stores), grocery: count('grocery'), gift: count('gift') },
  });
}

export function addTakeawayEndpoints(api: Api, { settings, visits }: BackEnd) {
  // Both paths get the same handler: the second gives the same answer as the first for the same
  // search.
  for (const path of ['/franchise/v2/takeaway/list', '/franchise/v2/takeaway/list/reorder']) {
    api.get(path, (call) => listAnswer(searchTakeaways(call), settings));
  }

  // No search runs here, so there is no place to describe and the answer covers whatever the
  // caller may see.
  api.get('/franchise/v2/takeaway/list/all', (call) =>
    listAnswer({ stores: visibleTo(call) }, settings),
  );

  api.post('/franchise/takeaway/details', async (call) => {
    const { slug_name, town } = await bodyOf(call, DetailsBody);
    // The name and the town go through slugOf first, so that they are compared in the form in
    // which slugs are made.
    const store = storeBySlug(slugOf(slug_name), slugOf(town));
    // The answer is a list even for one store. An unknown store gives success with an empty list,
    // not an error, so the caller has to check the length.
    const data = store ? [configurationOf(store, settings)] : [];
    return json<ListAnswer<StoreConfiguration>>({ outcome: 'success', data });
  });

  api.get('/brands/list', () => {
    // This counts all stores, not just those visible to the caller, and uses only the keys; the
    // counts are dropped.
    const names = Object.keys(countBrands(STORES));
    const data = names.map((name): BrandRow => ({ name, slug_name: slugOf(name) }));
    return json<ListAnswer<BrandRow>>({ data });
  });

  api.get('/brand/details', (call) => {
    // Unlike the takeaway's details, an unknown brand is answered with a not-found error.
    const found = brandBySlug(queryOf(call, BrandQuery).brand);
    if (!found) throw notFound('This brand could not be found.');
    const { brand, branches, towns } = found;
    const data: BrandDetails = {
      brand,
      stores: branches.map(settings.takeaway),
      located_at: towns,
    };
    return json<{ readonly data: BrandDetails }>({ data });
  });

  // Only the type "create" begins a visit and answers with its new id. With another type, or none,
  // the id that was sent goes back as it came, even when it is missing.
  api.post('/list_takeaway_tracking', async (call) => {
    const { type, id } = await bodyOf(call, TrackingBody);
    return json<TrackingAnswer>({
      outcome: 'success',
      id: type === 'create' ? visits.begin() : id,
    });
  });
}
