import { bodyOf, FieldRefusal, json, required, textOf } from '../answers.ts';
import type { Api, BackEnd, Call } from '../backEnd.ts';
import { pictureUrl } from '../data/pictureUrls.ts';
import { kilometres, type Place, placeNear, searchPlaces } from '../data/places.ts';
import { franchiseOf } from '../data/sites.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import { findStore, STORES, slugOf, storeRecord } from '../data/stores.ts';

const DELIVERY_KILOMETRES = 12;
/** What the search always carries; any other parameter names a place. */
const FIXED = ['api_token', 'app_name', 'brand', 'sid'];

function searchedPlace(call: Call): Place | undefined {
  const query = call.req.query();
  if (query.lat && query.lng) {
    const at = [Number(query.lat), Number(query.lng)] as const;
    const near = placeNear(at);
    return near && { ...near, at };
  }
  const text = Object.entries(query).find(([name]) => !FIXED.includes(name))?.[1];
  return searchPlaces(text?.replaceAll('-', ' ') ?? '')[0];
}

function countBrands(stores: readonly StoreSeed[]) {
  const brands: Record<string, number> = {};
  for (const { brand } of stores) if (brand) brands[brand] = (brands[brand] ?? 0) + 1;
  return brands;
}

function listAnswer(stores: readonly StoreSeed[], now: number, place?: Place) {
  const cuisines = new Set(stores.flatMap((store) => store.cuisines));
  const count = (kind: string) => stores.filter((store) => store.kind === kind).length;
  return {
    outcome: 'success',
    data: stores.map((store) => storeRecord(store, now)),
    cuisines: [...cuisines]
      .sort()
      .map((name) => ({ name, image_url: pictureUrl('cuisine', slugOf(name)) })),
    value: place && {
      filter_by: { filter: 'BestMatch' },
      town: place.town.name,
      location: { lat: place.at[0], long: place.at[1], postcode: place.postcode },
    },
    list_types: { brands: countBrands(stores), grocery: count('grocery'), gift: count('gift') },
  };
}

export function addTakeawayEndpoints(api: Api, { now, people }: BackEnd) {
  const favourites = new Map<number, Set<StoreSeed>>();
  const favouritesOf = (call: Call) => [...(favourites.get(people.signedIn(call).id) ?? [])];

  const inFranchise = (call: Call) => {
    const franchise = franchiseOf(call.req.header('franchise'));
    return STORES.filter((store) => franchise === undefined || store.franchiseId === franchise);
  };

  for (const path of ['/franchise/v2/takeaway/list', '/franchise/v2/takeaway/list/reorder']) {
    api.get(path, (call) => {
      people.callerOf(call);
      const place = searchedPlace(call);
      const brand = call.req.query('brand');
      const stores = inFranchise(call).filter(
        (store) =>
          place &&
          kilometres(place.at, store.at) < DELIVERY_KILOMETRES &&
          (!brand || slugOf(store.brand ?? '') === slugOf(brand)),
      );
      return json(listAnswer(stores, now(), place));
    });
  }

  api.get('/franchise/v2/takeaway/list/all', (call) => {
    people.callerOf(call);
    return json(listAnswer(inFranchise(call), now()));
  });

  api.post('/franchise/takeaway/details', async (call) => {
    people.callerOf(call);
    const body = await bodyOf(call);
    const { slug_name } = required(body, 'slug_name');
    const town = slugOf(textOf(body.town));
    const found = STORES.map((store) => storeRecord(store, now())).filter(
      (store) => store.slug_name === slugOf(slug_name) && (!town || slugOf(store.town) === town),
    );
    return json({ outcome: 'success', data: found });
  });

  api.get('/consumer/stores/favourites', (call) =>
    json({
      outcome: 'success',
      customer: { stores: favouritesOf(call).map(({ id }) => ({ id })) },
    }),
  );

  api.put('/consumer/stores/favourites', async (call) => {
    const { id } = people.signedIn(call);
    const body = await bodyOf(call);
    const store = findStore([body.store_id].flat()[0]);
    if (!store) throw new FieldRefusal({ store_id: ['The selected store id is invalid.'] });
    const held = favourites.get(id) ?? new Set();
    favourites.set(id, held);
    if (body.favourite === 'YES') held.add(store);
    else held.delete(store);
    return json({ outcome: 'success' });
  });

  api.get('/consumer/wishlist', (call) =>
    json({
      outcome: 'success',
      wishlist: favouritesOf(call).map((store) => storeRecord(store, now())),
    }),
  );

  api.get('/brands/list', (call) => {
    people.callerOf(call);
    const names = Object.keys(countBrands(STORES));
    return json({ data: names.map((name) => ({ name, slug_name: slugOf(name) })) });
  });

  let trackings = 0;
  api.post('/list_takeaway_tracking', async (call) => {
    people.callerOf(call);
    const { type, id } = await bodyOf(call);
    return json({ outcome: 'success', id: type === 'create' ? ++trackings : id });
  });
}
