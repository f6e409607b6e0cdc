/*
 * Answers address searches: typed text becomes a short list of suggestions, a position a list of
 * places around it, and an id, a position or an address one geocoded place. The endpoints check
 * the body first, then ask the place data, and shape what was found for the app. Typed text first
 * passes through one setting that may swap in a listed postcode. Finding nothing is a success with
 * an empty list.
 */
import * as v from 'valibot';
import type {
  PlaceLookupAnswer,
  PlaceSuggestion,
  PlacesAnswer,
} from '#/AppModules/AddressModule/AddressModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { findPlace, suggestPlaces, withListedPostcode } from '../data/placeSearch.ts';
import {
  descriptionOf,
  geocoded,
  houseNear,
  linesOf,
  type Place,
  placeById,
  placesAround,
} from '../data/places.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, number, optionalText, pointIn, position, text } from '../input.ts';

const MOST_SUGGESTED = 5;
const MOST_NEARBY = 10;

const SearchBody = v.object({ address: optionalText, types: optionalText, ...position });
const TypedBody = v.object({ search: optionalText, sessiontoken: text });
const NearbyBody = v.object({ latitude: number, longitude: number });
const LookupBody = v.object({
  place_id: optionalText,
  latlng: optionalText,
  address: optionalText,
});

function suggestion(place: Place): PlaceSuggestion {
  const [main_text, secondary_text] = linesOf(place);
  return {
    place_id: place.id,
    description: descriptionOf(place),
    structured_formatting: { main_text, secondary_text },
  };
}

function nearbyPlace(place: Place): PlaceSuggestion {
  const [name, vicinity] = linesOf(place);
  return { place_id: place.id, name, vicinity };
}

function placeAt(latlng: string) {
  // A missing part becomes NaN instead of undefined, so "56" gives [56, NaN]; text that is no
  // number gives NaN as well.
  const [latitude = Number.NaN, longitude = Number.NaN] = latlng.split(',').map(Number);
  return houseNear([latitude, longitude]);
}

/** Address search: text to places, a place or a position to an address. */
export function addPlaceEndpoints(api: Api, { settings }: BackEnd) {
  // The setting is read on each search, so a change to it counts from the next request on.
  const searched = (text: string) =>
    settings.habits().suggests_other_postcodes ? withListedPostcode(text) : text;

  function lookedUp({ place_id, latlng, address }: v.InferOutput<typeof LookupBody>) {
    // An id wins over a position, and a position over an address. An id that finds no place ends
    // the lookup; the other fields are not tried then.
    if (place_id) return placeById(place_id);
    return latlng ? placeAt(latlng) : findPlace(searched(address));
  }

  api.post('/location/autocomplete', async (call) => {
    const body = await bodyOf(call, SearchBody);
    // Places without a street are dropped before the cut to five. The other way round, an address
    // search could come back short although more streets had matched.
    const found = suggestPlaces(searched(body.address), pointIn(body))
      .filter(({ street }) => body.types !== 'address' || street)
      .slice(0, MOST_SUGGESTED);
    return json<PlacesAnswer>({ outcome: 'success', data: found.map(suggestion) });
  });

  // The marketplace's own search of places.
  api.post('/franchise/autocomplete', async (call) => {
    const { search } = await bodyOf(call, TypedBody);
    const result = suggestPlaces(searched(search)).slice(0, MOST_SUGGESTED).map(suggestion);
    return json<{ result: readonly PlaceSuggestion[] }>({ result });
  });

  api.post('/location/nearby', async (call) => {
    const { latitude, longitude } = await bodyOf(call, NearbyBody);
    const found = placesAround([latitude, longitude]).slice(0, MOST_NEARBY);
    return json<PlacesAnswer>({ outcome: 'success', data: found.map(nearbyPlace) });
  });

  api.post('/location/lookup', async (call) => {
    const place = lookedUp(await bodyOf(call, LookupBody));
    // The app gets a list here too, of one place or of none.
    return json<PlaceLookupAnswer>({ outcome: 'success', data: place ? [geocoded(place)] : [] });
  });
}
