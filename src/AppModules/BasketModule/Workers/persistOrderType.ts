import { put } from '#/K3VBaseModule/Store/effects';
import type { updatePersistOrderType } from '../BasketChangeActions';
import { persistOrderTypeAction } from '../BasketResultActions';

export function* persistOrderType({ orderType }: ReturnType<typeof updatePersistOrderType>) {
  yield* put(persistOrderTypeAction(orderType));
}
