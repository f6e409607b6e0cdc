import type { RootState } from '#/App/rootReducer';

/** How many orders are still under way. */
export const selectPendingOrderLength = ({ orderManagementState }: RootState): number =>
  orderManagementState.pendingOrderArrayID?.length ?? 0;

/** Whether the last re-order could add nothing. */
export const allItemsMissing = ({ orderManagementState }: RootState): boolean =>
  orderManagementState.reOrderResponse?.added_items?.length === 0;
