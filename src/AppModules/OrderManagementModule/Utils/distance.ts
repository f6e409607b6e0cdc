/*
 * Works out the distance in kilometres between two coordinates with the haversine formula on a
 * sphere, and compares points exactly. Each loose coordinate goes through convertFloat first; a
 * NaN from there runs through the sums unnoticed and turns into null only at the end.
 */
import { convertFloat } from '#/K3VBaseModule/Utils/Guards';

const EARTH_RADIUS_KM = 6371;

interface LatLng {
  readonly latitude: number;
  readonly longitude: number;
}

export const isSamePoint = (one: LatLng, other: LatLng): boolean =>
  one.latitude === other.latitude && one.longitude === other.longitude;

export const deg2rad = (degrees: number): number => degrees * (Math.PI / 180);

/** Along a great circle; null when a coordinate is missing or unreadable. */
export function getDistanceFromLatLonInKm(
  latitude1: unknown,
  longitude1: unknown,
  latitude2: unknown,
  longitude2: unknown,
): number | null {
  const [from, to] = [convertFloat(latitude1), convertFloat(latitude2)];
  const north = deg2rad(to - from);
  const east = deg2rad(convertFloat(longitude2) - convertFloat(longitude1));
  const haversine =
    Math.sin(north / 2) ** 2 +
    Math.cos(deg2rad(from)) * Math.cos(deg2rad(to)) * Math.sin(east / 2) ** 2;
  // Two points one degree of latitude apart on the same meridian come to about 111.2 km.
  const distance = EARTH_RADIUS_KM * 2 * Math.atan2(Math.sqrt(haversine), Math.sqrt(1 - haversine));
  return Number.isNaN(distance) ? null : distance;
}
