import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { BasketLine, BasketRecord } from '../BasketModels';
import { updateResourceIdsAction } from '../BasketResultActions';
import { selectBasketState } from '../BasketSelectors';
import { isSameUser } from '../Utils/customers';
import { referenceTo } from '../Utils/lineReferences';

/** In a group, everybody changes only his own lines; a guest's are those of his participant id. */
export function* ownLines(lines: readonly BasketLine[]) {
  const { groupOrdering, groupParticipantID } = yield* select(selectBasketState);
  const own = groupParticipantID ?? (yield* select(selectUserID));
  return lines.filter(({ customer_id }) => !groupOrdering || isSameUser(customer_id, own));
}

export function* updateResourceIds({ item = [] }: BasketRecord) {
  const lines = yield* ownLines(item);
  yield* put(updateResourceIdsAction(lines.map((line) => referenceTo(line))));
}
