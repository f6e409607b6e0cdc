import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isSamePoint } from '#/K3VBaseModule/Utils/distance';
import { isValidNumber, safeFloatValue, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import type { Coordinate, Region } from '#/platform/ui/map/types';
import { ADDRESS_FIELDS, ADDRESS_FORM_TYPE, VALID_TEST_POSTCODE } from '../../AddressConstants';
import type { AddressRecord } from '../../AddressModels';
import { getDistanceFromLatLonInMeters, isValidCoordinates } from '../../Utils/distances';

export type PinParams = ParamsOf<'get_address_map_modal'>;
type Span = Omit<Region, keyof Coordinate>;
type Located = { readonly latitude?: unknown; readonly longitude?: unknown } | Missing;

export interface Surroundings {
  readonly addressFromLocation: AddressRecord | null;
  readonly selectedPostcode: string | null;
  readonly countryCentre: Located;
  /** Where an entry by hand starts, and whether that is the takeaway's door. */
  readonly defaultCentre: Located;
  readonly isAtTakeaway: boolean;
  readonly circleRadius: unknown;
  readonly streetSpan: Span;
}

export interface Pin {
  /** The map's centre. */
  readonly point: Coordinate;
  /** From where distance and movement are measured. */
  readonly start: Coordinate;
  /** False where the map starts somewhere only because it must. */
  readonly isStartKnown: boolean;
  /** How far it may be moved, in metres. */
  readonly limit?: number;
  readonly span: Span;
  readonly postcode: string;
}

const { EDIT, SEARCH_TAKEAWAY, QC, ADD_SELECTED_ADDRESS } = ADDRESS_FORM_TYPE;
const { PRECISE, APPROXIMATE } = ADDRESS_FIELDS;
const EDIT_GROUP: readonly unknown[] = [EDIT, SEARCH_TAKEAWAY, QC];
const REGION: Span = { latitudeDelta: 0.5, longitudeDelta: 0.5 };

export const isInEditGroup = ({ viewType }: PinParams) => EDIT_GROUP.includes(viewType);

export const isPlacedByHand = ({ isManual, viewType, isReversLookup }: PinParams) =>
  Boolean(isManual) && viewType !== EDIT && !isReversLookup;

const orZero = (place: Located): Coordinate => ({
  latitude: safeFloatValue(place?.latitude),
  longitude: safeFloatValue(place?.longitude),
});

export const pointOf = (place: Located): Coordinate | undefined =>
  isValidNumber(place?.latitude) && isValidNumber(place.longitude) ? orZero(place) : undefined;

const postcodeOf = (address: AddressRecord | Missing) =>
  address?.postcode || address?.postCode || '';

function freePin(known: Coordinate | undefined, around: Surroundings, postcode: string): Pin {
  const start = known ?? orZero(around.countryCentre);
  const span = known ? around.streetSpan : REGION;
  return { point: start, start, isStartKnown: Boolean(known), span, postcode };
}

/** An address without a position can be placed anywhere. */
export function pinAt(address: AddressRecord | Missing, around: Surroundings): Pin {
  const known = pointOf(address);
  const limit = Math.max(safeFloatValue(address?.radius), safeIntValue(around.circleRadius));
  return { ...freePin(known, around, postcodeOf(address)), limit: known && limit };
}

function pinByHand(params: PinParams, around: Surroundings): Pin {
  const start = orZero(around.defaultCentre);
  const own = around.isAtTakeaway ? around.streetSpan : REGION;
  const { latitudeDelta = own.latitudeDelta, longitudeDelta = own.longitudeDelta } = params;
  const span = { latitudeDelta, longitudeDelta };
  const postcode = postcodeOf(around.addressFromLocation);
  return { point: start, start, isStartKnown: false, span, postcode };
}

/** What the route itself tells of the start. */
export function toldStart(params: PinParams, { selectedPostcode }: Surroundings) {
  const { viewType, data } = params;
  if (!viewType || selectedPostcode === VALID_TEST_POSTCODE)
    return viewType === EDIT ? 'address' : undefined;
  if (isInEditGroup(params) || (viewType === ADD_SELECTED_ADDRESS && data)) return 'address';
  return pointOf(params) && 'point';
}

export function firstPin(params: PinParams, around: Surroundings): Pin {
  const { isReversLookup, revesreLookupAddressObj, isFromAddresForm, data } = params;
  if (isReversLookup) return pinAt(revesreLookupAddressObj?.reverseLookupAddress, around);
  if (isPlacedByHand(params)) return pinByHand(params, around);
  const told = toldStart(params, around);
  if (isFromAddresForm || told === 'address') return pinAt(data, around);
  const place = around.addressFromLocation;
  const known = pointOf(place) ?? (told && pointOf(params));
  return freePin(known, around, postcodeOf(place));
}

export const isOnMap = ({ latitude, longitude }: Coordinate) =>
  isValidCoordinates(latitude, longitude);

export const isOutside = ({ start, point, limit }: Pin): boolean =>
  limit !== undefined &&
  getDistanceFromLatLonInMeters(start.latitude, start.longitude, point.latitude, point.longitude) >
    limit;

/** Only a pin that was moved along both axes counts as placed with care. */
export const isMoved = ({ start, point }: Pin): boolean =>
  point.latitude !== start.latitude && point.longitude !== start.longitude;

/** A second look at a pin that was placed with care doesn't hand it over to the lookup. */
export const accuracyOf = (pin: Pin, { location_accuracy }: PinParams) =>
  isMoved(pin) || location_accuracy === PRECISE ? PRECISE : APPROXIMATE;

/** Nothing for a pin that still stands where the map happened to start. */
export const pinnedPoint = (pin: Pin): Coordinate | undefined =>
  pin.isStartKnown || !isSamePoint(pin.point, pin.start) ? pin.point : undefined;
