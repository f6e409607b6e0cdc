import type { RootState } from '#/App/rootReducer';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';

export const getRecommendationResponse = (state: RootState) =>
  state.homeState.ourRecommendationsResponse;

/** The recommended dishes that can be ordered now, five at most. */
export const selectFilteredRecommendation = (state: RootState) =>
  state.homeState.filteredOurRecommendation;

/** The takeaway delivers and hands out. */
export function selectOffersBothTypes(state: RootState): boolean {
  const { show_delivery, show_collection } = selectStoreConfigResponse(state) ?? {};
  return boolValue(show_delivery) && boolValue(show_collection);
}
