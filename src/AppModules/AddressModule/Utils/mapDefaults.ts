/*
 * Gives a map values to start from when better ones are lacking: a coordinate that isn't a valid
 * number becomes 0, and a country that is missing or not the US gets the span of 20.
 */
import { K3VConfig } from '#/K3VBaseModule/Config/CountryConfig';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNumber } from '#/K3VBaseModule/Utils/Guards';

const orZero = (coordinate: unknown): number =>
  isValidNumber(coordinate) ? Number(coordinate) : 0;

export const getDefaultLatitude = orZero;
export const getDefaultLongitude = orZero;

/** The span of a map that shows the whole country. */
export const getDefaultDelta = (country: CountryRecord | Missing): number =>
  country?.country?.id === K3VConfig.country.US ? 60 : 20;
