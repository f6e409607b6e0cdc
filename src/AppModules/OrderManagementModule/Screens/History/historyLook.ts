import type { RootState } from '#/App/rootReducer';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';

/** Held orders stay to be seen whatever became of the latest request. */
export function selectHistoryLook(state: RootState): 'filled' | 'loading' | 'failed' | 'empty' {
  const { orderListArrayId, orderListFailure, pendingOrder } = state.orderManagementState;
  if (orderListArrayId?.length) return 'filled';
  if (orderListFailure) return 'failed';
  const isAnswered = pendingOrder !== null;
  return isAnswered || !selectHasUserLoggedIn(state) ? 'empty' : 'loading';
}
