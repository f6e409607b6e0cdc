import * as v from 'valibot';
import type { BrandRow } from '#/AppModules/BrandModule/BrandModels';
import type { ListAnswer } from '#/K3VBaseModule/Network/ServerModels';
import type {
  CuisineRecord,
  TakeawayListItem,
  TakeawaySearchResponse,
  TrackingAnswer,
} from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { CUISINES } from '../data/cuisines.ts';
import { pictureUrl } from '../data/pictureUrls.ts';
import { kilometres, type Place, placeNear, searchPlaces } from '../data/places.ts';
import { franchiseOf } from '../data/sites.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import { STORES, slugOf } from '../data/stores.ts';
import { TOWNS } from '../data/towns.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, number, optionalText, text } from '../input.ts';
import type { Settings } from '../settings.ts';

const DELIVERY_KILOMETRES = 12;
/** What the search always carries; any other parameter names a place. */
const FIXED = ['api_token', 'app_name', 'brand', 'sid'];

const DetailsBody = v.object({ slug_name: text, town: optionalText });
const TrackingBody = v.object({ type: optionalText, id: v.nullish(number) });

function searchedPlace(call: Call): Place | undefined {
  const query = call.req.query();
  if (query.lat && query.lng) {
    const at = [Number(query.lat), Number(query.lng)] as const;
    const near = placeNear(at);
    return near && { ...near, at };
  }
  const named = Object.entries(query).find(([name]) => !FIXED.includes(name))?.[1];
  return searchPlaces(named?.replaceAll('-', ' ') ?? '')[0];
}

function countBrands(stores: readonly StoreSeed[]) {
  const brands: Record<string, number> = {};
  for (const { brand } of stores) if (brand) brands[brand] = (brands[brand] ?? 0) + 1;
  return brands;
}

function listAnswer(stores: readonly StoreSeed[], settings: Settings, place?: Place) {
  const cuisines = new Set(stores.flatMap((store) => store.cuisines));
  const count = (kind: string) => stores.filter((store) => store.kind === kind).length;
  return json<TakeawaySearchResponse>({
    outcome: 'success',
    data: stores.map(settings.takeaway),
    cuisines: [...cuisines]
      .sort()
      .map((name): CuisineRecord => ({ name, image_url: pictureUrl('food', CUISINES[name]) })),
    value: place && {
      filter_by: { filter: 'BestMatch' },
      town: place.town.name,
      location: { lat: place.at[0], long: place.at[1], postcode: place.postcode },
    },
    list_types: { brands: countBrands(stores), grocery: count('grocery'), gift: count('gift') },
  });
}

function inFranchise(call: Call) {
  const franchise = franchiseOf(call.req.header('franchise'));
  return STORES.filter((store) => franchise === undefined || store.franchiseId === franchise);
}

export function addTakeawayEndpoints(api: Api, { settings, visits }: BackEnd) {
  for (const path of ['/franchise/v2/takeaway/list', '/franchise/v2/takeaway/list/reorder']) {
    api.get(path, (call) => {
      const place = searchedPlace(call);
      const brand = call.req.query('brand');
      const stores = inFranchise(call).filter(
        (store) =>
          place &&
          kilometres(place.at, store.at) < DELIVERY_KILOMETRES &&
          (!brand || slugOf(store.brand ?? '') === slugOf(brand)),
      );
      return listAnswer(stores, settings, place);
    });
  }

  api.get('/franchise/v2/takeaway/list/all', (call) => listAnswer(inFranchise(call), settings));

  api.post('/franchise/takeaway/details', async (call) => {
    const { slug_name, town } = await bodyOf(call, DetailsBody);
    const found = STORES.filter(
      (store) =>
        slugOf(store.name) === slugOf(slug_name) &&
        (!slugOf(town) || slugOf(TOWNS[store.town].name) === slugOf(town)),
    );
    const data = found.map(settings.takeaway);
    return json<ListAnswer<TakeawayListItem>>({ outcome: 'success', data });
  });

  api.get('/brands/list', () => {
    const names = Object.keys(countBrands(STORES));
    const data = names.map((name): BrandRow => ({ name, slug_name: slugOf(name) }));
    return json<ListAnswer<BrandRow>>({ data });
  });

  api.post('/list_takeaway_tracking', async (call) => {
    const { type, id } = await bodyOf(call, TrackingBody);
    return json<TrackingAnswer>({
      outcome: 'success',
      id: type === 'create' ? visits.begin() : id,
    });
  });
}
