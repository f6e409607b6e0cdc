import { selectOrderDetailResponse } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';

/** The link's order. News of another one take its place in the state, but never here. */
export const useOrderOfLink = (orderId: LooseNumber | Missing) =>
  useAppSelector(
    (state) => {
      const order = selectOrderDetailResponse(state)?.data;
      return order && isSameId(order.id, orderId) ? order : undefined;
    },
    (held, fresh) => held === fresh || (!fresh && isSameId(held?.id, orderId)),
  );
