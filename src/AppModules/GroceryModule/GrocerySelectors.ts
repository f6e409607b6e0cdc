/*
 * Works out from the grocery shops' availability whether there is a choice of order type. The
 * toggle and a single order type exclude each other, since both selectors compare the same value
 * with SMOOTH_TOGGLE.
 */
import type { RootState } from '#/App/rootReducer';
import { selectHasOrderTypeToggle } from '#/YumviaApp/TakeawayListModule/Screens/TakeawaySearchList/listRequests';
import { SMOOTH_TOGGLE } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { getToggleTypeForGrocery } from '#/YumviaApp/TakeawayListModule/Utils/groceries';

const selectToggleType = (state: RootState) =>
  getToggleTypeForGrocery(state.takeawayListReducer.groceryStoreAvailability);

/**
 * SMOOTH_TOGGLE without selectHasOrderTypeToggle gives false here and undefined below.
 */
export const selectShowsGroceryToggle = (state: RootState): boolean =>
  selectToggleType(state) === SMOOTH_TOGGLE && selectHasOrderTypeToggle(state);

/** The order type that all shops offer, where there is only one. */
export function selectOnlyOrderType(state: RootState) {
  const type = selectToggleType(state);
  return type === SMOOTH_TOGGLE ? undefined : type;
}
