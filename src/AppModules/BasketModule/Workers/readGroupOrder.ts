import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { BasketNetwork } from '../BasketNetwork';

/** What the service knows of a group; its failure is the caller's. */
export function* readGroupOrder(groupId: LooseNumber) {
  // Whoever is about to join looks at the group's takeaway, and may still hold a basket of another.
  const isHeld = isSameId(yield* select(selectBasketID), groupId);
  const storeID = yield* select(isHeld ? selectStoreIdOfCart : selectStoreId);
  const environment = yield* select(getConfiguration);
  const answer = yield* apiCall(BasketNetwork.makeGetGroupOrderStatus, {
    groupId,
    storeID,
    environment,
  });
  return answer?.data;
}
