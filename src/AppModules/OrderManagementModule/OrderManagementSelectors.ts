import type { RootState } from '#/App/rootReducer';
import { labelledTotal } from '#/AppModules/BasketModule/Utils/priceSummary';

export const selectReceiptResponse = (state: RootState) =>
  state.orderManagementState.viewOrderResponse;

export const selectReorderResponse = (state: RootState) =>
  state.orderManagementState.reOrderResponse;

/** What an order costs that is paid by its link. */
export const selectPBLTotal = (state: RootState) =>
  labelledTotal(state.orderManagementState.pblOrderResponse?.total);

/** How many orders are still under way. */
export const selectPendingOrderLength = ({ orderManagementState }: RootState): number =>
  orderManagementState.pendingOrderArrayID?.length ?? 0;

/** Whether the last re-order could add nothing. */
export const allItemsMissing = ({ orderManagementState }: RootState): boolean =>
  orderManagementState.reOrderResponse?.added_items?.length === 0;
