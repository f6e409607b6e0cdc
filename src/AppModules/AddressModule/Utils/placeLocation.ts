/*
 * Turns geocoder answers and address records into positions for a map. extractLocation reads both
 * shapes and takes the radius of a geocoded place from its viewport; populateLookupData and
 * getCoordinates build on it. A position is given with both coordinates or not at all.
 */
import { Dimensions } from 'react-native';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getDistanceFromLatLonInKm } from '#/K3VBaseModule/Utils/distance';
import { isValidElement, isValidNumber } from '#/K3VBaseModule/Utils/Guards';
import { ADDRESS_FORM_TYPE, MAP_BROWSER_VALUE, MAP_DELTA_VALUE } from '../AddressConstants';
import type { AddressRecord, GeocodedPlace } from '../AddressModels';

export interface PlaceLocation {
  readonly latitude: LooseNumber;
  readonly longitude: LooseNumber;
  /** Metres from the middle of the place to its corners. */
  readonly radius?: number;
}

type Geometry = NonNullable<GeocodedPlace['geometry']>;

/** A place as the geocoder gave it, or an address that was made of one. */
type Located = Pick<GeocodedPlace, 'geometry'> & Partial<PlaceLocation>;

/** Half the diagonal, in whole metres. */
export function calculateRadiusForViewPort(viewport: Geometry['viewport']): number | null {
  const { northeast, southwest } = viewport ?? {};
  const km = getDistanceFromLatLonInKm(
    northeast?.lat,
    northeast?.lng,
    southwest?.lat,
    southwest?.lng,
  );
  // Kilometres times 1000 are metres, and half of that reaches from the middle to a corner: a
  // diagonal of 2.3 km gives 1150. Rounding up keeps the corners inside. An unknown distance stays
  // null, which extractLocation turns into undefined.
  return km === null ? null : Math.ceil(km * 500);
}

export function calculateZoomLevel(isSmallScreenMode: boolean | undefined) {
  const { scale } = Dimensions.get('window');
  // In proportion to the screen's pixel density, and the same for both axes.
  const delta = scale * (isSmallScreenMode ? MAP_DELTA_VALUE : MAP_BROWSER_VALUE);
  return { latitudeDelta: delta, longitudeDelta: delta };
}

export function extractLocation(source: Located | Missing): PlaceLocation | undefined {
  const { geometry, latitude, longitude, radius } = source ?? {};
  // The geocoder's geometry goes before flat coordinates when a record has both.
  if (geometry?.location) {
    return {
      latitude: geometry.location.lat,
      longitude: geometry.location.lng,
      radius: calculateRadiusForViewPort(geometry.viewport) ?? undefined,
    };
  }
  return isValidNumber(latitude) && isValidNumber(longitude)
    ? { latitude, longitude, radius }
    : undefined;
}

/** What a lookup adds to an address; it overwrites nothing with a gap. */
export function populateLookupData(
  place: GeocodedPlace | Missing,
): Partial<PlaceLocation> & { readonly place_id?: string } {
  // Without a location the spread adds nothing, so a place_id can still come back alone.
  const found = { ...extractLocation(place), place_id: place?.place_id };
  return Object.fromEntries(Object.entries(found).filter(([, value]) => isValidElement(value)));
}

/** Where the address form's map starts: the surest position that is known. */
export function getCoordinates<Fallback>(
  given: PlaceLocation | Missing,
  resolved: AddressRecord | Missing,
  viewType: string | Missing,
  edited: AddressRecord | Missing,
  _countryId: unknown,
  fallback: Fallback,
): PlaceLocation | Fallback | undefined {
  if (given) return { ...given };
  // An address under edit starts at its own position, unless it is marked isEditedAddress or lacks
  // a coordinate; then the resolved one decides.
  if (viewType === ADDRESS_FORM_TYPE.EDIT && edited && !edited.isEditedAddress) {
    const { latitude, longitude } = edited;
    if (isValidElement(latitude) && isValidElement(longitude)) return { latitude, longitude };
  }
  // The fallback serves only when there is no resolved address. One that is there but yields no
  // position ends in undefined instead.
  if (!resolved) return fallback;
  const { latitude, longitude, radius } = resolved;
  return isValidElement(latitude) && isValidElement(longitude)
    ? { latitude, longitude, radius }
    : extractLocation(resolved);
}
