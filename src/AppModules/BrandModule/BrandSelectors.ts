/*
 * Reads brand data from the store for components and workers. The grocers come from the loaded
 * configuration, and a fixed list steps in while that is missing; an empty configured list counts
 * and is kept.
 */
import type { RootState } from '#/App/rootReducer';
import { GROCERY_BRANDS_NAMES } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';

/** The slugs of the brands that count as grocers. */
export const selectGroceryBrandsList = (state: RootState): readonly string[] =>
  state.appState.initialConfigWeb?.groceryBrandsList ?? GROCERY_BRANDS_NAMES;

export const selectAllBrandsList = (state: RootState) => state.brandHomeState.allBrandsList;
export const selectBrandDetails = (state: RootState) => state.brandHomeState.selectedBrandDetails;
export const selectBrandDetailsFetching = (state: RootState) =>
  state.brandHomeState.brandDetailsFetching;
export const selectBrandedTakeaways = (state: RootState) => state.brandHomeState.brandTakeaways;
