import { handleGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { resetBasket } from '../BasketActions';
import { resetNewBasketResponse } from '../BasketChangeActions';
import type { BasketRecord } from '../BasketModels';
import { updateBasketItemsAction } from '../BasketResultActions';
import { selectNewBasketResponse } from '../BasketSelectors';
import { endOwnGroup } from './endOwnGroup';

/** After a change of order type, the new cart takes the place of the one before. */
export function* updateBasketWithNewBasketResponse(
  { newBasketId }: { readonly newBasketId?: LooseNumber },
  basket: BasketRecord | undefined,
) {
  if (!newBasketId || !basket) return;
  // Unless it is still the group's, the user goes on alone with what everybody has chosen.
  yield* endOwnGroup(newBasketId);
  if (basket.data?.length === 0) {
    handleGoBack();
    yield* put(resetBasket());
    return;
  }
  const change = yield* select(selectNewBasketResponse);
  if (!change) return;
  yield* put(updateBasketItemsAction(basket.item, change.addons ?? []));
  yield* put(resetNewBasketResponse());
}
