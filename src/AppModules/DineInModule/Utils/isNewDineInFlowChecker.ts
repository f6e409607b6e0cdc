/*
 * Tells whether an order follows the new dine-in flow, which takes both the switch and a dine-in
 * order type. A switch that is null or undefined counts as off.
 */
import type { RootState } from '#/App/rootReducer';
import { selectIsNewDineInFlowEnabled } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { isDineInOrderType, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';

export const isNewDineInFlowChecker = (
  orderType: string | null | undefined,
  isSwitchedOn: boolean | null | undefined,
): boolean => Boolean(isSwitchedOn) && isDineInOrderType(orderType);

/** The order is for a table, in the new way. */
export const selectIsNewDineInFlow = (state: RootState): boolean =>
  isNewDineInFlowChecker(selectOrderType(state), selectIsNewDineInFlowEnabled(state));
