import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { resetGroupOrdering } from '../BasketGroupActions';
import { ownGroupOf } from '../BasketGroupSelectors';
import { selectBasketState } from '../BasketSelectors';

/** The user goes on with this cart alone, unless it is that of the group that he has opened. */
export function* endOwnGroup(cartID: LooseNumber) {
  const group = ownGroupOf(yield* select(selectBasketState));
  if (group && !isSameId(group.groupId, cartID)) yield* put(resetGroupOrdering());
}
