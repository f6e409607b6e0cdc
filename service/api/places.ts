import { bodyOf, json, textOf } from '../answers.ts';
import type { Api, BackEnd } from '../backEnd.ts';
import {
  descriptionOf,
  geocoded,
  type Place,
  placeById,
  placeNear,
  searchPlaces,
} from '../data/places.ts';

const MOST_SHOWN = 5;

const prediction = (place: Place) => ({
  place_id: place.id,
  description: descriptionOf(place),
  vicinity: descriptionOf(place),
});

const listed = (places: readonly (Place | undefined)[]) =>
  places.filter((place) => place !== undefined);

/** Address search: text to places, a place or a position to an address. */
export function addPlaceEndpoints(api: Api, { people }: BackEnd) {
  api.post('/location/autocomplete', async (call) => {
    people.callerOf(call);
    const { address } = await bodyOf(call);
    const found = searchPlaces(textOf(address)).slice(0, MOST_SHOWN);
    return json({ outcome: 'success', data: found.map(prediction) });
  });

  api.post('/location/nearby', async (call) => {
    people.callerOf(call);
    const { latitude, longitude } = await bodyOf(call);
    const near = placeNear([Number(latitude), Number(longitude)]);
    return json({ outcome: 'success', data: listed([near]).map(prediction) });
  });

  api.post('/location/lookup', async (call) => {
    people.callerOf(call);
    const { place_id, latlng, address } = await bodyOf(call);
    const [latitude = Number.NaN, longitude = Number.NaN] = textOf(latlng).split(',').map(Number);
    const places = place_id
      ? [placeById(textOf(place_id))]
      : latlng
        ? [placeNear([latitude, longitude])]
        : searchPlaces(textOf(address)).slice(0, 1);
    return json({ outcome: 'success', data: listed(places).map(geocoded) });
  });
}
