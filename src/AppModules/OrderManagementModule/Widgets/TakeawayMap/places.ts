/*
 * Turns a latitude and longitude that may be strings or missing into numeric coordinates, as
 * "53.95" and "-1.08" into 53.95 and -1.08.
 */
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNumber } from '#/K3VBaseModule/Utils/Guards';
import type { Coordinate } from '#/platform/ui/map/types';

type Degrees = LooseNumber | Missing;

/** Nothing unless both are known. */
export const placeOf = (latitude: Degrees, longitude: Degrees): Coordinate | undefined =>
  isValidNumber(latitude) && isValidNumber(longitude)
    ? { latitude: Number(latitude), longitude: Number(longitude) }
    : undefined;
