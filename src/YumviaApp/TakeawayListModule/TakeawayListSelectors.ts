import type { RootState } from '#/App/rootReducer';
import { selectIsZedaraEnabled } from '#/K3VBaseModule/Selectors/CountrySelectors';

/** Grocery shops exist only in the marketplace; a list that has not arrived yet may still have some. */
export const selectHideGroceryRoute = (state: RootState): boolean =>
  !selectIsZedaraEnabled(state) || state.takeawayListReducer.groceryList?.length === 0;

/** The address of the last search. */
export const selectSelectedAddress = ({ takeawayListReducer }: RootState) =>
  takeawayListReducer.searchedAddressData?.selectedAddress ??
  takeawayListReducer.selectedAddress ??
  null;

export const selectSelectedPostcode = (state: RootState) =>
  state.takeawayListReducer.selectedPostcode ?? null;
