import { deg2rad } from '#/K3VBaseModule/Utils/distance';
import { isValidElement, safeFloatValueWithoutDecimal } from '#/K3VBaseModule/Utils/Guards';

/** In decimal degrees. */
export interface LatLng {
  readonly latitude: number;
  readonly longitude: number;
}

const rad2deg = (radians: number) => radians * (180 / Math.PI);

/** Which way one place lies from another: 0 is north, 90 east. */
export function bearingBetweenLocations(
  from: LatLng | null | undefined,
  to: LatLng | null | undefined,
): number {
  if (!from || !to) return 0;
  const start = deg2rad(from.latitude);
  const end = deg2rad(to.latitude);
  const east = deg2rad(to.longitude - from.longitude);
  const y = Math.sin(east) * Math.cos(end);
  const x = Math.cos(start) * Math.sin(end) - Math.sin(start) * Math.cos(end) * Math.cos(east);
  return safeFloatValueWithoutDecimal((rad2deg(Math.atan2(y, x)) + 360) % 360);
}

type Angle = number | null | undefined;

/** The angle at the earth's centre; all in radians. */
export function computeAngleBetween(
  latitude1: Angle,
  longitude1: Angle,
  latitude2: Angle,
  longitude2: Angle,
): number {
  if (!isValidElement(latitude1) || !isValidElement(longitude1)) return 0;
  if (!isValidElement(latitude2) || !isValidElement(longitude2)) return 0;
  const north = Math.sin((latitude1 - latitude2) / 2) ** 2;
  const east = Math.sin((longitude1 - longitude2) / 2) ** 2;
  return 2 * Math.asin(Math.sqrt(north + Math.cos(latitude1) * Math.cos(latitude2) * east));
}

const COINCIDING = 0.000001;

/** A point of the shortest way: 0 is its beginning, 1 its end. */
export function getLatLngInterpolatePos(fraction: number, from: LatLng, to: LatLng): LatLng {
  const [startLat, startLng] = [deg2rad(from.latitude), deg2rad(from.longitude)];
  const [endLat, endLng] = [deg2rad(to.latitude), deg2rad(to.longitude)];
  const angle = computeAngleBetween(startLat, startLng, endLat, endLng);
  const sine = Math.sin(angle);
  if (sine < COINCIDING) return from;

  const ofStart = Math.sin((1 - fraction) * angle) / sine;
  const ofEnd = Math.sin(fraction * angle) / sine;
  const x =
    ofStart * Math.cos(startLat) * Math.cos(startLng) + ofEnd * Math.cos(endLat) * Math.cos(endLng);
  const y =
    ofStart * Math.cos(startLat) * Math.sin(startLng) + ofEnd * Math.cos(endLat) * Math.sin(endLng);
  const z = ofStart * Math.sin(startLat) + ofEnd * Math.sin(endLat);
  return {
    latitude: rad2deg(Math.atan2(z, Math.sqrt(x ** 2 + y ** 2))),
    longitude: rad2deg(Math.atan2(y, x)),
  };
}
