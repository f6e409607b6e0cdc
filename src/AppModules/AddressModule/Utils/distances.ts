import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { deg2rad, getDistanceFromLatLonInKm } from '#/K3VBaseModule/Utils/distance';
import { safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddressRecord } from '../AddressModels';

type Position = { readonly latitude?: unknown; readonly longitude?: unknown } | Missing;

/** Maps draw their circles on a globe of this radius. */
const EQUATOR_RADIUS_METRES = 6_378_137;

/** Nearer than this, two positions are the same place. */
export const SAME_PLACE_METRES = 50;

export const isValidCoordinates = (latitude: unknown, longitude: unknown): boolean =>
  safeFloatValue(latitude) !== 0 && safeFloatValue(longitude) !== 0;

/** Rounding takes the cosine of equal or opposite points a little out of range. */
const robustAcos = (cosine: number) => Math.acos(Math.min(1, Math.max(-1, cosine)));

/** Whole metres, as the map measures them: for the pin and its circle. */
export function getDistanceFromLatLonInMeters(
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
): number {
  const [from, to] = [deg2rad(latitude1), deg2rad(latitude2)];
  const cosine =
    Math.sin(to) * Math.sin(from) +
    Math.cos(to) * Math.cos(from) * Math.cos(deg2rad(longitude1) - deg2rad(longitude2));
  return Math.round(robustAcos(cosine) * EQUATOR_RADIUS_METRES);
}

function metresBetween(from: Position, to: Position): number | null {
  const km = getDistanceFromLatLonInKm(
    from?.latitude,
    from?.longitude,
    to?.latitude,
    to?.longitude,
  );
  return km === null ? null : km * 1000;
}

/** With `asText`, the metres between them. Positions that can't be compared are different. */
export function isDifferentLatLongFromCurrentLocation(
  position: Position,
  current: Position,
  threshold = SAME_PLACE_METRES,
  asText = false,
): boolean | string {
  const metres = metresBetween(position, current);
  if (metres === null) return true;
  return asText ? String(metres) : metres >= threshold;
}

export interface NearAddress {
  readonly address: AddressRecord;
  /** In metres. */
  readonly distance: string;
}

export function getNearestSavedAddress(
  saved: readonly AddressRecord[] | Missing,
  position: Position,
  limit = SAME_PLACE_METRES,
): NearAddress | null {
  const [nearest] = (saved ?? [])
    .filter((address) => !isDifferentLatLongFromCurrentLocation(address, position, limit))
    .map((address) => ({ address, distance: String(metresBetween(address, position)) }))
    .sort((first, second) => Number(first.distance) - Number(second.distance));
  return nearest ?? null;
}
