import type { RootState } from '#/App/rootReducer';

export const getRecommendationResponse = (state: RootState) =>
  state.homeState.ourRecommendationsResponse;

/** Those that can be ordered now, five at most. */
export const selectFilteredRecommendation = (state: RootState) =>
  state.homeState.filteredOurRecommendation;
