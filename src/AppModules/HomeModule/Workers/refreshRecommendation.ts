/*
 * Filters the recommendations carried by the action once more, without fetching; without a list it
 * does nothing.
 */
import type { refreshRecommendation as refreshRecommendationAction } from '../HomeActions';
import { filterOurRecommendations } from './filterOurRecommendations';

export function* refreshRecommendation({
  ourRecommendations,
}: ReturnType<typeof refreshRecommendationAction>) {
  if (ourRecommendations) yield* filterOurRecommendations(ourRecommendations);
}
