import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { BasketNetwork } from '../BasketNetwork';

/** What the service knows of a group; its failure is the caller's. */
export function* readGroupOrder(groupId: LooseNumber) {
  const storeID = yield* select(selectStoreId);
  const environment = yield* select(getConfiguration);
  const answer = yield* apiCall(BasketNetwork.makeGetGroupOrderStatus, {
    groupId,
    storeID,
    environment,
  });
  return answer?.data;
}
