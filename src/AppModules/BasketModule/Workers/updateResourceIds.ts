import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { selectLineOwner } from '../BasketGroupSelectors';
import type { BasketLine, BasketRecord } from '../BasketModels';
import { updateResourceIdsAction } from '../BasketResultActions';
import { isSameUser } from '../Utils/customers';
import { referenceTo } from '../Utils/lineReferences';

/** In a group, everybody changes only his own lines. */
export function* ownLines(lines: readonly BasketLine[]) {
  const isGroup = yield* select(selectGroupOrdering);
  const own = yield* select(selectLineOwner);
  return lines.filter(({ customer_id }) => !isGroup || isSameUser(customer_id, own));
}

export function* updateResourceIds({ item = [] }: BasketRecord) {
  const lines = yield* ownLines(item);
  yield* put(updateResourceIdsAction(lines.map((line) => referenceTo(line))));
}
