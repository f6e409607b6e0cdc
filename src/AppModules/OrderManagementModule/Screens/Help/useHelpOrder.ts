import { useCallback, useLayoutEffect } from 'react';
import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isSameId, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getOrderDetailWithDriverInfoAction } from '../../OrderManagementActions';
import type { OrderRecord } from '../../OrderManagementModels';
import { selectOrderDetailResponse } from '../../OrderManagementSelectors';
import { getOrder } from '../../Utils/orderGetters';

type OrderId = LooseNumber | Missing;

/** What a help screen's route, or its host, names. */
export interface HelpOrderIds {
  readonly orderId?: OrderId;
  readonly storeID?: OrderId;
}

const selectListed = (state: RootState, orderId: OrderId) =>
  getOrder(state.orderManagementState.orderListObject, orderId);

function selectDetailed(state: RootState, orderId: OrderId) {
  const order = selectOrderDetailResponse(state)?.data;
  return isSameId(order?.id, orderId) ? order : undefined;
}

/** The order as the list has it, which pushes keep fresh, with what only its own details tell. */
export const selectHelpOrder = createSelector(
  [selectListed, selectDetailed],
  (listed, detailed): OrderRecord | undefined =>
    listed || detailed
      ? { ...detailed, ...listed, driver: detailed?.driver ?? listed?.driver }
      : undefined,
);

interface HelpOrderFetch {
  /** Also an order that is held is asked for anew. */
  readonly isFetchedAnew?: boolean;
  /** The takeaway of a late delivery is asked when it will come. */
  readonly isFromWhereMyOrder?: boolean;
}

/** The order that the help is for; without one it is being loaded, or `hasFailed`. */
export function useHelpOrder(
  { orderId, storeID }: HelpOrderIds,
  { isFetchedAnew = false, isFromWhereMyOrder = false }: HelpOrderFetch = {},
) {
  const { dispatch, getState } = useAppStore();
  // The details of another order may take the place of this one's, which still show here.
  const order = useAppSelector(
    (state) => selectHelpOrder(state, orderId),
    (held, fresh) => held === fresh || (!fresh && isSameId(held?.id, orderId)),
  );
  const hasFailed = useAppSelector((state) => state.orderManagementState.orderHelpFailure);
  const load = useCallback(() => {
    if (isValidString(orderId))
      dispatch(getOrderDetailWithDriverInfoAction(orderId, storeID, isFromWhereMyOrder));
  }, [dispatch, orderId, storeID, isFromWhereMyOrder]);

  // An earlier failure must not show for a moment.
  useLayoutEffect(() => {
    if (isFetchedAnew || !selectHelpOrder(getState(), orderId)) load();
  }, [getState, load, orderId, isFetchedAnew]);
  return { order, hasFailed: !order && (hasFailed || !isValidString(orderId)), load };
}
