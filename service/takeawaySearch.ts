import type { ListDetails } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { badRequest } from './answers.ts';
import { countryOf } from './data/countries.ts';
import { REACH_KILOMETRES } from './data/deliveryAreas.ts';
import { kilometres } from './data/geography.ts';
import { findPlace } from './data/placeSearch.ts';
import { compact, houseNear, type Place, postcodePlace } from './data/places.ts';
import { franchiseOf } from './data/sites.ts';
import type { StoreSeed } from './data/storeSeeds.ts';
import { STORES, storesAround } from './data/stores.ts';
import type { Call } from './endpoints.ts';

/** What a search carries beside its place; any other parameter is a kind of place. */
const FIXED = ['api_token', 'app_name', 'brand', 'customer_id', 'sid'];

export interface TakeawaySearch {
  readonly stores: readonly StoreSeed[];
  /** Nothing for a search by name, and for a place that nobody knows. */
  readonly place?: Place;
}

function searchedPlace(query: Readonly<Record<string, string | undefined>>): Place | undefined {
  if (query.lat && query.lng) {
    const at = [Number(query.lat), Number(query.lng)] as const;
    const near = houseNear(at);
    return near && { ...near, at };
  }
  if (query.postcode !== undefined) {
    const place = postcodePlace(query.postcode);
    // The apps look for these very words.
    if (!place) throw badRequest('Invalid postcode.');
    return place;
  }
  return findPlace(Object.entries(query).find(([name]) => !FIXED.includes(name))?.[1] ?? '');
}

/** A franchise's app and site see only its own branches. */
export function visibleTo(call: Call, stores: readonly StoreSeed[] = STORES) {
  const franchise = franchiseOf(call.req.header('franchise'));
  return stores.filter((store) => franchise === undefined || store.franchiseId === franchise);
}

/** The takeaways that a call's query asks for: those around a place, or those of a name. */
export function searchTakeaways(call: Call): TakeawaySearch {
  const query = call.req.query();
  const wanted = (stores: readonly StoreSeed[]) =>
    visibleTo(call, stores).filter(
      ({ brand = '' }) => !query.brand || compact(brand) === compact(query.brand),
    );

  const name = compact(query.name ?? '');
  if (name) return { stores: wanted(STORES).filter((store) => compact(store.name).includes(name)) };

  const place = searchedPlace(query);
  if (!place) return { stores: [] };
  const isInReach = (store: StoreSeed) => kilometres(place.at, store.at) < REACH_KILOMETRES;
  return { place, stores: wanted(storesAround(place.town)).filter(isInReach) };
}

/** What an answer says about the searched place; only the UK has a best-match order. */
export const listDetails = ({ town, at, postcode }: Place): ListDetails => ({
  filter_by: { filter: countryOf(town.countryId).country.iso === 'GB' ? 'BestMatch' : 'Nearby' },
  town: town.name,
  location: { lat: at[0], long: at[1], postcode },
});
