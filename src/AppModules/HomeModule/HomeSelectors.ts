import type { RootState } from '#/App/rootReducer';

export const getRecommendationResponse = (state: RootState) =>
  state.homeState.ourRecommendationsResponse;
