import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHost } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';

export function* getHostAndCartId() {
  return { cartID: yield* select(selectBasketID), host: yield* select(selectHost) };
}
