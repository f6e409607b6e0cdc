import type { BestMatchWeightage, UserPosition } from '#/K3VBaseModule/AppState/AppModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { distance, getDistanceFromLatLonInKm } from '#/K3VBaseModule/Utils/distance';
import { isValidNumber, isValidObject, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { DISTANCE_TYPE } from '../TakeawayListConstants';
import type { TakeawayListItem, TakeawaySearchResponse } from '../TakeawayListModels';
import { orderBy } from './orderBy';

type Takeaways = readonly TakeawayListItem[];

/** Where the weighting file says what nearness is worth. */
const DISTANCE_WEIGHTS_AT = 4;
const MOST_POINTS = 10;

export const getDistanceTypeValue = (distanceType: Text): string =>
  distanceType?.toLowerCase() ?? '';

/** The unit as it follows a distance, with its blank. */
export const getDistanceType = (distanceType: Text): string =>
  getDistanceTypeValue(distanceType) === DISTANCE_TYPE.MILES ? ' mi' : ' km';

interface DistanceWeights {
  readonly min_value?: LooseNumber | null;
  readonly max_value?: LooseNumber | null;
  readonly value_split?: LooseNumber | null;
  readonly weightage?: LooseNumber | null;
}

/** What nearness adds to the best-match score: each band nearer earns more points. */
export function distanceBestMatch(entry: { readonly distance?: unknown }, away: number): number {
  const weights: DistanceWeights = isValidObject(entry.distance) ? entry.distance : {};
  const min = Number(weights.min_value ?? 0);
  const max = Number(weights.max_value ?? 0);
  const bands = Number(weights.value_split ?? 1);
  if (!(away < max && min < max && bands > 0)) return 0;
  const step = (max - min) / bands;
  const band = Math.ceil((max - away) / step);
  const points = band < bands ? (band * MOST_POINTS) / bands : MOST_POINTS;
  return ((points - (away % step) / step) * Number(weights.weightage ?? 1)) / 100;
}

/** Copies with their distances. With weights the score grows too: give them once for each answer. */
export function setDistanceInMilesForTakeawayList(
  lat: LooseNumber | Missing,
  lng: LooseNumber | Missing,
  takeaways: Takeaways | Missing,
  weights: BestMatchWeightage | Missing,
  distanceTypeValue: Text,
): Takeaways {
  const unit = distanceTypeValue === DISTANCE_TYPE.MILES ? 'M' : 'K';
  const entry = weights?.[DISTANCE_WEIGHTS_AT];
  return safeArray(takeaways).map((takeaway) => {
    const distanceInMiles = distance(lat, lng, takeaway.lat, takeaway.lng, unit);
    if (distanceInMiles === undefined) return takeaway;
    if (!entry?.distance) return { ...takeaway, distanceInMiles };
    const best_match = distanceBestMatch(entry, distanceInMiles) + Number(takeaway.best_match);
    return { ...takeaway, distanceInMiles, best_match };
  });
}

/** The answer's takeaways, or those of another list, measured from the point that it names. */
export const patchDistanceOfTakeaway = (
  response: Pick<TakeawaySearchResponse, 'value' | 'data'> | Missing,
  distanceType: Text,
  weights: BestMatchWeightage | Missing,
  takeaways: Takeaways | Missing = response?.data,
): Takeaways =>
  setDistanceInMilesForTakeawayList(
    response?.value?.location?.lat,
    response?.value?.location?.long,
    takeaways,
    weights,
    getDistanceTypeValue(distanceType),
  );

/** In kilometres; infinite where a coordinate is unknown, for which 0 stands too. */
export function haversineDistance(from: UserPosition | Missing, to: UserPosition | Missing) {
  const given = [from?.latitude, from?.longitude, to?.latitude, to?.longitude] as const;
  const isKnown = given.every((coordinate) => Number(coordinate));
  return (isKnown ? getDistanceFromLatLonInKm(...given) : null) ?? Number.POSITIVE_INFINITY;
}

export function takeawaySortBasedOnUserLocation(
  takeaways: Takeaways,
  position: UserPosition | Missing,
): Takeaways {
  if (!isValidNumber(position?.latitude) || !isValidNumber(position.longitude)) return takeaways;
  return orderBy(takeaways, [
    [({ lat, lng }) => haversineDistance(position, { latitude: lat, longitude: lng }), 'asc'],
  ]);
}
