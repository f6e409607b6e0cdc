import type { RootState } from '#/App/rootReducer';

/** How many orders are still under way. */
export const selectPendingOrderLength = ({ orderManagementState }: RootState): number =>
  orderManagementState.pendingOrderArrayID?.length ?? 0;
