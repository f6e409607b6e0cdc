import type { LooseNumber, Missing } from '../Network/ServerModels';
import { convertFloat, isValidNumber } from './Guards';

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
  const distance = EARTH_RADIUS_KM * 2 * Math.atan2(Math.sqrt(haversine), Math.sqrt(1 - haversine));
  return Number.isNaN(distance) ? null : distance;
}

type Coordinate = LooseNumber | Missing;

const PER_MILE = { M: 1, K: 1.609344, N: 0.8684 } as const;

/** As the crow flies: in miles, kilometres ("K") or nautical miles ("N"). */
export function distance(
  lat1: Coordinate,
  lng1: Coordinate,
  lat2: Coordinate,
  lng2: Coordinate,
  unit: keyof typeof PER_MILE = 'M',
): number | undefined {
  if (![lat1, lng1, lat2, lng2].every(isValidNumber)) return undefined;
  const first = deg2rad(Number(lat1));
  const second = deg2rad(Number(lat2));
  const between = deg2rad(Number(lng1) - Number(lng2));
  if (first === second && between === 0) return 0;
  const cosine =
    Math.sin(first) * Math.sin(second) + Math.cos(first) * Math.cos(second) * Math.cos(between);
  const miles = ((Math.acos(Math.min(cosine, 1)) * 180) / Math.PI) * 60 * 1.1515;
  return Math.abs(miles * PER_MILE[unit]);
}
