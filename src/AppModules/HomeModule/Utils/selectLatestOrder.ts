import type { RootState } from '#/App/rootReducer';
import { selectRecentTakeawayOrders } from '#/AppModules/MenuModule/MenuSelectors';
import { withoutAwaited } from '#/AppModules/OrderManagementModule/Utils/awaitedOrders';

/** What the customer had here last. */
export const selectLatestOrder = (state: RootState) =>
  withoutAwaited(selectRecentTakeawayOrders(state), state.orderManagementState.orderListObject)[0];
