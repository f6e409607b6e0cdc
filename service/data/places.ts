import type { GeocodedPlace } from '#/AppModules/AddressModule/AddressModels';
import { countryOf } from './countries.ts';
import { STORES, slugOf } from './stores.ts';
import { TOWNS, type Town } from './towns.ts';

type Point = readonly [latitude: number, longitude: number];

/** Something that an address search finds: a town, a street or a postcode. */
export interface Place {
  readonly id: string;
  readonly town: Town;
  readonly street: string;
  readonly postcode: string;
  readonly at: Point;
}

const KILOMETRES_A_DEGREE = 111.2;

export function kilometres([fromLatitude, fromLongitude]: Point, [latitude, longitude]: Point) {
  const shrink = Math.cos((fromLatitude * Math.PI) / 180);
  return (
    KILOMETRES_A_DEGREE * Math.hypot(latitude - fromLatitude, (longitude - fromLongitude) * shrink)
  );
}

const compact = (text: string) => text.replace(/\s/g, '').toUpperCase();

const towns: readonly Town[] = Object.values(TOWNS);

const TOWN_PLACES = towns.map(
  (town): Place => ({
    id: `town-${slugOf(town.name)}`,
    town,
    street: '',
    postcode: '',
    at: town.at,
  }),
);

const STREET_PLACES = STORES.map(
  (store): Place => ({
    id: `street-${store.id}`,
    town: TOWNS[store.town],
    street: store.address[1],
    postcode: store.address[2],
    at: store.at,
  }),
);

const PLACES = [...TOWN_PLACES, ...STREET_PLACES];

/** Testers use it in every country; no real address has it. */
const TEST_POSTCODE = 'AA11AA';

/** A postcode of a served town, known street or not. */
function postcodePlace(text: string): Place | undefined {
  const postcode = compact(text);
  const known = STREET_PLACES.find((place) => compact(place.postcode) === postcode);
  const town =
    postcode === TEST_POSTCODE ? TOWNS.york : towns.find((each) => each.postcode.test(postcode));
  if (known || !town) return known;
  const spaced = postcode.replace(/^([A-Z]{1,2}\d[A-Z\d]?)(\d[A-Z]{2})$/, '$1 $2');
  return { id: `postcode-${postcode}`, town, street: '', postcode: spaced, at: town.at };
}

export const descriptionOf = ({ street, town, postcode }: Place) =>
  [street, [town.name, postcode].filter(Boolean).join(' '), countryOf(town.countryId).country.name]
    .filter(Boolean)
    .join(', ');

export function searchPlaces(text: string): readonly Place[] {
  const byPostcode = postcodePlace(text);
  if (byPostcode) return [byPostcode];
  const words = slugOf(text).split('-').filter(Boolean);
  if (!words.length) return [];
  return PLACES.filter((place) => {
    const described = slugOf(descriptionOf(place));
    return words.every((word) => described.includes(word));
  });
}

export const placeById = (id: string): Place | undefined =>
  PLACES.find((place) => place.id === id) ?? postcodePlace(id.replace('postcode-', ''));

/** The place next to a point, unless nothing is served within a day's walk. */
export function placeNear(point: Point): Place | undefined {
  const [nearest] = PLACES.toSorted((a, b) => kilometres(point, a.at) - kilometres(point, b.at));
  return nearest && kilometres(point, nearest.at) < 30 ? nearest : undefined;
}

/** As the geocoder describes a place. */
export function geocoded(place: Place): GeocodedPlace {
  const { street, town, postcode, at } = place;
  const { country } = countryOf(town.countryId);
  const part = (type: string, long_name: string, short_name = long_name) =>
    long_name ? [{ long_name, short_name, types: [type] }] : [];
  const [lat, lng] = at;
  return {
    place_id: place.id,
    formatted_address: descriptionOf(place),
    types: [street ? 'route' : postcode ? 'postal_code' : 'locality'],
    address_components: [
      ...part('route', street),
      ...part(country.iso === 'GB' ? 'postal_town' : 'locality', town.name),
      ...part('country', country.name, country.iso),
      ...part('postal_code', postcode),
    ],
    geometry: {
      location: { lat, lng },
      viewport: {
        northeast: { lat: lat + 0.002, lng: lng + 0.002 },
        southwest: { lat: lat - 0.002, lng: lng - 0.002 },
      },
    },
  };
}
