/*
 * Turns the sample towns, streets and landmarks into places that an address search can find, and
 * describes them in two lines or in the geocoder's form. The named places are built once, when the
 * module loads; a house becomes a place only on request, by way of housePlace. The ids carry
 * enough to find a place again, so placeById can rebuild houses and postcodes that no list holds.
 */
import type { GeocodedPlace } from '#/AppModules/AddressModule/AddressModels';
import { countryOf } from './countries.ts';
import { kilometres, nearestFirst, type Point } from './geography.ts';
import { POSTCODE } from './samplePlaces.ts';
import { slugOf } from './stores.ts';
import { housePosition, LANDMARKS, lastNumberOf, STREETS, type Street } from './streets.ts';
import { TOWNS, type Town } from './towns.ts';

/** Something that an address search finds. What it doesn't have is empty. */
export interface Place {
  /**
   * Starts with the sort of place, as in "town-" or "postcode-". A house has the id of its street,
   * then "_" and its number, so no other part may hold an underscore.
   */
  readonly id: string;
  readonly kind: 'locality' | 'postal_code' | 'route' | 'street_address' | 'point_of_interest';
  readonly name: string;
  readonly number: string;
  readonly street: string;
  readonly town: Town;
  readonly postcode: string;
  readonly at: Point;
}

/** No address is known further than this from a town's centre. */
const TOWN_KILOMETRES = 30;

const BLANK = { name: '', number: '', street: '', postcode: '' };

/**
 * Makes texts comparable whatever their capitals, blanks or hyphens.
 */
export const compact = (text: string) => slugOf(text).replaceAll('-', '');

const towns: readonly Town[] = Object.values(TOWNS);

const townPlace = (town: Town): Place => ({
  ...BLANK,
  id: `town-${slugOf(town.name)}`,
  kind: 'locality',
  town,
  at: town.at,
});

const areaPlace = (town: Town, postcode: string, at: Point): Place => ({
  ...BLANK,
  id: `postcode-${compact(postcode)}`,
  kind: 'postal_code',
  town,
  postcode,
  at,
});

/**
 * The id includes the town's key, which keeps streets of the same name in two towns apart.
 */
export const streetPlace = ({ town, name, postcode, at }: Street): Place => ({
  ...BLANK,
  id: `street-${town}-${slugOf(name)}`,
  kind: 'route',
  street: name,
  town: TOWNS[town],
  postcode,
  at,
});

/** Nothing for a number that the street doesn't have; "12a" stands where 12 does. */
export function housePlace(street: Street, number: string): Place | undefined {
  const plain = Number.parseInt(number, 10);
  // Written as a negation so that text without a number is turned down too: it parses to NaN,
  // which fails both comparisons.
  if (!(plain >= 1 && plain <= lastNumberOf(street))) return undefined;
  const place = streetPlace(street);
  const at = housePosition(street, plain);
  return { ...place, id: `${place.id}_${number}`, kind: 'street_address', number, at };
}

/**
 * One place for each postcode, at the position of the first street that has it. Streets without a
 * postcode are passed over.
 */
const KNOWN_POSTCODES = STREETS.filter(
  ({ postcode }, index) =>
    postcode && index === STREETS.findIndex((other) => other.postcode === postcode),
).map(({ town, postcode, at }) => areaPlace(TOWNS[town], postcode, at));

const LANDMARK_PLACES = LANDMARKS.flatMap(({ name, street, town }) =>
  STREETS.filter((other) => other.town === town && other.name === street).map(
    (found): Place => ({
      ...streetPlace(found),
      id: `landmark-${slugOf(name)}`,
      kind: 'point_of_interest',
      name,
    }),
  ),
);

/** All but the houses, which are made when they are asked for. */
export const NAMED_PLACES: readonly Place[] = [
  ...towns.map(townPlace),
  ...KNOWN_POSTCODES,
  ...STREETS.map(streetPlace),
  ...LANDMARK_PLACES,
];

/** A postcode of a sample town; one that no known street has lies at the town's centre. */
export function postcodePlace(text: string): Place | undefined {
  const known = KNOWN_POSTCODES.find(({ postcode }) => compact(postcode) === compact(text));
  if (known) return known;
  const postcode = compact(text).toUpperCase();
  // Puts the blank back before the last three characters: "AB12CD" becomes "AB1 2CD" and "AB123CD"
  // becomes "AB12 3CD". Other text stays as it is.
  const spaced = postcode.replace(/^([A-Z]{1,2}\d[A-Z\d]?)(\d[A-Z]{2})$/, '$1 $2');
  // One sample postcode is assigned to York before the towns' patterns are tried. That comparison
  // needs the form with the blank, the patterns get the one without. If no town matches, the
  // result is undefined.
  const town =
    spaced === POSTCODE.test ? TOWNS.york : towns.find((each) => each.postcode.test(postcode));
  return town && areaPlace(town, spaced, town.at);
}

export function placeById(id: string): Place | undefined {
  // Goes through postcodePlace because a postcode at a town's centre isn't among NAMED_PLACES.
  if (id.startsWith('postcode-')) return postcodePlace(id.replace('postcode-', ''));
  const [streetId, number] = id.split('_');
  if (!number) return NAMED_PLACES.find((place) => place.id === id);
  const street = STREETS.find((candidate) => streetPlace(candidate).id === streetId);
  return street && housePlace(street, number);
}

/**
 * Only numbers and positions, worked out once, so that finding the nearest house needn't build a
 * whole place for each one.
 */
const HOUSES = new Map(
  STREETS.map((street) => [
    street,
    Array.from({ length: lastNumberOf(street) }, (_, index) => ({
      number: String(index + 1),
      at: housePosition(street, index + 1),
    })),
  ]),
);

function nearestHouseOf(street: Street, point: Point) {
  const [nearest] = nearestFirst(HOUSES.get(street) ?? [], point);
  // The empty list makes flatMap skip a street that has no house.
  return (nearest && housePlace(street, nearest.number)) ?? [];
}

/** The landmarks and one house of each street around a point, the nearest first. */
export function placesAround(point: Point): readonly Place[] {
  const isAround = (town: Town) => kilometres(point, town.at) < TOWN_KILOMETRES;
  const houses = STREETS.filter(({ town }) => isAround(TOWNS[town])).flatMap((street) =>
    nearestHouseOf(street, point),
  );
  return nearestFirst([...houses, ...LANDMARK_PLACES.filter(({ town }) => isAround(town))], point);
}

/**
 * Landmarks keep the empty number from BLANK, so the first place with a number is a house.
 */
export const houseNear = (point: Point) => placesAround(point).find(({ number }) => number);

/** The two lines in which a list shows a place. */
export function linesOf({ name, number, street, town, postcode }: Place) {
  const { country } = countryOf(town.countryId);
  // With a street, town and postcode share one part. Without one the postcode comes first and
  // becomes the title; for a town it is empty and filtered out, which leaves the town's name as
  // the title.
  const area = street ? [`${town.name} ${postcode}`.trim()] : [postcode, town.name];
  const parts = [name, `${number} ${street}`.trim(), ...area, country.short_name];
  const [first = '', ...rest] = parts.filter(Boolean);
  return [first, rest.join(', ')] as const;
}

export const descriptionOf = (place: Place) => linesOf(place).join(', ');

/** Half the height of the map that shows a place, in degrees. */
const HALF_VIEW: Readonly<Record<Place['kind'], number>> = {
  locality: 0.04,
  postal_code: 0.002,
  route: 0.002,
  street_address: 0.0012,
  point_of_interest: 0.0012,
};

/** As the geocoder describes a place. */
export function geocoded(place: Place): GeocodedPlace {
  const { kind, number, street, town, postcode, at } = place;
  const { country } = countryOf(town.countryId);
  // Gives an empty list for a missing name, so spreading it adds nothing, as with a town that has
  // no state. The short name defaults to the long one.
  const part = (type: string, long_name = '', short_name = long_name) =>
    long_name ? [{ long_name, short_name, types: [type] }] : [];
  const [lat, lng] = at;
  const half = HALF_VIEW[kind];
  const code = part('postal_code', postcode);
  return {
    place_id: place.id,
    formatted_address: descriptionOf(place),
    types: [kind],
    // What was asked for comes first.
    address_components: [
      ...(kind === 'postal_code' ? code : []),
      ...part('street_number', number),
      ...part('route', street),
      ...part(country.iso === 'GB' ? 'postal_town' : 'locality', town.name),
      ...part('administrative_area_level_1', ...(town.state ?? [])),
      ...part('country', country.name, country.iso),
      ...(kind === 'postal_code' ? [] : code),
    ],
    geometry: {
      location: { lat, lng },
      viewport: {
        northeast: { lat: lat + half, lng: lng + half },
        southwest: { lat: lat - half, lng: lng - half },
      },
    },
  };
}
