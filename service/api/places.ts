import * as v from 'valibot';
import type {
  PlaceLookupAnswer,
  PlaceSuggestion,
  PlacesAnswer,
} from '#/AppModules/AddressModule/AddressModels';
import { json } from '../answers.ts';
import {
  descriptionOf,
  geocoded,
  type Place,
  placeById,
  placeNear,
  searchPlaces,
} from '../data/places.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, number, optionalText } from '../input.ts';

const MOST_SHOWN = 5;

const SearchBody = v.object({ address: optionalText });
const NearbyBody = v.object({ latitude: number, longitude: number });
const LookupBody = v.object({
  place_id: optionalText,
  latlng: optionalText,
  address: optionalText,
});

const prediction = (place: Place): PlaceSuggestion => ({
  place_id: place.id,
  description: descriptionOf(place),
  vicinity: descriptionOf(place),
});

const listed = (places: readonly (Place | undefined)[]) =>
  places.filter((place) => place !== undefined);

/** Address search: text to places, a place or a position to an address. */
export function addPlaceEndpoints(api: Api) {
  api.post('/location/autocomplete', async (call) => {
    const { address } = await bodyOf(call, SearchBody);
    const found = searchPlaces(address).slice(0, MOST_SHOWN);
    return json<PlacesAnswer>({ outcome: 'success', data: found.map(prediction) });
  });

  api.post('/location/nearby', async (call) => {
    const { latitude, longitude } = await bodyOf(call, NearbyBody);
    const near = placeNear([latitude, longitude]);
    return json<PlacesAnswer>({ outcome: 'success', data: listed([near]).map(prediction) });
  });

  api.post('/location/lookup', async (call) => {
    const { place_id, latlng, address } = await bodyOf(call, LookupBody);
    const [latitude = Number.NaN, longitude = Number.NaN] = latlng.split(',').map(Number);
    const places = place_id
      ? [placeById(place_id)]
      : latlng
        ? [placeNear([latitude, longitude])]
        : searchPlaces(address).slice(0, 1);
    return json<PlaceLookupAnswer>({ outcome: 'success', data: listed(places).map(geocoded) });
  });
}
