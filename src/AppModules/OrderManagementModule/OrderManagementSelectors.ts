import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { labelledTotal } from '#/AppModules/BasketModule/Utils/priceSummary';
import { isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';

export const selectReceiptResponse = (state: RootState) =>
  state.orderManagementState.viewOrderResponse;

export const selectReorderResponse = (state: RootState) =>
  state.orderManagementState.reOrderResponse;

const BELOW_MINIMUM_QUANTITY = 4002;

/** Dishes of an earlier order that now have to be ordered in a greater number. */
export const getMinOrderQtyMissingItems = createSelector(
  [selectReorderResponse],
  (answer): readonly string[] => {
    const missing = safeArray(answer?.missing_items);
    const below = missing.filter(({ warning }) => warning === BELOW_MINIMUM_QUANTITY);
    return [...new Set(below.map(({ name }) => name).filter(isValidString))];
  },
);

/** What an order costs that is paid by its link. */
export const selectPBLTotal = (state: RootState) =>
  labelledTotal(state.orderManagementState.pblOrderResponse?.total);

/** How many orders are still under way. */
export const selectPendingOrderLength = ({ orderManagementState }: RootState): number =>
  orderManagementState.pendingOrderArrayID?.length ?? 0;

/** Whether the last re-order could add nothing. */
export const allItemsMissing = ({ orderManagementState }: RootState): boolean =>
  orderManagementState.reOrderResponse?.added_items?.length === 0;
