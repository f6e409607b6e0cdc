/*
 * Turns a searched place into a query for the takeaway search and into parameters for the list's
 * route. Both functions let the byCoordinates flag win over names. Otherwise the query takes the
 * first kind of place that was given, while the route can carry a town and its postcode together.
 */
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { queryOf } from '#/platform/network/query';
import { isValidNumber, isValidString } from './Guards';
import { isValidPostCode, nonFormattedPostCode } from './Postcodes';

type Coordinate = number | string | Missing;

export interface PickedPlace {
  /** The name of the query parameter to send. */
  readonly type?: string;
  readonly value?: string | number | null;
  readonly description?: string | null;
}

/**
 * The leading ampersand means the result is appended to an address that already has a query. A
 * missing value is sent as an empty one.
 */
const parameter = (name: string, value: unknown) => `&${queryOf({ [name]: value ?? '' })}`;

const coordinates = (lat: Coordinate, lng: Coordinate) =>
  parameter('lat', lat) + parameter('lng', lng);

/** What a takeaway search adds to its address. */
export function getSearchURL(
  byCoordinates: boolean,
  lat: Coordinate,
  lng: Coordinate,
  postcode: string | Missing,
  town: string | Missing,
  place: PickedPlace | Missing,
  countryId: number | string | Missing,
): string {
  if (byCoordinates) return coordinates(lat, lng);
  // Once a postcode is given the search ends in this block, valid or not; place and town are no
  // longer looked at.
  if (isValidString(postcode)) {
    if (isValidPostCode(postcode, countryId)) return parameter('postcode', postcode);
    return lat && lng ? coordinates(lat, lng) : '';
  }
  if (place) {
    // A picked place with neither value nor description gives an empty query, without trying the
    // town.
    const text = isValidString(place.value) ? place.value : place.description;
    return isValidString(text) ? parameter(place.type ?? '', text) : '';
  }
  if (isValidString(town)) return parameter('town', town);
  return isValidNumber(lat) && isValidNumber(lng) ? coordinates(lat, lng) : '';
}

export interface SearchedLocation {
  readonly town?: string | null;
  readonly postcode?: string | null;
  /** As searches spell it. */
  readonly postCode?: string | null;
  readonly lat?: Coordinate;
  readonly lng?: Coordinate;
}

/** What the route of the takeaway list carries of the searched place. */
export function headerLocationParams<Location extends SearchedLocation>(
  location: Location | Missing,
  byCoordinates: boolean,
  postcode: string | Missing,
  countryId: number | string | Missing,
): SearchedLocation | null {
  if (!location) return null;
  // Taking lat and lng out of the rest keeps them from a route that goes by name; only the next
  // branch puts them back.
  const { town, postcode: own, lat, lng, ...rest } = location;
  if (byCoordinates) {
    return isValidString(lat) || isValidString(lng) ? { ...rest, lat, lng } : null;
  }
  const isPostcodeOnly = !isValidString(town) || isValidPostCode(town, countryId);
  // Where a whole town was searched, the given one is still that of a search before.
  const isOfPlace = isPostcodeOnly || isValidString(location.postCode);
  // The location's own postcode goes before the one passed in.
  const isGiven = !isValidString(own) && isValidString(postcode) && isOfPlace;
  const found = isGiven ? nonFormattedPostCode(postcode) : own;
  const hasPostcode = isValidString(found);
  if (!hasPostcode && !isValidString(town)) return null;
  // A dash fills the town when there is none or when it is itself a postcode. Spreading false adds
  // no key.
  return { ...rest, ...(hasPostcode && { postcode: found }), town: isPostcodeOnly ? '-' : town };
}
